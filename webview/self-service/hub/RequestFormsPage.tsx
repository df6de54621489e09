import { SafeHtml } from '@/ui-kit/text/SafeHtml';
import { SelfServicePage } from './SelfServicePage';
import { requestFormTexts } from './selfServiceTexts';

const drawForms = () =>
  requestFormTexts().map((html) => <SafeHtml key={html} tag="div" className="request-form-item" html={html} />);

/** The bank's forms, to download or to fill in on its site. */
export default function RequestFormsPage() {
  return (
    <SelfServicePage title="nav.self-service.request-forms" className="self-service-request-forms" content={drawForms} />
  );
}

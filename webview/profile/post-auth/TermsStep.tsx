/*
 * Shows the terms of service and ends the step once their acceptance has gone through. The submit
 * button stays disabled until the terms report that they are readable.
 */
import { DisclosureService, LegalTerms, useLegalTerms } from '@/consent/public';
import { translate } from '@/core/l10n';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { Card } from '@/ui-kit/layout/Card';
import { notifyError } from '@/ui-kit/notifications';
import { FormButtons } from '../FormButtons';

/**
 * Kept outside the component so that the hook gets the same array on each render.
 */
const services = [DisclosureService.TermsOfService];

export function TermsStep({ done }: { done: () => void }) {
  const terms = useLegalTerms(services);
  // A false result keeps the step open without a notification from here; a thrown failure is
  // shown.
  const accept = async () => {
    try {
      // The bank asks again until it has the acceptance.
      if (await terms.acceptFirst()) done();
    } catch (failure) {
      notifyError({ message: failure });
    }
  };
  return (
    <Card>
      <FormContainer initialValues={{}} onSubmit={accept}>
        <Form>
          <LegalTerms terms={terms} className="mb-4" />
          <FormButtons submitText={translate('post-auth.continue')} isSubmitDisabled={!terms.isReadable} />
        </Form>
      </FormContainer>
    </Card>
  );
}

import { Compass } from 'lucide-react';
import { commonTexts } from '@/core/l10n';
import { useHistory } from '@/core/router';
import { SectionContainer } from '@/ui-kit/lists/SectionContainer';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { useDocumentTitle } from './useDocumentTitle';

export function PageNotFound() {
  const history = useHistory();
  useDocumentTitle('common.page-not-found.title');
  return (
    <SectionContainer className="page-not-found" desktop={false} onBack={() => history.goBack()}>
      <MessagePanel
        className="mt-3"
        icon={Compass}
        titleTag="h1"
        title={commonTexts.pageNotFoundTitle()}
        text={commonTexts.pageNotFoundText()}
      />
    </SectionContainer>
  );
}

/*
 * Shows a message in place of a page that does not exist and titles the document to match. The way
 * back goes through `goBackOr`, with `HOME` as its alternative.
 */
import { Compass } from 'lucide-react';
import { commonTexts } from '@/core/l10n';
import { HOME } from '@/core/navigation/home';
import { goBackOr } from '@/core/router';
import { SectionContainer } from '@/ui-kit/lists/SectionContainer';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { useDocumentTitle } from './useDocumentTitle';

export function PageNotFound() {
  // Runs again when the path changes, so a second wrong address is titled too while this page
  // stays mounted.
  useDocumentTitle('common.page-not-found.title');
  return (
    <SectionContainer className="page-not-found" desktop={false} onBack={() => goBackOr(HOME)}>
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

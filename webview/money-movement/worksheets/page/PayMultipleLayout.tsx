import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Card } from '@/ui-kit/layout/Card';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import type { WorksheetView } from '../model/worksheetView';
import { BillPayInactiveBanner } from '../panels/BillPayInactiveBanner';
import { getWorksheetsState } from '../state/worksheetsSlice';
import { WorksheetTemplateActions } from '../templates/WorksheetTemplateActions';
import { WorksheetTemplateSelect } from '../templates/WorksheetTemplateSelect';

interface PayMultipleLayoutProps {
  /** Whom to pay can be chosen here. */
  hasChoice: boolean;
  tools: ReactNode;
  onRetry(): void;
  children(worksheet: WorksheetView): ReactNode;
}

/** The batch once it is there, and the tools beside it. */
export function PayMultipleLayout({ hasChoice, tools, onRetry, children }: PayMultipleLayoutProps) {
  const isMobile = useIsMobile();
  const { currentWorksheet: worksheet, templates, isUnavailable } = useSelector(getWorksheetsState);
  const { noRecipients, loadError, heading } = payMultipleL10n;

  let content: ReactNode = <ListPlaceholder />;
  if (isUnavailable) content = <LoadFailure text={loadError} onRetry={onRetry} />;
  else if (worksheet?.items.length) content = children(worksheet);
  else if (worksheet || templates?.length === 0) content = <MessagePanel {...noRecipients} />;

  const isTemplate = worksheet?.template && !isUnavailable;
  const choice = hasChoice && isTemplate && templates && templates.length > 1 && (
    <WorksheetTemplateSelect templates={templates} worksheet={worksheet} />
  );
  const actions = !isMobile && isTemplate && worksheet.items.length > 0 && <WorksheetTemplateActions worksheet={worksheet} />;

  return (
    <div className="pay-multiple">
      {!isMobile && <PageHeading text={heading} />}
      <SplitLayout white={false} mobileTitle={heading}>
        <SplitLayout.LeftColumn>
          <BillPayInactiveBanner />
          {(choice || actions) && (
            <Card className="mb-3">
              {choice}
              {actions}
            </Card>
          )}
          {content}
        </SplitLayout.LeftColumn>
        <SplitLayout.RightColumn>{tools}</SplitLayout.RightColumn>
      </SplitLayout>
    </div>
  );
}

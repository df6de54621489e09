import { useEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { dispatch } from '@/core/global';
import { useNavGuard } from '@/core/navigation';
import { setDocumentTitle } from '@/core/shell/documentTitle';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Card } from '@/ui-kit/layout/Card';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { AddRecipientType } from '../../model/enumerations';
import { AddRecipientWidget } from '../../recipients/add/AddRecipientWidget';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { RecurringPaymentWidget } from '../../transfers/tiles/RecurringPaymentWidget';
import { ToolColumn } from '../../transfers/tiles/ToolColumn';
import { getWorksheetsState, WorksheetActions } from '../state/worksheetsSlice';
import { groupWorksheetItems } from './groupWorksheetItems';
import { usePayWorksheet } from './usePayWorksheet';
import { WorksheetGlobalsSection } from './WorksheetGlobalsSection';
import { WorksheetItemRow } from './WorksheetItemRow';
import { WorksheetSummaryCard } from './WorksheetSummaryCard';
import { WorksheetTemplateSelect } from './WorksheetTemplateSelect';
import { CollapsibleItems } from './CollapsibleItems';

const read = () => dispatch(WorksheetActions.fetchTemplates());

/** Begins anew: nothing of the batch before is left to be paid again. */
const restart = () => {
  dispatch(WorksheetActions.clearWorksheets());
  read();
};

/** A household's bills of the month on one page. */
export function PayMultiplePage() {
  const isMobile = useIsMobile();
  const { currentWorksheet: worksheet, templates, isUnavailable } = useSelector(getWorksheetsState);
  const { pay, isPaying, dialogs } = usePayWorksheet(restart);
  useEffect(() => setDocumentTitle(payMultipleL10n.heading), []);
  useEffect(() => {
    restart();
    return () => {
      dispatch(WorksheetActions.clearWorksheets());
    };
  }, []);

  const isUnsaved = worksheet?.status === 'ERROR' || Boolean(worksheet?.items.some(({ hasChanged }) => hasChanged));
  useNavGuard(isUnsaved, payMultipleL10n.prompt);

  const groups = useMemo(() => worksheet && groupWorksheetItems(worksheet), [worksheet]);
  const isEmpty = templates && (!templates.length || worksheet?.items.length === 0);

  const choice = worksheet && templates && templates.length > 1 && (
    <Card className="mb-3">
      <WorksheetTemplateSelect templates={templates} worksheet={worksheet} />
    </Card>
  );

  let content = <ListPlaceholder />;
  if (isUnavailable) content = <LoadFailure text={payMultipleL10n.loadError} onRetry={read} />;
  else if (isEmpty) content = <MessagePanel title={payMultipleL10n.noRecipients.title} text={payMultipleL10n.noRecipients.text} />;
  else if (worksheet && groups) {
    content = (
      <>
        <WorksheetGlobalsSection worksheet={worksheet} />
        {groups.map(({ id, title, isClosed, items }) => (
          <CollapsibleItems key={`${worksheet.id} ${id}`} title={title} startsClosed={isClosed}>
            {items.map((item) => (
              <WorksheetItemRow key={item.destination.id} item={item} />
            ))}
          </CollapsibleItems>
        ))}
        <WorksheetSummaryCard worksheet={worksheet} onPay={pay} isPaying={isPaying} />
      </>
    );
  }

  return (
    <div className="pay-multiple">
      {!isMobile && <PageHeading text={payMultipleL10n.heading} />}
      <SplitLayout white={false} mobileTitle={payMultipleL10n.heading}>
        <SplitLayout.LeftColumn>
          {choice}
          {content}
        </SplitLayout.LeftColumn>
        <SplitLayout.RightColumn>
          <ToolColumn title={payMultipleL10n.otherToolsTitle}>
            <AddRecipientWidget type={AddRecipientType.Payments} />
            <RecurringPaymentWidget />
          </ToolColumn>
        </SplitLayout.RightColumn>
      </SplitLayout>
      {dialogs}
    </div>
  );
}

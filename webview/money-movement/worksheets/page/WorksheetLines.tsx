import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { WorksheetStatus } from '@/api/money-movement-values';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Alert } from '@/ui-kit/layout/Alert';
import { RecipientsSelectors } from '../../state/recipientsSlice';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import type { WorksheetView } from '../model/worksheetView';
import { isUpdatedInPlace } from '../pay/submitWorksheet';
import { TemplateAddRecipient } from '../templates/TemplateAddRecipient';
import { CollapsibleItems } from './CollapsibleItems';
import { groupWorksheetItems } from './groupWorksheetItems';
import { WorksheetGlobalsSection } from './WorksheetGlobalsSection';
import { WorksheetItemRow } from './WorksheetItemRow';

/** All payees of the batch with what they get, one below the other. */
export function WorksheetLines({ worksheet }: { worksheet: WorksheetView }) {
  const { id, template, status, statusText } = worksheet;
  const canGrow = id !== undefined && (template || isUpdatedInPlace(worksheet));
  const isMobile = useIsMobile();
  const recipientGroups = useSelector(RecipientsSelectors.getRecipientGroups);
  // On phones only the few that were picked are here.
  const groups = useMemo(
    () => groupWorksheetItems(worksheet, isMobile ? [] : recipientGroups),
    [worksheet, recipientGroups, isMobile],
  );
  return (
    <>
      {status === WorksheetStatus.Error && (
        <Alert status="error" className="mb-3">
          {statusText || payMultipleL10n.pay.linesRefused}
        </Alert>
      )}
      <WorksheetGlobalsSection worksheet={worksheet} />
      {groups.map(({ id: group, title, isClosed, items }) => (
        <CollapsibleItems key={`${id} ${group}`} title={title} startsClosed={isClosed}>
          {items.map((item) => (
            <WorksheetItemRow key={item.destination.id} item={item} />
          ))}
        </CollapsibleItems>
      ))}
      {canGrow && <TemplateAddRecipient key={id} worksheet={worksheet} />}
    </>
  );
}

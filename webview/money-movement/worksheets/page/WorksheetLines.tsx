import { useMemo } from 'react';
import { WorksheetStatus } from '@/api/money-movement-values';
import { Alert } from '@/ui-kit/layout/Alert';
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
  const groups = useMemo(() => groupWorksheetItems(worksheet), [worksheet]);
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

import { useMemo } from 'react';
import type { WorksheetView } from '../model/worksheetView';
import { isUpdatedInPlace } from '../pay/submitWorksheet';
import { TemplateAddRecipient } from '../templates/TemplateAddRecipient';
import { CollapsibleItems } from './CollapsibleItems';
import { groupWorksheetItems } from './groupWorksheetItems';
import { WorksheetGlobalsSection } from './WorksheetGlobalsSection';
import { WorksheetItemRow } from './WorksheetItemRow';

/** All payees of the batch with what they get, one below the other. */
export function WorksheetLines({ worksheet }: { worksheet: WorksheetView }) {
  const { id, template } = worksheet;
  const canGrow = id !== undefined && (template || isUpdatedInPlace(worksheet));
  const groups = useMemo(() => groupWorksheetItems(worksheet), [worksheet]);
  return (
    <>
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

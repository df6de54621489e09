import { useMemo } from 'react';
import type { WorksheetView } from '../model/worksheetView';
import { CollapsibleItems } from './CollapsibleItems';
import { groupWorksheetItems } from './groupWorksheetItems';
import { WorksheetGlobalsSection } from './WorksheetGlobalsSection';
import { WorksheetItemRow } from './WorksheetItemRow';

/** All payees of the batch with what they get, one below the other. */
export function WorksheetLines({ worksheet }: { worksheet: WorksheetView }) {
  const groups = useMemo(() => groupWorksheetItems(worksheet), [worksheet]);
  return (
    <>
      <WorksheetGlobalsSection worksheet={worksheet} />
      {groups.map(({ id, title, isClosed, items }) => (
        <CollapsibleItems key={`${worksheet.id} ${id}`} title={title} startsClosed={isClosed}>
          {items.map((item) => (
            <WorksheetItemRow key={item.destination.id} item={item} />
          ))}
        </CollapsibleItems>
      ))}
    </>
  );
}

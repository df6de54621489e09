import { lazy, Suspense, useState } from 'react';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Card } from '@/ui-kit/layout/Card';
import { worksheetLineL10n } from '../../texts/worksheetLineTexts';
import { getValidWorksheetItems, isAwaitedFaster } from '../model/worksheetItems';
import type { WorksheetView } from '../model/worksheetView';
import { aboveActionBar, ActionBar } from './ActionBar';
import { CollapsibleItems } from './CollapsibleItems';
import { WorksheetLines } from './WorksheetLines';
import { WorksheetRecipientList } from './WorksheetRecipientSummary';
import { WorksheetRhythm, WorksheetTotals } from './WorksheetSummaryCard';

const ExpediteAddressModal = lazy(async () => ({ default: (await import('../faster/ExpediteAddressModal')).ExpediteAddressModal }));

interface WorksheetEditorProps {
  worksheet: WorksheetView;
  isPaying: boolean;
  onPay(): unknown;
}

/** Who gets how much, with the total and the way to pay always in view. */
export function WorksheetEditor(props: WorksheetEditorProps) {
  const { worksheet } = props;
  const isMobile = useIsMobile();
  const items = getValidWorksheetItems(worksheet);
  // Here and not in its line, which goes with its group when that is closed. The next question waits for the one in view.
  const [askedId, setAskedId] = useState<string>();
  const addressees = worksheet.items.filter((item) => item.expediteAwaits === 'customer' && isAwaitedFaster(item));
  const addressee = addressees.find(({ destination }) => destination.id === askedId) ?? addressees[0];
  if (addressee?.destination.id !== askedId) setAskedId(addressee?.destination.id);
  return (
    <>
      <div className={aboveActionBar}>
        <WorksheetLines worksheet={worksheet} />
        <WorksheetRhythm worksheet={worksheet} />
        {/* Beside the payments there is a column for it. */}
        {isMobile && items.length > 0 && (
          <CollapsibleItems title={worksheetLineL10n.summaryTitle} startsClosed>
            <Card>
              <WorksheetRecipientList items={items} />
            </Card>
          </CollapsibleItems>
        )}
      </div>
      <ActionBar className="worksheet-summary">
        <WorksheetTotals {...props} />
      </ActionBar>
      <Suspense>{addressee && <ExpediteAddressModal key={addressee.destination.id} item={addressee} />}</Suspense>
    </>
  );
}

import { useEffect, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { WorksheetStatus } from '@/api/money-movement-values';
import { Link } from '@/ui-kit/buttons/Link';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Alert } from '@/ui-kit/layout/Alert';
import { useDrawnSoFar } from '@/ui-kit/lists/useDrawnSoFar';
import { cx, styleClass } from '@/ui-kit/style';
import { tileGroup } from '@/ui-kit/tools/tileGroup';
import { isBusinessProfile } from '../../model/recipient';
import { RecipientsSelectors } from '../../state/recipientsSlice';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { PaymentPaths } from '../../transfers/paths';
import type { WorksheetItemView, WorksheetView } from '../model/worksheetView';
import { isUpdatedInPlace } from '../pay/submitWorksheet';
import { WorksheetSelectors } from '../state/worksheetsSlice';
import { TemplateAddRecipient } from '../templates/TemplateAddRecipient';
import { CollapsibleItems } from './CollapsibleItems';
import { groupWorksheetItems } from './groupWorksheetItems';
import { WorksheetGlobalsSection } from './WorksheetGlobalsSection';
import { WorksheetItemRow } from './WorksheetItemRow';

const texts = payMultipleL10n.pay;
// As high as a thumb.
const links = styleClass({ 'display': 'flex', 'flexWrap': 'wrap', 'columnGap': '1.5rem', '& > a': { padding: '0.625rem 0' } });

/** Leads the customer to the line that he wants to change, also where its group was closed. */
function useSoughtLine() {
  const sought = useSelector(WorksheetSelectors.getWorksheetsState).sought;
  const [former] = useState(sought);
  useEffect(() => {
    if (!sought || sought === former) return undefined;
    const field = document.getElementById(`amount_${sought.destinationId}`);
    const show = () => field?.scrollIntoView({ block: 'center' });
    field?.focus({ preventScroll: true });
    show();
    // A group that opens moves it on.
    const timer = setTimeout(show, 300);
    return () => clearTimeout(timer);
  }, [sought, former]);
  return sought;
}

/** What a colleague has paid in the meantime the bank doesn't take out of the old batch. */
function RefusalNote({ statusText }: Pick<WorksheetView, 'statusText'>) {
  const { lookFirst, upcoming, past } = texts.refusedBefore;
  return (
    <>
      <Alert status="error" className="mb-3">
        {statusText || texts.linesRefused}
      </Alert>
      {isBusinessProfile() && (
        <Alert className="mb-3">
          {lookFirst}
          <div className={links}>
            <Link to={PaymentPaths.UpcomingPaymentsHome}>{upcoming}</Link>
            <Link to={PaymentPaths.PastPaymentsHome}>{past}</Link>
          </div>
        </Alert>
      )}
    </>
  );
}

const STEP = 10;

interface RowsProps {
  items: readonly WorksheetItemView[];
  /** Where the customer is led to. */
  sought?: WorksheetItemView;
}

/** A long group that was closed opens little by little. */
const Rows = ({ items, sought }: RowsProps) => (
  <div className={cx(tileGroup, 'mb-3')}>
    {useDrawnSoFar(items, { step: STEP, sought }).map((item) => (
      <WorksheetItemRow key={item.destination.id} item={item} />
    ))}
  </div>
);

/** All payees of the batch with what they get, one below the other. */
export function WorksheetLines({ worksheet }: { worksheet: WorksheetView }) {
  const { id, template, status, statusText } = worksheet;
  const canGrow = (id !== undefined && template) || isUpdatedInPlace(worksheet);
  const isMobile = useIsMobile();
  const sought = useSoughtLine();
  const recipientGroups = useSelector(RecipientsSelectors.getRecipientGroups);
  // On phones only the few that were picked are here.
  const groups = useMemo(
    () => groupWorksheetItems(worksheet, isMobile ? [] : recipientGroups),
    [worksheet, recipientGroups, isMobile],
  );
  const isSought = ({ destination }: WorksheetItemView) => destination.id === sought?.destinationId;
  const all = groups.flatMap(({ items }) => items);
  // Many short groups are a long list, too.
  const drawn = new Set(useDrawnSoFar(all, { step: STEP, sought: all.find(isSought) }));
  return (
    <>
      {status === WorksheetStatus.Error && <RefusalNote statusText={statusText} />}
      <WorksheetGlobalsSection worksheet={worksheet} />
      {groups.map(({ id: group, title, isClosed, items }) => (
        <CollapsibleItems key={`${id} ${group}`} title={title} startsClosed={isClosed} sought={items.some(isSought) ? sought : undefined}>
          <Rows items={items.filter((item) => drawn.has(item))} sought={items.find(isSought)} />
        </CollapsibleItems>
      ))}
      {canGrow && <TemplateAddRecipient key={id} worksheet={worksheet} />}
    </>
  );
}

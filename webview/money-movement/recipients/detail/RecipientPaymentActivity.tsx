/*
 * Shows a recipient's transfers around the bank's current day in two tables under a button that
 * folds them. The fetched transfers go through `splitActivity`, which sorts them and divides them
 * by status and date, and `ActivityTable` draws each part. A failed load shows a retry instead,
 * and if neither part has a row, nothing is drawn, not even the button.
 */
import dayjs from 'dayjs';
import { ChevronDown, SquareMinus, SquarePlus } from 'lucide-react';
import { useState } from 'react';
import type { Recipient, Transfer } from '@/api/money-movement';
import { TransferStatus } from '@/api/money-movement-values';
import { buttonOutset } from '@/core/theme';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { formatApiDate, formatCurrency, formatDisplayDate } from '@/ui-kit/format';
import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { Collapse } from '@/ui-kit/layout/Collapse';
import { standsAlone } from '@/ui-kit/layout/standsAlone';
import { cx, makeStyles } from '@/ui-kit/style';
import { getRecipientDisplayName } from '../../model/recipient';
import { fetchLatestTransfers } from '../../services/transferServices';
import { recipientTabsL10n } from '../../texts/ebillTexts';
import { recipientL10n } from '../../texts/recipientTexts';
import { transfersL10n } from '../../texts/transferListTexts';
import { PaymentState } from '../../transfers/PaymentState';
import { getBankToday } from '@/core/session';

/**
 * Counts both ways from the bank's day: the furthest day ahead for what is to come, the furthest
 * day back for the rest.
 */
const DAYS_SHOWN = 90;
const texts = recipientL10n.activity;

/**
 * The chevron turns with the `aria-expanded` of the button around it. The last cell of a row
 * doesn't wrap, but a `div` in it, which holds the payment state, may. The selectors count on the
 * order of cells: date, name, amount.
 */
const useStyles = makeStyles(({ palette, spacing }) => ({
  toggle: { marginTop: spacing(2), marginLeft: buttonOutset },
  chevron: { transition: 'transform 200ms', '[aria-expanded="true"] &': { transform: 'rotate(180deg)' } },
  table: {
    'width': '100%',
    'marginBottom': spacing(3),
    'fontVariantNumeric': 'tabular-nums',
    '& caption': { captionSide: 'top', padding: spacing(1, 0), color: palette.grey.dark, textAlign: 'left' },
    '& tr': { borderTop: `1px solid ${palette.grey.light}` },
    '& td': { padding: spacing(1, 0), verticalAlign: 'top' },
    '& td + td': { paddingLeft: spacing(3), overflowWrap: 'anywhere' },
    // No amount breaks in two.
    '& td:last-child': { textAlign: 'right', whiteSpace: 'nowrap' },
    '& td > div': { whiteSpace: 'normal' },
    // What has no room beside the date stands below it.
    '@container (max-width: 20rem)': {
      'tableLayout': 'fixed',
      '& tr': { display: 'flex', flexWrap: 'wrap', columnGap: spacing(3) },
      '& td + td': { paddingLeft: 0 },
      '& td:nth-child(2)': { flex: '1 1 0', maxWidth: '100%', overflowWrap: 'break-word' },
      '& td:last-child': { marginLeft: 'auto' },
    },
  },
}));

/** Also what nobody has approved yet. */
const toCome: (string | undefined)[] = [TransferStatus.Pending, TransferStatus.Unapproved];

/** What the titles say already: to come, or paid. */
const asExpected: string[] = [TransferStatus.Pending, TransferStatus.Processed];

/**
 * These strings are both sorted and compared with `<=` and `>=`, so the format must be one whose
 * text order is the order of dates.
 */
const scheduledOn = ({ scheduledDate }: Transfer) => formatApiDate(scheduledDate);

/** What is to come soon, and what happened lately; by date. */
export function splitActivity(transfers: readonly Transfer[], now = dayjs(getBankToday())) {
  // `toSorted` leaves the given array alone, and `filter` keeps the order. So both lists run from
  // the earliest to the latest date: the next payment comes first in one, the most recent comes
  // last in the other.
  const sorted = transfers.toSorted((a, b) => scheduledOn(a).localeCompare(scheduledOn(b)));
  // dayjs objects don't change, so `now` still stands for today when the first day is worked out
  // from it.
  const last = formatApiDate(now.add(DAYS_SHOWN, 'day'));
  const first = formatApiDate(now.subtract(DAYS_SHOWN, 'day'));
  // Both filters ask this, so no transfer lands in both lists. Each list is bounded on one side
  // only, and the bound itself counts. A pending transfer 90 days ahead is kept and one 91 days
  // ahead is dropped, but one that is 120 days overdue stays. A processed transfer 90 days back is
  // kept, one 91 days back is dropped.
  const isPending = ({ status }: Transfer) => toCome.includes(status);
  return {
    pending: sorted.filter((transfer) => isPending(transfer) && scheduledOn(transfer) <= last),
    recent: sorted.filter((transfer) => !isPending(transfer) && scheduledOn(transfer) >= first),
  };
}

/**
 * A status stands below the amount only when the title doesn't imply it: an unapproved transfer
 * among the pending ones is marked, a plain pending one isn't.
 */
function ActivityTable({ title, transfers }: { title: string; transfers: readonly Transfer[] }) {
  const classes = useStyles();
  // Without rows the caption would stand alone.
  if (transfers.length === 0) return null;
  return (
    <table className={classes.table}>
      <caption>{title}</caption>
      <tbody>
        {transfers.map((transfer) => (
          <tr key={transfer.id}>
            <td>{formatDisplayDate(transfer.scheduledDate)}</td>
            <td>{getRecipientDisplayName(transfer.destination ?? {})}</td>
            <td>
              {formatCurrency(transfer.amount)}
              {transfer.status && !asExpected.includes(transfer.status) && (
                <div>
                  <PaymentState status={transfer.status} text={transfersL10n.status(transfer.status)} />
                </div>
              )}
            </td>
          </tr>
        ))}
      </tbody>
    </table>
  );
}

/** The last payments to a recipient and the next ones. */
export function RecipientPaymentActivity({ recipient }: { recipient: Recipient }) {
  const classes = useStyles();
  const bodyId = useUniqueId('payment-activity');
  const [isOpen, setOpen] = useState(true);
  // The list of dependencies holds just the id, so a new object for the same recipient is no
  // reason to load again.
  const [transfers, { error }, reload] = useMoneyAsync(() => fetchLatestTransfers(recipient.id), [recipient.id]);
  // Asked before the transfers, so a failure shows even where earlier transfers are still at hand.
  if (error !== undefined) {
    return (
      <div className="mt-3">
        <FieldLoadFailure text={recipientTabsL10n.failed} error={error} onRetry={reload} />
      </div>
    );
  }
  // Means not loaded yet. An empty array is truthy and goes on to the check of both lists.
  if (!transfers) return <div ref={standsAlone} />;
  const { pending, recent } = splitActivity(transfers);
  // There can be transfers and still no row, when all of them lie outside the 90 days.
  if (pending.length + recent.length === 0) return null;
  // The icon is chosen here from the state, while the chevron follows `aria-expanded` through the
  // styles. Both hang on `isOpen`.
  const Icon = isOpen ? SquareMinus : SquarePlus;
  return (
    <div className="payment-activity">
      <TextButton
        className={classes.toggle}
        aria-expanded={isOpen}
        aria-controls={bodyId}
        onClick={() => setOpen(!isOpen)}
      >
        <Icon size="1.125rem" className="mr-2" aria-hidden />
        <b>{texts.title}</b>
        <ChevronDown size="1.125rem" className={cx('ml-1', classes.chevron)} aria-hidden />
      </TextButton>
      <Collapse id={bodyId} isOpen={isOpen} unmountOnClose>
        <ActivityTable title={texts.pending} transfers={pending} />
        <ActivityTable title={texts.recent} transfers={recent} />
      </Collapse>
    </div>
  );
}

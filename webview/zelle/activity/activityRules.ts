import {
  ZelleActivityNote as Note,
  ZelleActivityStatus as Status,
  ZelleActivityType as Type,
  type ZelleActivityRecord,
} from '@/api/zelle';
import { codeInWords } from '@/core/l10n';
import { formatCurrency, formatDisplayDate } from '@/ui-kit/format';
import { activityTexts, noteTexts, splitCountTexts, statusTexts, timelineTexts } from '../texts/activityTexts';
import { say } from '../texts/zelleText';

type Activity = Pick<ZelleActivityRecord, 'type' | 'status' | 'amount' | 'note'>;

const one = (values: readonly string[], value: string) => values.includes(value);

/** Money that leaves the customer. */
export const isOutgoing = ({ type, note }: Pick<Activity, 'type' | 'note'>): boolean =>
  one([Type.PaymentSent, Type.PaymentRequestReceived], type) || note === Note.UserSplitAmount;

/** Nothing was paid, and nothing will be. */
export const isClosed = (status: string): boolean =>
  one([Status.Cancelled, Status.Expired, Status.Declined, Status.Failed], status);

export const isFromOther = (type: string): boolean => one([Type.PaymentReceived, Type.PaymentRequestReceived], type);

export const isPayment = (type: string): boolean => one([Type.PaymentSent, Type.PaymentReceived], type);

/** Nothing where the bank names no amount. */
export function formatSigned(sign: '+' | '-' | '', amount: number | undefined): string {
  const text = formatCurrency(amount);
  return text && `${sign}${text}`;
}

/** With the sign of what has moved; nothing has yet, or never will, without one. */
export const formatActivityAmount = (activity: Activity): string =>
  formatSigned(activity.status !== Status.Complete ? '' : isOutgoing(activity) ? '-' : '+', activity.amount);

export const formatActivityDate = (timestamp: string | undefined): string =>
  timestamp ? formatDisplayDate(new Date(timestamp)) : '';

/** The second line of a card. */
export function getCardNote({ type, status, note, timestamp }: ZelleActivityRecord): string {
  const date = formatActivityDate(timestamp);
  const isPlain = !note || note === Note.UserSplitAmount || (note === Note.Date && status !== Status.Pending);
  if (isPlain) return date;
  if (note !== Note.Date) return noteTexts[note] ? say(noteTexts[note]) : date;
  if (type === Type.PaymentRequestReceived) return say(activityTexts.dueDate, { date });
  return one([Type.Split, Type.PaymentRequestSent], type) ? say(activityTexts.expirationDate, { date }) : date;
}

/** What became of it, in the words of its type where that makes a difference. */
export function getStatusText(status: string, type: string): string {
  const definition = timelineTexts[status]?.[type] ?? statusTexts[status];
  return definition ? say(definition) : codeInWords(status);
}

/** What became of the requests of a split: one word where all ended alike, else how many ended how. */
export function summarizeSplitStatuses(items: readonly { status?: string }[]): string {
  const counts = new Map<string, number>();
  for (const { status = Status.Pending } of items) counts.set(status, (counts.get(status) ?? 0) + 1);
  const [first] = counts.keys();
  if (first && counts.size === 1) return getStatusText(first, Type.Split);
  return [...counts]
    .flatMap(([status, count]) => (splitCountTexts[status] ? say(splitCountTexts[status], { count }) : []))
    .join(', ');
}

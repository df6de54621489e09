/*
 * Puts into words what a balance is and how current it is. The state of synchronisation is looked
 * at first, since trouble there matters more than the kind of balance; only a healthy account gets
 * a label by type. hasSyncErrorStyle follows the same order, so that the error colour and the
 * error text go together.
 */
import dayjs from 'dayjs';
import { AccountKind, AccountStatus, AccountSyncStatus, BalanceType, type Account } from '@/api/accounts';
import { displayApiDate } from '@/ui-kit/format';
import { accountCommonTexts, accountsListTexts } from '../../accountTexts';

/** What keeps the balances of an account at another institution from arriving. */
export const accountSyncErrorStatuses: readonly (string | undefined)[] = [
  AccountStatus.CannotLogin,
  AccountStatus.AuthenticationFailed,
  AccountStatus.InvalidPassword,
  AccountStatus.Failure,
];

export const hasSyncErrorStyle = ({ accountSyncStatus, status }: Account): boolean =>
  accountSyncStatus !== AccountSyncStatus.Pending &&
  (accountSyncStatus === AccountSyncStatus.UpdateRequired || accountSyncErrorStatuses.includes(status));

/** "As of Dec 21"; another year is named. */
export function asOfDateText(date: string): string {
  // Compares the leading year of the text with the current one, so the date must begin with its
  // year.
  const isThisYear = date.startsWith(String(dayjs().year()));
  return accountCommonTexts.asOf(displayApiDate(date, isThisYear ? 'MMM D' : 'MMM D, YYYY'));
}

/** What a balance is, or why it may be out of date. */
export function balanceLabel(account: Account, balanceType: BalanceType, withDate = false): string {
  const { accountSyncStatus, status, balanceAsOfDate } = account;
  // Comes before the errors: while an update is running, an earlier failure is not reported.
  if (accountSyncStatus === AccountSyncStatus.Pending) return accountsListTexts.syncPending();
  if (status && accountSyncErrorStatuses.includes(status)) {
    return `${accountsListTexts.syncError()} - ${accountCommonTexts.status(status)}`;
  }
  if (accountSyncStatus === AccountSyncStatus.UpdateRequired) return accountsListTexts.syncError();

  // A type that this code does not know becomes Undefined, so that a text can still be found for
  // it.
  const kind = Object.values(AccountKind).find((known) => known === account.type) ?? AccountKind.Undefined;
  // The date is added only on request; the cards do not ask, as they place it themselves.
  const dated = (label: string) => (withDate && balanceAsOfDate ? `${label} ${asOfDateText(balanceAsOfDate)}` : label);
  switch (balanceType) {
    case BalanceType.Additional:
      return accountsListTexts.additional(kind);
    case BalanceType.Available:
      return dated(accountsListTexts.available(kind));
    case BalanceType.Ledger:
      return dated(accountsListTexts.ledger(kind));
    default:
      // Callers treat the empty label as nothing to show and drop the dash before it.
      return '';
  }
}

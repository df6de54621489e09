import { isolate } from '@/core/l10n/isolate';
import { formatCurrency } from './numbers';

type Maybe<Value> = Value | null | undefined;

/** The fields of accounts and recipients that labels are made of. */
export interface LabelledAccount {
  nickname?: Maybe<string>;
  name?: Maybe<string>;
  /** Some records carry their name and balance under these. */
  accountName?: Maybe<string>;
  accountBalance?: Maybe<number>;
  accountNumber?: Maybe<string>;
  balance?: Maybe<number>;
}

export interface LabelledRecipientAccount extends LabelledAccount {
  provider?: Maybe<{ accountNumber?: Maybe<string> }>;
  providers?: Maybe<readonly { accountNumber?: Maybe<string> }[]>;
}

/** "Bills (Checking)", or the name alone, also where the customer calls it just that. */
export function accountDisplayName({ nickname, name, accountName }: LabelledAccount): string {
  const fullName = isolate(name || accountName || '');
  return nickname && fullName && isolate(nickname) !== fullName ? `${isolate(nickname)} (${fullName})` : isolate(nickname || '') || fullName;
}

/** "****1234" becomes "*1234". */
export function shortMaskedNumber(number: string): string {
  const mask = ['*', 'X', '.'].find((character) => number.includes(character));
  return mask ? mask + number.replaceAll(mask, '') : number;
}

function joinLabel(displayName: string, account: LabelledAccount, withBalance: boolean): string {
  const balance = account.balance ?? account.accountBalance;
  return [
    displayName,
    account.accountNumber && `(${shortMaskedNumber(account.accountNumber)})`,
    withBalance && formatCurrency(balance),
  ]
    .filter(Boolean)
    .join(' ');
}

/** One line for lists and summaries: "Bills (Checking) (*1234) $250.00". */
export const accountLabel = (account: LabelledAccount, withBalance = true): string =>
  joinLabel(accountDisplayName(account), account, withBalance);

/** One line for pickers, where the nickname stands alone. */
export const accountOptionLabel = (account: LabelledAccount): string =>
  joinLabel(isolate(account.nickname || account.name || account.accountName || ''), account, true);

/** A recipient account's number stands with the way money reaches it. */
export const providerAccountNumber = ({ provider, accountNumber, providers }: LabelledRecipientAccount): string =>
  provider?.accountNumber || accountNumber || providers?.[0]?.accountNumber || '';

export { providerAccountNumber as getEndpointAccountNumber };

const withProviderNumber = (account: LabelledRecipientAccount, withNumber: boolean): LabelledAccount => ({
  ...account,
  accountNumber: withNumber ? providerAccountNumber(account) : undefined,
});

export const recipientAccountLabel = (account: LabelledRecipientAccount, withNumber = true, withBalance = true): string =>
  accountLabel(withProviderNumber(account, withNumber), withBalance);

export const endpointOptionLabel = (account: LabelledRecipientAccount, withNumber = true): string =>
  accountOptionLabel(withProviderNumber(account, withNumber));

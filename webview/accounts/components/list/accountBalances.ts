import { BalanceType, type AccountBase } from '@/api/accounts';
import { sumAmounts } from '@/ui-kit/format';

export interface AccountBalance {
  type: BalanceType;
  balance?: number;
}

/** The main balance, which is always there, and the further ones that the bank tells. */
export function accountBalances(account: AccountBase): [AccountBalance, ...AccountBalance[]] {
  const { balance, balanceType = BalanceType.None, balance2, balance2Type, balance3, balance3Type } = account;
  const others = [
    { type: balance2Type, balance: balance2 },
    { type: balance3Type, balance: balance3 },
  ].filter((entry): entry is AccountBalance => Boolean(entry.type && entry.type !== BalanceType.None) && entry.balance != null);
  return [{ type: balanceType, balance }, ...others];
}

/** Nothing for accounts whose balances don't mean the same, such as savings and a loan among the favourites. */
export function totalBalance(accounts: AccountBase[]): number | undefined {
  const [first] = accounts;
  const isComparable = accounts.every(
    ({ type, balanceType, currencyCode, balance }) =>
      balance != null &&
      type === first?.type &&
      balanceType === first?.balanceType &&
      currencyCode === first?.currencyCode,
  );
  return accounts.length > 1 && isComparable ? sumAmounts(accounts.map(({ balance }) => balance)) : undefined;
}

import { BalanceType, type Account } from '@/api/accounts';
import { sumAmounts } from '@/ui-kit/format';

export interface AccountBalance {
  type: BalanceType;
  balance?: number;
}

/** The main balance, which is always there, and the further ones that the bank tells. */
export function accountBalances(account: Account): [AccountBalance, ...AccountBalance[]] {
  const { balance, balanceType = BalanceType.None, balance2, balance2Type, balance3, balance3Type } = account;
  const toBalance = (type = BalanceType.None as BalanceType, amount?: number): AccountBalance[] =>
    type === BalanceType.None || amount == null ? [] : [{ type, balance: amount }];
  return [
    { type: balanceType, balance },
    ...toBalance(balance2Type, balance2),
    ...toBalance(balance3Type, balance3),
  ];
}

/** Nothing for accounts whose balances don't mean the same, such as savings and a loan among the favourites. */
export function totalBalance(accounts: Account[]): number | undefined {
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

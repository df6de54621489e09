import { BalanceType, type Account } from '@/api/accounts';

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

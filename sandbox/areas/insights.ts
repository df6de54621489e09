/*
 * Answers questions about spending, cash flow and net worth with sums made on each request from
 * the world's data. Spending and cash flow both go through sumCategories, while net worth adds up
 * account balances instead. Amounts are added and subtracted as cents and divided by 100 only for
 * the reply.
 */
import { defineArea, refuse, type World } from '../area';
import { accountsInWellness, isIncome, monthOf, sumCategories, totalCents } from '../data/wellness';
import { toCents } from '../data/transactions';

/**
 * Counts back from the current month: with months at 3 the route asks for 3, 2 and 1, so the
 * oldest month comes first and the current one is left out.
 */
const cashFlowOf = (world: World, monthsAgo: number) => {
  const { firstDay, lastDay } = monthOf(world, -monthsAgo);
  const sums = sumCategories(world, firstDay, lastDay);
  // Subtracting in cents keeps the net exact: 1010 - 1000 gives 0.1, where 10.1 - 10 would not.
  const [inflow, outflow] = [totalCents(sums, true), totalCents(sums, false)];
  return { startDate: firstDay, inflow: inflow / 100, outflow: outflow / 100, net: (inflow - outflow) / 100 };
};

export default defineArea({
  routes: {
    'GET /v4/transactions/analysis': ({ world, query }) => {
      const [from, to] = [query.get('startDate'), query.get('endDate')];
      if (!from || !to) return refuse(400, 'From when to when?');
      const sums = sumCategories(world, from, to).filter(({ cents }) => cents !== 0);
      const list = (income: boolean) =>
        sums
          .filter(({ category }) => isIncome(category) === income)
          .map(({ category: { group, name }, cents }) => ({
            categoryAmount: { category: { group, name }, amount: cents / 100 },
          }));
      return { spending: list(false), income: list(true) };
    },
    'GET /v4/transactions/cashflow/months/:months': ({ world, params }) =>
      Array.from({ length: Number(params.months) }, (_, index) => cashFlowOf(world, Number(params.months) - index)),
    'GET /v3/users/current/networth': ({ world, query }) => {
      const accounts = accountsInWellness(world);
      // An account without a balance counts as 0.
      const total = (kind: string) =>
        accounts.reduce((sum, { type, balance }) => sum + (type === kind ? toCents(balance ?? 0) : 0), 0);
      const [assets, liabilities] = [total('ASSET'), total('LIABILITY')];
      return {
        assets: assets / 100,
        liabilities: liabilities / 100,
        net: (assets - liabilities) / 100,
        ...(query.get('includeAccounts') === 'true' && {
          accounts: accounts.map(({ id, name, nickname, accountNumber, type, balance }) => ({
            accountId: id,
            name,
            nickname,
            maskedAccountNumber: accountNumber,
            accountingClass: type,
            balance: { preferredBalance: balance },
          })),
        }),
      };
    },
  },
});

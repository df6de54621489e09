/*
 * Checks which tools `filterToolWidgets` keeps for a place and in what order, with the built-in
 * lists and with the bank's theme. Each test sets the theme before it asks.
 */
import { expect, test } from 'vitest';
import { givenState } from '@/core/givenState.testSupport';
import { filterToolWidgets, ToolWidgetId } from './toolWidgets';

const setTheme = (widgets?: object) => {
  givenState(() => ({ theme: { config: { widgets } } }));
};
const all = Object.values(ToolWidgetId).map((id) => <b key={id} />);
const keys = (group: string) => filterToolWidgets(group, [false, ...all, null]).map(({ key }) => key);


test('without a word from the bank the tools stand in their own order', () => {
  setTheme();
  // `all` has enrollInBillPay before p2p, so this order comes from the place's list and not from
  // the candidates.
  expect(keys('accounts.overview.payTransferTools')).toEqual(['p2p', 'quickPayment', 'quickTransfer', 'enrollInBillPay']);
  expect(keys('payments.payee.quicktools')).toEqual([]);
});

test('the bank replaces the tools of a place as a whole', () => {
  const helpfulTools = {
    approvals: { enabled: true, order: 2 },
    creditScore: { enabled: true, order: 1 },
    mxInsights: { enabled: false, order: 0 },
  };
  setTheme({ accounts: { overview: { helpfulTools } } });
  expect(keys('accounts.overview.helpfulTools')).toEqual(['creditScore', 'approvals']);
  expect(keys('accounts.overview.payTransferTools')).toHaveLength(4);
});

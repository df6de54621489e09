/** The pages that gather their tools on phones. */
export const QuickActionsPage = {
  Approvals: 'approvals',
  Accounts: 'accounts',
  UpcomingPayments: 'upcoming-payments',
  EBills: 'ebills',
  Payees: 'payees',
  History: 'history',
  TransferMoney: 'transfer-money',
  PastTransfers: 'past-transfers',
  TransferAccounts: 'transfer-accounts',
  WireTemplates: 'wire-templates',
  Alerts: 'alerts-management',
  Faq: 'faq',
  FinancialWellness: 'financialWellness',
  /** Has at most one tile, and so no texts. */
  Profile: 'Profile',
} as const;
/**
 * The union of the values above, not of their member names: `QuickActionsPage.Alerts` stands for
 * 'alerts-management', and that is also its key in `quickActionsTexts`. `as const` keeps these
 * literals; without it the union would widen to `string` and the record below would accept any
 * key. A value changed above has to change there as well. The record is partial, so a new page
 * compiles without texts, and its gathering tile and sheet then get empty titles. Type and
 * constant share one name, so a single import brings both.
 */
export type QuickActionsPage = (typeof QuickActionsPage)[keyof typeof QuickActionsPage];

/** A key, and the text that shows while the bank has none. */
type Text = [key: string, defaultText: string];

/** What the gathering tile says, and the line under the same title in the sheet. */
export const quickActionsTexts: Partial<Record<QuickActionsPage, { title: Text; subtitle: Text }>> = {
  approvals: {
    title: ['quick-actions.approvals.widget', 'Quick Actions'],
    subtitle: ['quick-actions.approvals.subtitle', 'Select Quick Action'],
  },
  accounts: {
    title: ['quick-actions.accounts.widget', 'Quick Actions'],
    subtitle: ['quick-actions.accounts.subtitle', 'Select Quick Action'],
  },
  'upcoming-payments': {
    title: ['quick-actions.upcoming-payments.widget', 'Payment Actions'],
    subtitle: ['quick-actions.upcoming-payments.subtitle', 'Select Payment Action'],
  },
  ebills: {
    title: ['quick-actions.ebills.widget', 'Payment Actions'],
    subtitle: ['quick-actions.ebills.subtitle', 'Select Payment Action'],
  },
  payees: {
    title: ['quick-actions.payees.widget', 'Payee Actions'],
    subtitle: ['quick-actions.payees.subtitle', 'Select Payee Action'],
  },
  history: {
    title: ['quick-actions.history.widget', 'Payment Actions'],
    subtitle: ['quick-actions.history.subtitle', 'Select Payment Action'],
  },
  'transfer-money': {
    title: ['quick-actions.transfer-money.widget', 'Transfer Actions'],
    subtitle: ['quick-actions.transfer-money.subtitle', 'Select Transfer Action'],
  },
  'past-transfers': {
    title: ['quick-actions.past-transfers.transfer.widget', 'Transfer Actions'],
    subtitle: ['quick-actions.past-transfers.subtitle', 'Select Transfer Action'],
  },
  'transfer-accounts': {
    title: ['quick-actions.transfer-accounts.widget', 'Account Actions'],
    subtitle: ['quick-actions.transfer-accounts.subtitle', 'Select Account Action'],
  },
  'wire-templates': {
    title: ['quick-actions.wire-templates.widget', 'Wire Transfer Tools'],
    subtitle: ['quick-actions.wire-templates.subtitle', 'Select Transfer Action'],
  },
  'alerts-management': {
    title: ['quick-actions.alerts-management.widget', 'Alerts Quick Actions'],
    subtitle: ['quick-actions.alerts-management.subtitle', 'Select Quick Action'],
  },
  faq: {
    title: ['quick-actions.faq.widget', 'Quick Actions'],
    subtitle: ['quick-actions.faq.subtitle', 'Select Quick Action'],
  },
  financialWellness: {
    title: ['quick-actions.financialWellness.widget', 'Financial Wellness Tools'],
    subtitle: ['quick-actions.financialWellness.subtitle', 'Select Quick Action'],
  },
};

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
export type QuickActionsPage = (typeof QuickActionsPage)[keyof typeof QuickActionsPage];

/** What the gathering tile says, and the line under the same title in the sheet. */
export const quickActionsTexts: Partial<Record<QuickActionsPage, { title: string; subtitle: string }>> = {
  approvals: { title: 'quick-actions.approvals.widget', subtitle: 'quick-actions.approvals.subtitle' },
  accounts: { title: 'quick-actions.accounts.widget', subtitle: 'quick-actions.accounts.subtitle' },
  'upcoming-payments': {
    title: 'quick-actions.upcoming-payments.widget',
    subtitle: 'quick-actions.upcoming-payments.subtitle',
  },
  ebills: { title: 'quick-actions.ebills.widget', subtitle: 'quick-actions.ebills.subtitle' },
  payees: { title: 'quick-actions.payees.widget', subtitle: 'quick-actions.payees.subtitle' },
  history: { title: 'quick-actions.history.widget', subtitle: 'quick-actions.history.subtitle' },
  'transfer-money': { title: 'quick-actions.transfer-money.widget', subtitle: 'quick-actions.transfer-money.subtitle' },
  'past-transfers': {
    title: 'quick-actions.past-transfers.transfer.widget',
    subtitle: 'quick-actions.past-transfers.subtitle',
  },
  'transfer-accounts': {
    title: 'quick-actions.transfer-accounts.widget',
    subtitle: 'quick-actions.transfer-accounts.subtitle',
  },
  'wire-templates': { title: 'quick-actions.wire-templates.widget', subtitle: 'quick-actions.wire-templates.subtitle' },
  'alerts-management': {
    title: 'quick-actions.alerts-management.widget',
    subtitle: 'quick-actions.alerts-management.subtitle',
  },
  faq: { title: 'quick-actions.faq.widget', subtitle: 'quick-actions.faq.subtitle' },
  financialWellness: {
    title: 'quick-actions.financialWellness.widget',
    subtitle: 'quick-actions.financialWellness.subtitle',
  },
};

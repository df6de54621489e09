import type { ReactElement } from 'react';
import { getState } from '@/core/global';
import type { ThemeState } from '@/core/theme';

export const ToolWidgetId = {
  AchFileUpload: 'achFileUpload',
  MxInsights: 'mxInsights',
  Approvals: 'approvals',
  UnreadMessages: 'unreadMessages',
  ManageYourCards: 'manageYourCards',
  OpenNewAccount: 'openNewAccount',
  ScheduleAnAppointment: 'scheduleAnAppointment',
  CryptoInvesting: 'cryptoInvesting',
  RecurringPayment: 'recurringPayment',
  AddPayee: 'addPayee',
  UpcomingPayments: 'upcomingPayments',
  AllEbills: 'allEbills',
  EnrollInBillPay: 'enrollInBillPay',
  WireTransfer: 'wireTransfer',
  A2A: 'a2a',
  TransferNow: 'transferNow',
  P2P: 'p2p',
  UpcomingScheduled: 'upcomingScheduled',
  AddTransferAccount: 'addTransferAccount',
  MakeWireTransfer: 'makeWireTransfer',
  CreateWireTemplate: 'createWireTemplate',
  CreateAlert: 'createAlert',
  QuietTimeSettings: 'quietTimeSettings',
  QuickPayment: 'quickPayment',
  QuickTransfer: 'quickTransfer',
  CreditScore: 'creditScore',
  DigitalInvoicing: 'digitalInvoicing',
} as const;
export type ToolWidgetId = (typeof ToolWidgetId)[keyof typeof ToolWidgetId];

export const AccountsToolGroup = {
  PayTransfer: 'accounts.overview.payTransferTools',
  HelpfulTools: 'accounts.overview.helpfulTools',
} as const;

export const PaymentsToolGroup = {
  PayBills: 'payments.payBills.morePaymentTools',
  PayBillsActivity: 'payments.payBills.paymentActivity',
  Upcoming: 'payments.upcomingScheduled.paymentTools',
  PastPayments: 'payments.pastPayments.paymentTools',
  Ebills: 'payments.ebills.paymentTools',
  Payees: 'payments.payee.quicktools',
} as const;

export const TransfersToolGroup = {
  TransferMoney: 'transfers.transferMoney.otherTransferTools',
  TransferAccounts: 'transfers.transferAccounts.quickTools',
  PastTransfers: 'transfers.pastTransfers.transferTools',
  WireTransferTemplates: 'transfers.wires.wireTransferTools',
} as const;

export const ProfileToolGroup = { AlertSettings: 'profile.alertSettings.actions' } as const;

export const FinancialWellnessToolGroup = { FwAccountActions: 'financialWellness.dashboard.accountActions' } as const;

/** Where a page shows tools: the dotted path of its settings in the bank's theme. */
export type ToolGroup = string;

/** The tools of each place, in their order, unless the bank's theme says otherwise. */
export const toolWidgetDefaults: Record<ToolGroup, readonly ToolWidgetId[]> = {
  'accounts.overview.payTransferTools': ['p2p', 'quickPayment', 'quickTransfer', 'enrollInBillPay'],
  'accounts.overview.helpfulTools': [
    'approvals',
    'unreadMessages',
    'manageYourCards',
    'mxInsights',
    'openNewAccount',
    'scheduleAnAppointment',
    'cryptoInvesting',
    'creditScore',
  ],
  'payments.payBills.morePaymentTools': ['addPayee', 'p2p', 'recurringPayment', 'enrollInBillPay'],
  'payments.payBills.paymentActivity': ['upcomingPayments'],
  'payments.upcomingScheduled.paymentTools': ['allEbills', 'p2p', 'enrollInBillPay', 'quickPayment'],
  'payments.pastPayments.paymentTools': ['quickPayment', 'p2p'],
  'payments.ebills.paymentTools': ['quickPayment', 'allEbills'],
  'transfers.transferMoney.otherTransferTools': ['wireTransfer', 'p2p', 'transferNow', 'a2a'],
  'transfers.pastTransfers.transferTools': ['quickTransfer', 'p2p'],
  'transfers.pastTransfers.upcomingScheduled': ['upcomingScheduled'],
  'transfers.wires.wireTransferTools': ['addTransferAccount', 'makeWireTransfer', 'createWireTemplate'],
  'profile.alertSettings.actions': ['quietTimeSettings', 'createAlert'],
  'financialWellness.dashboard.accountActions': ['quickTransfer', 'quickPayment', 'creditScore'],
};

interface ToolWidgetSetting {
  enabled?: boolean;
  order?: number;
}

function settingsOf(group: ToolGroup): Record<string, ToolWidgetSetting | undefined> {
  const { config } = (getState().theme ?? {}) as ThemeState;
  const own = group.split('.').reduce<any>((settings, name) => settings?.[name], config?.widgets);
  // The bank's settings for a place replace the built-in ones as a whole.
  return own ?? Object.fromEntries((toolWidgetDefaults[group] ?? []).map((id, order) => [id, { enabled: true, order }]));
}

/**
 * The tools that a page shows in this place, in order. Each candidate's `key` is a `ToolWidgetId`.
 *
 * Why a tile is missing:
 * 1. The customer may not use it, by a right or a setting of the bank: the page puts false in its place.
 * 2. The bank's theme switches it off or lists others for this place; without such a list, `toolWidgetDefaults` decide.
 * 3. Phones show fewer: the page picks them.
 * 4. It has nothing to offer now and draws nothing, like an invitation to what the customer has joined.
 */
export function filterToolWidgets(
  group: ToolGroup,
  candidates: readonly (ReactElement | false | null | undefined)[],
): ReactElement[] {
  const settings = settingsOf(group);
  const orderOf = ({ key }: ReactElement) => settings[key ?? '']?.order ?? 0;
  return candidates
    .filter((candidate): candidate is ReactElement => Boolean(candidate))
    .filter(({ key }) => settings[key ?? '']?.enabled === true)
    .toSorted((a, b) => orderOf(a) - orderOf(b));
}

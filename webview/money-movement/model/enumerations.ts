import { RecurringFrequency as ServerFrequency } from '@/api/money-movement-values';

export { EbillFieldType, ScheduleType, TransferMethod } from '@/api/money-movement-values';

/** How long a limit counts. */
export const LimitPeriod = { Daily: 'DAILY', Weekly: 'WEEKLY', Monthly: 'MONTHLY' } as const;
export type LimitPeriod = (typeof LimitPeriod)[keyof typeof LimitPeriod];

/** What a customer can choose for a transfer that repeats itself; the server knows some more. */
export const RecurringFrequency = {
  week: ServerFrequency.EveryWeek,
  twoWeeks: ServerFrequency.EveryTwoWeeks,
  fourWeeks: ServerFrequency.EveryFourWeeks,
  month: ServerFrequency.EveryMonth,
  monthLastDay: ServerFrequency.EveryMonthOnLastDay,
  twoMonths: ServerFrequency.EveryTwoMonths,
  threeMonths: ServerFrequency.EveryThreeMonths,
  fourMonths: ServerFrequency.EveryFourMonths,
  sixMonths: ServerFrequency.EverySixMonths,
  year: ServerFrequency.EveryYear,
  twiceMonthly: ServerFrequency.TwiceAMonth,
} as const;
export type RecurringFrequency = (typeof RecurringFrequency)[keyof typeof RecurringFrequency];

/** Which recipients a page shows: payees, transfer accounts or both. */
export const AddRecipientType = { All: 'all', Payments: 'payments', Transfers: 'transfers' } as const;
export type AddRecipientType = (typeof AddRecipientType)[keyof typeof AddRecipientType];

export const RecipientRoute = {
  All: '/money-movement/recipients',
  Payments: '/money-movement/payees',
  Transfers: '/transfers/transfer-accounts',
} as const;
export type RecipientRoute = (typeof RecipientRoute)[keyof typeof RecipientRoute];

export const TransferType = { Payment: 'payment', Transfer: 'transfer', Wire: 'wire' } as const;
export type TransferType = (typeof TransferType)[keyof typeof TransferType];

/** The bank's settings name the kinds of ACH transfers by these codes. */
export const AchSecCode = { A2A: 'a2a', CCD: 'ccd', CIE: 'cie', PPD: 'ppd', WEB: 'web' } as const;
export type AchSecCode = (typeof AchSecCode)[keyof typeof AchSecCode];

/** The value when it is one of the enumeration's. */
export const matchEnumValue = <Value>(value: unknown, enumeration: Record<string, Value>): Value | undefined =>
  value ? Object.values(enumeration).find((one) => one === value) : undefined;

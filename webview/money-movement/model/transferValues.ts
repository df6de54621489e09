import type { Links, ModelAttribute, PostalAddress } from '@/api/money-movement';
import { RecurringEndType, RecurringFrequency, type SplitType, type TransferStatus } from '@/api/money-movement-values';

/** The part of a loan that a payment goes to. */
export const ApplyToOnlyOption = {
  EscrowOnly: 'escrowOnly',
  InterestOnly: 'interestOnly',
  PrincipalOnly: 'principalOnly',
  MinimumPaymentDue: 'minimumPaymentDue',
} as const;
export type ApplyToOnlyOption = (typeof ApplyToOnlyOption)[keyof typeof ApplyToOnlyOption];

/** A money field may leave its amount as text. */
export type AmountValue = number | string;

/** What every transfer form holds. Dates are texts: "2024-03-05". */
export interface TransferFormValues {
  /** Only while a saved transfer is changed, as are `status` and `links`. */
  id?: number | string;
  status?: TransferStatus;
  links?: Links;
  /** The bank's answer to the save, such as the confirmation number. */
  attributes?: ModelAttribute[];
  /** "INTERNAL:1001" */
  source: string;
  /** "EXTERNAL:7" */
  destination: string;
  /** Absent where none is asked for, so that a saved one stays. */
  description?: string;
  amount?: AmountValue;
  /** The chosen part of a loan. The three flags below follow it, and nothing reads them for the request. */
  applyToOnly?: ApplyToOnlyOption;
  escrowOnly: boolean;
  principalOnly: boolean;
  interestOnly: boolean;
  minimumPaymentDue: boolean;
  scheduleDate: string;
  /** Of the bill that is paid. */
  dueDate: string;
  expedited: boolean;
  recurring: boolean;
  /** The series, while it is changed. */
  recurringId?: number | string;
  frequency: RecurringFrequency;
  end: RecurringEndType;
  numOfOccurrences?: AmountValue;
  endDate?: string;
  firstAmount?: AmountValue;
  lastAmount?: AmountValue;
  thresholdAmount?: AmountValue;
  scheduledAlert: boolean;
  sentAlert: boolean;
  finalAlert: boolean;
  note?: string;
  /** The lines of a wire stand in it one behind the other. */
  memo?: string;
  /** What goes to the recipient's second account. */
  splitAmount?: AmountValue;
  splitPercent?: number;
  splitType?: SplitType;
  /** null when the payee sends no e-bill. */
  ebillId?: number | string | null;
  wireTemplateId?: number | string;
  wireTemplateMaxAmount?: number;
  /** Where a payment in a hurry is delivered, while that address is checked. */
  secondaryAddress?: PostalAddress;
}

export const createDefaultTransfer = (values: Partial<TransferFormValues> = {}): TransferFormValues => ({
  source: '',
  destination: '',
  description: '',
  escrowOnly: false,
  principalOnly: false,
  interestOnly: false,
  minimumPaymentDue: false,
  scheduleDate: '',
  dueDate: '',
  expedited: false,
  recurring: false,
  frequency: RecurringFrequency.EveryMonth,
  end: RecurringEndType.Indefinite,
  scheduledAlert: false,
  sentAlert: false,
  finalAlert: false,
  ...values,
});

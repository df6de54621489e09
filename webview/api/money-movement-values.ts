/*
 * Holds the fixed strings that money-movement requests and answers use, each set as a constant
 * object, mostly with a type of the same name derived from it. The object exists at run time for
 * comparisons and lists; the type is erased, so the record files can take it with `import type`.
 * `as const` keeps each value as its own literal; without it the properties would widen to
 * `string` and the derived types would check nothing. Sets may share a string, so the field that
 * holds a value decides which set it belongs to.
 */
import type { ServerValue } from './frame';

export const EndpointAccountType = {
  Checking: 'CHECKING',
  Savings: 'SAVINGS',
  Loan: 'LOAN',
  MmChecking: 'MM_CHECKING',
  MmSavings: 'MM_SAVINGS',
} as const;
export type EndpointAccountType = ServerValue<typeof EndpointAccountType>;

/** How much of an e-bill pays itself. */
export const AutoPayAmountType = {
  AmountDue: 'AMOUNT_DUE',
  AccountBalance: 'ACCOUNT_BALANCE',
  FixedAmount: 'FIXED_AMOUNT',
  MinimumAmountDue: 'MINIMUM_AMOUNT_DUE',
} as const;
/**
 * `AutoPaySettings.amountType` is a plain string, because it may also hold "PAY_NOTHING", which is
 * not in this set. Code that reads that field needs a branch for it.
 */
export type AutoPayAmountType = ServerValue<typeof AutoPayAmountType>;

export const CompletionStatus = { Pending: 'PENDING', Complete: 'COMPLETE' } as const;
export type CompletionStatus = ServerValue<typeof CompletionStatus>;

/**
 * A recipient carries one of these in `eBillActivationStatus`. The `ScheduleType` tags for the
 * same five states have a prefix, "ACTIVE" here and "EBILL_ACTIVE" there, so the two cannot be
 * compared directly.
 */
export const EBillActivationStatus = {
  Active: 'ACTIVE',
  Capable: 'CAPABLE',
  NotAvailable: 'NOT_AVAILABLE',
  Pending: 'PENDING',
  Rejected: 'REJECTED',
} as const;
export type EBillActivationStatus = ServerValue<typeof EBillActivationStatus>;

/** How a bill was settled that the customer files away. */
export const EBillFileReason = {
  NoneSpecified: 'NONE_SPECIFIED',
  Bank: 'BANK',
  Check: 'CHECK',
  Cash: 'CASH',
  NotPaid: 'NOT_PAID',
  Other: 'OTHER',
  BillerWebsite: 'BILLER_WEBSITE',
  Phone: 'PHONE',
  Mail: 'MAIL',
  Office: 'OFFICE',
  ZeroBalance: 'ZERO_BALANCE',
  ContestedBill: 'CONTESTED_BILL',
} as const;
/**
 * Filing a bill requires a reason, while `filedReason` on a bill's detail is optional and may be
 * absent when read back.
 */
export type EBillFileReason = ServerValue<typeof EBillFileReason>;

export const EBillPaperStatus = {
  DualDelivery: 'DUAL_DELIVERY',
  PaperSuppression: 'PAPER_SUPPRESSION',
  Trial: 'TRIAL',
  None: 'NONE',
} as const;
export type EBillPaperStatus = ServerValue<typeof EBillPaperStatus>;

export const EBillStatus = {
  Paid: 'PAID',
  Unpaid: 'UNPAID',
  PaymentFailed: 'PAYMENT_FAILED',
  PaymentCancelled: 'PAYMENT_CANCELLED',
  Filed: 'FILED',
  Scheduled: 'SCHEDULED',
} as const;
export type EBillStatus = ServerValue<typeof EBillStatus>;

/** What the forms ask that a biller lets customers sign up with. */
export const EbillFieldType = {
  Alert: 'ALERT',
  BillerLogo: 'BILLER_LOGO',
  BillingCycle: 'BILLING_CYCLE',
  Checkbox: 'CHECKBOX',
  Date: 'DATE',
  Digits1216: 'DIGITS_12_16',
  DigitsFirst11: 'DIGITS_FIRST_11',
  Email: 'EMAIL',
  FixedDecimal: 'FIXED_DECIMAL',
  HelpText: 'HELP_TEXT',
  InstructionalText: 'INSTRUCTIONAL_TEXT',
  Password: 'PASSWORD',
  /** Repeats the password; the application adds it, the server never sends it. */
  ConfirmPassword: 'CONFIRM_PASSWORD',
  Phone: 'PHONE',
  PreauthToken: 'PREAUTH_TOKEN',
  RestrictText: 'RESTRICT_TEXT',
  SecurityAnswer: 'SECURITY_ANSWER',
  SecurityQuestion: 'SECURITY_QUESTION',
  TcUrl: 'TC_URL',
  Text: 'TEXT',
  Zipcode: 'ZIPCODE',
} as const;
export type EbillFieldType = ServerValue<typeof EbillFieldType>;

/**
 * The status sits on a recipient's provider, not on the recipient itself, so it speaks for one way
 * of reaching it.
 */
export const EndpointStatus = {
  Active: 'ACTIVE',
  Invalid: 'INVALID',
  Pending: 'PENDING',
  SecondaryPending: 'SECONDARY_PENDING',
  PendingApproval: 'PENDING_APPROVAL',
  PendingVerification: 'PENDING_VERIFICATION',
  Rejected: 'REJECTED',
} as const;
export type EndpointStatus = ServerValue<typeof EndpointStatus>;

/**
 * These are the prefixes of recipient ids: "EXTERNAL:7" splits into the source EXTERNAL and the id
 * 7, the two parts that the source-options path joins with a colon.
 */
export const EndpointSource = { Internal: 'INTERNAL', External: 'EXTERNAL' } as const;
export type EndpointSource = ServerValue<typeof EndpointSource>;

export const EndpointType = { Account: 'ACCOUNT', Company: 'COMPANY', Person: 'PERSON', All: 'ALL' } as const;
export type EndpointType = ServerValue<typeof EndpointType>;

/**
 * Lead days in `AutoPaySettings` travel as words: three days are "THREE", not 3. `leadDays` on a
 * worksheet item is a number, so the two need converting.
 */
export const OneToFiveLevel = { One: 'ONE', Two: 'TWO', Three: 'THREE', Four: 'FOUR', Five: 'FIVE' } as const;
export type OneToFiveLevel = ServerValue<typeof OneToFiveLevel>;

/**
 * `RecurringModel` keeps the end option beside an optional `maxOccurrences` and `endDate`. The
 * types don't tie them together, so the code that fills the model has to keep them consistent.
 */
export const RecurringEndType = { Indefinite: 'INDEFINITE', Occurrences: 'OCCURRENCES', EndDate: 'END_DATE' } as const;
export type RecurringEndType = ServerValue<typeof RecurringEndType>;

/**
 * Weeks and months are not interchangeable: EVERY_FOUR_WEEKS falls 13 times in 52 weeks,
 * EVERY_MONTH 12 times a year; EVERY_TWO_WEEKS makes 26, TWICE_A_MONTH 24. Transfers and payee
 * reminders share this set, and `MethodProps` lists separately which ones are offered for each.
 */
export const RecurringFrequency = {
  EveryDay: 'EVERY_DAY',
  EveryWeek: 'EVERY_WEEK',
  EveryTwoWeeks: 'EVERY_TWO_WEEKS',
  EveryThreeWeeks: 'EVERY_THREE_WEEKS',
  EveryFourWeeks: 'EVERY_FOUR_WEEKS',
  EveryMonth: 'EVERY_MONTH',
  EveryMonthOnLastDay: 'EVERY_MONTH_ON_LAST_DAY',
  EveryTwoMonths: 'EVERY_TWO_MONTHS',
  EveryThreeMonths: 'EVERY_THREE_MONTHS',
  EveryFourMonths: 'EVERY_FOUR_MONTHS',
  EverySixMonths: 'EVERY_SIX_MONTHS',
  EveryYear: 'EVERY_YEAR',
  TwiceAMonth: 'TWICE_A_MONTH',
  NoSpecificSchedule: 'NO_SPECIFIC_SCHEDULE',
  Once: 'ONCE',
} as const;
export type RecurringFrequency = ServerValue<typeof RecurringFrequency>;

/** Whether a new transfer is planned or an existing one changed. */
export const TransferMode = { Edit: 'EDIT', Schedule: 'SCHEDULE' } as const;
export type TransferMode = ServerValue<typeof TransferMode>;

/** How a payment is divided between two accounts of the recipient. */
export const SplitType = { Amount: 'AMOUNT', Percent: 'PERCENT' } as const;
export type SplitType = ServerValue<typeof SplitType>;

/** The attributes in which a payment of a template keeps that division. */
export const WorksheetSplitAttribute = {
  SplitPercent: 'splitPercent',
  SplitAmount: 'splitAmount',
  SplitType: 'splitType',
} as const;

/** How money reaches a payee. */
export const DeliveryMethod = { Check: 'CHECK', Electronic: 'ELECTRONIC' } as const;
export type DeliveryMethod = ServerValue<typeof DeliveryMethod>;

export const OwnerKind = { System: 'SYSTEM', User: 'USER', Unknown: 'UNKNOWN' } as const;
export type OwnerKind = ServerValue<typeof OwnerKind>;

/**
 * These values are the keys of `ProviderProps` and of the limits on a source option. Both maps are
 * partial, so a lookup can give undefined for a method.
 */
export const TransferMethod = {
  Ach: 'ACH',
  BillPay: 'BILL_PAY',
  Internal: 'INTERNAL',
  OnUs: 'ON_US',
  P2P: 'P2P',
  Fedwire: 'FEDWIRE',
  TransferNow: 'TRANSFER_NOW',
  Approval: 'APPROVAL',
  IntlWire: 'INTL_WIRE',
} as const;
export type TransferMethod = ServerValue<typeof TransferMethod>;

/** Tags on a recipient; the application makes them of the server's flags. */
export const ScheduleType = {
  EbillActive: 'EBILL_ACTIVE',
  EbillCapable: 'EBILL_CAPABLE',
  EbillPending: 'EBILL_PENDING',
  EbillRejected: 'EBILL_REJECTED',
  EbillNotAvailable: 'EBILL_NOT_AVAILABLE',
  AutoPay: 'AUTOPAY',
  Recurring: 'RECURRING',
} as const;
/**
 * Derived straight from the object instead of through `ServerValue`, as these tags are made in the
 * application. A recipient holds an array of them, so it can be EBILL_ACTIVE and RECURRING at
 * once.
 */
export type ScheduleType = (typeof ScheduleType)[keyof typeof ScheduleType];

export const ServiceSpeed = { Standard: 'STANDARD', NextDay: 'NEXT_DAY', Instant: 'INSTANT' } as const;
export type ServiceSpeed = ServerValue<typeof ServiceSpeed>;

export const TransferStatus = {
  Cancelled: 'CANCELLED',
  Incomplete: 'INCOMPLETE',
  InProcess: 'IN_PROCESS',
  Pending: 'PENDING',
  Processed: 'PROCESSED',
  Unapproved: 'UNAPPROVED',
  Failed: 'FAILED',
} as const;
export type TransferStatus = ServerValue<typeof TransferStatus>;

export const TransferTimeframe = { All: 'ALL', Current: 'CURRENT', Future: 'FUTURE' } as const;
export type TransferTimeframe = ServerValue<typeof TransferTimeframe>;

/** When an e-bill pays itself. */
export const AutoPayTrigger = {
  DueDate: 'DUE_DATE',
  Receipt: 'RECEIPT',
  LeadDays: 'LEAD_DAYS',
  Unspecified: 'UNSPECIFIED',
} as const;
/**
 * `autoPayPayOnTriggers` in `MethodProps` lists the triggers on offer, which may be fewer than
 * these.
 */
export type AutoPayTrigger = ServerValue<typeof AutoPayTrigger>;

/**
 * The type stands on each item, so one answer can mix warnings and errors. `validateTransfer` may
 * also answer undefined, which has to be handled before `items` is read.
 */
export const ValidationMessageType = { Info: 'INFO', Warn: 'WARN', Error: 'ERROR' } as const;
export type ValidationMessageType = ServerValue<typeof ValidationMessageType>;

/**
 * Worksheets and templates share these states. Close spellings differ in meaning: APPROVAL is not
 * APPROVED, and IN_PROGRESS here is not the IN_PROCESS of `TransferStatus`.
 */
export const WorksheetStatus = {
  New: 'NEW',
  Saved: 'SAVED',
  Approval: 'APPROVAL',
  Approved: 'APPROVED',
  Rejected: 'REJECTED',
  InProgress: 'IN_PROGRESS',
  Scheduled: 'SCHEDULED',
  Complete: 'COMPLETE',
  Error: 'ERROR',
  PpdWaiting: 'PPD_WAITING',
  Deleted: 'DELETED',
  Cancelled: 'CANCELLED',
} as const;
export type WorksheetStatus = ServerValue<typeof WorksheetStatus>;

export const WorksheetTimeframe = { All: 'ALL', Current: 'CURRENT', Future: 'FUTURE' } as const;
export type WorksheetTimeframe = ServerValue<typeof WorksheetTimeframe>;

/** How to read the text value of an attribute. */
export const AttributeDataType = {
  String: 'STRING',
  Date: 'DATE',
  DateOnly: 'DATE_ONLY',
  TimeOnly: 'TIME_ONLY',
  DateTime: 'DATE_TIME',
  LocalDateTime: 'LOCAL_DATE_TIME',
  Boolean: 'BOOLEAN',
  Integer: 'INTEGER',
  Double: 'DOUBLE',
  Long: 'LONG',
  Short: 'SHORT',
  Byte: 'BYTE',
  Float: 'FLOAT',
  Money: 'MONEY',
  Percent: 'PERCENT',
  BigDecimal: 'BIG_DECIMAL',
  Decimal: 'DECIMAL',
  BigInteger: 'BIG_INTEGER',
  Expression: 'EXPRESSION',
  ImageName: 'IMAGE_NAME',
  StoredContent: 'STORED_CONTENT',
  Resource: 'RESOURCE',
  Url: 'URL',
  Duration: 'DURATION',
  Obscured: 'OBSCURED',
} as const;
/**
 * `ModelAttribute.value` is text whatever the type says, so it must be parsed first: a BOOLEAN
 * "false" is a non-empty string and counts as true in a condition. The type is optional there, so
 * readers need a default.
 */
export type AttributeDataType = ServerValue<typeof AttributeDataType>;

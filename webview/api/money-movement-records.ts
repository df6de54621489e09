import type { LinkRecord } from '@/core/rest';
import type {
  AttributeDataType,
  AutoPayTrigger,
  EBillActivationStatus,
  EndpointAccountType,
  EndpointStatus,
  EndpointType,
  RecurringEndType,
  RecurringFrequency,
  ScheduleType,
  SplitType,
  TransferMethod,
} from './money-movement-values';

/** Extends a record by a name and a value. */
export interface ModelAttribute {
  name: string;
  /** A text also for numbers and booleans. */
  value: string;
  type?: AttributeDataType;
}

export type Links = Record<string, LinkRecord | undefined>;

export interface PostalAddress {
  line1?: string;
  line2?: string;
  city?: string;
  state?: string;
  postalCode?: string;
  countryCode?: string;
}

/** What the bank offers for one transfer method. */
export interface MethodProps {
  /** The method is offered to the profile. */
  providerName?: string;
  attributes?: {
    memoMaxLength?: number;
    /** The bank's own routing numbers, separated by commas. */
    routingNumbers?: string;
    mxInstantAccountVerification?: boolean;
  };
  availableEndpointTypes?: EndpointType[];
  availableAccountTypes?: EndpointAccountType[];
  endpointAccountTypeRequired?: boolean;
  endpointAccountNumberRequired?: boolean;
  endpointHiddenFields?: string[];
  transferHiddenFields?: string[];
  transferRecurringHiddenFields?: string[];
  transferEditDisabledFields?: string[];
  transferRecurringEditDisabledFields?: string[];
  weekendAllowed?: boolean;
  closedDatesAllowed?: boolean;
  recurringFrequencies?: RecurringFrequency[];
  recurringEndOptions?: RecurringEndType[];
  /** "Plus" counts the days to the delivery forwards, anything else backwards. */
  leadDaysCalculateOperator?: string;
  transferRecurringAlertsConfigurable?: boolean;
  autoPayAlertsConfigurable?: boolean;
  autoPayPayOnTriggers?: AutoPayTrigger[];
  remindersEnabled?: boolean;
  reminderFrequencies?: RecurringFrequency[];
  existingTemplateSaveAllowed?: boolean;
  worksheets?: { destinationType: EndpointType; singleSourceRequired?: boolean; singleDateRequired?: boolean }[];
}

/** By transfer method, in the order in which the bank offers them. */
export type ProviderProps = Partial<Record<TransferMethod, MethodProps>>;

export interface PayeeReminder {
  id?: number | string;
  endpointId?: string;
  frequency?: RecurringFrequency;
  nextReminderDate?: string;
  estimatedAmount?: number;
  /** 0 is today, a negative number past due. */
  reminderActiveInDays?: number;
}

export interface EBillAccountDetails {
  /** A text: "true" or "false". */
  autoPayEligible?: string;
  /** Until then bills come on paper as well. */
  trialPeriodEnd?: string;
  sampleBillUrl?: string;
  paperSuppressionTermsUrl?: string;
}

/** One way on which money reaches a recipient. Each transfer method fills its own fields. */
export interface RecipientProvider {
  id?: number;
  transferMethod?: TransferMethod;
  status?: EndpointStatus;
  statusText?: string;
  editAllowed?: boolean;
  timeSinceLastRequestMillis?: number;
  attributes?: ModelAttribute[];

  /** Masked in the server's answers; sent back masked, it stays as it is. */
  accountNumber?: string;
  accountType?: EndpointAccountType;
  routingNumber?: string;
  fiName?: string;
  fiAddress?: PostalAddress;
  preferredAccountId?: number | string;

  primaryAddress?: PostalAddress;
  /** Where payments in a hurry are delivered. */
  secondaryAddress?: PostalAddress;
  phoneNumber?: string;
  email?: string;
  employeeId?: string;

  // A second account that receives a part of each deposit; international wires use its number too.
  secondaryAccountNumber?: string;
  secondaryAccountType?: EndpointAccountType;
  secondaryRoutingNumber?: string;
  secondaryFiName?: string;
  splitType?: SplitType;
  splitAmount?: number;
  splitPercent?: number;

  intermediaryRoutingNumber?: string;
  intermediaryFiName?: string;
  intermediaryFiAddress?: PostalAddress;

  intlRecipientAddress?: PostalAddress;
  intlFiName?: string;
  intlFiCode?: string;
  intlFiAddress?: PostalAddress;
  intermediaryType?: 'DOMESTIC' | 'INTERNATIONAL';
  intermediaryDomesticRoutingNumber?: string;
  intermediaryDomesticFiName?: string;
  intermediaryDomesticFiAddress?: PostalAddress;
  intermediaryDomesticAccountNumber?: string;
  intermediaryIntlFiName?: string;
  intermediaryIntlFiCode?: string;
  intermediaryIntlAccountNumber?: string;

  merchantZip?: string;
  merchantZipRequired?: boolean;
  phoneRequired?: boolean;
  /** The company has to be entered by hand. */
  sixFactorRequired?: boolean;
  searchResult?: Merchant;
  addressOnFile?: boolean;
  confirmManual?: boolean;

  ebillAccountDetails?: EBillAccountDetails;
  autoPayDetails?: Record<string, unknown>;
  autoPayOptions?: { payAmountOptions?: string[]; [field: string]: unknown };

  reminder?: PayeeReminder;
  reminderDetails?: { reminderFrequencies?: RecurringFrequency[] };
  reminderAvailable?: boolean;
  reminderActiveInDays?: number;
}

export interface RecipientGroup {
  /** A number for the customer's own groups, a text for those that the application forms. */
  id: number | string;
  name: string;
  hidden?: boolean;
  isDefault?: boolean;
}

interface RecipientFields {
  type?: EndpointType;
  name?: string;
  nickname?: string;
  eBillActivationStatus?: EBillActivationStatus;
  autoPayEnabled?: boolean;
  inRecurringTransfer?: boolean;
  preferredAccountId?: number | string;
  accountNumber?: string;
  /** The second account of a payment that was split. */
  secondaryAccountNumber?: string;
  balance?: number;
  minimumPaymentDue?: number;
  paymentDueDate?: string;
  escrowOnlyEnabled?: boolean;
  interestOnlyEnabled?: boolean;
  principalOnlyEnabled?: boolean;
  links?: Links;
}

/** Whatever money can go to, as the server answers it. */
export interface ServerRecipient extends RecipientFields {
  /** "EXTERNAL:7" for a recipient that the customer has added, "INTERNAL:1001" for an own account. */
  id: string;
  /** The application uses the first one. */
  providers?: RecipientProvider[];
  groupId?: number;
}

/** A recipient as the application holds it. */
export interface Recipient extends ServerRecipient {
  provider: RecipientProvider;
  scheduleTypes: ScheduleType[];
  group: RecipientGroup;
}

/** A recipient that a form makes or changes. */
export interface RecipientDraft extends RecipientFields {
  id?: string;
  provider: RecipientProvider;
  scheduleTypes?: ScheduleType[];
  group?: RecipientGroup;
  /** A group, or `NEW_GROUP_ID` together with `newGroupName`. */
  groupId?: number | string;
  newGroupName?: string;
}

/** What is sent to create or change a recipient. */
export type RecipientRequest = Omit<RecipientDraft, 'provider' | 'group' | 'newGroupName'> & {
  providers: RecipientProvider[];
};

/** A company of the payee directory. */
export interface Merchant {
  name: string;
  address?: PostalAddress;
  billerId?: number | string;
  merchantId?: number | string;
  merchantZipRequired?: boolean;
  phoneNumber?: string;
}

export interface RoutingNumberInstitution {
  routingNumber: string;
  fiName: string;
  /** `addresses` is there when the bank has several branches. */
  links?: Links;
}

export interface RoutingNumberAddressPage {
  content: PostalAddress[];
  /** Counted from 0. */
  page: { number: number; totalPages: number };
}

export interface MicroDeposits {
  microDeposit1: number;
  microDeposit2: number;
}

export interface SecondaryAccount
  extends Pick<
    RecipientProvider,
    | 'secondaryAccountType'
    | 'secondaryAccountNumber'
    | 'secondaryRoutingNumber'
    | 'secondaryFiName'
    | 'splitType'
    | 'splitAmount'
    | 'splitPercent'
  > {
  fundingAccountId?: number | string;
}

/** Which of the customer's own codes is sent or checked. */
export interface VerificationCodeRequest {
  verificationType?: string;
}

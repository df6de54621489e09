import type { ProfileType } from '@/core/settings';
import type { Links, ModelAttribute, RecipientGroup, ServerRecipient } from './money-movement-records';
import type {
  EndpointType,
  RecurringEndType,
  RecurringFrequency,
  ScheduleType,
  ServiceSpeed,
  TransferMethod,
  TransferStatus,
  ValidationMessageType,
  WorksheetStatus,
} from './money-movement-values';

export interface ProviderOption {
  id: number | string;
  transferMethod: TransferMethod;
  earliestScheduleDate?: string;
  earliestDeliveryDate?: string;
  feeAmount?: number;
  secondaryAddressRequired?: boolean;
  disclaimerId?: number | string;
}

/** An account from which a destination can be paid, as the server answers it. */
export interface ServerSourceOption {
  source: ServerRecipient & { profileType?: ProfileType };
  /** The second one of a payee is the faster one. */
  providerOptions: ProviderOption[];
  sourceLimits?: Partial<Record<TransferMethod, TransferLimit>>;
  destinationLimits?: Partial<Record<TransferMethod, TransferLimit>>;
  links?: Links;
}

export interface SourceOption extends ServerRecipient {
  providerOptions: ProviderOption[];
  providerOption?: ProviderOption;
  expeditedOption?: ProviderOption;
  sourceLimit?: TransferLimit;
  destinationLimit?: TransferLimit;
  scheduleTypes: ScheduleType[];
  group: RecipientGroup;
  profileType?: ProfileType;
}

export interface SourceOptionsQuery {
  destinationType?: EndpointType;
  profileType?: ProfileType;
  providerName?: string;
  transferMethod?: TransferMethod | string[];
  preferredOptions?: string;
}

interface TransferFields {
  id?: number | string;
  status?: TransferStatus;
  description?: string;
  scheduledDate?: string;
  amount?: number;
  secondarySplitAmount?: number;
  recurring?: boolean;
  note?: string;
  memo?: string;
  minimumPaymentDue?: boolean;
  expedited?: boolean;
  eBillId?: number | string | null;
  escrowOnly?: boolean;
  principalOnly?: boolean;
  interestOnly?: boolean;
  links?: Links;
}

/** What is sent to check, schedule or change a transfer. */
export interface TransferRequest extends TransferFields {
  allowDuplicatePayments: boolean;
  destination: { id: string };
  source: { id: string };
  providerOption?: { id: number | string };
  recurringModel: RecurringModel | null;
  wireTemplateId?: number | string;
}

/** The series; it repeats what is sent for the single transfer. */
export interface RecurringModel extends Partial<TransferRequest> {
  endOption?: RecurringEndType;
  frequency?: RecurringFrequency;
  maxOccurrences?: number;
  startDate?: string;
  endDate?: string;
  firstAmount?: number;
  lastAmount?: number;
  thresholdAmount?: number;
  /** How many of the series have gone out. */
  timesRun?: number;
  scheduledAlert?: boolean;
  sentAlert?: boolean;
  finalAlert?: boolean;
}

/** A scheduled or finished transfer. */
export interface Transfer extends TransferFields {
  id: number | string;
  source?: ServerRecipient;
  destination?: ServerRecipient;
  providerOption?: ProviderOption;
  recurringModel?: RecurringModel | null;
  statusText?: string;
  confirmationNumber?: string;
  /** Facts with a place of their own: "confirmationNumber", "trackingNumber", "paymentFee" and others. */
  attributes?: ModelAttribute[];
  /** `details` holds more. */
  detailAvailable?: boolean;
  details?: ModelAttribute[];
}

/** A transfer with the way on which it goes. */
export interface ScheduledTransfer extends Transfer {
  method?: TransferMethod;
  /** What a faster payment costs. */
  paymentFee?: number;
}

export interface TransferLimit {
  amount?: number;
  /** A `LimitPeriod`. */
  period?: string;
  /** How many transfers are left in the period. */
  count?: number;
}

export interface TransferLimitsQuery {
  sourceId: number | string;
  transferMethod: TransferMethod;
  destinationId: number | string;
}

/** One of the speeds on which an account elsewhere can be reached. */
export interface TransferNowService {
  providerOptionId: string;
  speed: ServiceSpeed;
  earliestScheduleDate?: string;
  /** What can still be sent today. */
  remainingToday?: number;
  daily?: number;
  perTransfer?: number;
  monthly?: number;
  /** Transfers on it may repeat themselves. */
  recurring?: boolean;
}

export interface TransferNowMetadata {
  serviceMetas: TransferNowService[];
  /** When no service fits. */
  fallbackEarliestScheduleDate?: string;
}

export interface ValidationItem {
  type: ValidationMessageType;
  /** The rule that speaks, such as "duplicate.payment". */
  rule?: string;
  /** A text, or the key of one. */
  text?: string;
}

export interface ValidationAnswer {
  items: ValidationItem[];
}

/** Counted from 0. */
export interface PageInfo {
  number: number;
  size: number;
  totalElements: number;
  totalPages: number;
}

export interface TransferPage {
  content: ScheduledTransfer[];
  page: PageInfo;
}

/** A batch of payments to a company's employees, as its list shows it. */
export interface AchWorksheetSummary {
  id: number | string;
  name?: string;
  description?: string;
  /** Absent when the payments go out on several days. */
  scheduledDate?: string;
  /** Absent when they come from several accounts. */
  source?: ServerRecipient;
  recurring?: boolean;
  totalAmount?: number;
  status?: WorksheetStatus;
  editable?: boolean;
}

export interface AchWorksheetPage {
  content: AchWorksheetSummary[];
  page: PageInfo;
}

interface TemplateParty {
  id: string;
  displayName?: string;
}

/** A wire that is sent again and again. */
export interface WireTemplate {
  /** Absent while the template is new. */
  id?: number | string;
  name?: string;
  sourceAccount?: TemplateParty;
  endpoint?: TemplateParty;
  /** 0 means no limit. */
  maxAmount?: number;
  note?: string;
  memo1?: string;
  memo2?: string;
  memo3?: string;
  memo4?: string;
  /** `update` and `delete`, where it may be. */
  links?: Links;
}

export interface WireTemplateList {
  wireTemplates: WireTemplate[];
  meta?: { hasWireRecipients?: boolean };
}

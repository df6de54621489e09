import type { PostalAddress, ServerRecipient } from './money-movement-records';
import type {
  AutoPayTrigger,
  EbillFieldType,
  EBillFileReason,
  EBillPaperStatus,
  EBillStatus,
  OneToFiveLevel,
} from './money-movement-values';

export interface EBillDetail {
  /** The biller's page with the statement. */
  detailUrl?: string;
  filedReason?: EBillFileReason;
  filedNote?: string;
}

/** A bill that a payee sends electronically. */
export interface EBill {
  id: number;
  status: EBillStatus;
  billerName?: string;
  /** The customer's own name for the payee. */
  nickname?: string;
  dueDate: string;
  dueDateText?: string;
  /** The last day on which a payment still comes in time. */
  validProcessingDueDate?: string;
  amountDue?: number;
  minimumAmountDue?: number;
  paidAmount?: number;
  balance?: number;
  lastPaymentDate?: string;
  /** The account from which it was paid. */
  source?: ServerRecipient;
  endpointProvider?: { endpointId: string; accountNumber?: string };
  /** Only on a bill that was read together with its detail. */
  ref?: EBillDetail;
}

export interface EBillFiling {
  reason: EBillFileReason;
  note?: string;
}

export interface EBillActivationField {
  name: string;
  value?: string | null;
}

/** How long bills still come on paper as well. */
export interface EBillSuppressionOption {
  option: EBillPaperStatus;
  description?: string;
  termsUrl?: string;
}

/** What the biller wants to know before it sends its bills here. */
export interface EBillActivation {
  activationFields?: EBillActivationField[];
  /** Where the bills go today. */
  serviceAddress?: PostalAddress;
  suppressionOptions?: EBillSuppressionOption[];
  selectedSuppressionOption?: string;
  shareEmailAddress?: boolean;
}

export interface EBillEnrollmentField {
  name: string;
  label?: string;
  formatType?: EbillFieldType;
  value?: string;
  valueRequired?: boolean;
  availableValues?: string[];
  delimiter?: string;
  format?: string;
}

export interface EBillEnrollment {
  tokens: EBillEnrollmentField[];
}

/** A page of the biller's own, shown in a frame. */
export interface EBillPageForm {
  content?: string;
}

export interface EBillPageSubmission {
  endpointProviderId: number | string;
  /** What was entered in the frame, by the names of its fields. */
  tokens: Record<string, string>;
}

export interface AutoPaySettings {
  trigger?: AutoPayTrigger;
  /** An `AutoPayAmountType`, or "PAY_NOTHING". */
  amountType?: string;
  /** The account that pays: "INTERNAL:1001". */
  sourceId?: string;
  leadDays?: OneToFiveLevel;
  fixedAmount?: number;
  maxAuthorizedAmount?: number;
  alertWhenScheduled?: boolean;
  alertWhenSent?: boolean;
}

import type {
  PendingTokenActivity,
  ZelleAccount,
  ZelleEnrollmentActivity,
  ZelleProfile,
  ZelleRecipient,
  ZelleSourceOption,
  ZelleWorksheetAnswer,
} from '@/api/zelle';
import type { ContactDestination } from '@/core/session';

export const ZelleWorksheetType = { Send: 'SEND', Request: 'REQUEST', Split: 'SPLIT' } as const;
export type ZelleWorksheetType = (typeof ZelleWorksheetType)[keyof typeof ZelleWorksheetType];

/** One person's part of an amount; a split has one for the customer as well, which nobody is asked for. */
export interface ZelleShare {
  recipient: { id: string; name?: string };
  amount: {
    amount: string;
    /** The customer typed it. */
    userAdjusted?: boolean;
  };
}

export interface ZelleWorksheetLimits {
  minimum: number;
  maximum: number;
}

/** The payment, request or split being prepared. Once it has an `id` it has gone out. */
export interface ZelleWorksheet extends ZelleWorksheetAnswer {
  type?: ZelleWorksheetType;
  /** As typed: "12.5"; "0" while nothing is entered. */
  amount: string;
  recipients: ZelleRecipient[];
  /** The account that pays, or that receives what is asked for. */
  selectedAccount?: string;
  limits: ZelleWorksheetLimits;
  /** Absent until loaded. */
  sourceOptions?: ZelleSourceOption[];
  /** The count of money changes by then: see `useMoneyChanges`. */
  sourceOptionsAt?: number;
  transfers?: ZelleShare[];
  memo?: string;
  confirmationNumber?: string;
}

/** A contact of the customer, who has proved to own it when it is `verified`. */
export interface ZelleContact extends ContactDestination {
  verified?: boolean;
}

/** Joining the network: it fills up from step to step. */
export interface ZelleEnrollment {
  enrolled: boolean;
  termsAccepted: boolean;
  pendingActivity: PendingTokenActivity[];
  /** Contacts that the network refused; they are offered no more. */
  restrictedTokens: ZelleContact[];
  token?: ZelleContact;
  /** The contact is in the network through another institution, whose name is `oldFiName`. */
  existingEnrollment?: boolean;
  oldFiName?: string;
  account?: ZelleAccount;
  recipientExternalId?: string;
  enrollmentComplete?: boolean;
  enrollmentActivity?: ZelleEnrollmentActivity[];
}

export interface ZelleState {
  worksheet?: ZelleWorksheet;
  enrollment: ZelleEnrollment;
  eligibleAccounts?: ZelleAccount[];
  recipients?: ZelleRecipient[];
  /** The received request that the payment answers. */
  paymentRequestId: string | null;
  zelleProfile?: ZelleProfile;
}

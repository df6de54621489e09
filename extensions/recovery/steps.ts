import type { ReactNode } from 'react';
import type { FormState } from '../host-contract';

/** The steps of the two recovery flows. Those with a one-time code are also the bank's own names for what it asks. */
export const RecoveryStep = {
  ForgotPassword: 'FORGOT_PASSWORD',
  VerificationForgotPassword: 'VERIFICATION_FORGOT_PASSWORD',
  SelectMFAForgotPassword: 'SELECT_MFA_FORGOT_PASSWORD',
  MFAForgotPassword: 'MFA_FORGOT_PASSWORD',
  SecurityQuestionForgotPassword: 'SECURITY_QUESTION_FORGOT_PASSWORD',
  CreatePassword: 'CREATE_PASSWORD',
  VerificationForgotUsername: 'FORGOT_USERNAME',
  SecurityQuestionForgotUsername: 'SECURITY_QUESTION_FORGOT_USERNAME',
  SelectMFAForgotUsername: 'SELECT_MFA_FORGOT_USERNAME',
  MFAForgotUsername: 'MFA_FORGOT_USERNAME',
} as const;
export type RecoveryStep = (typeof RecoveryStep)[keyof typeof RecoveryStep];

export const SelfEnrollmentStep = { Validate: 'VALIDATE', Username: 'USERNAME', Password: 'PASSWORD' } as const;
export type SelfEnrollmentStep = (typeof SelfEnrollmentStep)[keyof typeof SelfEnrollmentStep];

export type StepState = RecoveryStep | SelfEnrollmentStep;

/** Names of the form's values, and so of the members of the requests. */
export const RecoveryField = {
  AccountNumber: 'account',
  AccountType: 'accountType',
  DOB: 'dateOfBirth',
  FirstName: 'firstName',
  LastName: 'lastName',
  LastFiveSsn: 'ssnLast5',
  SSN: 'fullSSN',
  Phone: 'phone',
  Username: 'loginId',
  OTP: 'oob',
  Question: 'secretQuestion',
  Password: 'newPassword',
  ConfirmPassword: 'confirmNewPassword',
  UsernameQuestion: 'answer',
  Token: 'token',
  VerificationType: 'verificationType',
  // The two values of the verification type.
  AccountRadio: 'accountRadio',
  SSNRadio: 'ssnRadio',
} as const;
export type RecoveryField = (typeof RecoveryField)[keyof typeof RecoveryField];

export const SelfEnrollmentField = {
  AccountNumber: 'account',
  AccountType: 'accountType',
  FirstName: 'firstName',
  DOB: 'dateOfBirth',
  LastName: 'lastName',
  LastFiveSsn: 'ssnLast5',
  Phone: 'phone',
  Username: 'loginId',
  UsernameConfirm: 'confirmLoginId',
  Password: 'password',
  PasswordConfirm: 'confirmPassword',
} as const;
export type SelfEnrollmentField = (typeof SelfEnrollmentField)[keyof typeof SelfEnrollmentField];

/** What kind of control an item is. Texts, radio buttons and hidden items have none of their own. */
export const StepItemType = {
  Text: 'TEXT',
  Input: 'INPUT',
  DateInput: 'INPUT_DATE',
  NumericInput: 'INPUT_NUMERIC',
  OTPInput: 'INPUT_OTP',
  Radio: 'RADIO',
  Select: 'SELECT',
  Hidden: 'HIDDEN',
  Username: 'USERNAME',
  Password: 'PASSWORD',
} as const;
export type StepItemType = (typeof StepItemType)[keyof typeof StepItemType];

export const VerificationAccountType = { Deposit: 'DP', Loan: 'LN', CreditCard: 'CC' } as const;
export type VerificationAccountType = (typeof VerificationAccountType)[keyof typeof VerificationAccountType];

/** The ways by which a one-time code can be sent. */
export const OtpDestinationType = { Email: 'EMAIL', Sms: 'SMS', Voice: 'VOICE' } as const;
export type OtpDestinationType = (typeof OtpDestinationType)[keyof typeof OtpDestinationType];

export const RecoveryBundle = {
  ForgotUsername: 'ui-forgot-username-okta',
  ForgotPassword: 'ui-forgot-password-okta',
  SelfEnrollment: 'ui-self-enrollment-okta',
} as const;
export type RecoveryBundle = (typeof RecoveryBundle)[keyof typeof RecoveryBundle];

export type StepValues = Record<string, string | null>;

/** One field of a step. */
export interface StepItem {
  key: RecoveryField | SelfEnrollmentField;
  type: StepItemType;
  /** The value at first. */
  val?: string;
  disabled?: boolean;
  masked?: boolean;
  /** Hidden from onlookers once it is entered and valid. */
  dynamicMask?: boolean;
  /** These two take the place of the step's own texts. */
  labelText?: ReactNode;
  placeholderText?: string;
  maxLength?: number;
  /** Helps phones to offer the right keys, and browsers the right value. */
  inputMode?: 'numeric' | 'tel';
  autoComplete?: string;
  selectItems?: readonly string[];
  selectItemLabel?: (option: string) => string;
  onInput?: (form: FormState<StepValues>) => void;
}

export interface StepDefinition {
  state: StepState;
  items: readonly StepItem[];
}

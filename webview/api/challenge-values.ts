/** Every type of challenge the server knows. */
export const AuthChallengeType = {
  UserName: 'USER_NAME',
  UserNamePassword: 'USER_NAME_PASSWORD',
  Password: 'PASSWORD',
  SecretQuestion: 'SECRET_QUESTION',
  SelectMfa: 'SELECT_MFA',
  Mfa: 'MFA',
  Biometric: 'BIOMETRIC',
  BiometricUserChoice: 'BIOMETRIC_USER_CHOICE',
  ForgotPassword: 'FORGOT_PASSWORD',
  SelectMfaForgotPassword: 'SELECT_MFA_FORGOT_PASSWORD',
  MfaForgotPassword: 'MFA_FORGOT_PASSWORD',
  VerificationForgotPassword: 'VERIFICATION_FORGOT_PASSWORD',
  CreatePassword: 'CREATE_PASSWORD',
  TempPasswordSentForgotPassword: 'TEMP_PASSWORD_SENT_FORGOT_PASSWORD',
  PasswordChangeRequired: 'PASSWORD_CHANGE_REQUIRED',
  PasswordExpireWarning: 'PASSWORD_EXPIRE_WARNING',
  MfaEnroll: 'MFA_ENROLL',
  MfaEnrollQuestion: 'MFA_ENROLL_QUESTION',
  MfaEnrollEmail: 'MFA_ENROLL_EMAIL',
  MfaEnrollSms: 'MFA_ENROLL_SMS',
  MfaEnrollVoice: 'MFA_ENROLL_VOICE',
  MfaEnrollCode: 'MFA_ENROLL_CODE',
  MfaEnrollAnother: 'MFA_ENROLL_ANOTHER',
  MfaEnrollComplete: 'MFA_ENROLL_COMPLETE',
  ForgotUsername: 'FORGOT_USERNAME',
  SelectMfaForgotUsername: 'SELECT_MFA_FORGOT_USERNAME',
  MfaForgotUsername: 'MFA_FORGOT_USERNAME',
  SelectMfaTransfer: 'SELECT_MFA_TRANSFER',
  MfaTransfer: 'MFA_TRANSFER',
  SelectMfaEndpoint: 'SELECT_MFA_ENDPOINT',
  MfaEndpoint: 'MFA_ENDPOINT',
  CsrPasswordReset: 'CSR_PASSWORD_RESET',
  CsrCreatePassword: 'CSR_CREATE_PASSWORD',
  SelectMfaUserManagement: 'SELECT_MFA_USER_MANAGEMENT',
  MfaUserManagement: 'MFA_USER_MANAGEMENT',
  Redirect: 'REDIRECT',
  SelectMfaFeature: 'SELECT_MFA_FEATURE',
  MfaFeature: 'MFA_FEATURE',
} as const;
/**
 * Indexing the object type with its own keys gives the union of its strings, so a member added
 * above joins the type by itself. Object and type share one name: in an expression it means the
 * object, in a type position the union.
 */
export type AuthChallengeType = (typeof AuthChallengeType)[keyof typeof AuthChallengeType];

/** The types the sign-in page names; two of them are not in the server's own list. */
export const LoginChallengeType = {
  UserName: 'USER_NAME',
  Password: 'PASSWORD',
  PasswordChangeRequired: 'PASSWORD_CHANGE_REQUIRED',
  UserNamePassword: 'USER_NAME_PASSWORD',
  SecretQuestion: 'SECRET_QUESTION',
  SelectMfa: 'SELECT_MFA',
  Mfa: 'MFA',
  NewMfa: 'NEW_MFA',
  MfaEnroll: 'MFA_ENROLL',
  MfaEnrollEmail: 'MFA_ENROLL_EMAIL',
  MfaEnrollSms: 'MFA_ENROLL_SMS',
  MfaEnrollVoice: 'MFA_ENROLL_VOICE',
  MfaEnrollQuestion: 'MFA_ENROLL_QUESTION',
  MfaEnrollCode: 'MFA_ENROLL_CODE',
  MfaEnrollAnother: 'MFA_ENROLL_ANOTHER',
  MfaEnrollComplete: 'MFA_ENROLL_COMPLETE',
  LoginSuccess: 'LOGIN_SUCCESS',
} as const;
/**
 * Where both lists have a string, as with 'MFA', the two types overlap, and a challenge compares
 * equal whichever object is used. 'NEW_MFA' and 'LOGIN_SUCCESS' lie outside `AuthChallengeType`,
 * so `AuthChallenge` takes the union of both.
 */
export type LoginChallengeType = (typeof LoginChallengeType)[keyof typeof LoginChallengeType];

/**
 * The answer builders pick items by these. `Email`, `Sms` and `Voice` count as places a code went
 * to, but `NewEmail`, `NewSms` and `NewVoice` do not; `Token` takes the typed code. With several
 * destinations or tokens in a challenge, the first one found is used.
 */
export const AuthChallengeItemType = {
  UserName: 'USER_NAME',
  Token: 'TOKEN',
  Password: 'PASSWORD',
  Email: 'EMAIL',
  Sms: 'SMS',
  Voice: 'VOICE',
  Action: 'ACTION',
  DeviceToken: 'DEVICE_TOKEN',
  DeviceUuid: 'DEVICE_UUID',
  User: 'USER',
  SecretQuestion: 'SECRET_QUESTION',
  PasswordExpireWarning: 'PASSWORD_EXPIRE_WARNING',
  Days: 'DAYS',
  RememberDevice: 'REMEMBER_DEVICE',
  NewPassword: 'NEW_PASSWORD',
  Otp: 'OTP',
  NewOtp: 'NEW_OTP',
  NewEmail: 'NEW_EMAIL',
  NewSms: 'NEW_SMS',
  NewVoice: 'NEW_VOICE',
  NewQuestion: 'NEW_QUESTION',
  Oob: 'OOB',
  OobResend: 'OOB_RESEND',
  Hint: 'HINT',
  ForgotType: 'FORGOT_TYPE',
  Destination: 'DESTINATION',
  SsnLast4: 'SSN_LAST_4',
  Pin: 'PIN',
  CardNumber: 'CARD_NUMBER',
  RedirectOptions: 'REDIRECT_OPTIONS',
} as const;
export type AuthChallengeItemType = (typeof AuthChallengeItemType)[keyof typeof AuthChallengeItemType];

export const ChallengeMessageType = { Error: 'ERROR', Warning: 'WARNING', Info: 'INFO' } as const;
export type ChallengeMessageType = (typeof ChallengeMessageType)[keyof typeof ChallengeMessageType];

/**
 * Travels in an item's `field`, which `withoutField` cuts off before the item goes back, so it
 * plays no part in an answer.
 */
export const ChallengeFieldType = { Choice: 'CHOICE', Input: 'INPUT', Text: 'TEXT', Checkbox: 'CHECKBOX' } as const;
export type ChallengeFieldType = (typeof ChallengeFieldType)[keyof typeof ChallengeFieldType];

/** Words of ACTION items. */
export const ChallengeAction = {
  Abort: 'abort',
  Resend: 'resend',
  Restart: 'restart',
  ContinueAnotherMFA: 'true',
  StopAnotherMFA: 'false',
} as const;
/**
 * All of them are strings, even 'true' and 'false': `buildActionAnswer` compares with `===`, so a
 * boolean would match no item. 'resend' is the one word that also sends back the destination and
 * the token item.
 */
export type ChallengeAction = (typeof ChallengeAction)[keyof typeof ChallengeAction];

/** Words of HINT items. */
export const ChallengeHint = { CancelConfirm: 'cancel-confirm' } as const;
/**
 * The hint alone is not enough: `hasCancelConfirmHint` also wants a challenge type from
 * `cancelConfirmTypes`.
 */
export type ChallengeHint = (typeof ChallengeHint)[keyof typeof ChallengeHint];

/** The item types that the step-up of a guarded request reads. */
export const OtpItemType = { Email: 'EMAIL', Sms: 'SMS', Voice: 'VOICE', Action: 'ACTION', Token: 'TOKEN' } as const;
/**
 * Every one of these strings is an `AuthChallengeItemType` too, so a value of this type fits
 * there. The other way round the compiler refuses, since 'HINT', for one, is missing here.
 */
export type OtpItemType = (typeof OtpItemType)[keyof typeof OtpItemType];

/** Each of these exchanges runs on one path, with "/cancel" below it. */
export const SIGN_IN_PATH = '/v3/auth/challenge';
export const FEATURE_OTP_PATH = '/v4/auth/otp/feature';
export const MFA_CHANGE_OTP_PATH = '/v4/users/mfa/auth';

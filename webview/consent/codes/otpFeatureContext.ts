/** The guarded operations that ask for a one-time code. */
export const OtpFeatureContext = {
  Transfer: 'TRANSFER',
  Recipient: 'ENDPOINT',
  MFAChange: 'MFA_AUTH',
  ProfileContactChange: 'PROFILE_CONTACT_CHANGE',
  ProfileAddressChange: 'PROFILE_ADDRESS_CHANGE',
  UserManagement: 'USER_MANAGEMENT',
  OktaManageMfa: 'MFA_MANAGE',
} as const;
export type OtpFeatureContext = (typeof OtpFeatureContext)[keyof typeof OtpFeatureContext];

/** The list that a destination of codes stands in. */
export const MfaDestinationListType = { Email: 'EMAIL', Phone: 'PHONE' } as const;
export type MfaDestinationListType = (typeof MfaDestinationListType)[keyof typeof MfaDestinationListType];

/** What a new destination is asked for by. */
export const MfaDestinationKind = { Email: 'email', Phone: 'sms' } as const;
export type MfaDestinationKind = (typeof MfaDestinationKind)[keyof typeof MfaDestinationKind];

export const MfaEnrollChallengeType = { Start: 'MFA_ENROLL', Email: 'MFA_ENROLL_EMAIL', SMS: 'MFA_ENROLL_SMS' } as const;

export const MfaChallengeItemType = { Email: 'EMAIL', Phone: 'SMS', OTP: 'OTP' } as const;

/** How the two challenges that ask for a new destination are answered. */
export const NewMfaDestinationItemType = { Email: 'NEW_EMAIL', Phone: 'NEW_SMS' } as const;

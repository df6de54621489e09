export const ProfileType = { All: 'ALL', Business: 'BUSINESS', Consumer: 'CONSUMER' } as const;
export type ProfileType = (typeof ProfileType)[keyof typeof ProfileType];

export const AddressType = { Physical: 'PHYSICAL', Mailing: 'MAILING' } as const;
export type AddressType = (typeof AddressType)[keyof typeof AddressType];

/** Also the values of the user attribute `mxEnrollmentStatus`. */
export const CardStatus = {
  Active: 'ACTIVE',
  Inactive: 'INACTIVE',
  Frozen: 'FROZEN',
  Cancelled: 'CANCELLED',
  NotEnrolled: 'NOT_ENROLLED',
} as const;
export type CardStatus = (typeof CardStatus)[keyof typeof CardStatus];

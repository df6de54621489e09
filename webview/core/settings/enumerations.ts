/**
 * Holds fixed string values as constant objects, each paired with a type of the same name that is
 * the union of its values, so one import serves both as value and as type. The `as const` is
 * needed: without it the members would widen to string and the derived types would accept any
 * text.
 */
export const ProfileType = { All: 'ALL', Business: 'BUSINESS', Consumer: 'CONSUMER' } as const;
export type ProfileType = (typeof ProfileType)[keyof typeof ProfileType];

export const ContactChannel = { Phone: 'PHONE', Email: 'EMAIL', Inbox: 'INBOX', Push: 'PUSH' } as const;
export type ContactChannel = (typeof ContactChannel)[keyof typeof ContactChannel];

export const RequestMethod = {
  GET: 'GET',
  HEAD: 'HEAD',
  POST: 'POST',
  PUT: 'PUT',
  PATCH: 'PATCH',
  DELETE: 'DELETE',
  OPTIONS: 'OPTIONS',
  TRACE: 'TRACE',
} as const;
export type RequestMethod = (typeof RequestMethod)[keyof typeof RequestMethod];

export const ContactPriority = { Primary: 'PRIMARY', Secondary: 'SECONDARY' } as const;
export type ContactPriority = (typeof ContactPriority)[keyof typeof ContactPriority];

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
/**
 * Follows the object above by itself: a status added there is accepted here at once.
 */
export type CardStatus = (typeof CardStatus)[keyof typeof CardStatus];

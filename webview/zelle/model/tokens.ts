import { ZelleTokenType } from '@/api/zelle';
import { digitsOf, formatPhoneNumber } from '@/ui-kit/format';

const email = /^[^\s@,;<>"]+@[^\s@,;<>"]+\.[^\s@,;<>".]{2,}$/;
const phone = /^1?\d{10}$/;
/** A country code, brackets and the signs that people write between the digits. */
const phoneSigns = /^\+?[\d\s().-]+$/;
const tag = /^(?=.*[a-z])[a-z0-9-]{6,40}$/i;

export const isZelleTag = (text: string): boolean => tag.test(text);

/** How a person is reached under this text; undefined for one that reaches nobody. */
export function getZelleTokenType(token: string): ZelleTokenType | undefined {
  const text = token.trim();
  if (email.test(text)) return ZelleTokenType.Email;
  if (phoneSigns.test(text) && phone.test(digitsOf(text))) return ZelleTokenType.Phone;
  return isZelleTag(text) ? ZelleTokenType.ZelleTag : undefined;
}

/** As the bank takes it. */
export const cleanZelleToken = (token: string): string =>
  getZelleTokenType(token) === ZelleTokenType.Phone ? digitsOf(token) : token.trim();

interface TypedToken {
  token?: string;
  tokenType?: string;
}

/** The comparable form: however they are written, two tokens of one person are the same here. */
export function normalizeZelleToken({ token = '', tokenType = getZelleTokenType(token) }: TypedToken): string {
  return tokenType === ZelleTokenType.Phone ? digitsOf(token).slice(-10) : token.trim().toUpperCase();
}

/** Whether both reach the same person; nobody is reached without one. */
export const isSameToken = (a: string | undefined, b: string | undefined): boolean =>
  Boolean(a && b) && normalizeZelleToken({ token: a }) === normalizeZelleToken({ token: b });

/** As customers read it. */
export const formatZelleToken = (token = ''): string =>
  getZelleTokenType(token) === ZelleTokenType.Phone ? formatPhoneNumber(token) : token;

export const digitsOf = (value: unknown): string => String(value).replace(/\D/g, '');

/**
 * The ten digits of a US number, in whatever form the bank holds it ("+1 617-555-0142"). A form that begins with such a
 * number judges it by them: `schema.string().transform(readPhoneNumber).phone(…)`.
 */
export const readPhoneNumber = (value: unknown): string => digitsOf(value ?? '').replace(/^1(?=\d{10}$)/, '');

/** A number abroad: it is shown as the bank holds it. */
export const isPhoneAbroad = (value: unknown): boolean => readPhoneNumber(value).length > 10;

/** "(555) 010-4477" for a US number; of what is too short for one, the digits. */
export const formatPhoneNumber = (value: string | number | null | undefined): string =>
  isPhoneAbroad(value) ? String(value) : readPhoneNumber(value).replace(/^(\d{3})(\d{3})(\d{4})$/, '($1) $2-$3');

/** The digits of a US code, also where the bank holds "02116-1234"; anything else stays as it is. For rules of forms. */
export const readZipCode = (value: unknown): unknown =>
  typeof value === 'string' ? value.trim().replace(/^(\d{5})-(\d{4})$/, '$1$2') : value;

export function formatZipCode(value: string | number | null | undefined): string | undefined {
  if (typeof value !== 'string' && typeof value !== 'number') return undefined;
  // Abroad, codes have letters.
  if (/[a-z]/i.test(String(value))) return String(value).trim();
  return digitsOf(value).replace(/^(\d{5})(\d{4})$/, '$1-$2');
}

const weights = [3, 7, 1, 3, 7, 1, 3, 7, 1];

/** The check that every US bank's routing number passes: the weighted digits add up to a multiple of 10. */
export const isValidRoutingNumber = (text: string): boolean =>
  /^[0-9]{9}$/.test(text) && weights.reduce((sum, weight, index) => sum + weight * Number(text[index]), 0) % 10 === 0;

import { TransferMethod } from '@/api/money-movement-values';
import { getCompanyAttribute, isEnabled } from '@/core/settings';
import { accountNumberPattern, achAccountNumberPattern } from '@/ui-kit/validation';

// Once a number is typed, it is shown masked. The clear one then stands in a field beside it,
// "unmaskedAccountNumber" for "accountNumber", which never leaves the form.

type Values = Record<string, any>;

const unmaskedNameOf = (fieldName: string) => `unmasked${fieldName.charAt(0).toUpperCase()}${fieldName.slice(1)}`;

/** What the customer has typed, for rules and requests. */
export const getClearNumber = (values: Values, fieldName = 'accountNumber'): string =>
  values[unmaskedNameOf(fieldName)] || values[fieldName] || '';

/** The form's values as they are sent: clear numbers under their own names. */
export function withClearNumbers<FormValues extends Values>(values: FormValues): FormValues {
  const names = Object.keys(values);
  return Object.fromEntries(
    names
      .filter((name) => !names.some((other) => unmaskedNameOf(other) === name))
      .map((name) => [name, values[unmaskedNameOf(name)] || values[name]]),
  ) as FormValues;
}

export const isAccountMaskingEnabled = (): boolean =>
  isEnabled('moneyMovement.recipients.account.maskAccountNumber.enabled');

/** The bank's pattern has a 9 where a digit may be read: "************9999". */
export function applyAccountMask(accountNumber: string): string {
  const pattern = getCompanyAttribute<string>('security.maskPattern.pan', '');
  if (!isAccountMaskingEnabled() || !pattern) return accountNumber;
  const filler = /[^9]/.exec(pattern)?.[0] ?? ' ';
  const padded = accountNumber.padStart(pattern.length, filler);
  const readable = padded.slice(0, pattern.length - 4) + padded.slice(-4);
  return pattern.replace(/9/g, (_nine, index: number) => readable.charAt(index));
}

/** The part of a form's state that masking works on. */
export interface MaskedForm {
  values: Values;
  initialValues?: Values;
  setFieldValue: (name: string, value: unknown, shouldValidate?: boolean) => unknown;
  setFieldTouched: (name: string, isTouched?: boolean, shouldValidate?: boolean) => unknown;
}

/** Stars, or what a bank has in their place. A short number has a single one before its digits. */
const isSavedMask = (value: unknown) => typeof value === 'string' && /^(\*|[X•]{2})/.test(value);

/** When the field gains the focus: the bank takes a saved number that is only half retyped for an unchanged one. */
export function clearSavedNumber(fieldName: string, { values, initialValues, setFieldValue }: MaskedForm): void {
  const shown = values[fieldName];
  if (isSavedMask(shown) && shown === initialValues?.[fieldName]) void setFieldValue(fieldName, '', false);
}

/** When the field is left, or the form sent, with nothing typed. */
export function restoreSavedNumber(fieldName: string, shown: string, { initialValues, setFieldValue }: MaskedForm): void {
  const saved = initialValues?.[fieldName];
  if (!shown && isSavedMask(saved)) void setFieldValue(fieldName, saved);
}

/** When the field gains the focus: what was typed can be read, and a saved number makes way for a new one. */
function unmaskAccountNumber(fieldName: string, form: MaskedForm): void {
  const typed = form.values[unmaskedNameOf(fieldName)];
  if (!typed) return clearSavedNumber(fieldName, form);
  void form.setFieldValue(unmaskedNameOf(fieldName), undefined, false);
  void form.setFieldValue(fieldName, typed);
}

const createMasking = (transferMethod: TransferMethod) => ({
  unmaskAccountNumber,
  /** When the field loses the focus. A number that is refused stays readable, so that it can be mended. */
  maskAccountNumber(fieldName: string, shown: string, form: MaskedForm) {
    const { values, initialValues, setFieldValue, setFieldTouched } = form;
    const pattern = transferMethod === TransferMethod.Ach ? achAccountNumberPattern : accountNumberPattern;
    // A dialog may take the focus before the stars have made way: they stand for what was typed.
    const value = (isSavedMask(shown) && (values[unmaskedNameOf(fieldName)] as string | undefined)) || shown;
    const saved = initialValues?.[fieldName];
    const isTyped = pattern.test(value) && !isSavedMask(value);
    void setFieldTouched(fieldName, true, false);
    void setFieldValue(unmaskedNameOf(fieldName), isTyped ? value : undefined, false);
    if (isTyped) void setFieldValue(fieldName, applyAccountMask(value));
    else void setFieldValue(fieldName, !value && isSavedMask(saved) ? saved : value);
  },
});

export type AccountNumberMasking = Partial<ReturnType<typeof createMasking>>;

/** No handlers where numbers stay readable: with masking turned off, on bills, and without a method. */
export const useAccountNumberMasking = (transferMethod?: TransferMethod): AccountNumberMasking =>
  transferMethod && transferMethod !== TransferMethod.BillPay && isAccountMaskingEnabled()
    ? createMasking(transferMethod)
    : {};

import type { ProviderOption, Recipient, ScheduledTransfer, ValidationItem } from '@/api/money-movement';
import { ValidationMessageType } from '@/api/money-movement-values';
import { mayHaveActed } from '@/core/rest';
import { isOtpRequired } from '@/login/public';
import type { TransferFormValues } from '../../../model/transferValues';
import { isDuplicatePaymentOverrideEnabled } from '../../../services/transferRequest';
import {
  saveTransfer,
  validateTransferAddress,
  validateTransferValues,
  ValidationRule,
} from '../../../services/transferSaves';

/** How each request to the bank ends. */
export type Outcome<Value = undefined> =
  | { end: 'done'; value: Value }
  | { end: 'codeWanted' }
  /** The terms are not accepted yet, and the screen says so. */
  | { end: 'notAgreed' }
  | { end: 'refused'; reason: unknown }
  /** No answer came: the bank may have acted. */
  | { end: 'unknown' };

export interface DetailsCheck {
  /** What the customer should read before going on. */
  remarks: ValidationItem[];
  isDuplicate: boolean;
}

const done = <Value>(value: Value): Outcome<Value> => ({ end: 'done', value });
const refused = (reason: unknown): Outcome<never> => ({ end: 'refused', reason });

/** Asks the bank whether it would take the transfer. Nothing is sent by that. */
export async function checkDetails(values: TransferFormValues, option: ProviderOption): Promise<Outcome<DetailsCheck>> {
  try {
    const items = (await validateTransferValues(values, option)) ?? [];
    return done({
      remarks: items.filter(({ type }) => type !== ValidationMessageType.Error),
      isDuplicate:
        isDuplicatePaymentOverrideEnabled() && items.some(({ rule }) => rule === ValidationRule.DuplicatedPayment),
    });
  } catch (failure) {
    return refused(Array.isArray(failure) ? failure.map(({ text }: ValidationItem) => text) : failure);
  }
}

export async function checkAddress(
  values: TransferFormValues,
  recipient: Recipient,
  option: ProviderOption,
): Promise<Outcome> {
  try {
    await validateTransferAddress(values, recipient, option);
    return done(undefined);
  } catch (failure) {
    return refused(failure);
  }
}

export interface Agreement {
  /** Agrees to the bank's terms; false when the customer has not. */
  accept?: () => Promise<boolean>;
  /** Of a one-time code. */
  token?: string;
}

/** Sends the transfer, once its terms are accepted: the one place where money moves. */
export async function send(
  values: TransferFormValues,
  option: ProviderOption,
  { accept, token }: Agreement = {},
): Promise<Outcome<ScheduledTransfer>> {
  try {
    if (accept && !(await accept())) return { end: 'notAgreed' };
  } catch (failure) {
    return refused(failure);
  }
  try {
    return done(await saveTransfer(values, option, token));
  } catch (failure) {
    if (isOtpRequired(failure)) return { end: 'codeWanted' };
    return mayHaveActed(failure) ? { end: 'unknown' } : refused(failure);
  }
}

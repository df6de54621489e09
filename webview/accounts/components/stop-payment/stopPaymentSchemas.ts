/*
 * Builds the validation rules for the two stop payment forms. Both share checkNumber for their
 * number fields and differ in the payee, which only the single form requires.
 */
import { schema } from '@/ui-kit/validation';
import { stopPaymentL10n } from './stopPaymentTexts';

/** Eleven digits. */
const LAST_CHECK = 99_999_999_999;

/**
 * Accepts 0 up to eleven digits. Empty text is not a number, so typeError carries the same message
 * as required.
 */
function checkNumber(required: string) {
  const range = stopPaymentL10n.validation.checkNumberRange;
  return schema.number().typeError(required).required(required).min(0, range).max(LAST_CHECK, range);
}

/**
 * The payee is trimmed before the required check, so a single space counts as empty.
 */
export function createSingleSchema() {
  const { amountRequired, amountMin, amountMax, checkNumberRequired, payeeRequired } = stopPaymentL10n.validation;
  return schema.object({
    amount: schema
      .number()
      .typeError(amountRequired)
      .required(amountRequired)
      .min(0.01, amountMin)
      .max(999_999_999.99, amountMax),
    checkNumber: checkNumber(checkNumberRequired),
    payee: schema.string().trim().required(payeeRequired).textFieldPattern(),
  });
}

/**
 * The order test is negated on purpose: if the first number is empty, the comparison is false and
 * the test passes, leaving the complaint to the first field.
 */
export function createRangeSchema() {
  const { checkNumberFromRequired, checkNumberToRequired, invalidCheckRange } = stopPaymentL10n.validation;
  return schema.object({
    checkNumberFrom: checkNumber(checkNumberFromRequired),
    // As numbers: 9 to 10 is a range.
    checkNumberTo: checkNumber(checkNumberToRequired).test(
      'order',
      invalidCheckRange,
      (last, { parent }) => !(Number(parent.checkNumberFrom) > Number(last)),
    ),
    payee: schema.string().nullable().textFieldPattern(),
  });
}

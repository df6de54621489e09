/*
 * Builds the validation rules for a transaction entered by hand, with a required category only
 * where categories are in use.
 */
import { formatCurrency } from '@/ui-kit/format';
import { schema } from '@/ui-kit/validation';
import { addTransactionTexts } from '../../transactionTexts';

/**
 * Both ends are allowed: 0.01 and 999,999,999.99 pass, while 0 and 1,000,000,000 get the range
 * message.
 */
export const offlineTransactionAmountLimits = { minAmount: 0.01, maxAmount: 999_999_999.99 };

export function offlineTransactionSchema(categoriesInUse = true) {
  const { date, amount, name, category } = addTransactionTexts.validate;
  const { minAmount, maxAmount } = offlineTransactionAmountLimits;
  const range = amount.range({ minAmount: formatCurrency(minAmount), maxAmount: formatCurrency(maxAmount) });
  // When categories are off, the spread of false adds no key, so a missing category doesn't block
  // the form.
  return schema.object({
    type: schema.string().required(),
    date: schema.string().nullable().required(date),
    amount: schema.number().typeError(amount.required).required(amount.required).min(minAmount, range).max(maxAmount, range),
    name: schema.string().trim().required(name).textFieldPattern(),
    memo: schema.string().nullable().textFieldPattern(),
    ...(categoriesInUse && { categoryId: schema.number().typeError(category).required(category) }),
  });
}

/*
 * Lists the parts of a loan payment with their amounts, in a fixed order that doesn't depend on
 * the order of the line items.
 */
import { PaymentComponentType, type TransactionDetail } from '@/api/transactions';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { formatCurrency } from '@/ui-kit/format';
import { transactionDetailTexts as texts } from '../../transactionTexts';

/**
 * The order here is the order on screen. A type without an entry here isn't shown.
 */
const parts = [
  [PaymentComponentType.Principle, texts.principalAmount],
  [PaymentComponentType.Interest, texts.interestAmount],
  [PaymentComponentType.Other, texts.otherAmount],
  [PaymentComponentType.Escrow, texts.escrowAmount],
  [PaymentComponentType.Fee, texts.feeAmount],
] as const;

/** What a loan payment was made of. */
export function LoanLineItems({ lineItems }: { lineItems: NonNullable<TransactionDetail['lineItems']> }) {
  const amounts = new Map(lineItems.map(({ type, amount }) => [type, amount]));
  return (
    <>
      {parts.map(([type, name]) => {
        // Both a missing amount and one of 0 are left out, so a payment with 0 for escrow has no
        // escrow line.
        const amount = amounts.get(type);
        return amount ? <AttributeValue key={type} name={name} value={formatCurrency(amount)} /> : null;
      })}
    </>
  );
}

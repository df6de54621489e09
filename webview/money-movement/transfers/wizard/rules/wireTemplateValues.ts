/*
 * Turns a stored wire template into form values, with the template's maximum deciding whether an
 * amount typed before survives.
 */
import type { WireTemplate } from '@/api/money-movement';
import { TransferMethod } from '@/api/money-movement-values';
import type { TransferFormValues } from '../../../model/transferValues';
import { joinMemoLines } from '../../../model/wireMemo';

/** What a template puts into the form; an amount that stands there already stays when the template allows it. */
export function wireTemplateToFormValues(
  { id, maxAmount, sourceAccount, endpoint, note, memo1, memo2, memo3, memo4 }: WireTemplate,
  { amount }: Partial<TransferFormValues> = {},
): Partial<TransferFormValues> {
  const lines = [memo1, memo2, memo3, memo4].filter((line) => line !== undefined && line !== null);
  // A maximum that is missing, zero or not a number means no cap.
  const cap = Number(maxAmount) > 0 ? Number(maxAmount) : undefined;
  // With a cap of 500, a typed 300 stays, while 800 or an empty amount becomes 500. Without a cap
  // the amount passes through, even when it is empty.
  const isAllowed = cap === undefined || (Boolean(amount) && Number(amount) < cap);
  return {
    wireTemplateId: id,
    source: sourceAccount?.id ?? '',
    destination: endpoint?.id ?? '',
    note,
    memo: joinMemoLines(lines, TransferMethod.Fedwire),
    wireTemplateMaxAmount: cap,
    amount: isAllowed ? amount : cap,
  };
}

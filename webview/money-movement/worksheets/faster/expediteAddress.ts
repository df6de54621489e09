import type { PostalAddress, Recipient } from '@/api/money-movement';
import { followLink } from '@/core/rest';
import { saveSecondaryAddress } from '../../services/recipientServices';
import { rejectOnValidationErrors } from '../../services/transferSaves';
import type { WorksheetItemView } from '../model/worksheetView';
import { toWorksheetItemRequest } from '../pay/submitWorksheet';

/** Keeps where a payment in a hurry is delivered, then asks the bank whether it can go there. Rejects with texts. */
export async function validateExpeditedItemAddress(
  item: WorksheetItemView,
  { id }: Pick<Recipient, 'id'>,
  secondaryAddress: PostalAddress,
): Promise<void> {
  await saveSecondaryAddress(id, secondaryAddress);
  const { validate } = item.links ?? {};
  const [request] = toWorksheetItemRequest({ ...item, expedited: true }, false);
  if (!validate || !request) return;
  try {
    await rejectOnValidationErrors(followLink(validate, request));
  } catch (failure) {
    throw Array.isArray(failure) ? failure.map(({ text }: { text: string }) => text) : failure;
  }
}

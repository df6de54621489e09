/*
 * Picks the delivery sentence for a payment from the recipient's acceptance mode and expedited
 * flag. An unsuccessful payment gets one only in the mode 'auto'.
 */
import type { ZelleRecipient } from '@/api/zelle';
import { getProviderAttribute } from '../model/recipient';
import { deliveryTexts } from '../texts/reviewTexts';
import { say } from '../texts/zelleText';

/** When the money arrives; undefined where that can't be told. */
export function getDeliveryText(recipient: ZelleRecipient | undefined, isSuccess: boolean): string | undefined {
  const mode = getProviderAttribute(recipient, 'zelleAcceptanceMode') as string | null;
  const speed = getProviderAttribute(recipient, 'expeditedPaymentsAllowed') === true ? 'expedited' : 'standard';
  if (!isSuccess) return mode === 'auto' ? say(deliveryTexts[speed]) : undefined;
  if (!mode) return say(deliveryTexts.unkownRecipient);
  const participantFirstName = recipient?.name.split(' ')[0];
  // The mode 'auto' without the expedited flag gives the key 'standard-auto'; any other non-empty
  // mode counts as manual.
  return say(deliveryTexts[`${speed}-${mode === 'auto' ? 'auto' : 'manual'}`], { participantFirstName });
}

/*
 * Gives a callback that opens the native scanner and turns its answer into the start of a new Send
 * payment. The scanned token and name travel as navigation state to the step that creates a
 * recipient.
 */
import { requestNative } from '@/core/bridge';
import { useHistory } from '@/core/router';
import { notifyError } from '@/ui-kit/notifications';
import { ZellePaths } from '../paths';
import { useWorksheet } from '../payment/useWorksheet';
import { ZelleWorksheetType } from '../state/records';
import { qrCodeTexts } from '../texts/qrTexts';
import { selectRecipientTexts } from '../texts/recipientTexts';
import { say } from '../texts/zelleText';
import { readQrProfiles } from './qrCodes';

/** Opens the phone's camera; whoever is found is checked and saved like anybody new, and can then be paid. */
export function useRecipientScan(): () => Promise<void> {
  const history = useHistory();
  const { start } = useWorksheet();
  return async () => {
    try {
      const person = await requestNative('openZelleScanQRCodeModal', { profiles: readQrProfiles() });
      // The customer closed the camera.
      if (!person) return;
      // A code without a token can't lead to a recipient, so the customer is told and taken back
      // to the Zelle start page.
      if (!person.token) {
        notifyError({ message: say(selectRecipientTexts.invalidQRCode) });
        return history.goUpTo(ZellePaths.Zelle);
      }
      const found = { newRecipient: person.token.trim(), fullName: person.name?.trim() };
      const state = { ...found, isScanned: true, previousPath: ZelleWorksheetType.Send };
      // Replaces the payment being prepared and clears any accepted request, as none is passed; it
      // does nothing if the screen has gone meanwhile.
      start({ type: ZelleWorksheetType.Send }, ZellePaths.CreateRecipient, state);
    } catch (failure) {
      notifyError({ message: failure, defaultText: say(qrCodeTexts.failed) });
    }
  };
}

import { isMobileApp, requestNative } from '@/core/bridge';
import { getState } from '@/core/global';
import { history } from '@/core/router';
import { notifyError } from '@/ui-kit/notifications';
import { ZellePaths } from '../paths';
import { startPayment } from '../payment/startPayment';
import type { QrProfile } from '../services/native';
import { ZelleWorksheetType } from '../state/records';
import { getZelleProfile } from '../state/zelleSlice';
import { qrCodeTexts } from '../texts/qrTexts';
import { selectRecipientTexts } from '../texts/recipientTexts';
import { say } from '../texts/zelleText';

/** The customer's own contacts and tags, as the native app draws them. Empty where there are no QR codes. */
export function readQrProfiles(): QrProfile[] {
  const profile = getZelleProfile(getState());
  if (!isMobileApp() || !profile?.zelleQrCodeEnabled) return [];
  return (profile.tokens ?? []).map(({ token, paymentProfileName = '' }) => ({ token, name: paymentProfileName }));
}

/** Opens the phone's camera; whoever is found is checked and saved like anybody new, and can then be paid. */
export async function scanRecipient(): Promise<void> {
  try {
    const person = await requestNative('openZelleScanQRCodeModal', { profiles: readQrProfiles() });
    // The customer closed the camera.
    if (!person) return;
    if (!person.token) {
      notifyError({ message: say(selectRecipientTexts.invalidQRCode) });
      return history.push(ZellePaths.Zelle);
    }
    const found = { newRecipient: person.token.trim(), fullName: person.name?.trim() };
    const state = { ...found, isScanned: true, previousPath: ZelleWorksheetType.Send };
    startPayment({ type: ZelleWorksheetType.Send }, ZellePaths.CreateRecipient, { state });
  } catch (failure) {
    notifyError({ message: failure, defaultText: say(qrCodeTexts.failed) });
  }
}

export async function showQrCodes(): Promise<void> {
  try {
    await requestNative('openZelleViewQRCodeModal', { profiles: readQrProfiles() });
  } catch (failure) {
    notifyError({ message: failure, defaultText: say(qrCodeTexts.failed) });
  }
}

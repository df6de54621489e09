import { isMobileApp, requestNative } from '@/core/bridge';
import { getState } from '@/core/global';
import { notifyError } from '@/ui-kit/notifications';
import type { QrProfile } from '../services/native';
import { getZelleProfile } from '../state/zelleSlice';
import { qrCodeTexts } from '../texts/qrTexts';
import { say } from '../texts/zelleText';

/** The customer's own contacts and tags, as the native app draws them. Empty where there are no QR codes. */
export function readQrProfiles(): QrProfile[] {
  const profile = getZelleProfile(getState());
  if (!isMobileApp() || !profile?.zelleQrCodeEnabled) return [];
  return (profile.tokens ?? []).map(({ token, paymentProfileName = '' }) => ({ token, name: paymentProfileName }));
}

export async function showQrCodes(): Promise<void> {
  try {
    await requestNative('openZelleViewQRCodeModal', { profiles: readQrProfiles() });
  } catch (failure) {
    notifyError({ message: failure, defaultText: say(qrCodeTexts.failed) });
  }
}

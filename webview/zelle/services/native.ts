import { requestNative } from '@/core/bridge';

export interface ScannedPerson {
  name?: string;
  token?: string;
}

/** One of the customer's tokens, and in the app's answers the picture that others scan. */
export interface QrProfile {
  name: string;
  token: string;
  image?: string;
}

declare module '@/core/bridge/nativeCalls' {
  interface NativeCalls {
    openZelleViewQRCodeModal: { payload: { profiles: QrProfile[] }; answer: unknown };
    openZelleScanQRCodeModal: { payload: { profiles: QrProfile[] }; answer: ScannedPerson | null };
    getZelleProfileQRCodes: { payload: { profiles: QrProfile[] }; answer: QrProfile[] | null };
    isFeatureIntroSeen: { payload: { introType: string }; answer: boolean };
    setFeatureIntroSeen: { payload: { introType: string }; answer: unknown };
    getZelleContact: { payload: undefined; answer: ScannedPerson | null };
    getZelleContacts: { payload: undefined; answer: { name?: string | null; tokens?: string[] | null }[] | null };
    hasPromptedForContacts: { payload: undefined; answer: string };
  }
}

/** How long an introduction may keep the customer from what it introduces. */
const PATIENCE = 3000;

/** Whether the app has shown it already. It is not worth a payment: without an answer it counts as shown. */
export const isIntroSeen = (introType: string): Promise<boolean> =>
  Promise.race([
    requestNative('isFeatureIntroSeen', { introType }).catch(() => true),
    new Promise<true>((resolve) => setTimeout(resolve, PATIENCE, true)),
  ]);

import { kit, translate } from '../host-contract';
import { getAccountsState } from '../shared/pageState';

const NAVIGATION = { refreshable: false, navigable: false, shareable: false };

/** The address of a service for the account in view, with a number that keeps caches from answering. */
export async function signOnAddress(service: string): Promise<string> {
  const server = kit.isMobileApp() ? await kit.requestNative('url') : '';
  return `${server}/veltorest/${service}/${getAccountsState().details?.id}?${Math.ceil(Math.random() * 1000)}`;
}

export const tellUnreachable = (): void =>
  kit.notifyError({ message: translate('ext.ssode.error', 'We can’t open your card’s site right now. Please try again.') });

/** A page of the bank's server that signs the customer on elsewhere by itself. */
export async function openSignOnPage(service: string, windowName: string): Promise<void> {
  kit.destroyNotifications(kit.ToastType.Error);
  const address = signOnAddress(service);
  if (kit.isMobileApp()) void kit.requestNative('openUrl', { url: await address, navigation: NAVIGATION });
  else if (!kit.openExternalUrl(await address, windowName)) tellUnreachable();
}

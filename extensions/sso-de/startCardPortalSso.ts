import { signOnAddress, tellUnreachable } from '../card-sign-on/openSignOnPage';
import { getSetting, kit } from '../host-contract';

/** What the bank's server vouches for, and where. */
interface CardSsoAssertion {
  url?: string;
  fields: { SAMLResponse: string };
}

const PATIENCE = 30_000;
/** The window that forms for other sites open in. */
const WINDOW = 'redirectFormWindow';

async function fetchAssertion(): Promise<CardSsoAssertion> {
  const answer = await fetch(await signOnAddress('ssode'), {
    credentials: 'include',
    signal: AbortSignal.timeout(PATIENCE),
  });
  if (answer.status !== 200) throw new Error(`HTTP error ${answer.status} ${answer.statusText}`);
  return (await answer.json()) as CardSsoAssertion;
}

let isUnderWay = false;

/** Signs the customer on to the card portal. Many phones open a window with the press only, not after a wait. */
export async function startCardPortalSso(): Promise<void> {
  if (isUnderWay) return;
  isUnderWay = true;
  kit.destroyNotifications(kit.ToastType.Error);
  const opened = kit.isMobileApp() ? undefined : window.open('', WINDOW);
  try {
    const { url = getSetting('ext.ssode.portalUrl'), fields } = await fetchAssertion();
    if (!url) throw new Error('There is no address of the card portal.');
    const record = { url, method: 'POST', fields: { SAMLResponse: fields.SAMLResponse } };
    if (!kit.openRedirect(record, '')) throw new Error('The window of the card portal was blocked.');
  } catch (error) {
    console.warn(error);
    opened?.close();
    tellUnreachable();
  } finally {
    isUnderWay = false;
  }
}

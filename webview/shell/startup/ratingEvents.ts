/*
 * Forwards certain page events to the native app as `inAppRatingEvent` requests.
 * `reportRatingEvents` subscribes a listener for each key of the event map; the listener hands the
 * event's detail to that key's function and sends the names it gives back. The two tables above
 * the map supply the names for added recipients and visited pages. A press on a payee page's card
 * header skips the map and comes in through a route listener.
 */
import { requestNative } from '@/core/bridge';
import { eventService } from '@/core/events';

/**
 * Lowers the rest as well, so `PERSON` becomes `Person` and the name sent is
 * `manageRecipients:setUpPerson`.
 */
const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

/**
 * Details arrive unchecked at run time: without this guard, a missing type would throw at
 * `toLowerCase`. With it the entry is `false`, which the sending loop skips.
 */
const isText = (value: unknown): value is string => typeof value === 'string';

interface Recipient {
  type?: string;
  transferMethod?: string;
}

/**
 * Looked up by type and method together, then by type alone: `PERSON ACH` has no entry and falls
 * back to `PERSON`. A `COMPANY` with a method not listed here finds neither, and nothing is sent.
 */
const addedRecipientNames: Record<string, string> = {
  'COMPANY BILL_PAY': 'manageRecipients:addPayee:confirm',
  'COMPANY ACH': 'manageRecipients:companyAdded:save',
  ACCOUNT: 'manageRecipients:save',
  PERSON: 'manageRecipients:personAdded:save',
};

const visitedPageNames: Record<string, string> = {
  'money-movement/transfers': 'transfers:viewed',
  accounts: 'accounts:statements:touched',
  'money-movement/multiple': 'payMultiple:touched',
  'money-movement/payees': 'manageRecipients:touched',
  'transfers/transfer-accounts': 'manageRecipients:touched',
};

/**
 * The moments at which the native app may ask for a rating: for each event of the page, the names under which the
 * app knows it, depending on the event's detail.
 */
const inAppRatingEventMap: Record<string, (detail?: any) => (string | false | undefined)[]> = {
  'cardControls:toggled': (detail?: string) => [
    'cardControls:toggled',
    detail === 'activate' && 'cardControls:card:toggledOn',
    detail === 'deactivate' && 'cardControls:card:toggledOff',
  ],
  'transfer:confirmed': () => ['transfer:confirmed'],
  'transfer:step:completed': (detail?: { step?: string }) => [
    (!detail || detail.step === 'DETAILS') && 'transfer:infoAdded:continue',
  ],
  'transfer:step:cancelled': (detail?: { step?: string }) => [
    detail?.step === 'REVIEW' && 'transfer:infoAdded:cancel:touched',
  ],
  'recipient:transferMethod:selected': (method?: string) => [
    method === 'ACH' && 'manageRecipients:customRecipient:touched',
  ],
  'recipient:added': ({ type, transferMethod }: Recipient = {}) => [
    addedRecipientNames[`${type} ${transferMethod}`] ?? addedRecipientNames[`${type}`],
  ],
  'recipient:add:opened': () => ['manageRecipients:addRecipient:touched'],
  'recipient:type:selected': (detail?: Recipient) => [
    isText(detail?.type) && `manageRecipients:setUp${capitalize(detail.type)}`,
  ],
  'recipient:add:cancelled': (detail?: Recipient) => [
    isText(detail?.type) && `manageRecipients:${detail.type.toLowerCase()}Added:cancel:touched`,
  ],
  'manageRecipients:cancel': (detail?: unknown) => [
    isText(detail) && `manageRecipients:${detail.toLowerCase()}:cancel`,
  ],
  'payMultiple:submit': () => ['payMultiple:submit'],
  'payMultiple:cancel': () => ['payMultiple:cancel'],
  'documents:type:viewed': (detail?: { edocType?: string }) => [
    detail?.edocType === 'STATEMENT' && 'accounts:statements:touched',
  ],
  // The pattern goes first: `accounts/12` gives `account:viewed`, while plain `accounts` is left
  // to the table, whose keys must match the whole path.
  navigation: (path = '') => [/^accounts\/\d/.test(path) ? 'account:viewed' : visitedPageNames[path]],
};

function sendRatingEvent(eventName: string): void {
  void requestNative('inAppRatingEvent', { eventName });
}

const schedulePayment = () => sendRatingEvent('payeeDetails:schedule');

/**
 * Meant to be called once: the loop makes new listener functions on each call, so nothing here
 * keeps a second call from subscribing again.
 */
export function reportRatingEvents(): void {
  for (const [event, namesOf] of Object.entries(inAppRatingEventMap)) {
    eventService.addEventListener(event, (detail) => {
      // One event may send several names, in the order of the list: `cardControls:toggled` with
      // `activate` sends the general name, then `cardControls:card:toggledOn`.
      for (const name of namesOf(detail)) if (name) sendRatingEvent(name);
    });
  }
  eventService.addRouteListener('money-movement/payees/:id', {
    domSelector: '.pay-transfer-tools .expandable-card-header',
    // The same function each time, so that a second visit adds no second listener.
    onSuccess: (button) => button.addEventListener('click', schedulePayment),
  });
}

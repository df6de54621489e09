/*
 * Answers the requests about payees and outside accounts: listing, adding, changing, deleting and
 * confirming them, and joining a payment service. Handlers for one recipient or one of its
 * accounts are wrapped, so that they run with the stored object in hand or not at all, and they
 * change that object in place. Answers pass through the functions that prepare a recipient or
 * account for showing, which mask numbers; a client may send such a mask back, so the writing
 * handlers put the stored number in its place. Deleting also reaches into transfers, worksheets
 * and e-bills.
 */
import type { RecipientProvider, RecipientRequest } from '../../webview/api/money-movement';
import { defineArea, refuse, type Handler, type SandboxRequest, type World } from '../area';
import { merchants, searchMerchants } from '../data/banks';
import { dropOpenEbills } from '../data/ebills';
import { providerPropsOf } from '../data/providerProps';
import {
  accountAsRecipient,
  destinationsOf,
  findRecipient,
  nextRecipientId,
  payingAccounts,
  recipientStore,
  type BankRecipient,
} from '../data/recipients';
import { isMasked, NUMBERS, showProvider, showRecipient } from '../data/shownRecipients';
import { cancelTransfersTo } from '../data/transfers';
import { dropLinesTo } from '../data/worksheets';
import { maySeeAccount } from '../data/userRights';
import { createPerson, findPerson, peopleOf } from '../data/zelle';
import { valuesOf } from '../listing';
import { currentProfile } from '../session';
import { readSettings } from '../settings';

/**
 * Keep these in ascending order: verifyDeposits sorts what was entered and compares position by
 * position.
 */
const MICRO_DEPOSITS = [0.12, 0.34];
const TRIES = 3;

const listEndpoints: Handler = ({ world, query }) => {
  const methods = valuesOf(query, 'transferMethod');
  // People come from a store of their own, and none of the filters below apply to them. This holds
  // when P2P is the sole method asked for.
  if (methods.join() === 'P2P') return peopleOf(world);
  // A filter that is absent or empty lets everything through.
  const is = (name: string, value: unknown) => !query.get(name) || query.get(name) === value;
  // The customer's own accounts are checked against the user's rights by the id behind the prefix.
  // The last filter leaves out the account the money comes from, whether sourceId has the
  // INTERNAL: prefix or not.
  return destinationsOf(world)
    .filter(({ id }) => !id.startsWith('INTERNAL:') || maySeeAccount(world, id.slice('INTERNAL:'.length)))
    .filter(({ id, type, providers: [provider] }) => {
      const method = provider?.transferMethod;
      // A method may be narrowed by type: ACH takes in people and accounts alike, ACH:PERSON just
      // the people. Without methods nothing is held back. Only the first account of a recipient is
      // looked at.
      const isWanted = !methods.length || methods.includes(method!) || methods.includes(`${method}:${type}`);
      return is('source', id.split(':')[0]) && is('endpointId', id) && is('status', provider?.status) && isWanted;
    })
    .filter(({ id }) => id !== query.get('sourceId') && id !== `INTERNAL:${query.get('sourceId')}`)
    .map((recipient) => showRecipient(world, recipient, query.get('details') === 'true'));
};

const withRecipient =
  (answer: (request: SandboxRequest, recipient: BankRecipient) => unknown): Handler =>
  (request) => {
    const recipient = findRecipient(request.world, request.params.id);
    return recipient ? answer(request, recipient) : refuse(404, 'This payee or account is no longer in your list.', 'endpoint.unknown');
  };

/**
 * Builds on withRecipient, so an unknown recipient is refused first, and an account is found only
 * under the recipient it belongs to.
 */
const withProvider = (answer: (request: SandboxRequest, provider: RecipientProvider, recipient: BankRecipient) => unknown) =>
  withRecipient((request, recipient) => {
    const provider = recipient.providers.find(({ id }) => String(id) === request.params.providerId);
    return provider ? answer(request, provider, recipient) : refuse(404, 'This account is no longer in your list.', 'provider.unknown');
  });

/** A number that comes back masked stays as it was. */
function change(provider: RecipientProvider, changes: RecipientProvider): void {
  // Collects the stored values for those numbers that arrive masked. If accountNumber comes in as
  // ******8820, the full number from the provider goes into kept.
  const kept = Object.fromEntries(NUMBERS.filter((name) => isMasked(changes[name])).map((name) => [name, provider[name]]));
  const { id, status = 'ACTIVE', reminder, attributes } = provider;
  // The order matters: kept overrides the masks in changes, and the last object stops a request
  // from setting id, status, reminder or attributes. Fields the request leaves out stay as they
  // are.
  Object.assign(provider, changes, kept, { id, status, reminder, attributes });
}

/** What the bill-pay partner wants to know besides; it tells a company by its name in the directory. */
function refuseCompany({ name, providers: [provider] }: RecipientRequest) {
  const code = (ending: string) => `banking.moneyMovement.billPay.${ending}`;
  if (name === 'Acorn Gas' && !provider?.phoneNumber) return refuse(409, 'This company asks for a phone number.', code('phoneRequired'));
  // Sending the same company again with confirmManual set gets it accepted.
  if (name === 'Acre Insurance' && !provider?.confirmManual) {
    return refuse(409, 'We couldn’t match this company. Check what you entered.', code('sixFactorRequired'));
  }
  return undefined;
}

/**
 * Chooses the status a new account starts with: accounts held elsewhere wait for their two
 * deposits, and other ACH recipients may wait as PENDING if a setting asks for it. Everything else
 * is active at once.
 */
function firstStatus(request: SandboxRequest, type: string | undefined, { transferMethod }: RecipientProvider): string {
  if (transferMethod === 'TRANSFER_NOW' || (transferMethod === 'ACH' && type === 'ACCOUNT')) return 'PENDING_VERIFICATION';
  // The profile and the recipient's type pick the setting to read. A business adding a PERSON gets
  // ppd, hence moneyMovement.ach.ppd.prenote.required.
  const code = currentProfile(request.world).profileType === 'BUSINESS' ? { COMPANY: 'ccd', PERSON: 'ppd' } : { COMPANY: 'cie', PERSON: 'web' };
  const prenote = `moneyMovement.ach.${code[type as 'PERSON']}.prenote.required`;
  return transferMethod === 'ACH' && readSettings(request)[prenote] ? 'PENDING' : 'ACTIVE';
}

/**
 * Gives undefined when there is nothing to object to, which includes having no group, so callers
 * can chain it with ??.
 */
const refuseGroup = (world: World, { groupId }: Pick<RecipientRequest, 'groupId'>) =>
  groupId == null || recipientStore(world).groups.some(({ id }) => id === groupId)
    ? undefined
    : refuse(404, 'This group no longer exists.', 'group.unknown');

const createEndpoint: Handler = (request) => {
  const { world, body } = request;
  // Taken out so that it isn't stored on the recipient with the other fields.
  const { providers, preferredAccountId: _ours, ...fields } = body as RecipientRequest;
  const provider = providers[0];
  const method = provider?.transferMethod;
  if (method === 'P2P') return createPerson(world, body);
  // The keys are the same ones GET /v3/mm/meta reports, so a method that isn't offered there can't
  // be used here.
  if (!method || !(method in providerPropsOf(world))) return refuse(400, 'This way to pay isn’t available to you.');
  if (!fields.name?.trim()) return refuse(400, 'Please enter a name.');
  const store = recipientStore(world);
  // Type, name in whatever case, method and account number must all agree. A second account with
  // the same company is therefore no duplicate.
  const isSame = (one: BankRecipient) =>
    one.type === fields.type &&
    one.name?.toLowerCase() === fields.name?.toLowerCase() &&
    one.providers.some(({ transferMethod, accountNumber }) => transferMethod === method && accountNumber === provider.accountNumber);
  if (store.recipients.some(isSame)) {
    return refuse(400, 'This one is in your list already.', 'banking.moneyMovement.duplicatesNotEnabled');
  }
  // The company's questions come up only once the group is found to be in order, and only for
  // companies paid through BILL_PAY.
  const refusal = refuseGroup(world, body) ?? (method === 'BILL_PAY' && fields.type === 'COMPANY' ? refuseCompany(body) : undefined);
  if (refusal) return refusal;
  const id = nextRecipientId(store);
  // The request's fields are spread first, so id and status are set here whatever was sent. Number
  // 40 would give recipient EXTERNAL:40 and account 1040.
  const recipient = {
    ...fields,
    id: `EXTERNAL:${id}`,
    providers: [
      {
        ...provider,
        id: id + 1000,
        status: firstStatus(request, fields.type, provider),
        editAllowed: ['BILL_PAY', 'FEDWIRE'].includes(method),
        ...(method === 'BILL_PAY' && { reminderAvailable: true, addressOnFile: true }),
      },
    ],
  } as BankRecipient;
  store.recipients.push(recipient);
  return showRecipient(world, recipient);
};

const updateEndpoint = withRecipient(({ world, body }, recipient) => {
  const { providers, preferredAccountId: _ours, ...fields } = body as RecipientRequest;
  // The group is looked up only when it changes.
  const refusal = fields.groupId === recipient.groupId ? undefined : refuseGroup(world, fields);
  if (refusal) return refusal;
  const [provider] = recipient.providers;
  if (provider && providers[0]) change(provider, providers[0]);
  // Naming groupId outright means that a request without one takes the recipient out of its group;
  // spreading fields alone would leave the old group in place.
  Object.assign(recipient, fields, { id: recipient.id, groupId: fields.groupId });
  return showRecipient(world, recipient);
});

const deleteEndpoint = withRecipient(({ world }, recipient) => {
  const store = recipientStore(world);
  // What still waits for this recipient is dealt with first, then the recipient moves from the
  // current list to the former ones, where it isn't lost to what names it.
  cancelTransfersTo(world, recipient.id);
  dropLinesTo(world, recipient.id);
  dropOpenEbills(world, recipient.id);
  store.recipients = store.recipients.filter((one) => one !== recipient);
  store.former.push(recipient);
  return {};
});

const readEndpoint: Handler = (request) => {
  const { world, params, query } = request;
  // The second search covers destinations that aren't stored recipients, such as the customer's
  // own accounts.
  const recipient = findRecipient(world, params.id) ?? destinationsOf(world).find(({ id }) => id === params.id);
  if (!recipient) return refuse(404, 'This payee or account is no longer in your list.', 'endpoint.unknown');
  const shown = showRecipient(world, recipient);
  if (query.get('reminderDetails') !== 'true') return shown;
  const reminderFrequencies = providerPropsOf(world).BILL_PAY?.reminderFrequencies;
  return { ...shown, providers: shown.providers.map((provider) => ({ ...provider, reminderDetails: { reminderFrequencies } })) };
};

const verifyDeposits = withProvider(({ world, body }, provider) => {
  // Sorting makes the order of entry irrelevant: 0.34 and 0.12 become 0.12 and 0.34. A missing
  // amount turns into NaN, which equals nothing and so counts as a wrong try.
  const amounts = [Number(body?.microDeposit1), Number(body?.microDeposit2)].sort((a, b) => a - b);
  // Also ends the tries, since an account that is ACTIVE or INVALID gets no further.
  if (provider.status !== 'PENDING_VERIFICATION') return refuse(400, 'This account isn’t waiting to be confirmed.');
  if (amounts.every((amount, index) => amount === MICRO_DEPOSITS[index])) {
    Object.assign(provider, { status: 'ACTIVE', attributes: undefined });
  } else {
    // The count is kept as text in the account's attributes. The first wrong try stores 1 with 2
    // remaining, and the third stores 3 with 0 and makes the account INVALID.
    const made = Number(provider.attributes?.find(({ name }) => name === 'verificationTryCount')?.value ?? 0) + 1;
    provider.attributes = [
      { name: 'verificationTryCount', value: String(made) },
      { name: 'remainingAttempts', value: String(TRIES - made) },
    ];
    if (made >= TRIES) {
      Object.assign(provider, { status: 'INVALID', statusText: 'The amounts were wrong three times. Please delete this account and add it again.' });
    }
  }
  return showProvider(world, provider, true);
});

const SECONDARY = ['AccountType', 'AccountNumber', 'RoutingNumber', 'FiName'].map((ending) => `secondary${ending}`);

const removeSecondaryAccount = withProvider((_request, provider) => {
  for (const name of [...SECONDARY, 'splitType', 'splitAmount', 'splitPercent']) delete provider[name as 'splitType'];
  return {};
});

const saveSecondaryAccount = withProvider(({ world, body }, provider) => {
  // The request says fundingAccountId where the account stores preferredAccountId; without one the
  // present choice stays.
  const { fundingAccountId = provider.preferredAccountId, ...account } = body as RecipientProvider & { fundingAccountId?: number };
  // Has to happen before the assignment, or the mask would overwrite the stored number.
  if (isMasked(account.secondaryAccountNumber)) account.secondaryAccountNumber = provider.secondaryAccountNumber;
  Object.assign(provider, account, { preferredAccountId: fundingAccountId });
  return showProvider(world, provider, true);
});

const merchantAddresses: Handler = ({ params }) => {
  const merchant = merchants.find(({ merchantId }) => String(merchantId) === params.merchantId);
  // An unknown merchant and one without an address both give an empty list, not a refusal.
  return merchant?.address ? [merchant.address] : [];
};

/** Whoever joins has the right and its payees at once. */
const enroll: Handler = ({ world, body }) => {
  const area = body?.transferMethod === 'BILL_PAY' ? 'money-movement.payments' : 'money-movement.transfer-now';
  const { servicePermissions } = currentProfile(world);
  const candidate = servicePermissions[`${area}.enroll`];
  if (!candidate) return refuse(400, 'You can’t join this service, or you have joined already.', 'enrollment.unavailable');
  // The right moves from the .enroll key to the plain one with its value unchanged. A second
  // attempt finds no .enroll key and is refused.
  delete servicePermissions[`${area}.enroll`];
  servicePermissions[area] = candidate;
  return {};
};

/**
 * The wrappers read id and providerId from the params, so these names must stay as they are.
 */
const PROVIDER = '/v3/mm/endpoints/:id/providers/:providerId';
const SECONDARY_ACCOUNT = '/v4/mm/endpoints/:id/providers/:providerId/secondaryaccount';

export default defineArea({
  routes: {
    'GET /v3/mm/meta': ({ world }) => providerPropsOf(world),
    'GET /v3/mm/endpoints': listEndpoints,
    'POST /v3/mm/endpoints': createEndpoint,
    'GET /v3/mm/endpoints/merchants': ({ query }) => searchMerchants(query.get('name') ?? ''),
    'GET /v3/mm/endpoints/merchants/:merchantId/addresses': merchantAddresses,
    'GET /v3/mm/endpoints/eligible': ({ world }) =>
      payingAccounts(world).map((account) => showRecipient(world, accountAsRecipient(world, account), false)),
    'GET /v3/mm/endpoints/p2precipients': findPerson,
    'GET /v3/mm/endpoints/:id': readEndpoint,
    'PUT /v3/mm/endpoints/:id': updateEndpoint,
    'DELETE /v3/mm/endpoints/:id': deleteEndpoint,
    [`PUT ${PROVIDER}`]: withProvider(({ world, body }, provider) => {
      // Here the body is the account itself, not a recipient with a list of accounts.
      change(provider, body);
      return showProvider(world, provider, true);
    }),
    [`GET ${PROVIDER}/validate`]: withProvider(() => true),
    [`PUT ${PROVIDER}/verification`]: verifyDeposits,
    [`PUT ${SECONDARY_ACCOUNT}`]: saveSecondaryAccount,
    [`DELETE ${SECONDARY_ACCOUNT}`]: removeSecondaryAccount,
    'POST /v4/mm/enrollment': enroll,
  },
});

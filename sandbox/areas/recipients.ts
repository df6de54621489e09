import type { PayeeReminder, RecipientGroup, RecipientProvider, RecipientRequest } from '../../webview/api/money-movement';
import { defineArea, refuse, type Handler, type SandboxRequest, type World } from '../area';
import { banks, merchants, searchMerchants } from '../data/banks';
import { ebillLinksOf } from '../data/ebillActivation';
import { providerPropsOf } from '../data/providerProps';
import {
  accountAsRecipient,
  daysUntilReminder,
  destinationsOf,
  findRecipient,
  nextRecipientId,
  payingAccounts,
  recipientStore,
  type BankRecipient,
} from '../data/recipients';
import { createPerson, findPerson, peopleOf } from '../data/zelle';
import { currentProfile } from '../session';
import { readSettings } from '../settings';

const NUMBERS = ['accountNumber', 'secondaryAccountNumber', 'intermediaryDomesticAccountNumber', 'intermediaryIntlAccountNumber'] as const;
const MICRO_DEPOSITS = [0.12, 0.34];
const TRIES = 3;

/** The last four characters stay; a number that has no more is marked as masked all the same. */
const mask = (number: string) => number.replace(/.(?=.{4})/g, '*').replace(/^[^*]/, '*$&');
const isMasked = (number?: string) => Boolean(number?.includes('*'));

/** As the application may see it; `attributes` come with the details alone. */
function showProvider(world: World, provider: RecipientProvider, withDetails: boolean): RecipientProvider {
  const shown = { ...provider };
  for (const name of NUMBERS) if (shown[name]) shown[name] = mask(shown[name]);
  const days = daysUntilReminder(world, provider);
  if (days !== undefined) {
    shown.reminder = { ...shown.reminder, reminderActiveInDays: days };
    shown.reminderActiveInDays = days;
  }
  const { attributes = [] } = provider;
  const isKnown = attributes.some(({ name }) => name === 'leadDays');
  if (withDetails) shown.attributes = isKnown ? attributes : [{ name: 'leadDays', value: '2', type: 'INTEGER' }, ...attributes];
  else delete shown.attributes;
  return shown;
}

const show = (world: World, recipient: BankRecipient, withDetails = true) => ({
  ...recipient,
  links: ebillLinksOf(recipient),
  providers: recipient.providers.map((provider) => showProvider(world, provider, withDetails)),
});

/** Both encodings of a list: the name repeated, or numbered. */
const listOf = (query: URLSearchParams, name: string): string[] =>
  [...query].flatMap(([key, value]) => (key === name || key.startsWith(`${name}[`) ? value : []));

const listEndpoints: Handler = ({ world, query }) => {
  const methods = listOf(query, 'transferMethod');
  if (methods.join() === 'P2P') return peopleOf(world);
  const is = (name: string, value: unknown) => !query.get(name) || query.get(name) === value;
  return destinationsOf(world)
    .filter(({ id, type, providers: [provider] }) => {
      const method = provider?.transferMethod;
      const isWanted = !methods.length || methods.includes(method!) || methods.includes(`${method}:${type}`);
      return is('source', id.split(':')[0]) && is('endpointId', id) && is('status', provider?.status) && isWanted;
    })
    .filter(({ id }) => id !== query.get('sourceId') && id !== `INTERNAL:${query.get('sourceId')}`)
    .map((recipient) => show(world, recipient, query.get('details') === 'true'));
};

const withRecipient =
  (answer: (request: SandboxRequest, recipient: BankRecipient) => unknown): Handler =>
  (request) => {
    const recipient = findRecipient(request.world, request.params.id);
    return recipient ? answer(request, recipient) : refuse(404, 'This recipient is no longer in your list.', 'endpoint.unknown');
  };

const withProvider = (answer: (request: SandboxRequest, provider: RecipientProvider, recipient: BankRecipient) => unknown) =>
  withRecipient((request, recipient) => {
    const provider = recipient.providers.find(({ id }) => String(id) === request.params.providerId);
    return provider ? answer(request, provider, recipient) : refuse(404, 'This account is no longer in your list.', 'provider.unknown');
  });

/** A number that comes back masked stays as it was. */
function change(provider: RecipientProvider, changes: RecipientProvider): void {
  const kept = Object.fromEntries(NUMBERS.filter((name) => isMasked(changes[name])).map((name) => [name, provider[name]]));
  const { id, status = 'ACTIVE', reminder, attributes } = provider;
  Object.assign(provider, changes, kept, { id, status, reminder, attributes });
}

/** What the bill-pay partner wants to know besides; it tells a company by its name in the directory. */
function refuseCompany({ name, providers: [provider] }: RecipientRequest) {
  const code = (ending: string) => `banking.moneyMovement.billPay.${ending}`;
  if (name === 'Acorn Gas' && !provider?.phoneNumber) return refuse(409, 'This company asks for a phone number.', code('phoneRequired'));
  if (name === 'Acre Insurance' && !provider?.confirmManual) {
    return refuse(409, 'We couldn’t match this company. Check what you entered.', code('sixFactorRequired'));
  }
  return undefined;
}

function firstStatus(request: SandboxRequest, type: string | undefined, { transferMethod }: RecipientProvider): string {
  if (transferMethod === 'TRANSFER_NOW' || (transferMethod === 'ACH' && type === 'ACCOUNT')) return 'PENDING_VERIFICATION';
  const code = currentProfile(request.world).profileType === 'BUSINESS' ? { COMPANY: 'ccd', PERSON: 'ppd' } : { COMPANY: 'cie', PERSON: 'web' };
  const prenote = `moneyMovement.ach.${code[type as 'PERSON']}.prenote.required`;
  return transferMethod === 'ACH' && readSettings(request)[prenote] ? 'PENDING' : 'ACTIVE';
}

const createEndpoint: Handler = (request) => {
  const { world, body } = request;
  const { providers, preferredAccountId: _ours, ...fields } = body as RecipientRequest;
  const provider = providers[0];
  const method = provider?.transferMethod;
  if (method === 'P2P') return createPerson(world, body);
  if (!method || !(method in providerPropsOf(world))) return refuse(400, 'This kind of recipient isn’t available to you.');
  if (!fields.name?.trim()) return refuse(400, 'Please enter a name.');
  const store = recipientStore(world);
  const isSame = (one: BankRecipient) =>
    one.type === fields.type &&
    one.name?.toLowerCase() === fields.name?.toLowerCase() &&
    one.providers.some(({ transferMethod, accountNumber }) => transferMethod === method && accountNumber === provider.accountNumber);
  if (store.recipients.some(isSame)) {
    return refuse(400, 'This recipient is in your list already.', 'banking.moneyMovement.duplicatesNotEnabled');
  }
  const refusal = method === 'BILL_PAY' && fields.type === 'COMPANY' ? refuseCompany(body) : undefined;
  if (refusal) return refusal;
  const id = nextRecipientId(store);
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
  return show(world, recipient);
};

const updateEndpoint = withRecipient(({ world, body }, recipient) => {
  const { providers, preferredAccountId: _ours, ...fields } = body as RecipientRequest;
  const [provider] = recipient.providers;
  if (provider && providers[0]) change(provider, providers[0]);
  Object.assign(recipient, fields, { id: recipient.id, groupId: fields.groupId });
  return show(world, recipient);
});

const deleteEndpoint = withRecipient(({ world }, recipient) => {
  const store = recipientStore(world);
  store.recipients = store.recipients.filter((one) => one !== recipient);
  return {};
});

const readEndpoint: Handler = (request) => {
  const { world, params, query } = request;
  const recipient = findRecipient(world, params.id) ?? destinationsOf(world).find(({ id }) => id === params.id);
  if (!recipient) return refuse(404, 'This recipient is no longer in your list.', 'endpoint.unknown');
  const shown = show(world, recipient);
  if (query.get('reminderDetails') !== 'true') return shown;
  const reminderFrequencies = providerPropsOf(world).BILL_PAY?.reminderFrequencies;
  return { ...shown, providers: shown.providers.map((provider) => ({ ...provider, reminderDetails: { reminderFrequencies } })) };
};

const verifyDeposits = withProvider(({ world, body }, provider) => {
  const amounts = [Number(body?.microDeposit1), Number(body?.microDeposit2)].sort((a, b) => a - b);
  if (provider.status !== 'PENDING_VERIFICATION') return refuse(400, 'This account isn’t waiting to be confirmed.');
  if (amounts.every((amount, index) => amount === MICRO_DEPOSITS[index])) {
    Object.assign(provider, { status: 'ACTIVE', attributes: undefined });
  } else {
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
  const { fundingAccountId: _ours, ...account } = body as RecipientProvider & { fundingAccountId?: number };
  if (isMasked(account.secondaryAccountNumber)) account.secondaryAccountNumber = provider.secondaryAccountNumber;
  Object.assign(provider, account);
  return showProvider(world, provider, true);
});

/** Names are told apart by their letters alone. */
const isNameTaken = (groups: RecipientGroup[], { id, name = '' }: Partial<RecipientGroup>) =>
  groups.some((group) => group.id !== id && group.name.toLowerCase() === name.trim().toLowerCase());

const nameTaken = () => refuse(400, 'You have a group of that name already.', 'group.name.taken');

const createGroup: Handler = ({ world, body }) => {
  const store = recipientStore(world);
  const name = String(body?.name ?? '').trim();
  if (!name) return refuse(400, 'Please enter a name for the group.');
  if (isNameTaken(store.groups, { name })) return nameTaken();
  const group = { id: nextRecipientId(store), name, hidden: false };
  store.groups.push(group);
  return group;
};

const withGroup =
  (answer: (request: SandboxRequest, group: RecipientGroup) => unknown): Handler =>
  (request) => {
    const group = recipientStore(request.world).groups.find(({ id }) => String(id) === request.params.groupId);
    return group ? answer(request, group) : refuse(404, 'This group no longer exists.', 'group.unknown');
  };

const updateGroup = withGroup(({ world, body: { name, hidden } }, group) => {
  if (isNameTaken(recipientStore(world).groups, { id: group.id, name })) return nameTaken();
  return Object.assign(group, { name, hidden: Boolean(hidden) });
});

const deleteGroup = withGroup(({ world }, group) => {
  const store = recipientStore(world);
  store.groups = store.groups.filter((one) => one !== group);
  for (const recipient of store.recipients) if (recipient.groupId === group.id) delete recipient.groupId;
  return {};
});

const unknownBank = () => refuse(404, 'No bank has this routing number.', 'rtn.unknown');

const findBank: Handler = ({ params: { rtn = '' } }) => {
  const bank = banks[rtn];
  if (!bank) return unknownBank();
  const addresses = { href: `/v4/rtn/institutions/${rtn}/addresses`, type: 'GET' };
  return { routingNumber: rtn, fiName: bank.fiName, links: bank.branches ? { addresses } : {} };
};

const BRANCHES_PER_PAGE = 5;

const listBranches: Handler = ({ params: { rtn = '' }, query }) => {
  const branches = banks[rtn]?.branches;
  if (!branches) return unknownBank();
  const number = Number(query.get('page') ?? 0);
  return {
    content: branches.slice(number * BRANCHES_PER_PAGE, (number + 1) * BRANCHES_PER_PAGE),
    page: { number, totalPages: Math.ceil(branches.length / BRANCHES_PER_PAGE) },
  };
};

const merchantAddresses: Handler = ({ params }) => {
  const merchant = merchants.find(({ merchantId }) => String(merchantId) === params.merchantId);
  return merchant?.address ? [merchant.address] : [];
};

const DAYS: Record<string, number | undefined> = { EVERY_WEEK: 7, EVERY_TWO_WEEKS: 14 };
const MONTHS: Record<string, number | undefined> = { EVERY_THREE_MONTHS: 3, EVERY_YEAR: 12 };

function dateAfter({ frequency = '', nextReminderDate = '' }: PayeeReminder): string {
  const [year = 0, month = 1, day = 1] = nextReminderDate.split('-').map(Number);
  const days = DAYS[frequency];
  const inMonth = month - 1 + (days ? 0 : (MONTHS[frequency] ?? 1));
  const lastDay = new Date(Date.UTC(year, inMonth + 1, 0)).getUTCDate();
  return new Date(Date.UTC(year, inMonth, days ? day + days : Math.min(day, lastDay))).toISOString().slice(0, 10);
}

const storeReminder = (world: World, provider: RecipientProvider, reminder: PayeeReminder) => {
  provider.reminder = reminder;
  return showProvider(world, provider, true).reminder;
};

const createReminder: Handler = ({ world, body }) => {
  const provider = findRecipient(world, body?.endpointId)?.providers[0];
  if (!provider?.reminderAvailable) return refuse(400, 'This payee can’t have a reminder.');
  return storeReminder(world, provider, { ...body, id: nextRecipientId(recipientStore(world)) });
};

const withReminder =
  (answer: (request: SandboxRequest, provider: RecipientProvider, reminder: PayeeReminder) => unknown): Handler =>
  (request) => {
    const provider = recipientStore(request.world)
      .recipients.flatMap(({ providers }) => providers)
      .find(({ reminder }) => String(reminder?.id) === request.params.reminderId);
    return provider?.reminder ? answer(request, provider, provider.reminder) : refuse(404, 'This reminder no longer exists.', 'reminder.unknown');
  };

/** Whoever joins has the right and its payees at once. */
const enroll: Handler = ({ world, body }) => {
  const area = body?.transferMethod === 'BILL_PAY' ? 'money-movement.payments' : 'money-movement.transfer-now';
  const { servicePermissions } = currentProfile(world);
  const candidate = servicePermissions[`${area}.enroll`];
  if (!candidate) return refuse(400, 'You can’t join this service, or you have joined already.', 'enrollment.unavailable');
  delete servicePermissions[`${area}.enroll`];
  servicePermissions[area] = candidate;
  return {};
};

const PROVIDER = '/v3/mm/endpoints/:id/providers/:providerId';
const SECONDARY_ACCOUNT = '/v4/mm/endpoints/:id/providers/:providerId/secondaryaccount';

export default defineArea({
  routes: {
    'GET /v3/mm/meta': ({ world }) => providerPropsOf(world),
    'GET /v3/mm/endpoints': listEndpoints,
    'POST /v3/mm/endpoints': createEndpoint,
    'GET /v3/mm/endpoints/groups': ({ world }) => ({ groups: recipientStore(world).groups }),
    'POST /v3/mm/endpoints/groups': createGroup,
    'PUT /v3/mm/endpoints/groups/:groupId': updateGroup,
    'DELETE /v3/mm/endpoints/groups/:groupId': deleteGroup,
    'GET /v3/mm/endpoints/merchants': ({ query }) => searchMerchants(query.get('name') ?? ''),
    'GET /v3/mm/endpoints/merchants/:merchantId/addresses': merchantAddresses,
    'GET /v3/mm/endpoints/eligible': ({ world }) =>
      payingAccounts(world).map((account) => show(world, accountAsRecipient(world, account), false)),
    'GET /v3/mm/endpoints/p2precipients': findPerson,
    'GET /v3/mm/endpoints/:id': readEndpoint,
    'PUT /v3/mm/endpoints/:id': updateEndpoint,
    'DELETE /v3/mm/endpoints/:id': deleteEndpoint,
    [`PUT ${PROVIDER}`]: withProvider(({ world, body }, provider) => {
      change(provider, body);
      return showProvider(world, provider, true);
    }),
    [`GET ${PROVIDER}/validate`]: withProvider(() => true),
    [`PUT ${PROVIDER}/verification`]: verifyDeposits,
    [`PUT ${SECONDARY_ACCOUNT}`]: saveSecondaryAccount,
    [`DELETE ${SECONDARY_ACCOUNT}`]: removeSecondaryAccount,
    'POST /v4/mm/endpoints/reminders': createReminder,
    'PUT /v4/mm/endpoints/reminders/:reminderId': withReminder(({ world, body }, provider, { id }) =>
      storeReminder(world, provider, { ...body, id }),
    ),
    'PUT /v4/mm/endpoints/reminders/:reminderId/skip': withReminder(({ world }, provider, reminder) =>
      storeReminder(world, provider, { ...reminder, nextReminderDate: dateAfter(reminder) }),
    ),
    'DELETE /v4/mm/endpoints/reminders/:reminderId': withReminder((_request, provider) => {
      delete provider.reminder;
      return {};
    }),
    'POST /v4/mm/enrollment': enroll,
    'GET /v4/rtn/institutions/:rtn': findBank,
    'GET /v4/rtn/institutions/:rtn/addresses': listBranches,
  },
});

/*
 * Plays the network through which people send each other money and ask for it. The store behind
 * `networkOf` holds the entries with the newest in front, and the requests of a split apart from
 * them. `payPerson` moves money through `createTransfer` and then adds an entry or closes the
 * request it answers; `submitPeopleWorksheet` adds requests without moving money. `note` builds an
 * entry with its number and links, `close` takes the links away, and `actOn` goes by them: what an
 * entry has no link for is refused.
 */
import type {
  NewZelleRecipient,
  ZelleActivityRecord,
  ZelleProfile,
  ZelleRecipient,
  ZelleSourceOption,
  ZelleTransferRequest,
  ZelleWorksheetRequest,
} from '../../webview/api/zelle';
import { refuse, Reply, type Handler, type World } from '../area';
import { bankDate } from '../dates';
import { currentProfile, profilePart } from '../session';
import { findRecipient, inNetwork, nextRecipientId, payingAccounts, recipientStore, type BankRecipient } from './recipients';
import { createTransfer } from './transfers';

/** Everybody whom the network knows, by token. */
const MEMBERS: Record<string, string> = {
  'ann.lee@example.com': 'Ann Lee',
  '6175550172': 'Daniel Wu',
  '6175550123': 'Robert Ray',
  'cleo@example.com': 'Cleo Marsh',
  'cleo-marsh': 'Cleo Marsh',
};

/**
 * Brings a token to the form of the keys in `MEMBERS`. `+1 (555) 010-0199` loses its signs and the
 * leading 1 and becomes `5550100199`; what is no phone number is put in lower case and keeps its
 * dots and hyphens.
 */
const normalise = (token: string) => {
  const digits = token.replace(/[\s().+-]/g, '');
  return /^1?\d{10}$/.test(digits) ? digits.slice(-10) : token.toLowerCase();
};

export const findMember = (token: string): string | undefined => MEMBERS[normalise(token)];

interface NetworkState {
  profile: ZelleProfile;
  activity: ZelleActivityRecord[];
  /** The requests of each split. */
  splits: Record<string, ZelleActivityRecord[]>;
  /**
   * Numbers entries and worksheets alike, from 200 on, clear of the seeded 91 to 97.
   */
  nextId: number;
}

type Action = 'decline' | 'cancel' | 'retry';

const links = ({ type, id }: Pick<ZelleActivityRecord, 'type' | 'id'>, ...actions: Action[]) =>
  Object.fromEntries(
    actions.map((action) => [action, { href: `/v4/mm/activity/zelle/detail/${type}/${id}/${action}`, type: 'POST' }]),
  );

const DAY = 86_400_000;

function seedNetwork(world: World): NetworkState {
  const { attributes, firstName, lastName, emailAddresses } = currentProfile(world);
  const at = (daysAgo: number) => new Date(world.firstDay().getTime() - daysAgo * DAY).toISOString();
  const ann = { fullName: 'Ann Lee', token: 'ann.lee@example.com', tokenType: 'EMAIL', sharedDirectoryName: 'Ann Lee' };
  // `fullName` is the name in the user's own list, `sharedDirectoryName` the one that `MEMBERS`
  // has for the token.
  const dan = { fullName: 'Dan Wu', token: '6175550172', tokenType: 'PHONE', sharedDirectoryName: 'Daniel Wu' };
  const bob = { fullName: 'Bob Ray', token: '6175550123', tokenType: 'PHONE', sharedDirectoryName: 'Robert Ray' };
  const record = (
    id: string,
    type: string,
    status: string,
    amount: number,
    daysAgo: number,
    person: Partial<ZelleActivityRecord>,
    ...actions: Action[]
  ): ZelleActivityRecord => {
    // This prefixed number, such as `R-91`, is what `payPerson` looks for to find the request
    // being paid, not the plain `91`. `note` builds it in the same way.
    const prefix = type.includes('REQUEST') ? 'R' : 'P';
    return {
      id,
      type,
      status,
      amount,
      timestamp: at(daysAgo),
      ...person,
      initialState: { id: `${prefix}-${id}`, amount, timestamp: at(daysAgo) },
      links: links({ type, id }, ...actions),
    };
  };
  const isMember = attributes.zelleEnrollmentStatus === 'ACTIVE';
  const [account] = payingAccounts(world);
  return {
    nextId: 200,
    splits: {},
    profile: {
      zelleReadyContactsEnabled: true,
      zelleQrCodeEnabled: true,
      zelleTagEnrollmentEnabled: true,
      ...(isMember && {
        endpointId: `INTERNAL:${attributes.zellePaymentUserAccountId ?? account?.id}`,
        tokens: [{ tokenType: 'EMAIL', token: emailAddresses[0]!.value!, paymentProfileName: `${firstName} ${lastName}` }],
      }),
    },
    activity: isMember
      ? [
          record('91', 'PAYMENT_REQUEST_RECEIVED', 'PENDING', 25, 1, bob, 'decline'),
          record('92', 'PAYMENT_REQUEST_SENT', 'PENDING', 18.5, 3, dan, 'cancel'),
          record('93', 'PAYMENT_SENT', 'FAILED', 40, 6, dan, 'retry'),
          record('94', 'PAYMENT_SENT', 'COMPLETE', 12.75, 9, dan),
          record('95', 'PAYMENT_RECEIVED', 'COMPLETE', 60, 14, ann),
          record('96', 'PAYMENT_REQUEST_SENT', 'DECLINED', 33, 20, bob),
          record('97', 'PAYMENT_SENT', 'COMPLETE', 80, 31, dan),
        ]
      : [],
  };
}

export const networkOf = (world: World): NetworkState => profilePart(world, 'zelle', seedNetwork);

/**
 * People stand in one store with the other payees and are told apart by their first provider
 * alone.
 */
const isPerson = ({ providers }: BankRecipient) => providers[0]?.transferMethod === 'P2P';

export const peopleOf = (world: World): BankRecipient[] => recipientStore(world).recipients.filter(isPerson);

const tokenOf = ({ providers: [provider] }: Pick<ZelleRecipient, 'providers'>) =>
  provider?.email ?? provider?.phoneNumber ?? provider?.recipientExternalId ?? '';

export function createPerson(world: World, { save: _save, ...person }: NewZelleRecipient) {
  const token = tokenOf(person);
  if (!person.name?.trim() || !token) return refuse(400, 'Please enter a name, and an email address, phone number or tag.');
  // Both tokens are normalised, so the same phone number with other spaces or brackets counts as
  // known.
  const isKnown = peopleOf(world).some((one) => normalise(tokenOf(one as ZelleRecipient)) === normalise(token));
  if (isKnown) return refuse(400, 'This person is in your list already.', 'banking.moneyMovement.duplicatesNotEnabled');
  const store = recipientStore(world);
  const id = nextRecipientId(store);
  const member = findMember(token);
  // These values are text. `payPerson` turns the `'false'` of a stranger into `'true'` after the
  // first payment that does not fail.
  const attributes = member ? inNetwork(member, false) : [{ name: 'firstPaymentSent', type: 'BOOLEAN', value: 'false' }];
  const created = { ...person, id: `EXTERNAL:${id}`, providers: [{ ...person.providers[0], id: id + 1000, status: 'ACTIVE', attributes }] };
  store.recipients.push(created as BankRecipient);
  return created;
}

/** What the network calls the owner of a token. */
export const findPerson: Handler = ({ query }) => {
  const member = findMember(query.get('email') ?? query.get('phone') ?? query.get('recipientExternalId') ?? '');
  return member ? [{ firstName: member.split(' ')[0] }] : [];
};

export const optionsForPerson = (world: World): ZelleSourceOption[] =>
  payingAccounts(world).map(({ id, balance }) => ({
    source: { id: `INTERNAL:${id}`, balance },
    providerOptions: [{ id: `${id}-P2P`, earliestScheduleDate: bankDate(world.now()) }],
    allSourceLimits: {
      P2P: [
        { period: 'DAILY', count: 5, amount: 0 },
        { period: 'DAILY', count: 0, amount: 2000 },
      ],
    },
  }));

/**
 * Copes with a recipient that is not found. Without a `sharedDirectoryName` the network does not
 * know the person, and `payPerson` notes the payment as pending.
 */
const personOf = (recipient: BankRecipient | undefined) => {
  const token = recipient && tokenOf(recipient as ZelleRecipient);
  const { email, phoneNumber } = recipient?.providers[0] ?? {};
  return {
    fullName: recipient?.nickname || recipient?.name,
    token,
    tokenType: email ? 'EMAIL' : phoneNumber ? 'PHONE' : 'zelletag',
    sharedDirectoryName: token && findMember(token),
  };
};

interface NewActivity extends Partial<ZelleActivityRecord> {
  type: string;
  status: string;
  amount: number;
  /**
   * Ends up in `initialState` and not on the entry itself.
   */
  memo?: string;
}

/**
 * Builds the entry without storing it; the caller puts it into `activity` or `splits`. Links
 * handed in are dropped, since a link contains the number of its own entry.
 */
function note(world: World, { memo, links: _links, ...fields }: NewActivity, ...actions: Action[]): ZelleActivityRecord {
  const id = String(networkOf(world).nextId++);
  const timestamp = world.now().toISOString();
  const { type, amount } = fields;
  return {
    ...fields,
    id,
    timestamp,
    initialState: { id: `${type.includes('REQUEST') ? 'R' : 'P'}-${id}`, amount, timestamp, memo },
    links: links({ type, id }, ...actions),
  };
}

/** Closes an entry: nothing can be done about it any more. */
function close(world: World, record: ZelleActivityRecord, status: string, remark?: string): ZelleActivityRecord {
  const timestamp = world.now().toISOString();
  return Object.assign(record, { status, links: {}, updatedState: { id: record.initialState?.id, timestamp, note: remark } });
}

export function payPerson(world: World, request: ZelleTransferRequest) {
  const { activity } = networkOf(world);
  const requestId = request.attributes.find(({ name }) => name === 'zellePaymentRequestId')?.value;
  // The check of `requestId` keeps an entry without `initialState` from matching when no number
  // was sent.
  const answered = activity.find(({ initialState }) => requestId && initialState?.id === requestId);
  // A number that belongs to no entry is refused just like a closed request. This stands before
  // `createTransfer`, so that no money moves for it.
  if (requestId && answered?.status !== 'PENDING') {
    return refuse(409, 'This request is closed already.', 'banking.moneyMovement.requestClosed');
  }
  const recipient = findRecipient(world, request.destination.id);
  const transfer = createTransfer(world, { ...request, recurringModel: undefined, providerOption: { id: 51 } } as never);
  const hasFailed = transfer.status === 'FAILED';
  const waits = !hasFailed && !personOf(recipient).sharedDirectoryName;
  const type = 'PAYMENT_SENT';
  const { amount } = transfer;
  const { memo } = request;
  const entry: NewActivity = { type, status: hasFailed ? 'FAILED' : waits ? 'PENDING' : 'COMPLETE', amount, memo };
  // A request says itself that it was paid, or is still open.
  if (!answered) activity.unshift(note(world, { ...entry, ...personOf(recipient) }, ...(hasFailed ? ['retry' as const] : waits ? ['cancel' as const] : [])));
  if (!hasFailed) {
    // `initialState` keeps what was asked, `updatedState` gets what was paid. After a failure the
    // request stays open with its links, and can be paid again.
    if (answered) Object.assign(close(world, answered, 'COMPLETE').updatedState!, { amount, memo });
    const isFirst = recipient?.providers[0]?.attributes?.find(({ name }) => name === 'firstPaymentSent');
    if (isFirst) isFirst.value = 'true';
  }
  return {
    id: transfer.id,
    status: transfer.status,
    statusText: transfer.statusText,
    attributes: hasFailed ? [] : [{ name: 'trackingNumber', type: 'STRING', value: `ZL${700_000 + transfer.id}` }],
  };
}

const NEVER_ASKED = 66.66;

function refusalOf(world: World, id: string | undefined, amount: unknown): string | undefined {
  if (!findRecipient(world, id)) return 'This person is no longer in your list.';
  return Number(amount) === NEVER_ASKED ? 'This person takes no requests.' : undefined;
}

/** Asks people for money: the answer to a worksheet of the type REQUEST or SPLIT, which is done at once. */
export function submitPeopleWorksheet(world: World, request: ZelleWorksheetRequest) {
  const network = networkOf(world);
  const id = network.nextId++;
  const items = request.items.map(({ source, amount }) => {
    const statusText = refusalOf(world, source.id, amount);
    return { source, amount, ...(statusText ? { status: 'ERROR', statusText } : { status: 'PENDING' }) };
  });
  // `items` has one answer per line of the request in the same order, so the index leads from one
  // to the other.
  const asked = request.items.filter((_item, index) => items[index]!.status !== 'ERROR');
  const entries = asked.map(({ source, amount, memo }) =>
    note(world, { type: 'PAYMENT_REQUEST_SENT', status: 'PENDING', amount, memo, ...personOf(findRecipient(world, source.id)) }, 'cancel'),
  );
  if (request.type === 'SPLIT' && entries.length) {
    const title = entries.length > 1 ? `${entries[0]!.fullName} and ${entries.length - 1} more` : entries[0]!.fullName;
    // Gets no links: a split cannot be canceled itself, but ends through its requests in `actOn`.
    const split = note(world, { type: 'SPLIT', status: 'PENDING', amount: request.transferAmount, fullName: title, numItems: entries.length });
    // The user's own share is what the lines leave over, refused ones counted too: 100 less twice
    // 33.33 is 33.34. The rounding below clears away the traces of floating-point arithmetic.
    const own = request.transferAmount - request.items.reduce((sum, { amount }) => sum + amount, 0);
    const { firstName, lastName } = currentProfile(world);
    const ownShare = { type: 'SPLIT', status: 'COMPLETE', amount: Math.round(own * 100) / 100, note: 'USER_SPLIT_AMOUNT', fullName: `${firstName} ${lastName}` };
    // The requests stand here and not in `activity`, which shows the split alone; `findActivity`
    // therefore searches both. The own share is complete from the start and so does not keep the
    // split open.
    network.splits[split.id] = [...entries, note(world, ownShare)];
    network.activity.unshift(split);
  } else {
    network.activity.unshift(...entries);
  }
  // One refused line makes the whole answer an `ERROR`, though the others have been asked.
  return { id, type: request.type, status: asked.length < items.length ? 'ERROR' : 'PENDING', items };
}

export const findActivity = (world: World, id: unknown): ZelleActivityRecord | undefined => {
  const { activity, splits } = networkOf(world);
  // Entries have text as their number, so a numeric `id` finds nothing.
  return [...activity, ...Object.values(splits).flat()].find((one) => one.id === id);
};

function retry(world: World, record: ZelleActivityRecord) {
  const recipient = peopleOf(world).find((one) => tokenOf(one as ZelleRecipient) === record.token);
  const { endpointId } = networkOf(world).profile;
  const fields = { amount: record.amount, source: { id: endpointId }, destination: { id: recipient?.id }, attributes: [] };
  // With no request number among the attributes, this counts as a new payment and adds an entry of
  // its own, also where it fails again.
  const answer = payPerson(world, fields as unknown as ZelleTransferRequest);
  // Only a payment that went through uses up the retry; otherwise the old entry keeps its link.
  if (answer instanceof Reply || answer.status === 'FAILED') return answer;
  close(world, record, 'FAILED');
  // `retryId` is the number of the transfer, not of the new entry.
  Object.assign(record, { retryId: answer.id, retryTimestamp: world.now().toISOString() });
  return answer;
}

/** Follows one of the links of an entry; each is open once. */
export function actOn(world: World, record: ZelleActivityRecord, action: string) {
  // Links are the one gate: an action that is unknown, or was used up by `close`, has none.
  if (!record.links?.[action]) return refuse(409, 'This is closed already.', 'banking.moneyMovement.requestClosed');
  if (action === 'retry') return retry(world, record);
  const remarks = { decline: 'YOU_DECLINED_THIS_REQUEST', cancel: 'YOU_CANCELLED_THIS_REQUEST' };
  const isPayment = record.type === 'PAYMENT_SENT';
  const remark = isPayment ? 'YOU_CANCELLED_THIS_PAYMENT' : remarks[action as 'cancel'];
  const closed = close(world, record, action === 'decline' ? 'DECLINED' : 'CANCELLED', remark);
  const { activity, splits } = networkOf(world);
  // A split ends with the last of its requests.
  const [splitId] = Object.entries(splits).find(([, items]) => items.includes(record)) ?? [];
  const split = activity.find(({ id }) => id === splitId);
  // Of two requests, canceling the first leaves the split pending, as the second still is;
  // canceling the second closes it. A request outside a split finds none here.
  if (split && !splits[split.id]!.some(({ status }) => status === 'PENDING')) close(world, split, 'CANCELLED');
  return closed;
}

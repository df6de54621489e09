/*
 * Keeps the recipients of the profile in use and merges them with its own accounts into one list
 * of destinations. Short seed rows, chosen by the kind of profile, are expanded into full records
 * by seedRecipients, and the lookups read the store that comes from profilePart. Seeded recipients
 * have ids that start with EXTERNAL:, own accounts ids that start with INTERNAL:, so both kinds
 * can stand in one list. The records hold full account numbers; maskParty makes a shortened copy
 * of a party.
 */
import type { EBillAccountDetails, ModelAttribute, RecipientGroup, RecipientProvider, ServerRecipient } from '../../webview/api/money-movement';
import type { World } from '../area';
import { bankDate } from '../dates';
import { currentCompany, currentCustomer, currentProfile, profilePart } from '../session';
import { accountsOf, type BankAccount } from './accounts';
import { providerPropsOf } from './providerProps';

/** A recipient with its numbers in clear, as the bank keeps it. */
export interface BankRecipient extends ServerRecipient {
  providers: RecipientProvider[];
}

/**
 * `provider` becomes the only entry in the recipient's providers. `more` is spread last over the
 * finished record, so it can replace any field.
 */
type Seed = [id: number, type: string, name: string, provider: RecipientProvider, more?: Partial<BankRecipient>];

const address = (line1: string, city: string, state: string, postalCode: string) => ({ line1, city, state, postalCode });

const billPay = (accountNumber: string, more: RecipientProvider = {}): RecipientProvider => ({
  transferMethod: 'BILL_PAY',
  accountNumber,
  editAllowed: true,
  addressOnFile: true,
  reminderAvailable: true,
  ...more,
});

const ach = (accountNumber: string, more: RecipientProvider = {}): RecipientProvider => ({
  transferMethod: 'ACH',
  accountNumber,
  accountType: 'CHECKING',
  routingNumber: '330000000',
  fiName: 'First Ferry  Trust NA',
  ...more,
});

/**
 * A function because the group differs: a company passes 2, while a person's list leaves it out
 * and gets `groupId: undefined`.
 */
const northernGrid = (groupId?: number): Seed => [
  7,
  'COMPANY',
  'Northern Grid',
  billPay('0045518820', {
    primaryAddress: address('1 Turbine Place', 'Concord', 'NH', '03301'),
    phoneNumber: '6035550120',
    attributes: [
      { name: 'paperPaymentEnabled', value: 'true', type: 'BOOLEAN' },
      { name: 'leadDays', value: '2', type: 'INTEGER' },
    ],
  }),
  { groupId },
];

const larkspur: Seed = [
  10,
  'COMPANY',
  'Larkspur Furniture',
  {
    transferMethod: 'FEDWIRE',
    accountNumber: '77100345512',
    routingNumber: '123456780',
    fiName: 'Ridgeway Savings Bank',
    primaryAddress: address('60 Mill Street', 'Lowell', 'MA', '01852'),
    editAllowed: true,
  },
];

const elsewhere: Seed[] = [
  [
    19,
    'PERSON',
    'Greta Lind',
    { transferMethod: 'ON_US', accountNumber: '4417820093151174', routingNumber: '110000000', fiName: 'Quorvan Bank' },
  ],
  [
    20,
    'COMPANY',
    'Sørensen Keramik',
    {
      transferMethod: 'INTL_WIRE',
      accountNumber: 'DK5000400440116243',
      intlRecipientAddress: { line1: 'Havnegade 12', city: 'Aarhus', countryCode: 'DK' },
      intlFiName: 'Aarhus Sparekasse',
      intlFiCode: 'AASPDK22',
      intlFiAddress: { line1: 'Store Torv 1', city: 'Aarhus', countryCode: 'DK' },
    },
  ],
];

/** What a payee's record tells once it sends e-bills; while they are on trial, bills come on paper as well. */
export const sendingEbills = (trial?: EBillAccountDetails): RecipientProvider => ({
  ebillAccountDetails: { autoPayEligible: 'true', ...trial },
  autoPayOptions: { payAmountOptions: ['AMOUNT_DUE', 'ACCOUNT_BALANCE', 'MINIMUM_AMOUNT_DUE', 'FIXED_AMOUNT', 'PAY_NOTHING'] },
  ...(trial && { attributes: [{ name: 'ebillTrialPeriodStarted', value: 'true', type: 'BOOLEAN' }] }),
});

/**
 * The source is written in the id form that accountAsRecipient gives to own accounts.
 */
const autoPayDetails = { trigger: 'DUE_DATE', amountType: 'AMOUNT_DUE', sourceId: 'INTERNAL:1001', alertWhenScheduled: false, alertWhenSent: true } as const;

const withEbills = (id: number, name: string, accountNumber: string, provider: RecipientProvider, more: Partial<BankRecipient> = {}): Seed => [
  id,
  'COMPANY',
  name,
  billPay(accountNumber, provider),
  { eBillActivationStatus: 'ACTIVE', ...more },
];

const couldSendEbills = (id: number, name: string, accountNumber: string): Seed => [
  id,
  'COMPANY',
  name,
  billPay(accountNumber),
  { eBillActivationStatus: 'CAPABLE' },
];

/** What the network for payments to people knows of somebody. */
export const inNetwork = (name: string, isPaidBefore: boolean): ModelAttribute[] => [
  { name: 'paymentProfileName', type: 'STRING', value: name },
  { name: 'zelleAcceptanceMode', type: 'STRING', value: 'auto' },
  { name: 'expeditedPaymentsAllowed', type: 'BOOLEAN', value: 'true' },
  { name: 'firstPaymentSent', type: 'BOOLEAN', value: String(isPaidBefore) },
];

/**
 * Built on each call because two rows depend on the world. Recipient 9 is reached by TRANSFER_NOW
 * or, for a profile without that permission, by ACH; otherwise destinationsOf would drop it there,
 * as its only method wouldn't be offered. Recipient 12 carries the end of its e-bill trial.
 */
const ofPerson = (hasTransferNow: boolean, trialPeriodEnd: string): Seed[] => [
  northernGrid(),
  [8, 'PERSON', 'Jonas Weber', ach('200817733')],
  [
    9,
    'ACCOUNT',
    'Ferry Savings',
    hasTransferNow
      ? { transferMethod: 'TRANSFER_NOW', accountNumber: '8830017264', routingNumber: '330000000', fiName: 'First Ferry  Trust NA' }
      : ach('8830017264', { accountType: 'SAVINGS' }),
  ],
  larkspur,
  withEbills(11, 'Beacon Mobile', '6175550142', sendingEbills(), { groupId: 1 }),
  withEbills(12, 'Harborlight Internet', '90331720', sendingEbills({ trialPeriodEnd }), { groupId: 1 }),
  withEbills(13, 'City Library', '55102', sendingEbills()),
  couldSendEbills(14, 'Tidal Insurance', 'TI-448120'),
  couldSendEbills(15, 'Granite Card Services', '5412000011117745'),
  couldSendEbills(16, 'Juniper Gas', '3300188'),
  withEbills(17, 'Boston Water', '7120045', { ...sendingEbills(), autoPayDetails }, { autoPayEnabled: true, groupId: 1 }),
  [18, 'ACCOUNT', 'Ridgeway Checking', ach('300558190', { routingNumber: '123456780', fiName: 'Ridgeway Savings Bank', status: 'PENDING_VERIFICATION' })],
  ...elsewhere,
  [70, 'PERSON', 'Ann Lee', { transferMethod: 'P2P', email: 'ann.lee@example.com', attributes: inNetwork('Ann Lee', false) }],
  [72, 'PERSON', 'Dan Wu', { transferMethod: 'P2P', phoneNumber: '6175550172', attributes: inNetwork('Daniel Wu', true) }],
];

const employee = (id: number, name: string, accountNumber: string, employeeId: string, more: RecipientProvider = {}): Seed => [
  id,
  'PERSON',
  name,
  ach(accountNumber, { employeeId, ...more }),
];

/**
 * Ids 8 and 9 stand for other recipients here than in ofPerson. That works because a profile is
 * seeded from one list or the other; within a list, ids must be unique, since findRecipient takes
 * the first match.
 */
const ofCompany: Seed[] = [
  northernGrid(2),
  [8, 'COMPANY', 'Coastal Timber', ach('410022918'), { groupId: 2 }],
  [9, 'ACCOUNT', 'Ferry Business Savings', ach('8830099015', { accountType: 'SAVINGS' })],
  larkspur,
  ...elsewhere,
  employee(31, 'Amara Diallo', '118840021', 'HP-31'),
  employee(32, 'Luis Ortega', '118840077', 'HP-32', {
    secondaryAccountNumber: '550017234',
    secondaryAccountType: 'SAVINGS',
    secondaryRoutingNumber: '123456780',
    secondaryFiName: 'Ridgeway Savings Bank',
    splitType: 'PERCENT',
    splitPercent: 25,
  }),
  employee(33, 'Mei Tanaka', '118840105', 'HP-33'),
  employee(34, 'Owen Price', '118840149', 'HP-34'),
];

const DAY = 86_400_000;
/**
 * Both dates are taken at the same UTC hour, where no clock change can shorten or lengthen a day,
 * so their difference is a whole number of days.
 */
const noon = (date: string) => Date.parse(`${date}T12:00:00Z`);

/**
 * Gives 0 on the day of the reminder and a negative number once it has passed. Without a provider,
 * a reminder or a date it gives undefined, on which showProvider adds no day count. Today is the
 * bank's date: from 2027-03-10 to a reminder on 2027-03-13 it is 3.
 */
export function daysUntilReminder(world: World, { reminder }: RecipientProvider = {}): number | undefined {
  const next = reminder?.nextReminderDate;
  return next ? Math.round((noon(next) - noon(bankDate(world.now()))) / DAY) : undefined;
}

/** Bills come both ways for three months. */
export const trialEnd = (start: Date): string => bankDate(new Date(start.getTime() + 90 * DAY));

interface Recipients {
  recipients: BankRecipient[];
  /** Deleted, and still named in what they were paid. */
  former: BankRecipient[];
  groups: RecipientGroup[];
  nextId: number;
}

/**
 * Must stay above the highest sample id, now 72, or a new recipient could get the id of a sample.
 */
const OWN_IDS_FROM = 100;

/** The bank numbers whatever is new; samples stay below. */
export const nextRecipientId = (store: Recipients): number => store.nextId++;

function seedRecipients(world: World): Recipients {
  const isCompany = Boolean(currentCompany(world));
  const hasTransferNow = 'money-movement.transfer-now' in currentProfile(world).servicePermissions;
  const ownsNothing = currentCustomer(world).userName === 'enrol';
  const seeds = isCompany ? ofCompany : ofPerson(hasTransferNow, trialEnd(world.firstDay()));
  // The rows are module constants, and some serve both kinds of profile, so each provider is
  // cloned; otherwise a change made for one profile would show up in another. The order of the
  // spread matters: a row's own status, such as PENDING_VERIFICATION, replaces ACTIVE, while the
  // provider id is set last and is always the recipient's plus 1000, so recipient 7 has provider
  // 1007.
  const recipients = seeds.map(
    ([id, type, name, provider, more]): BankRecipient => ({
      id: `EXTERNAL:${id}`,
      type,
      name,
      providers: [{ status: 'ACTIVE', ...structuredClone(provider), id: id + 1000 }],
      ...more,
    }),
  );
  const household: RecipientGroup = { id: 1, name: 'Household', hidden: false };
  const suppliers: RecipientGroup = { id: 2, name: 'Suppliers', hidden: false };
  if (ownsNothing) return { recipients: [], former: [], groups: [], nextId: OWN_IDS_FROM };
  // The groupId values in the rows point to these groups. Company rows use only 2, so a company
  // can do without the household.
  return { recipients, former: [], groups: isCompany ? [suppliers] : [household, suppliers], nextId: OWN_IDS_FROM };
}

export const recipientStore = (world: World): Recipients => profilePart(world, 'recipients', seedRecipients);

/**
 * The whole id has to match, prefix included: 'EXTERNAL:7' finds a recipient, 7 or '7' doesn't.
 */
export const findRecipient = (world: World, id: unknown): BankRecipient | undefined =>
  recipientStore(world).recipients.find((recipient) => recipient.id === id);

/** Whoever is or was on the list, for the names in batches. */
export const findPayee = (world: World, id: unknown): BankRecipient | undefined =>
  findRecipient(world, id) ?? recipientStore(world).former.find((recipient) => recipient.id === id);

/** One of the profile's own accounts, as money can go to it. */
export function accountAsRecipient(world: World, account: BankAccount): BankRecipient {
  const { id, name, nickname, accountNumber, balance, minimumDue, type } = account;
  // The two payment fields appear only for a minimum due other than 0, with a due date nine days
  // after the world's present moment, so it moves along with the clock. The three `...OnlyEnabled`
  // flags need both a liability and a product id that begins with LN or MTG; an account without a
  // product id is tested as an empty string and doesn't match.
  return {
    id: `INTERNAL:${id}`,
    type: 'ACCOUNT',
    name,
    nickname,
    accountNumber,
    balance,
    providers: [{ id, transferMethod: 'INTERNAL', status: 'ACTIVE', accountNumber }],
    ...(minimumDue && {
      minimumPaymentDue: minimumDue,
      paymentDueDate: bankDate(new Date(world.now().getTime() + 9 * DAY)),
    }),
    ...(type === 'LIABILITY' && /^(LN|MTG)/.test(account.sourceProductId ?? '') && {
      escrowOnlyEnabled: true,
      interestOnlyEnabled: true,
      principalOnlyEnabled: true,
    }),
  };
}

const isOwn = ({ source, hidden }: BankAccount) => !hidden && (source === 'INTERNAL' || source === 'BASE');

/**
 * Destinations include all of these, but payingAccounts narrows them to assets: money can go to a
 * liability, not come from it.
 */
export const ownAccounts = (world: World): BankAccount[] => accountsOf(world).filter(isOwn);

/** The accounts from which money can be sent. */
export const payingAccounts = (world: World): BankAccount[] => ownAccounts(world).filter(({ type }) => type === 'ASSET');

/** Everything money can go to: a recipient counts only while its way is offered. */
export function destinationsOf(world: World): BankRecipient[] {
  // Only the keys of this object count. Own accounts pass the same filter through their INTERNAL
  // method, so they disappear together with the `transfers` permission. Recipients 70 and 72 are
  // never listed, as P2P isn't among the methods of providerPropsOf.
  const offered = providerPropsOf(world);
  return [
    ...recipientStore(world).recipients,
    ...ownAccounts(world).map((account) => accountAsRecipient(world, account)),
  ].filter(({ providers }) => providers.some(({ transferMethod }) => transferMethod && transferMethod in offered));
}

/** Numbers never leave the bank in clear. */
export const maskParty = (party: ServerRecipient | undefined) => {
  // The party's own number comes first, then that of its first provider; 8830017264 turns into
  // *7264. The result is a copy, so the stored record keeps its number. Clearing `providers` is
  // essential, because the spread would otherwise carry the full numbers along. No party gives
  // undefined.
  const number = party?.accountNumber ?? party?.providers?.[0]?.accountNumber;
  // What it holds today says nothing about a payment of another day.
  return party && { ...party, accountNumber: number && `*${number.slice(-4)}`, balance: undefined, providers: undefined };
};

import type { RecurringModel, ServerRecipient, Transfer, TransferRequest } from '../../webview/api/money-movement';
import type { World } from '../area';
import { bankDate } from '../dates';
import type { Company } from '../customers';
import { currentCompany, currentCustomer, nameOfUser, profilePart } from '../session';
import { needsApproval } from './approvalSettings';
import { releaseEbill, settleEbill } from './ebills';
import { accountAsRecipient, destinationsOf, findRecipient, ownAccounts } from './recipients';
import { bookPayment, NO_FUNDS, toCents, type Booking } from './transactions';
import { addDays, findProviderOption, workday, workdayUpTo } from './transferOptions';

/** A transfer as the bank keeps it. */
export interface BankTransfer extends Omit<Transfer, 'links'> {
  id: number;
  status: string;
  scheduledDate: string;
  amount: number;
  /** What will move the money, or has. */
  booking?: Booking;
  /** The day that its series has for it, also where the money moves on another one. */
  regularDay?: string;
  /** The next of its series stands beside it already. */
  isFollowed?: boolean;
  /** It is changed and cancelled with its whole series only. */
  seriesOnly?: boolean;
  /** A change goes to the company's approvers. */
  editsNeedApproval?: boolean;
  /** The company's approval of it, which may still be awaited. */
  approvalId?: number;
  /** It waits for approval with this batch, and not by itself. */
  batch?: number;
  submitted?: { by: string; at: string };
  wireTemplateId?: number | string;
  hasCheckImage?: boolean;
}

interface Store {
  transfers: BankTransfer[];
  nextId: number;
  nextApprovalId: number;
}

/** The account or payee behind "INTERNAL:1001" or "EXTERNAL:7". */
export function findParty(world: World, id: unknown): ServerRecipient | undefined {
  const own = ownAccounts(world).find((account) => `INTERNAL:${account.id}` === id);
  return own ? accountAsRecipient(world, own) : (findRecipient(world, id) ?? destinationsOf(world).find((one) => one.id === id));
}

function schedule(world: World, transfer: BankTransfer): void {
  const { source, destination, amount, scheduledDate, memo, providerOption } = transfer;
  const name = destination?.id.startsWith('EXTERNAL') ? destination.nickname || destination.name : undefined;
  transfer.booking = bookPayment(world, { from: source?.id, to: destination?.id, amount, date: scheduledDate, name, memo, fee: providerOption?.feeAmount });
}

type Seed = [id: number, days: number, amount: number, status: string, destination: string, option: number, more?: Partial<BankTransfer>];

const monthly: RecurringModel = { id: 900, frequency: 'EVERY_MONTH', endOption: 'INDEFINITE', amount: 50, timesRun: 3 };

const ofPerson = (): Seed[] => [
  [1, 12, 84.1, 'PENDING', 'EXTERNAL:7', 1],
  [2, -19, 91.35, 'PROCESSED', 'EXTERNAL:7', 1],
  [3, -50, 88.2, 'PROCESSED', 'EXTERNAL:7', 1, { hasCheckImage: true }],
  [4, 9, 50, 'PENDING', 'EXTERNAL:8', 21, { seriesOnly: true, memo: 'Guitar lessons', recurring: true, recurringModel: monthly }],
  [5, 5, 200, 'PENDING', 'INTERNAL:1003', 11],
  [6, -12, 350, 'PROCESSED', 'INTERNAL:1002', 11, { note: 'My half of the rent' }],
  [7, -33, 66.66, 'FAILED', 'EXTERNAL:8', 21, { statusText: NO_FUNDS }],
  [8, -41, 120, 'CANCELLED', 'EXTERNAL:9', 43],
];

const ofCompany = (): Seed[] => [
  [1, 12, 84.1, 'PENDING', 'EXTERNAL:7', 1],
  [2, -19, 91.35, 'PROCESSED', 'EXTERNAL:7', 1],
  [3, -50, 88.2, 'PROCESSED', 'EXTERNAL:7', 1, { hasCheckImage: true }],
  [4, 6, 1240, 'PENDING', 'EXTERNAL:8', 21, { editsNeedApproval: true, description: 'Oak boards' }],
  [5, 8, 10.1, 'UNAPPROVED', 'EXTERNAL:7', 1, { approvalId: 1 }],
];

/** Eleven of these wait for approval: more than a page of the queue shows. */
const ofBakery = (): Seed[] => [
  [1, 12, 84.1, 'PENDING', 'EXTERNAL:7', 1],
  [2, -19, 91.35, 'PROCESSED', 'EXTERNAL:7', 1],
  ...Array.from({ length: 10 }, (_, index): Seed => {
    const payee = index % 5 === 0 ? 8 : 30 + (index % 5);
    return [10 + index, 2 + index, 120 + 15.5 * index, 'UNAPPROVED', `EXTERNAL:${payee}`, 21, { approvalId: 10 + index }];
  }),
  [20, 19, 2350, 'UNAPPROVED', 'EXTERNAL:10', 31, { approvalId: 20, memo: 'Display cabinets' }],
];

function seedsFor(company: Company | undefined): Seed[] {
  if (!company) return ofPerson();
  return company.firstAccount === 2001 ? ofCompany() : ofBakery();
}

function seedTransfers(world: World): Store {
  const { userName } = currentCustomer(world);
  const company = currentCompany(world);
  const seeds = seedsFor(company);
  const [account] = ownAccounts(world);
  const today = bankDate(world.firstDay());
  const isWanted = ([, , , , destination, , more]: Seed) =>
    Boolean(findParty(world, destination)) && (company || userName === 'customer' || !more?.seriesOnly);
  const transfers = seeds.filter(isWanted).map(([id, days, amount, status, destination, option, more]): BankTransfer => {
    const transfer: BankTransfer = {
      id,
      status,
      amount,
      scheduledDate: workday(addDays(today, days), 0),
      source: account && accountAsRecipient(world, account),
      destination: findParty(world, destination),
      providerOption: findProviderOption(world, option),
      ...more,
    };
    const series = transfer.recurringModel;
    if (series && account) {
      transfer.recurringModel = { ...series, startDate: transfer.scheduledDate, source: { id: `INTERNAL:${account.id}` }, destination: { id: destination }, memo: transfer.memo };
    }
    if (status === 'PENDING') schedule(world, transfer);
    return transfer;
  });
  return { transfers: account && userName !== 'enrol' ? transfers : [], nextId: 100, nextApprovalId: 1000 };
}

const storeOf = (world: World): Store => profilePart(world, 'transfers', seedTransfers);

const DAYS: Record<string, number> = { EVERY_DAY: 1, EVERY_WEEK: 7, EVERY_TWO_WEEKS: 14, EVERY_THREE_WEEKS: 21, EVERY_FOUR_WEEKS: 28 };
const MONTHS: Record<string, number> = { EVERY_MONTH: 1, EVERY_TWO_MONTHS: 2, EVERY_THREE_MONTHS: 3, EVERY_FOUR_MONTHS: 4, EVERY_SIX_MONTHS: 6, EVERY_YEAR: 12 };

/** That day some months later, or the last one of a shorter month. */
function addMonths(date: string, months: number, day: number): string {
  const [year = 0, month = 1] = date.split('-').map(Number);
  const last = new Date(Date.UTC(year, month - 1 + months + 1, 0));
  last.setUTCDate(Math.min(day, last.getUTCDate()));
  return last.toISOString().slice(0, 10);
}

function dateAfter(date: string, { frequency = '', startDate = date }: RecurringModel): string | undefined {
  if (DAYS[frequency]) return addDays(date, DAYS[frequency]);
  // From the 31st on, a series meets the 31st again after February.
  const day = Number(startDate.slice(-2));
  if (MONTHS[frequency]) return addMonths(date, MONTHS[frequency], day);
  const early = day > 15 ? day - 15 : day;
  const days: Record<string, number[]> = { TWICE_A_MONTH: [early, early + 15], EVERY_MONTH_ON_LAST_DAY: [31] };
  return [0, 1].flatMap((months) => (days[frequency] ?? []).map((one) => addMonths(date, months, one))).find((one) => one > date);
}

/** The series after the transfer of that regular day; undefined once it is over. Where the bank is closed, money moves the business day before. */
export function seriesAfter(series: RecurringModel, day: string, goesAnyDay = false) {
  const regularDay = dateAfter(day, series);
  const timesRun = (series.timesRun ?? 0) + 1;
  const isOver =
    !regularDay ||
    (series.endOption === 'OCCURRENCES' && timesRun >= (series.maxOccurrences ?? 0)) ||
    (series.endOption === 'END_DATE' && regularDay > (series.endDate ?? ''));
  if (isOver) return undefined;
  return { regularDay, scheduledDate: goesAnyDay ? regularDay : workdayUpTo(regularDay), recurringModel: { ...series, timesRun } };
}

/** The first and the last of a series may have amounts of their own. */
function amountInSeries(series: RecurringModel, day: string): number | undefined {
  const { timesRun, firstAmount, lastAmount, amount } = series;
  if (!timesRun && firstAmount) return firstAmount;
  return lastAmount && !seriesAfter(series, day) ? lastAmount : amount;
}

/** A series shows the next of its transfers; only one that was changed by itself stands beside it. */
function scheduleNext(world: World, store: Store, transfer: BankTransfer): void {
  if (!transfer.recurringModel || transfer.isFollowed) return;
  const { statusText: _text, booking: _booking, approvalId: _approval, ...kept } = transfer;
  const goesAnyDay = ['INTERNAL', 'P2P'].includes(methodOf(transfer));
  const after = seriesAfter(transfer.recurringModel, transfer.regularDay ?? transfer.scheduledDate, goesAnyDay);
  transfer.isFollowed = true;
  if (!after) return;
  const next: BankTransfer = {
    ...kept,
    id: store.nextId++,
    status: 'PENDING',
    amount: amountInSeries(after.recurringModel, after.regularDay) ?? transfer.amount,
    ...after,
  };
  store.transfers.push(next);
  schedule(world, next);
}

/** Scheduled and past, of the profile in use, as they stand now. */
export function transfersOf(world: World): BankTransfer[] {
  const store = storeOf(world);
  // The list grows while it is read: a series may have run several times.
  for (const transfer of store.transfers) {
    const { booking, status } = transfer;
    if (status !== 'PENDING' || !booking || booking.status === 'SCHEDULED') continue;
    transfer.status = booking.status === 'FAILED' ? 'FAILED' : 'PROCESSED';
    transfer.statusText = booking.statusText;
    scheduleNext(world, store, transfer);
  }
  return store.transfers;
}

/** It stands wherever the payment shows. */
export const confirmationNumberOf = ({ id }: BankTransfer): string => `QB${480_000 + id}`;

export const findTransfer = (world: World, id: unknown): BankTransfer | undefined =>
  transfersOf(world).find((transfer) => String(transfer.id) === String(id));

export const methodOf = ({ providerOption }: Transfer) => providerOption?.transferMethod ?? 'INTERNAL';

/** The same recipient, amount and day. Several payments to one person a day are nothing unusual. */
export function twinsOf(world: World, { id, destination, amount, scheduledDate }: TransferRequest): BankTransfer[] {
  return transfersOf(world).filter(
    (one) =>
      String(one.id) !== String(id) &&
      methodOf(one) !== 'P2P' &&
      !['CANCELLED', 'FAILED'].includes(one.status) &&
      one.destination?.id === destination?.id &&
      toCents(one.amount) === toCents(amount) &&
      one.scheduledDate === scheduledDate,
  );
}

export const hasTwin = (world: World, request: TransferRequest): boolean => twinsOf(world, request).length > 0;

function fieldsOf(world: World, request: TransferRequest, former?: BankTransfer): Omit<BankTransfer, 'id' | 'status'> {
  const { links: _links, recurringModel, allowDuplicatePayments: _allow, ...fields } = request;
  const scheduledDate = request.scheduledDate || bankDate(world.now());
  const { frequency = '', startDate } = former?.recurringModel ?? {};
  const isMoved = former?.scheduledDate !== scheduledDate;
  const regularDay = isMoved ? undefined : former?.regularDay;
  const rhythm = recurringModel?.frequency ?? '';
  const keepsDay = !isMoved && (rhythm === frequency || (MONTHS[rhythm] && MONTHS[frequency]));
  const series = recurringModel && {
    ...recurringModel,
    links: undefined,
    recurringModel: undefined,
    id: recurringModel.id ?? 900 + storeOf(world).nextId,
    timesRun: former?.recurringModel?.timesRun,
    startDate: keepsDay ? startDate : (regularDay ?? scheduledDate),
  };
  return {
    ...fields,
    amount: Number((series && amountInSeries(series, regularDay ?? scheduledDate)) ?? request.amount),
    scheduledDate,
    regularDay,
    submitted: { by: nameOfUser(world), at: world.now().toISOString() },
    source: findParty(world, request.source?.id),
    destination: findParty(world, request.destination?.id),
    providerOption: findProviderOption(world, request.providerOption?.id),
    ...(series && { recurringModel: series }),
  };
}

/** Money moves at once when it is due today, unless somebody at the company has to agree first. */
function start(world: World, transfer: BankTransfer): BankTransfer {
  const hasToWait = needsApproval(world, methodOf(transfer));
  transfer.status = hasToWait ? 'UNAPPROVED' : 'PENDING';
  if (hasToWait) {
    transfer.approvalId = storeOf(world).nextApprovalId++;
  } else {
    schedule(world, transfer);
  }
  return findTransfer(world, transfer.id)!;
}

/** What an approver decided about it. Approved, it goes out on its day or, where that is over, at once. */
export function decideTransfer(world: World, transfer: BankTransfer, isApproved: boolean): void {
  transfer.status = isApproved ? 'PENDING' : 'CANCELLED';
  transfer.batch = undefined;
  if (!isApproved) return releaseEbill(world, transfer.eBillId);
  const today = workday(bankDate(world.now()), 0);
  if (transfer.scheduledDate < today) {
    transfer.regularDay ??= transfer.scheduledDate;
    transfer.scheduledDate = today;
  }
  return schedule(world, transfer);
}

export function createTransfer(world: World, request: TransferRequest, batch?: number): BankTransfer {
  const store = storeOf(world);
  const transfer: BankTransfer = { ...fieldsOf(world, request), id: store.nextId++, status: 'PENDING' };
  store.transfers.push(transfer);
  settleEbill(world, request.eBillId);
  // Nobody has to be reminded of what repeats on its own.
  if (transfer.recurringModel) delete findRecipient(world, transfer.destination?.id)?.providers[0]?.reminder;
  return batch === undefined ? start(world, transfer) : Object.assign(transfer, { status: 'UNAPPROVED', approvalId: batch, batch });
}

/** Its batch is submitted anew. */
export function withdrawTransfer(world: World, transfer: BankTransfer): void {
  const { transfers } = storeOf(world);
  transfers.splice(transfers.indexOf(transfer), 1);
  releaseEbill(world, transfer.eBillId);
}

const unbook = ({ booking }: BankTransfer) => {
  if (booking?.status === 'SCHEDULED') booking.status = 'CANCELLED';
};

/** A change of one transfer leaves its series as it was: that goes on beside it. */
export function changeTransfer(world: World, transfer: BankTransfer, request: TransferRequest): BankTransfer {
  unbook(transfer);
  if (!request.recurringModel) scheduleNext(world, storeOf(world), transfer);
  const { id } = transfer;
  const { recurringModel = transfer.recurringModel, ...fields } = fieldsOf(world, request, transfer);
  Object.assign(transfer, fields, { id, recurring: Boolean(recurringModel), recurringModel });
  return start(world, transfer);
}

export function cancelTransfer(world: World, transfer: BankTransfer, withSeries: boolean): BankTransfer {
  const store = storeOf(world);
  const series = withSeries ? transfer.recurringModel?.id : undefined;
  // What nobody has approved doesn't go on with its next payment either.
  if (!withSeries && transfer.status !== 'UNAPPROVED') scheduleNext(world, store, transfer);
  for (const one of store.transfers) {
    if (one !== transfer && !(series && isToCome(one) && one.recurringModel?.id === series)) continue;
    unbook(one);
    one.status = 'CANCELLED';
    releaseEbill(world, one.eBillId);
  }
  return transfer;
}

/** Also what nobody has approved by its day. */
export const isToCome = ({ status }: BankTransfer): boolean => ['PENDING', 'UNAPPROVED'].includes(status);

/** Nothing goes to somebody who has been deleted, neither once nor in a series. */
export function cancelTransfersTo(world: World, recipientId: string): void {
  for (const transfer of transfersOf(world)) {
    if (isToCome(transfer) && transfer.destination?.id === recipientId) cancelTransfer(world, transfer, true);
  }
}

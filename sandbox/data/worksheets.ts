import type { ModelAttribute, RecurringModel } from '../../webview/api/money-movement';
import type { World } from '../area';
import { bankDate } from '../dates';
import { currentCompany, nameOfUser, profilePart } from '../session';
import { needsApproval } from './approvalSettings';
import { ebillsOf } from './ebills';
import { findPayee, findRecipient, payingAccounts } from './recipients';
import { bookPayment, NO_FUNDS, toCents, type Booking } from './transactions';
import { addDays, findProviderOption, workday } from './transferOptions';
import {
  cancelTransfer,
  createTransfer,
  decideTransfer,
  isToCome,
  seriesAfter,
  transfersOf,
  twinsOf,
  withdrawTransfer,
  type BankTransfer,
} from './transfers';

/** One payment of a batch, as the bank keeps it. */
export interface BankWorksheetItem {
  id: number;
  /** 0 in a template that leaves it open. */
  amount: number;
  /** What goes to the payee's second account. */
  secondarySplitAmount?: number;
  scheduledDate?: string;
  source?: string;
  destination: string;
  providerOption?: number | string;
  memo?: string;
  /** How a template shares the payment between the payee's two accounts. */
  attributes?: ModelAttribute[];
  status: string;
  statusText?: string;
  booking?: Booking;
  /** Bills, and what suppliers get, stand among the payments from the start; wages only in their batch. */
  payment?: BankTransfer;
}

/** Payments made at once, or a template of them. */
export interface BankWorksheet {
  id: number;
  status: string;
  name?: string;
  description?: string;
  template?: boolean;
  /** The change that waits for approval. */
  approvalAction?: 'CREATE' | 'UPDATE' | 'DELETE';
  transferMethod: string;
  destinationType: string;
  items: BankWorksheetItem[];
  /** The first of a series, with its rhythm. */
  recurring?: boolean;
  recurringModel?: RecurringModel;
  /** The day that its series has for it, also where the money moves on another one. */
  regularDay?: string;
  /** A template as it was before the change that waits. */
  former?: BankWorksheet;
  submitted?: { by: string; at: string };
}

type Payment = [payee: number, amount: number];
type Seed = [id: number, days: number | undefined, status: string, description: string, payments: Payment[], template?: string];

const wages: Payment[] = [31, 32, 33, 34].map((payee) => [payee, 2105]);

const ofHarbor: Seed[] = [
  [701, 7, 'PPD_WAITING', 'Wages', wages],
  [702, 4, 'APPROVAL', 'Travel expenses', [[31, 12.35], [32, 8.35]]],
  [703, -23, 'COMPLETE', 'Wages', wages],
  [704, -54, 'COMPLETE', 'Wages', [...wages.slice(1), [31, 1995.5]]],
  [705, -28, 'SAVED', 'Wages', wages, 'Monthly wages'],
];

const ofBakery: Seed[] = [[801, undefined, 'APPROVAL', 'Wages of the week', [31, 32, 33, 34].map((payee) => [payee, 640]), 'Weekly wages']];

function seedWorksheets(world: World): BankWorksheet[] {
  const company = currentCompany(world);
  if (!company) return [];
  const [account] = payingAccounts(world);
  const today = bankDate(world.firstDay());
  const seeds = company.firstAccount === 2001 ? ofHarbor : ofBakery;
  return seeds.map(([id, days = 5, status, description, payments, template]) => ({
    id,
    status,
    description,
    name: template,
    template: Boolean(template),
    approvalAction: template && status === 'APPROVAL' ? 'CREATE' : undefined,
    transferMethod: 'ACH',
    destinationType: 'PERSON',
    items: payments
      .filter(([payee]) => findRecipient(world, `EXTERNAL:${payee}`))
      .map(([payee, amount], index) => ({
        id: index + 1,
        amount,
        scheduledDate: workday(addDays(today, days), 0),
        source: account && `INTERNAL:${account.id}`,
        destination: `EXTERNAL:${payee}`,
        status,
      })),
  }));
}

const isUnderWay = ({ booking, payment }: BankWorksheetItem) => booking?.status === 'SCHEDULED' || Boolean(payment && isToCome(payment));

const states: Record<string, string> = {
  UNAPPROVED: 'APPROVAL',
  PENDING: 'SCHEDULED',
  PROCESSED: 'COMPLETE',
  BOOKED: 'COMPLETE',
  FAILED: 'ERROR',
};

/** A line tells how its payment stands, also where that was changed by itself. */
function followPayment(item: BankWorksheetItem): void {
  const { payment, booking } = item;
  const { status, statusText } = payment ?? booking ?? item;
  Object.assign(item, { status: states[status] ?? status, statusText });
  if (!payment) return;
  const { amount, scheduledDate, source, memo } = payment;
  Object.assign(item, { amount, scheduledDate, source: source?.id, memo });
}

/** A series shows the next of its batches, and that one alone. */
function scheduleNext(world: World, worksheets: BankWorksheet[], worksheet: BankWorksheet): void {
  const { recurring, recurringModel: series, regularDay } = worksheet;
  const after = recurring && series && seriesAfter(series, regularDay ?? worksheet.items[0]?.scheduledDate ?? '');
  if (!after) return;
  const { scheduledDate, ...next } = after;
  const items = worksheet.items.map(({ statusText: _text, payment: _payment, ...item }) => ({ ...item, scheduledDate, status: 'SCHEDULED' }));
  for (const item of items) bookItem(world, item);
  worksheets.push({ ...worksheet, id: 5000 + worksheets.length, status: 'SCHEDULED', ...next, items });
}

/** Batches of payments and their templates, as they stand now. */
export function worksheetsOf(world: World): BankWorksheet[] {
  const worksheets = profilePart(world, 'worksheets', seedWorksheets);
  const today = bankDate(world.now());
  // Brings the payments up to date that came with a batch.
  transfersOf(world);
  // The list grows while it is read: a series may have run several times.
  for (const worksheet of worksheets) {
    // Nobody has to approve these any more: they go out on their day.
    const isDue = worksheet.status === 'PPD_WAITING' && worksheet.items.every(({ scheduledDate = '' }) => scheduledDate <= today);
    if (isDue) {
      worksheet.status = 'APPROVED';
      for (const item of worksheet.items) bookItem(world, item);
    }
    if (['APPROVED', 'SCHEDULED', 'ERROR'].includes(worksheet.status)) worksheet.items.forEach(followPayment);
    // A payment that was canceled by itself is no longer approved, nor paid, with the others.
    if (!['CANCELLED', 'REJECTED'].includes(worksheet.status)) keepLines(world, worksheet, ({ payment }) => payment?.status !== 'CANCELLED');
    if (!['APPROVED', 'SCHEDULED'].includes(worksheet.status) || worksheet.template || worksheet.items.some(isUnderWay)) continue;
    const all = worksheet.items.map(({ status }) => status);
    worksheet.status = all.includes('ERROR') ? 'ERROR' : all.includes('COMPLETE') ? 'COMPLETE' : 'CANCELLED';
    scheduleNext(world, worksheets, worksheet);
  }
  return worksheets;
}

export const findWorksheet = (world: World, id: unknown): BankWorksheet | undefined =>
  worksheetsOf(world).find((worksheet) => String(worksheet.id) === String(id));

export const totalOf = ({ items }: BankWorksheet): number => items.reduce((cents, { amount }) => cents + toCents(amount), 0) / 100;

function bookItem(world: World, item: BankWorksheetItem): void {
  item.booking = bookPayment(world, {
    from: item.source,
    to: item.destination,
    amount: item.amount,
    date: item.scheduledDate ?? bankDate(world.now()),
    name: findPayee(world, item.destination)?.name,
    memo: item.memo,
  });
}

/** What an approver decided about it. Approved payments go out on their day or, where that is over, at once. */
export function decideWorksheet(world: World, worksheet: BankWorksheet, status: 'APPROVED' | 'REJECTED' | 'CANCELLED'): void {
  const { template, approvalAction } = worksheet;
  const isApproved = status === 'APPROVED';
  if (!template) worksheet.status = status;
  else if (isApproved) worksheet.status = approvalAction === 'DELETE' ? 'DELETED' : 'SAVED';
  else if (approvalAction === 'CREATE') worksheet.status = status;
  else Object.assign(worksheet, worksheet.former, { status: 'SAVED' });
  worksheet.former = undefined;
  const today = workday(bankDate(world.now()), 0);
  worksheet.regularDay ??= worksheet.items[0]?.scheduledDate;
  for (const item of worksheet.items) {
    item.status = worksheet.status;
    if (item.payment) decideTransfer(world, item.payment, isApproved);
    if (worksheet.status !== 'APPROVED') continue;
    if ((item.scheduledDate ?? '') < today) item.scheduledDate = today;
    if (!item.payment) bookItem(world, item);
  }
}

export function cancelWorksheet(world: World, worksheet: BankWorksheet): void {
  worksheet.status = 'CANCELLED';
  for (const item of worksheet.items) {
    item.status = 'CANCELLED';
    if (item.payment && isToCome(item.payment)) cancelTransfer(world, item.payment, true);
    if (item.booking?.status === 'SCHEDULED') item.booking.status = 'CANCELLED';
    followPayment(item);
  }
}

/** A batch of which no line is left is over. */
function keepLines(world: World, worksheet: BankWorksheet, isKept: (item: BankWorksheetItem) => boolean): void {
  const others = worksheet.items.filter(isKept);
  if (worksheet.template || others.length) worksheet.items = others;
  else cancelWorksheet(world, worksheet);
}

const TO_COME = ['APPROVAL', 'APPROVED', 'PPD_WAITING', 'SCHEDULED'];

/** Takes somebody who has been deleted out of all batches that are still to go out, and out of the templates. */
export function dropLinesTo(world: World, recipientId: string): void {
  for (const worksheet of worksheetsOf(world)) {
    const { template, status, items } = worksheet;
    const others = items.filter(({ destination }) => destination !== recipientId);
    if (others.length === items.length || !(template || TO_COME.includes(status))) continue;
    for (const { booking } of items.filter((item) => !others.includes(item))) {
      if (booking?.status === 'SCHEDULED') booking.status = 'CANCELLED';
    }
    keepLines(world, worksheet, (item) => others.includes(item));
  }
}

/** An amount that the bank accepts, and then cannot pay. */
const NEVER_COVERED = 66.66;

interface Line {
  id?: number;
  amount?: number;
  secondarySplitAmount?: number;
  scheduledDate?: string;
  memo?: string;
  attributes?: ModelAttribute[];
  source?: { id: string };
  destination?: { id: string };
  providerOption?: { id: number | string };
}

export interface WorksheetRequest {
  name?: string;
  description?: string;
  destinationType?: string;
  provider?: { transferMethod?: string };
  allowDuplicatePayments?: boolean;
  recurring?: boolean;
  recurringModel?: RecurringModel;
  items?: Line[];
}

/** It has been paid, or is to be. What has left its batch as a payment of its own stands among the payments. */
export const isLive = ({ status, booking }: BankWorksheetItem): boolean =>
  booking ? !['FAILED', 'CANCELLED'].includes(booking.status) : ['APPROVAL', 'PPD_WAITING'].includes(status);

/** Whether the payee is paid the same on that day already, alone or in a batch. */
export function isKnownPayment(world: World, { id, amount = 0, scheduledDate, source, destination }: Line): boolean {
  const twins = worksheetsOf(world)
    .filter(({ template }) => !template)
    .flatMap(({ items }) => items)
    .filter(isLive)
    .filter((item) => item.destination === destination?.id && item.scheduledDate === scheduledDate)
    .filter((item) => toCents(item.amount) === toCents(Number(amount)));
  // A line that has its number is one of them: its batch is being changed.
  const isKept = id !== undefined;
  const request = { amount, scheduledDate, source, destination } as Parameters<typeof twinsOf>[1];
  return twins.length > Number(isKept) || twinsOf(world, request).some(({ batch }) => batch === undefined);
}

/** One that waits does so with its `batch`. */
function payLine(world: World, item: BankWorksheetItem, description: string | undefined, batch?: number): BankTransfer {
  const { amount, scheduledDate, memo, source, destination, providerOption: option } = item;
  const ebill = ebillsOf(world).find(({ status, endpointProvider }) => status === 'UNPAID' && endpointProvider?.endpointId === destination);
  const expedited = Boolean(findProviderOption(world, option)?.feeAmount);
  const request = { amount, scheduledDate, memo, description, expedited, source: { id: source }, destination: { id: destination }, providerOption: option && { id: option }, eBillId: ebill?.id };
  return createTransfer(world, request as Parameters<typeof createTransfer>[1], batch);
}

const toItem = ({ amount, source, destination, providerOption, ...line }: Line, index: number): BankWorksheetItem => ({
  ...line,
  id: index + 1,
  amount: Number(amount) || 0,
  source: source?.id,
  destination: destination?.id ?? '',
  providerOption: providerOption?.id,
  status: 'APPROVAL',
});

/** The batch of that number with what is wanted of it now, or a new one. */
function enter(world: World, request: WorksheetRequest, existing: BankWorksheet | undefined, fields: Partial<BankWorksheet>): BankWorksheet {
  const { name, description, destinationType = 'COMPANY', provider } = request;
  const worksheets = worksheetsOf(world);
  const kind = { destinationType, transferMethod: provider?.transferMethod ?? 'BILL_PAY' };
  const worksheet = existing ?? { id: 5000 + worksheets.length, status: 'NEW', items: [], ...kind };
  if (!existing) worksheets.push(worksheet);
  const submitted = { by: nameOfUser(world), at: world.now().toISOString() };
  return Object.assign(worksheet, { name, description, submitted, ...kind, ...fields });
}

/**
 * Pays each line by itself: what one of them meets leaves the others alone. What a second person
 * looks at first waits as a whole, and meets it once it is approved.
 */
export function submitWorksheet(world: World, request: WorksheetRequest, existing?: BankWorksheet): BankWorksheet {
  const { allowDuplicatePayments, description, provider, recurring, recurringModel, items = [] } = request;
  const hasToWait = needsApproval(world, provider?.transferMethod ?? 'BILL_PAY');
  const isWages = request.destinationType === 'PERSON';
  const waiting = existing?.status === 'PPD_WAITING' ? 'PPD_WAITING' : 'APPROVAL';
  const lines = items.filter(({ amount }) => Number(amount) > 0);
  const refusalOf = (line: Line): string | undefined => {
    if (toCents(Number(line.amount)) === toCents(NEVER_COVERED)) return NO_FUNDS;
    return !allowDuplicatePayments && isKnownPayment(world, line) ? 'You’ve already scheduled the same payment for this date.' : undefined;
  };
  // With a refusal a batch is over at once: what is paid of it all the same stands among the payments until its day.
  const staysTogether = isWages && !lines.some(refusalOf);
  const taken = lines.map((line, index) => {
    const item = toItem(line, index);
    const statusText = hasToWait ? undefined : refusalOf(line);
    if (hasToWait) item.status = waiting;
    else if (statusText) Object.assign(item, { status: 'ERROR', statusText });
    else if (staysTogether) {
      item.status = 'SCHEDULED';
      bookItem(world, item);
    } else {
      item.payment = payLine(world, item, description);
      followPayment(item);
    }
    return item;
  });
  const hasFailed = taken.some(({ status }) => status === 'ERROR');
  const status = hasToWait ? waiting : hasFailed ? 'ERROR' : 'SCHEDULED';
  for (const { payment } of existing?.items ?? []) if (payment) withdrawTransfer(world, payment);
  const worksheet = enter(world, request, existing, { template: false, recurring, recurringModel, regularDay: undefined, items: taken, status });
  // Without a refusal, the next of a series follows once this one is paid.
  if (hasFailed) scheduleNext(world, worksheetsOf(world), worksheet);
  else if (hasToWait && !isWages) for (const item of taken) item.payment = payLine(world, item, description, worksheet.id);
  return worksheet;
}

/** Keeps payments to be made again and again. A company may want a second person to look at them first. */
export function saveTemplate(world: World, request: WorksheetRequest, existing?: BankWorksheet): BankWorksheet {
  const status = needsApproval(world, request.provider?.transferMethod ?? 'BILL_PAY') ? 'APPROVAL' : 'SAVED';
  const items = (request.items ?? []).map((line, index) => ({ ...toItem(line, index), status }));
  const former = existing?.status === 'SAVED' && status === 'APPROVAL' ? { ...existing } : existing?.former;
  return enter(world, request, existing, { template: true, items, status, approvalAction: existing ? 'UPDATE' : 'CREATE', former });
}

export function deleteTemplate(world: World, template: BankWorksheet): void {
  template.approvalAction = 'DELETE';
  template.submitted = { by: nameOfUser(world), at: world.now().toISOString() };
  template.status = needsApproval(world, template.transferMethod) ? 'APPROVAL' : 'DELETED';
}

interface Job {
  worksheet: number;
  /** How often it still says that it is at work. */
  pending: number;
}

/** The bank takes a batch first and works through it later. */
export const worksheetJobs = (world: World): Job[] => profilePart(world, 'worksheet-jobs', () => []);

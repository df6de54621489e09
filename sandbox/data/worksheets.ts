import type { World } from '../area';
import { bankDate } from '../dates';
import { currentCompany, profilePart } from '../session';
import { needsApproval } from './approvalSettings';
import { ebillsOf } from './ebills';
import { findRecipient, payingAccounts } from './recipients';
import { bookPayment, toCents, type Booking } from './transactions';
import { addDays, workday } from './transferOptions';
import { createTransfer, hasTwin } from './transfers';

/** One payment of a batch, as the bank keeps it. */
export interface BankWorksheetItem {
  id: number;
  amount: number;
  /** What goes to the payee's second account. */
  secondarySplitAmount?: number;
  scheduledDate?: string;
  source?: string;
  destination: string;
  providerOption?: number | string;
  memo?: string;
  status: string;
  statusText?: string;
  booking?: Booking;
}

/** Payments made at once, or a template of them. */
export interface BankWorksheet {
  id: number;
  status: string;
  name?: string;
  description?: string;
  template?: boolean;
  transferMethod: string;
  destinationType: string;
  items: BankWorksheetItem[];
}

type Payment = [payee: number, amount: number];
type Seed = [id: number, days: number | undefined, status: string, description: string, payments: Payment[], template?: string];

const wages: Payment[] = [31, 32, 33, 34].map((payee) => [payee, 2105]);

const ofHarbor: Seed[] = [
  [701, 7, 'PPD_WAITING', 'Wages', wages],
  [702, 4, 'APPROVAL', 'Travel expenses', [[31, 12.35], [32, 8.35]]],
  [703, -23, 'COMPLETE', 'Wages', wages],
  [704, -54, 'COMPLETE', 'Wages', [...wages.slice(1), [31, 1995.5]]],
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

const isUnderWay = ({ booking }: BankWorksheetItem) => booking?.status === 'SCHEDULED';

/** Batches of payments and their templates, as they stand now. */
export function worksheetsOf(world: World): BankWorksheet[] {
  const worksheets = profilePart(world, 'worksheets', seedWorksheets);
  for (const worksheet of worksheets) {
    if (worksheet.status !== 'APPROVED' || worksheet.template || worksheet.items.some(isUnderWay)) continue;
    for (const item of worksheet.items) {
      item.status = item.booking?.status === 'FAILED' ? 'ERROR' : 'COMPLETE';
      item.statusText = item.booking?.statusText;
    }
    worksheet.status = worksheet.items.some(({ status }) => status === 'ERROR') ? 'ERROR' : 'COMPLETE';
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
    name: findRecipient(world, item.destination)?.name,
    memo: item.memo,
  });
}

/** What an approver decided about it. Approved payments go out on their day. */
export function decideWorksheet(world: World, worksheet: BankWorksheet, status: 'APPROVED' | 'REJECTED' | 'CANCELLED'): void {
  worksheet.status = status === 'APPROVED' && worksheet.template ? 'SAVED' : status;
  for (const item of worksheet.items) {
    item.status = worksheet.status;
    if (worksheet.status === 'APPROVED') bookItem(world, item);
  }
}

export function cancelWorksheet(worksheet: BankWorksheet): void {
  worksheet.status = 'CANCELLED';
  for (const item of worksheet.items) {
    item.status = 'CANCELLED';
    if (item.booking?.status === 'SCHEDULED') item.booking.status = 'CANCELLED';
  }
}

/** An amount that the bank accepts, and then cannot pay. */
const NEVER_COVERED = 66.66;

interface Line {
  amount?: number;
  secondarySplitAmount?: number;
  scheduledDate?: string;
  memo?: string;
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
  items?: Line[];
}

export const isKnownPayment = (world: World, { amount = 0, scheduledDate, source, destination }: Line): boolean =>
  hasTwin(world, { amount, scheduledDate, source, destination } as Parameters<typeof hasTwin>[1]);

function payLine(world: World, line: Line, item: BankWorksheetItem): void {
  const { amount, scheduledDate, memo, source, destination } = item;
  const ebill = ebillsOf(world).find(({ status, endpointProvider }) => status === 'UNPAID' && endpointProvider?.endpointId === destination);
  const request = { amount, scheduledDate, memo, source: { id: source }, destination: { id: destination }, providerOption: line.providerOption, eBillId: ebill?.id };
  const { status, statusText } = createTransfer(world, request as Parameters<typeof createTransfer>[1]);
  Object.assign(item, status === 'FAILED' ? { status: 'ERROR', statusText } : { status: 'COMPLETE' });
}

/** Pays each line by itself: what one of them meets leaves the others alone. */
export function createWorksheet(world: World, request: WorksheetRequest): BankWorksheet {
  const worksheets = worksheetsOf(world);
  const { name, description, destinationType = 'COMPANY', provider, allowDuplicatePayments, items = [] } = request;
  const transferMethod = provider?.transferMethod ?? 'BILL_PAY';
  const hasToWait = needsApproval(world, transferMethod);
  const lines = items.filter(({ amount }) => Number(amount) > 0);
  const worksheet: BankWorksheet = {
    id: 5000 + worksheets.length,
    status: hasToWait ? 'APPROVAL' : 'COMPLETE',
    name,
    description,
    template: false,
    transferMethod,
    destinationType,
    items: lines.map((line, index) => {
      const { amount = 0, secondarySplitAmount, scheduledDate, memo, source, destination } = line;
      const item: BankWorksheetItem = {
        id: index + 1,
        amount,
        secondarySplitAmount,
        scheduledDate,
        memo,
        source: source?.id,
        destination: destination?.id ?? '',
        status: 'APPROVAL',
      };
      if (toCents(amount) === toCents(NEVER_COVERED)) Object.assign(item, { status: 'ERROR', statusText: 'No funds' });
      else if (!allowDuplicatePayments && isKnownPayment(world, line)) {
        Object.assign(item, { status: 'ERROR', statusText: 'You already have a payment of this amount to this recipient on this day.' });
      } else if (!hasToWait) payLine(world, line, item);
      return item;
    }),
  };
  if (worksheet.items.some(({ status }) => status === 'ERROR')) worksheet.status = 'ERROR';
  worksheets.push(worksheet);
  return worksheet;
}

interface Job {
  worksheet: number;
  /** How often it still says that it is at work. */
  pending: number;
}

/** The bank takes a batch first and works through it later. */
export const worksheetJobs = (world: World): Job[] => profilePart(world, 'worksheet-jobs', () => []);

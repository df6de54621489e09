import type { World } from '../area';
import { bankDate } from '../dates';
import { currentCompany, profilePart } from '../session';
import { findRecipient, payingAccounts } from './recipients';
import { bookPayment, toCents, type Booking } from './transactions';
import { addDays, workday } from './transferOptions';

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

/** What an approver decided about it. Approved payments go out on their day. */
export function decideWorksheet(world: World, worksheet: BankWorksheet, status: 'APPROVED' | 'REJECTED' | 'CANCELLED'): void {
  worksheet.status = status === 'APPROVED' && worksheet.template ? 'SAVED' : status;
  for (const item of worksheet.items) item.status = worksheet.status;
  if (worksheet.status !== 'APPROVED') return;
  for (const item of worksheet.items) {
    item.booking = bookPayment(world, {
      from: item.source,
      to: item.destination,
      amount: item.amount,
      date: item.scheduledDate ?? bankDate(world.now()),
      name: findRecipient(world, item.destination)?.name,
      memo: item.memo,
    });
  }
}

export function cancelWorksheet(worksheet: BankWorksheet): void {
  worksheet.status = 'CANCELLED';
  for (const item of worksheet.items) {
    item.status = 'CANCELLED';
    if (item.booking?.status === 'SCHEDULED') item.booking.status = 'CANCELLED';
  }
}

import type { EBill, EBillDetail } from '../../webview/api/money-movement';
import type { World } from '../area';
import { bankDate } from '../dates';
import { profilePart } from '../session';
import { findRecipient } from './recipients';
import { workday } from './transferOptions';

const DAY = 86_400_000;

/** With what its detail tells besides. */
export type BankEbill = EBill & Omit<EBillDetail, 'detailUrl'>;

const seeds: [id: number, endpoint: number, amountDue: number, daysUntilDue: number, settled?: Partial<BankEbill>][] = [
  [501, 11, 10.1, -1],
  [502, 12, 20.2, 6],
  [503, 13, 0.1, 12],
  [504, 11, 10.1, -32, { status: 'PAID', paidAmount: 10.1, balance: 0 }],
  [505, 12, 20.2, -25, { status: 'FILED', filedReason: 'PHONE', filedNote: 'Paid with the old card' }],
  [506, 12, 20.2, -56, { status: 'PAYMENT_FAILED' }],
];

function seedEbills(world: World): BankEbill[] {
  const dateIn = (days: number) => bankDate(new Date(world.firstDay().getTime() + days * DAY));
  return seeds.flatMap(([id, endpoint, amountDue, days, settled]) => {
    const payee = findRecipient(world, `EXTERNAL:${endpoint}`);
    if (!payee) return [];
    return {
      id,
      status: 'UNPAID',
      billerName: payee.name,
      dueDate: dateIn(days),
      validProcessingDueDate: workday(dateIn(Math.max(days - 2, 0)), 0),
      amountDue,
      minimumAmountDue: amountDue,
      balance: amountDue,
      lastPaymentDate: endpoint === 11 ? workday(dateIn(-33), 0) : undefined,
      endpointProvider: { endpointId: payee.id, accountNumber: `*${payee.providers[0]?.accountNumber?.slice(-4)}` },
      ...settled,
    };
  });
}

/** The bills that payees have sent to the profile in use. */
export const ebillsOf = (world: World): BankEbill[] => profilePart(world, 'ebills', seedEbills);

export const findEbill = (world: World, id: unknown): BankEbill | undefined =>
  ebillsOf(world).find((ebill) => String(ebill.id) === String(id));

/** Who is deleted sends no bills here: what is still open has to be settled elsewhere. */
export function dropOpenEbills(world: World, endpointId: string): void {
  const ebills = ebillsOf(world);
  const isOpen = ({ status, endpointProvider }: BankEbill) => status === 'UNPAID' && endpointProvider?.endpointId === endpointId;
  ebills.splice(0, ebills.length, ...ebills.filter((ebill) => !isOpen(ebill)));
}

/** A payment that names a bill settles it. */
export function settleEbill(world: World, id: unknown): void {
  const ebill = id ? findEbill(world, id) : undefined;
  if (ebill?.status === 'UNPAID') ebill.status = 'SCHEDULED';
}

/** Once that payment is canceled, the bill waits to be paid again. */
export function releaseEbill(world: World, id: unknown): void {
  const ebill = id ? findEbill(world, id) : undefined;
  if (ebill?.status === 'SCHEDULED') ebill.status = 'UNPAID';
}

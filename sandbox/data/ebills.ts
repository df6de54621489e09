import type { EBill } from '../../webview/api/money-movement';
import type { World } from '../area';
import { bankDate } from '../dates';
import { profilePart } from '../session';
import { findRecipient } from './recipients';

const DAY = 86_400_000;

const seeds: [id: number, endpoint: number, amountDue: number, daysUntilDue: number][] = [
  [501, 11, 10.1, -1],
  [502, 12, 20.2, 6],
  [503, 13, 0.1, 12],
];

function seedEbills(world: World): EBill[] {
  const dateIn = (days: number) => bankDate(new Date(world.firstDay().getTime() + days * DAY));
  return seeds.flatMap(([id, endpoint, amountDue, days]) => {
    const payee = findRecipient(world, `EXTERNAL:${endpoint}`);
    if (!payee) return [];
    return {
      id,
      status: 'UNPAID',
      billerName: payee.name,
      dueDate: dateIn(days),
      validProcessingDueDate: dateIn(Math.max(days - 2, 0)),
      amountDue,
      minimumAmountDue: amountDue,
      balance: amountDue,
      endpointProvider: { endpointId: payee.id, accountNumber: `*${payee.providers[0]?.accountNumber?.slice(-4)}` },
    };
  });
}

/** The bills that payees have sent to the profile in use. */
export const ebillsOf = (world: World): EBill[] => profilePart(world, 'ebills', seedEbills);

export const findEbill = (world: World, id: unknown): EBill | undefined =>
  ebillsOf(world).find((ebill) => String(ebill.id) === String(id));

/** A payment that names a bill settles it. */
export function settleEbill(world: World, id: unknown): void {
  const ebill = id ? findEbill(world, id) : undefined;
  if (ebill?.status === 'UNPAID') ebill.status = 'SCHEDULED';
}

import type { World } from '../area';
import { bankDate } from '../dates';
import { currentCompany, profilePart } from '../session';
import { chargeFee } from './transactions';

/** An order not to pay one check, or a range of them. */
export interface StopPayment {
  confirmationNumber: string;
  accountId: string;
  originationDate: string;
  expirationDate: string;
  status: 'ACTIVE' | 'WAITING FOR APPROVAL' | 'CANCELLED';
  checkNumber?: string;
  amount?: number;
  checkNumberFrom?: string;
  checkNumberTo?: string;
  payee?: string;
  reason?: string;
  submitted?: { by: string; at?: string };
}

const DAY = 86_400_000;
const LASTS = 182;

/** An order lasts half a year. */
export const datesOf = (ordered: Date) => ({
  originationDate: bankDate(ordered),
  expirationDate: bankDate(new Date(ordered.getTime() + LASTS * DAY)),
});

function seed(world: World): StopPayment[] {
  const before = (days: number) => datesOf(new Date(world.firstDay().getTime() - days * DAY));
  if (currentCompany(world)?.firstAccount === 3001) {
    const check = { checkNumber: '2208', amount: 412.6, payee: 'Cobalt Refrigeration', reason: 'Lost' };
    const status = 'WAITING FOR APPROVAL';
    return [{ ...before(1), ...check, status, confirmationNumber: 'SP-100431', accountId: '3001', submitted: { by: 'Noor Haddad' } }];
  }
  return [
    {
      ...before(41),
      confirmationNumber: 'SP-100412',
      accountId: '1001',
      status: 'ACTIVE',
      checkNumber: '1031',
      amount: 85,
      payee: 'Bayside Lawn Care',
      reason: 'Service not provided',
    },
    {
      ...before(96),
      confirmationNumber: 'SP-100377',
      accountId: '1001',
      status: 'CANCELLED',
      checkNumberFrom: '1012',
      checkNumberTo: '1015',
      reason: 'Lost',
    },
  ];
}

const FEE = 30;

/** From now on the check isn't paid. Each order costs the same, for one check or several. */
export function startStopPayment(world: World, stop: StopPayment): void {
  const { accountId, checkNumber, checkNumberFrom, checkNumberTo } = stop;
  stop.status = 'ACTIVE';
  chargeFee(world, accountId, FEE, `Stop payment fee, ${checkNumber ? `check ${checkNumber}` : `checks ${checkNumberFrom} to ${checkNumberTo}`}`);
}

/** Those of all accounts of the profile, newest first. */
export const stopPaymentsOf = (world: World): StopPayment[] => profilePart(world, 'stop-payments', seed);

import type { ProviderOption, ServerSourceOption, Transfer } from '../../webview/api/money-movement';
import type { World } from '../area';
import { bankDate } from '../dates';
import { profilePart } from '../session';
import { accountAsRecipient, findRecipient, payingAccounts } from './recipients';

const DAY = 86_400_000;

const dateIn = (moment: Date, days: number) => bankDate(new Date(moment.getTime() + days * DAY));

function seedTransfers(world: World): Transfer[] {
  const payee = findRecipient(world, 'EXTERNAL:7');
  const account = payingAccounts(world)[0];
  if (!payee || !account) return [];
  const transfer = (id: number, days: number, amount: number, status: string): Transfer => ({
    id,
    status,
    amount,
    scheduledDate: dateIn(world.firstDay(), days),
    source: accountAsRecipient(world, account),
    destination: { id: payee.id, type: payee.type, name: payee.name },
  });
  return [transfer(1, 12, 84.1, 'PENDING'), transfer(2, -19, 91.35, 'PROCESSED'), transfer(3, -50, 88.2, 'PROCESSED')];
}

/** Scheduled and past, of the profile in use. */
export const transfersOf = (world: World): Transfer[] => profilePart(world, 'transfers', seedTransfers);

/** A payee can be paid faster, for a fee. */
function providerOptions(world: World, method: string): ProviderOption[] {
  const standard: ProviderOption = { id: 1, transferMethod: method, earliestScheduleDate: dateIn(world.now(), 1) };
  if (method !== 'BILL_PAY') return [standard];
  return [
    standard,
    {
      id: 2,
      transferMethod: method,
      earliestScheduleDate: dateIn(world.now(), 0),
      earliestDeliveryDate: dateIn(world.now(), 1),
      feeAmount: 14.95,
      secondaryAddressRequired: true,
    },
  ];
}

export const sourceOptions = (world: World, method: string): ServerSourceOption[] =>
  payingAccounts(world).map((account) => ({
    source: accountAsRecipient(world, account),
    providerOptions: providerOptions(world, method),
    links: {},
  }));

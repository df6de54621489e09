import type { AchWorksheetSummary } from '../../webview/api/money-movement';
import type { World } from '../area';
import { bankDate } from '../dates';
import { currentCompany, profilePart } from '../session';
import { accountAsRecipient, payingAccounts } from './recipients';
import { addDays, workday } from './transferOptions';

type Seed = [id: number, days: number | undefined, totalAmount: number, status: string, description: string, editable?: boolean];

const seeds: Seed[] = [
  [701, 7, 8420, 'PPD_WAITING', 'Wages'],
  [702, 4, 20.7, 'APPROVAL', 'Travel expenses'],
  [703, -23, 8420, 'COMPLETE', 'Wages'],
  [704, -54, 8310.5, 'COMPLETE', 'Wages'],
];

function seedWorksheets(world: World): AchWorksheetSummary[] {
  const [account] = payingAccounts(world);
  if (currentCompany(world)?.firstAccount !== 2001) return [];
  return seeds.map(([id, days, totalAmount, status, description, editable]) => ({
    id,
    status,
    description,
    totalAmount,
    editable,
    scheduledDate: days === undefined ? undefined : workday(addDays(bankDate(world.firstDay()), days), 0),
    source: account && { ...accountAsRecipient(world, account), balance: undefined },
  }));
}

/** Batches of payments to employees. */
export const worksheetsOf = (world: World): AchWorksheetSummary[] => profilePart(world, 'worksheets', seedWorksheets);

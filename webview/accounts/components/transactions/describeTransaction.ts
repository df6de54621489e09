import { displayApiDate, formatCurrency } from '@/ui-kit/format';
import { TransactionType } from '@/api/transactions';
import { categoryDisplayName } from '../../state/categories';
import { isCategorizationEnabled } from '../../state/isCategorizationEnabled';
import type { TransactionRecord } from '../../state/transactionRecords';
import { transactionDetailTexts } from '../../transactionTexts';

const ordinals = new Intl.PluralRules('en-US', { type: 'ordinal' });
const suffixes: Partial<Record<Intl.LDMLPluralRule, string>> = { one: 'st', two: 'nd', few: 'rd' };

/** "Jan 5th". */
function spokenDate(date: string | undefined): string {
  const [month, day] = displayApiDate(date, 'MMM D').split(' ');
  return day ? `${month} ${day}${suffixes[ordinals.select(Number(day))] ?? 'th'}` : '';
}

/** The texts of one row, for the eye and for the ear. */
export function describeTransaction(transaction: TransactionRecord, showBalance: boolean) {
  const { date, name, type, categories = [], checkNum, balance } = transaction;
  const texts = transactionDetailTexts.transactionItem;
  const amount = `${type === TransactionType.Debit ? '-' : ''}${formatCurrency(transaction.amount)}`;
  const category = isCategorizationEnabled() ? categories.map(categoryDisplayName).join(', ') : '';
  const shownBalance = showBalance && typeof balance === 'number' ? formatCurrency(balance) : '';
  const label = [
    spokenDate(date),
    name,
    category && texts.category({ category }),
    texts.amount({ amount }),
    checkNum && texts.checkNum({ checkNum }),
    shownBalance && texts.balance({ balance: shownBalance }),
  ];
  return { amount, category, balance: shownBalance, label: label.filter(Boolean).join(' ') };
}

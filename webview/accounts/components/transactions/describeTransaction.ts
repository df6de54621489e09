/*
 * Turns a transaction into the texts of its row: amount, categories and balance as shown, and one
 * label that says them in a sentence-like order. Parts that don't apply become empty strings,
 * which the row leaves out and the label filters away.
 */
import dayjs from 'dayjs';
import { displayApiDate, formatCurrency } from '@/ui-kit/format';
import { categoryDisplayName } from '../../state/categories';
import { isCategorizationEnabled } from '../../state/isCategorizationEnabled';
import { formatTransactionAmount, type TransactionRecord } from '../../state/transactionRecords';
import { transactionDetailTexts } from '../../transactionTexts';

/**
 * English ordinals by plural rule: 1 and 21 are "one", 22 is "two", but 11 is "other". That last
 * class has no entry among the suffixes and falls back to "th".
 */
const ordinals = new Intl.PluralRules('en-US', { type: 'ordinal' });
const suffixes: Partial<Record<Intl.LDMLPluralRule, string>> = { one: 'st', two: 'nd', few: 'rd' };

/** "Jan 5th", or with the year where it isn't this one: "Jan 5th, 2023". */
function spokenDate(date: string | undefined, withYear: boolean): string {
  const [month, day, year] = displayApiDate(date, 'MMM D YYYY').split(' ');
  // A text without a day can't be spoken as a date, and the empty result drops out of the label.
  if (!day) return '';
  const spoken = `${month} ${day}${suffixes[ordinals.select(Number(day))] ?? 'th'}`;
  return withYear && Number(year) !== dayjs().year() ? `${spoken}, ${year}` : spoken;
}

/** The texts of one row, for the eye and for the ear. */
export function describeTransaction(transaction: TransactionRecord, showBalance: boolean, showYear = false) {
  const { date, name, categories = [], checkNum, balance } = transaction;
  const texts = transactionDetailTexts.transactionItem;
  const amount = formatTransactionAmount(transaction);
  const category = isCategorizationEnabled() ? categories.map(categoryDisplayName).join(', ') : '';
  // Checks the type and not the truth of the value, so a balance of 0 is still shown.
  const shownBalance = showBalance && typeof balance === 'number' ? formatCurrency(balance) : '';
  const label = [
    spokenDate(date, showYear),
    name,
    category && texts.category({ category }),
    texts.amount({ amount }),
    checkNum && texts.checkNum({ checkNum }),
    shownBalance && texts.balance({ balance: shownBalance }),
  ];
  return { amount, category, balance: shownBalance, label: label.filter(Boolean).join(' ') };
}

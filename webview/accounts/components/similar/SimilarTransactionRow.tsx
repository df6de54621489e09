/*
 * Shows one similar transaction as a wide checkbox whose label holds its date, name, account,
 * categories and amount. It keeps no state: the parent says whether it is chosen and binds
 * onToggle to the right transaction.
 */
import { displayApiDate, shortMaskedNumber } from '@/ui-kit/format';
import { Checkbox } from '@/ui-kit/forms/Checkbox';
import { Text } from '@/ui-kit/text/Text';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';
import { categoryDisplayName } from '../../state/categories';
import { formatTransactionAmount, type TransactionRecord } from '../../state/transactionRecords';

interface SimilarTransactionRowProps {
  transaction: TransactionRecord;
  isChosen: boolean;
  onToggle(): void;
}

export function SimilarTransactionRow({ transaction, isChosen, onToggle }: SimilarTransactionRowProps) {
  // A record may come without categories; the empty list then gives an empty line instead of an
  // error in map.
  const { id, date, name, categories = [] } = transaction;
  const { accountNickname, accountName, accountNumber } = transaction;
  // The nickname goes before the account's name. Either part may be missing, so empty ones are
  // filtered out before the join, which leaves no stray space.
  const account = [accountNickname || accountName, accountNumber && `(${shortMaskedNumber(accountNumber)})`];
  return (
    <Checkbox
      wide
      id={`similar-${id}`}
      checked={isChosen}
      onChange={onToggle}
      inputProps={{ 'aria-label': name }}
      label={
        <span className="similar-transaction">
          <SecondaryText className="date">{displayApiDate(date, 'MMM D')}</SecondaryText>
          <span className="description">
            <Text weight="bold">{name}</Text>
            <SecondaryText className="account">{account.filter(Boolean).join(' ')}</SecondaryText>
            <SecondaryText>{categories.map(categoryDisplayName).join(', ')}</SecondaryText>
          </span>
          <Text weight="bold" className="amount">
            {formatTransactionAmount(transaction)}
          </Text>
        </span>
      }
    />
  );
}

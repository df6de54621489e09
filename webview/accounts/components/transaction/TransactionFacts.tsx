import { TransactionType } from '@/api/transactions';
import { isEnabled } from '@/core/settings';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { accountDisplayName, formatDisplayDate } from '@/ui-kit/format';
import { AccountSource, type Account } from '@/api/accounts';
import { cx, styleClass } from '@/ui-kit/style';
import type { TransactionRecord } from '../../state/transactionRecords';
import { transactionDetailTexts as texts, transactionListTexts } from '../../transactionTexts';
import { CheckImagesToggle } from './CheckImagesToggle';
import { LoanLineItems } from './LoanLineItems';
import { OriginationDetailsPanel } from './OriginationDetailsPanel';

// Two side by side, as long as their words have room.
const factClass = styleClass({ '&&': { flex: 'none', width: 'max(50%, min(100%, 8.5rem))', maxWidth: 'none' } });

interface TransactionFactsProps {
  transaction: TransactionRecord;
  account: Account;
}

/** What the customer can read and not change. */
export function TransactionFacts({ transaction, account }: TransactionFactsProps) {
  const { id, type, status, date, originalName, checkNum, lineItems, originationDetails, imagesExist } = transaction;
  const hasOriginalName = account.source !== AccountSource.Offline && isEnabled('transactions.cleansing.enabled');
  const facts = [
    {
      name: type === TransactionType.Debit ? texts.accountLabelFrom : texts.accountLabelTo,
      value: accountDisplayName(account),
    },
    { name: transactionListTexts.status[status === 'PENDING' ? 'pending' : 'posted'], value: formatDisplayDate(date) },
    hasOriginalName && { name: transactionListTexts.originalName, value: originalName, className: 'original-name' },
    checkNum && { name: texts.checkNum, value: checkNum },
  ];
  return (
    <>
      <div className="row">
        {facts.map(
          (fact) =>
            fact && (
              <div key={fact.name} className={cx('col-6', factClass)}>
                <AttributeValue multiline {...fact} />
              </div>
            ),
        )}
      </div>
      {lineItems && <LoanLineItems lineItems={lineItems} />}
      {originationDetails && <OriginationDetailsPanel details={originationDetails} />}
      {imagesExist && <CheckImagesToggle accountId={account.id} transactionId={id!} />}
    </>
  );
}

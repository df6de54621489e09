/*
 * Lists the read-only facts of a transaction in a card: the account, the date and, where they
 * apply, the original name and check number. Facts passed in as children follow, then loan items,
 * origination details and check images, each only if the transaction has them.
 */
import type { ReactNode } from 'react';
import { TransactionType } from '@/api/transactions';
import { isEnabled } from '@/core/settings';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { accountDisplayName, formatDisplayDate } from '@/ui-kit/format';
import { AccountSource, type Account } from '@/api/accounts';
import { Card } from '@/ui-kit/layout/Card';
import type { TransactionRecord } from '../../state/transactionRecords';
import { transactionDetailTexts as texts, transactionListTexts } from '../../transactionTexts';
import { CheckImagesToggle } from './CheckImagesToggle';
import { LoanLineItems } from './LoanLineItems';
import { OriginationDetailsPanel } from './OriginationDetailsPanel';

interface TransactionFactsProps {
  transaction: TransactionRecord;
  account: Account;
  /** Further facts: what the bank lets nobody change. */
  children?: ReactNode;
}

/** What the customer can read and not change. */
export function TransactionFacts({ transaction, account, children }: TransactionFactsProps) {
  const { id, type, status, date, originalName, checkNum, lineItems, originationDetails, imagesExist } = transaction;
  // Offline accounts never show an original name, whatever the setting says.
  const hasOriginalName = account.source !== AccountSource.Offline && isEnabled('transactions.cleansing.enabled');
  // Entries that don't apply are falsy and skipped when drawn. Any type but Debit gets the "to"
  // label, and any status but PENDING, even a missing one, counts as posted.
  const facts = [
    {
      name: type === TransactionType.Debit ? texts.accountLabelFrom : texts.accountLabelTo,
      value: accountDisplayName(account),
    },
    { name: transactionListTexts.status[status === 'PENDING' ? 'pending' : 'posted'], value: formatDisplayDate(date) },
    hasOriginalName && { name: transactionListTexts.originalName, value: originalName, className: 'original-name' },
    checkNum && { name: texts.checkNum, value: checkNum },
  ];
  // The name of a fact is also its key, so no two facts may share a label.
  return (
    <Card className="mb-4" contentClass="py-2">
      {facts.map((fact) => fact && <AttributeValue key={fact.name} {...fact} />)}
      {children}
      {lineItems && <LoanLineItems lineItems={lineItems} />}
      {originationDetails && <OriginationDetailsPanel details={originationDetails} />}
      {imagesExist && <CheckImagesToggle accountId={account.id} transactionId={id!} />}
    </Card>
  );
}

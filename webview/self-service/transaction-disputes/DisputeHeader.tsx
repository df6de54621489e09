/*
 * Draws the title of a dispute step and, below it, the name, amount, account and date of the
 * transaction. Steps that have no transaction to show, such as the notice, pass the title alone.
 */
import type { Account } from '@/api/accounts';
import { hiddenFromSight, mediaQueries } from '@/core/theme';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { accountLabel, formatDisplayDate, formatCurrency } from '@/ui-kit/format';
import { Divider } from '@/ui-kit/layout/Divider';
import { cx, styleClass } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import type { DisputedTransaction } from './disputeRequests';
import { disputeTexts as texts } from './disputeTexts';

/**
 * The type does not enforce that account and transaction come together. If one of them is missing,
 * the whole detail block is left out, the divider included, rather than shown in part.
 */
interface DisputeHeaderProps {
  title: string;
  /** Both, or neither. */
  account?: Account;
  transaction?: DisputedTransaction;
}

/** On phones the header of the wizard says enough. */
const heading = styleClass({ [mediaQueries.md.max]: hiddenFromSight });

/** What the step is about, and which transaction. */
export function DisputeHeader({ title, account, transaction }: DisputeHeaderProps) {
  // The fixed class name stands next to the generated one, which only hides the heading on small
  // screens and leaves the transaction details in view.
  return (
    <>
      <Heading tag="h1" size="h2" mb={3} className={cx('transaction-dispute-title', heading)}>
        {title}
      </Heading>
      {account && transaction && (
        <div className="transaction-dispute-header-detail">
          <AttributeValue name={texts.transactionName} value={transaction.name} />
          <AttributeValue name={texts.transactionAmount} value={formatCurrency(transaction.amount)} />
          <AttributeValue name={texts.account} value={accountLabel(account)} />
          <AttributeValue name={texts.transactionDate} value={formatDisplayDate(transaction.date)} />
          <Divider my={2} />
        </div>
      )}
    </>
  );
}

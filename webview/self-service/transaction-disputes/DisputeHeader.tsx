import type { Account } from '@/api/accounts';
import { hiddenFromSight, hideBelowMdClass, mediaQueries } from '@/core/theme';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { accountLabel, formatDisplayDate, formatCurrency } from '@/ui-kit/format';
import { Divider } from '@/ui-kit/layout/Divider';
import { cx, makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import type { DisputedTransaction } from './disputeRequests';
import { disputeTexts as texts } from './disputeTexts';

interface DisputeHeaderProps {
  title: string;
  /** Both, or neither. */
  account?: Account;
  transaction?: DisputedTransaction;
}

const useStyles = makeStyles(({ spacing }) => ({
  // On phones the header of the wizard says enough.
  title: { [mediaQueries.md.max]: hiddenFromSight },
  facts: {
    'display': 'grid',
    'gridTemplateColumns': 'minmax(0, 1fr) auto',
    'columnGap': spacing(4),
    '& .attribute-value': { padding: spacing(1, 0) },
    '& .end': { textAlign: 'right' },
    [mediaQueries.md.max]: { 'gridTemplateColumns': 'minmax(0, 1fr)', '& .end': { textAlign: 'left' } },
  },
}));

/** What the step is about, and which transaction. */
export function DisputeHeader({ title, account, transaction }: DisputeHeaderProps) {
  const classes = useStyles();
  return (
    <>
      <Heading tag="h1" size="h2" mb={3} className={cx('transaction-dispute-title', classes.title)}>
        {title}
      </Heading>
      {account && transaction && (
        <div className="transaction-dispute-header-detail">
          <Divider my={2} className={hideBelowMdClass} />
          <div className={classes.facts}>
            <AttributeValue name={texts.transactionName} value={transaction.name} />
            <AttributeValue name={texts.transactionAmount} value={formatCurrency(transaction.amount)} className="end" />
            <AttributeValue name={texts.account} value={accountLabel(account)} />
            <AttributeValue name={texts.transactionDate} value={formatDisplayDate(transaction.date)} className="end" />
          </div>
          <Divider my={2} />
        </div>
      )}
    </>
  );
}

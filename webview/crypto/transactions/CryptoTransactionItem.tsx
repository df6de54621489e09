/*
 * Renders one trade as a list row that opens its receipt when pressed. The row takes its sign,
 * label and marks from the trade's type and status, and the drawer gets the same status and the
 * receipt link. The open state is the row's own, so each row has its own drawer, rendered only for
 * a trade with a `transferId`. From the drawer the customer can go on to the trade tab, which the
 * parent switches to through `onTabChange`.
 */
import { useState } from 'react';
import { CryptoOrderType, CryptoTransactionStatus, type CryptoTransaction } from '@/api/crypto';
import { formatCurrency } from '@/ui-kit/format';
import { pressable } from '@/ui-kit/layout/pressable';
import { Tag } from '@/ui-kit/layout/Tag';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { CryptoDateFormat, formatMoment } from '../cryptoDates';
import { cryptoText } from '../cryptoText';
import { formatCoins } from '../formatCoins';
import { CryptoTab } from '../trade/CryptoTab';
import { CryptoReceiptDrawer } from './CryptoReceiptDrawer';

interface CryptoTransactionItemProps {
  transaction: CryptoTransaction;
  onTabChange: (tab: CryptoTab) => void;
}

const useStyles = makeStyles(({ palette }) => ({
  item: {
    'padding': '0.75rem 1rem',
    'cursor': 'pointer',
    'outlineOffset': -3,
    '&:hover': { backgroundColor: palette.grey.light },
  },
  border: { '&:not(:last-child)': { borderBottom: `1px solid ${palette.grey.light}` } },
  line: { display: 'flex', flexWrap: 'wrap', justifyContent: 'space-between', gap: '0 1rem' },
  struck: { textDecoration: 'line-through' },
}));

export function CryptoTransactionItem({ transaction, onTabChange }: CryptoTransactionItemProps) {
  const classes = useStyles();
  const [isOpen, setOpen] = useState(false);
  const { transferId, status, type, transactionDate, physicalCurrency, cryptoCurrency, links } = transaction;
  // Whatever is not `Buy` gets the label of a sale and a minus sign.
  const isPurchase = type === CryptoOrderType.Buy;
  // Sales carry no tag, whatever their status. A voided sale still shows by its struck amounts,
  // since `voided` doesn't look at the type.
  const isMarked = status && type !== CryptoOrderType.Sell && status !== CryptoTransactionStatus.Posted;
  // Either props or `false`, and spreading `false` adds nothing. It is spread after `color`, so
  // that `error.main` replaces the `grey.dark` of the coin amount.
  const voided = status === CryptoTransactionStatus.Voided && { color: 'error.main', className: classes.struck };
  return (
    <li className={classes.border}>
      <div role="button" tabIndex={0} className={classes.item} {...pressable(() => setOpen(true))}>
        <div className={classes.line}>
          <Text weight="bold">{cryptoText(isPurchase ? 'transactionBuyLabel' : 'transactionSellLabel')}</Text>
          <Text weight="bold" {...voided}>
            {`${isPurchase ? '+' : '-'} ${formatCurrency(physicalCurrency.amount)}`}
          </Text>
        </div>
        <div className={classes.line}>
          <Text size="sm" color="grey.dark">
            {formatMoment(transactionDate, CryptoDateFormat.DateTimeZoneComma)}
          </Text>
          <Text size="sm" color="grey.dark" {...voided}>
            {formatCoins(cryptoCurrency)}
          </Text>
        </div>
        {isMarked && (
          <div className="text-right mt-1">
            <Tag>{status}</Tag>
          </div>
        )}
      </div>
      {transferId && (
        <CryptoReceiptDrawer
          isOpen={isOpen}
          onClose={() => setOpen(false)}
          receiptLink={links?.receipt}
          status={status}
          onConfirm={() => {
            setOpen(false);
            onTabChange(CryptoTab.Trade);
          }}
        />
      )}
    </li>
  );
}

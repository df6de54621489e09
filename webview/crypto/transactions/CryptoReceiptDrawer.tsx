/*
 * Shows the receipt of one trade in a drawer, with actions below it. The drawer holds the receipt
 * and passes it to the content, which asks for it by `receiptLink` when there is none yet and
 * hands the answer back up. Until then placeholders stand in its place, or a failure text with a
 * retry. The trade's status decides on the wording of the heading and on whether card and actions
 * treat the trade as complete.
 */
import { Receipt } from 'lucide-react';
import { useState } from 'react';
import { CryptoOrderType, CryptoTransactionStatus, type CryptoLink, type CryptoReceipt } from '@/api/crypto';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { Tag } from '@/ui-kit/layout/Tag';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { styleClass } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { fetchCryptoReceipt } from '../cryptoRequests';
import { cryptoColumn } from '../cryptoStyles';
import { cryptoText } from '../cryptoText';
import { CryptoReceiptCard } from '../trade/CryptoReceiptCard';
import { ReceiptActions } from '../trade/ReceiptActions';

interface CryptoReceiptDrawerProps {
  isOpen: boolean;
  onClose: () => void;
  onConfirm: () => void;
  receiptLink?: CryptoLink;
  status?: CryptoTransactionStatus;
}

/**
 * Widths of a label and its value, one pair for each placeholder row. The pair is also the row's
 * React key, so none may occur twice: 55 stands there two times, but once with 130 and once with
 * 110.
 */
const rows = [[70, 130], [55, 130], [110, 80], [130, 110], [55, 110], [60, 110], [80, 160], [60, 130], [100, 140], [60, 80]];

const row = styleClass({ display: 'flex', justifyContent: 'space-between' });

function CryptoReceiptCardLoader() {
  return (
    <Card aria-busy>
      <div className={row}>
        <ContentLoader width={120} />
        <div>
          {[70, 105, 115, 90].map((width) => (
            <ContentLoader key={width} width={width} align="right" />
          ))}
        </div>
      </div>
      {rows.map(([label, value]) => (
        <div key={`${label} ${value}`}>
          <Divider my={2} />
          <div className={row}>
            <ContentLoader width={label} />
            <ContentLoader width={value} align="right" />
          </div>
        </div>
      ))}
    </Card>
  );
}

interface ReceiptContentProps extends Pick<CryptoReceiptDrawerProps, 'receiptLink'> {
  /** Of a trade that is pending or voided. */
  openStatus?: CryptoTransactionStatus;
  receipt?: CryptoReceipt;
  onLoad: (receipt?: CryptoReceipt) => void;
}

function ReceiptContent({ receipt, onLoad, receiptLink, openStatus }: ReceiptContentProps) {
  // A receipt that is already held is the result itself, so content that mounts anew sends no
  // second request. Without a link the result is undefined, which ends in the failure text below.
  const [, { isLoading }, reload] = useAsync(async () => receipt ?? (receiptLink && fetchCryptoReceipt(receiptLink)), [], onLoad);
  if (receipt) {
    const isPurchase = receipt.type === CryptoOrderType.Buy;
    // A posted purchase reads `drawerReceiptBuySubtitle`; a voided one reads
    // `transactionBuyLabel`, followed by its status in a tag.
    const made = isPurchase ? 'drawerReceiptBuySubtitle' : 'drawerReceiptSellSubtitle';
    const name = isPurchase ? 'transactionBuyLabel' : 'transactionSellLabel';
    return (
      <>
        <Heading size="h3" mb={3} className="text-center">
          {cryptoText(openStatus ? name : made)} {openStatus && <Tag>{openStatus}</Tag>}
        </Heading>
        <CryptoReceiptCard receipt={receipt} isComplete={!openStatus} />
      </>
    );
  }
  // Stands after the check for a receipt, so that one already held shows even while `isLoading` is
  // true.
  if (!isLoading) return <LoadFailure text={cryptoText('drawerReceiptFailed')} onRetry={reload} />;
  return (
    <>
      <ContentLoader width={120} align="center" />
      <CryptoReceiptCardLoader />
    </>
  );
}

/** The receipt of one trade, read when it is first opened. */
export function CryptoReceiptDrawer({ isOpen, onClose, onConfirm, receiptLink, status }: CryptoReceiptDrawerProps) {
  const [receipt, setReceipt] = useState<CryptoReceipt>();
  // A missing status counts as complete, just like `Posted`: both leave `openStatus` undefined.
  const openStatus = status === CryptoTransactionStatus.Posted ? undefined : status;
  return (
    <Drawer isOpen={isOpen} onClose={onClose} className="crypto-receipt-drawer">
      <DrawerHeader title={cryptoText('drawerReceiptTitle')} icon={<Receipt aria-hidden />} />
      <DrawerContent>
        <div className={cryptoColumn}>
          <ReceiptContent {...{ receipt, receiptLink, openStatus }} onLoad={setReceipt} />
          <ReceiptActions onTradeMore={onConfirm} isComplete={!openStatus} />
        </div>
      </DrawerContent>
    </Drawer>
  );
}

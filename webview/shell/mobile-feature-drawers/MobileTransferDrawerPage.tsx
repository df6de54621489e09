import { TransferDrawer, TransferType } from '@/money-movement/public';

/** A new transfer, alone on the page: the native app closes it. */
export default function MobileTransferDrawerPage() {
  return <TransferDrawer type={TransferType.Transfer} allowClose={false} done={() => undefined} />;
}

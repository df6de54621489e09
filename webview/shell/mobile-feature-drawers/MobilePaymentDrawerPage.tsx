import { TransferDrawer, TransferType } from '@/money-movement/public';

/** A new payment, alone on the page: the native app closes it. */
export default function MobilePaymentDrawerPage() {
  return <TransferDrawer type={TransferType.Payment} allowClose={false} done={() => undefined} />;
}

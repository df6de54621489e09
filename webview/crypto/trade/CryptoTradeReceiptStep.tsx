/*
 * Shows the receipt that the review left in the wizard's data, with the actions below it.
 */
import { useWizard } from '@/ui-kit/flows/useWizard';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { cryptoColumn } from '../cryptoStyles';
import { CryptoReceiptCard } from './CryptoReceiptCard';
import { ReceiptActions } from './ReceiptActions';
import type { TradeData } from './tradeWizard';

export function CryptoTradeReceiptStep(_props: { id: string }) {
  const { data, done } = useWizard<TradeData>();
  // Without a receipt there is nothing to show.
  if (!data?.orderReceiptData) return null;
  // On this step done closes the drawer, so "trade more" leads back to the tab behind it.
  return (
    <AutoFocusElement className={cryptoColumn}>
      <CryptoReceiptCard receipt={data.orderReceiptData} />
      <ReceiptActions onTradeMore={() => done()} />
    </AutoFocusElement>
  );
}

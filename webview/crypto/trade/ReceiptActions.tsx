import { useHistory } from '@/core/router';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { CryptoDisclosure } from '../CryptoDisclosure';
import { CryptoDisclosureType } from '../cryptoLinks';
import { cryptoText } from '../cryptoText';

/** What one may do after reading a receipt. */
export function ReceiptActions({ onTradeMore, isComplete = true }: { onTradeMore: () => void; isComplete?: boolean }) {
  const history = useHistory();
  return (
    <>
      <FormActions
        cancelLabel={cryptoText('drawerTradeReceiptDoneTradingButton')}
        onCancel={() => history.push('/accounts')}
        submitLabel={cryptoText('drawerTradeReceiptTradeMoreButton')}
        onSubmit={onTradeMore}
      />
      {/* It tells what a completed trade means for the customer's taxes. */}
      {isComplete && <CryptoDisclosure type={CryptoDisclosureType.TradeReceiptInfo} mt={3} color="grey.dark" />}
    </>
  );
}

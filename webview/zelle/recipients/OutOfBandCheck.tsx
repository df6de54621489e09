import { OutOfBandVerification } from '@/money-movement/public';
import { Suspense } from 'react';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';

interface OutOfBandCheckProps {
  recipientName: string;
  isModalView?: boolean;
  /** The code was right. */
  onDone: () => void;
  onCancel?: () => void;
}

/** Has the customer type a code that the bank sends, before somebody new can be paid. */
export function OutOfBandCheck(props: OutOfBandCheckProps) {
  return (
    <Suspense fallback={<ListPlaceholder />}>
      <OutOfBandVerification {...props} feature="moneyMovement.recipient.p2p" verificationType="ZELLE_RECIPIENT">
        {/* Until what was guarded is done. */}
        <ListPlaceholder />
      </OutOfBandVerification>
    </Suspense>
  );
}

/*
 * Puts a toggle above the cheque images and mounts them only while it is open. A transaction whose
 * images nobody opens therefore doesn't ask for them.
 */
import { Image, ImageOff } from 'lucide-react';
import { useState } from 'react';
import { Icon } from '@/ui-kit/icons/Icon';
import type { AccountId } from '../../state/accountRequests';
import type { TransactionId } from '../../state/transactionRequests';
import { transactionDetailTexts } from '../../transactionTexts';
import { CheckImages } from './CheckImages';
import { DetailToggle } from './DetailToggle';

export function CheckImagesToggle(ids: { accountId: AccountId; transactionId: TransactionId }) {
  // Closing unmounts CheckImages and with it the place in the list, so opening again begins at the
  // first image.
  const [isOpen, setOpen] = useState(false);
  return (
    <div className="view-transaction-toggle-images">
      <DetailToggle className="view-images-btn" isOpen={isOpen} onToggle={() => setOpen(!isOpen)}>
        <Icon icon={isOpen ? ImageOff : Image} /> {isOpen ? transactionDetailTexts.hideImages : transactionDetailTexts.viewImages}
      </DetailToggle>
      {isOpen && (
        <div className="view-transaction-images">
          <CheckImages {...ids} />
        </div>
      )}
    </div>
  );
}

/*
 * Shows a batch for a last look and hands it on for payment. The worksheet in the order's draft
 * decides which terms apply, what the confirm button says and what the body lists, so all three
 * speak of the same batch. On confirming, that same order goes to the caller.
 */
import { useLegalTerms } from '@/consent/public';
import { useOrder, type Order } from '@/core/orders';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import type { WorksheetReview } from '../pay/payWorksheet';
import { isUpdatedInPlace } from '../pay/submitWorksheet';
import { getWorksheetDisclosures, WorksheetReviewBody } from './WorksheetReviewBody';

const texts = payMultipleL10n.pay;

interface ReviewDialogProps {
  review: WorksheetReview;
  isPaying: boolean;
  /**
   * The terms arrive as a function and not as a result: the receiver has to call it and wait for
   * its boolean to know whether they were accepted.
   */
  onConfirm(order: Order<WorksheetReview>, acceptTerms: () => Promise<boolean>): Promise<unknown>;
  onClose(): void;
}

/** While the batch is on its way the dialog stays. */
export function ReviewDialog({ review, isPaying, onConfirm, onClose }: ReviewDialogProps) {
  const order = useOrder(review, review);
  const terms = useLegalTerms(getWorksheetDisclosures(order.draft.worksheet));
  return (
    <ConfirmModal
      isOpen
      size="lg"
      className="worksheet-review"
      title={texts.reviewTitle}
      describedBy="worksheet-review-total worksheet-review-items"
      allowClose={!isPaying}
      confirmText={isUpdatedInPlace(order.draft.worksheet) ? texts.changeBtn : texts.confirmBtn}
      confirmDisabled={!terms.isReadable}
      cancelText={texts.cancelBtn}
      onConfirm={() => onConfirm(order, terms.acceptFirst)}
      onClose={onClose}
    >
      <WorksheetReviewBody review={order.draft} terms={terms} />
    </ConfirmModal>
  );
}

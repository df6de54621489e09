import { useLegalTerms } from '@/profile/public';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { getWorksheetDisclosures, WorksheetReviewBody, type WorksheetReview } from './WorksheetReviewBody';

const texts = payMultipleL10n.pay;

interface ReviewDialogProps extends WorksheetReview {
  isPaying: boolean;
  onConfirm(acceptTerms: () => Promise<boolean>): Promise<unknown>;
  onClose(): void;
}

/** While the batch is on its way the dialog stays. */
export function ReviewDialog({ isPaying, onConfirm, onClose, ...review }: ReviewDialogProps) {
  const terms = useLegalTerms(getWorksheetDisclosures(review.worksheet));
  return (
    <ConfirmModal
      isOpen
      size="lg"
      className="worksheet-review"
      title={texts.reviewTitle}
      describedBy="worksheet-review-total worksheet-review-items"
      allowClose={!isPaying}
      confirmText={texts.confirmBtn}
      confirmDisabled={!terms.disclosures}
      cancelText={texts.cancelBtn}
      onConfirm={() => onConfirm(terms.acceptFirst)}
      onClose={onClose}
    >
      <WorksheetReviewBody {...review} terms={terms} />
    </ConfirmModal>
  );
}

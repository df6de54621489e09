/*
 * Offers in a modal to look at similar transactions, worded for a new name or for a new category.
 * It holds no state: the parent decides when it is open and what follows from the answer.
 */
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { similarTransactionsTexts } from '../../transactionTexts';

interface SimilarTransactionsOfferProps {
  isOpen: boolean;
  /**
   * True picks the wording for a rename, false the one for a changed category.
   */
  isRenameOffer: boolean;
  matchCount: number;
  onView(): void;
  /**
   * Runs on cancelling and on closing alike, so either counts as a refusal.
   */
  onIgnore(): void;
}

export function SimilarTransactionsOffer(props: SimilarTransactionsOfferProps) {
  const { isOpen, isRenameOffer, matchCount, onView, onIgnore } = props;
  const { alertTitle, alertSummary, alertRename, alertRecategorize, viewSimilar, ignore } = similarTransactionsTexts;
  return (
    <ConfirmModal
      isOpen={isOpen}
      allowClose={false}
      title={alertTitle}
      text={alertSummary({ matchCount, count: matchCount, message: isRenameOffer ? alertRename : alertRecategorize })}
      confirmText={viewSimilar}
      cancelText={ignore}
      onConfirm={onView}
      onCancel={onIgnore}
      onClose={onIgnore}
    />
  );
}

/*
 * Shows the buttons below the category rows: one to make a new category, one to split the
 * transaction further. The limits are worked out by the parent; here they only decide how the
 * split button looks and whether it can be pressed.
 */
import { Plus, Split } from 'lucide-react';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { Icon } from '@/ui-kit/icons/Icon';
import { categoryTexts, transactionDetailTexts } from '../../transactionTexts';

interface SplitActionsProps {
  /**
   * False disables splitting just as a reached maximum does, but only the maximum adds a title
   * that gives the reason.
   */
  allowSplit: boolean;
  /** The transaction has as many parts as it can have. */
  maxSplits: boolean;
  onSplitClick(): void;
  onAddClick(): void;
}

export const SplitActions = ({ allowSplit, maxSplits, onSplitClick, onAddClick }: SplitActionsProps) => (
  <div className="split-actions">
    <TextButton color="callToAction" className="add-category-btn" onClick={onAddClick}>
      <Icon icon={Plus} /> {categoryTexts.add}
    </TextButton>
    <TextButton
      color="callToAction"
      className="split-category-btn"
      disabled={!allowSplit || maxSplits}
      title={maxSplits ? transactionDetailTexts.validation.split.maxReached : undefined}
      onClick={onSplitClick}
    >
      <Icon icon={Split} /> {transactionDetailTexts.splitCategoryBtn}
    </TextButton>
  </div>
);

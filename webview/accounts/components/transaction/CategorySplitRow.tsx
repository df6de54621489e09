/*
 * Lays out one category with its amount, bound to the form by paths below name, such as
 * categories.1.id and categories.1.amount. A removable row has a money field and a remove button;
 * any other shows BaseSplitAmount in place of the field. Choices, focus and the settling of
 * amounts are up to the parent, which hears of changes through the callbacks.
 */
import { X } from 'lucide-react';
import { onEnterKey } from '@/core/browser';
import { IconButton } from '@/ui-kit/buttons/IconButton';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { Icon } from '@/ui-kit/icons/Icon';
import type { Category } from '../../state/categories';
import { addTransactionTexts, transactionDetailTexts } from '../../transactionTexts';
import { BaseSplitAmount } from './BaseSplitAmount';

interface CategorySplitRowProps {
  /** Path of the row in the form. */
  name: string;
  /** Tells the parts of a split transaction from each other, for those who hear them. */
  title?: string;
  /** The categories that no other row has. */
  categories: Category[];
  autoFocus: boolean;
  /**
   * Decides about the remove button and the money field together. The list passes false for its
   * first row.
   */
  allowRemove: boolean;
  onRemove(): void;
  /**
   * May be called without a category, so the handler has to cope with null and undefined.
   */
  onCategorySelect(category: Category | null | undefined): void;
  /** The typed amount is complete. */
  onAmountBlur(): void;
}

/**
 * Without a title, as in a transaction that isn't split, the row gets neither a role nor a label.
 * Enter and leaving the field both report the amount, so onAmountBlur must bear being called twice
 * for the same one.
 */
export function CategorySplitRow({
  name,
  title,
  categories,
  autoFocus,
  allowRemove,
  onRemove,
  onCategorySelect,
  onAmountBlur,
}: CategorySplitRowProps) {
  const category = transactionDetailTexts.categoryPlaceholder;
  return (
    <div role={title && 'group'} aria-label={title} className="transaction-detail-categories">
      <div className="select-new-category">
        <SelectField<Category>
          name={`${name}.id`}
          label={category}
          placeholder={category}
          required
          options={categories}
          fieldValue="id"
          optionLabel="name"
          groupBy="group"
          autoFocus={autoFocus}
          onChange={onCategorySelect}
        />
      </div>
      {allowRemove ? (
        <MoneyField
          name={`${name}.amount`}
          label={addTransactionTexts.amount}
          required
          autoComplete="off"
          onBlur={onAmountBlur}
          // Enter saves without leaving the field.
          onKeyDown={(event) => onEnterKey(event, onAmountBlur)}
        />
      ) : (
        <BaseSplitAmount name={name} />
      )}
      {allowRemove && (
        <IconButton text className="remove-split-btn" aria-label={transactionDetailTexts.splitCategoryCloseBtn} onClick={onRemove}>
          <Icon icon={X} />
        </IconButton>
      )}
    </div>
  );
}

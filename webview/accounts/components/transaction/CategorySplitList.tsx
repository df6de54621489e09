/*
 * Renders the categories of one transaction as rows and turns splitting, removing and settling
 * into writes to the surrounding form. The rows come in as a prop and go out through setValues, so
 * the form owns the list and only little state is kept here. The new amounts are worked out by the
 * helpers of splitAmounts, and their result replaces the whole list. The buttons below the rows
 * are left out while a new category is being made.
 */
import { useMemo, useState } from 'react';
import { boxCorner, buttonOutset, mediaQueries } from '@/core/theme';
import { sameId } from '@/ui-kit/forms/sameId';
import { cx, styleClass } from '@/ui-kit/style';
import { markChildCategories, sortCategories, type Category } from '../../state/categories';
import { CategorySplitRow } from './CategorySplitRow';
import { addRow, isCutDown, MAX_ROWS, removeRow, settleSplit, type CategoryRow } from './splitAmounts';
import { SplitActions } from './SplitActions';

interface CategorySplitListProps {
  splitCategories: CategoryRow[];
  allowSplit: boolean;
  /** Sets one field of the form by its path. */
  setValues(path: string, value: unknown): void;
  /** A typed amount was too large and has been changed. */
  onCutDown(): void;
  /** The amount of the transaction. */
  maxAmount: number;
  showCreateCategory: boolean;
  onClickCreateCategory(): void;
  selectableCategories: Category[];
}

/**
 * From the md width on, a row has three columns: category, amount and remove button. Below it
 * there are two, and the category takes a line of its own. The border appears only with more than
 * one row, through the is-split class.
 */
const listClass = styleClass({
  '& .transaction-detail-categories': {
    display: 'grid',
    gridTemplateColumns: 'minmax(0, 1fr) 2.75rem',
    columnGap: '1rem',
    alignItems: 'start',
    marginBottom: '0.5rem',
    [mediaQueries.md.min]: { gridTemplateColumns: 'minmax(0, 3fr) minmax(0, 2fr) 2.75rem' },
  },
  [mediaQueries.md.max]: { '& .select-new-category': { gridColumn: '1 / -1' } },
  // A category and its amount belong together.
  '&.is-split .transaction-detail-categories': {
    marginBottom: '0.75rem',
    padding: '0.75rem 0.75rem 0',
    border: '1px solid rgba(0, 0, 0, 0.2)',
    borderRadius: boxCorner,
  },
  '& .remove-split-btn': { marginTop: '1.5rem' },
  '& .base-split-amount': { padding: '0.5rem 0', fontWeight: 'bold' },
  '& .split-actions': { display: 'flex', flexWrap: 'wrap', gap: '0.5rem', marginLeft: buttonOutset },
});

/** The categories of a transaction, and how its amount is shared among them. */
export function CategorySplitList({
  splitCategories: rows,
  allowSplit,
  setValues,
  onCutDown,
  maxAmount,
  showCreateCategory,
  onClickCreateCategory,
  selectableCategories,
}: CategorySplitListProps) {
  // Holds the rows as they were on mount; later changes of the form don't reach it. choicesFor
  // looks here for a saved category that the selectable ones lack.
  const [savedRows] = useState(rows);
  // False at first, so that opening a transaction that is split already doesn't pull the focus
  // into its last row.
  const [focusesNewRow, setFocusesNewRow] = useState(false);
  const sorted = useMemo(() => sortCategories(markChildCategories(selectableCategories)), [selectableCategories]);
  // Replaces the whole list: next must hold each row that is to stay.
  const setRows = (next: CategoryRow[]) => setValues('categories', next);

  // Leaves out what the other rows have chosen, but keeps the row's own choice. With categories 1,
  // 2 and 3, and rows holding 1 and 3, the first row is offered 1 and 2, the second 2 and 3.
  const choicesFor = (index: number) => {
    const choices = sorted.filter((category) => !rows.some(({ id }, other) => other !== index && sameId(id, category.id)));
    // The bank may have filed it under a category that it offers nobody.
    const own = savedRows.find(({ id }) => id && sameId(id, rows[index]?.id));
    // The saved row itself serves as the option, put first, and only while the row still holds
    // that id.
    return own && !choices.some(({ id }) => sameId(id, own.id)) ? [own as Category, ...choices] : choices;
  };

  const split = () => {
    setFocusesNewRow(true);
    setRows(addRow(rows));
  };

  // Settles the whole list, since a change of one amount shifts another. Of 100, a second part
  // typed as 165 becomes 99.99 and leaves 0.01 to the first.
  const settle = (index: number) => {
    const settled = settleSplit(rows, index, maxAmount);
    setRows(settled);
    // rows still has the typed amount here, as setRows doesn't change this render's list; that
    // makes the comparison possible.
    if (isCutDown(rows[index], settled[index])) onCutDown();
  };

  return (
    <div className={cx('transaction-split-list', rows.length > 1 && 'is-split', listClass)}>
      {rows.map((row, index) => (
        <CategorySplitRow
          // Rows have no identity of their own, and only the last place is ever added.
          key={index}
          name={`categories.${index}`}
          title={rows.length > 1 ? row.name : undefined}
          categories={choicesFor(index)}
          autoFocus={focusesNewRow && index > 0 && index === rows.length - 1}
          allowRemove={index > 0}
          onRemove={() => setRows(removeRow(rows, index, maxAmount))}
          onCategorySelect={(category) => {
            // The row binds its select to the id, so the name has to be written beside it, or the
            // row's title would still name the former category. Without a category the name stays
            // as it is.
            if (category) setValues(`categories.${index}.name`, category.name);
          }}
          onAmountBlur={() => settle(index)}
        />
      ))}
      {!showCreateCategory && (
        <SplitActions
          allowSplit={allowSplit}
          maxSplits={rows.length >= MAX_ROWS}
          onSplitClick={split}
          onAddClick={onClickCreateCategory}
        />
      )}
    </div>
  );
}

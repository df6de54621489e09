/*
 * Shows a parent category and, below it, the customer's subcategories, each on a row with its
 * buttons. Both kinds of row share NamedRow for the layout and deleteButton for the removal. A
 * deletion goes to categoriesApi, and the refresh handed along is the page's fetchCategories, so
 * the lists and with them these rows are drawn anew. Editing is left to the caller through
 * onEditClick.
 */
import type { ReactNode } from 'react';
import type { Category } from '@/api/categories';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { DeleteButton } from '../DeleteButton';
import { preferencesL10n } from '../preferencesL10n';
import { categoriesApi } from './categoriesApi';
import { useCategoryLists } from './CategoriesContext';
import { subcategoriesOf, type CategoryGroupType } from './categoryGroups';

const { categories: texts } = preferencesL10n;

const row = styleClass({ display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: '1rem' });

interface NamedRowProps {
  name: string;
  nameClassName: string;
  legend: string;
  legendClassName: string;
  className: string;
  children: ReactNode;
}

/**
 * The class names come from the caller because the parent and its subcategories share the layout
 * but are told apart by their classes. The children are the buttons at the far end.
 */
function NamedRow({ name, nameClassName, legend, legendClassName, className, children }: NamedRowProps) {
  return (
    <div className={`${row} ${className}`}>
      <div>
        <Text tag="div" weight="bold" className={nameClassName}>
          {name}
        </Text>
        <Text tag="div" size="small" className={legendClassName}>
          {legend}
        </Text>
      </div>
      <div>{children}</div>
    </div>
  );
}

interface Props {
  parent: Category;
  type: CategoryGroupType;
  onEditClick: () => void;
}

export function ParentCategoryView({ parent, type, onEditClick }: Props) {
  const { lists, fetchCategories } = useCategoryLists(type);
  // Holds only categories that the customer owns, so each of the rows below can have a delete
  // button without a test of the owner.
  const subcategories = subcategoriesOf(parent, lists);
  // Given the whole category rather than an id, since the question before the deletion also needs
  // the name. fetchCategories as the refresh clears the transactions' own list too, which would
  // otherwise go on offering the deleted category.
  const deleteButton = ({ id, name }: Category, className: string) => (
    <DeleteButton
      className={className}
      label={texts.delete()}
      name={name}
      texts={texts.confirmationModal}
      successMessage={texts.confirmationModal.success()}
      onDelete={() => categoriesApi.deleteUserCategory(id)}
      refresh={fetchCategories}
    />
  );
  // A parent has a delete button only when nothing of the customer's stands under it. With Food
  // under Pets just Food can be deleted, and Pets gets its button once Food is gone. A parent of
  // the bank is on the page only because such a subcategory belongs to it, so it doesn't get the
  // button.
  return (
    <>
      <NamedRow
        name={parent.name}
        nameClassName="parent-category-name"
        legend={texts.parentLegend()}
        legendClassName="category-name-legend"
        className="parent-category"
      >
        {subcategories.length === 0 && deleteButton(parent, 'category-delete-button')}
        <TextButton className="category-edit-button" color="callToAction" onClick={onEditClick}>
          {texts.edit()}
        </TextButton>
      </NamedRow>
      {subcategories.map((category) => (
        <NamedRow
          key={category.id}
          name={category.name}
          nameClassName="subcategory-name"
          legend={texts.subcategoryLegend(category.group ?? '')}
          legendClassName="subcategory-legend"
          className="transaction-category"
        >
          {deleteButton(category, 'subcategory-delete-button')}
        </NamedRow>
      ))}
    </>
  );
}

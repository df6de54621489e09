/*
 * Edits a parent category and its subcategories in one form and saves only what differs from the
 * values it began with. On submit, validate turns away blank names, then save updates the parent,
 * works out from the outcome which subcategories have to follow, and updates those side by side.
 * Each update tells of its own success or failure and gives back a boolean, so save goes on either
 * way. At the end the shared list is read again and the form closes.
 */
import { useState } from 'react';
import { CategoryOwner, type Category } from '@/api/categories';
import { mayHaveActed } from '@/core/rest';
import { Button } from '@/ui-kit/buttons/Button';
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { sameId } from '@/ui-kit/forms/sameId';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextField } from '@/ui-kit/forms/TextField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifySuccess } from '@/ui-kit/notifications';
import { notifyFailedWrite } from '@/ui-kit/notifications/notifyFailedWrite';
import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { preferencesL10n } from '../preferencesL10n';
import { categoriesApi } from './categoriesApi';
import { useCategoryLists } from './CategoriesContext';
import {
  changedSubcategories,
  renamedParent,
  subcategoriesOf,
  type CategoryFormValues,
  type CategoryGroupType,
} from './categoryGroups';

const { categories: texts } = preferencesL10n;

/** Whether the bank keeps the category like this: the answer to a save may have got lost. */
async function isKept({ id, name, group }: Category): Promise<boolean> {
  // Name and group must both match as well as the id: finding the id alone would only prove that
  // the category exists, not that the new values were taken.
  const { data } = await categoriesApi.getAllCategoriesForUser();
  return data.some((kept) => sameId(kept.id, id) && kept.name === name && kept.group === group);
}

/** Tells how one update went, so that a failure stops none of the others. */
async function update(category: Category): Promise<boolean> {
  try {
    await categoriesApi.updateUserCategory(category.id, category).catch(async (failure: unknown) => {
      // A failure is passed on at once when mayHaveActed rules out an effect. Otherwise the list
      // is read, and only a category found there with the new name and group turns the failure
      // into a success. If that read fails too, it counts as not kept, and it is the first failure
      // that gets told.
      if (!mayHaveActed(failure) || !(await isKept(category).catch(() => false))) throw failure;
    });
    notifySuccess({ message: texts.updateSuccess() });
    return true;
  } catch (failure) {
    notifyFailedWrite(failure, { title: texts.updateFailure(category.name), place: texts.place() });
    return false;
  }
}

function validate({ parent, subcategories }: CategoryFormValues) {
  const missing = (name?: string) => (name?.trim() ? undefined : texts.nameRequired());
  // An error has to sit at the index of its subcategory, so good names leave undefined in their
  // place. With the second of two names blank this is [undefined, { name: … }], and some(Boolean)
  // keeps the array out of the result when there is no error in it.
  const names = subcategories.map(({ name }) => (missing(name) ? { name: missing(name) } : undefined));
  return {
    ...(missing(parent) && { parent: missing(parent) }),
    ...(names.some(Boolean) && { subcategories: names }),
  };
}

const rowClass = styleClass({
  'display': 'grid',
  'gridTemplateColumns': 'repeat(auto-fit, minmax(min(100%, 12rem), 1fr))',
  'gap': '0 1rem',
  'alignItems': 'start',
});

interface Props {
  parent: Category;
  type: CategoryGroupType;
  onClose: () => void;
}

export function CategoryEditForm({ parent, type, onClose }: Props) {
  const { lists, fetchCategories } = useCategoryLists(type);
  // Kept in state without a setter, so that a reload of the list while the form is open doesn't
  // change it. changedSubcategories compares by index, and the rows are drawn from this same
  // array, so its order must stay fixed.
  const [initial] = useState<CategoryFormValues>({
    parent: parent.name,
    subcategories: subcategoriesOf(parent, lists),
  });
  // The bank lists those of companies beside a person's.
  const isOfProfile = ({ profileType }: Category) => !parent.profileType || profileType === parent.profileType;
  // A parent without a profileType sets no limit, and then all parents of this group type are
  // offered.
  const parentNames = lists.parents.filter(isOfProfile).map(({ name }) => name);
  const isShown = useIsShown();

  const save = async (values: CategoryFormValues) => {
    const renamed = renamedParent(parent, values);
    // The parent goes first, and its outcome is awaited, because subcategories refer to it by
    // name. newName stays undefined when the name is unchanged or the update failed, and
    // changedSubcategories then falls back to the old name.
    const newName = renamed && (await update(renamed)) ? renamed.name : undefined;
    // Say Pets becomes Animals, Food stays in place and Vet is moved to Home. Food is saved with
    // the group Animals and Vet with Home. Had the new name failed, only Vet would be saved.
    const changed = changedSubcategories(initial, values, newName);
    // update catches its own failures and resolves to false, so one that fails doesn't cut short
    // the wait for the rest.
    await Promise.all(changed.map(update));
    // Read again even when updates failed, since some of them may have gone through. A form saved
    // without a change causes no request at all.
    if (renamed || changed.length) await fetchCategories();
    // The form may have been closed while the requests were under way.
    if (isShown()) onClose();
  };

  return (
    <FormContainer<CategoryFormValues> initialValues={initial} validate={validate} onSubmit={save}>
      <Form className="category-edit-form">
        <TypedGuard />
        {parent.owner === CategoryOwner.User ? (
          <TextField name="parent" className="parent-category-field" label={texts.nameTitle()} placeholder={parent.name} />
        ) : (
          <div className="mb-2">
            <Text tag="div" weight="bold" className="parent-category-name">
              {parent.name}
            </Text>
            <Text tag="div" size="small" className="parent-category-legend">
              {texts.parentCannotAlter()}
            </Text>
          </div>
        )}
        {initial.subcategories.map(({ id, name, group }, index) => (
          <div key={id} className={`transaction-category ${rowClass}`}>
            <TextField
              name={`subcategories[${index}].name`}
              className="subcategory-field"
              label={texts.nameTitle()}
              placeholder={name}
            />
            <SelectField
              name={`subcategories[${index}].group`}
              className="subcategory-parent-field"
              label={texts.subcategoryTitle()}
              placeholder={group}
              options={parentNames}
            />
          </div>
        ))}
        <ButtonRow className="mt-3">
          <Button outlined className="cancel-button" onClick={onClose}>
            {texts.cancel()}
          </Button>
          <SubmitButton className="save-button">{texts.save()}</SubmitButton>
        </ButtonRow>
      </Form>
    </FormContainer>
  );
}

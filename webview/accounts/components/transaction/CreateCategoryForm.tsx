/*
 * Lets the customer make a category and hands the extended list to the parent component. A submit
 * runs through create, which sends the request, adds the answer to the known categories and ends
 * in finish. When the request fails, isThereNow reads the list again before any failure is
 * reported. Type and parent category hang together: the type filters the parents on offer, and a
 * chosen parent's own type is what gets sent.
 */
import { CategoryOwner } from '@/api/categories';
import { BudgetCategoryType } from '@/api/transactions';
import type { ProfileType } from '@/core/settings';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { RadioGroupField } from '@/ui-kit/forms/RadioGroupField';
import { sameId } from '@/ui-kit/forms/sameId';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextField } from '@/ui-kit/forms/TextField';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifySuccess } from '@/ui-kit/notifications';
import { notifyFailedWrite } from '@/ui-kit/notifications/notifyFailedWrite';
import { Text } from '@/ui-kit/text/Text';
import { schema } from '@/ui-kit/validation';
import { createCategory, loadUserCategories } from '../../services/categoryServices';
import { markChildCategories, sortCategories, type Category } from '../../state/categories';
import { addTransactionTexts, categoryTexts } from '../../transactionTexts';
import { isSameKind } from './isSameKind';

interface CreateCategoryFormProps {
  /**
   * The categories known before the request. isThereNow needs them to tell a new category from one
   * that was there already.
   */
  allCategories: Category[];
  profileType?: ProfileType;
  toggleShowCreate(): void;
  updateCategories(categories: Category[]): void;
}

/**
 * Two choices stand for the kinds of category. A category's own type may be a finer one, so
 * parentsFor compares through isSameKind and not by equality.
 */
const types = [
  { value: BudgetCategoryType.ExpenseDiscretionary, label: categoryTexts.type.expense },
  { value: BudgetCategoryType.Income, label: categoryTexts.type.income },
].map((item) => ({ ...item, id: `type_${item.value}` }));

/** Stands in for the transaction's own form while the customer makes a category of their own. */
export function CreateCategoryForm(props: CreateCategoryFormProps) {
  const { allCategories, profileType, toggleShowCreate, updateCategories } = props;
  const isShown = useIsShown();
  // A category can be a parent if its name equals its group. Of Food in Food and Coffee in Food,
  // only Food is offered.
  const parentsFor = (type: string) =>
    allCategories
      .filter((category) => category.name === category.group && isSameKind(category.type, type))
      .toSorted((a, b) => a.name.localeCompare(b.name));

  // The message comes even when the form is gone, since the category has been made all the same.
  const finish = () => {
    // Whoever has closed the form meanwhile may be typing in a new one.
    if (isShown()) toggleShowCreate();
    notifySuccess({ message: categoryTexts.validate.createSuccess });
  };

  /** The answer may have got lost, or another device been faster: the bank's list then has what can't be made again. */
  const isThereNow = async (categoryName: string, group: string) => {
    // If this read fails too, the answer is no, and create reports the error of its own request.
    const latest = await loadUserCategories().catch(() => undefined);
    if (!latest) return false;
    // The parent gets the fresh list whether or not the category is found in it.
    updateCategories(sortCategories(markChildCategories(latest)));
    // Name and group must match, and the id must be new, or an older category of the same name
    // would pass for a success. Without a chosen group, Tea counts only as a group of its own, not
    // as a Tea within Food.
    return latest.some(
      (one) =>
        one.name === categoryName.trim() &&
        one.group === (group || one.name) &&
        !allCategories.some(({ id }) => sameId(id, one.id)),
    );
  };

  const create = async ({ categoryName, group, type }: { categoryName: string; group: string; type: string }) => {
    // The select stores the parent's name, not its id. A change of type empties the group, so a
    // parent found here was on offer for the chosen type.
    const parent = group ? allCategories.find(({ name }) => name === group) : undefined;
    try {
      // The parent's type goes before the radio button's: Tea under Food is sent as EXPENSE_FIXED,
      // the type of Food. Without a parent the category becomes its own group and takes the chosen
      // type.
      const created = await createCategory({
        categoryName,
        group: group || categoryName,
        owner: CategoryOwner.User,
        profileType,
        type: (parent?.type ?? type) as BudgetCategoryType,
      });
      // Marked and sorted anew, so that the new category takes its place: Tea under Food lands
      // after Coffee and before Salary.
      updateCategories(sortCategories(markChildCategories([...allCategories, created])));
      finish();
    } catch (error) {
      // Finding the category turns the failure into a success; finish then closes the form as
      // usual.
      if (await isThereNow(categoryName, group)) finish();
      else notifyFailedWrite(error, { title: categoryTexts.validate.createError, place: categoryTexts.place });
    }
  };

  return (
    <FormContainer
      initialValues={{ categoryName: '', group: '', type: BudgetCategoryType.ExpenseDiscretionary as string }}
      validationSchema={() =>
        schema.object({ categoryName: schema.string().required(addTransactionTexts.validate.name).max(100).textFieldPattern() })
      }
      onSubmit={create}
    >
      {({ values, setFieldValue }) => (
        <Form className="transaction-detail-form row">
          <Text tag="h3" size="lg" weight="bold" className="col-12 mb-3">
            {categoryTexts.add}
          </Text>
          <div className="col-12 col-md-6">
            <TextField
              name="categoryName"
              label={categoryTexts.name}
              placeholder={categoryTexts.name}
              maxLength={100}
              autoComplete="off"
              autoFocus
              required
            />
          </div>
          <div className="col-12 col-md-6">
            <SelectField<Category>
              name="group"
              label={categoryTexts.sub}
              placeholder={categoryTexts.selectParent}
              options={parentsFor(values.type)}
              optionLabel="name"
              fieldValue="name"
              allowClear
            />
          </div>
          <div className="col-12">
            <RadioGroupField
              name="type"
              label={categoryTexts.type.label}
              items={types}
              inline
              // The chosen parent is no choice for the other type.
              onChange={() => void setFieldValue('group', '')}
            />
          </div>
          <div className="transaction-actions col-12">
            <OutlinedButton className="cancel-create-btn" onClick={toggleShowCreate}>
              {categoryTexts.closeBtn}
            </OutlinedButton>
            <SubmitButton color="callToAction" className="create-category-btn">
              {categoryTexts.createBtn}
            </SubmitButton>
          </div>
        </Form>
      )}
    </FormContainer>
  );
}

/*
 * Shows the form for adding a transaction to an account kept by hand, and saves it. Whether
 * categorization is in use decides both the schema and the category field. On submit the values go
 * to the request as the form gives them; success leads back to the account, while a failure shows
 * a message and leaves the form as it was filled in.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import type { Account } from '@/api/accounts';
import { TransactionType } from '@/api/transactions';
import { writeFailureMessage } from '@/core/rest';
import { useHistory } from '@/core/router';
import { getBankToday } from '@/core/session';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { ComboboxField } from '@/ui-kit/forms/ComboboxField';
import { DatePickerField } from '@/ui-kit/forms/DatePickerField';
import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { NumberField } from '@/ui-kit/forms/NumberField';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextField } from '@/ui-kit/forms/TextField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { notifyError } from '@/ui-kit/notifications';
import { markChildCategories, sortCategories, type Category } from '../../state/categories';
import { isCategorizationEnabled } from '../../state/isCategorizationEnabled';
import { createOfflineTransaction, type AddOfflineTransactionValues } from '../../state/offlineTransactionRequests';
import { addTransactionTexts as texts, transactionListTexts } from '../../transactionTexts';
import { ServicePage } from '../ServicePage';
import { useCategories } from '../useCategories';
import { offlineTransactionSchema } from './offlineTransactionSchema';

/**
 * Withdrawal is chosen from the start. The date and the name are empty and the amount is absent,
 * so the customer has to fill in these required fields before the form can be sent.
 */
const initialValues: AddOfflineTransactionValues = { type: TransactionType.Debit, date: '', name: '' };

const offlineTransactionTypeOptions = [
  { value: TransactionType.Debit, label: texts.withdraw },
  { value: TransactionType.Credit, label: texts.deposit },
];

/** Writes down what happened in an account that the customer keeps by hand. */
export default function AddOfflineTransactionPage({ account }: { account: Account }) {
  const history = useHistory();
  // The list may still be empty or have failed to load; the form shows all the same, and a failure
  // adds a retry above the category field.
  const { categories, failure, reload } = useCategories();
  // The schema and the field must go by the same answer: a category that is required but has no
  // field could never be filled in, and the form could not be sent.
  const hasCategories = isCategorizationEnabled();
  // The initializer runs once, so the form keeps one schema object through all renders, built with
  // the answer of the first render.
  const [validationSchema] = useState(() => offlineTransactionSchema(hasCategories));
  // Serves the page's back button as well as a successful save.
  const goBack = () => history.goUpTo(`/accounts/${account.id}`);

  // Catches the request's failure itself, so the form sees a submit that has ended in both cases.
  const save = async (values: AddOfflineTransactionValues) => {
    try {
      await createOfflineTransaction(account.id, values);
    } catch (error) {
      // The message is made from the error together with the place, so that the text can fit the
      // kind of failure.
      notifyError({ message: writeFailureMessage(error, transactionListTexts.place) });
      // Without this return the page would be left after a failure too, and the typed values would
      // be lost.
      return;
    }
    goBack();
  };

  const half = 'col-12 col-md-6';
  // The date picker spans two years to either side of the bank's today, not of the device's, which
  // may be on another day. The length limits of the name, the check number and the memo are given
  // to the fields here, and the schema has no lengths of its own. Categories are marked as
  // children before they are sorted, as the sort takes the marked list.
  return (
    <ServicePage className="add-transaction" title="transaction.add.title" onBack={goBack}>
      <FormContainer initialValues={initialValues} validationSchema={validationSchema} onSubmit={(values) => save(values)}>
        <Form>
          <TypedGuard />
          <div className="row">
            <div className={half}>
              <SelectField
                name="type"
                label={texts.transactionType}
                required
                options={offlineTransactionTypeOptions}
                fieldValue="value"
                optionLabel="label"
              />
            </div>
            <div className={half}>
              <DatePickerField
                name="date"
                label={texts.date}
                required
                startDate={dayjs(getBankToday()).subtract(2, 'year')}
                endDate={dayjs(getBankToday()).add(2, 'year')}
              />
            </div>
            <div className={half}>
              <TextField name="name" label={texts.name} placeholder={texts.name} maxLength={50} required />
            </div>
            <div className={half}>
              <MoneyField name="amount" label={texts.amount} placeholder="$0.00" required />
            </div>
            {hasCategories && (
              <div className={half}>
                {Boolean(failure) && (
                  <FieldLoadFailure text="preferences.categories.unavailable" error={failure} onRetry={reload} />
                )}
                <ComboboxField<Category>
                  name="categoryId"
                  label={texts.category}
                  placeholder={texts.category}
                  required
                  options={sortCategories(markChildCategories(categories))}
                  fieldValue="id"
                  optionLabel="name"
                  groupBy="group"
                />
              </div>
            )}
            <div className={half}>
              <NumberField name="checkNum" label={texts.checkNum} placeholder={texts.checkNum} maxLength={11} />
            </div>
            <div className="col-12">
              <TextField name="memo" label={texts.memo} placeholder={texts.memo} maxLength={128} />
            </div>
          </div>
          <SubmitButton block>{texts.save}</SubmitButton>
        </Form>
      </FormContainer>
    </ServicePage>
  );
}

/*
 * Shows one transaction for editing: fixed facts on top, then the name, memo and categories as far
 * as the settings allow, then the actions. The record becomes form values through toFormValues, is
 * checked against a schema built from the rules, and goes back through toSavedRecord when saved.
 * The answer is passed to the parent and then to the similar offer, which closes the view or asks
 * about matching transactions. A press of the save button right after an amount was cut down stops
 * before anything is sent.
 */
import { MessageCircleWarning } from 'lucide-react';
import { useRef, useState } from 'react';
import { AccountSource, type Account } from '@/api/accounts';
import { isEnabled } from '@/core/settings';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import type { FormActionHelpers, FormState } from '@/ui-kit/forms/formState';
import { TextAreaField } from '@/ui-kit/forms/TextAreaField';
import { TextField } from '@/ui-kit/forms/TextField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { Icon } from '@/ui-kit/icons/Icon';
import { Divider } from '@/ui-kit/layout/Divider';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { schema } from '@/ui-kit/validation';
import { accountCommonTexts } from '../../accountTexts';
import { categoryDisplayName, type Category } from '../../state/categories';
import { isCategorizationEnabled } from '../../state/isCategorizationEnabled';
import type { TransactionRecord } from '../../state/transactionRecords';
import { saveTransaction } from '../../state/transactionRequests';
import { transactionDetailTexts as texts } from '../../transactionTexts';
import { CategorySplitList } from './CategorySplitList';
import { CreateCategoryForm } from './CreateCategoryForm';
import { DeleteTransactionButton } from './DeleteTransactionButton';
import { SimilarTransactionsOffer } from './SimilarTransactionsOffer';
import { createTransactionDetailSchema, detailRulesOf } from './transactionDetailSchema';
import { TransactionFacts } from './TransactionFacts';
import { toFormValues, toSavedRecord, type TransactionFormValues } from './transactionFormValues';
import { useSimilarOffer, type SimilarTransactions } from './useSimilarOffer';

/**
 * The lists of similar transactions and their setters come from the parent through
 * SimilarTransactions, so the parent holds the matches while the form only holds what is being
 * typed.
 */
export interface TransactionDetailFormProps extends SimilarTransactions {
  transaction: TransactionRecord;
  account: Account;
  categories: Category[];
  updateCategories(categories: Category[]): void;
  onViewSimilar(): void;
  /**
   * Receives the record as answered, with the originationDetails of the transaction before the
   * save put back.
   */
  updateTransaction(saved: TransactionRecord): void;
  /**
   * Reached only for accounts whose source is Offline, as no others get the delete button.
   */
  onDeleted(): void;
  /**
   * Called through useSimilarOffer: after a save that changed neither the name nor the first
   * category, after a search without matches, and after the last offer is ignored.
   */
  onClose(): void;
}

export function TransactionDetailForm(props: TransactionDetailFormProps) {
  const { transaction, account, categories, updateCategories, onViewSimilar, updateTransaction, onDeleted, onClose } = props;
  // While true, the row with the delete, dispute and save buttons is hidden and CreateCategoryForm
  // is shown below the form instead.
  const [showsCreate, setShowsCreate] = useState(false);
  // What remains in offer is isOpen, isRenameOffer and matchCount, which go to
  // SimilarTransactionsOffer as they are.
  const { offerAfterSave, ignore, ...offer } = useSimilarOffer(props, onClose);
  const isOffline = account.source === AccountSource.Offline;
  // Offline accounts can be renamed whatever the setting says. For the others the name is shown
  // among the facts when the setting is off.
  const isRenamable = isOffline || isEnabled('transactions.renaming.enabled');
  const rules = detailRulesOf(transaction, isRenamable);
  // Gives save the values as they are when the answer arrives, not as they were when it was
  // called.
  const form = useRef<FormState<TransactionFormValues>>(null);

  // Leaving a field for the save button can change the amount in it: that press must not store it unseen.
  const hasPressChangedAmount = useRef(false);
  // Runs in the capture phase of each pointer or key press within the form, so the flag is cleared
  // before the press moves the focus. If leaving the field then cuts the amount, onCutDown sets
  // the flag again, and the submit of that same press finds it set.
  const beginPress = () => void (hasPressChangedAmount.current = false);

  const save = async (values: TransactionFormValues, { resetForm }: FormActionHelpers<TransactionFormValues>) => {
    // Nothing is sent and the flag is cleared, so the next submit goes through. With a total of
    // 100, settleSplit turns 120 in the second row into 99.99; the customer gets to see that
    // before it is stored.
    if (hasPressChangedAmount.current) return beginPress();
    // Trims the name and memo and drops rows without a category, so the empty row that
    // toFormValues adds is not sent.
    const sent = toSavedRecord(values);
    let saved: TransactionRecord;
    try {
      // Without a record in the answer, what was sent is what the bank holds.
      saved = { ...sent, ...(await saveTransaction(account.id, transaction.id!, sent)) };
    } catch (error) {
      // The form is not reset and the parent is not told, so what was typed stays in place for
      // another try.
      notifyError({ message: error });
      return;
    }
    // The server doesn't know these; they stay on show.
    const shown = { ...saved, originationDetails: transaction.originationDetails };
    // Compares by identity: values is the object this save was called with, so another object in
    // the form means an edit since. Without a mounted form the result is null, which counts as
    // nothing typed.
    const hasTypedOn = form.current && form.current.values !== values;
    if (!hasTypedOn) resetForm({ values: toFormValues(shown) });
    // Happens even if typing went on, because the parent must know what is stored now.
    updateTransaction(shown);
    notifySuccess({ message: texts.successfulSave });
    // What was typed while the answer was on its way is still to be saved.
    if (hasTypedOn) return;
    // The transaction here is still the one this save was created with, despite updateTransaction
    // above, so the old name and category can be compared with the saved ones.
    await offerAfterSave(transaction, saved);
  };

  // The schema is lazy because the rules for a row depend on how many rows there are at the moment
  // of validation. CreateCategoryForm stands beside FormContainer and not in it, since HTML forms
  // cannot be nested.
  return (
    <>
      <FormContainer<TransactionFormValues>
        initialValues={toFormValues(transaction)}
        innerRef={form}
        validationSchema={schema.lazy((values: TransactionFormValues) =>
          createTransactionDetailSchema(rules, values.categories.length),
        )}
        onSubmit={save}
      >
        {({ values, isValid, dirty, setFieldValue }) => (
          <Form className="transaction-detail-form" keepsTyping onPointerDownCapture={beginPress} onKeyDownCapture={beginPress}>
            <TypedGuard />
            <TransactionFacts transaction={transaction} account={account}>
              {!isRenamable && transaction.name && <AttributeValue name={texts.namePlaceholder} value={transaction.name} />}
              {!rules.canEditCategories && isCategorizationEnabled() && rules.hadCategories && (
                <AttributeValue
                  name={texts.categoryPlaceholder}
                  value={transaction.categories?.map(categoryDisplayName).join(', ')}
                />
              )}
            </TransactionFacts>
            {isRenamable && (
              <TextField
                name="name"
                label={isOffline ? texts.offlineTransactionName : texts.namePlaceholder}
                placeholder={texts.namePlaceholder}
                maxLength={50}
                required
              />
            )}
            <TextAreaField name="memo" label={texts.memoPlaceholder} placeholder={texts.memoPlaceholder} rows={2} maxLength={128} />
            {rules.canEditCategories && (
              <>
                <Divider className="my-3" />
                <CategorySplitList
                  splitCategories={values.categories}
                  allowSplit={isValid || !dirty}
                  setValues={(path, value) => void setFieldValue(path, value)}
                  onCutDown={() => void (hasPressChangedAmount.current = true)}
                  maxAmount={transaction.amount ?? 0}
                  showCreateCategory={showsCreate}
                  onClickCreateCategory={() => setShowsCreate(true)}
                  selectableCategories={categories}
                />
              </>
            )}
            {!showsCreate && (
              <>
                <Divider className="my-3" />
                <div className="transaction-actions">
                  {isOffline && (
                    <DeleteTransactionButton accountId={account.id} transactionId={transaction.id!} onDeleted={onDeleted} />
                  )}
                  {account.capabilities?.allowTransactionDispute && (
                    <LinkButton raised to={`/transaction-disputes/${account.id}/${transaction.id}`}>
                      <Icon icon={MessageCircleWarning} /> {texts.disputeBtn}
                    </LinkButton>
                  )}
                  <SubmitButton color="callToAction" className="save-details-btn">
                    {accountCommonTexts.saveBtn()}
                  </SubmitButton>
                </div>
              </>
            )}
          </Form>
        )}
      </FormContainer>
      {showsCreate && (
        <CreateCategoryForm
          allCategories={categories}
          profileType={account.profileType}
          toggleShowCreate={() => setShowsCreate(false)}
          updateCategories={updateCategories}
        />
      )}
      <SimilarTransactionsOffer {...offer} onView={onViewSimilar} onIgnore={ignore} />
    </>
  );
}

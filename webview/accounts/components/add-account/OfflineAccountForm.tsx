/*
 * Draws the form for an account kept by hand and creates the account on submit. The loaded
 * products fill the select field, and on saving the chosen id is turned back into the whole
 * product, which is what the request carries. A failed request leaves the form open with a notice;
 * after a successful one the message comes first and then onSuccess, which lets the owner close.
 */
import { useState } from 'react';
import { AccountSource, AccountStatus, type AccountProduct } from '@/api/accounts';
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { sameId } from '@/ui-kit/forms/sameId';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextField } from '@/ui-kit/forms/TextField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { notifySuccess } from '@/ui-kit/notifications';
import { notifyFailedWrite } from '@/ui-kit/notifications/notifyFailedWrite';
import { Heading } from '@/ui-kit/text/Heading';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { accountCommonTexts, accountFormTexts } from '../../accountTexts';
import { loadAccountProducts } from '../../services/accountServices';
import { createAccount } from '../../state/accountRequests';
import { ACCOUNT_NAME_MAX_LENGTH } from '../details/accountSchemas';
import { getOfflineAccountSchema } from './offlineAccountSchema';

interface OfflineAccountValues {
  product: AccountProduct['id'];
  nickname: string;
  /**
   * Undefined means that nothing has been entered, which differs from a balance of 0.
   */
  balance?: number;
}

/**
 * Outside the component, so each render hands FormContainer the same object.
 */
const initialValues: OfflineAccountValues = { product: '', nickname: '', balance: undefined };

/** An account that the bank knows nothing about: the customer keeps its balance by hand. */
export function OfflineAccountForm({ onSuccess }: { onSuccess(): void }) {
  const [products, { error, isLoading }, reload] = useAsync(() => loadAccountProducts(AccountSource.Offline));
  // The builder is passed without being called, so the form keeps the schema of its first render.
  const [validationSchema] = useState(getOfflineAccountSchema);
  const { offline, nameLabel } = accountFormTexts;

  const save = async ({ product: id, nickname, balance }: OfflineAccountValues) => {
    // The schema reads the product as a number while the options carry the id in the product's own
    // type, so sameId compares them where === could miss a match.
    const product = products?.find((one) => sameId(one.id, id));
    // Without a match nothing is sent. Past this line `product` is a whole record, as the request
    // needs.
    if (!product) return;
    try {
      // The customer's one entry serves as both names: "Old car" becomes name and nickname.
      // Source, status and `associated` are fixed, as the form doesn't ask for them.
      await createAccount({
        name: nickname,
        nickname,
        balance,
        source: AccountSource.Offline,
        status: AccountStatus.Open,
        associated: true,
        product,
      });
    } catch (failure) {
      // The place goes along because a failed request doesn't prove that the account wasn't added.
      // Returning here keeps the success message and onSuccess from following.
      notifyFailedWrite(failure, { title: accountCommonTexts.saveError(), place: offline.place() });
      return;
    }
    // Stands outside the try, so an error thrown by onSuccess isn't reported as a failed save.
    notifySuccess({ message: offline.saveSuccess() });
    onSuccess();
  };

  // A failure replaces the whole form, since the required product couldn't be chosen. While the
  // products are still loading the form is already there, with an empty select field marked as
  // loading.
  if (error) return <LoadFailure text={offline.failed()} onRetry={reload} />;
  return (
    <div className="add-offline-account">
      <Heading size="h3" mb={3}>
        {offline.title()}
      </Heading>
      <FormContainer initialValues={initialValues} validationSchema={validationSchema} onSubmit={(values) => save(values)}>
        <Form name="addOfflineAccountForm">
          <TypedGuard />
          <SelectField<AccountProduct>
            name="product"
            label={offline.typeLabel()}
            placeholder={offline.typePlaceholder()}
            required
            loading={isLoading}
            options={products ?? []}
            fieldValue="id"
            optionLabel="name"
          />
          <TextField name="nickname" label={nameLabel()} maxLength={ACCOUNT_NAME_MAX_LENGTH} required />
          <MoneyField name="balance" signed label={offline.balanceLabel()} placeholder="$0.00" required />
          <ButtonRow className="mt-3">
            <SubmitButton className="add-offline-btn">{offline.saveBtn()}</SubmitButton>
          </ButtonRow>
        </Form>
      </FormContainer>
    </div>
  );
}

/*
 * Draws the form for the autopay settings of a payee, with a button to stop autopay if it is on.
 * The stored details are converted into form values, edited in fields that depend on each other,
 * and converted back on submit by the same model. The fields read the current values from the
 * form's state, so they have to be rendered inside the container. Sending is left to the two
 * callbacks.
 */
import type { AutoPaySettings, Recipient, SourceOption } from '@/api/money-movement';
import { AutoPayAmountType, OneToFiveLevel, type AutoPayTrigger } from '@/api/money-movement-values';
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { accountLabel } from '@/ui-kit/format';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { useFormState } from '@/ui-kit/forms/formState';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { Alert } from '@/ui-kit/layout/Alert';
import { Divider } from '@/ui-kit/layout/Divider';
import { AskingButton } from '@/ui-kit/widgets/AskingButton';
import { areRemindersEnabled, findById } from '../../model/recipient';
import { readProviderProps } from '../../state/providerProps';
import { ebillAutoPayDeleteL10n, ebillAutoPayFormL10n as texts } from '../../texts/autoPayTexts';
import { AutoPayFormModel, autoPaySchema, hasLeadDays, hasPayDay, type AutoPayValues } from './autoPayValues';

/**
 * `onSubmit` gets the settings already converted from the form's values; `onDelete` takes nothing,
 * as it doesn't depend on what was entered.
 */
interface AutoPayFormProps {
  recipient: Recipient;
  sourceOptions: readonly SourceOption[];
  onSubmit(settings: AutoPaySettings): Promise<void>;
  onDelete(): Promise<void>;
}

/**
 * Which fields appear follows from the current values and from the properties of the transfer
 * method. `hasPayDay` and `hasLeadDays` are asked on each render, so their fields come and go as
 * the customer chooses.
 */
function AutoPayFields({ recipient, sourceOptions }: Pick<AutoPayFormProps, 'recipient' | 'sourceOptions'>) {
  const { values } = useFormState<AutoPayValues>();
  const { provider } = recipient;
  // Without properties the fallback leaves both undefined: the trigger field has no options and
  // the two alert checkboxes are not shown.
  const { autoPayPayOnTriggers, autoPayAlertsConfigurable } = readProviderProps(provider.transferMethod!) ?? {};
  // One place in the row serves two amounts. For a fixed amount the field is `fixedAmount` and
  // required; for any other choice it is `maxAuthorizedAmount` and may stay empty. The `key` made
  // from this flag makes React mount a new field at the change, so no inner state of one amount is
  // carried over to the other.
  const isFixed = values.amountType === AutoPayAmountType.FixedAmount;
  return (
    <div className="row">
      <SelectField<SourceOption>
        name="sourceId"
        label={texts.from}
        placeholder={texts.selectFrom}
        options={sourceOptions}
        optionLabel={accountLabel}
        fieldValue="id"
        required
        className="col-12"
      />
      <SelectField<string>
        name="amountType"
        label={texts.payAmount}
        placeholder={texts.selectPayAmount}
        options={provider.autoPayOptions?.payAmountOptions}
        optionLabel={texts.amountTypeOption}
        required
        className="col-12 col-md-6"
      />
      <MoneyField
        key={String(isFixed)}
        name={isFixed ? 'fixedAmount' : 'maxAuthorizedAmount'}
        label={isFixed ? texts.fixedAmount : texts.maxAmount}
        required={isFixed}
        className="col-12 col-md-6"
      />
      {hasPayDay(values) && (
        <SelectField<AutoPayTrigger>
          name="trigger"
          label={texts.payOn}
          placeholder={texts.selectPayOn}
          options={autoPayPayOnTriggers}
          optionLabel={texts.triggerOption}
          required
          className="col-12 col-md-6"
        />
      )}
      {hasLeadDays(values) && (
        <SelectField<OneToFiveLevel>
          name="leadDays"
          label={texts.leadDays}
          placeholder={texts.selectLeadDays}
          options={Object.values(OneToFiveLevel)}
          optionLabel={texts.leadDaysOption}
          required
          className="col-12 col-md-6"
        />
      )}
      {autoPayAlertsConfigurable && (
        <div className="col-12">
          <CheckboxField name="alertWhenScheduled" label={texts.whenScheduled} />
          <CheckboxField name="alertWhenSent" label={texts.whenSent} />
        </div>
      )}
    </div>
  );
}

/**
 * The delete button exists only while autopay is enabled. It asks for confirmation and then calls
 * `onDelete` directly, without going through the form's submit.
 */
export function AutoPayForm({ recipient, sourceOptions, onSubmit, onDelete }: AutoPayFormProps) {
  const { provider, autoPayEnabled } = recipient;
  // The fields depend on the properties of the transfer method, so nothing is drawn for a method
  // that has none.
  if (!readProviderProps(provider.transferMethod!)) return null;
  // Converts the stored details into the shape that the fields edit; `formToModel` is the way back
  // at submit.
  const stored = AutoPayFormModel.modelToForm(provider.autoPayDetails);
  // An account that is no longer offered has to be chosen anew.
  const sourceId = findById(sourceOptions, stored.sourceId) ? stored.sourceId : '';
  // `sourceId` has to come after the spread to replace the stored one. If account 7 is stored and
  // only 3 and 5 are offered, the field starts empty, and as it is required the customer has to
  // pick one.
  return (
    <FormContainer<AutoPayValues>
      initialValues={{ ...stored, sourceId }}
      validationSchema={autoPaySchema}
      onSubmit={(values) => onSubmit(AutoPayFormModel.formToModel(values))}
    >
      <Form className="autopay-form">
        <TypedGuard />
        <AutoPayFields recipient={recipient} sourceOptions={sourceOptions} />
        {areRemindersEnabled() && <Alert mt={3}>{texts.reminderDeleteText}</Alert>}
        <Divider my={4} />
        <ButtonRow>
          {autoPayEnabled && (
            <AskingButton text color="callToAction" className="delete-autopay-btn" question={ebillAutoPayDeleteL10n} onConfirm={onDelete}>
              {texts.delete}
            </AskingButton>
          )}
          <SubmitButton className="save-autopay-btn">{texts.save}</SubmitButton>
        </ButtonRow>
      </Form>
    </FormContainer>
  );
}

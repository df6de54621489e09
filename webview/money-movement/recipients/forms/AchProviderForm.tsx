/*
 * Builds the form for an ACH recipient and saves it once the agreement is accepted. The
 * recipient's type, the customer's profile and the bank's activation rules determine which fields
 * are visible, which agreement applies and which activation text is shown. Routing number
 * validation is one shared state, used by the field rules and, through a context, by what is drawn
 * below. On submit the agreement comes first, then the values become a draft, and only then is the
 * caller's onSubmit run.
 */
import { EndpointStatus, EndpointType, TransferMethod } from '@/api/money-movement-values';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { TextField } from '@/ui-kit/forms/TextField';
import { schema } from '@/ui-kit/validation';
import { getAchSecCode, getAttributeValue, isBusinessProfile } from '../../model/recipient';
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import { isMicroDepositSelected, isPrenoteRequired } from '../activationRules';
import { getRoutingNumberFieldProps } from '../routingNumberRules';
import { RtnValidationContext, useRtnValidation } from '../useRoutingNumberLookup';
import { ActivationText } from './ActivationText';
import {
  accountNumberField,
  accountTypeField,
  bankFields,
  groupField,
  nameFields,
  toRecipientDraft,
} from './commonFields';
import { ExternalAccountAgreement, useExternalAccountAgreement } from './ExternalAccountAgreement';
import { FundingAccountSelect, useSourceOptions } from './PreferredAccountField';
import { ProviderFieldsForm } from './ProviderFieldsForm';
import type { ProviderFormProps } from './providerFormProps';
import { accountNumberRule } from './rules';

const METHOD = TransferMethod.Ach;
const texts = addRecipientL10n.forms;

/** An account at another bank, the customer's own or that of a payee. */
export function AchProviderForm(props: ProviderFormProps) {
  const { recipient, onSubmit, changeRecipientForm, formValues, mmProviderProps } = props;
  const { id, provider } = recipient;
  // The type must be set before this form is rendered, since the agreement, the prenote rule and
  // the hidden fields all depend on it.
  const type = recipient.type!;
  const isBusiness = isBusinessProfile();
  const rtnValidation = useRtnValidation();
  const agreement = useExternalAccountAgreement(type);
  const preNote = useSelector((state: RootState) => isPrenoteRequired(state, getAchSecCode(type, isBusiness)));
  const isMicroDeposit = isMicroDepositSelected();
  const isActive = getAttributeValue(provider, 'status') === EndpointStatus.Active;
  // A funding account matters only for an account of type Account that is not active yet and is
  // activated by micro deposits without a prenote. A company, or an account that is already
  // active, gives false.
  const needsAccount = !isActive && type === EndpointType.Account && !preNote && isMicroDeposit;
  // An error alone also keeps the preferredAccountId field visible below, since that field carries
  // the retry; it is hidden only when there are neither options nor an error.
  const [accountOptions = [], { error }, reload] = useSourceOptions({ id, type, transferMethod: METHOD }, needsAccount);
  // A recipient that already has an id gets no changeRecipientForm here, so only a new one can be
  // moved to another form through the routing number.
  const routing = getRoutingNumberFieldProps(METHOD, type, id ? undefined : changeRecipientForm);

  // The second account number is shown for companies only, and the employee id only when a
  // business profile enters a person.
  const formConfig = {
    ...nameFields(props),
    employeeId: {
      component: TextField,
      weight: 2 as const,
      initialValue: getAttributeValue(provider, 'employeeId'),
      hidden: !isBusiness || type !== EndpointType.Person,
      props: { label: texts.ein, maxLength: 15 },
      validation: schema.string().max(15, texts.validate.ein.range).textFieldPattern(),
    },
    ...bankFields(props, routing, rtnValidation.rtnValues.routingNumber),
    accountType: accountTypeField(props),
    accountNumber: accountNumberField(props, METHOD),
    preferredAccountId: {
      component: FundingAccountSelect,
      weight: 2 as const,
      initialValue: provider.preferredAccountId,
      hidden: accountOptions.length === 0 && error === undefined,
      props: { options: accountOptions, error, onRetry: reload },
      validation: schema
        .number()
        .typeError(texts.validate.preferredAccountId.required)
        .required(texts.validate.preferredAccountId.required),
    },
    secondaryAccountNumber: {
      component: TextField,
      weight: 2 as const,
      initialValue: provider.secondaryAccountNumber,
      hidden: type !== EndpointType.Company,
      required: true,
      props: { label: texts.billerAccountNumber, maxLength: 34 },
      validation: accountNumberRule('secondaryAccountNumber', { range: '', ...texts.validate.secondaryAccountNumber }),
    },
    ...groupField(props),
  };

  // The context passes on the same validation object whose routing number result went into
  // bankFields, so the rules and the fields below work from one state.
  return (
    <RtnValidationContext value={rtnValidation}>
      <ProviderFieldsForm
        {...{ formConfig, formValues, mmProviderProps }}
        formFooter={
          <>
            <ExternalAccountAgreement terms={agreement.terms} />
            <ActivationText
              transferMethod={METHOD}
              endpointType={type}
              endpointProviderStatus={provider.status}
              preNote={preNote}
              microDeposit={isMicroDeposit}
            />
          </>
        }
        isSaveDisabled={!agreement.isReadable}
        onSubmit={async (values) => {
          // Nothing is saved unless this gives true. A failure while accepting is already reported
          // inside accept and comes back as false, so it needs no handling here; if the bank asks
          // for no agreement, it is true at once.
          if (!(await agreement.accept())) return;
          // Neither flag is a form field, so both are added to the values here; standing last,
          // they win over form values of the same name.
          const draft = toRecipientDraft(recipient, METHOD, { ...values, preNote, isMicroDeposit });
          // The attributes that the recipient came with replace those of the draft, or an empty
          // list does if it had none.
          await onSubmit({ ...draft, provider: { ...draft.provider, attributes: provider.attributes ?? [] } });
        }}
      />
    </RtnValidationContext>
  );
}

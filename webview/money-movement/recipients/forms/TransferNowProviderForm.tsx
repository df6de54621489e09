/*
 * Describes the fields of the TransferNow form and hands them to ProviderFieldsForm, which draws
 * them. The outcome of the routing number lookup goes two ways: into the rule of the routing
 * number field, and through the context to whatever is drawn below. On submit the typed values
 * become a recipient draft before the caller's onSubmit gets them.
 */
import { TransferMethod } from '@/api/money-movement-values';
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
import { ProviderFieldsForm } from './ProviderFieldsForm';
import type { ProviderFormProps } from './providerFormProps';

const METHOD = TransferMethod.TransferNow;

/** The customer's account at another bank, reached within the day. */
export function TransferNowProviderForm(props: ProviderFormProps) {
  const { recipient, onSubmit, changeRecipientForm, formValues, mmProviderProps } = props;
  const { id, provider } = recipient;
  const rtnValidation = useRtnValidation();
  // With an id the callback is withheld, so the routing number of a saved recipient has no way to
  // call for another form from here.
  const routing = getRoutingNumberFieldProps(METHOD, recipient.type!, id ? undefined : changeRecipientForm);
  const formConfig = {
    ...nameFields(props),
    ...bankFields(props, routing, rtnValidation.rtnValues.routingNumber),
    accountType: accountTypeField(props),
    accountNumber: accountNumberField(props, METHOD),
    ...groupField(props),
  };
  return (
    <RtnValidationContext value={rtnValidation}>
      <ProviderFieldsForm
        {...{ formConfig, formValues, mmProviderProps }}
        formFooter={
          <ActivationText transferMethod={METHOD} endpointType={recipient.type!} endpointProviderStatus={provider.status} />
        }
        onSubmit={(values) => onSubmit(toRecipientDraft(recipient, METHOD, values))}
      />
    </RtnValidationContext>
  );
}

import { TransferMethod } from '@/api/money-movement-values';
import { getRoutingNumberFieldProps } from '../routingNumberRules';
import { RtnValidationContext, useRtnValidation } from '../useRoutingNumberLookup';
import { ActivationText } from './ActivationText';
import {
  accountNumberField,
  accountTypeField,
  fiNameField,
  groupField,
  hiddenField,
  nameFields,
  toRecipientDraft,
} from './commonFields';
import { ProviderFieldsForm } from './ProviderFieldsForm';
import type { ProviderFormProps } from './providerFormProps';
import { RoutingNumberField } from './RoutingNumberField';
import { routingNumberRule } from './rules';

const METHOD = TransferMethod.TransferNow;

/** The customer's account at another bank, reached within the day. */
export function TransferNowProviderForm(props: ProviderFormProps) {
  const { recipient, onSubmit, changeRecipientForm, formValues, mmProviderProps } = props;
  const { id, provider } = recipient;
  const rtnValidation = useRtnValidation();
  const routing = getRoutingNumberFieldProps(METHOD, recipient.type!, id ? undefined : changeRecipientForm);
  const isKnown = rtnValidation.rtnValues.routingNumber;
  const formConfig = {
    ...nameFields(props),
    routingNumber: {
      component: RoutingNumberField,
      initialValue: provider.routingNumber,
      required: true,
      props: routing,
      validation: routingNumberRule({ isKnown, fiNameField: routing.rtnValidationEnabled ? 'fiName' : undefined }),
    },
    fiName: fiNameField(props, routing.rtnValidationEnabled),
    fiAddress: hiddenField(provider.fiAddress),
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

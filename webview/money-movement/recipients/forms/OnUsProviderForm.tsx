import { TransferMethod } from '@/api/money-movement-values';
import { getCompanyAttribute } from '@/core/settings';
import { getRoutingNumberFieldProps } from '../routingNumberRules';
import { ActivationText } from './ActivationText';
import { accountNumberField, accountTypeField, fiNameField, groupField, nameFields, toRecipientDraft } from './commonFields';
import { ProviderFieldsForm } from './ProviderFieldsForm';
import type { ProviderFormProps } from './providerFormProps';
import { RoutingNumberField } from './RoutingNumberField';
import { routingNumberRule } from './rules';

const METHOD = TransferMethod.OnUs;

/** An account at this bank that belongs to somebody else. */
export function OnUsProviderForm(props: ProviderFormProps) {
  const { recipient, onSubmit, changeRecipientForm, formValues, mmProviderProps } = props;
  const { id, provider } = recipient;
  const routing = getRoutingNumberFieldProps(METHOD, recipient.type!, id ? undefined : changeRecipientForm);
  const fiName = provider.fiName || getCompanyAttribute('moneyMovement.onUsTransfer.fiName', '');
  const formConfig = {
    ...nameFields(props),
    routingNumber: {
      component: RoutingNumberField,
      initialValue: routing.disabled ? routing.items![0] : provider.routingNumber,
      required: true,
      // This bank needs no looking up, and its name stays.
      props: { ...routing, rtnValidationEnabled: false },
      validation: routingNumberRule({ flipProps: routing.flipProps }),
    },
    fiName: { ...fiNameField(props, false), initialValue: fiName, disabled: !id && Boolean(fiName) },
    accountType: accountTypeField(props),
    accountNumber: accountNumberField(props, METHOD),
    ...groupField(props),
  };
  return (
    <ProviderFieldsForm
      {...{ formConfig, formValues, mmProviderProps }}
      formFooter={<ActivationText transferMethod={METHOD} endpointType={recipient.type!} endpointProviderStatus={provider.status} />}
      onSubmit={(values) => onSubmit(toRecipientDraft(recipient, METHOD, values))}
    />
  );
}

/*
 * Builds the form for a recipient of domestic wires, with the receiving bank and an optional
 * intermediary bank. Both routing numbers share one validation state, which feeds the field rules
 * and is passed down through a context. Depending on a setting, the intermediary bank's name is
 * either typed by hand or left to the routing number field. On submit the values become a draft
 * that keeps the recipient's own attributes.
 */
import { TransferMethod } from '@/api/money-movement-values';
import { isValidRoutingNumber } from '@/ui-kit/format';
import { TextField } from '@/ui-kit/forms/TextField';
import { schema } from '@/ui-kit/validation';
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import { getRoutingNumberFieldProps } from '../routingNumberRules';
import { RtnValidationContext, useRtnValidation } from '../useRoutingNumberLookup';
import { ActivationText } from './ActivationText';
import {
  accountNumberField,
  addressFields,
  bankFields,
  groupField,
  hiddenField,
  nameFields,
  toRecipientDraft,
} from './commonFields';
import { ProviderFieldsForm } from './ProviderFieldsForm';
import type { ProviderFormProps } from './providerFormProps';
import { RoutingNumberField } from './RoutingNumberField';
import { routingNumberRule } from './rules';

const METHOD = TransferMethod.Fedwire;
const texts = addRecipientL10n.forms;

/**
 * The name becomes required only once a valid intermediary routing number is entered; until then
 * it may stay blank, as many wires need no bank in between. The fallback keeps a missing number
 * from being checked as the text "undefined".
 */
const intermediaryFiNameRule = () =>
  schema
    .string()
    .textFieldPattern()
    .when('intermediaryRoutingNumber', ([number], rule) =>
      isValidRoutingNumber(String(number ?? '')) ? rule.required(texts.validate.intermediaryFiName.required) : rule,
    );

/** Who gets wires within the country, and the bank in between, if there is one. */
export function FedwireProviderForm(props: ProviderFormProps) {
  const { recipient, onSubmit, formValues, mmProviderProps } = props;
  const { provider } = recipient;
  const rtnValidation = useRtnValidation();
  // The type has to be set on the recipient by now; the footer relies on it as well.
  const routing = getRoutingNumberFieldProps(METHOD, recipient.type!);
  const { rtnValidationEnabled } = routing;
  // Results are kept per field name, so what is known about one bank's number does not affect the
  // rule of the other.
  const { routingNumber, intermediaryRoutingNumber } = rtnValidation.rtnValues;
  // The intermediary number takes the shared routing properties first and then overrides them: it
  // is optional, has its own texts, and points to its own name and address fields, so the
  // receiving bank's fields stay untouched. Its rule refers to the name field only while
  // validation is enabled, which is also when the name input is hidden. The saved number is passed
  // to the rule only if no bank name was saved with it; with a saved name, savedNumber is
  // undefined.
  const formConfig = {
    ...nameFields(props),
    ...addressFields(props),
    accountNumber: accountNumberField(props, METHOD),
    ...bankFields(props, routing, routingNumber),
    intermediaryRoutingNumber: {
      component: RoutingNumberField,
      initialValue: provider.intermediaryRoutingNumber,
      props: {
        ...routing,
        required: false,
        fiFieldName: 'intermediaryFiName',
        fiAddressFieldName: 'intermediaryFiAddress',
        label: texts.intermediaryRoutingNumber,
        institutionInfoText: texts.intermediaryFiNameConfirm,
        institutionInfoLabel: texts.intermediaryFiName,
        infoTooltipProps: { title: texts.intermediaryTooltipTitle, text: texts.intermediaryTooltipText },
      },
      validation: routingNumberRule({
        isOptional: true,
        isKnown: intermediaryRoutingNumber,
        fiNameField: rtnValidationEnabled ? 'intermediaryFiName' : undefined,
        savedNumber: provider.intermediaryFiName ? undefined : provider.intermediaryRoutingNumber,
      }),
    },
    intermediaryFiName: {
      component: TextField,
      initialValue: provider.intermediaryFiName,
      hidden: rtnValidationEnabled,
      props: { label: texts.intermediaryFiName, maxLength: 128 },
      validation: intermediaryFiNameRule(),
    },
    intermediaryFiAddress: hiddenField(provider.intermediaryFiAddress),
    ...groupField(props),
  };
  // Without this context the routing number fields would not share the validation state that the
  // rules above were built from.
  return (
    <RtnValidationContext value={rtnValidation}>
      <ProviderFieldsForm
        {...{ formConfig, formValues, mmProviderProps }}
        formFooter={
          <ActivationText transferMethod={METHOD} endpointType={recipient.type!} endpointProviderStatus={provider.status} />
        }
        onSubmit={(values) => {
          // The draft is made first and its attributes are then replaced by those of the
          // recipient, or by an empty list. The result of onSubmit is returned, so the form can
          // wait for the save.
          const draft = toRecipientDraft(recipient, METHOD, values);
          return onSubmit({ ...draft, provider: { ...draft.provider, attributes: provider.attributes ?? [] } });
        }}
      />
    </RtnValidationContext>
  );
}

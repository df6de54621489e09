/*
 * Builds the field descriptions that provider forms put together into a form config, and turns the
 * submitted values back into a recipient draft. The builders take start values from the recipient
 * and pair a component with its rule; the order in which a form spreads them is the order on the
 * screen. On submit, toRecipientDraft parts the recipient's own fields from those of the provider
 * by their names, so the key of a field decides where its value ends up. toBillPayDraft wraps it
 * and adds the preferred account.
 */
import type { RecipientDraft } from '@/api/money-movement';
import { EndpointAccountType, TransferMethod } from '@/api/money-movement-values';
import { ComboboxField } from '@/ui-kit/forms/ComboboxField';
import { PhoneField } from '@/ui-kit/forms/PhoneField';
import { PostalCodeField } from '@/ui-kit/forms/PostalCodeField';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextField } from '@/ui-kit/forms/TextField';
import { getState } from '@/core/global';
import { getStates } from '@/core/store';
import { schema } from '@/ui-kit/validation';
import { isRecipientGroupsEnabled } from '../../model/recipient';
import { recipientFieldTexts } from '../../texts/recipientFieldTexts';
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import { withClearNumbers } from '../accountNumbers';
import type { RoutingNumberFieldRules } from '../routingNumberRules';
import { AccountNumberField } from './AccountNumberField';
import type { FieldConfig, FormConfig } from './fieldConfig';
import { GroupButton } from './GroupButton';
import { PreferredAccountField } from './PreferredAccountField';
import type { ProviderFormProps } from './providerFormProps';
import { RoutingNumberField } from './RoutingNumberField';
import {
  accountNumberRule,
  achAccountNumberRule,
  addressRules,
  nameRule,
  nicknameRule,
  orHeld,
  phoneRule,
  requiredTextSchema,
  routingNumberRule,
} from './rules';

// The fields that several provider forms share. The name, the nickname and the group of a saved recipient are
// changed elsewhere.

const texts = addRecipientL10n.forms;

/**
 * The part of the form's props that the builders read, so that a caller need not have the rest.
 */
type Hosted = Pick<ProviderFormProps, 'recipient' | 'mmProviderProps' | 'chooseGroup'>;

/**
 * A saved recipient hides both fields, which also takes them out of the checks. A name that is
 * locked, or whose provider has sixFactorRequired, stays visible but disabled; its rule has to go
 * as well, because createFieldsSchema applies the rules of disabled fields too. The required flag
 * may stay, since getVisibleFields clears it for a disabled field.
 */
export const nameFields = ({ recipient: { id, name, nickname, provider } }: Hosted, isNameLocked = false): FormConfig => ({
  name: {
    component: TextField,
    weight: 2,
    initialValue: name,
    hidden: Boolean(id),
    disabled: isNameLocked || Boolean(provider.sixFactorRequired),
    required: true,
    props: { label: texts.name, maxLength: 32 },
    // What the bank's directory has given can't be changed here, so nothing is asked of it.
    validation: isNameLocked || provider.sixFactorRequired ? undefined : nameRule(),
  },
  nickname: {
    component: TextField,
    weight: 2,
    initialValue: nickname,
    hidden: Boolean(id),
    props: { label: texts.nickname, maxLength: 30 },
    validation: nicknameRule(),
  },
});

/**
 * Even when the button is hidden, the stored group is among the start values, so a saved recipient
 * keeps its group when toRecipientDraft reads it from the submitted values.
 */
export const groupField = ({ recipient: { id, group }, chooseGroup }: Hosted): FormConfig => ({
  group: {
    component: GroupButton,
    initialValue: group,
    hidden: Boolean(id) || !isRecipientGroupsEnabled(),
    props: { chooseGroup },
  },
});

/**
 * Without method props the field is hidden. The list that is offered is also the list that is
 * accepted: if a method offers just CHECKING, a stored SAVINGS is refused while the field is
 * shown, and the customer has to choose again.
 */
export const accountTypeField = ({ recipient, mmProviderProps }: Hosted): FieldConfig => {
  const options = mmProviderProps?.availableAccountTypes ?? Object.values(EndpointAccountType);
  // One message serves both a missing type and one that is not among the options.
  const { required } = texts.validate.accountType;
  return {
    component: SelectField,
    weight: 2,
    initialValue: recipient.provider.accountType,
    hidden: !mmProviderProps?.endpointAccountTypeRequired,
    required: true,
    props: { label: recipientFieldTexts.accountType, options, optionLabel: recipientFieldTexts.accountTypeName },
    validation: schema.string().required(required).oneOf(options, required),
  };
};

/**
 * Only ACH limits the length; for other methods the rule's maximum is Infinity. The rule finds the
 * number by field name among the form's values, not through its own value, so this field has to
 * stand under the key accountNumber in the form config.
 */
export const accountNumberField = ({ recipient }: Hosted, transferMethod: TransferMethod): FieldConfig => ({
  component: AccountNumberField,
  weight: 2,
  initialValue: recipient.provider.accountNumber,
  required: true,
  props: { transferMethod },
  validation: transferMethod === TransferMethod.Ach ? achAccountNumberRule() : accountNumberRule('accountNumber'),
});

/** The customer's number with a company. */
export const billerNumberField = ({ recipient }: Hosted, required: boolean): FieldConfig => ({
  component: AccountNumberField,
  weight: 2,
  initialValue: recipient.provider.accountNumber,
  required,
  validation: accountNumberRule('accountNumber', {
    ...texts.validate.accountNumber,
    required: required ? texts.validate.accountNumber.required : undefined,
  }),
});

/**
 * The requirement counts only while the field is shown. When bankFields hides it because lookups
 * are on, a missing name is reported by the rule of the routing number instead.
 */
export const fiNameField = ({ recipient }: Hosted, hidden: boolean): FieldConfig => ({
  component: TextField,
  initialValue: recipient.provider.fiName,
  hidden,
  required: true,
  props: { label: texts.fiName, maxLength: 128 },
  validation: requiredTextSchema(texts.validate.fiName.required),
});

/** The bank by its routing number, and its name where that can't be looked up. */
export function bankFields(props: Hosted, routing: RoutingNumberFieldRules, isKnown: boolean | undefined): FormConfig {
  // With lookups on, the routing number's rule waits for fiName to be filled or for the lookup to
  // end; with lookups off, the customer types the name and that rule ignores it. A number stored
  // without a name becomes savedNumber and passes the wait as long as it is unchanged, while any
  // other valid number has to wait.
  const { routingNumber, fiName, fiAddress } = props.recipient.provider;
  return {
    routingNumber: {
      component: RoutingNumberField,
      initialValue: routingNumber,
      required: true,
      props: routing,
      validation: routingNumberRule({
        isKnown,
        fiNameField: routing.rtnValidationEnabled ? 'fiName' : undefined,
        savedNumber: fiName ? undefined : routingNumber,
        flipProps: routing.flipProps,
      }),
    },
    fiName: fiNameField(props, routing.rtnValidationEnabled),
    fiAddress: hiddenField(fiAddress),
  };
}

/**
 * Carries a value through the form unseen and unchecked: getStartValues still includes it, so it
 * is submitted with the rest. The component is there because FieldConfig demands one.
 */
export const hiddenField = (initialValue: unknown): FieldConfig => ({ component: TextField, initialValue, hidden: true });

/**
 * The keys are paths, so createFieldsSchema gathers these rules in one nested primaryAddress
 * object. Each part is compared with its own stored value: changing the city puts the new city
 * under its rule, while an untouched line1 still passes as the bank holds it.
 */
export function addressFields({ recipient }: Hosted): FormConfig {
  const { primaryAddress = {} } = recipient.provider;
  // Read from the store at the time of the call. The same list feeds the options and the rule, so
  // what can be picked and what is accepted stay in step.
  const states = getStates(getState()) ?? [];
  const rules = addressRules(states);
  const text = texts.address;
  return {
    'primaryAddress.line1': {
      component: TextField,
      initialValue: primaryAddress.line1,
      required: true,
      props: { label: text.line1, maxLength: 40 },
      validation: orHeld(primaryAddress.line1, rules.line1),
    },
    'primaryAddress.line2': {
      component: TextField,
      initialValue: primaryAddress.line2,
      props: { label: text.line2, maxLength: 40 },
      validation: orHeld(primaryAddress.line2, rules.line2),
    },
    'primaryAddress.city': {
      component: TextField,
      weight: 3,
      initialValue: primaryAddress.city,
      required: true,
      props: { label: text.city, maxLength: 32 },
      validation: orHeld(primaryAddress.city, rules.city),
    },
    'primaryAddress.state': {
      component: ComboboxField,
      weight: 3,
      phoneWeight: 2,
      initialValue: primaryAddress.state,
      required: true,
      props: { label: text.state, options: states, optionLabel: 'name', fieldValue: 'abbreviation' },
      validation: orHeld(primaryAddress.state, rules.state),
    },
    'primaryAddress.postalCode': {
      component: PostalCodeField,
      weight: 3,
      phoneWeight: 2,
      initialValue: primaryAddress.postalCode,
      required: true,
      props: { label: text.zip },
      validation: orHeld(primaryAddress.postalCode, rules.postalCode),
    },
  };
}

/**
 * A stored number passes while it is untouched; once it is changed, phoneRule applies.
 */
export const phoneField = ({ recipient }: Hosted): FieldConfig => ({
  component: PhoneField,
  weight: 2,
  initialValue: recipient.provider.phoneNumber,
  required: true,
  props: { label: texts.phone },
  validation: orHeld(recipient.provider.phoneNumber, phoneRule()),
});

/** The recipient with what was typed: its own fields, and the provider with all others. */
export function toRecipientDraft(
  { type, provider }: RecipientDraft,
  transferMethod: TransferMethod,
  typed: Record<string, any>,
): RecipientDraft {
  // Whatever is not a name, nickname or group counts as a provider detail. A new field that
  // belongs to the recipient itself has to be taken out here, or it lands in the provider.
  const { name, nickname, group, ...details } = withClearNumbers(typed);
  // The order of the spreads matters: typed details replace stored ones, stored ones that the form
  // doesn't have survive, and transferMethod comes last so that neither can override it. An empty
  // group is sent as undefined.
  return { type, name, nickname, group: group || undefined, scheduleTypes: [], provider: { ...provider, ...details, transferMethod } };
}

/** From where the customer usually pays a bill; the customer's preference, not the bank's record. */
export const preferredAccountField = ({ recipient }: Hosted): FieldConfig => ({
  component: PreferredAccountField,
  weight: 2,
  initialValue: recipient.preferredAccountId,
  props: { recipient: { id: recipient.id, type: recipient.type, transferMethod: TransferMethod.BillPay } },
});

/** The account is handed on only when it differs from the stored one; the empty text forgets it. */
export function toBillPayDraft(recipient: RecipientDraft, typed: Record<string, any>): RecipientDraft {
  // Taken out before toRecipientDraft runs, which would otherwise put the account into the
  // provider.
  const { preferredAccountId = '', ...others } = typed;
  // A recipient without an id has nothing stored, so an account already set on a new draft counts
  // as changed: 2001 is compared with the empty text and handed on. For a saved recipient with
  // 2001, choosing 2001 again hands on nothing, and clearing it hands on the empty text.
  const stored = (recipient.id && recipient.preferredAccountId) ?? '';
  // Compared as text, so that a typed '2001' equals a stored 2001.
  const isChanged = String(preferredAccountId) !== String(stored);
  return {
    ...toRecipientDraft(recipient, TransferMethod.BillPay, others),
    ...(isChanged && { preferredAccountId }),
  };
}

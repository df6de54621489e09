/*
 * Builds the bill payment form for a person from shared name, address, phone and account fields
 * plus an email address, and submits the values as a draft of type Person.
 */
import { EndpointType } from '@/api/money-movement-values';
import { TextField } from '@/ui-kit/forms/TextField';
import { schema } from '@/ui-kit/validation';
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import {
  addressFields,
  groupField,
  nameFields,
  phoneField,
  preferredAccountField,
  toBillPayDraft,
} from './commonFields';
import { ProviderFieldsForm } from './ProviderFieldsForm';
import type { ProviderFormProps } from './providerFormProps';

const texts = addRecipientL10n.forms;

/** A person who gets checks by mail. */
export function BillPayPersonForm(props: ProviderFormProps) {
  const { recipient, onSubmit, formValues, mmProviderProps } = props;
  // The email rule checks the format only; nothing here makes the address required.
  const formConfig = {
    ...nameFields(props),
    ...addressFields(props),
    phoneNumber: phoneField(props),
    email: {
      component: TextField,
      weight: 2 as const,
      initialValue: recipient.provider.email,
      props: { label: texts.email, type: 'email' },
      validation: schema.string().email(texts.validate.email.valid),
    },
    preferredAccountId: preferredAccountField(props),
    ...groupField(props),
  };
  // The type is written after the spread, so the draft is saved as a person whatever type
  // toBillPayDraft took from the recipient.
  return (
    <ProviderFieldsForm
      {...{ formConfig, formValues, mmProviderProps }}
      onSubmit={(values) => onSubmit({ ...toBillPayDraft(recipient, values), type: EndpointType.Person })}
    />
  );
}

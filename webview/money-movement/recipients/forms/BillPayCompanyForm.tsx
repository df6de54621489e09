/*
 * Builds the bill payment form for a company whose details are largely known already. Flags on the
 * recipient's provider decide whether a phone number and a merchant ZIP code are asked for, and
 * the address is shown as plain text, not as inputs. On submit the values are turned into a bill
 * payment draft and handed to the caller.
 */
import { readZipCode } from '@/ui-kit/format';
import { StaticAddress } from '@/ui-kit/forms/StaticAddress';
import { PostalCodeField } from '@/ui-kit/forms/PostalCodeField';
import { Alert } from '@/ui-kit/layout/Alert';
import { Text } from '@/ui-kit/text/Text';
import { schema } from '@/ui-kit/validation';
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import {
  billerNumberField,
  groupField,
  nameFields,
  phoneField,
  preferredAccountField,
  toBillPayDraft,
} from './commonFields';
import { ProviderFieldsForm } from './ProviderFieldsForm';
import type { ProviderFormProps } from './providerFormProps';

const texts = addRecipientL10n.forms;

/** A company of the directory, or one that the bank knows: the customer adds little more than the account number. */
export function BillPayCompanyForm(props: ProviderFormProps) {
  const { recipient, onSubmit, formValues, mmProviderProps } = props;
  // These flags come with the recipient, so two companies can show different fields in the same
  // form.
  const { phoneRequired, merchantZipRequired, merchantZip, primaryAddress } = recipient.provider;
  // In phoneNumber, hidden stands after the spread so that it overrides whatever phoneField sets.
  // The merchant ZIP code is normalized by readZipCode before the required and format rules look
  // at it.
  const formConfig = {
    ...nameFields(props, true),
    accountNumber: billerNumberField(props, true),
    phoneNumber: { ...phoneField(props), hidden: !phoneRequired },
    merchantZip: {
      component: PostalCodeField,
      weight: 2 as const,
      initialValue: merchantZip,
      hidden: !merchantZipRequired,
      required: true,
      props: { label: texts.merchantZip },
      validation: schema.string().transform(readZipCode).required(texts.validate.merchantZip.required).zip(texts.validate.merchantZip.range),
    },
    preferredAccountId: preferredAccountField(props),
    ...groupField(props),
  };
  // The notice above the fields appears only with the phone field and explains why more is asked.
  // Below them stands the known address or, if none came with the recipient, a sentence in its
  // place.
  return (
    <ProviderFieldsForm
      {...{ formConfig, formValues, mmProviderProps }}
      formHeader={
        phoneRequired && (
          <Alert className="mb-4">
            {texts.moreInfoTitle}
            <br />
            {texts.moreInfoText('phone-required')}
          </Alert>
        )
      }
      formFooter={
        primaryAddress ? (
          <div className="d-flex flex-wrap justify-content-between mb-4">
            <Text weight="bold" className="mr-4">
              {texts.addressL10n}
            </Text>
            <StaticAddress address={primaryAddress} className="mb-0" />
          </div>
        ) : (
          <Text tag="p" mb={4}>
            {texts.addressOnFile}
          </Text>
        )
      }
      onSubmit={(values) => onSubmit(toBillPayDraft(recipient, values))}
    />
  );
}

/*
 * Edits a delivery address inside a surrounding form and offers, by a checkbox, to take the
 * recipient's primary address instead. The checkbox has no state of its own: it is ticked when the
 * form's address equals the primary one, so typing can tick or untick it too.
 */
import type { PostalAddress, Recipient } from '@/api/money-movement';
import { CheckableAddressFields } from '@/ui-kit/forms/CheckableAddressFields';
import { useFormState } from '@/ui-kit/forms/formState';
import { Divider } from '@/ui-kit/layout/Divider';
import { HtmlL10n } from '@/ui-kit/text/HtmlL10n';
import { schema } from '@/ui-kit/validation';
import { addRecipientL10n } from '../../../texts/recipientFormTexts';
import { validateAddressL10n } from '../../../texts/transferFormTexts';
import { fillAddress, isSameAddress } from '../rules/address';

export interface AddressValues {
  secondaryAddress: PostalAddress;
}

interface ValidateAddressFormProps {
  recipient: Recipient;
  hideTitle?: boolean;
  compact?: boolean;
}

/**
 * The name goes into a heading rendered as HTML, so these signs are written as their character
 * numbers: A&B becomes A&#38;B. A single pass keeps the new ampersands from being replaced again.
 */
const escapeHtml = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Where a payment in a hurry is delivered. It stands inside a form that holds `secondaryAddress`. */
export function ValidateAddressForm({ recipient, hideTitle = false, compact }: ValidateAddressFormProps) {
  const { values, setFieldValue } = useFormState<AddressValues>();
  const { primaryAddress, secondaryAddress } = recipient.provider;
  // What unticking brings back. A secondary address equal to the primary one would leave the box
  // ticked, so in that case undefined goes to fillAddress instead.
  const other = isSameAddress(primaryAddress, secondaryAddress) ? undefined : secondaryAddress;
  const usePrimary = (isTicked: boolean) =>
    void setFieldValue('secondaryAddress', fillAddress(isTicked ? primaryAddress : other));
  return (
    <div className="validate-address">
      {!hideTitle && (
        <>
          <HtmlL10n
            className="title"
            tag="h3"
            l10n={validateAddressL10n.heading(escapeHtml(recipient.nickname || recipient.name || ''))}
          />
          <Divider my={3} />
        </>
      )}
      <CheckableAddressFields
        name="secondaryAddress"
        compact={compact}
        labels={addRecipientL10n.forms.address}
        checkbox={
          // Of many companies the bank knows none.
          isSameAddress(primaryAddress, undefined)
            ? undefined
            : {
                id: `usePrimaryAddress_${recipient.id}`,
                label: validateAddressL10n.usePrimaryAddressLabel,
                checked: isSameAddress(values.secondaryAddress, primaryAddress),
                onChange: usePrimary,
              }
        }
      />
    </div>
  );
}

export const getValidateAddressSchema = () => schema.object({ secondaryAddress: schema.object().address() });

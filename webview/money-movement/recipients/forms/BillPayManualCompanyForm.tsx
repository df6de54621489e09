/*
 * Builds the bill payment form for a company typed in by hand, with name, address, phone and
 * account number as inputs. A notice above the fields tells why manual entry is needed, and the
 * submitted values go to the caller as a bill payment draft.
 */
import { Alert } from '@/ui-kit/layout/Alert';
import { requiresBillerAccountNumber } from '../../model/recipient';
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import {
  addressFields,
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

/** A company that the customer enters from a bill. */
export function BillPayManualCompanyForm(props: ProviderFormProps) {
  const { recipient, onSubmit, formValues, mmProviderProps } = props;
  // If both flags are set, sixFactorRequired wins: the notice joins its title and text, and the
  // one about manual entry is not shown.
  const { sixFactorRequired, confirmManual } = recipient.provider;
  // Whether the account number is required depends on the recipient and the provider's properties,
  // whereas BillPayCompanyForm passes a fixed true.
  const formConfig = {
    ...nameFields(props),
    ...addressFields(props),
    phoneNumber: phoneField(props),
    accountNumber: billerNumberField(props, requiresBillerAccountNumber(recipient, mmProviderProps)),
    preferredAccountId: preferredAccountField(props),
    ...groupField(props),
  };
  return (
    <ProviderFieldsForm
      {...{ formConfig, formValues, mmProviderProps }}
      formHeader={
        (sixFactorRequired || confirmManual) && (
          <Alert className="mb-4">
            {sixFactorRequired ? `${texts.moreInfoTitle} ${texts.sixFactorRequired}` : texts.manualEntryRequired}
          </Alert>
        )
      }
      onSubmit={(values) => onSubmit(toBillPayDraft(recipient, values))}
    />
  );
}

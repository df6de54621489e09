/*
 * Draws the routing number, account type and account number of an ACH account inside a form that
 * already exists. The inputs are tied to the form by name alone, and a choice between two sets of
 * names lets one form hold two accounts side by side. A setting and the provider's properties
 * decide whether the bank's name is typed by hand and whether an account type is asked for.
 */
import type { EndpointAccountType } from '@/api/money-movement-values';
import { TransferMethod } from '@/api/money-movement-values';
import { isEnabled } from '@/core/settings';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextField } from '@/ui-kit/forms/TextField';
import { readProviderProps } from '../../state/providerProps';
import { recipientFieldTexts } from '../../texts/recipientFieldTexts';
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import { AccountNumberField } from './AccountNumberField';
import { FieldCell } from './FieldGrid';
import { RoutingNumberField } from './RoutingNumberField';

/**
 * Has the same keys as secondAccount, so code can ask for names.fiName without knowing which
 * account it deals with.
 */
const firstAccount = {
  routingNumber: 'routingNumber',
  accountType: 'accountType',
  accountNumber: 'accountNumber',
  fiName: 'fiName',
  fiAddress: 'fiAddress',
} as const;

const secondAccount = {
  routingNumber: 'secondaryRoutingNumber',
  accountType: 'secondaryAccountType',
  accountNumber: 'secondaryAccountNumber',
  fiName: 'secondaryFiName',
  fiAddress: 'secondaryFiAddress',
} as const;

/**
 * For example, the routing number is found under routingNumber by default and under
 * secondaryRoutingNumber when secondary is true.
 */
export const getAchAccountFieldNames = (secondary = false) => (secondary ? secondAccount : firstAccount);

interface AchAccountFieldsProps {
  /** The fields of a second account, to which a part of each payment goes. */
  secondary?: boolean;
  disabled?: boolean;
}

/** An account at another bank. Stands inside a `FieldGrid`. */
export function AchAccountFields({ secondary, disabled }: AchAccountFieldsProps) {
  const names = getAchAccountFieldNames(secondary);
  const rtnValidationEnabled = isEnabled('moneyMovement.recipients.rtnValidation.enabled');
  // If there are no provider properties for ACH, the empty object leaves
  // endpointAccountTypeRequired undefined, and the account type is not drawn.
  const { endpointAccountTypeRequired, availableAccountTypes } = readProviderProps(TransferMethod.Ach) ?? {};
  // Placed beside the routing number only while routing number validation is off. With validation
  // on, this input is not rendered, and RoutingNumberField gets just the names of the bank's name
  // and address fields.
  const fiName = (
    <TextField name={names.fiName} label={addRecipientL10n.forms.fiName} maxLength={128} required disabled={disabled} />
  );
  return (
    <>
      <FieldCell>
        <RoutingNumberField
          name={names.routingNumber}
          fiFieldName={names.fiName}
          fiAddressFieldName={names.fiAddress}
          rtnValidationEnabled={rtnValidationEnabled}
          rightColumn={rtnValidationEnabled ? undefined : fiName}
          disabled={disabled}
        />
      </FieldCell>
      {endpointAccountTypeRequired && (
        <FieldCell weight={2}>
          <SelectField<EndpointAccountType>
            name={names.accountType}
            label={recipientFieldTexts.accountType}
            options={availableAccountTypes}
            optionLabel={recipientFieldTexts.accountTypeName}
            required
            disabled={disabled}
          />
        </FieldCell>
      )}
      <FieldCell weight={2}>
        <AccountNumberField name={names.accountNumber} required disabled={disabled} />
      </FieldCell>
    </>
  );
}

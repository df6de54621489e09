/*
 * Lays out the inputs of the tax form in a grid. Plain text inputs come from two small tables
 * drawn by PlainField, while the tax id, the payee code, the state and the postal code have inputs
 * of their own. Nothing is stored here: the fields are tied to the surrounding form by name, so
 * they need a form around them and names that match its values.
 */
import { useSelector } from 'react-redux';
import { NumberFormatBase } from 'react-number-format';
import { isEnabled } from '@/core/settings';
import { getStates } from '@/core/store/selectors';
import { ComboboxField } from '@/ui-kit/forms/ComboboxField';
import { MaskedField } from '@/ui-kit/forms/MaskedField';
import type { Mask } from '@/ui-kit/forms/masks';
import { NumberField } from '@/ui-kit/forms/NumberField';
import { PostalCodeField } from '@/ui-kit/forms/PostalCodeField';
import { TextField } from '@/ui-kit/forms/TextField';
import { digitsOf } from '@/ui-kit/format';
import { cryptoText } from '../cryptoText';

/**
 * Leaves the digits and cuts after the ninth: "123-45-67890" becomes "123456789". The mask and the
 * field's unmask both use it, so the shown text and the form's value follow one rule.
 */
const nineDigits = (text: string) => digitsOf(text).slice(0, 9);

/** "123456789" becomes 123-45-6789. */
const formatTaxId = (digits: string) =>
  [digits.slice(0, 3), digits.slice(3, 5), digits.slice(5)].filter(Boolean).join('-');

/**
 * Formats while the customer types: "1234" shows as 123-4, as the empty third group is filtered
 * out and leaves no trailing hyphen. It has to stay outside the component, since React mounts a
 * component anew when its identity changes, and the input would lose its focus.
 */
const TaxIdMask: Mask = (props) => <NumberFormatBase {...props} format={formatTaxId} removeFormatting={nineDigits} />;

/**
 * The name is the key in the form's values; the text is the middle part of two text names, so
 * "FirstName" gives drawerEnrollTaxInfoFirstNameLabel and drawerEnrollTaxInfoFirstNamePlaceholder.
 * Both texts must exist for an entry added here.
 */
const textFields = [
  { name: 'firstName', text: 'FirstName', required: true, autoComplete: 'given-name' },
  { name: 'middleName', text: 'MiddleName', required: false, autoComplete: 'additional-name' },
  { name: 'lastName', text: 'LastName', required: true, autoComplete: 'family-name' },
] as const;

/**
 * A table apart from textFields because the tax id and the payee code are drawn between the two.
 */
const placeFields = [
  { name: 'address', text: 'ResidentialAddress', required: true, autoComplete: 'street-address' },
  { name: 'city', text: 'City', required: true, autoComplete: 'address-level2' },
] as const;

/**
 * One field to a row on narrow screens, two from the medium breakpoint on.
 */
const column = 'col-12 col-md-6';

/**
 * Takes out the text, which serves only to build the names, and passes the rest, required and
 * autoComplete, on to the input.
 */
function PlainField({ name, text, ...field }: (typeof textFields | typeof placeFields)[number]) {
  return (
    <div className={column}>
      <TextField
        {...field}
        name={name}
        label={cryptoText(`drawerEnrollTaxInfo${text}Label`)}
        placeholder={cryptoText(`drawerEnrollTaxInfo${text}Placeholder`)}
      />
    </div>
  );
}

export function CryptoTaxInformationFields() {
  // The list shows a state's name, but the form keeps its abbreviation: choosing "New York" stores
  // "NY".
  const states = useSelector(getStates);
  return (
    <div className="row">
      {textFields.map((field) => (
        <PlainField key={field.name} {...field} />
      ))}
      <div className={column}>
        <MaskedField
          name="taxIdNumber"
          required
          numeric
          autoComplete="off"
          label={cryptoText('drawerEnrollTaxInfoTaxIdNumberLabel')}
          placeholder={cryptoText('drawerEnrollTaxInfoTaxIdNumberPlaceholder')}
          infoTooltipProps={{
            title: cryptoText('drawerEnrollTaxIdNumberTooltipTitle'),
            text: cryptoText('drawerEnrollTaxIdNumberTooltipText'),
          }}
          mask={TaxIdMask}
          unmask={nineDigits}
        />
      </div>
      {isEnabled('crypto.currency.w9.exempt.payee.field.enabled') && (
        <div className={column}>
          <NumberField
            name="exemptPayeeCode"
            maxLength={2}
            label={cryptoText('drawerEnrollTaxInfoExemptPayeeCodeLabel')}
            placeholder={cryptoText('drawerEnrollTaxInfoExemptPayeeCodePlaceholder')}
            helperText={cryptoText('drawerEnrollTaxInfoExemptPayeeCodeHelperText')}
          />
        </div>
      )}
      {placeFields.map((field) => (
        <PlainField key={field.name} {...field} />
      ))}
      <div className={column}>
        <ComboboxField
          name="state"
          required
          label={cryptoText('drawerEnrollTaxInfoStateLabel')}
          placeholder={cryptoText('drawerEnrollTaxInfoStatePlaceholder')}
          options={states}
          optionLabel="name"
          fieldValue="abbreviation"
        />
      </div>
      <div className={column}>
        <PostalCodeField
          name="postalCode"
          required
          autoComplete="postal-code"
          label={cryptoText('drawerEnrollTaxInfoPostalCodeLabel')}
          placeholder={cryptoText('drawerEnrollTaxInfoPostalCodePlaceholder')}
        />
      </div>
    </div>
  );
}

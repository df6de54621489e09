/*
 * Renders one phone number of the form: the field, a choice of kind for a new entry, and the
 * switches that belong to a mobile number. PhoneList works out what is allowed and passes it in as
 * flags. A new kind goes through changeField in ContactForm, which adjusts the switches' values
 * too, so nothing is done about that here.
 */
import type { ContactLists, DestinationType, ProfileContact } from '@/api/profile';
import { useFormState } from '@/ui-kit/forms/formState';
import { PhoneField } from '@/ui-kit/forms/PhoneField';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { ToggleField } from '@/ui-kit/forms/ToggleField';
import { profileL10n } from '../profileL10n';
import { ContactEntryFrame } from './ContactEntryFrame';
import { contactFormHelper } from './contactFormHelper';

const { contacts: texts } = profileL10n;

interface Props {
  phoneContactItem: ProfileContact;
  index: number;
  disabled: boolean;
  /**
   * When false, the number is also required: an entry that has to stay must not be left blank.
   */
  allowDelete: boolean;
  allowAutoFocus: boolean;
  isSMSChangeEnabled: boolean;
  isOOBEnabled: boolean;
  isPrimary: boolean;
  phoneTypes: DestinationType[];
}

export function PhoneEntry(props: Props) {
  const { phoneContactItem, index, disabled, allowDelete, allowAutoFocus, isSMSChangeEnabled, isOOBEnabled } = props;
  const { values, setValues } = useFormState<ContactLists>();
  const { id, type, subType } = phoneContactItem;
  // changeField recognises the kind by this very pattern, so a change to the name has to be made
  // there as well.
  const name = `phoneNumbers[${index}]`;
  // newContact sets no id. Saved numbers keep their kind; only a new one gets the select.
  const isNew = id === undefined;
  // Follows the kind now in the form, so the switches come and go as soon as another one is
  // picked.
  const isMobile = contactFormHelper.isMobile(subType);
  const label = texts.label(type, subType);
  // The entry's own kind is handed over to keep it among the options. If it is the only one, there
  // is nothing to choose and the select is left out.
  const options = contactFormHelper.getAvailablePhoneTypes(values.phoneNumbers, props.phoneTypes, props.isPrimary, subType);
  const remove = () => void setValues(contactFormHelper.deletePhone(values, index));
  return (
    <ContactEntryFrame
      label={label}
      onDelete={allowDelete ? remove : undefined}
      field={
        <>
          {isNew && options.length !== 1 && (
            <SelectField
              name={`${name}.subType`}
              label={texts.phoneType()}
              options={options}
              optionLabel="label"
              fieldValue="value"
            />
          )}
          <PhoneField
            name={`${name}.value`}
            label={label}
            autoComplete="off"
            autoFocus={allowAutoFocus && isNew}
            required={!allowDelete}
            disabled={disabled}
          />
        </>
      }
    >
      {isMobile && isSMSChangeEnabled && (
        <ToggleField
          name={`${name}.sms`}
          id={`toggleSMS-${subType}-${index}`}
          label={texts.sms()}
          aria-describedby={`${name}.value`}
          disabled={disabled}
        />
      )}
      {isMobile && isOOBEnabled && (
        <ToggleField
          name={`${name}.outOfBand`}
          id={`toggleOutOfBand-${subType}-${index}`}
          label={texts.outOfBand()}
          aria-describedby={`${name}.value`}
          disabled={disabled}
        />
      )}
    </ContactEntryFrame>
  );
}

/*
 * Lists the phone numbers of the form, with a button for another and notes on text messages below.
 * Settings, limits and the numbers now in the form are turned into flags for each entry on every
 * render, so adding or deleting one number can change what the others allow.
 */
import { useState } from 'react';
import { ContactType, PhoneSubType, type ContactLists, type DestinationType, type ProfileContact } from '@/api/profile';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { useFormState } from '@/ui-kit/forms/formState';
import { Text } from '@/ui-kit/text/Text';
import { profileL10n } from '../profileL10n';
import { contactFormHelper, newContact } from './contactFormHelper';
import { contactSettings } from './contactSettings';
import { PhoneEntry } from './PhoneEntry';

const { contacts: texts } = profileL10n;

interface Props {
  phoneTypes: DestinationType[];
  isPrimary: boolean;
}

export function PhoneList({ phoneTypes, isPrimary }: Props) {
  // The initial values are needed to tell whether text messages were switched off since the form
  // opened.
  const { values, initialValues, setValues } = useFormState<ContactLists>();
  const [allowAutoFocus, setAllowAutoFocus] = useState(false);
  const { phoneNumbers } = values;
  const { canChangePhones, needsOnePhone, needsWorkPhone, isSMSChangeEnabled, isOOBEnabled } = contactSettings();

  // Judged against the whole list: with needsOnePhone, either of two numbers can be deleted, but
  // the one left over then loses its button. Under needsWorkPhone, users other than the primary
  // one keep each work number, even a second.
  const mayDelete = ({ subType, readOnly }: ProfileContact) =>
    canChangePhones &&
    !readOnly &&
    !(needsOnePhone && phoneNumbers.length === 1) &&
    !(needsWorkPhone && !isPrimary && subType === PhoneSubType.Work);
  // No own kind is passed here, so only kinds with room left count.
  const mayAdd = canChangePhones && contactFormHelper.getAvailablePhoneTypes(phoneNumbers, phoneTypes, isPrimary).length > 0;
  const add = () => {
    setAllowAutoFocus(true);
    // Home is just a fallback; the helper replaces it with the first free kind, and the button
    // shows only while there is one.
    const entry = newContact(ContactType.Phone, PhoneSubType.Home);
    contactFormHelper.addAdditionalPhoneToForm(values, setValues, entry, phoneTypes, isPrimary, isSMSChangeEnabled);
  };

  // Reachable by focus() but not by the Tab key: ContactEntryFrame finds this element by its
  // contact-list class and focuses it before an entry goes.
  return (
    <div className="contact-list phone-list" tabIndex={-1}>
      {phoneNumbers.map((contact, index) => (
        <PhoneEntry
          key={index}
          phoneContactItem={contact}
          disabled={!canChangePhones || Boolean(contact.readOnly)}
          allowDelete={mayDelete(contact)}
          {...{ index, allowAutoFocus, isSMSChangeEnabled, isOOBEnabled, isPrimary, phoneTypes }}
        />
      ))}
      {mayAdd && (
        <OutlinedButton block className="add-phone-btn" onClick={add}>
          {texts.addPhoneBtn()}
        </OutlinedButton>
      )}
      {isSMSChangeEnabled && contactFormHelper.hasMobileSubType(phoneNumbers) && (
        <Text tag="p" size="sm" mt={3}>
          {texts.smsDisclaimer()}
        </Text>
      )}
      {isSMSChangeEnabled && contactFormHelper.smsHasBeenDisabled(initialValues.phoneNumbers, phoneNumbers) && (
        <Text tag="p" size="sm" mt={3} role="status">
          {texts.smsDisableDisclaimer()}
        </Text>
      )}
    </div>
  );
}

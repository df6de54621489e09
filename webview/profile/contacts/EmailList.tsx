/*
 * Lists the e-mail addresses of the form and offers a button for one more. The addresses already
 * there decide which kind comes next; the settings and the kind's maxCount decide whether it may
 * be added.
 */
import { useState } from 'react';
import { ContactType, EmailSubType, type ContactLists, type DestinationType } from '@/api/profile';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { useFormState } from '@/ui-kit/forms/formState';
import { profileL10n } from '../profileL10n';
import { contactFormHelper, newContact } from './contactFormHelper';
import { contactSettings } from './contactSettings';
import { EmailEntry } from './EmailEntry';

const { contacts: texts } = profileL10n;

interface Props {
  emailTypes: DestinationType[];
  isPrimary: boolean;
}

export function EmailList({ emailTypes, isPrimary }: Props) {
  const { values, setValues } = useFormState<ContactLists>();
  // False until the first add, so no field takes the focus when the form opens.
  const [allowAutoFocus, setAllowAutoFocus] = useState(false);
  const { emailAddresses } = values;
  const next = contactFormHelper.findNextEmailType(emailAddresses);
  const { canAddAlternateEmail, canAddAdditionalEmail } = contactSettings();

  const mayAdd = () => {
    // A new one would not show to anybody else.
    if (!isPrimary) return false;
    // A kind that is not on offer, or has no maxCount, counts as zero and cannot be added.
    const maxCount = emailTypes.find(({ internalName }) => internalName === next)?.maxCount ?? 0;
    // Alternate comes next only while the form has none, so there is nothing to count.
    if (next === EmailSubType.Alternate) return canAddAlternateEmail && maxCount > 0;
    // With a maxCount of 3, two additional addresses leave room for one more and three hide the
    // button.
    return canAddAdditionalEmail && emailAddresses.filter(({ subType }) => subType === next).length < maxCount;
  };
  const add = () => {
    setAllowAutoFocus(true);
    contactFormHelper.addEmailToForm(values, setValues, newContact(ContactType.Email, next));
  };

  // The tabIndex lets ContactEntryFrame move the focus here when an entry is deleted. Users other
  // than the primary one see just the first address; the rest stay in the form's values.
  return (
    <div className="contact-list email-list" tabIndex={-1}>
      {(isPrimary ? emailAddresses : emailAddresses.slice(0, 1)).map((contact, index) => (
        <EmailEntry
          key={index}
          emailContactItem={contact}
          inputName={`emailAddresses[${index}]`}
          index={index}
          allowAutoFocus={allowAutoFocus}
        />
      ))}
      {mayAdd() && (
        <OutlinedButton block className="add-email-btn" onClick={add}>
          {texts.addEmailBtn()}
        </OutlinedButton>
      )}
    </div>
  );
}

/*
 * Loads the kinds of contact on offer, then lets the customer edit e-mail addresses and phone
 * numbers in one form. The starting lists are taken from the profile once and serve twice: as the
 * form's initial values and as the base that shows what was changed here. A save reads the profile
 * again, lays the changes over it and sends the result through the guarded request. The answer
 * goes to setContacts before done is called.
 */
import { useState } from 'react';
import { type ContactLists, type ProfileDetails, type ValidDestinationTypes } from '@/api/profile';
import { OtpFeatureContext, useGuardedRequest } from '@/consent/public';
import { followLink } from '@/core/rest';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { setIn } from '@/ui-kit/forms/formState';
import { sameValue } from '@/ui-kit/forms/sameProps';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { notifySuccess } from '@/ui-kit/notifications';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { FormButtons } from '../FormButtons';
import { fetchOwnProfile } from '../profileApi';
import { profileL10n } from '../profileL10n';
import { tellFailedSave } from '../tellFailedSave';
import { useColumnStyles } from '../useColumnStyles';
import { contactFormHelper } from './contactFormHelper';
import { contactSettings } from './contactSettings';
import { contactValidationSchema } from './contactValidationSchema';
import { EmailList } from './EmailList';
import { PhoneList } from './PhoneList';

const { contacts: texts } = profileL10n;
const { toLists, keepOthersContacts } = contactFormHelper;

export interface ContactFormProps {
  done: () => void | Promise<void>;
  profile: ProfileDetails;
  /**
   * Gets the lists the server answered with, not the ones typed in.
   */
  setContacts: (contacts: ContactLists) => void;
  reloadProfile: () => void;
}

/** With the kind of a phone change its text messages. */
function changeField(values: ContactLists, name: string, value: unknown): ContactLists {
  // Only the kind of a phone matches: phoneNumbers[2].subType gives the position '2', while
  // phoneNumbers[2].value gives none and is set like any other field.
  const [, position] = /^phoneNumbers\[(\d+)\]\.subType$/.exec(name) ?? [];
  // The position is still a string here, so '0' counts as found and the first phone is not passed
  // over.
  if (!position) return setIn(values, name, value);
  const { isMobile, changeFromMobile, changeToMobile } = contactFormHelper;
  const subType = String(value);
  // The last argument says that the customer has no switch for text messages; they are then turned
  // on with the change to mobile.
  return isMobile(subType)
    ? changeToMobile(values, Number(position), subType, !contactSettings().isSMSChangeEnabled)
    : changeFromMobile(values, Number(position), subType);
}

export function ContactForm({ done, profile: { type, contacts = [], links }, setContacts, reloadProfile }: ContactFormProps) {
  const columns = useColumnStyles();
  const { send, codeModal } = useGuardedRequest(OtpFeatureContext.ProfileContactChange);
  // Both links are taken for granted in this component, since ContactSection offers editing only
  // when the profile has them.
  const [types, { error }, reload] = useAsync(() => followLink<ValidDestinationTypes>(links!.validDestinationTypes!));
  // Held in state so that a newer profile from the parent does not move the base of the comparison
  // while the form is open.
  const [initial] = useState(() => toLists(contacts));
  const [validation] = useState(() => contactValidationSchema(initial));
  const isPrimary = type === 'PRIMARY';

  const save = async (values: ContactLists) => {
    // An additional address may be left empty, and is none then.
    const lists = { ...values, emailAddresses: values.emailAddresses.filter(({ value }) => value) };
    // Compared after the blank addresses are gone, so an added e-mail field that was left empty
    // causes no request by itself.
    if (sameValue(lists, initial)) return done();
    try {
      const saved = await send(async (options) => {
        // Read just before sending, to keep what was changed elsewhere since the form opened. If
        // no profile comes back, the contacts from the props stand in.
        const latest = toLists((await fetchOwnProfile())?.contacts ?? contacts);
        return followLink<ContactLists>(links!.editContacts!, keepOthersContacts(initial, lists, latest), options);
      });
      // Without an answer nothing counts as saved: no message is shown and done is not called.
      if (!saved) return;
      notifySuccess({ message: texts.successMessage() });
      setContacts(saved);
      await done();
    } catch (failure) {
      tellFailedSave(failure, reloadProfile);
    }
  };

  // This early return has to stay below the hooks, which React needs in the same order on each
  // render.
  if (!types) return error ? <LoadFailure inCard error={error} onRetry={reload} /> : <ListPlaceholder />;
  return (
    <Card>
      <FormContainer
        initialValues={initial}
        validationSchema={validation}
        applyChange={changeField}
        onSubmit={save}
      >
        <Form className="contact-form" autoComplete="off">
          <TypedGuard />
          <div data-field="" className={columns.columns}>
            <EmailList emailTypes={types.emailTypes} isPrimary={isPrimary} />
            <PhoneList phoneTypes={types.phoneTypes} isPrimary={isPrimary} />
          </div>
          <Divider my={4} />
          <FormButtons />
        </Form>
      </FormContainer>
      {codeModal}
    </Card>
  );
}

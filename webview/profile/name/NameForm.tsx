/*
 * Lets the customer change first, middle and last name, and saves them through the profile's own
 * edit link. The names from the moment of opening serve as a baseline. On submit the profile is
 * fetched afresh, and baseline, typed values and fresh names are merged into what is sent. A
 * successful save goes to the context, which shows it on the page, and then the form closes; a
 * failure goes to the shared handler without closing it.
 */
import { use, useState } from 'react';
import type { ProfileDetails } from '@/api/profile';
import { followLink } from '@/core/rest';
import type { ProfileNames } from '@/core/session';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { keepOthersChanges } from '@/ui-kit/forms/keepOthersChanges';
import { sameProps } from '@/ui-kit/forms/sameProps';
import { TextField } from '@/ui-kit/forms/TextField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { notifySuccess } from '@/ui-kit/notifications';
import { schema } from '@/ui-kit/validation';
import { FormButtons } from '../FormButtons';
import { ProfileNameContext } from '../page/ProfileNameContext';
import { fetchOwnProfile } from '../profileApi';
import { profileL10n } from '../profileL10n';
import { tellFailedSave } from '../tellFailedSave';

const { nameUpdate: texts } = profileL10n;

/**
 * A function, so that the texts are looked up when the schema is built and not when the module
 * loads. The middle name has no rule and may stay empty.
 */
const createSchema = () =>
  schema.object({
    firstName: schema.string().trim().required(texts.firstNameRequired()),
    lastName: schema.string().trim().required(texts.lastNameRequired()),
  });

/**
 * Absent names become empty strings, so a profile without a middle name compares equal to a field
 * left untouched. The defaults step in for undefined, not for null.
 */
const namesOf = ({ firstName = '', middleName = '', lastName = '' }: ProfileDetails) => ({ firstName, middleName, lastName });

interface Props {
  profile: ProfileDetails;
  onClose: () => void;
}

export default function NameForm({ profile, onClose }: Props) {
  const { setName, reloadProfile } = use(ProfileNameContext);
  const { links } = profile;
  // The profile may be read again meanwhile; what another device has changed isn't the customer's own change.
  const [initial] = useState(() => namesOf(profile));

  const save = async (values: typeof initial) => {
    // With no edit link, or with nothing changed, the form closes without a request and without a
    // success message.
    if (!links?.editName || sameProps(values, initial)) return onClose();
    try {
      // Must be read before the save, as the merge needs the names as they are now. If the own
      // profile isn't found, the one from the props stands in.
      const latest = namesOf((await fetchOwnProfile()) ?? profile);
      const saved = await followLink<ProfileNames>(links.editName, keepOthersChanges(initial, values, latest));
      notifySuccess({ message: texts.successMessage() });
      // Takes the names from the answer to the save, not from the fields, since the merge may have
      // sent others than those typed.
      setName({ firstName: saved.firstName, middleName: saved.middleName, lastName: saved.lastName });
      onClose();
    } catch (failure) {
      tellFailedSave(failure, reloadProfile);
    }
  };
  return (
    <FormContainer initialValues={initial} validationSchema={createSchema} onSubmit={save}>
      <Form className="name-form">
        <TypedGuard />
        <div className="row">
          <div className="col-12 col-md-4">
            <TextField name="firstName" label={texts.firstNameLabel()} maxLength={40} required autoFocus autoComplete="given-name" />
          </div>
          <div className="col-12 col-md-4">
            <TextField name="middleName" label={texts.middleNameLabel()} maxLength={40} autoComplete="additional-name" />
          </div>
          <div className="col-12 col-md-4">
            <TextField name="lastName" label={texts.lastNameLabel()} maxLength={100} required autoComplete="family-name" />
          </div>
        </div>
        <FormButtons onCancel={onClose} />
      </Form>
    </FormContainer>
  );
}

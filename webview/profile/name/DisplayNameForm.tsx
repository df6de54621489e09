/*
 * Lets the customer change the display name and saves it through a link that comes with the
 * profile. The saved name goes into ProfileNameContext, so whoever reads it there gets the new one
 * without a reload. A failed save leaves the form open and hands reloadProfile to tellFailedSave.
 */
import { use } from 'react';
import type { ProfileDetails } from '@/api/profile';
import { followLink } from '@/core/rest';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { TextField } from '@/ui-kit/forms/TextField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { notifySuccess } from '@/ui-kit/notifications';
import { schema } from '@/ui-kit/validation';
import { FormButtons } from '../FormButtons';
import { ProfileNameContext } from '../page/ProfileNameContext';
import { profileL10n } from '../profileL10n';
import { tellFailedSave } from '../tellFailedSave';

const { digitalBankingDisplayName: texts } = profileL10n;

/**
 * A function, so that the text for an empty name is looked up when the schema is built and not at
 * import.
 */
const createSchema = () => schema.object({ displayName: schema.string().trim().required(texts.required()) });

interface Props {
  profile: ProfileDetails;
  onClose: () => void;
}

/**
 * A missing name becomes an empty field, and the same value later tells whether anything changed.
 */
export default function DisplayNameForm({ profile: { displayName: before = '', links }, onClose }: Props) {
  const { setDigitalBankingDisplayName, reloadProfile } = use(ProfileNameContext);

  const save = async ({ displayName }: { displayName: string }) => {
    // Nothing is sent for an unchanged name or without the link; the form closes with no message.
    if (!links?.editDisplayName || displayName === before) return onClose();
    try {
      const saved = await followLink<{ displayName: string }>(links.editDisplayName, { displayName });
      notifySuccess({ message: texts.successMessage() });
      // Takes the name from the answer and not from the field, so what is shown is what was
      // stored.
      setDigitalBankingDisplayName(saved.displayName);
      onClose();
    } catch (failure) {
      tellFailedSave(failure, reloadProfile);
    }
  };
  return (
    <FormContainer initialValues={{ displayName: before }} validationSchema={createSchema} onSubmit={save}>
      <Form className="display-name-form">
        <TypedGuard />
        <TextField
          name="displayName"
          label={texts.label()}
          helperText={texts.helperText()}
          maxLength={40}
          required
          autoFocus
          autoComplete="nickname"
        />
        <FormButtons onCancel={onClose} />
      </Form>
    </FormContainer>
  );
}

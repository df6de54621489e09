/*
 * Shows a form that renames the saved recipient handed over in the router state, with a delete
 * button behind a confirmation dialog. Both actions go through the guarded `send`, which supplies
 * the request options for the service call and whose `codeModal` is drawn inside the form. A falsy
 * result leaves the customer on the page. Success, or an error saying that the record is missing,
 * leads back to the list.
 */
import { useState } from 'react';
import type { ZelleRecipient } from '@/api/zelle';
import { OtpFeatureContext, useGuardedRequest } from '@/consent/public';
import { isMissing } from '@/core/rest';
import { useHistory, useLocation } from '@/core/router';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifySuccess } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { ZelleAvatar } from '../frame/ZelleAvatar';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { ZelleStepForm } from '../frame/ZelleStepForm';
import { getRecipientToken, getZelleRecipientName, isRecipientZelleEnrolled } from '../model/recipient';
import { ZellePaths } from '../paths';
import { createRecipientSchema, ZelleRecipientForm, type ZelleRecipientFormValues } from '../recipients/ZelleRecipientForm';
import { tellRecipientChange } from '../recipients/useRecipients';
import { deleteZelleRecipient, updateZelleRecipient } from '../services/recipientServices';
import { useZelleConfig } from '../state/zelleConfig';
import { deleteRecipientTexts, editRecipientTexts as texts } from '../texts/settingsTexts';
import { updateRecipientTexts } from '../texts/updateRecipientTexts';
import { say } from '../texts/zelleText';
import { tellFailedSave } from './changeProfile';

/** A new name for a saved person, or the end of the record. */
export default function ZelleEditRecipient() {
  const history = useHistory();
  // The page has to be opened with a state that holds the recipient, since the destructuring
  // throws on an undefined state.
  const { recipient } = useLocation<{ recipient: ZelleRecipient }>().state;
  const { zelleRecipientNameRegex } = useZelleConfig();
  const [isDeleting, setDeleting] = useState(false);
  const { send, codeModal } = useGuardedRequest(OtpFeatureContext.Recipient);
  const isShown = useIsShown();
  // A request may end after the customer has left the page. Navigating then would pull them away
  // from where they are, so the change is only announced.
  const toList = () => {
    if (isShown()) history.goUpTo(ZellePaths.SettingsManageRecipientsSearch, ZellePaths.SettingsManageRecipient);
    else tellRecipientChange();
  };

  const save = async ({ recipientName }: ZelleRecipientFormValues) => {
    try {
      // The service reads the record afresh before it writes, so of this copy the nickname is what
      // overrides the bank's present values.
      const isSaved = await send((options) =>
        updateZelleRecipient({ ...recipient, nickname: recipientName.trim() }, options),
      );
      // Without a saved record there is neither a success message nor navigation, and the form
      // keeps what was typed.
      if (!isSaved) return;
      notifySuccess({ message: say(updateRecipientTexts.recipientUpdated) });
      toList();
    } catch (failure) {
      // The name that was typed stays for another try, unless another device has deleted the person.
      tellFailedSave(failure);
      if (isMissing(failure)) toList();
    }
  };
  const remove = async () => {
    try {
      // Boolean turns the fulfilled answer, an object, into true, so `isGone` is a plain flag.
      const isGone = await send(async (options) => Boolean(await deleteZelleRecipient(recipient.id, options)));
      if (isGone) return toList();
    } catch (failure) {
      // A record that is missing already is what the customer wanted, so this counts as a
      // successful delete and shows no error.
      if (isMissing(failure)) return toList();
      tellFailedSave(failure);
    }
    // Reached after a falsy result or any other failure: the dialog closes and the form stays for
    // another try.
    return setDeleting(false);
  };

  return (
    <FormContainer
      initialValues={{ recipientName: getZelleRecipientName(recipient), recipientToken: getRecipientToken(recipient) ?? '' }}
      validationSchema={createRecipientSchema(zelleRecipientNameRegex)}
      onSubmit={save}
    >
      {({ dirty, isSubmitting }) => (
        <ZelleStepForm>
          <ZelleStepContainer
            className="zelle-edit-recipient"
            title={texts.title}
            showRightNavButton
            submitsForm
            submitTitle={say(texts.saveBtn)}
            submitAllowed={dirty && !isSubmitting}
            cancelTitle={say(texts.deleteBtn)}
            cancelAllowed
            onCancel={() => setDeleting(true)}
          >
            <ZelleAvatar large name={getZelleRecipientName(recipient)} showZLogo={isRecipientZelleEnrolled(recipient)} />
            <ZelleRecipientForm isEditMode />
          </ZelleStepContainer>
          <ConfirmModal
            isOpen={isDeleting}
            title={say(deleteRecipientTexts.title)}
            text={say(deleteRecipientTexts.subtitle)}
            confirmText={say(deleteRecipientTexts.okBtn)}
            cancelText={say(deleteRecipientTexts.cancelBtn)}
            onConfirm={remove}
            onClose={() => setDeleting(false)}
          />
          {codeModal}
        </ZelleStepForm>
      )}
    </FormContainer>
  );
}

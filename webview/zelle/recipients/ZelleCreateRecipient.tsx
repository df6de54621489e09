/*
 * Collects the name and token of somebody new and passes them to useNewRecipient, which supplies
 * the starting values, the submit handler and the state of both follow-up steps. The form is shown
 * first; a confirmation may open above it, and while a verification is pending the code check
 * replaces the form altogether. What an earlier step already knows arrives through the location's
 * state. In the app, a contact from the phone can fill both fields.
 */
import { useState } from 'react';
import { isMobileApp } from '@/core/bridge';
import { useLocation } from '@/core/router';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { useFormState } from '@/ui-kit/forms/formState';
import { Text } from '@/ui-kit/text/Text';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { ZelleStepForm } from '../frame/ZelleStepForm';
import { ZellePaths } from '../paths';
import { useZelleConfig } from '../state/zelleConfig';
import { createRecipientTexts as texts } from '../texts/recipientTexts';
import { say } from '../texts/zelleText';
import { DeviceContactButton } from './DeviceContacts';
import { OutOfBandCheck } from './OutOfBandCheck';
import { RecipientConfirmationModal } from './RecipientConfirmationModal';
import { useNewRecipient, type NewRecipientState } from './useNewRecipient';
import { createRecipientSchema, ZelleRecipientForm, type ZelleRecipientFormValues } from './ZelleRecipientForm';

/** Fills in somebody from the phone's contacts. */
function DeviceContactPick({ onPick }: { onPick: () => void }) {
  // Reads the surrounding form, so this component has to be rendered inside FormContainer.
  const { setFieldValue, setFieldTouched } = useFormState<ZelleRecipientFormValues>();
  // A contact that lacks a name or token gives undefined, which the default turns into an empty
  // field. Nothing of a contact picked earlier is left beside the new one.
  const fill = (name: keyof ZelleRecipientFormValues, value = '') => {
    void setFieldTouched(name, true, false);
    void setFieldValue(name, value);
  };
  return (
    <DeviceContactButton
      onContactSelect={({ name, token }) => {
        fill('recipientName', name);
        fill('recipientToken', token);
        onPick();
      }}
    />
  );
}

/** Somebody who isn't in the customer's list yet. */
export default function ZelleCreateRecipient() {
  const { pathname, state: handedOver } = useLocation<NewRecipientState | undefined>();
  // Opened without anything handed over, the location has no state; the empty object lets the hook
  // and the isScanned check below work all the same.
  const state = handedOver ?? {};
  const { zelleRecipientNameRegex } = useZelleConfig();
  const { initialValues, isTokenLocked, submit, registered, verification, codeModal } = useNewRecipient(state);
  const [isPicked, setPicked] = useState(false);

  // Going back cancels the verification, and a right code finishes it. The code modal is rendered
  // in this branch as well as below, because requests sent from either view may need it.
  if (verification) {
    return (
      <ZelleStepContainer title={texts.title} hideActions onBack={verification.cancel}>
        <OutOfBandCheck recipientName={initialValues.recipientName} onDone={() => void verification.finish()} />
        {codeModal}
      </ZelleStepContainer>
    );
  }
  // A picked contact wins over the handed-over token. With a token from the search the customer is
  // asked for the name, and with neither for the token.
  const prompt = isPicked ? texts.devicePrompt : initialValues.recipientToken ? texts.namePrompt : texts.tokenPrompt;
  return (
    <FormContainer initialValues={initialValues} validationSchema={createRecipientSchema(zelleRecipientNameRegex)} onSubmit={submit}>
      <ZelleStepForm>
        <ZelleStepContainer
          className="zelle-create-recipient"
          title={texts.title}
          // Of a payment, it is the step before.
          backUrl={pathname === ZellePaths.SettingsAddRecipient ? ZellePaths.SettingsManageRecipientsSearch : undefined}
          showRightNavButton
          submitsForm
          submitTitle={say(texts.submitBtn)}
          submitAllowed
        >
          <Text tag="h2" size="lg">
            {say(prompt)}
          </Text>
          {isMobileApp() && !isTokenLocked && !state.isScanned && <DeviceContactPick onPick={() => setPicked(true)} />}
          <ZelleRecipientForm isEditMode={isTokenLocked} />
        </ZelleStepContainer>
      </ZelleStepForm>
      <RecipientConfirmationModal {...registered} />
      {codeModal}
    </FormContainer>
  );
}

import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { ZelleRecipient } from '@/api/zelle';
import { isMobileApp } from '@/core/bridge';
import { dispatch, getState } from '@/core/global';
import { writeFailureMessage } from '@/core/rest';
import { history, useLocation } from '@/core/router';
import { OtpFeatureContext, useGuardedRequest } from '@/login/public';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { useFormState } from '@/ui-kit/forms/formState';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { Text } from '@/ui-kit/text/Text';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { ZelleStepForm } from '../frame/ZelleStepForm';
import { findRecipientByToken, getZelleRecipientName } from '../model/recipient';
import { cleanZelleToken, formatZelleToken, getZelleTokenType } from '../model/tokens';
import { ZellePaths } from '../paths';
import { changeWorksheet, useWorksheet } from '../payment/startPayment';
import { isSplit, withRecipients } from '../payment/worksheet';
import {
  createZelleRecipient,
  getRegisteredFirstName,
  loadZelleRecipients,
  updateZelleRecipient,
} from '../services/recipientServices';
import { useZelleConfig } from '../state/zelleConfig';
import { getPaymentRequestId, getRecipients, ZelleActions } from '../state/zelleSlice';
import { confirmRecipientTexts } from '../texts/confirmRecipientTexts';
import { createRecipientTexts as texts } from '../texts/recipientTexts';
import { say } from '../texts/zelleText';
import { DeviceContactButton } from './DeviceContacts';
import { OutOfBandCheck } from './OutOfBandCheck';
import { storeRecipient } from './storeRecipient';
import { createRecipientSchema, ZelleRecipientForm, type ZelleRecipientFormValues } from './ZelleRecipientForm';

interface CreateRecipientState {
  /** What was searched for: a token, or a name. */
  newRecipient?: string;
  fullName?: string;
  previousPath?: string;
  /** Somebody who was scanned and paid gets a name. */
  isQRRecipient?: boolean;
  /** The phone's camera read the token. */
  isScanned?: boolean;
}

function getInitialValues({ newRecipient = '', fullName = '' }: CreateRecipientState, isTokenGiven: boolean): ZelleRecipientFormValues {
  const type = getZelleTokenType(newRecipient);
  // One word may be a tag as well as a name, unless it is known to be the token.
  const isToken = type && (isTokenGiven || Boolean(fullName) || type !== 'ZELLETAG');
  return isToken
    ? { recipientName: fullName, recipientToken: newRecipient }
    : { recipientName: newRecipient, recipientToken: '' };
}

/** Fills in somebody from the phone's contacts. */
function DeviceContactPick({ onPick }: { onPick: () => void }) {
  const { setFieldValue, setFieldTouched } = useFormState<ZelleRecipientFormValues>();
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
  const location = useLocation<CreateRecipientState | undefined>();
  const state = location.state ?? {};
  const worksheet = useWorksheet();
  const isShown = useIsShown();
  const { zelleRecipientNameRegex, isP2POutOfBandEnabled } = useZelleConfig();
  const { send, codeModal } = useGuardedRequest(OtpFeatureContext.Recipient);
  const isAnswering = useSelector(getPaymentRequestId) !== null;
  const isTokenLocked = isAnswering || Boolean(state.isQRRecipient);
  const [initialValues, setInitialValues] = useState(() => getInitialValues(state, isTokenLocked));
  /** What the network calls the owner of the token, where it is another name. */
  const [registered, setRegistered] = useState<{ firstName: string; values: ZelleRecipientFormValues }>();
  const [checked, setChecked] = useState<ZelleRecipientFormValues>();
  /** For which token a code was typed: a later one is somebody else's. */
  const [verifiedToken, setVerifiedToken] = useState<string>();

  const [isPicked, setPicked] = useState(false);
  const isInSettings = location.pathname === ZellePaths.SettingsAddRecipient;

  const takeRecipient = (recipient: ZelleRecipient, isKnown: boolean) => {
    storeRecipient(recipient);
    if (isInSettings) {
      notifySuccess({ message: say(texts.saved) });
      return history.replace(ZellePaths.SettingsManageRecipientsSearch);
    }
    const isForSplit = isSplit(worksheet);
    changeWorksheet((now) =>
      withRecipients(now, isForSplit ? [...now.recipients.filter(({ id }) => id !== recipient.id), recipient] : [recipient], now.amount),
    );
    if (isForSplit) return history.goBack();
    // Whether somebody who was scanned stays among the recipients is asked after the payment.
    return history.replace(ZellePaths.EnterAmount, { isNewRecipient: Boolean(state.isScanned) && !isKnown });
  };

  const create = async ({ recipientName, recipientToken }: ZelleRecipientFormValues) => {
    const name = recipientName.trim();
    const token = cleanZelleToken(recipientToken);
    try {
      const saved = getRecipients(getState()) ?? (await loadZelleRecipients());
      const known = findRecipientByToken(token, saved);
      if (known && getZelleRecipientName(known) !== name) {
        dispatch(ZelleActions.setRecipients(saved));
        const { previousPath = isInSettings ? undefined : worksheet.type } = state;
        history.push(ZellePaths.UpdateRecipient, { previousPath, recipientToken: token, newRecipientName: name });
        return;
      }
      const recipient = known ?? (await send((options) => createZelleRecipient(name, token, options)));
      if (recipient && isShown()) takeRecipient(recipient, Boolean(known));
    } catch (failure) {
      notifyError({ message: writeFailureMessage(failure, say(texts.place)), defaultText: say(texts.failed) });
    }
  };

  const checkAndCreate = async (values: ZelleRecipientFormValues) => {
    const isVerified = verifiedToken === cleanZelleToken(values.recipientToken);
    if (isP2POutOfBandEnabled && !isVerified) {
      setInitialValues(values);
      setChecked(values);
    } else await create(values);
  };

  const rename = async ({ recipientName, recipientToken }: ZelleRecipientFormValues) => {
    const known = findRecipientByToken(recipientToken, getRecipients(getState()));
    try {
      const saved = known && (await send((options) => updateZelleRecipient({ ...known, nickname: recipientName.trim() }, options)));
      if (saved) storeRecipient(saved);
      history.push(ZellePaths.SelectRecipients);
    } catch (failure) {
      notifyError({ message: writeFailureMessage(failure, say(texts.place)), defaultText: say(texts.failed) });
    }
  };

  const submit = async (values: ZelleRecipientFormValues) => {
    if (state.isQRRecipient) return rename(values);
    const firstName = isInSettings ? undefined : await getRegisteredFirstName(cleanZelleToken(values.recipientToken));
    if (firstName && firstName !== values.recipientName) setRegistered({ firstName, values });
    else await checkAndCreate(values);
  };

  if (checked) {
    return (
      <ZelleStepContainer title={texts.title} hideActions onBack={() => setChecked(undefined)}>
        <OutOfBandCheck
          recipientName={checked.recipientName}
          onDone={() => {
            setVerifiedToken(cleanZelleToken(checked.recipientToken));
            setChecked(undefined);
            void create(checked);
          }}
        />
        {codeModal}
      </ZelleStepContainer>
    );
  }
  const prompt = isPicked ? texts.devicePrompt : initialValues.recipientToken ? texts.namePrompt : texts.tokenPrompt;
  return (
    <FormContainer initialValues={initialValues} validationSchema={createRecipientSchema(zelleRecipientNameRegex)} onSubmit={submit}>
      <ZelleStepForm>
        <ZelleStepContainer
          className="zelle-create-recipient"
          title={texts.title}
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
      <ConfirmModal
        isOpen={Boolean(registered)}
        title={say(confirmRecipientTexts.subtitle, { firstName: registered?.values.recipientName })}
        confirmText={say(confirmRecipientTexts.continueButton)}
        cancelText={say(confirmRecipientTexts.cancelButton)}
        onConfirm={async () => {
          if (!registered) return;
          await checkAndCreate(registered.values);
          setRegistered(undefined);
        }}
        onClose={() => setRegistered(undefined)}
      >
        {registered && (
          <Text tag="p">
            {say(confirmRecipientTexts.tokenText, {
              formattedToken: formatZelleToken(registered.values.recipientToken),
              firstName: registered.firstName,
            })}{' '}
            {say(confirmRecipientTexts.continueText)}
          </Text>
        )}
      </ConfirmModal>
      {codeModal}
    </FormContainer>
  );
}

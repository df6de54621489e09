import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { ZelleRecipient } from '@/api/zelle';
import { OtpFeatureContext, useGuardedRequest } from '@/consent/public';
import { dispatch } from '@/core/global';
import { writeFailureMessage } from '@/core/rest';
import { useHistory, useLocation } from '@/core/router';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { findRecipientByToken, getZelleRecipientName } from '../model/recipient';
import { cleanZelleToken, getZelleTokenType } from '../model/tokens';
import { ZellePaths } from '../paths';
import { useWorksheet } from '../payment/useWorksheet';
import { isSplit, withPerson } from '../payment/worksheet';
import {
  createZelleRecipient,
  getRegisteredFirstName,
  loadZelleRecipients,
  updateZelleRecipient,
} from '../services/recipientServices';
import { useZelleConfig } from '../state/zelleConfig';
import { getPaymentRequestId, ZelleActions } from '../state/zelleSlice';
import { createRecipientTexts as texts } from '../texts/recipientTexts';
import { say } from '../texts/zelleText';
import { storeRecipient } from './storeRecipient';
import type { ZelleRecipientFormValues } from './ZelleRecipientForm';

export interface NewRecipientState {
  /** What was searched for: a token, or a name. */
  newRecipient?: string;
  fullName?: string;
  previousPath?: string;
  /** The received request that the payment to this person answers. */
  paymentRequestId?: string;
  /** Somebody who was scanned and paid gets a name. */
  isQRRecipient?: boolean;
  /** The phone's camera read the token. */
  isScanned?: boolean;
}

function getInitialValues({ newRecipient = '', fullName = '' }: NewRecipientState, isTokenGiven: boolean): ZelleRecipientFormValues {
  const type = getZelleTokenType(newRecipient);
  // One word may be a tag as well as a name, unless it is known to be the token.
  const isToken = type && (isTokenGiven || Boolean(fullName) || type !== 'ZELLETAG');
  return isToken
    ? { recipientName: fullName, recipientToken: newRecipient }
    : { recipientName: newRecipient, recipientToken: '' };
}

const tellFailure = (failure: unknown) =>
  notifyError({ message: writeFailureMessage(failure, say(texts.place)), defaultText: say(texts.failed) });

/** Saves somebody new, with all that has to be asked before, and leads on. */
export function useNewRecipient(state: NewRecipientState) {
  const isInSettings = useLocation().pathname === ZellePaths.SettingsAddRecipient;
  const history = useHistory();
  const { worksheet, change } = useWorksheet();
  const isShown = useIsShown();
  const { isP2POutOfBandEnabled } = useZelleConfig();
  const { send, codeModal } = useGuardedRequest(OtpFeatureContext.Recipient);
  const isAnswering = useSelector(getPaymentRequestId) !== null;
  const isTokenLocked = isAnswering || Boolean(state.isQRRecipient);
  const [initialValues, setInitialValues] = useState(() => getInitialValues(state, isTokenLocked || Boolean(state.isScanned)));
  /** What the network calls the owner of the token, where it is another name. */
  const [registered, setRegistered] = useState<{ firstName: string; values: ZelleRecipientFormValues }>();
  const [isVerifying, setVerifying] = useState(false);
  /** For which token a code was typed: a later one is somebody else's. */
  const [verifiedToken, setVerifiedToken] = useState<string>();

  const takeRecipient = (recipient: ZelleRecipient, isKnown: boolean) => {
    storeRecipient(recipient);
    if (isInSettings) {
      notifySuccess({ message: say(texts.saved) });
      return history.goUpTo(ZellePaths.SettingsManageRecipientsSearch);
    }
    change((now) => withPerson(now, recipient));
    if (isSplit(worksheet)) return history.goUpTo(ZellePaths.SelectRecipients);
    // Whether somebody who was scanned stays among the recipients is asked after the payment.
    return history.replace(ZellePaths.EnterAmount, { isNewRecipient: Boolean(state.isScanned) && !isKnown });
  };

  const create = async ({ recipientName, recipientToken }: ZelleRecipientFormValues) => {
    const name = recipientName.trim();
    const token = cleanZelleToken(recipientToken);
    try {
      // Another device, or a try whose answer got lost, may have saved this person since the list was read.
      const saved = await loadZelleRecipients();
      if (!isShown()) return;
      const known = findRecipientByToken(token, saved);
      if (known && getZelleRecipientName(known) !== name) {
        dispatch(ZelleActions.setRecipients(saved));
        const { previousPath = isInSettings ? undefined : worksheet.type, paymentRequestId } = state;
        const next = { previousPath, paymentRequestId, recipientToken: token, newRecipientName: name };
        history.push(ZellePaths.UpdateRecipient, next);
        return;
      }
      const recipient = known ?? (await send((options) => createZelleRecipient(name, token, options)));
      if (recipient && isShown()) takeRecipient(recipient, Boolean(known));
    } catch (failure) {
      tellFailure(failure);
    }
  };

  const verifyAndCreate = async (values: ZelleRecipientFormValues) => {
    const isVerified = verifiedToken === cleanZelleToken(values.recipientToken);
    if (isVerified || !isP2POutOfBandEnabled) return create(values);
    // The form is gone while the code is typed, and begins with these when the customer comes back.
    setInitialValues(values);
    return setVerifying(true);
  };

  const rename = async ({ recipientName, recipientToken }: ZelleRecipientFormValues) => {
    const name = recipientName.trim();
    try {
      // Somebody who was deleted on another device meanwhile is to stay all the same.
      const known = findRecipientByToken(recipientToken, await loadZelleRecipients());
      const saved = await send((options) =>
        known ? updateZelleRecipient({ ...known, nickname: name }, options) : createZelleRecipient(name, recipientToken, options),
      );
      if (!saved || !isShown()) return;
      storeRecipient(saved);
      history.replace(ZellePaths.SelectRecipients);
    } catch (failure) {
      tellFailure(failure);
    }
  };

  const submit = async (values: ZelleRecipientFormValues) => {
    if (state.isQRRecipient) return rename(values);
    // A scanned code brings the whole name, and the network knows the first one.
    const name = state.isScanned ? values.recipientName.trim().split(/\s/)[0] : values.recipientName;
    const firstName = isInSettings ? undefined : await getRegisteredFirstName(cleanZelleToken(values.recipientToken));
    if (!isShown()) return undefined;
    if (firstName && firstName !== name) return setRegistered({ firstName, values });
    return verifyAndCreate(values);
  };

  return {
    initialValues,
    isTokenLocked,
    submit,
    /** Asks whether the token belongs to the right person. */
    registered: {
      person: registered,
      confirm: async () => {
        if (registered) await verifyAndCreate(registered.values);
        setRegistered(undefined);
      },
      dismiss: () => setRegistered(undefined),
    },
    /** While the customer has to type a code first. */
    verification: isVerifying && {
      cancel: () => setVerifying(false),
      finish: async () => {
        setVerifiedToken(cleanZelleToken(initialValues.recipientToken));
        await create(initialValues);
        setVerifying(false);
      },
    },
    codeModal,
  };
}

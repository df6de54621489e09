/*
 * Sends a code to a contact and checks what the customer types. The first code goes out by itself
 * when the page opens, further ones through the resend button, and both ways use `sendCode`.
 * `verify` checks the code, reloads the profiles and calls `onSuccess` if the page is still shown.
 * The expected length comes from the configuration and governs the input, its placeholder and the
 * submit button.
 */
import { useEffect, useRef, useState } from 'react';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { Input } from '@/ui-kit/forms/Input';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { destroyNotifications, notifyError, notifySuccess, ToastType } from '@/ui-kit/notifications';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { formatZelleToken } from '../model/tokens';
import { profileApi } from '../services/zelleApi';
import type { ZelleContact } from '../state/records';
import { useZelleConfig } from '../state/zelleConfig';
import { verifyDestinationTexts as texts } from '../texts/enrolmentTexts';
import { say } from '../texts/zelleText';

interface Props {
  destination: ZelleContact;
  /** After the right code, for who is still there. */
  onSuccess(this: void): unknown;
}

/** The customer proves to own a contact by the code that the bank sends there. */
export function ZelleVerifyDestination({ destination, onSuccess }: Props) {
  const { userDestinationVerificationCodeLength: codeLength, fetchProfiles } = useZelleConfig();
  const isShown = useIsShown();
  const [code, setCode] = useState('');
  // Remembers the contact that a code was requested for. A ref fits because it outlives a repeated
  // effect and changing it draws nothing.
  const sentTo = useRef<unknown>(undefined);

  // Without a `message` success stays silent, as for the first code; the resend button passes one.
  // Failures are caught here, so callers needn't handle a rejection.
  const sendCode = async (message = '') => {
    try {
      await profileApi.sendContactCode(destination);
      if (message) notifySuccess({ message });
    } catch (failure) {
      notifyError({ message: failure, defaultText: say(texts.notSent) });
    }
  };
  // Once, also where the page is drawn twice.
  useEffect(() => {
    if (sentTo.current === destination.value) return;
    // Set before the request starts, since a second run could come while the first is still open.
    // It stays set after a failure too, so another try needs the resend button. A different
    // contact gets its own code.
    sentTo.current = destination.value;
    void sendCode();
    // oxlint-disable-next-line react/exhaustive-deps
  }, [destination.value]);

  const verify = async () => {
    try {
      await profileApi.verifyContact(code, destination);
    } catch (failure) {
      // A customer who has left the page isn't bothered with an error about it.
      if (isShown()) notifyError({ message: failure, defaultText: say(texts.failed) });
      return undefined;
    }
    // Comes before the check below, because the contact is verified even if the customer has left
    // meanwhile.
    fetchProfiles();
    // Keeps `onSuccess` from acting on a customer who is already somewhere else.
    if (!isShown()) return undefined;
    // Clears errors of earlier tries, which would contradict the success.
    destroyNotifications(ToastType.Error);
    return onSuccess();
  };

  return (
    <ZelleStepContainer
      className="zelle-enroll-verify-token"
      hasFields
      submitTitle={say(texts.submit)}
      submitAllowed={code.length === codeLength}
      onSubmit={verify}
    >
      <Heading size="h2">{say(texts.title)}</Heading>
      <Text tag="p">{say(texts.subtitle, { codeLength: String(codeLength), token: formatZelleToken(destination.value) })}</Text>
      <Input
        id="verificationCode"
        className="zelle-verification-input"
        aria-label={say(texts.label)}
        autoFocus
        inputMode="numeric"
        autoComplete="one-time-code"
        maxLength={codeLength}
        placeholder={'0'.repeat(codeLength)}
        value={code}
        onChange={({ target }) => setCode(target.value.trim().slice(0, codeLength))}
      />
      <AsyncButton
        text
        className="verify-destination-resend-btn"
        onClick={() => {
          // Empties the field first, as the typed code belongs to the earlier message. This also
          // blocks submitting until `codeLength` characters are there again: with a length of 6,
          // five are not enough.
          setCode('');
          return sendCode(say(texts.resent));
        }}
      >
        {say(texts.resend)}
      </AsyncButton>
    </ZelleStepContainer>
  );
}

/*
 * Keeps the state of the reset and offers the actions that move it on. Mounting starts it; each
 * reply to submit then replaces the envelope, whose challenge decides the step shown. Submit and
 * cancel both run through ask, which handles the busy state and clears old errors before the reply
 * is used.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { host, isRefusal, type ChallengeEnvelope } from '../host-contract';
import { dismissErrors } from '../recovery/dismissErrors';
import { handBackToApp } from '../recovery/ReturnToLogin';
import { showReplyMessage } from '../recovery/showReplyMessage';
import { useAnswer } from '../recovery/useAnswer';
import { useIsMounted } from '../recovery/useIsMounted';
import { CsrStep } from './csrPasswordResetTexts';
import { answerReset, cancelReset, startReset, type CsrChallenge } from './requests';

/** What the bank no longer knows is as good as cancelled. */
const giveUp = () =>
  cancelReset().catch((failure: unknown) => {
    // The empty address lets cancel go on as after a success; other failures are passed on.
    if (isRefusal(failure)) return '';
    throw failure;
  });

type SetSubmitting = (isSubmitting: boolean) => void;

export interface CsrStepProps {
  challenge: CsrChallenge;
  submit: (answer: CsrChallenge, setSubmitting: SetSubmitting) => Promise<void>;
  cancel: (setSubmitting: SetSubmitting) => Promise<void>;
}

/** The exchange with the bank, from the link's opening to the new password. */
export function useCsrReset() {
  const [envelope, setEnvelope] = useState<ChallengeEnvelope>();
  const [isStuck, setStuck] = useState(false);
  const [isDone, setDone] = useState(false);
  const [isMaybeSaved, setMaybeSaved] = useState(false);
  const isMounted = useIsMounted();

  const start = async () => {
    setStuck(false);
    setMaybeSaved(false);
    // Takes the old step off the screen until the new challenge is there.
    setEnvelope(undefined);
    try {
      const reply = await startReset();
      if (isMounted()) setEnvelope(reply);
    } catch (error) {
      if (!isMounted()) return;
      setStuck(true);
      host.notifyError({ message: error });
    }
  };
  const begin = useEffectEvent(start);
  // Begins once on mounting; void keeps the promise from being returned as a cleanup function.
  useEffect(() => void begin(), []);

  const answer = useAnswer((wasLost) => {
    // Only a lost reply to the new password leaves open whether it was saved. In the other cases
    // the reset starts over.
    if (!wasLost || envelope?.challenge?.type !== CsrStep.CreatePassword) {
      void start();
      return;
    }
    dismissErrors();
    setMaybeSaved(true);
  });

  /** Marks the form as busy meanwhile; a failure leaves everything as it was. */
  const ask = async <Reply>(
    setSubmitting: SetSubmitting,
    body: unknown,
    request: () => Promise<Reply>,
    take: (reply: Reply) => void,
  ) => {
    setSubmitting(true);
    await answer(body, request, (reply) => {
      dismissErrors();
      take(reply);
    });
    setSubmitting(false);
  };

  const submit: CsrStepProps['submit'] = (challenge, setSubmitting) =>
    ask(setSubmitting, challenge, () => answerReset(envelope!, challenge), (reply) => {
      const { isAuthenticated, token, challenge: following, previousItems = [] } = reply;
      if (isAuthenticated) {
        // The envelope stays as it is, so the last step remains mounted under the success modal.
        setDone(true);
        return;
      }
      // The same step again means the answer did not suffice, so the reply's message is shown:
      // CSR_PASSWORD_RESET after CSR_PASSWORD_RESET, but not CSR_CREATE_PASSWORD after it.
      if (following?.type === challenge.type) showReplyMessage(reply);
      setEnvelope({ isAuthenticated, token, challenge: following, previousItems });
    });

  const cancel: CsrStepProps['cancel'] = (setSubmitting) =>
    ask(setSubmitting, 'cancel', giveUp, (address) => {
      // An empty address loads this page anew, without its fragment.
      if (!handBackToApp()) window.location.assign(host.isWebAddress(address) ? host.forceHttps(address) : '');
    });

  // A reply without a challenge counts as stuck too, whereas no envelope at all means that the
  // start is still under way.
  return {
    challenge: envelope?.challenge,
    isStuck: isStuck || (envelope !== undefined && !envelope.challenge),
    isDone,
    isMaybeSaved,
    closeSuccess: () => setDone(false),
    start: () => void start(),
    submit,
    cancel,
  };
}

import { useEffect, useEffectEvent, useState } from 'react';
import { host, type ChallengeEnvelope } from '../host-contract';
import { dismissErrors } from '../recovery/dismissErrors';
import { handBackToApp } from '../recovery/ReturnToLogin';
import { showReplyMessage } from '../recovery/showReplyMessage';
import { useIsMounted } from '../recovery/useIsMounted';
import { answerReset, cancelReset, startReset, type CsrChallenge } from './requests';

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
  const isMounted = useIsMounted();

  const start = async () => {
    setStuck(false);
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
  useEffect(() => void begin(), []);

  /** Marks the form as busy meanwhile; a failure leaves everything as it was. */
  const ask = async <Reply>(
    setSubmitting: SetSubmitting,
    request: () => Promise<Reply>,
    take: (reply: Reply) => void,
  ) => {
    setSubmitting(true);
    try {
      const reply = await request();
      if (!isMounted()) return;
      dismissErrors();
      take(reply);
    } catch (error) {
      if (isMounted()) host.notifyError({ message: error });
    } finally {
      setSubmitting(false);
    }
  };

  const submit: CsrStepProps['submit'] = (answer, setSubmitting) =>
    ask(setSubmitting, () => answerReset(envelope!, answer), (reply) => {
      const { isAuthenticated, token, challenge, previousItems = [] } = reply;
      if (isAuthenticated) {
        setDone(true);
        return;
      }
      if (challenge?.type === answer.type) showReplyMessage(reply);
      setEnvelope({ isAuthenticated, token, challenge, previousItems });
    });

  const cancel: CsrStepProps['cancel'] = (setSubmitting) =>
    ask(setSubmitting, cancelReset, (address) => {
      // An empty address loads this page anew, without its fragment.
      if (!handBackToApp()) window.location.assign(host.isWebAddress(address) ? host.forceHttps(address) : '');
    });

  return {
    challenge: envelope?.challenge,
    isStuck: isStuck || (envelope !== undefined && !envelope.challenge),
    isDone,
    closeSuccess: () => setDone(false),
    start: () => void start(),
    submit,
    cancel,
  };
}

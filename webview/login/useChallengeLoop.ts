import { useEffect, useEffectEvent, useRef, useState, type ComponentType } from 'react';
import { useSelector } from 'react-redux';
import type { AxiosError } from 'axios';
import { forceHttps, isWebAddress } from '@/core/browser';
import type { RootState } from '@/core/global';
import type { SessionState } from '@/core/session';
import { getCompanyAttribute } from '@/core/settings';
import { destroyNotifications, notifyError, ToastType } from '@/ui-kit/notifications';
import type { ChallengeContextValue, StepProps } from './ChallengeContext';
import { enterApplication } from './enterApplication';
import type { AuthChallenge, ChallengeEnvelope } from './protocol';
import { showChallengeMessage } from './protocol/showChallengeMessage';
import { postAnswer, postCancel, requestChallenge } from './requests';
import { loadStepScreen } from './stepScreens';

// On its way while the bank still thinks: nearly every sign-in begins with this step.
loadStepScreen('USER_NAME_PASSWORD').catch(() => {});

/** How long a blank page may wait for the bank before it says so. */
const PATIENCE = 10_000;

interface Shown {
  challenge: AuthChallenge;
  token: string | undefined;
  Step: ComponentType<StepProps>;
}

/** Loads the application anew when the address is this very page. */
function leaveFor(address: string): void {
  const target = forceHttps(address);
  window.location.assign(target === window.location.href ? '' : target);
}

/** Reports when the session of a customer who has just signed in cannot be read. */
function useFailedEntry(onFailure: (error: unknown) => void): () => void {
  const isEntering = useRef(false);
  const error = useSelector((state: RootState) => (state.session as SessionState | undefined)?.error);
  const report = useEffectEvent(onFailure);
  useEffect(() => {
    if (!isEntering.current) return;
    isEntering.current = false;
    report(error);
  }, [error]);
  return () => {
    isEntering.current = true;
  };
}

/** Asks the bank what it wants to know, shows the step for it, and goes on until the customer is signed in. */
export function useChallengeLoop() {
  const [shown, setShown] = useState<Shown>();
  const [isSubmitting, setSubmitting] = useState(false);
  const [isStuck, setStuck] = useState(false);
  const latest = useRef<Shown>(undefined);
  const isMounted = useRef(true);
  const newestStart = useRef<Promise<unknown>>(undefined);
  const isReplyLost = useRef(false);

  const getStuck = (error: unknown) => {
    if (!isMounted.current) return;
    setSubmitting(false);
    setStuck(true);
    notifyError({ message: error });
  };

  const expectEntry = useFailedEntry(getStuck);

  const handleReply = async (reply: ChallengeEnvelope | undefined) => {
    if (reply?.isAuthenticated) {
      destroyNotifications(ToastType.Error);
      expectEntry();
      await enterApplication();
      return;
    }
    // Whoever has gone to another page meanwhile is left in peace there.
    if (!isMounted.current) return;
    destroyNotifications(ToastType.Error);
    if (!reply?.challenge) throw new Error();
    const { challenge, token } = reply;
    if (challenge.message && challenge.type !== 'LOGIN_SUCCESS') showChallengeMessage(challenge.message);
    try {
      const Step = await loadStepScreen(challenge.type);
      latest.current = { challenge, token, Step };
      setShown(latest.current);
      setStuck(false);
      // Not before: the old step would take a second answer that the bank no longer expects.
      setSubmitting(false);
    } catch (error) {
      // The bank has gone on, so the old step is of no use either.
      getStuck(error);
    }
  };

  /** Resolves to the reply that was shown, if any. */
  const start = async (): Promise<ChallengeEnvelope | undefined> => {
    setStuck(false);
    const warning = setTimeout(() => setStuck(true), PATIENCE);
    const request = requestChallenge();
    newestStart.current = request;
    // Each start begins another session at the bank, which makes the answer to an earlier one useless.
    const isNewest = () => newestStart.current === request;
    try {
      const reply = await request;
      if (!isNewest()) return undefined;
      await handleReply(reply);
      return reply;
    } catch (error) {
      if (isNewest()) getStuck(error);
      return undefined;
    } finally {
      clearTimeout(warning);
    }
  };

  /** True for a refusal that follows a lost reply: the bank had taken that answer and waits for another by now. */
  const isLeftBehind = (error: unknown): boolean => {
    const { status = 0 } = (error as AxiosError).response ?? {};
    const isRefusal = status >= 400 && status < 500;
    const wasReplyLost = isReplyLost.current;
    isReplyLost.current = !isRefusal;
    return isRefusal && wasReplyLost;
  };

  const submit: ChallengeContextValue['submit'] = async (challenge) => {
    setSubmitting(true);
    try {
      const reply = await postAnswer({ challenge, token: latest.current?.token });
      await handleReply(reply);
      isReplyLost.current = false;
      return reply;
    } catch (error) {
      const newStart = isLeftBehind(error) ? await start() : undefined;
      if (newStart?.isAuthenticated) return newStart;
      setSubmitting(false);
      throw error;
    }
  };

  const endSession = async (token: string | undefined) => {
    if (!token) throw new Error('Cannot call cancel without a token.');
    await postCancel(token);
    const address = getCompanyAttribute('consumerAuthentication.cancel.url');
    if (address && isWebAddress(address)) leaveFor(address);
    else await start();
  };

  const cancel = async () => {
    const { challenge, token } = latest.current ?? {};
    setSubmitting(true);
    try {
      // Of use to later steps only, which have brought it along.
      const { buildActionAnswer, hasAbortAction } = await import('./protocol/answers');
      if (challenge && hasAbortAction(challenge)) await submit(buildActionAnswer(challenge, 'abort'));
      else await endSession(token);
    } catch (error) {
      if (isLeftBehind(error)) {
        await start();
        return;
      }
      setSubmitting(false);
      notifyError({ message: error });
    }
  };

  const begin = useEffectEvent(start);
  useEffect(() => {
    isMounted.current = true;
    void begin();
    return () => {
      isMounted.current = false;
    };
  }, []);

  return { shown, isStuck, isSubmitting, submit, cancel, retry: start };
}

import { useEffect, useEffectEvent, useRef, useState, type ComponentType } from 'react';
import { useSelector } from 'react-redux';
import type { AuthChallenge, ChallengeEnvelope } from '@/api/challenges';
import { forceHttps, getLocalStorageItem, isWebAddress, setLocalStorageItem } from '@/core/browser';
import { reloadPage } from '@/core/browser/reloadPage';
import { getState, type RootState } from '@/core/global';
import { translate } from '@/core/l10n';
import { hasReply, isForgotten, isRefusal } from '@/core/rest/refusals';
import { endFormerSession, getSession, type SessionState } from '@/core/session';
import { getCompanyAttribute } from '@/core/settings';
import { getBootstrap } from '@/core/store';
import { destroyNotifications, notifyError, notifyInfo, ToastType } from '@/ui-kit/notifications';
import type { ChallengeContextValue, StepProps } from './ChallengeContext';
import { enterApplication } from './enterApplication';
import { postAnswer, postCancel, requestChallenge } from './requests';
import { showChallengeMessage } from './showChallengeMessage';
import { UsernamePassword } from './steps/UsernamePassword';
import { loadStepScreen } from './stepScreens';

/** How long the page may wait for the bank before it says so. */
const PATIENCE = 10_000;

const firstSteps: readonly AuthChallenge['type'][] = ['USER_NAME_PASSWORD', 'USER_NAME'];

interface Shown {
  challenge: AuthChallenge;
  token: string | undefined;
  ChallengeComponent: ComponentType<StepProps>;
}

/** Local storage key of the question that the bank began with last time. */
const FIRST_QUESTION = 'veltoFirstQuestion';

/** People answer it while the page is still on its way to the bank. */
const expected: Shown = {
  challenge: {
    type: getLocalStorageItem(FIRST_QUESTION) === 'USER_NAME' ? 'USER_NAME' : 'USER_NAME_PASSWORD',
    items: [],
  },
  token: undefined,
  ChallengeComponent: UsernamePassword,
};

function awaitable() {
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  return { arrive, arrival };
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
  const isStarted = useSelector(getBootstrap).status === 'COMPLETE';
  const [shown, setShown] = useState(expected);
  const [isSubmitting, setSubmitting] = useState(false);
  const [isStuck, setStuck] = useState(false);
  const latest = useRef(expected);
  const [firstQuestion] = useState(awaitable);
  const isMounted = useRef(true);
  const newestStart = useRef<Promise<unknown>>(undefined);
  /** The last answer, when the bank refused it or its reply was lost. */
  const unsettled = useRef<string>(undefined);

  const getStuck = (error: unknown) => {
    if (!isMounted.current) return;
    // What was pressed before the first question still waits for it.
    if (latest.current !== expected) setSubmitting(false);
    setStuck(true);
    notifyError({ message: error });
  };

  const expectEntry = useFailedEntry(getStuck);

  const handleReply = async (reply: ChallengeEnvelope | undefined) => {
    if (reply?.isAuthenticated) {
      // Whatever their type: a bank may send its refusals as warnings.
      destroyNotifications();
      expectEntry();
      await enterApplication();
      return;
    }
    // Whoever has gone to another page meanwhile is left in peace there.
    if (!isMounted.current) return;
    // The first reply answers nothing, and leaves alone what was told on arrival.
    if (latest.current !== expected) destroyNotifications();
    const { challenge, token } = reply ?? {};
    if (!challenge || (!challenge.items && challenge.type !== 'LOGIN_SUCCESS')) throw new Error();
    if (challenge.message && challenge.type !== 'LOGIN_SUCCESS') showChallengeMessage(challenge.message);
    try {
      const ChallengeComponent = await loadStepScreen(challenge.type);
      const next = { challenge, token, ChallengeComponent };
      if (latest.current === expected) setLocalStorageItem(FIRST_QUESTION, challenge.type);
      setShown(next);
      setStuck(false);
      // Not before: the old step would take a second answer that the bank no longer expects.
      setSubmitting(false);
      latest.current = next;
      firstQuestion.arrive();
    } catch (error) {
      // The bank has gone on, so the old step is of no use either.
      getStuck(error);
    }
  };

  /** Resolves to the reply that was shown, if any. */
  const start = async (): Promise<ChallengeEnvelope | undefined> => {
    setStuck(false);
    // Nobody who is still typing is disturbed.
    const warning = setTimeout(() => latest.current !== expected && setStuck(true), PATIENCE);
    const request = requestChallenge();
    newestStart.current = request;
    // Each start begins another session at the bank, which makes the answer to an earlier one useless.
    const isNewest = () => newestStart.current === request;
    try {
      let reply = await request;
      if (reply?.isAuthenticated && (await endFormerSession())) reply = await requestChallenge();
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

  const send = async (challenge: AuthChallenge) => {
    const reply = await postAnswer({ challenge, token: latest.current.token });
    await handleReply(reply);
    return reply;
  };

  /** The bank may have forgotten a page that was open for long: what was typed is sent once more, to a new sign-in. */
  const sendAnew = async (challenge: AuthChallenge, refusal: unknown, wasLost: boolean) => {
    const reply = await requestChallenge().catch(() => {
      throw refusal;
    });
    if (reply?.challenge?.type === challenge.type) {
      latest.current = { ...latest.current, token: reply.token };
      return send(challenge);
    }
    await handleReply(reply);
    if (!reply.isAuthenticated) throw refusal;
    // It may be somebody else's session that another window has begun.
    if (!wasLost) notifyInfo(translate('login.signed-in-already'));
    return reply;
  };

  /** Goes on after a failed answer where there is a way; else rejects with the reason. */
  const recover = async (challenge: AuthChallenge, failure: unknown): Promise<ChallengeEnvelope> => {
    const answer = JSON.stringify(challenge);
    const isRepeated = unsettled.current === answer;
    if (isRefusal(failure) || !hasReply(failure)) unsettled.current = answer;
    if (!isRefusal(failure)) throw failure;
    if (firstSteps.includes(challenge.type)) return sendAnew(challenge, failure, isRepeated);
    // A mistyped code may be refused like this too, but nobody sends the same one again.
    const reply = isRepeated || isForgotten(failure) ? await start() : undefined;
    if (!reply?.isAuthenticated) throw failure;
    return reply;
  };

  const submit: ChallengeContextValue['submit'] = async (challenge) => {
    // The refusal of the last try would stand beside the outcome of this one. A bank may send it as a warning.
    destroyNotifications([ToastType.Error, ToastType.Warning]);
    setSubmitting(true);
    try {
      if (latest.current === expected) {
        await firstQuestion.arrival;
        // The bank begins with another question.
        if (latest.current.challenge.type !== challenge.type) return latest.current;
        setSubmitting(true);
      }
      const reply = await send(challenge).catch((failure: unknown) => recover(challenge, failure));
      unsettled.current = undefined;
      return reply;
    } catch (error) {
      setSubmitting(false);
      throw error;
    }
  };

  const endSession = async (token: string | undefined) => {
    if (!token) throw new Error('Cannot call cancel without a token.');
    await postCancel(token).catch((failure: unknown) => {
      // What the bank no longer knows is as good as cancelled.
      if (!isRefusal(failure)) throw failure;
    });
    const address = getCompanyAttribute('consumerAuthentication.cancel.url');
    if (address && isWebAddress(address)) leaveFor(address);
    else await start();
  };

  const cancel = async () => {
    const { challenge, token } = latest.current;
    setSubmitting(true);
    try {
      // Of use to later steps only, which have brought it along.
      const { buildActionAnswer, hasAbortAction } = await import('@/api/challenge-answers');
      if (hasAbortAction(challenge)) await send(buildActionAnswer(challenge, 'abort'));
      else await endSession(token);
    } catch (error) {
      if (isRefusal(error)) {
        await start();
        return;
      }
      setSubmitting(false);
      notifyError({ message: error });
    }
  };

  const retry = async () => {
    destroyNotifications(ToastType.Error);
    if (isStarted) await start();
    else await reloadPage();
  };

  const begin = useEffectEvent(start);
  useEffect(() => {
    if (isStarted) void begin();
  }, [isStarted]);

  // Who has pressed the button waits for a first question that may never come.
  const isHeldUp = isSubmitting && shown === expected && !isStuck;
  useEffect(() => {
    if (!isHeldUp) return;
    const warning = setTimeout(() => setStuck(true), PATIENCE);
    return () => clearTimeout(warning);
  }, [isHeldUp]);

  const tellWhoWaits = useEffectEvent(() => {
    const isSignedIn = getSession(getState())?.authenticated;
    // What was typed has never reached the bank: it may be somebody else's session that opens now.
    if (isSubmitting && shown === expected && isSignedIn) notifyInfo(translate('login.signed-in-already'));
  });
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
      tellWhoWaits();
    };
  }, []);

  return { shown, isAsked: shown !== expected, isStuck, isSubmitting, submit, cancel, retry };
}

/*
 * Wraps a step so that cancelling it waits for the customer's answer. The step calls
 * onBeforeCancel and gets a promise; the wrapper keeps that promise's two ends in state, which
 * opens the modal, and the pressed button settles it. A second state tells the modal's navigation
 * guard whether leaving the page is asked about.
 */
import { useState, type ComponentType } from 'react';
import { AuthChallengeType, hasAbortAction, hasCancelConfirmHint, type AuthChallenge } from '@/api/challenges';
import type { StepProps } from '../ChallengeContext';
import { NavPromptModal } from './NavPromptModal';
import { enrollPrompt, firstLoginPrompt, skipEnrollPrompt, type PromptContent } from './promptContents';

export interface GuardedStepProps extends StepProps {
  /** Resolves when the step may be cancelled, rejects when the customer stays. */
  onBeforeCancel(): Promise<void>;
}

const promptedTypes: readonly AuthChallenge['type'][] = [
  AuthChallengeType.MfaEnroll,
  AuthChallengeType.MfaEnrollEmail,
  AuthChallengeType.MfaEnrollSms,
  AuthChallengeType.MfaEnrollVoice,
  AuthChallengeType.MfaEnrollCode,
  AuthChallengeType.MfaEnrollQuestion,
  AuthChallengeType.PasswordChangeRequired,
];

const isNavPromptRequired = ({ type }: AuthChallenge) => promptedTypes.includes(type);

/**
 * An abort action outweighs the confirm hint, and both outweigh the content the step was wrapped
 * with.
 */
function getPromptModalContent(challenge: AuthChallenge, ownContent: PromptContent): PromptContent {
  if (hasAbortAction(challenge)) return skipEnrollPrompt;
  return hasCancelConfirmHint(challenge) ? firstLoginPrompt : ownContent;
}

interface Question {
  confirm(): void;
  decline(): void;
}

/** Makes a step ask before it is cancelled, and before its page is left. */
export function withNavPrompt(Step: ComponentType<GuardedStepProps>, content: PromptContent = enrollPrompt) {
  function GuardedStep(props: StepProps) {
    const { challenge } = props;
    // Worked out once, when the step mounts; a later challenge in the same instance doesn't change
    // it.
    const [showPrompt, setShowPrompt] = useState(() => isNavPromptRequired(challenge));
    const [question, setQuestion] = useState<Question>();

    // Resolves at once when nothing needs asking. A challenge with the confirm hint is asked about
    // here even if its type isn't in promptedTypes, though the navigation guard doesn't cover it.
    const onBeforeCancel = () =>
      isNavPromptRequired(challenge) || hasCancelConfirmHint(challenge)
        ? new Promise<void>((resolve, reject) => setQuestion({ confirm: resolve, decline: reject }))
        : Promise.resolve();

    return (
      <>
        <Step {...props} onBeforeCancel={onBeforeCancel} />
        <NavPromptModal
          promptModalContent={getPromptModalContent(challenge, content)}
          showPrompt={showPrompt}
          showModal={question !== undefined}
          onConfirm={() => {
            // Switched off along with the confirmation, so that leaving the page after the cancel
            // isn't asked about again.
            setShowPrompt(false);
            setQuestion(undefined);
            question?.confirm();
          }}
          onCancel={() => {
            // Closes the modal and rejects the promise, which useCancelStep takes as staying,
            // without an error notice.
            setQuestion(undefined);
            question?.decline();
          }}
        />
      </>
    );
  }
  // Names the wrapped step in React's developer tools.
  GuardedStep.displayName = `withNavPrompt(${Step.displayName ?? Step.name})`;
  return GuardedStep;
}

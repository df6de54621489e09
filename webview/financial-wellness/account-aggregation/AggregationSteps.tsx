/*
 * Holds the simpler steps of the conversation: questions, waiting, failure and completion. Each
 * gets the current challenge; the first two answer with the next one through `onComplete`, while
 * the last two end the conversation through callbacks. Where the customer goes from there comes
 * from the context, except for the refresh of one account, which brings its own way back.
 */
import { useEffect, useEffectEvent } from 'react';
import { translate } from '@/core/l10n';
import { requestSpinner } from '@/core/rest';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { makeStyles } from '@/ui-kit/style';
import { useAggregationContext } from './AggregationContext';
import { aggregationL10n as texts } from './aggregationL10n';
import { pollAggregationChallenge, submitChallengeAnswers, type AggregationChallenge } from './aggregationServices';
import { CredentialsChallengeForm } from './CredentialsChallengeForm';
import { SectionTitle } from './SectionTitle';

export interface StepProps {
  challenge: AggregationChallenge;
  /** Takes the next step. */
  onComplete(next: AggregationChallenge): void;
  /** Ends the refresh of one account. */
  returnToAccount?(): void;
  /** Where nothing has begun yet. */
  onRetry?(): unknown;
}

/**
 * `chooseAnother` is optional in the context, so the form may get no `onBack`.
 */
export function CredentialsStep({ challenge, onComplete }: StepProps) {
  const { chooseAnother } = useAggregationContext();
  return (
    <CredentialsChallengeForm
      challenge={challenge}
      onComplete={onComplete}
      onBack={chooseAnother}
      title={challenge.institutionName}
      subtitle={texts.subtitle}
      saveCredentials={submitChallengeAnswers}
    />
  );
}

/** Asks again after a while. The answer that comes when the customer has left is dropped. */
export function AggregationWaitStep({ challenge, onComplete }: StepProps) {
  // The parent may pass a new function at each render. As an effect event it can change without
  // ending the poll and starting another.
  const complete = useEffectEvent(onComplete);
  // If the answer is again to wait, the step stays mounted, as its key is the marker. The new
  // challenge object then runs the effect anew, and that is what asks the next time.
  useEffect(() => {
    let isShown = true;
    const poll = async () => {
      const next = await pollAggregationChallenge(challenge);
      if (isShown) complete(next);
    };
    // Started and stopped in pairs: the cleanup runs before each new poll and on leaving, so no
    // spinner is left over.
    requestSpinner.startSpinner();
    void poll();
    return () => {
      isShown = false;
      requestSpinner.stopSpinner();
    };
  }, [challenge]);
  return (
    <div className="aggregation-wait" role="status">
      <SectionTitle title={challenge.institutionName} subtitle={texts.wait} />
    </div>
  );
}

const useStyles = makeStyles((theme) => ({
  buttons: { display: 'grid', gap: theme.spacing(2), maxWidth: theme.pxToRem(400), margin: '0 auto' },
}));

/**
 * `challenge` and `text` are optional, so the step can also stand alone, without a conversation
 * around it. It then has no institution as its title.
 */
interface ErrorStepProps extends Pick<StepProps, 'onRetry'> {
  challenge?: AggregationChallenge;
  text?: string;
}

/**
 * Without a `text` it speaks of a failed refresh. The way back is offered in any case, the retry
 * only where the caller passes `onRetry`.
 */
export function AggregationErrorStep({ challenge, text = texts.error.refresh, onRetry }: ErrorStepProps) {
  const { goBack } = useAggregationContext();
  const classes = useStyles();
  return (
    <div className="aggregation-error" role="alert">
      <SectionTitle title={challenge?.institutionName} subtitle={text} />
      <div className={classes.buttons}>
        {onRetry && (
          <AsyncButton outlined block onClick={onRetry}>
            {translate('common.loading-failed.btn.retry')}
          </AsyncButton>
        )}
        <OutlinedButton block className="back-btn" onClick={goBack}>
          {texts.backBtn}
        </OutlinedButton>
      </div>
    </div>
  );
}

export function AggregationCompletedStep({ challenge, returnToAccount }: StepProps) {
  const { onAccountAdded, goBack } = useAggregationContext();
  // Exactly one of the three is called, the first that exists: back to the refreshed account, else
  // the notice that accounts were linked, else out of the conversation.
  const finish = useEffectEvent(returnToAccount ?? onAccountAdded ?? goBack);
  // Runs on mounting and not at later renders, so a parent that renders again doesn't finish
  // twice. The text below is what shows until the callback has led away.
  useEffect(() => finish(), []);
  return (
    <div className="aggregation-completed">
      <SectionTitle title={challenge.institutionName} subtitle={texts.wait} />
    </div>
  );
}

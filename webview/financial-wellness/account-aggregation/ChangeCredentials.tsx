import { useMemo } from 'react';
import type { Account } from '@/api/accounts';
import { AggregationMarker } from '@/api/aggregation';
import { accountLabel } from '@/ui-kit/format';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifySuccess } from '@/ui-kit/notifications';
import { AggregationLoading } from '@/ui-kit/pages/AggregationLoading';
import { AggregationContext } from './AggregationContext';
import { aggregationL10n, changeCredentialsL10n as texts } from './aggregationL10n';
import {
  getCredentialsChallenge,
  updateAccountCredentials,
  type AggregationChallenge,
  type ChallengeAnswers,
} from './aggregationServices';
import { AggregationErrorStep } from './AggregationSteps';
import { CredentialsChallengeForm, isRefused } from './CredentialsChallengeForm';

/** An answer may say no as well. */
async function saveCredentials(challenge: AggregationChallenge, answers: ChallengeAnswers): Promise<void> {
  const marker = (await updateAccountCredentials(challenge, answers))?.marker;
  if (isRefused(marker)) throw new Error(aggregationL10n.error.auth);
  if (marker === AggregationMarker.Error) throw new Error(aggregationL10n.error.general);
}

export interface OutsideAccountProps {
  account: Account;
  onComplete(): void;
  goBack(): void;
}

/** Tells the bank how the customer now signs in at the institution of a linked account. */
export default function ChangeCredentials({ account, onComplete, goBack }: OutsideAccountProps) {
  const [challenge, { error, isLoading }, retry] = useAsync(() => getCredentialsChallenge(account.id), [account.id]);
  const context = useMemo(() => ({ goBack }), [goBack]);
  const isShown = useIsShown();
  const complete = () => {
    notifySuccess({ message: texts.success });
    // Another account may be in view by now.
    if (isShown()) onComplete();
  };
  if (isLoading) return <AggregationLoading />;
  if (error || !challenge) {
    return (
      <AggregationContext value={context}>
        <AggregationErrorStep text={aggregationL10n.error.fetchCredentials} onRetry={retry} />
      </AggregationContext>
    );
  }
  return (
    <CredentialsChallengeForm
      challenge={challenge}
      color="primary"
      title={texts.title(accountLabel(account))}
      subtitle={texts.subtitle}
      saveCredentials={saveCredentials}
      onComplete={complete}
    />
  );
}

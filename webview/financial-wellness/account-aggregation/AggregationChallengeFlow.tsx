/*
 * Runs a conversation with an institution as a chain of challenges. The first is fetched on
 * mounting, each step reports the one that follows through `onComplete`, and the marker of the
 * current one picks the component from a table. Failures of the first request become a challenge
 * too, so they take the same path to the error step. The key around the step decides whether it
 * keeps its state or begins anew.
 */
import { useEffect, useState, type ComponentType } from 'react';
import { AggregationMarker, type Institution } from '@/api/aggregation';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { AggregationLoading } from '@/ui-kit/pages/AggregationLoading';
import {
  errorChallenge,
  getInstitutionChallenge,
  refreshAggregatedAccount,
  type AggregationChallenge,
} from './aggregationServices';
import {
  AggregationCompletedStep,
  AggregationErrorStep,
  AggregationWaitStep,
  CredentialsStep,
  type StepProps,
} from './AggregationSteps';
import { SelectAccountsStep } from './SelectAccountsStep';

/**
 * Four markers share `CredentialsStep`, so a refused answer leads back to the same form. A marker
 * that isn't listed here ends in the error step and is logged.
 */
const steps: Record<string, ComponentType<StepProps>> = {
  [AggregationMarker.Authentication]: CredentialsStep,
  [AggregationMarker.AuthenticationFailed]: CredentialsStep,
  [AggregationMarker.MFA]: CredentialsStep,
  [AggregationMarker.MFAFailed]: CredentialsStep,
  [AggregationMarker.SelectAccounts]: SelectAccountsStep,
  [AggregationMarker.Wait]: AggregationWaitStep,
  [AggregationMarker.RefreshAccounts]: AggregationWaitStep,
  [AggregationMarker.InProgress]: AggregationErrorStep,
  [AggregationMarker.Error]: AggregationErrorStep,
  [AggregationMarker.Completed]: AggregationCompletedStep,
};

/** The same questions again keep what was typed; others begin empty, as does every other step. */
function placeOf({ marker = '', challengeKeys }: AggregationChallenge): string {
  // Example: `Authentication` followed by `AuthenticationFailed` with the same questions gives the
  // same string, so the form stays mounted with its input. If the id, name or description of one
  // question differs, the string does too, and React mounts an empty form.
  if (steps[marker] !== CredentialsStep) return marker;
  return JSON.stringify(challengeKeys?.map(({ keyId, name, description }) => [keyId, name, description]));
}

interface AggregationChallengeFlowProps {
  institution: Institution;
  /** A linked account, to be read anew. */
  accountId?: number | string;
  returnToAccount?(): void;
}

/** The conversation with another institution, one step after the other. */
export function AggregationChallengeFlow({ institution, accountId, returnToAccount }: AggregationChallengeFlowProps) {
  // Without an `accountId` a new link begins; with one, that account is refreshed.
  const [first, { error, isLoading }, restart] = useAsync(() =>
    accountId === undefined
      ? getInstitutionChallenge(institution)
      : refreshAggregatedAccount(institution.id, Number(accountId)),
  );
  const [next, setNext] = useState<AggregationChallenge>();
  // The latest step wins over everything from the first request, so neither its result nor its
  // error can come back once the conversation has moved on.
  const challenge = next ?? (error ? errorChallenge(institution.name) : first);
  const marker = challenge?.marker;
  const isUnknown = Boolean(challenge) && !steps[marker ?? ''];

  useEffect(() => {
    // The marker alone: a challenge may hold passwords.
    if (isUnknown) console.error('No Aggregation Challenge Step found', marker);
  }, [isUnknown, marker]);

  // A restart from the error step shows the loading state, as `next` is still undefined then.
  // Later `isLoading` no longer matters.
  if (!challenge || (!next && isLoading)) return <AggregationLoading />;
  // The first request can be repeated only until a step has answered; after that `onRetry` is
  // undefined and the error step shows no retry button.
  const Step = steps[marker ?? ''] ?? AggregationErrorStep;
  return (
    <AutoFocusElement key={placeOf(challenge)} className="aggregation-challenge">
      <Step
        challenge={challenge}
        onComplete={setNext}
        returnToAccount={returnToAccount}
        onRetry={next ? undefined : restart}
      />
    </AutoFocusElement>
  );
}

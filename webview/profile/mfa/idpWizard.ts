/*
 * Drives the identity provider's enrollment, in which each accepted answer brings the next
 * challenge until there is none. The type of the challenge picks the step, so the order is the
 * provider's. Answers go through useIdpChallenge, which sends them with the current token and
 * stores the next envelope, and with it the next token, in the wizard's data. When no challenge is
 * left, or the question cannot be answered again, the wizard is done.
 */
import {
  AuthChallengeType,
  ChallengeMessageType,
  type AuthChallenge,
  type ChallengeEnvelope,
  type ChallengeItem,
} from '@/api/challenges';
import { mayHaveActed, writeFailureMessage } from '@/core/rest';
import { isForgotten } from '@/core/rest/refusals';
import { useWizard } from '@/ui-kit/flows/useWizard';
import { notifyError } from '@/ui-kit/notifications';
import { mfaL10n } from './mfaL10n';
import { answerIdpEnrollment } from './mfaRequests';

export const IdpEnrollStep = {
  FactorType: 'FactorType',
  PickDestination: 'PickDestination',
  VerifyCode: 'VerifyCode',
  Confirmation: 'Confirmation',
} as const;
export type IdpEnrollStep = (typeof IdpEnrollStep)[keyof typeof IdpEnrollStep];

/**
 * Three types share PickDestination, and two share Confirmation. The undefined in the type makes a
 * reader deal with a type that is not listed.
 */
const steps: Record<string, IdpEnrollStep | undefined> = {
  [AuthChallengeType.MfaEnrollEmail]: IdpEnrollStep.PickDestination,
  [AuthChallengeType.MfaEnrollSms]: IdpEnrollStep.PickDestination,
  [AuthChallengeType.MfaEnrollVoice]: IdpEnrollStep.PickDestination,
  [AuthChallengeType.MfaEnrollCode]: IdpEnrollStep.VerifyCode,
  [AuthChallengeType.MfaEnrollAnother]: IdpEnrollStep.Confirmation,
  [AuthChallengeType.MfaEnrollComplete]: IdpEnrollStep.Confirmation,
};

/**
 * An envelope without a challenge looks up '', finds nothing and so gives FactorType, as an
 * unlisted type does.
 */
export const stepOf = ({ challenge }: ChallengeEnvelope): IdpEnrollStep =>
  steps[challenge?.type ?? ''] ?? IdpEnrollStep.FactorType;

/** The action of that word, ready to be sent. */
export function findAction({ items }: AuthChallenge, word: string): ChallengeItem | undefined {
  // The word must be in lower case, because only the item's value is lowered: the word 'resend'
  // finds an item 'RESEND', while the word 'RESEND' finds nothing.
  const action = items.find(({ type, value }) => type === 'ACTION' && value?.toLowerCase() === word);
  if (!action) return undefined;
  // An answer carries its value as response and has no field: { id: 3, type: 'ACTION', value:
  // 'RESEND' } becomes { id: 3, type: 'ACTION', response: 'RESEND' }, in the case the provider
  // sent.
  const { value, field: _field, ...item } = action;
  return { ...item, response: value };
}

export interface IdpWizardData {
  challengeStepResponse: ChallengeEnvelope;
  activeStepId: IdpEnrollStep;
  setChallengeStepResponse: (response: ChallengeEnvelope) => void;
}

/** The challenge in front of the customer, and the way to answer it; true when the provider took the answer. */
export function useIdpChallenge() {
  const { data, done } = useWizard<IdpWizardData>();
  // Use this hook only while the wizard has data with a challenge in it; without data this line
  // throws.
  const { challengeStepResponse, setChallengeStepResponse } = data!;
  const { token } = challengeStepResponse;
  const challenge = challengeStepResponse.challenge!;

  const answer = async (answered: AuthChallenge): Promise<boolean> => {
    try {
      const next = await answerIdpEnrollment({ challenge: answered, token });
      const message = next.challenge?.message;
      // A refusal arrives as an ordinary answer with an error message. Its challenge still
      // replaces the current one, so the next try goes out with the token that came with it.
      const isRefused = message?.type === ChallengeMessageType.Error;
      if (isRefused) notifyError({ message: message.text });
      // After the last answer there is nothing to ask.
      if (next.challenge) setChallengeStepResponse(next);
      else done();
      return !isRefused;
    } catch (failure) {
      notifyError({ message: writeFailureMessage(failure, mfaL10n.place()) });
      // The provider takes no second answer to this question: the list shows what became of the first.
      if (mayHaveActed(failure) || isForgotten(failure)) done();
      return false;
    }
  };
  return { challenge, token, answer, done };
}

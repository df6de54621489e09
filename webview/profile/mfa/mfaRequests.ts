/*
 * Sends the requests behind the settings for one-time codes. An addition at the bank is an
 * exchange of challenges: the start names the kind of destination, the next answer sends the new
 * address, and a step for checking the code comes back. The identity provider's enrollment has its
 * own path and leaves the challenges to the caller. Failures are passed on, so messages are the
 * caller's business.
 */
import type { ChallengeAnswer, ChallengeEnvelope } from '@/api/challenges';
import { IDP_ENROLL_PATH, MFA_CHANGE_PATH, type IdpFactors, type MfaDestinations } from '@/api/profile';
import {
  buildOtpVerification,
  cancelFeatureOtp,
  createAnswering,
  isOtpDestination,
  type OtpVerificationStep,
} from '@/consent/public';
import { httpClient, mayHaveActed } from '@/core/rest';
import { isForgotten } from '@/core/rest/refusals';
import { profileApi } from '../profileApi';
import {
  MfaChallengeItemType,
  MfaEnrollChallengeType,
  NewMfaDestinationItemType,
  type MfaDestinationKind,
} from './mfaEnrollment';

export const fetchMfaEnrollmentStatus = async (): Promise<boolean> => (await profileApi.getMfaStatus()).data.mfaEnrolled;

/**
 * The flag decides the shape of the answer, which the union does not tell apart, so a caller has
 * to cast by the same flag.
 */
export const fetchMfaDestinations = async (isIdentityProvider: boolean): Promise<MfaDestinations | IdpFactors> =>
  (await (isIdentityProvider ? profileApi.getIdpFactors() : profileApi.getMfaDestinations())).data;

export interface MfaAddition {
  destinations: { id?: number; value?: string; type: string; disabled?: boolean }[];
  links: {
    sendCodeToNewDestination: (destination: string) => Promise<OtpVerificationStep>;
    cancel: () => Promise<MfaDestinations>;
  };
}

export async function startAddMfaDestination(kind: MfaDestinationKind, token?: string): Promise<MfaAddition> {
  // The first challenge is made up here and not fetched. The second createAnswering goes on from
  // the envelope that came back, so its answer and cancel belong to the next step.
  const start = async (firstToken?: string) => {
    const first = { challenge: { type: MfaEnrollChallengeType.Start, items: [] }, token: firstToken, previousItems: [] };
    const envelope = await createAnswering(MFA_CHANGE_PATH, first).answer(() => [
      { type: MfaChallengeItemType.OTP, id: 0, response: kind },
    ]);
    return { envelope, ...createAnswering(MFA_CHANGE_PATH, envelope) };
  };
  // Both links read this variable when they are called, so after a restart cancel acts on the new
  // exchange.
  let exchange = await start(token);
  let isLost = false;
  const { challenge } = exchange.envelope;
  // Whatever is not the e-mail challenge counts as a phone, a missing challenge included. Reading
  // it once is enough, because a restart sends the same kind.
  const type =
    challenge?.type === MfaEnrollChallengeType.Email ? NewMfaDestinationItemType.Email : NewMfaDestinationItemType.Phone;
  return {
    destinations: (challenge?.items ?? [])
      .filter(isOtpDestination)
      .map(({ id, value, type: itemType, field }) => ({ id, value, type: itemType, disabled: field?.disabled })),
    links: {
      // After a lost answer the next try fetches the destinations for a new token, starts again
      // and then sends the address. After a plain refusal it answers in the same exchange, so a
      // mistyped address can be corrected.
      sendCodeToNewDestination: async (response) => {
        // The bank has gone on, or may have, and takes no second answer there.
        if (isLost) exchange = await start((await profileApi.getMfaDestinations()).data.token);
        // Cleared only once the restart has succeeded; if that throws, the flag stays set and the
        // next try starts anew.
        isLost = false;
        try {
          return buildOtpVerification(MFA_CHANGE_PATH, await exchange.answer(() => [{ id: 0, type, response }]));
        } catch (failure) {
          isLost = mayHaveActed(failure) || isForgotten(failure);
          throw failure;
        }
      },
      cancel: () => exchange.cancel() as Promise<MfaDestinations>,
    },
  };
}

export const deleteIdpFactor = async (id: string | number): Promise<IdpFactors> => (await profileApi.deleteIdpFactor(id)).data;

export const startIdpEnrollment = async (): Promise<ChallengeEnvelope> =>
  (await httpClient.get<ChallengeEnvelope>(IDP_ENROLL_PATH)).data;

/**
 * Gives the next envelope, which may come without a challenge: useIdpChallenge takes that as the
 * end.
 */
export const answerIdpEnrollment = async (answer: ChallengeAnswer): Promise<ChallengeEnvelope> =>
  (await httpClient.post<ChallengeEnvelope>(IDP_ENROLL_PATH, answer)).data;

export const cancelIdpEnrollment = (token: string): Promise<unknown> => cancelFeatureOtp(IDP_ENROLL_PATH, token);

import type { ChallengeAnswer, ChallengeEnvelope } from '@/api/challenges';
import { IDP_ENROLL_PATH, MFA_CHANGE_PATH, type IdpFactors, type MfaDestinations } from '@/api/profile';
import { buildOtpVerification, cancelFeatureOtp, isOtpDestination, type OtpVerificationStep } from '@/consent/public';
import { httpClient } from '@/core/rest';
import { profileApi } from '../profileApi';
import {
  MfaChallengeItemType,
  MfaEnrollChallengeType,
  NewMfaDestinationItemType,
  type MfaDestinationKind,
} from './mfaEnrollment';

export const fetchMfaEnrollmentStatus = async (): Promise<boolean> => (await profileApi.getMfaStatus()).data.mfaEnrolled;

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
  const send = async (body: object) => (await httpClient.post<ChallengeEnvelope>(MFA_CHANGE_PATH, body)).data;
  const items = [{ type: MfaChallengeItemType.OTP, id: 0, response: kind }];
  const envelope = await send({ challenge: { type: MfaEnrollChallengeType.Start, items }, token, previousItems: [] });
  const { challenge } = envelope;
  const type =
    challenge?.type === MfaEnrollChallengeType.Email ? NewMfaDestinationItemType.Email : NewMfaDestinationItemType.Phone;
  return {
    destinations: (challenge?.items ?? [])
      .filter(isOtpDestination)
      .map(({ id, value, type: itemType, field }) => ({ id, value, type: itemType, disabled: field?.disabled })),
    links: {
      sendCodeToNewDestination: async (response) => {
        const answered = { ...envelope, challenge: { ...challenge, items: [{ id: 0, type, response }] } };
        return buildOtpVerification(MFA_CHANGE_PATH, await send(answered));
      },
      cancel: () => cancelFeatureOtp(MFA_CHANGE_PATH, envelope.token) as Promise<MfaDestinations>,
    },
  };
}

export const deleteIdpFactor = async (id: string | number): Promise<IdpFactors> => (await profileApi.deleteIdpFactor(id)).data;

export const startIdpEnrollment = async (): Promise<ChallengeEnvelope> =>
  (await httpClient.get<ChallengeEnvelope>(IDP_ENROLL_PATH)).data;

export const answerIdpEnrollment = async (answer: ChallengeAnswer): Promise<ChallengeEnvelope> =>
  (await httpClient.post<ChallengeEnvelope>(IDP_ENROLL_PATH, answer)).data;

export const cancelIdpEnrollment = (token: string): Promise<unknown> => cancelFeatureOtp(IDP_ENROLL_PATH, token);

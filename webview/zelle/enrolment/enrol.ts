import type { AxiosError, AxiosRequestConfig } from 'axios';
import { ZelleTokenType, type ZelleEnrollmentActivity, type ZelleProfileToken } from '@/api/zelle';
import { getState } from '@/core/global';
import { mayHaveActed, type ApiError } from '@/core/rest';
import { getZelleTokenType, isSameToken } from '../model/tokens';
import { keepProfile } from '../services/profileServices';
import { zelleApi } from '../services/zelleApi';
import type { ZelleContact, ZelleEnrollment } from '../state/records';
import { getZelleConfig } from '../state/zelleConfig';
import { createRecipientTexts } from '../texts/recipientTexts';
import { say } from '../texts/zelleText';

export const RESTRICTED_PROFILE = 'banking.moneyMovement.recipientIsRestricted';
export const RESTRICTED_TOKEN = 'banking.moneyMovement.tokenIsRestricted';

export const codeOf = (failure: unknown) => (failure as AxiosError<ApiError> | undefined)?.response?.data?.code;

const hasToken = (tokens: ZelleProfileToken[] | undefined, token: string | undefined) =>
  Boolean(tokens?.some((one) => isSameToken(one.token, token)));

const readProfile = () => keepProfile(zelleApi.getZelleUserProfile());

/**
 * Joins the network; gives the activity that was waiting. Where the answer to the request got lost, the customer's
 * profile in the network tells whether it arrived.
 */
export async function enrol(enrollment: ZelleEnrollment, options?: AxiosRequestConfig): Promise<ZelleEnrollmentActivity[]> {
  const { account, token, existingEnrollment = false, recipientExternalId } = enrollment;
  const contact = getZelleTokenType(token?.value ?? '') === ZelleTokenType.Email ? 'email' : 'phoneNumber';
  const request = {
    endpointId: account?.id,
    existingEnrollment,
    [contact]: token?.value,
    ...(recipientExternalId && { recipientExternalId }),
  };
  try {
    const { data } = await zelleApi.enrollP2PUser(request, options);
    // Enrolled is enrolled, whether or not the profile can be read just now.
    await readProfile().catch(() => undefined);
    return data.pendingActivity ?? [];
  } catch (failure) {
    if (!mayHaveActed(failure)) throw failure;
    const profile = await readProfile().catch(() => undefined);
    if (!hasToken(profile?.tokens, recipientExternalId ?? token?.value)) throw failure;
    return [];
  }
}

/**
 * Adds a contact or tag to the profile as it is now, which may have changed on another device; one that stands there
 * already is not added twice.
 */
export async function addProfileToken(
  added: { token: string; tagContact?: string; existingEnrollment?: boolean },
  options?: AxiosRequestConfig,
): Promise<void> {
  const tokenType = getZelleTokenType(added.token);
  if (!tokenType) throw new Error(say(createRecipientTexts.invalidToken));
  const profile = await readProfile();
  if (hasToken(profile.tokens, added.token)) return;
  const { firstName = '', lastName = '' } = getZelleConfig(getState()).currentUser ?? {};
  const paymentProfileName = `${firstName} ${lastName}`.trim();
  const tokens = [...(profile.tokens ?? []), { ...added, tokenType, paymentProfileName }];
  await keepProfile(zelleApi.updateZelleUserProfile({ ...profile, tokens }, options));
}

/** A contact as it goes into the profile. */
export const asProfileToken = ({ value = '' }: ZelleContact, recipientExternalId?: string) =>
  recipientExternalId ? { token: recipientExternalId, tagContact: value } : { token: value };

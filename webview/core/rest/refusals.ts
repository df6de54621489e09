import type { AxiosError } from 'axios';
import type { ApiError } from './responses';

const responseOf = (failure: unknown) => (failure as AxiosError<ApiError | undefined> | undefined)?.response;

/** Without a reply nobody knows whether the bank has taken the answer. */
export const hasReply = (failure: unknown): boolean => responseOf(failure) !== undefined;

/** The bank did not take the answer. One that wants a proof first, or leads elsewhere, knows the sign-in well. */
export function isRefusal(failure: unknown): boolean {
  const { status = 0, data } = responseOf(failure) ?? {};
  return status >= 400 && status < 500 && status !== 412 && !data?.redirect;
}

const forgottenCodes = ['challenge.expired', 'challenge.outdated'];

/** The bank waits for no answer of this sign-in any more. */
export const isForgotten = (failure: unknown): boolean => forgottenCodes.includes(responseOf(failure)?.data?.code ?? '');

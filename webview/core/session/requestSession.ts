import type { AxiosError, AxiosRequestConfig } from 'axios';
import { forgetSignOut, httpClient } from '@/core/rest';
import type { SessionData } from './types';

/** The session is over, or there never was one. */
export const isRefused = (failure: unknown): boolean => (failure as Partial<AxiosError>).response?.status === 401;

/** Without a session the answer is 401: that means signed out, and must neither redirect nor log out. */
export async function requestSession(config?: AxiosRequestConfig) {
  try {
    return await httpClient.get<SessionData>('/v3/auth/session', { isAuthRequest: true, ...config });
  } catch (failure) {
    // The bank has ended the last one: nothing of it needs to be known any more.
    if (isRefused(failure)) forgetSignOut();
    throw failure;
  }
}

import type { AxiosRequestConfig } from 'axios';
import { httpClient } from '@/core/rest';
import type { SessionData } from './types';

/** Without a session the answer is 401: that means signed out, and must neither redirect nor log out. */
export const requestSession = (config?: AxiosRequestConfig) =>
  httpClient.get<SessionData>('/v3/auth/session', { isAuthRequest: true, ...config });

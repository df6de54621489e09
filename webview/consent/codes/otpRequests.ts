import type { AxiosRequestConfig } from 'axios';

/** True when the server performs the request only after a one-time code. */
export const isOtpRequired = (failure: unknown): boolean =>
  (failure as { response?: { status?: number } } | undefined)?.response?.status === 412;

/** Options for the one request that is sent again after the code. */
export const getOtpTokenHeaders = (token?: string): AxiosRequestConfig =>
  token ? { headers: { 'velto-otp-feature-token': token } } : {};

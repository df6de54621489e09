import type { AxiosError } from 'axios';

/** Whether a failed request was to read only: whatever became of it, nothing has changed at the bank. */
export function isReading(failure: unknown): failure is AxiosError {
  const { isAxiosError, config } = Object(failure) as Partial<AxiosError>;
  const { method = '', isForNoProfile } = config ?? {};
  return Boolean(isAxiosError && (/^get$/i.test(method) || (isForNoProfile && /^post$/i.test(method))));
}

import type { AxiosError } from 'axios';

/** Whether a failed request was to read only: whatever became of it, nothing has changed at the bank. */
export function isReading(failure: unknown): failure is AxiosError {
  const { isAxiosError, config } = Object(failure) as Partial<AxiosError>;
  const method = config?.method?.toLowerCase();
  return isAxiosError === true && (method === 'get' || (method === 'post' && config?.isForNoProfile === true));
}

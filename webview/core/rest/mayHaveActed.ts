import type { AxiosError } from 'axios';
import { translate } from '@/core/l10n/translate';
import { isReading } from './isReading';

const GATEWAY_FAILURES = [502, 503, 504];

/**
 * Whether a failed request may have been carried out all the same: the bank's answer is missing, or something
 * in front of the bank gave up waiting for it. What moves money or changes rights must not call that a refusal.
 * A reading changes nothing.
 */
export function mayHaveActed(failure: unknown): boolean {
  const { isAxiosError, response } = (failure ?? {}) as Partial<AxiosError>;
  if (!isAxiosError || isReading(failure)) return false;
  return !response || GATEWAY_FAILURES.includes(response.status);
}

/** Tells the customer that something may have gone through: such words stay in view until somebody takes them away. */
export class UnclearOutcome extends Error {}

/** `place` is where the customer can see it, as in "Check your scheduled payments". */
export const mayHaveActedText = (place: string): string => translate('common.may-have-acted.text', { place });

/** What to tell after a failed write: the failure with the bank's reason, or that it may have gone out. */
export const writeFailureMessage = (failure: unknown, place: string): unknown =>
  mayHaveActed(failure) ? new UnclearOutcome(mayHaveActedText(place)) : failure;

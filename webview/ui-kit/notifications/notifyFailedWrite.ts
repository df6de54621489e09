import { mayHaveActed, writeFailureMessage } from '@/core/rest';
import { notifyError } from '.';
import type { ToastRecord } from './types';

/**
 * Tells of a write that failed: the refusal below its title. After a lost answer the title goes, since it would
 * deny what may have gone through; `place` is where the customer can see it.
 */
export const notifyFailedWrite = (failure: unknown, { place, ...refusal }: ToastRecord & { place: string }): void =>
  notifyError(mayHaveActed(failure) ? { message: writeFailureMessage(failure, place) } : { ...refusal, message: failure });

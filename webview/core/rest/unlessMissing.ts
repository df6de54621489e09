import { isMissing } from './isMissing';

/** Behind a delete: what another device has deleted meanwhile is deleted, too. */
export function unlessMissing(error: unknown): void {
  if (!isMissing(error)) throw error;
}

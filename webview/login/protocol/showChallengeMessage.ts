/*
 * Shows a challenge's message as a notification of the matching kind.
 */
import { notifyError, notifyInfo, notifyWarning } from '@/ui-kit/notifications';
import type { ChallengeMessage } from './records';

const notices: Partial<Record<ChallengeMessage['type'], (text: string) => void>> = {
  INFO: notifyInfo,
  WARNING: notifyWarning,
  ERROR: notifyError,
};

export function showChallengeMessage({ type, text }: ChallengeMessage): void {
  // A type without an entry in notices shows nothing and raises no error.
  notices[type]?.(text);
}

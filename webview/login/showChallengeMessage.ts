/*
 * Shows a challenge's message as a notification of the matching kind.
 */
import type { ChallengeMessage } from '@/api/challenge-records';
import { notifyError, notifyInfo, notifyWarning } from '@/ui-kit/notifications';

const notices: Partial<Record<ChallengeMessage['type'], (text: string) => void>> = {
  INFO: notifyInfo,
  WARNING: notifyWarning,
  ERROR: notifyError,
};

/**
 * A type that notices doesn't list is passed over silently.
 */
export function showChallengeMessage({ type, text }: ChallengeMessage): void {
  notices[type]?.(text);
}

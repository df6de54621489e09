import { notifyError, notifyInfo, notifyWarning } from '@/ui-kit/notifications';
import { ChallengeMessageType } from './challengeTypes';
import type { ChallengeMessage } from './records';

const notices: Partial<Record<string, (text: string) => void>> = {
  [ChallengeMessageType.Info]: notifyInfo,
  [ChallengeMessageType.Warning]: notifyWarning,
  [ChallengeMessageType.Error]: notifyError,
};

export function showChallengeMessage({ type, text }: ChallengeMessage): void {
  notices[type]?.(text);
}

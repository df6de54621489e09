import type { Recipient } from '@/api/money-movement';
import { EndpointStatus } from '@/api/money-movement-values';
import { Text } from '@/ui-kit/text/Text';
import { RecipientTypeLine } from '../list/RecipientTypeLine';
import { MicroDepositActivation } from './MicroDepositActivation';

interface RecipientDetailHeaderProps {
  recipient: Recipient;
  getRecipient(): void;
}

export function RecipientDetailHeader({ recipient, getRecipient }: RecipientDetailHeaderProps) {
  return (
    <div className="recipient-detail-header">
      <Text tag="p" size="h2" weight="bold" wordBreak="break-word">
        {recipient.name}
      </Text>
      <RecipientTypeLine recipient={recipient} />
      {recipient.provider.status === EndpointStatus.PendingVerification && (
        <MicroDepositActivation recipient={recipient} getRecipient={getRecipient} />
      )}
    </div>
  );
}

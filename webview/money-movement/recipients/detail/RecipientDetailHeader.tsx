/*
 * Heads the card with the name and type of a recipient, and adds the confirmation by small amounts
 * while the provider's status is PendingVerification.
 */
import { EndpointStatus } from '@/api/money-movement-values';
import { Text } from '@/ui-kit/text/Text';
import { RecipientTypeLine } from '../list/RecipientTypeLine';
import type { RecipientToolProps } from '../recipientTool';
import { MicroDepositActivation } from './MicroDepositActivation';

/**
 * Uses getRecipient only to hand it on to the confirmation, which calls it after an error.
 */
export function RecipientDetailHeader({ recipient, getRecipient }: RecipientToolProps) {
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

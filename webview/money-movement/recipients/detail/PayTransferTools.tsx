/*
 * Shows a payment form next to a recipient's details, with the recipient already set as
 * destination. Two questions come first: may the customer create this kind of transfer, and can
 * this recipient be paid singly. If either is answered with no, the whole section is absent.
 * Recipients reached by Fedwire get the wire form, the others the quick one.
 */
import type { Recipient } from '@/api/money-movement';
import { EndpointStatus, TransferMethod } from '@/api/money-movement-values';
import { hasPermission } from '@/core/settings';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Text } from '@/ui-kit/text/Text';
import { AddRecipientType, TransferType } from '../../model/enumerations';
import { canCreateTransferOfType } from '../../model/transferDisplay';
import { recipientL10n } from '../../texts/recipientTexts';
import { WireTransferWidget } from '../../transfers/tiles/WireTransferWidget';
import { QuickTransferWidget } from '../../transfers/wizard/quick/QuickTransferWidget';
import type { RecipientDetailProps } from './RecipientDetailCard';
import { isDirectDeposit } from './recipientRules';

/** Employees are paid together. */
const canBePaidHere = (recipient: Recipient): boolean =>
  recipient.provider.status === EndpointStatus.Active && !isDirectDeposit(recipient);

/** Sends money to the recipient in view. */
export function PayTransferTools({ recipient, recipientContentType }: RecipientDetailProps) {
  const isMobile = useIsMobile();
  const { id, provider } = recipient;
  const isWire = provider.transferMethod === TransferMethod.Fedwire;
  const type = recipientContentType === AddRecipientType.Transfers ? TransferType.Transfer : TransferType.Payment;
  // The transfer method outweighs the page: a Fedwire recipient needs the wire permission whether
  // it is listed under payments or transfers, and type plays no part then.
  const isAllowed = isWire ? hasPermission('money-movement.wire.create') : canCreateTransferOfType(type);
  // Stands below the hook call, so the order of hooks is the same whether or not something is
  // drawn.
  if (!isAllowed || !canBePaidHere(recipient)) return null;
  return (
    <section className="pay-transfer-tools mb-3">
      {!isMobile && (
        <Text tag="h2" size="h3" weight="bold" mb={3}>
          {recipientL10n.payTools(recipientContentType)}
        </Text>
      )}
      {isWire ? (
        <WireTransferWidget values={{ destination: id }} allowDestinationChange={false} />
      ) : (
        <QuickTransferWidget type={type} destination={id} />
      )}
    </section>
  );
}

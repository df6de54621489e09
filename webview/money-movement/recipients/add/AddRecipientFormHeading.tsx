import type { EndpointType, TransferMethod } from '@/api/money-movement-values';
import { Text } from '@/ui-kit/text/Text';
import { addRecipientL10n } from '../../texts/recipientFormTexts';

export const AddRecipientFormHeading = ({ type, transferMethod }: { type: EndpointType; transferMethod: TransferMethod }) => (
  <div className="add-recipient-heading mb-4">
    <Text tag="h2" size="h3" weight="bold" mb={1}>
      {addRecipientL10n.formTitle(type, transferMethod)}
    </Text>
    <Text tag="p" mb={0}>
      {addRecipientL10n.formSubtitle(type, transferMethod)}
    </Text>
  </div>
);

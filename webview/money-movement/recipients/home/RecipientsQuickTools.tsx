import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Text } from '@/ui-kit/text/Text';
import type { AddRecipientType } from '../../model/enumerations';
import { recipientListL10n } from '../../texts/recipientListTexts';
import { AddRecipientWidget } from '../add/AddRecipientWidget';

/** What one starts from the list. */
export function RecipientsQuickTools({ recipientContentType }: { recipientContentType: AddRecipientType }) {
  const isMobile = useIsMobile();
  return (
    <div className="recipients-quick-tools">
      {!isMobile && (
        <Text tag="h2" size="h3" weight="bold" mb={3}>
          {recipientListL10n.quickTools(recipientContentType)}
        </Text>
      )}
      <AddRecipientWidget type={recipientContentType} className="mb-3" />
    </div>
  );
}

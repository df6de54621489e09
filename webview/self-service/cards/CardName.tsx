import type { PaymentCard } from '@/api/card-accounts';
import { Text } from '@/ui-kit/text/Text';

/** The card that a form is about. */
export const CardName = ({ card: { signerName, cardType, maskedCardNumber } }: { card: PaymentCard }) => (
  <Text as="p" weight="bold" my={3}>
    {signerName}
    {signerName && <br />}
    {[cardType, maskedCardNumber].filter(Boolean).join(' ')}
  </Text>
);

import { useSelector } from 'react-redux';
import { getPrimaryEmail } from '@/core/session';
import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';

const address = styleClass({ overflowWrap: 'anywhere' });

/** Where the customer hears about new documents. */
export function NotificationEmail() {
  const email = useSelector(getPrimaryEmail)?.value;
  return email ? (
    <Text display="block" weight="bold" className={address}>
      {email}
    </Text>
  ) : null;
}

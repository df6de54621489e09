import { useSelector } from 'react-redux';
import { getPrimaryEmail } from '@/core/session';
import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';

const address = styleClass({ overflowWrap: 'anywhere' });

/** Where the customer hears about new documents. The label goes with the address. */
export function NotificationEmail({ label }: { label?: string }) {
  const email = useSelector(getPrimaryEmail)?.value;
  if (!email) return null;
  return (
    <>
      {label && <Text display="block">{label}</Text>}
      <Text display="block" weight="bold" className={address}>
        {email}
      </Text>
    </>
  );
}

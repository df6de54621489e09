import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';

const asTyped = styleClass({ whiteSpace: 'pre-wrap' });

/** What the customer has written, line by line. */
export const DisputeMemo = ({ children }: { children: string }) => <Text className={asTyped}>{children}</Text>;

import { Text } from '@/ui-kit/text/Text';
import type { TextProps } from '@/ui-kit/text/Text';

/** Text that stands back: dates, notes, details below a name. */
export function SecondaryText(props: TextProps) {
  return <Text size="sm" color="grey.dark" {...props} />;
}

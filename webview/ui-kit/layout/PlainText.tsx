/*
 * Passes its props on to Text and adds nothing.
 */
import { Text, type TextProps } from '@/ui-kit/text/Text';

export function PlainText(props: TextProps) {
  return <Text {...props} />;
}

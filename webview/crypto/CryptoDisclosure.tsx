import { SafeHtml } from '@/ui-kit/text/SafeHtml';
import { Text, type TextProps } from '@/ui-kit/text/Text';
import { useCryptoLinks, type CryptoDisclosureType } from './cryptoLinks';

interface CryptoDisclosureProps extends Omit<TextProps, 'children' | 'tag' | 'as'> {
  type: CryptoDisclosureType;
}

/** What the bank's lawyers say at this place, if anything. */
export function CryptoDisclosure({ type, size = 'sm', ...look }: CryptoDisclosureProps) {
  const content = useCryptoLinks().cryptoDisclosureLinks?.[type]?.content;
  if (!content) return null;
  return (
    <Text {...look} size={size} as="div">
      <SafeHtml tag="div" html={content} />
    </Text>
  );
}

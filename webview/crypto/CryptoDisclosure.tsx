import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { styleClass } from '@/ui-kit/style';
import { SafeHtml } from '@/ui-kit/text/SafeHtml';
import { Text, type TextProps } from '@/ui-kit/text/Text';
import { isUnread, useCryptoLinks, type CryptoDisclosureType } from './cryptoLinks';

interface CryptoDisclosureProps extends Omit<TextProps, 'children' | 'tag' | 'as'> {
  type: CryptoDisclosureType;
}

/** One way to ask again is enough: it brings all that is missing. */
const failure = styleClass({ 'marginTop': '1rem', '& ~ &': { display: 'none' } });

/** What the bank's lawyers say at this place, if anything. */
export function CryptoDisclosure({ type, size = 'sm', ...look }: CryptoDisclosureProps) {
  const links = useCryptoLinks();
  const content = links.cryptoDisclosureLinks?.[type]?.content;
  if (isUnread(links, type)) {
    return (
      <div className={failure}>
        <FieldLoadFailure text="legal.bitcoin.failed" onRetry={() => links.reloadCryptoLinks?.()} />
      </div>
    );
  }
  if (!content) return null;
  return (
    <Text {...look} size={size} as="div">
      <SafeHtml tag="div" html={content} />
    </Text>
  );
}

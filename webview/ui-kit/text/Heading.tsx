import { cx, styleClass } from '@/ui-kit/style';
import { Text, type TextProps } from './Text';

/** Customers give names that are longer than a phone is wide. */
const breakable = styleClass({ maxWidth: '100%', overflowWrap: 'break-word' });

/** A title; the caller names its level by `tag` and its look by `size`. */
export function Heading({ className, ...props }: TextProps) {
  return <Text tag="h2" size="h2" weight="bold" lineHeight={1.25} {...props} className={cx('heading', breakable, className)} />;
}

import { cx } from '@/ui-kit/style';
import { Text, type TextProps } from './Text';

/** A title; the caller names its level by `tag` and its look by `size`. */
export function Heading({ className, ...props }: TextProps) {
  return <Text tag="h2" size="h2" weight="bold" lineHeight={1.25} {...props} className={cx('heading', className)} />;
}

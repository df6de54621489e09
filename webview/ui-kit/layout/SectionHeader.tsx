import type { ElementType, ReactNode } from 'react';
import { mediaQueries, sideRoom } from '@/core/theme';
import { classNameBuilder, cx, styleClass, useComponentStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';

export interface SectionHeaderProps {
  tag?: ElementType;
  color?: string;
  /** False: on wide screens the text lines up with the content below. */
  inset?: boolean;
  ariaLabel?: string;
  className?: string;
  children?: ReactNode;
}

export function SectionHeader({ tag = 'div', color, inset, ariaLabel, className, children }: SectionHeaderProps) {
  const theme = useComponentStyles('sectionHeader', { color });
  const look = styleClass({
    display: 'flex',
    alignItems: 'center',
    marginBottom: '0.5rem',
    padding: `0.25rem 1.5rem 0.25rem ${sideRoom}`,
    border: `1px solid ${theme.borderColor}`,
    backgroundColor: theme.backgroundColor,
    color: theme.textColor,
    ...(!(inset ?? theme.inset) && { [mediaQueries.lg.min]: { paddingLeft: 0 } }),
  });
  return (
    <Text
      tag={tag}
      size="h3"
      weight="light"
      aria-label={ariaLabel}
      className={cx(look, classNameBuilder('section-header', { color, className }))}
    >
      {children}
    </Text>
  );
}

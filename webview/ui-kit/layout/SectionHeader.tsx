/*
 * Shows a section's title in bold, either as plain text or as a bordered bar, depending on whether
 * the component styles for the colour have a background.
 */
import type { ElementType, ReactNode } from 'react';
import { boxCorner, mediaQueries, sideRoom } from '@/core/theme';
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

/**
 * The caller's `inset` goes before the theme's. Where the result isn't true, a bar loses its left
 * padding from the lg breakpoint up; a plain title has none to lose.
 */
export function SectionHeader({ tag = 'div', color, inset, ariaLabel, className, children }: SectionHeaderProps) {
  const theme = useComponentStyles('sectionHeader', { color });
  // A title alone; a bar where the bank's theme gives it a colour.
  const bar = theme.backgroundColor && {
    padding: `0.25rem 1.5rem 0.25rem ${sideRoom}`,
    border: `1px solid ${theme.borderColor ?? theme.backgroundColor}`,
    borderRadius: boxCorner,
    backgroundColor: theme.backgroundColor,
    ...(!(inset ?? theme.inset) && { [mediaQueries.lg.min]: { paddingLeft: 0 } }),
  };
  // The bar is spread last because its padding has to replace the plain title's `0.5rem 0 0`.
  const look = styleClass({
    display: 'flex',
    alignItems: 'center',
    marginBottom: '0.5rem',
    padding: '0.5rem 0 0',
    color: theme.textColor,
    ...bar,
  });
  return (
    <Text
      tag={tag}
      size="h3"
      weight="bold"
      aria-label={ariaLabel}
      className={cx(look, classNameBuilder('section-header', { color, className }))}
    >
      {children}
    </Text>
  );
}

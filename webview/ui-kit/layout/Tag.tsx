/*
 * Draws a small bordered label in the theme's `tag` colours, with a close button when a handler is
 * given.
 */
import { X } from 'lucide-react';
import type { ComponentPropsWithRef } from 'react';
import { classNameBuilder, cx, styleClass, useAppTheme, useComponentStyles } from '@/ui-kit/style';

export interface TagProps extends Omit<ComponentPropsWithRef<'span'>, 'color'> {
  /** `default`, `primary` or `callToAction`; wins over `color`. */
  variant?: string;
  /**
   * Used only when `variant` is null or undefined; an empty `variant` still wins.
   */
  color?: string;
  onClose?: () => void;
  /**
   * The button holds nothing but an icon hidden from screen readers, so this is its only name.
   */
  closeBtnAriaLabel?: string;
}

export function Tag({ variant, color, onClose, closeBtnAriaLabel, className, children, ...props }: TagProps) {
  const { pxToRem, spacing, fontSizes, typography } = useAppTheme();
  // The same value picks the colours and the class names, which keeps the two in step.
  const look = variant ?? color;
  const { backgroundColor, textColor, borderColor } = useComponentStyles('tag', { color: look });
  const label = styleClass({
    display: 'inline-flex',
    alignItems: 'center',
    gap: spacing(1),
    minHeight: pxToRem(30),
    padding: spacing(1, 2),
    border: `1px solid ${borderColor}`,
    borderRadius: typography.input.borderRadius,
    background: backgroundColor,
    color: textColor,
    // Grows with the reader's text.
    fontSize: pxToRem(Number.parseFloat(fontSizes.subtext!)),
    lineHeight: 1.5,
    // It stays in one line as long as that fits on the screen.
    flexShrink: 0,
    maxWidth: '100%',
  });
  // The `::after` layer widens the area to press without moving the text: 16px icon + 2 × 2
  // padding + 2 × 12 = 44px at the usual text size. It needs `position: relative` here to be
  // measured from the button.
  const closeButton = styleClass({
    position: 'relative',
    display: 'inline-flex',
    padding: 2,
    border: 0,
    borderRadius: '50%',
    background: 'transparent',
    color: 'inherit',
    cursor: 'pointer',
    '&::after': { content: '""', position: 'absolute', inset: -12 },
  });
  return (
    <span {...props} className={cx(label, classNameBuilder('tag', { color: look, className }))}>
      <span>{children}</span>
      {onClose && (
        <button type="button" className={closeButton} aria-label={closeBtnAriaLabel} onClick={onClose}>
          <X size="1rem" aria-hidden />
        </button>
      )}
    </span>
  );
}

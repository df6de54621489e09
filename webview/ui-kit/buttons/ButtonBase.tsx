import type { ComponentPropsWithRef, MouseEvent } from 'react';
import { sideRoom } from '@/core/theme';
import { cx, styleClass, useAppTheme } from '@/ui-kit/style';

export interface ButtonBaseProps extends Omit<ComponentPropsWithRef<'button'>, 'color' | 'onClick'> {
  /**
   * A handler that gives a promise is refused (a bare `void` would let it pass): it would
   * run twice on a double press. `AsyncButton` takes it.
   */
  onClick?(event: MouseEvent<HTMLButtonElement>): void | undefined;
  /** Full width. */
  block?: boolean;
}

export function ButtonBase({ block = false, type = 'button', className, ...props }: ButtonBaseProps) {
  const { palette, pxToRem, spacing, typography } = useAppTheme();
  const base = styleClass({
    display: 'inline-flex',
    alignItems: 'center',
    justifyContent: 'center',
    gap: pxToRem(8),
    boxSizing: 'border-box',
    width: block ? '100%' : 'auto',
    minWidth: 40,
    minHeight: 44,
    padding: `${spacing(1)} ${sideRoom}`,
    border: '1px solid transparent',
    borderRadius: typography.input.borderRadius,
    background: 'transparent',
    boxShadow: '0 2px 2px rgba(0, 0, 0, 0.16)',
    color: 'inherit',
    fontFamily: 'inherit',
    fontSize: pxToRem(typography.button.fontSize),
    fontWeight: typography.fontWeightBold,
    lineHeight: 1.25,
    textAlign: 'center',
    textDecoration: 'none',
    cursor: 'pointer',
    // A double tap on a button is two presses, not a zoom.
    touchAction: 'manipulation',
    transition: 'background-color 250ms',
    '@media (prefers-reduced-motion: reduce)': { transition: 'none' },
    // Where the label needs the room, it wraps rather than squeeze the icon.
    '& > svg': { flexShrink: 0 },
    // A gap, for the outline may have the button's own colour.
    '&:focus': { outlineOffset: 4 },
    '&:disabled': {
      background: 'transparent',
      borderColor: palette.grey.light,
      boxShadow: 'none',
      color: palette.grey.dark,
      cursor: 'not-allowed',
    },
  });
  return <button {...props} type={type} className={cx(base, className)} />;
}

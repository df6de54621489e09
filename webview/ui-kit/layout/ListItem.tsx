/*
 * Draws a list row that can be pressed, accented on hover or disabled. Press handling and the
 * accent are decided apart: `hoverable` alone gives the look without any handler, and `disabled`
 * takes both away.
 */
import type { ComponentPropsWithRef } from 'react';
import { fadeColor } from '@/core/theme';
import { cx, styleClass, useAppTheme } from '@/ui-kit/style';
import { accentOnHover } from './accentOnHover';
import { pressable, type PressEvent } from './pressable';

export interface ListItemProps extends Omit<ComponentPropsWithRef<'li'>, 'onClick'> {
  onClick?: (event: PressEvent) => void;
  hoverable?: boolean;
  disabled?: boolean;
  ariaLabel?: string;
  ariaRole?: string;
  /** Takes the item out of the tab order. */
  skipFocus?: boolean;
}

export function ListItem({
  onClick,
  hoverable = false,
  disabled = false,
  ariaLabel,
  ariaRole,
  skipFocus = false,
  className,
  ...props
}: ListItemProps) {
  const theme = useAppTheme();
  const { palette, shadows } = theme;
  const clickable = Boolean(onClick) || hoverable;
  const look = styleClass({
    backgroundColor: palette.common.white,
    boxShadow: shadows.sm,
    '&:not(:last-child)': { borderBottom: `0.5px solid ${palette.grey.light}` },
    '&.disabled': { color: fadeColor(palette.common.black, 0.6) },
    ...(clickable && !disabled && accentOnHover(palette.callToAction.main, theme)),
  });
  // Spread order sets who wins: the caller's props replace press handlers of the same name, but
  // tabIndex, role and the aria values written after them can't be overridden that way. Rows are
  // in the tab order even without onClick or when disabled, unless skipFocus is set.
  return (
    <li
      {...(onClick && !disabled && pressable(onClick))}
      {...props}
      tabIndex={skipFocus ? -1 : 0}
      aria-label={ariaLabel}
      aria-disabled={disabled}
      role={ariaRole}
      className={cx('list-item', look, disabled && 'disabled', clickable && 'hoverable', className)}
    />
  );
}

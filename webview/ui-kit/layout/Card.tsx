/*
 * Draws a box that becomes a button when it has an onClick and isn't disabled. Colours come from
 * the `card` component styles, with the palette filling in what these leave undefined. The states
 * are put on the element as class names, and the selectors in its styles answer to them. Presses
 * pass through useSingleRun before they reach the caller.
 */
import type { ComponentPropsWithRef } from 'react';
import { boxCorner, fadeColor } from '@/core/theme';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { cx, styleClass, useAppTheme, useComponentStyles } from '@/ui-kit/style';
import { accentEdge, accentOnHover } from './accentOnHover';
import { CardBody } from './CardBody';
import { pressable, type PressEvent } from './pressable';

export interface CardProps extends Omit<ComponentPropsWithRef<'div'>, 'color' | 'onClick'> {
  color?: string;
  hoverable?: boolean;
  active?: boolean;
  disabled?: boolean;
  /** Leaves out the body with its padding. */
  noGutters?: boolean;
  /** Class of the body. */
  contentClass?: string;
  /** While a promise that it gives is open, a further press does nothing. */
  onClick?: (event: PressEvent) => unknown;
}

export function Card({
  color,
  hoverable,
  active = false,
  disabled = false,
  noGutters = false,
  contentClass,
  onClick,
  className,
  children,
  ...props
}: CardProps) {
  const theme = useAppTheme();
  const [, run] = useSingleRun();
  const { palette, shadows } = theme;
  const {
    backgroundColor = palette.common.white,
    textColor = palette.common.black,
    hoverColor = palette.callToAction.main,
  } = useComponentStyles('card', { color });

  const look = styleClass({
    backgroundColor,
    color: textColor,
    borderRadius: boxCorner,
    boxShadow: shadows.sm,
    '&.hoverable:not(.disabled)': accentOnHover(hoverColor, theme),
    '&.active': { boxShadow: `${accentEdge(hoverColor)}, inset 0 0 0 1px ${palette.grey.main}, ${shadows.md}` },
    '&.disabled': { backgroundColor: fadeColor(backgroundColor, 0.5), color: fadeColor(textColor, 0.5) },
  });
  // The inner arrow returns what onClick gives, so that run receives the promise; without that it
  // could not tell how long the press lasts. These props are spread before the caller's, so a role
  // or tabIndex given to the card replaces the one here.
  const press = onClick && !disabled ? { role: 'button', tabIndex: 0, ...pressable((event) => run(() => onClick(event))) } : {};
  // Left out, hoverable follows onClick; an explicit false keeps the accent off a card that can
  // still be pressed. A disabled card may carry both classes, which is why the hover selector
  // excludes `.disabled`.
  const states = { hoverable: hoverable ?? Boolean(onClick), active, disabled };
  const stateClasses = Object.entries(states).map(([name, on]) => on && name);
  return (
    <div
      {...press}
      aria-disabled={disabled || undefined}
      {...props}
      className={cx('card', look, ...stateClasses, className)}
    >
      {noGutters ? children : <CardBody className={contentClass}>{children}</CardBody>}
    </div>
  );
}

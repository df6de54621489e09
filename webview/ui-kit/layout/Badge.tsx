/*
 * Lays a number or a dot over the top right corner of its children. The count decides whether
 * there is a mark at all, and `dot` decides its size, border and shift.
 */
import type { ReactNode } from 'react';
import { cx, styleClass, useAppTheme, useComponentTheme } from '@/ui-kit/style';

export interface BadgeProps {
  badgeCount?: number;
  /** A mark without a number. */
  dot?: boolean;
  /** Distances from the corner, in pixels. */
  top?: number;
  right?: number;
  className?: string;
  children?: ReactNode;
}

export function Badge({ badgeCount, dot = false, top = 0, right = 0, className, children }: BadgeProps) {
  const { pxToRem } = useAppTheme();
  const { backgroundColor, textColor } = useComponentTheme('alertBadge');
  // Zero drops the wrapper as well, and className with it. Children change their parent when the
  // count leaves or reaches zero, so they mount anew and lose their state.
  if (badgeCount === 0) return <>{children}</>;

  const count = badgeCount ?? 0;
  const [size, border, shift] = dot ? [12, 2, '10%, -10%'] : [20, 1, '55%, -45%'];
  // The margin makes room for the part of the mark that sticks out: 99 gets 0.5rem, while 100 is
  // shown as 99+ and gets 0.75rem.
  const wrapper = styleClass({
    position: 'relative',
    display: 'inline-flex',
    verticalAlign: 'middle',
    marginRight: count > 99 ? '0.75rem' : dot ? 0 : '0.5rem',
  });
  // Percentages in the shift refer to the mark's own size, so a number 20px high moves up by 9px.
  const mark = styleClass({
    position: 'absolute',
    top: pxToRem(top),
    right: pxToRem(right),
    display: 'inline-flex',
    alignItems: 'center',
    justifyContent: 'center',
    boxSizing: 'border-box',
    minWidth: pxToRem(size),
    height: pxToRem(size),
    padding: dot ? 0 : '0 0.25rem',
    border: `${border}px solid ${textColor}`,
    borderRadius: 999,
    background: backgroundColor,
    color: textColor,
    fontSize: pxToRem(12),
    fontWeight: 'normal',
    lineHeight: 1,
    transform: `translate(${shift})`,
  });
  return (
    <span className={cx('badge', wrapper, className)}>
      {children}
      {/* Read aloud, the number is a word of its own. */}
      {' '}
      {count > 0 && (
        <span className={cx('badge-count', dot && 'dot', mark)}>{!dot && (count > 99 ? '99+' : count)}</span>
      )}
    </span>
  );
}

/*
 * Shows a message box whose colours, icon and role all follow from one status. Box props are split
 * from the other div props and merged into the box's styles, while the rest goes on the outer
 * element. No state is kept here: the close button only calls onClose, and the caller has to take
 * the alert away.
 */
import { CircleAlert, CircleCheck, Info, TriangleAlert } from 'lucide-react';
import type { ComponentPropsWithRef } from 'react';
import { boxCorner, sideRoom } from '@/core/theme';
import { CloseButton } from '@/ui-kit/buttons/CloseButton';
import { classNameBuilder, cx, splitBoxProps, styleClass, useAppTheme, useComponentTheme, type BoxProps } from '@/ui-kit/style';

export type AlertStatus = 'info' | 'warning' | 'success' | 'error';

export interface AlertProps extends BoxProps, Omit<ComponentPropsWithRef<'div'>, keyof BoxProps | 'color'> {
  status?: AlertStatus;
  /** Without it the alert has no close button. */
  onClose?: () => void;
}

const icons = { info: Info, warning: TriangleAlert, success: CircleCheck, error: CircleAlert };

export function Alert({ status = 'info', onClose, className, children, ...props }: AlertProps) {
  const theme = useAppTheme();
  const { backgroundColor, borderColor, textColor, iconBackgroundColor } = useComponentTheme(`${status}Notification`);
  // boxStyles is spread last in the look below, so a box prop wins over the alert's own value for
  // the same style.
  const [boxStyles, others] = splitBoxProps(props, theme);
  const Icon = icons[status];
  const look = styleClass({
    display: 'flex',
    alignItems: 'flex-start',
    gap: theme.spacing(2),
    // Large text keeps its room on a small screen.
    padding: `${theme.spacing(3)} ${sideRoom}`,
    border: borderColor ? `1px solid ${borderColor}` : 0,
    borderRadius: boxCorner,
    backgroundColor,
    color: textColor,
    ...boxStyles,
  });
  // The zero minimum lets the body become narrower than its content, so that the icon and close
  // button keep their place beside it.
  const body = styleClass({ flex: '1 1 0', minWidth: 0, overflowWrap: 'anywhere' });
  const closeLook = styleClass({ color: textColor, '&:hover': { color: theme.palette.grey.dark } });
  return (
    <div
      role={status === 'error' || status === 'warning' ? 'alert' : 'status'}
      {...others}
      className={cx(look, classNameBuilder(`alert ${status}`, { className }))}
    >
      <Icon size="1.5rem" color={iconBackgroundColor} aria-hidden className={styleClass({ flexShrink: 0 })} />
      <div className={body}>{children}</div>
      {onClose && <CloseButton onClick={onClose} className={closeLook} />}
    </div>
  );
}

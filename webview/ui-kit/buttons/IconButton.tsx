/*
 * Turns a Button into a circle of 44 pixels in rem that a flex row can't squeeze; the caller's
 * class comes last.
 */
import { cx, styleClass, useAppTheme } from '@/ui-kit/style';
import { Button, type ButtonProps } from './Button';

export function IconButton({ className, ...props }: ButtonProps) {
  const { pxToRem, spacing } = useAppTheme();
  const round = styleClass({
    flexShrink: 0,
    width: pxToRem(44),
    minWidth: 0,
    height: pxToRem(44),
    padding: spacing(2),
    borderRadius: '50%',
  });
  return <Button {...props} className={cx('icon-button', round, className)} />;
}

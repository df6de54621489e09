/*
 * Paints a `Button` or an `IconButton` in the theme's error colours, choosing the paint by the
 * same flags that it passes on.
 */
import { cx, styleClass, useAppTheme } from '@/ui-kit/style';
import { Button, type ButtonProps } from './Button';
import { paintContained, paintOutlined, paintRaised, paintText } from './buttonPaint';
import { IconButton } from './IconButton';

export interface DangerButtonProps extends ButtonProps {
  /** Drawn as a round icon button. */
  icon?: boolean;
}

export function DangerButton({ icon = false, className, ...props }: DangerButtonProps) {
  const theme = useAppTheme();
  const { main, contrastText } = theme.palette.error;
  const { outlined, raised, text, disabled } = props;
  // Tests the flags in the same order as `Button`, so that paint and shape agree: with both `text`
  // and `outlined`, text wins in both.
  const paint = () => {
    if (text) return paintText(main);
    if (raised) return paintRaised(main, theme);
    return outlined ? paintOutlined(main) : paintContained(main, contrastText);
  };
  const Kind = icon ? IconButton : Button;
  // A disabled button gets no paint, which leaves its colours to the component underneath.
  return <Kind {...props} className={cx(!disabled && styleClass(paint()), className)} />;
}

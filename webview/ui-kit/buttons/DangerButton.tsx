import { fadeColor, shadeColor } from '@/core/theme';
import { cx, styleClass, useAppTheme } from '@/ui-kit/style';
import { Button, type ButtonProps } from './Button';
import { IconButton } from './IconButton';

export interface DangerButtonProps extends ButtonProps {
  /** Drawn as a round icon button. */
  icon?: boolean;
}

export function DangerButton({ icon = false, className, ...props }: DangerButtonProps) {
  const { main, contrastText } = useAppTheme().palette.error;
  const { outlined, text, disabled } = props;

  const colors = () => {
    if (text) return { normal: { color: main }, hover: { color: main, background: fadeColor(main) } };
    if (outlined) {
      return {
        normal: { color: main, borderColor: main },
        hover: { color: main, borderColor: shadeColor(main), background: fadeColor(main) },
      };
    }
    return {
      normal: { color: contrastText, background: main, borderColor: shadeColor(main) },
      hover: { background: shadeColor(main) },
    };
  };

  const { normal, hover } = colors();
  const danger = !disabled && styleClass({ ...normal, '&:hover': hover });
  const Kind = icon ? IconButton : Button;
  return <Kind {...props} className={cx(danger, className)} />;
}

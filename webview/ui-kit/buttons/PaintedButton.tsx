import type { PaletteGroup } from '@/core/theme';
import { classNameBuilder, cx, styleClass, useAppTheme, useComponentStyles } from '@/ui-kit/style';
import { ButtonBase, type ButtonBaseProps } from './ButtonBase';
import { paintContained, paintOutlined, paintText } from './buttonPaint';

export type ButtonColor = 'default' | 'primary' | 'secondary' | 'callToAction' | (string & {});

export interface PaintedButtonProps extends ButtonBaseProps {
  color?: ButtonColor;
  /** For a button that stands on its own palette colour, such as a tinted header. */
  contrast?: boolean;
}

const kinds = {
  button: {
    baseClass: '',
    paint: (styles: Record<string, string>, group?: PaletteGroup) =>
      group ? paintContained(group.contrastText, group.main) : paintContained(styles.backgroundColor!, styles.textColor!),
  },
  outlinedButton: {
    baseClass: 'outlined',
    paint: (styles: Record<string, string>, group?: PaletteGroup) => paintOutlined(group?.contrastText ?? styles.color!),
  },
  textButton: {
    baseClass: 'text',
    paint: (styles: Record<string, string>, group?: PaletteGroup) => paintText(group?.contrastText ?? styles.color!),
  },
};

/** One of the three kinds of button, in the bank's colours for that kind. */
export function PaintedButton({
  kind,
  color,
  contrast = false,
  className,
  ...props
}: PaintedButtonProps & { kind: keyof typeof kinds }) {
  const { palette } = useAppTheme();
  const styles = useComponentStyles(kind, { color });
  const group = contrast ? (palette[(color || 'default') as keyof typeof palette] as PaletteGroup) : undefined;
  const { baseClass, paint } = kinds[kind];
  const { block, disabled } = props;
  return (
    <ButtonBase
      {...props}
      className={cx(
        styleClass(paint(styles, group)),
        classNameBuilder(baseClass, { color, block, disabled, contrast, className }),
      )}
    />
  );
}

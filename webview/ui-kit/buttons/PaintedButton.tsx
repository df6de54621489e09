/*
 * Paints a ButtonBase by its kind. The kind picks an entry of the component styles and a paint
 * function, which turns those styles, or a palette group when contrast is set, into a class. State
 * names such as block and disabled become further classes.
 */
import type { AppTheme, PaletteGroup } from '@/core/theme';
import { classNameBuilder, cx, styleClass, useAppTheme, useComponentStyles } from '@/ui-kit/style';
import { ButtonBase, type ButtonBaseProps } from './ButtonBase';
import { paintContained, paintOutlined, paintRaised, paintText } from './buttonPaint';

/**
 * The last member admits other strings, while editors still suggest the four names.
 */
export type ButtonColor = 'default' | 'primary' | 'secondary' | 'callToAction' | (string & {});

export interface PaintedButtonProps extends ButtonBaseProps {
  color?: ButtonColor;
  /** For a button that stands on its own palette colour, such as a tinted header. */
  contrast?: boolean;
}

const kinds = {
  button: {
    theme: 'button',
    baseClass: '',
    // On its own palette colour the button swaps the pair: contrastText becomes the background and
    // main the text.
    paint: (styles: Record<string, string>, group?: PaletteGroup) =>
      group ? paintContained(group.contrastText, group.main) : paintContained(styles.backgroundColor!, styles.textColor!),
  },
  outlinedButton: {
    theme: 'outlinedButton',
    baseClass: 'outlined',
    paint: (styles: Record<string, string>, group?: PaletteGroup) => paintOutlined(group?.contrastText ?? styles.color!),
  },
  raisedButton: {
    theme: 'outlinedButton',
    baseClass: 'raised',
    // It shares the outlined entry for its text colour and ignores the group, so contrast changes
    // its class name but not its paint.
    paint: (styles: Record<string, string>, _group: PaletteGroup | undefined, theme: AppTheme) => paintRaised(styles.color!, theme),
  },
  textButton: {
    theme: 'textButton',
    baseClass: 'text',
    paint: (styles: Record<string, string>, group?: PaletteGroup) => paintText(group?.contrastText ?? styles.color!),
  },
};

/** One kind of button, in the bank's colours for that kind. */
export function PaintedButton({
  kind,
  color,
  contrast = false,
  className,
  ...props
}: PaintedButtonProps & { kind: keyof typeof kinds }) {
  const theme = useAppTheme();
  const { theme: entry, baseClass, paint } = kinds[kind];
  const styles = useComponentStyles(entry, { color });
  // A colour that the palette lacks gives undefined here, and paint falls back to the component
  // styles.
  const group = contrast ? (theme.palette[(color || 'default') as keyof typeof theme.palette] as PaletteGroup) : undefined;
  const { block, disabled } = props;
  return (
    <ButtonBase
      {...props}
      className={cx(
        styleClass(paint(styles, group, theme)),
        classNameBuilder(baseClass, { color, block, disabled, contrast, className }),
      )}
    />
  );
}

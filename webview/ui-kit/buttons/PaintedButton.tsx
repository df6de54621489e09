import { fadeColor, shadeColor, type AppTheme, type PaletteGroup } from '@/core/theme';
import { classNameBuilder, cx, styleClass, useAppTheme, useComponentStyles } from '@/ui-kit/style';
import { ButtonBase, type ButtonBaseProps } from './ButtonBase';

/** `default`, `primary`, `secondary`, `callToAction`, or another colour of the bank's palette. */
export type ButtonColor = keyof AppTheme['palette'] | (string & {});

export interface PaintedButtonProps extends ButtonBaseProps {
  color?: ButtonColor;
  /** For a button that stands on its own palette colour, such as a tinted header. */
  contrast?: boolean;
}

/** Rules for a pointer that hovers: on a touch screen they would stay after the tap. */
const interaction = (hover: object, active: object) => ({
  '@media (hover: hover)': { '&:not(:disabled):hover': hover },
  '&:not(:disabled):active': active,
});

function contained(background: string, text: string) {
  return {
    background,
    borderColor: background,
    color: text,
    ...interaction(
      { background: shadeColor(background, 0.1) },
      { background: shadeColor(background, 0.2), boxShadow: 'none' },
    ),
  };
}

function outlined(color: string) {
  return {
    boxShadow: 'none',
    borderColor: color,
    color,
    ...interaction({ background: fadeColor(color) }, { background: fadeColor(color, 0.16) }),
  };
}

function text(color: string) {
  return {
    boxShadow: 'none',
    color,
    '&:disabled': { borderColor: 'transparent' },
    ...interaction({ background: fadeColor(color) }, { background: fadeColor(color, 0.16) }),
  };
}

const kinds = {
  button: {
    baseClass: '',
    paint: (styles: Record<string, string>, group?: PaletteGroup) =>
      group ? contained(group.contrastText, group.main) : contained(styles.backgroundColor!, styles.textColor!),
  },
  outlinedButton: {
    baseClass: 'outlined',
    paint: (styles: Record<string, string>, group?: PaletteGroup) => outlined(group?.contrastText ?? styles.color!),
  },
  textButton: {
    baseClass: 'text',
    paint: (styles: Record<string, string>, group?: PaletteGroup) => text(group?.contrastText ?? styles.color!),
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

import { makeStyles, useComponentStyles } from '@/ui-kit/style';

export interface InputLook {
  color?: string;
  valid?: boolean;
  block?: boolean;
  /** Takes the look of a select, for controls that hold a list. */
  isSelectTheme?: boolean;
}

interface LookValues {
  look: ReturnType<typeof useComponentStyles>;
  valid: boolean;
  block: boolean;
}

const useClasses = makeStyles((theme, { look, valid, block }: LookValues) => ({
  input: {
    display: block ? 'block' : 'inline-block',
    width: block ? '100%' : 'auto',
    maxWidth: '100%',
    minHeight: theme.pxToRem(44),
    margin: 0,
    // Large text keeps its room on a small screen.
    padding: `${theme.pxToRem(8)} min(${theme.pxToRem(12)}, 3.4vw)`,
    font: 'inherit',
    fontSize: theme.pxToRem(theme.typography.input.fontSize),
    color: look.textColor,
    backgroundColor: look.backgroundColor,
    border: `1px solid ${valid ? look.borderColor : look.errorColor}`,
    borderRadius: theme.typography.input.borderRadius,
    '&::placeholder': { color: look.placeholderColor, opacity: 1 },
    '&:focus': { borderColor: valid ? look.focusColor : look.errorColor },
    '&:disabled': {
      color: look.disabled?.textColor,
      // One phone browser paints disabled text by this property alone.
      WebkitTextFillColor: look.disabled?.textColor,
      backgroundColor: look.disabled?.backgroundColor,
      borderColor: look.disabled?.borderColor,
      cursor: 'not-allowed',
      opacity: 1,
    },
  },
}));

/** The class that makes an input or a text area look as the bank's theme says. */
export function useInputLook({ color, valid = true, block = false, isSelectTheme = false }: InputLook): string {
  const look = useComponentStyles(isSelectTheme ? 'select' : 'input', { color });
  return useClasses({ look, valid, block }).input;
}

/*
 * Gives `TextField` a large, frameless look with only a line below the text. Binding, trimming and
 * messages stay those of `TextField`.
 */
import { cx, makeStyles } from '@/ui-kit/style';
import { TextField } from './TextField';
import type { TextFieldProps } from './TextField';

const useClasses = makeStyles(({ palette, typography, pxToRem }) => {
  // A number is taken as pixels and turned into rem; a CSS length is used as it stands.
  const { fontSize } = typography.h1;
  return {
    input: {
      border: 0,
      borderBottom: `1px solid ${palette.grey.main}`,
      borderRadius: 0,
      backgroundColor: 'transparent',
      fontSize: typeof fontSize === 'number' ? pxToRem(fontSize) : fontSize,
      '&::placeholder': { fontWeight: typography.fontWeightLight },
      '&, &:focus, &:focus-visible': { outline: 'none' },
      // The rule carries the focus in place of the outline.
      '&:focus': { borderBottomWidth: 2 },
    },
  };
});

/** The large input for one-time codes. */
export function UnderlinedTextField({ inputClassName, ...props }: TextFieldProps) {
  const classes = useClasses();
  return <TextField {...props} inputClassName={cx(classes.input, inputClassName)} />;
}

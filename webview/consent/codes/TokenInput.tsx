import { TextField, type TextFieldProps } from '@/ui-kit/forms/TextField';
import { cx, makeStyles } from '@/ui-kit/style';

const useStyles = makeStyles((theme) => {
  const line = `1px solid ${theme.palette.grey.light}`;
  return {
    group: { '& .field-error': { justifyContent: 'center' } },
    input: {
      'padding': '10px 0',
      'fontSize': 36,
      'textAlign': 'center',
      'border': 0,
      'borderBottom': line,
      'borderRadius': 0,
      '&::placeholder': { fontWeight: theme.typography.fontWeightLight, color: theme.palette.grey.main },
      '&:focus, &:focus:active': {
        border: 0,
        borderBottom: `1px solid ${theme.palette.callToAction.main}`,
        outline: 'none',
        // A second pixel of border would move what stands below.
        boxShadow: `0 1px ${theme.palette.callToAction.main}`,
      },
    },
  };
});

type TokenInputProps = Pick<TextFieldProps, 'name' | 'className' | 'aria-label' | 'aria-describedby' | 'placeholder' | 'maxLength'>;

/** The field of a one-time code; phones offer the code from the message that brought it. */
export function TokenInput({ className, ...props }: TokenInputProps) {
  const classes = useStyles();
  return (
    <TextField
      {...props}
      autoFocus
      autoComplete="one-time-code"
      inputMode="numeric"
      className={cx(classes.group, className)}
      inputClassName={classes.input}
    />
  );
}

/*
 * Renders the code field with a numeric keypad but as plain text, so leading zeros stay.
 */
import { host } from '../../host-contract';
import { useFieldProps, type ControlProps } from './useFieldProps';

export function OtpControl(props: ControlProps) {
  const { key, labelText } = props.item;
  // The label is kept out of the spread and serves as aria-label below.
  const { label: _unseen, ...fieldProps } = useFieldProps(props);
  return (
    <host.UnderlinedTextField
      {...fieldProps}
      className="otp-input"
      type="text"
      maxLength={256}
      inputMode="numeric"
      autoComplete="one-time-code"
      aria-label={typeof labelText === 'string' ? labelText : key}
    />
  );
}

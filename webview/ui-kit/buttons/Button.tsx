import { OutlinedButton } from './OutlinedButton';
import { PaintedButton, type PaintedButtonProps } from './PaintedButton';
import { TextButton } from './TextButton';

export interface ButtonProps extends PaintedButtonProps {
  outlined?: boolean;
  /** Wins over `outlined`. */
  text?: boolean;
}

export function Button({ outlined = false, text = false, ...props }: ButtonProps) {
  if (text) return <TextButton {...props} />;
  if (outlined) return <OutlinedButton {...props} />;
  return <PaintedButton {...props} kind="button" />;
}

import { OutlinedButton } from './OutlinedButton';
import { PaintedButton, type PaintedButtonProps } from './PaintedButton';
import { TextButton } from './TextButton';

export interface ButtonProps extends PaintedButtonProps {
  outlined?: boolean;
  /** Second in rank on the page's own ground, where an outline would outweigh what the page shows. */
  raised?: boolean;
  /** Wins over the others. */
  text?: boolean;
}

export function Button({ outlined = false, raised = false, text = false, ...props }: ButtonProps) {
  if (text) return <TextButton {...props} />;
  if (raised) return <PaintedButton {...props} kind="raisedButton" />;
  if (outlined) return <OutlinedButton {...props} />;
  return <PaintedButton {...props} kind="button" />;
}

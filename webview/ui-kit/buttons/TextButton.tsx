/*
 * Fixes PaintedButton to the text kind, whatever the props hold.
 */
import { PaintedButton, type PaintedButtonProps } from './PaintedButton';

export type TextButtonProps = PaintedButtonProps;

export function TextButton(props: TextButtonProps) {
  return <PaintedButton {...props} kind="textButton" />;
}

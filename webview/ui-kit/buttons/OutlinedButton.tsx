/*
 * Fixes PaintedButton to the outlined kind, whatever the props hold.
 */
import { PaintedButton, type PaintedButtonProps } from './PaintedButton';

export type OutlinedButtonProps = PaintedButtonProps;

export function OutlinedButton(props: OutlinedButtonProps) {
  return <PaintedButton {...props} kind="outlinedButton" />;
}

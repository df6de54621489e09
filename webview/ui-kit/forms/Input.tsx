/*
 * Draws a native input whose look and class names come from the same flags. Those that are no
 * input attributes are taken out of the props before the rest is spread.
 */
import type { ComponentProps, Ref } from 'react';
import { classNameBuilder, cx } from '@/ui-kit/style';
import { useInputLook } from './inputLook';
import type { InputLook } from './inputLook';

export interface InputProps extends InputLook, Omit<ComponentProps<'input'>, 'color'> {
  innerRef?: Ref<HTMLInputElement>;
}

export function Input({ innerRef, ref, isSelectTheme, block = false, valid = true, color, className, ...props }: InputProps) {
  const look = useInputLook({ color, valid, block, isSelectTheme });
  // Only read here, not taken out, so the input element still gets both.
  const { disabled, required } = props;
  return (
    <input
      {...props}
      ref={innerRef ?? ref}
      className={cx(look, classNameBuilder('', { color, block, disabled, required, valid, className }))}
    />
  );
}

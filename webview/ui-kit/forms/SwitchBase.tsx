/*
 * Shows an icon for a checkbox or radio button while a native input does the work. The checked
 * state belongs to the caller: a click reports the new state through `onChange`, and the icon
 * changes once `checked` comes back changed. The only state kept here is whether the input has the
 * focus, which brings out the halo.
 */
import { useRef, useState } from 'react';
import type { ChangeEvent, ComponentProps, ReactNode } from 'react';
import { useKeptFocus } from '@/ui-kit/hooks/useKeptFocus';
import { cx, makeStyles } from '@/ui-kit/style';
import { invisibleInput } from './invisibleInput';

type InputAttributes = ComponentProps<'input'> & Record<`data-${string}`, unknown>;

export interface SwitchBaseProps {
  type: 'checkbox' | 'radio';
  checked: boolean;
  icon: ReactNode;
  checkedIcon: ReactNode;
  disabled?: boolean;
  id?: string;
  name?: string;
  value?: string | number;
  readOnly?: boolean;
  required?: boolean;
  /**
   * The component's own props win over the same names in here. Class names are joined, and focus
   * and blur handlers run after the component's own.
   */
  inputProps?: Partial<InputAttributes>;
  /**
   * `checked` is the state the click asks for, not the one now shown.
   */
  onChange?(event: ChangeEvent<HTMLInputElement>, checked: boolean): void;
  className?: string;
}

/**
 * The icon is positioned so that it paints over the halo; a positioned halo would otherwise cover
 * an unpositioned icon.
 */
const useClasses = makeStyles(({ palette, pxToRem, typography }) => ({
  root: {
    position: 'relative',
    display: 'inline-flex',
    flexShrink: 0,
    minWidth: pxToRem(16),
    // The halo lies under the icon and grows out of its middle.
    '&::before': {
      content: '""',
      position: 'absolute',
      inset: -5,
      borderRadius: '50%',
      backgroundColor: palette.grey.light,
      transform: 'scale(0)',
      transition: 'transform 150ms',
    },
    '&:hover::before, &.focused::before': { transform: 'scale(1)' },
    '&:has(:disabled)::before': { display: 'none' },
    '&:has(:focus-visible)': { outline: `2px solid ${palette.primary.dark}`, outlineOffset: 2, borderRadius: typography.input.borderRadius },
    '& > :not(input)': { position: 'relative' },
  },
  input: invisibleInput,
}));

/** A native checkbox or radio button, invisible over an icon of the kit. */
export function SwitchBase({ icon, checkedIcon, className, inputProps, onChange, ...props }: SwitchBaseProps) {
  const classes = useClasses();
  // Set by every focus, also one from the mouse, whereas the outline waits for `:focus-visible`.
  const [focused, setFocused] = useState(false);
  const box = useRef<HTMLInputElement>(null);
  useKeptFocus(box, Boolean(props.disabled));
  return (
    <span className={cx(classes.root, focused && 'focused', className)}>
      <input
        {...inputProps}
        {...props}
        ref={box}
        className={cx(classes.input, inputProps?.className)}
        onChange={(event) => onChange?.(event, event.target.checked)}
        onFocus={(event) => {
          setFocused(true);
          inputProps?.onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          inputProps?.onBlur?.(event);
        }}
      />
      {props.checked ? checkedIcon : icon}
    </span>
  );
}

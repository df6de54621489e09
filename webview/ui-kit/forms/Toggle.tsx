/*
 * Paints a switch next to a native checkbox that holds the state. The state reaches the painted
 * track through CSS alone, by `:checked`, `:disabled` and `:focus-visible` on the input, so no
 * React state is needed and the switch works with `checked` as well as with `defaultChecked`.
 * Colours come from the component theme and are handed to the styles as `LookValues`.
 */
import { useRef, type ComponentProps } from 'react';
import { useKeptFocus } from '@/ui-kit/hooks/useKeptFocus';
import { classNameBuilder, cx, makeStyles, useComponentStyles, useComponentTheme } from '@/ui-kit/style';
import { invisibleInput } from './invisibleInput';

/**
 * The attributes a caller may set. `type`, `role` and the class of the input are fixed after the
 * spread.
 */
type InputAttributes = Pick<
  ComponentProps<'input'>,
  | 'id'
  | 'name'
  | 'value'
  | 'checked'
  | 'defaultChecked'
  | 'disabled'
  | 'onChange'
  | 'onFocus'
  | 'onBlur'
  | 'aria-label'
  | 'aria-labelledby'
  | 'aria-describedby'
>;

export interface ToggleProps extends InputAttributes {
  color?: string;
  /**
   * Goes on the outer span, not on the input.
   */
  className?: string;
}

interface LookValues {
  look: ReturnType<typeof useComponentStyles>;
  focusColor: string;
}

/**
 * The `+ span` rules reach the track only while it directly follows the input; an element between
 * them would freeze the look. The knob starts on the track's outer edge, one pixel outside the
 * inner box, and is 18 wide. Moved by 12 it ends at 30, the width of the track. The checked colour
 * is a layer that fades in over the plain one, up to `backgroundFade` or fully if the theme gives
 * none.
 */
const useClasses = makeStyles(({ pxToRem }, { look, focusColor }: LookValues) => ({
  root: {
    position: 'relative',
    display: 'inline-flex',
    alignItems: 'center',
    // The track is smaller than a finger, the switch is not. It ends where the fields around it end.
    justifyContent: 'flex-end',
    minWidth: 44,
    minHeight: 44,
    // In large text the words beside it give way.
    flexShrink: 0,
  },
  input: {
    ...invisibleInput,
    '&:disabled + span': { opacity: 0.5 },
    '&:focus-visible + span': { boxShadow: `0 0 0 2px ${focusColor}` },
    '&:checked + span': { borderColor: look.checkedBackgroundColor },
    '&:checked + span::before': { opacity: look.backgroundFade ?? 1 },
    '&:checked + span::after': { transform: `translateX(${pxToRem(12)})` },
  },
  track: {
    position: 'relative',
    boxSizing: 'border-box',
    width: pxToRem(30),
    height: pxToRem(18),
    border: `1px solid ${look.borderColor}`,
    borderRadius: pxToRem(9),
    backgroundColor: look.backgroundColor,
    '&::before': {
      content: '""',
      position: 'absolute',
      inset: 0,
      borderRadius: 'inherit',
      backgroundColor: look.checkedBackgroundColor,
      opacity: 0,
      transition: 'opacity 150ms',
    },
    '&::after': {
      content: '""',
      position: 'absolute',
      top: -1,
      left: -1,
      width: pxToRem(18),
      height: pxToRem(18),
      borderRadius: '50%',
      backgroundColor: look.knobColor,
      boxShadow: '0 1px 3px rgba(0, 0, 0, 0.4)',
      transition: 'transform 150ms',
    },
  },
}));

/** A switch. The change event's target tells the new state. */
export function Toggle({ color, className, ...input }: ToggleProps) {
  const look = useComponentStyles('toggle', { color });
  const { focusOutlineColor } = useComponentTheme('body');
  const classes = useClasses({ look, focusColor: focusOutlineColor });
  // Shared by the input and `useKeptFocus`, which needs the element itself.
  const box = useRef<HTMLInputElement>(null);
  useKeptFocus(box, Boolean(input.disabled));
  return (
    <span className={cx(classes.root, classNameBuilder('toggle', { color, disabled: input.disabled, className }))}>
      {/* A native checkbox tells its state itself. */}
      {/* oxlint-disable-next-line jsx-a11y/role-has-required-aria-props */}
      <input {...input} ref={box} type="checkbox" role="switch" className={classes.input} />
      <span className={classes.track} />
    </span>
  );
}

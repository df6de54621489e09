/*
 * Draws a labelled checkbox whose state belongs to the caller. `checked` comes in as a prop and a
 * change goes out through `onChange`, which travels with the other native props to `SwitchBase`.
 * The visible box is a span built here and handed over as an icon, while the look hook supplies
 * its classes. Nothing is remembered between renders, so a caller that ignores `onChange` sees no
 * change.
 */
import type { ReactNode } from 'react';
import { Check } from 'lucide-react';
import { classNameBuilder, cx, styleClass } from '@/ui-kit/style';
import { useChoiceLook } from './useChoiceLook';
import { SwitchBase } from './SwitchBase';
import type { SwitchBaseProps } from './SwitchBase';

type NativeProps = Pick<SwitchBaseProps, 'id' | 'name' | 'value' | 'disabled' | 'required' | 'inputProps' | 'onChange'>;

export interface CheckboxProps extends NativeProps {
  label?: ReactNode;
  checked?: boolean;
  /** Indents the box under its check-all box. */
  child?: boolean;
  valid?: boolean;
  /**
   * A label on the left takes the free width of the row in any case, so `wide` matters only for
   * one on the right.
   */
  labelPlacement?: 'left' | 'right';
  /** The label takes the rest of the row, as where a whole entry of a list is chosen. */
  wide?: boolean;
  color?: string;
  /** A colour for the box, where it names a part of a chart. */
  boxColor?: string;
  className?: string;
}

/**
 * The smaller of the two wins: with a root font of 16px, 3rem is 48px, but a screen 320px wide
 * gives 12vw = 38.4px.
 */
const childClass = styleClass({ marginLeft: 'min(3rem, 12vw)' });
/**
 * Without `minWidth: 0` a flex item does not shrink below its content, and a long label would push
 * the row wider.
 */
const wideClass = styleClass({ flexGrow: 1, minWidth: 0 });

export function Checkbox({
  label,
  checked = false,
  disabled = false,
  child = false,
  valid = true,
  labelPlacement = 'right',
  wide = false,
  color,
  boxColor,
  className,
  ...native
}: CheckboxProps) {
  const classes = useChoiceLook('checkbox', { color, valid });
  // One element serves as both `icon` and `checkedIcon`, because it already depends on `checked`.
  const icon = (
    <span
      className={cx('checkbox-icon', checked && 'checked', classes.icon, {
        [classes.checked]: checked,
        [classes.disabled]: disabled,
      })}
      style={boxColor ? { borderColor: boxColor, backgroundColor: checked ? boxColor : undefined } : undefined}
    >
      {checked && (
        <Check className={cx('checkbox-check', disabled && classes.disabledMark)} size="0.75rem" strokeWidth={4} aria-hidden />
      )}
    </span>
  );
  return (
    <div
      className={cx(
        classes.root,
        child && childClass,
        classNameBuilder('checkbox', { color, disabled, required: native.required, valid, className }),
      )}
    >
      <label htmlFor={native.id}>
        {label && labelPlacement === 'left' && (
          <span className={cx('checkbox-label-text left', wideClass)}>{label}</span>
        )}
        <SwitchBase {...native} type="checkbox" checked={checked} disabled={disabled} icon={icon} checkedIcon={icon} />
        {label && labelPlacement === 'right' && (
          <span className={cx('checkbox-label-text right', wide && wideClass)}>{label}</span>
        )}
      </label>
    </div>
  );
}

/*
 * Draws a radio button with its own icon around a `SwitchBase` input, and reports its `value`
 * instead of the event. It keeps no state: `checked` comes from the caller and decides the icon,
 * the classes and the input alike. The label element encloses both text and input, so a click on
 * the text chooses as well.
 */
import type { ReactNode } from 'react';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { classNameBuilder, cx, styleClass } from '@/ui-kit/style';
import { useChoiceLook } from './useChoiceLook';
import { SwitchBase } from './SwitchBase';

export interface RadioProps {
  /**
   * Handed to `onChange` unchanged, so one handler can serve a whole group.
   */
  value: string;
  onChange(value: string): void;
  label?: ReactNode;
  id?: string;
  checked?: boolean;
  disabled?: boolean;
  name?: string;
  valid?: boolean;
  labelPosition?: 'left' | 'right';
  /** No space at the sides. */
  noGutters?: boolean;
  className?: string;
  color?: string;
  'aria-describedby'?: string;
}

const gutterClass = styleClass({ paddingLeft: '0.5rem', paddingRight: '0.5rem' });
/**
 * Takes the colour of the surrounding text, so the dot follows whatever the icon's classes set.
 */
const dotClass = styleClass({ width: 6, height: 6, borderRadius: '50%', backgroundColor: 'currentColor' });

export function Radio({
  value,
  onChange,
  label,
  id: givenId,
  checked = false,
  disabled = false,
  name,
  valid = true,
  labelPosition = 'right',
  noGutters = false,
  className,
  color,
  'aria-describedby': describedBy,
}: RadioProps) {
  // The label's `htmlFor` and the input need the same id.
  const id = useUniqueId('radio', givenId);
  const classes = useChoiceLook('radio', { color, valid });
  // Passed as both `icon` and `checkedIcon`, because it already depends on `checked`; the dot is
  // an empty span until then.
  const icon = (
    <span
      className={cx('radio-icon', classes.icon, { [classes.checked]: checked, [classes.disabled]: disabled })}
    >
      <span
        className={checked ? cx('radio-checked', dotClass, disabled && classes.disabledMark) : 'radio-unchecked'}
      />
    </span>
  );
  // `disabled` and `valid` appear here as well as in the styles, which gives the outer element
  // class names for its state.
  const classNames = classNameBuilder('radio', { color, disabled, valid, checked, className }, { customProps: ['checked'] });
  return (
    <div className={cx(classes.root, !noGutters && gutterClass, classNames)}>
      <label htmlFor={id}>
        {label && labelPosition === 'left' && <span className="radio-left-label flex-grow-1">{label}</span>}
        <SwitchBase
          type="radio"
          className="radio-switch"
          {...{ id, name, value, checked, disabled }}
          icon={icon}
          checkedIcon={icon}
          inputProps={{ 'aria-describedby': describedBy }}
          onChange={() => onChange(value)}
        />
        {label && labelPosition === 'right' && <span className="radio-right-label">{label}</span>}
      </label>
    </div>
  );
}

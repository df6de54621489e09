/*
 * Maps options of any type onto a native select, which can hold only text. `toPageValue` gives
 * each option its text, both when the elements are drawn and when a change is translated back into
 * an option. The selection belongs to the caller: `value` is looked up among the options, and
 * choosing or clearing merely calls `onChange`. While nothing is selected, a disabled entry with
 * an empty value stands in.
 */
import { useRef } from 'react';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { classNameBuilder, cx } from '@/ui-kit/style';
import { ClearSelectionButton } from './ClearSelectionButton';
import { useControlStyles } from './useControlStyles';
import { DropdownControls } from './DropdownControls';
import { FieldLabel } from './FieldLabel';
import { NativeOptions } from './NativeOptions';
import { OpenIndicator } from './OpenIndicator';
import {
  getPageValue,
  useGroupedOptions,
  useOptionDisabled,
  useOptionLabel,
  useOptionValue,
  useSelectedOption,
} from './optionReaders';
import type { SelectProps } from './selectProps';

/**
 * One shared array keeps the same identity across renders, unlike a `[]` written as the default.
 */
const none: readonly never[] = [];

/**
 * Lets `aria-` and `data-` attributes through; they travel in `others` to the select element.
 */
type NativeSelectProps<T> = SelectProps<T> & Record<`aria-${string}` | `data-${string}`, unknown>;

/** The browser's own select element, which phones open in their own way. */
export function NativeSelect<T>(props: NativeSelectProps<T>) {
  // Names with an underscore are taken out only to keep them from `others`, which is spread onto
  // the select.
  const {
    label,
    hideLabel,
    labelProps,
    placeholder,
    options = none,
    optionLabel,
    optionDisabled,
    fieldValue,
    groupBy,
    sortGroups,
    getDisplayValue: _display,
    value,
    onChange,
    beforeChange: _before,
    onBlur,
    required,
    color,
    valid = true,
    id: _id,
    allowClear,
    loading,
    className,
    disabled,
    ...others
  } = props;
  // Ties the label to the select through `htmlFor`.
  const id = useUniqueId('native-select');
  const selectRef = useRef<HTMLSelectElement>(null);
  const getLabel = useOptionLabel(optionLabel);
  const getValue = useOptionValue(fieldValue);
  const isDisabled = useOptionDisabled(optionDisabled);
  const { groups } = useGroupedOptions(options, groupBy, sortGroups);
  // Stays undefined when no option matches, and the placeholder, the clear button and the shown
  // value all depend on that.
  const selected = useSelectedOption(options, value);
  const classes = useControlStyles({ color, valid, hasClear: allowClear });

  // Drawing and `onChange` must both use this function, since a choice is found by comparing its
  // result with the text of the event. Were two options to share a text, the first would be
  // reported.
  const toPageValue = (option: T | undefined) => getPageValue(options, option, getValue, Boolean(fieldValue));
  // Without a selection this is undefined: the select falls back to the empty text, which matches
  // the placeholder entry, and `data-fieldvalue` is left out.
  const shownValue = toPageValue(selected);
  // Affects only the styling; an empty entry is also drawn without a placeholder, as long as there
  // are options.
  const showsPlaceholder = Boolean(placeholder) && selected === undefined;

  const labelElement = (
    <FieldLabel htmlFor={id} isCustomField color={color} required={required} {...labelProps}>
      {label}
    </FieldLabel>
  );

  return (
    <div className={cx(classNameBuilder('native-select', { className, disabled, valid, color }), classes.root)}>
      {hideLabel ? <VisuallyHiddenText>{labelElement}</VisuallyHiddenText> : labelElement}
      <div className={cx('native-select', className, classes.container)}>
        <select
          {...others}
          ref={selectRef}
          id={id}
          className={cx(showsPlaceholder && 'placeholder-shown', !valid && 'invalid', classes.control)}
          required={required || labelProps?.required}
          aria-invalid={!valid}
          disabled={disabled}
          value={shownValue ?? ''}
          data-fieldvalue={shownValue}
          onChange={(event) => onChange?.(options.find((option) => toPageValue(option) === event.target.value))}
          onBlur={() => onBlur?.()}
        >
          {/* Without it the browser would show the first option as if it had been chosen. */}
          {selected === undefined && (placeholder || options.length > 0) && (
            <option className="placeholder-option" value="" disabled>
              {placeholder}
            </option>
          )}
          <NativeOptions
            options={options}
            groups={groups}
            getLabel={getLabel}
            getPageValue={toPageValue}
            isDisabled={isDisabled}
          />
        </select>
        <DropdownControls disabled={disabled} loading={loading}>
          {allowClear && !disabled && selected !== undefined && (
            <ClearSelectionButton
              color={color}
              onClick={() => {
                // The clear button disappears once nothing is selected, so focus moves to the
                // select first and is not lost with the button. `preventScroll` keeps the page
                // where it is.
                selectRef.current?.focus({ preventScroll: true });
                // Undefined tells the caller that the choice was cleared, so handlers have to
                // expect it beside real options.
                onChange?.(undefined);
              }}
            />
          )}
          <OpenIndicator />
        </DropdownControls>
      </div>
    </div>
  );
}

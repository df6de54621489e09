import { useState } from 'react';
import dayjs from 'dayjs';
import { Calendar, X } from 'lucide-react';
import { translateWithDefault } from '@/core/l10n';
import { IconButton } from '@/ui-kit/buttons/IconButton';
import { classNameBuilder, cx, useComponentStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { datePickerTexts } from './datePickerTexts';
import { useInputLook } from './inputLook';
import { displayMonth, monthNames, readMonth } from './monthFormats';
import { MonthPickerColumn } from './MonthPickerColumn';
import { useDatePickerStyles } from './useDatePickerStyles';
import { useMonthPickerStyles } from './useMonthPickerStyles';
import { usePopup } from './usePopup';

export interface MonthPickerProps {
  /** "03-2024", or nothing. */
  value?: string | null;
  minYear: number;
  maxYear: number;
  /** Called with the chosen month whenever the pop-up closes, with null when cleared. */
  onUpdate?(value: string | null): void;
  allowClear?: boolean;
  isDisabled?: boolean;
  isValid?: boolean;
  placeholder?: string;
  ariaLabel?: string;
  className?: string;
}

function checkProps({ value, minYear, maxYear }: MonthPickerProps) {
  if (maxYear < minYear) throw new Error(`${minYear} must be less than ${maxYear}`);
  if (value && !readMonth(value)) throw new Error(`${value} must be in MM-YYYY format`);
}

function getChoice(value: string | null | undefined, maxYear: number) {
  const day = value ? readMonth(value) : null;
  return { month: monthNames()[(day ?? dayjs()).month()] ?? '', year: String(day?.year() ?? maxYear) };
}

/** A month of a year, chosen from two columns. */
export function MonthPicker(props: MonthPickerProps) {
  checkProps(props);
  const { value, minYear, maxYear, onUpdate, allowClear, isDisabled = false, isValid = true, placeholder } = props;
  const [isOpen, setOpen] = useState(false);
  const [choice, setChoice] = useState(() => getChoice(value, maxYear));
  const [seenValue, setSeenValue] = useState(value);
  if (seenValue !== value) {
    setSeenValue(value);
    if (value) setChoice(getChoice(value, maxYear));
  }

  const close = () => {
    setOpen(false);
    onUpdate?.(`${String(monthNames().indexOf(choice.month) + 1).padStart(2, '0')}-${choice.year}`);
  };
  const { rootProps, setAnchor, setPopup, popupStyle } = usePopup(isOpen, close);
  const look = useInputLook({ valid: isValid, block: true });
  const { placeholderColor } = useComponentStyles('input');
  const pickerClasses = useDatePickerStyles();
  const classes = useMonthPickerStyles();
  const shown = value ? displayMonth(value) : placeholder;
  const canClear = allowClear && !isDisabled;
  const years = Array.from({ length: maxYear - minYear + 1 }, (_, index) => String(minYear + index));

  return (
    <div
      {...rootProps}
      className={cx(
        pickerClasses.root,
        classNameBuilder('month-picker', { className: props.className, disabled: isDisabled, valid: isValid }),
      )}
    >
      <div className={pickerClasses.anchor} ref={setAnchor}>
        <button
          type="button"
          className={cx('picker-btn', look, classes.button)}
          style={{ paddingRight: canClear ? '5.5rem' : '2.75rem', color: value ? undefined : placeholderColor }}
          aria-label={props.ariaLabel && `${props.ariaLabel} ${shown ?? ''}`.trim()}
          aria-expanded={isOpen}
          disabled={isDisabled}
          onClick={() => (isOpen ? close() : setOpen(true))}
        >
          {shown}
        </button>
        <div className={cx('picker-controls', classes.controls)}>
          {canClear && (
            <IconButton
              text
              aria-label={translateWithDefault('common.monthpicker.clear', 'Clear Month')}
              onClick={() => {
                if (value) onUpdate?.(null);
              }}
            >
              <X size="1.125rem" aria-hidden />
            </IconButton>
          )}
          <Calendar size="1.25rem" aria-hidden />
        </div>
      </div>
      {isOpen && (
        <div ref={setPopup} className={pickerClasses.popup} style={popupStyle}>
          <div className="picker-body-container">
            <Text as="div" size="lg" weight="bold" className={cx('picker-header', classes.header)}>
              {displayMonth(`${choice.month}-${choice.year}`)}
            </Text>
            <div className={cx('picker-select', classes.columns)}>
              <MonthPickerColumn
                name="month"
                label={datePickerTexts.monthSelectionLabel()}
                options={monthNames()}
                defaultValue={choice.month}
                onChange={(month) => setChoice({ ...choice, month })}
              />
              <MonthPickerColumn
                name="year"
                label={datePickerTexts.yearSelectionLabel()}
                options={years}
                defaultValue={choice.year}
                onChange={(year) => setChoice({ ...choice, year })}
              />
            </div>
          </div>
        </div>
      )}
    </div>
  );
}

/*
 * Lets the user pick a month and a year in a pop-up and reports them as one MM-YYYY text. The
 * props are checked first; then the value is split into a month name and a year, which the two
 * columns change separately. Picking reports nothing yet: the choice stays in local state until
 * `close` joins it again and calls `onUpdate`. Clearing takes its own way out and reports null.
 */
import { useState } from 'react';
import dayjs from 'dayjs';
import { classNameBuilder, cx } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { datePickerTexts } from './datePickerTexts';
import { displayMonth, monthNames, readMonth } from './monthFormats';
import { MonthPickerButton, type MonthPickerButtonProps } from './MonthPickerButton';
import { MonthPickerColumn } from './MonthPickerColumn';
import { useDatePickerStyles } from './useDatePickerStyles';
import { useMonthPickerStyles } from './useMonthPickerStyles';
import { usePopup } from './usePopup';

export interface MonthPickerProps extends Omit<MonthPickerButtonProps, 'isOpen' | 'onClick' | 'onClear'> {
  minYear: number;
  maxYear: number;
  /** Called with the chosen month whenever the pop-up closes, with null when cleared. */
  onUpdate?(value: string | null): void;
  className?: string;
}

/**
 * Runs at each drawing, so a bad value or range throws there. An empty value passes, and so do
 * equal years.
 */
function checkProps({ value, minYear, maxYear }: MonthPickerProps) {
  if (maxYear < minYear) throw new Error(`${minYear} must be less than ${maxYear}`);
  if (value && !readMonth(value)) throw new Error(`${value} must be in MM-YYYY format`);
}

/**
 * What the columns start from: "03-2024" gives the third month name and "2024". Without a value it
 * is the current month, but in `maxYear`.
 */
function getChoice(value: string | null | undefined, maxYear: number) {
  const day = value ? readMonth(value) : null;
  return { month: monthNames()[(day ?? dayjs()).month()] ?? '', year: String(day?.year() ?? maxYear) };
}

/** A month of a year, chosen from two columns. */
export function MonthPicker(props: MonthPickerProps) {
  checkProps(props);
  const { value, minYear, maxYear, onUpdate, isDisabled = false, isValid = true } = props;
  const [isOpen, setOpen] = useState(false);
  const [choice, setChoice] = useState(() => getChoice(value, maxYear));
  const [seenValue, setSeenValue] = useState(value);
  // State set while drawing makes React draw again at once, so the old choice is not shown beside
  // a new value. A value that became empty leaves the choice as it was.
  if (seenValue !== value) {
    setSeenValue(value);
    if (value) setChoice(getChoice(value, maxYear));
  }

  const close = () => {
    setOpen(false);
    // The choice holds the month's name, so its place in `monthNames()` gives the number: the
    // first has index 0 and becomes "01". This also runs when nothing was picked, and then reports
    // the choice as it stands.
    onUpdate?.(`${String(monthNames().indexOf(choice.month) + 1).padStart(2, '0')}-${choice.year}`);
  };
  /** What was cleared stays so: the pop-up closes without a month. */
  const clear = () => {
    setOpen(false);
    if (value) onUpdate?.(null);
  };
  // `usePopup` gets the same `close` as the button, so a closing it sets off reports the choice
  // too.
  const { rootProps, setAnchor, setPopup, popupStyle } = usePopup(isOpen, close);
  const pickerClasses = useDatePickerStyles();
  const classes = useMonthPickerStyles();
  // Both ends count: 2020 to 2024 gives five entries, equal years give one. They are strings, as
  // is the year in the choice.
  const years = Array.from({ length: maxYear - minYear + 1 }, (_, index) => String(minYear + index));

  return (
    <div
      {...rootProps}
      className={cx(
        pickerClasses.root,
        classNameBuilder('month-picker', { className: props.className, disabled: isDisabled, valid: isValid }),
      )}
    >
      <div className={cx(pickerClasses.anchor, classes.frame)} ref={setAnchor}>
        <MonthPickerButton {...props} isOpen={isOpen} onClick={() => (isOpen ? close() : setOpen(true))} onClear={clear} />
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

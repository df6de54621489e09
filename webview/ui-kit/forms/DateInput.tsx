/*
 * Shows a date as masked text with a button that opens a calendar. Both ways of entry write to the
 * one `entry` that the caller passes in: keys through `type`, a chosen day through `pick`.
 * `entry.settle` judges the text when focus leaves the whole control or Enter is pressed. The
 * component itself keeps only whether the calendar is open.
 */
import { lazy, Suspense, useRef, useState } from 'react';
import type { ChangeEvent, ComponentProps, KeyboardEvent } from 'react';
import { CalendarDays } from 'lucide-react';
import { isDesktop } from '@/core/bridge';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';
import { classNameBuilder, cx } from '@/ui-kit/style';
import type { CalendarProps } from './Calendar';
import { datePickerTexts } from './datePickerTexts';
import { Input } from './Input';
import { numericInputProps } from './MaskedInput';
import { DateMask } from './masks';
import type { DateEntry, DateEntryOptions } from './useDateEntry';
import { useDatePickerStyles } from './useDatePickerStyles';
import { usePopup } from './usePopup';

/**
 * The import runs when the calendar is first rendered; until it arrives, the `Suspense` fallback
 * shows progress.
 */
const Calendar = lazy(() => import('./Calendar'));

type InputAttributes = Pick<
  ComponentProps<'input'>,
  'id' | 'name' | 'placeholder' | 'disabled' | 'required' | 'autoFocus' | 'aria-describedby' | 'aria-invalid' | 'aria-label'
>;

export interface DateInputProps
  extends DateEntryOptions,
    InputAttributes,
    Pick<CalendarProps, 'initialVisibleMonth' | 'numberOfMonths' | 'firstDayOfWeek'> {
  /** What the date is for; names the toggle button. */
  ariaLabel?: string;
  /**
   * Replaces the toggle's whole name, which is otherwise made from `ariaLabel`.
   */
  toggleBtnAriaLabel?: string;
  valid?: boolean;
  color?: string;
  className?: string;
  inputClassName?: string;
}

/** A text input for a date, with a calendar beside it, which loads when it first opens. */
export function DateInput({ entry, ...props }: DateInputProps & { entry: DateEntry }) {
  // `entry` has already been taken out of `props`, which is later spread whole into the calendar.
  const { id, name, placeholder, disabled = false, required, autoFocus, valid = true, color, className } = props;
  const { ariaLabel, toggleBtnAriaLabel = datePickerTexts.toggleBtn(ariaLabel), inputClassName } = props;
  const [isOpen, setOpen] = useState(false);
  const input = useRef<HTMLInputElement>(null);
  // Both elements are kept because either may get the focus back after a pick, depending on the
  // platform.
  const toggle = useRef<HTMLButtonElement>(null);
  const { rootProps, setAnchor, setPopup, popupStyle } = usePopup(isOpen, () => setOpen(false));
  const classes = useDatePickerStyles(color);

  // React's `onBlur` bubbles, so the handler on the root hears the input, the toggle and the
  // calendar alike. If focus leaves the page, `relatedTarget` is null, `contains` returns false
  // and the text is settled too. The mask's limit of 10 characters is the length of "12/31/2026".
  return (
    <div
      {...rootProps}
      onBlur={(event) => {
        // The spread `rootProps` has its own `onBlur`, which the one here replaces, so it has to
        // be called by hand.
        rootProps.onBlur(event);
        // Going from the text to the calendar is not leaving the field.
        if (!event.currentTarget.contains(event.relatedTarget)) entry.settle();
      }}
      className={cx(
        classes.root,
        classNameBuilder('date-input-wrapper', { color, disabled, required, valid, className }),
      )}
    >
      {isOpen && <VisuallyHiddenText aria-live="polite">{datePickerTexts.announcementDescription()}</VisuallyHiddenText>}
      <div className={classes.anchor} ref={setAnchor}>
        <DateMask
          {...{ id, name, placeholder, disabled, required, autoFocus, valid, color }}
          {...numericInputProps}
          block
          className={inputClassName}
          aria-describedby={props['aria-describedby']}
          aria-invalid={props['aria-invalid']}
          aria-label={props['aria-label']}
          autoComplete="off"
          maxLength={10}
          customInput={Input}
          getInputRef={input}
          value={entry.text}
          onChange={(event: ChangeEvent<HTMLInputElement>) => entry.type(event.target.value)}
          onKeyDown={(event: KeyboardEvent) => {
            // Enter submits the form: what it sends must be the date that shows.
            if (event.key === 'Enter' && !entry.settle()) event.preventDefault();
            // Escape empties the text only when the text has a problem and the caller set
            // `clearInvalidInputOnBlur`. In other cases the key goes on to the surroundings.
            if (event.key !== 'Escape' || !entry.problem || !props.clearInvalidInputOnBlur) return;
            // What stands around the field stays open.
            event.preventDefault();
            entry.type('');
          }}
        />
        <button
          ref={toggle}
          type="button"
          className={classes.toggle}
          disabled={disabled}
          aria-label={toggleBtnAriaLabel}
          aria-expanded={isOpen}
          onClick={() => setOpen(!isOpen)}
        >
          <CalendarDays size="1.25rem" aria-hidden />
        </button>
      </div>
      {isOpen && (
        <div ref={setPopup} className={classes.popup} style={popupStyle}>
          <Suspense fallback={<CircularProgress />}>
            <Calendar
              {...props}
              selected={entry.held}
              onPick={(day) => {
                entry.pick(day);
                // React applies this after the handler, so the calendar is still there when the
                // focus moves below. A blur from it then stays inside the root and doesn't settle
                // the entry.
                setOpen(false);
                // On a touch screen the text input would bring up the keypad.
                (isDesktop() ? input : toggle).current?.focus();
              }}
            />
          </Suspense>
        </div>
      )}
    </div>
  );
}

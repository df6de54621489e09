/*
 * Renders the options as a radio group between two arrow buttons. All options stay in the page,
 * and those outside a window of five rows get the `hidden` class. The arrows move only that
 * window, while a radio reports its text through `onChange`; the chosen row itself comes back from
 * the parent as `defaultValue`.
 */
import { useState } from 'react';
import { ChevronDown, ChevronUp } from 'lucide-react';
import { translateWithDefault } from '@/core/l10n';
import { IconButton } from '@/ui-kit/buttons/IconButton';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { cx } from '@/ui-kit/style';
import { useMonthPickerStyles } from './useMonthPickerStyles';

/**
 * Both the window's position and the end of scrolling are computed from this number.
 */
const VISIBLE_ROWS = 5;

export interface MonthPickerColumnProps {
  name: 'month' | 'year';
  label: string;
  options: readonly string[];
  /** The chosen text. */
  defaultValue: string;
  onChange(option: string): void;
}

/** The window that shows the chosen row, as its last one when it lies further down. */
const firstRowFor = (index: number) => (index >= VISIBLE_ROWS ? index - VISIBLE_ROWS + 1 : 0);

/** A column of choices, of which five show at a time. */
export function MonthPickerColumn({ name, label, options, defaultValue, onChange }: MonthPickerColumnProps) {
  const classes = useMonthPickerStyles();
  // Radios with one `name` exclude each other in the browser, so each column needs a group of its
  // own.
  const group = useUniqueId(`${name}-`);
  // This is -1 when the text is not among the options; then no radio is checked and the window
  // starts at the top.
  const chosen = options.indexOf(defaultValue);
  // `chosen` is remembered beside the window's start to notice a later change. With index 7 the
  // window starts at 3 and shows rows 3 to 7.
  const [view, setView] = useState({ chosen, first: firstRowFor(chosen) });
  // Setting state while rendering makes React render again at once. The comparison stops the loop,
  // and lets the arrows scroll freely as long as the choice stays the same.
  if (view.chosen !== chosen) setView({ chosen, first: firstRowFor(chosen) });

  // Needs no clamping, since the arrows are disabled at the ends: with 12 options `first` stops at
  // 7.
  const move = (rows: number) => setView({ ...view, first: view.first + rows });
  const isVisible = (index: number) => index >= view.first && index < view.first + VISIBLE_ROWS;

  return (
    <div className={classes.column}>
      <IconButton
        text
        contrast
        aria-label={translateWithDefault('common.monthpicker.previous', 'Previous')}
        disabled={view.first === 0}
        onClick={() => move(-1)}
      >
        <ChevronUp aria-hidden />
      </IconButton>
      <div role="radiogroup" aria-label={label}>
        {options.map((option, index) => (
          <label
            key={option}
            className={cx(classes.option, { [classes.chosen]: index === chosen, [classes.hidden]: !isVisible(index) })}
          >
            <input
              type="radio"
              className={classes.radio}
              name={group}
              value={option}
              aria-label={option}
              checked={index === chosen}
              onChange={() => onChange(option)}
            />
            {option}
          </label>
        ))}
      </div>
      <IconButton
        text
        contrast
        aria-label={translateWithDefault('common.monthpicker.next', 'Next')}
        disabled={view.first >= options.length - VISIBLE_ROWS}
        onClick={() => move(1)}
      >
        <ChevronDown aria-hidden />
      </IconButton>
    </div>
  );
}

/*
 * Lets the customer choose a first and a last month, and hands a valid pair to the budget period's
 * provider. The pickers show their own `range`, which also holds a refused choice, while the
 * provider keeps the period it had. Both pickers report to `change`, which stores the months,
 * marks the errors and then updates the period if the pair is valid.
 */
import { useState } from 'react';
import { FieldError } from '@/ui-kit/forms/FieldError';
import { MonthPicker } from '@/ui-kit/forms/MonthPicker';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { wellnessText } from '../financialWellnessTexts';
import { useBudgetPeriod } from '../period/BudgetPeriodProvider';
import { currentMonth, earliestRangeMonth, isValidMonthRange, latestRangeMonth, monthOfDate } from '../period/viewedPeriod';

interface MonthRangePickerProps {
  /** Days as "2024-05-17"; read when the pickers first appear. */
  startDate?: string;
  endDate?: string;
}

interface PickerProps {
  label: string;
  month: string | null;
  error?: string;
  onUpdate: (month: string | null) => void;
}

const useStyles = makeStyles((theme) => ({
  pickers: {
    display: 'grid',
    gap: theme.spacing(2),
    marginBottom: theme.spacing(4),
    // A month's name and its button need this much.
    gridTemplateColumns: 'repeat(auto-fit, minmax(min(100%, 9.5rem), 1fr))',
  },
}));

/**
 * The picker is limited by years alone. A month in the first or last year that lies outside the
 * bounds is left to the check in `change`.
 */
const LabelledPicker = ({ label, month, error, onUpdate }: PickerProps) => (
  <div>
    <Text as="div" mb={1}>
      {label}
    </Text>
    <MonthPicker
      value={month}
      ariaLabel={label}
      allowClear
      isValid={!error}
      minYear={earliestRangeMonth().year()}
      maxYear={latestRangeMonth().year()}
      onUpdate={onUpdate}
    />
    {error && <FieldError>{error}</FieldError>}
  </div>
);

/** Moves the viewed period to other months. */
export function MonthRangePicker({ startDate, endDate }: MonthRangePickerProps) {
  const { updatePeriod } = useBudgetPeriod();
  const classes = useStyles();
  // The initialiser runs once, so later changes of `startDate` or `endDate` don't move the
  // pickers. A missing day falls back to the current month.
  const [range, setRange] = useState<{ start: string | null; end: string | null }>(() => ({
    start: monthOfDate(startDate) ?? currentMonth(),
    end: monthOfDate(endDate) ?? currentMonth(),
  }));
  const [refused, setRefused] = useState({ start: false, end: false });

  // A new start arrives as both ends: with March to May shown, choosing April as the start gives
  // April to April. Without the early return, closing the start picker on an unchanged March would
  // shrink the range to March alone.
  const change = (start: string | null, end: string | null, isStart: boolean) => {
    // The picker reports its month at every closing, whether it is another one or not.
    if (isStart ? start === range.start : end === range.end) return;
    const isValid = isValidMonthRange(start, end);
    setRange({ start, end });
    // A refused start marks both pickers, as both hold that month. A new end leaves the mark of
    // the start as it was.
    setRefused({ start: isStart ? !isValid : refused.start, end: !isValid });
    // The assertions rely on `isValidMonthRange` refusing a cleared picker's null.
    if (isValid) updatePeriod(start!, end!);
  };

  const bounds = {
    min: earliestRangeMonth().format('MMMM YYYY'),
    max: latestRangeMonth().format('MMMM YYYY'),
  };
  return (
    <div className={cx('month-range-picker', classes.pickers)}>
      <LabelledPicker
        label={wellnessText('budgetStartPeriodLabel')}
        month={range.start}
        error={refused.start ? wellnessText('budgetStartPeriodErrorLabel', bounds) : undefined}
        onUpdate={(month) => change(month, month, true)}
      />
      <LabelledPicker
        label={wellnessText('budgetEndPeriodLabel')}
        month={range.end}
        error={refused.end ? wellnessText('budgetEndPeriodErrorLabel', bounds) : undefined}
        onUpdate={(month) => change(range.start, month, false)}
      />
    </div>
  );
}

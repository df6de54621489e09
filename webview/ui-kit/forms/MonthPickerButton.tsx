/*
 * Renders the picker's trigger as one button, followed by a separate strip with the clear cross
 * and a calendar icon. It holds no state: the value and `isOpen` come from the parent, and clicks
 * go back through `onClick` and `onClear`. The cross is a sibling of the main button, not a child,
 * so clearing does not also trigger `onClick`.
 */
import { Calendar, X } from 'lucide-react';
import { translateWithDefault } from '@/core/l10n';
import { IconButton } from '@/ui-kit/buttons/IconButton';
import { cx, useComponentStyles } from '@/ui-kit/style';
import { useInputLook } from './inputLook';
import { displayMonth } from './monthFormats';
import { useMonthPickerStyles } from './useMonthPickerStyles';

export interface MonthPickerButtonProps {
  /** "03-2024", or nothing. */
  value?: string | null;
  allowClear?: boolean;
  isDisabled?: boolean;
  isValid?: boolean;
  placeholder?: string;
  ariaLabel?: string;
  /**
   * Owned by the parent; here it only feeds `aria-expanded`.
   */
  isOpen: boolean;
  onClick(): void;
  onClear(): void;
}

/** Shows the chosen month and opens the columns; the cross beside it clears the month. */
export function MonthPickerButton(props: MonthPickerButtonProps) {
  const { value, allowClear, isDisabled, isValid, placeholder, ariaLabel, isOpen, onClick, onClear } = props;
  const look = useInputLook({ valid: isValid, block: true });
  const { placeholderColor } = useComponentStyles('input');
  const classes = useMonthPickerStyles();
  // Null, undefined and the empty text all fall through to the placeholder, which may itself be
  // undefined and leave the button empty.
  const shown = value ? displayMonth(value) : placeholder;
  // Decides both the `clearable` class and the cross itself, so a disabled picker shows neither.
  const canClear = allowClear && !isDisabled;

  return (
    <>
      <button
        type="button"
        className={cx('picker-btn', canClear && 'clearable', look, classes.button)}
        style={{ color: value ? undefined : placeholderColor }}
        aria-label={ariaLabel && `${ariaLabel} ${shown ?? ''}`.trim()}
        aria-expanded={isOpen}
        disabled={isDisabled}
        onClick={onClick}
      >
        {shown}
      </button>
      <div className={cx('picker-controls', classes.controls)}>
        {canClear && (
          <IconButton
            text
            aria-label={translateWithDefault('common.monthpicker.clear', 'Clear Month')}
            onClick={onClear}
          >
            <X size="1.125rem" aria-hidden />
          </IconButton>
        )}
        <Calendar size="1.25rem" aria-hidden />
      </div>
    </>
  );
}

import type { MouseEvent, ReactNode } from 'react';
import { sideRoom } from '@/core/theme';
import { cx, makeStyles, useComponentStyles } from '@/ui-kit/style';
import type { ComponentStyles } from '@/core/theme/types';

export interface TabProps {
  label?: ReactNode;
  /** Reported to the strip's `onChange`; the tab's place when absent. */
  value?: any;
  disabled?: boolean;
  onClick?(event: MouseEvent<HTMLButtonElement>): void;
  className?: string;
  /** The strip sets the next three. */
  selected?: boolean;
  onChange?(value: any): void;
  fullWidth?: boolean;
}

const useStyles = makeStyles((theme, look: ComponentStyles) => ({
  tab: {
    flexShrink: 0,
    minHeight: theme.pxToRem(48),
    maxWidth: theme.pxToRem(264),
    padding: `${theme.spacing(2)} ${sideRoom}`,
    border: 0,
    background: 'transparent',
    color: 'inherit',
    font: 'inherit',
    fontWeight: theme.typography.fontWeightBold,
    textTransform: look.uppercase ? 'uppercase' : 'none',
    cursor: 'pointer',
    outlineOffset: -3,
    // Its width is measured as soon as it changes.
    transition: 'none',
    '&.selected': { color: look.activeTextColor },
    // No narrower than its words, which would run out of the strip where nothing scrolls.
    '&.full-width': { flex: '1 1 0', maxWidth: 'none' },
    '&:disabled': {
      color: theme.palette.grey.main,
      fontWeight: theme.typography.fontWeightLight,
      cursor: 'not-allowed',
    },
  },
  label: { display: 'block', textAlign: 'center' },
}));

export function Tab({ label, value, disabled, onClick, className, selected = false, onChange, fullWidth }: TabProps) {
  const classes = useStyles(useComponentStyles('tabs'));
  return (
    <button
      type="button"
      role="tab"
      aria-selected={selected}
      disabled={disabled}
      className={cx(
        'tab',
        className,
        selected && 'selected',
        disabled && 'disabled',
        fullWidth && 'full-width',
        classes.tab,
      )}
      onClick={(event) => {
        event.preventDefault();
        onChange?.(value);
        onClick?.(event);
      }}
    >
      <span className={cx('tab-label', classes.label)}>{label}</span>
    </button>
  );
}

/*
 * Draws a round button with a cross that reports a press through `onClick` and leaves the clearing
 * to its owner.
 */
import { X } from 'lucide-react';
import { translateWithDefault } from '@/core/l10n';
import { cx, makeStyles } from '@/ui-kit/style';

/**
 * `pointerEvents: 'auto'` keeps the button pressable inside a parent that lets presses through.
 */
const useStyles = makeStyles((theme) => ({
  button: {
    display: 'inline-flex',
    alignItems: 'center',
    justifyContent: 'center',
    width: theme.pxToRem(32),
    height: theme.pxToRem(32),
    padding: 0,
    border: 0,
    borderRadius: '50%',
    background: 'transparent',
    color: 'inherit',
    cursor: 'pointer',
    pointerEvents: 'auto',
    '&:hover': { backgroundColor: theme.palette.grey.light },
  },
}));

interface ClearSelectionButtonProps {
  onClick(): void;
  /**
   * Used as a class name, not as a CSS colour.
   */
  color?: string;
}

export function ClearSelectionButton({ onClick, color }: ClearSelectionButtonProps) {
  const classes = useStyles();
  return (
    <button
      type="button"
      className={cx('clear-selection-btn', color, classes.button)}
      aria-label={translateWithDefault('common.select.clear', 'Clear Selection')}
      onClick={onClick}
    >
      <X aria-hidden="true" size="1rem" />
    </button>
  );
}

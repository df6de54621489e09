/*
 * Draws the arrow button beside a combobox's input and reports presses to its owner, which decides
 * whether to open or close. `isOpen` feeds both the indicator and `aria-expanded`, so the two
 * agree.
 */
import { translateWithDefault } from '@/core/l10n';
import { cx, makeStyles } from '@/ui-kit/style';
import { OpenIndicator } from './OpenIndicator';

const useStyles = makeStyles((theme) => ({
  button: {
    display: 'inline-flex',
    alignItems: 'center',
    justifyContent: 'center',
    width: theme.pxToRem(32),
    height: '100%',
    padding: 0,
    border: 0,
    background: 'transparent',
    color: 'inherit',
    cursor: 'pointer',
    pointerEvents: 'auto',
    '&:disabled': { cursor: 'default' },
  },
}));

interface ComboboxToggleButtonProps {
  isOpen: boolean;
  disabled?: boolean;
  menuId: string;
  onClick(): void;
}

/**
 * `tabIndex={-1}` leaves the button out of the Tab order; the arrow keys in the input open the
 * same list.
 */
export function ComboboxToggleButton({ isOpen, disabled, menuId, onClick }: ComboboxToggleButtonProps) {
  const classes = useStyles();
  return (
    <button
      type="button"
      tabIndex={-1}
      className={cx('toggle-btn', classes.button)}
      aria-label={translateWithDefault('common.combobox.toggle', 'Toggle Menu')}
      aria-controls={menuId}
      aria-expanded={isOpen}
      disabled={disabled}
      // The input keeps the focus, and with it the typed text.
      onMouseDown={(event) => event.preventDefault()}
      onClick={onClick}
    >
      <OpenIndicator isOpen={isOpen} />
    </button>
  );
}

import type { ReactNode } from 'react';
import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';
import { cx, makeStyles } from '@/ui-kit/style';

const useStyles = makeStyles((theme) => ({
  controls: {
    position: 'absolute',
    top: 0,
    right: theme.pxToRem(8),
    bottom: 0,
    display: 'flex',
    alignItems: 'center',
    gap: theme.pxToRem(4),
    color: theme.palette.grey.dark,
    // Presses go through to the control below.
    pointerEvents: 'none',
    '&.disabled': { color: theme.palette.grey.main },
  },
}));

interface DropdownControlsProps {
  children?: ReactNode;
  disabled?: boolean;
  loading?: boolean;
}

/** What stands at the right end of a select or combobox; a spinner takes its place while options load. */
export function DropdownControls({ children, disabled, loading }: DropdownControlsProps) {
  const classes = useStyles();
  return (
    <div className={cx('dropdown-controls', disabled && 'disabled', classes.controls)}>
      {loading ? <CircularProgress size={16} /> : children}
    </div>
  );
}

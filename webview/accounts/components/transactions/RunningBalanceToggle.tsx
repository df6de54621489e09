/*
 * Shows a labelled switch for the running balance. It holds no state: the parent passes
 * toggleChecked and changes it when onToggleChange is called.
 */
import { Toggle } from '@/ui-kit/forms/Toggle';
import { cx, makeStyles } from '@/ui-kit/style';
import { transactionListTexts } from '../../transactionTexts';

export interface RunningBalanceToggleProps {
  toggleChecked: boolean;
  onToggleChange(): void;
}

/**
 * The container query needs an ancestor that is a size container; without one the row stays in the
 * normal flow.
 */
const useStyles = makeStyles(({ pxToRem, spacing }) => ({
  row: {
    'display': 'flex',
    'alignItems': 'center',
    'justifyContent': 'space-between',
    'gap': spacing(2),
    // In the line of the first title below, where both have room.
    '@container (min-width: 17.5rem)': { position: 'absolute', zIndex: 2, top: 0, right: 0, height: pxToRem(40) },
  },
}));

/**
 * The id is fixed and ties the label to the switch, so only one may be on a page.
 */
export function RunningBalanceToggle({ toggleChecked, onToggleChange }: RunningBalanceToggleProps) {
  const classes = useStyles();
  return (
    <div className={cx('toggle-running-balance', classes.row)}>
      <label htmlFor="toggleBalance">{transactionListTexts.toggleBalanceButton}</label>
      <Toggle id="toggleBalance" checked={toggleChecked} onChange={onToggleChange} />
    </div>
  );
}

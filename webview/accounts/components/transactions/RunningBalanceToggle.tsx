import { mediaQueries } from '@/core/theme';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { cx, makeStyles } from '@/ui-kit/style';
import { transactionListTexts } from '../../transactionTexts';

export interface RunningBalanceToggleProps {
  toggleChecked: boolean;
  onToggleChange(): void;
}

const useStyles = makeStyles({
  row: {
    display: 'flex',
    alignItems: 'center',
    justifyContent: 'space-between',
    [mediaQueries.md.min]: { justifyContent: 'flex-end' },
  },
});

export function RunningBalanceToggle({ toggleChecked, onToggleChange }: RunningBalanceToggleProps) {
  const classes = useStyles();
  return (
    <div className={cx('toggle-running-balance', classes.row)}>
      <label htmlFor="toggleBalance">{transactionListTexts.toggleBalanceButton}</label>
      <Toggle id="toggleBalance" checked={toggleChecked} onChange={onToggleChange} />
    </div>
  );
}

/*
 * Draws one settings row with a title, an optional value and a chevron, which either navigates or
 * runs an action when pressed.
 */
import { ChevronRight } from 'lucide-react';
import type { ReactNode } from 'react';
import { useHistory } from '@/core/router';
import { ButtonBase } from '@/ui-kit/buttons/ButtonBase';
import { Icon } from '@/ui-kit/icons/Icon';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { cx, makeStyles } from '@/ui-kit/style';

export interface ZelleSettingsListItemProps {
  title: string;
  textRight?: ReactNode;
  /**
   * Takes precedence: with a non-empty path, `onClick` is not called.
   */
  to?: string;
  onClick?: () => unknown;
}

/**
 * The title keeps its natural width up to the whole row. The value starts from 8rem and drops to
 * the next line when the title and the gap leave less than that.
 */
const useStyles = makeStyles((theme) => ({
  row: {
    minHeight: theme.pxToRem(56),
    padding: theme.spacing(2),
    borderRadius: 0,
    borderBottomColor: theme.palette.grey.light,
    boxShadow: 'none',
    fontWeight: 'inherit',
    overflowWrap: 'anywhere',
  },
  // With large text the value goes below the title.
  texts: { display: 'flex', flexWrap: 'wrap', alignItems: 'center', flex: '1 1 0', gap: theme.spacing(0, 2), paddingRight: theme.spacing(2) },
  title: { flex: '0 0 auto', maxWidth: '100%', textAlign: 'left' },
  value: { flex: '1 1 8rem', textAlign: 'right' },
}));

export function ZelleSettingsListItem({ title, textRight, to, onClick }: ZelleSettingsListItemProps) {
  const classes = useStyles();
  const history = useHistory();
  // The pair's first element is not needed here. Actions go through `run`, while navigation
  // happens directly.
  const [, run] = useSingleRun();
  return (
    <ButtonBase block className={cx('settings-list-item', classes.row)} onClick={() => (to ? history.push(to) : run(() => onClick?.()))}>
      <span className={classes.texts}>
        <span className={classes.title}>{title}</span>
        {textRight && <span className={classes.value}>{textRight}</span>}
      </span>
      <Icon icon={ChevronRight} />
    </ButtonBase>
  );
}

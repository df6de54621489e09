import { ChevronRight } from 'lucide-react';
import type { ReactNode } from 'react';
import { history } from '@/core/router';
import { ButtonBase } from '@/ui-kit/buttons/ButtonBase';
import { Icon } from '@/ui-kit/icons/Icon';
import { cx, makeStyles } from '@/ui-kit/style';

export interface ZelleSettingsListItemProps {
  title: string;
  textRight?: ReactNode;
  to?: string;
  onClick?: () => void;
}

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
  title: { flex: '1 1 auto', textAlign: 'left' },
  value: { flex: '0 1 auto', textAlign: 'right', paddingRight: theme.spacing(2) },
}));

export function ZelleSettingsListItem({ title, textRight, to, onClick }: ZelleSettingsListItemProps) {
  const classes = useStyles();
  return (
    <ButtonBase block className={cx('settings-list-item', classes.row)} onClick={() => (to ? history.push(to) : onClick?.())}>
      <span className={classes.title}>{title}</span>
      <span className={classes.value}>{textRight}</span>
      <Icon icon={ChevronRight} />
    </ButtonBase>
  );
}

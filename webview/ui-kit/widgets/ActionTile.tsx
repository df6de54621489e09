import type { ReactNode } from 'react';
import type { To } from '@/core/router';
import { CardLink } from '@/ui-kit/buttons/CardLink';
import { Card } from '@/ui-kit/layout/Card';
import type { CardProps } from '@/ui-kit/layout/Card';
import { cx, makeStyles } from '@/ui-kit/style';
import { L10n } from '@/ui-kit/text/L10n';
import { tileBody, tileRow } from './tile';

export interface ActionTileProps extends Omit<CardProps, 'title' | 'children'> {
  icon?: ReactNode;
  /** Text or text key. */
  title: string;
  /** A smaller line below the title. */
  subtitle?: string;
  /** A path inside the application, or a web address. */
  to?: To;
}

const useStyles = makeStyles((theme) => ({
  content: { ...tileRow, textWrap: 'balance' },
  icon: {
    display: 'inline-flex',
    flexShrink: 0,
    color: theme.palette.callToAction.main,
    fontSize: theme.pxToRem(28),
    // As large as in the tiles that open in place.
    '& > :is(svg, img)': { width: '1em', height: '1em' },
    // On a tinted tile the icon takes the colour of the title.
    '&.on-color, .disabled &': { color: 'inherit' },
  },
}));

/** A card that starts one task: an icon, a title, and a press or a link. */
export function ActionTile({ icon, title, subtitle, to, hoverable = true, className, ...card }: ActionTileProps) {
  const classes = useStyles();
  const content = (
    <span className={classes.content}>
      {icon && <span className={cx('action-tile-icon', card.color && 'on-color', classes.icon)}>{icon}</span>}
      <span>
        <L10n name={title} weight="bold" className="action-tile-title" />
        {subtitle && <L10n name={subtitle} size="sm" display="block" className="action-tile-subtitle" />}
      </span>
    </span>
  );
  const classNames = cx('action-tile', className);
  return to ? (
    <CardLink {...card} contentClass={tileBody} to={to} hoverable={hoverable} className={classNames}>
      {content}
    </CardLink>
  ) : (
    <Card {...card} contentClass={tileBody} hoverable={hoverable} className={classNames}>
      {content}
    </Card>
  );
}

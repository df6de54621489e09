/*
 * Sorts its props into header, body and outer card, builds the content once, and puts it into a
 * `CardLink` when `to` is given or a plain `Card` otherwise.
 */
import type { To } from '@/core/router';
import { CardLink } from '@/ui-kit/buttons/CardLink';
import { Card } from '@/ui-kit/layout/Card';
import type { CardProps } from '@/ui-kit/layout/Card';
import { cx } from '@/ui-kit/style';
import { tileBody } from './tile';
import { WidgetHeader } from './WidgetHeader';
import type { WidgetHeaderProps } from './WidgetHeader';

export interface WidgetCardProps
  extends Omit<CardProps, 'title'>, Pick<WidgetHeaderProps, 'icon' | 'title' | 'subtitle'> {
  /** Makes the whole card a link. */
  to?: To;
  headerClassName?: string;
}

/** A card of the dashboard. Its header comes from `icon`, `title` and `subtitle`, or from the children. */
export function WidgetCard(props: WidgetCardProps) {
  const { to, icon, title, subtitle, headerClassName, className, children, ...card } = props;
  // The title decides about the header: an icon or subtitle without one is not shown.
  const content = (
    <>
      {title && <WidgetHeader icon={icon} title={title} subtitle={subtitle} className={headerClassName} />}
      {children}
    </>
  );
  // `color` is only looked at here and still reaches the card through `card`. The `on-color` class
  // makes a `WidgetIcon` inside inherit its colour instead of using the call-to-action one.
  const classNames = cx('widget', card.color && 'on-color', className);
  return to ? (
    <CardLink {...card} contentClass={tileBody} to={to} className={classNames}>
      {content}
    </CardLink>
  ) : (
    <Card {...card} contentClass={tileBody} className={classNames}>
      {content}
    </Card>
  );
}

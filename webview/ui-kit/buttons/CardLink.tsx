/*
 * Makes a whole card a link to `to`. A disabled card gets a plain `div` with the same classes
 * instead, so it leads nowhere and its `onClick` is not attached.
 */
import type { To } from '@/core/router';
import { boxCorner } from '@/core/theme';
import { Card, type CardProps } from '@/ui-kit/layout/Card';
import { cx, styleClass } from '@/ui-kit/style';
import { Link } from './Link';

export interface CardLinkProps extends CardProps {
  to: To;
  cardClassName?: string;
}

const blockLook = { display: 'block', color: 'inherit', textDecoration: 'none', fontWeight: 'inherit' };
/**
 * The look is repeated under `:hover` so that the same values hold there too.
 */
const block = styleClass({ ...blockLook, 'borderRadius': boxCorner, '&:hover': blockLook });

/**
 * `className` goes to the outer element, `cardClassName` to the card inside.
 */
export function CardLink({ to, className = '', cardClassName = '', children, onClick, ...card }: CardLinkProps) {
  const content = (
    <Card hoverable {...card} className={cardClassName}>
      {children}
    </Card>
  );
  const classes = cx('card-link', block, className);
  if (card.disabled) return <div className={classes}>{content}</div>;
  return (
    <Link to={to} onClick={onClick} className={classes}>
      {content}
    </Link>
  );
}

import type { ReactNode } from 'react';
import { ChevronRight } from 'lucide-react';
import type { To } from '@/core/router';
import { Link } from '@/ui-kit/buttons/Link';
import { ListItemSelection } from '@/ui-kit/forms/ListItemSelection';
import { ListItem } from '@/ui-kit/layout/ListItem';
import type { ListItemProps } from '@/ui-kit/layout/ListItem';
import { cx, styleClass, useAppTheme } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';

export interface SummaryListItemProps extends Pick<ListItemProps, 'ref' | 'onClick' | 'hoverable' | 'disabled'> {
  /** Replaces the three columns. */
  children?: ReactNode;
  className?: string;
  leftText?: ReactNode;
  leftSubtext?: ReactNode;
  centerText?: ReactNode;
  centerSubtext?: ReactNode;
  rightText?: ReactNode;
  rightSubtext?: ReactNode;
  /** The row leads there, as a link. */
  to?: To;
  /** Id of the item in the list's selection; shows the selection box. */
  selectId?: string | number;
  checkboxAriaLabel?: string;
  /** Content under the columns. */
  details?: ReactNode;
  bottomBorder?: boolean;
}

const columnClass = styleClass({
  padding: '0.75rem 0.5rem',
  '&&.list-item-left': { minWidth: 'min-content' },
  // With large text the amount goes below, rather than the name into single letters.
  '&.list-item-center': { minWidth: 'min(7rem, 100%)', overflowWrap: 'anywhere' },
  '&.list-item-right': { marginLeft: 'auto' },
});

// Beside all columns, also where one of them has no room next to the others.
const rowWithArrow = styleClass({ position: 'relative', paddingRight: '1.75rem' });
const arrow = styleClass({ position: 'absolute', right: 0, display: 'flex' });

function Column({ text, subtext, className }: { text?: ReactNode; subtext?: ReactNode; className: string }) {
  return (
    <div className={cx(columnClass, className)}>
      <Text display="block" weight="bold">
        {text}
      </Text>
      {subtext && (
        <Text display="block" size="sm">
          {subtext}
        </Text>
      )}
    </div>
  );
}

/** The row of every summary list: something short on the left, the matter in the middle, the amount on the right. */
export function SummaryListItem({
  children,
  className,
  to,
  selectId,
  checkboxAriaLabel,
  details,
  bottomBorder = false,
  ...props
}: SummaryListItemProps) {
  const { leftText, leftSubtext, centerText, centerSubtext, rightText, rightSubtext, ...item } = props;
  const { palette } = useAppTheme();
  const borderClass = bottomBorder && styleClass({ borderBottom: `1px solid ${palette.grey.light}` });
  const leadsOn = Boolean(to ?? item.onClick);
  const content = children ?? (
    <>
      <div className={cx('row no-gutters align-items-center', leadsOn && rowWithArrow)}>
        {selectId !== undefined && (
          <div className="col-auto">
            <ListItemSelection id={selectId} checkboxAriaLabel={checkboxAriaLabel} />
          </div>
        )}
        <Column text={leftText} subtext={leftSubtext} className="list-item-left col-auto col-md-2 text-center" />
        <Column text={centerText} subtext={centerSubtext} className="list-item-center col overflow-hidden" />
        <Column text={rightText} subtext={rightSubtext} className="list-item-right col-auto text-right" />
        {leadsOn && (
          <div className={cx('list-item-icon col-auto', arrow)}>
            <ChevronRight aria-hidden />
          </div>
        )}
      </div>
      {details}
    </>
  );
  return (
    <ListItem {...item} {...(to && { skipFocus: true, hoverable: true })} className={cx(borderClass, className)}>
      {to ? (
        <Link listItem to={to}>
          {content}
        </Link>
      ) : (
        content
      )}
    </ListItem>
  );
}

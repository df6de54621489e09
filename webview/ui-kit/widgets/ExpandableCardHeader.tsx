/*
 * Draws the pressable top row of an expandable card and tells assistive technology whether the
 * card is open. It holds no state: `expanded` and the press handler come from
 * `ExpandableCardContext`, so it belongs inside a card that provides them.
 */
import { useContext } from 'react';
import type { ReactNode } from 'react';
import { boxCorner, mediaQueries, sideRoom } from '@/core/theme';
import { OpenIndicator } from '@/ui-kit/forms/OpenIndicator';
import { pressable } from '@/ui-kit/layout/pressable';
import { ExpandableCardContext } from '@/ui-kit/lists/ExpandableCardContext';
import { cx, makeStyles } from '@/ui-kit/style';

export interface ExpandableCardHeaderProps {
  children?: ReactNode;
  className?: string;
  'aria-label'?: string;
  disabled?: boolean;
  /**
   * Leaves out the open indicator; the row can still be pressed.
   */
  removeArrow?: boolean;
}

const useStyles = makeStyles((theme) => ({
  header: {
    display: 'flex',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: sideRoom,
    minHeight: theme.pxToRem(44),
    borderRadius: boxCorner,
    cursor: 'pointer',
    // The ring leaves icon and words alone.
    '&:focus': { outlineOffset: 4, [mediaQueries.md.max]: { outlineOffset: 2 } },
    '&[aria-disabled="true"]': { cursor: 'default' },
  },
  content: { flexGrow: 1, minWidth: 0 },
}));

/** The part of an `ExpandableCard` that always shows; pressing it asks the card's owner to open or close it. */
export function ExpandableCardHeader({
  children,
  className,
  disabled,
  removeArrow,
  ...props
}: ExpandableCardHeaderProps) {
  // Here `onClick` is the card's handler. It is called without arguments, so the event never
  // reaches it.
  const { expanded, onClick } = useContext(ExpandableCardContext);
  const classes = useStyles();
  // A `div` has no button behaviour of its own, so role, focus and press handling are added by
  // hand. They come after the caller's props and win over them. When disabled, the row leaves the
  // tab order and gets no handlers at all.
  return (
    <div
      {...props}
      role="button"
      tabIndex={disabled ? -1 : 0}
      aria-expanded={Boolean(expanded)}
      aria-disabled={disabled || undefined}
      className={cx('expandable-card-header', expanded && 'expanded', className, classes.header)}
      {...(disabled ? undefined : pressable(() => onClick()))}
    >
      <div className={classes.content}>{children}</div>
      {!removeArrow && <OpenIndicator isOpen={expanded} />}
    </div>
  );
}

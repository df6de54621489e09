/*
 * Renders the heading of a group of transactions as one Sticky element that knows which bars may
 * stand above it. The year tag and the title are both optional and drawn only when not empty,
 * while the spoken name comes from ariaTitle alone.
 */
import { Sticky } from '@/ui-kit/layout/Sticky';
import { cx, makeStyles } from '@/ui-kit/style';

export interface TransactionGroupHeaderProps {
  title?: string;
  /** The year of the group. */
  tag?: string;
  /** What assistive technology calls the group. */
  ariaTitle: string;
}

/** What may stand at the top of the window while the page scrolls. */
const barsAbove = ['.page-header', '.mini-account-details'];

/**
 * A header that sticks lies over the rows scrolling beneath it, hence its own background and a
 * z-index.
 */
const useStyles = makeStyles((theme) => ({
  header: {
    zIndex: 1,
    display: 'flex',
    alignItems: 'center',
    gap: theme.spacing(2),
    padding: theme.spacing(2, 0),
    backgroundColor: theme.palette.default.main,
  },
  tag: {
    padding: theme.spacing(0, 2),
    borderRadius: theme.typography.input.borderRadius,
    backgroundColor: theme.palette.primary.main,
    color: theme.palette.primary.contrastText,
    fontSize: theme.pxToRem(12),
    fontWeight: theme.typography.fontWeightBold,
    lineHeight: 1.75,
  },
  title: { fontWeight: theme.typography.fontWeightBold },
}));

export function TransactionGroupHeader({ title = '', tag = '', ariaTitle }: TransactionGroupHeaderProps) {
  const classes = useStyles();
  // The label names the whole heading, so the spans are hidden from assistive technology, which
  // would otherwise meet bare fragments such as "2024" and "Posted".
  return (
    <Sticky
      offsetSelector={barsAbove}
      role="heading"
      aria-level={1}
      aria-label={ariaTitle}
      className={cx('transactions-header', classes.header)}
    >
      {tag && (
        <span aria-hidden="true" className={cx('transaction-year-header', classes.tag)}>
          {tag}
        </span>
      )}
      {title && (
        <span aria-hidden="true" className={cx('transaction-group-header', classes.title)}>
          {title}
        </span>
      )}
    </Sticky>
  );
}

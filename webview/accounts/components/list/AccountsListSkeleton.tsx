/*
 * Draws grey placeholders while the accounts load: one heading and three cards, each with a
 * circle, two lines for the name and two for the amount. The container is marked busy for
 * assistive technology.
 */
import { List } from '@/ui-kit/layout/List';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { cx, makeStyles } from '@/ui-kit/style';

/**
 * The minimum heights hold the space for the real heading and cards, so change them together with
 * those. The line between cards is drawn only on a card that follows another, and name and amount
 * share the free width two to one.
 */
const useStyles = makeStyles(({ palette, pxToRem, shadows, spacing }) => ({
  heading: { display: 'flex', alignItems: 'center', minHeight: pxToRem(44) },
  card: {
    display: 'flex',
    alignItems: 'center',
    gap: pxToRem(12),
    minHeight: pxToRem(72),
    padding: spacing(2, 3),
    backgroundColor: palette.common.white,
    boxShadow: shadows.sm,
    '& + &': { borderTop: `1px solid ${palette.grey.light}` },
  },
  name: { flex: '8 1 0' },
  amount: { flex: '4 1 0' },
}));

/** As high as the list that takes its place, so that nothing jumps. */
export function AccountsListSkeleton() {
  const classes = useStyles();
  return (
    <div className="accounts-content-loader" aria-busy="true">
      <div className={classes.heading}>
        <ContentLoader height={15} width={150} />
      </div>
      <List>
        {[1, 2, 3].map((number) => (
          <li key={number} className={cx('loading-card', classes.card)}>
            <ContentLoader circle width={40} margin={0} />
            <div className={classes.name}>
              <ContentLoader height={15} width="75%" />
              <ContentLoader height={10} width="35%" />
            </div>
            <div className={classes.amount}>
              <ContentLoader height={20} width="40%" align="right" />
              <ContentLoader height={10} width="60%" align="right" />
            </div>
          </li>
        ))}
      </List>
    </div>
  );
}

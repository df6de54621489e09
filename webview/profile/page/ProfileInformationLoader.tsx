/*
 * Fills the place of the profile information with placeholder bars while it loads.
 */
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { standsAlone } from '@/ui-kit/layout/standsAlone';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { makeStyles } from '@/ui-kit/style';

/**
 * Columns stand side by side while each has at least 9rem, and wrap below one another when there
 * is less room.
 */
const useStyles = makeStyles(({ spacing }) => ({
  columns: { display: 'grid', gridTemplateColumns: 'repeat(auto-fit, minmax(9rem, 1fr))', gap: spacing(4) },
  lines: { display: 'grid', gap: spacing(2), alignContent: 'start', marginTop: spacing(3) },
}));

/** The title of each part, and below it the columns with their lines. */
const PARTS = [[], [3, 3], [6, 4]];

/**
 * PARTS makes three parts with two dividers between them. The first has a title alone, the second
 * two columns of 3 lines, the third columns of 6 and 4, which gives 3 title bars and 16 lines.
 * Widths alternate from 50% to 80% down a column. The list is fixed, so positions do as keys.
 */
export function ProfileInformationLoader() {
  const classes = useStyles();
  return (
    <Card ref={standsAlone} className="profile-information-loader">
      {PARTS.map((columns, part) => (
        <div key={part}>
          {part > 0 && <Divider my={4} />}
          <ContentLoader height={20} width="40%" />
          <div className={classes.columns}>
            {columns.map((lines, column) => (
              <div key={column} className={classes.lines}>
                {Array.from({ length: lines }, (_, line) => (
                  <ContentLoader key={line} height={12} width={line % 2 ? '80%' : '50%'} />
                ))}
              </div>
            ))}
          </div>
        </div>
      ))}
    </Card>
  );
}

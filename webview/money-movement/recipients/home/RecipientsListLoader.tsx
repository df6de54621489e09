/*
 * Holds the place of the recipient list while it loads. Two blocks stand in for the lines above
 * the list, and three rows take their layout from the same card styles as the real entries, so a
 * change to those styles reaches both. The wrapper is marked as busy for assistive technology.
 */
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { List } from '@/ui-kit/layout/List';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { useRecipientCardStyles } from '../list/useRecipientCardStyles';

/** As high as the list that takes its place. */
export function RecipientsListLoader() {
  const classes = useRecipientCardStyles();
  // Phones get narrower blocks, such as 130 instead of 180 for the name, so that both columns fit
  // into a row.
  const isMobile = useIsMobile();
  return (
    <div className="recipients-content-loader" aria-busy="true">
      <ContentLoader width={200} height={25} />
      <ContentLoader width={150} height={15} />
      <List>
        {[1, 2, 3].map((number) => (
          <li key={number} className={classes.loading}>
            <div className={classes.row}>
              <ContentLoader circle width={40} margin={0} />
              <div className={classes.description}>
                <ContentLoader width={isMobile ? 130 : 180} height={15} />
                <ContentLoader width={80} height={10} />
              </div>
              <div className={classes.kind}>
                <ContentLoader width={isMobile ? 60 : 80} height={15} align="right" />
                <ContentLoader width={isMobile ? 70 : 100} height={10} align="right" />
              </div>
            </div>
          </li>
        ))}
      </List>
    </div>
  );
}

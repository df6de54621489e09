import { mediaQueries, sideRoom } from '@/core/theme';
import { styleClass } from '@/ui-kit/style';

const phones = mediaQueries.md.max;

/** The body of a card that is one row to press. Phones show one that stands alone no higher than a thumb needs. */
export const tileBody = styleClass({
  paddingTop: '0.5rem',
  paddingBottom: '0.5rem',
  [phones]: { padding: `var(--tile-room, 0.25rem) var(--tile-side, ${sideRoom})` },
});

/** That row: icon and texts. Several lines keep their room above and below. */
export const tileRow = {
  display: 'flex',
  alignItems: 'center',
  gap: sideRoom,
  minHeight: '2.75rem',
  padding: '0.5rem 0',
  [phones]: { gap: 'min(0.75rem, 4.5vw)', padding: '0.25rem 0' },
};

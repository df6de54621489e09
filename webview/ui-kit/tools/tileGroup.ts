import { boxCorner } from '@/core/theme';
import { styleClass } from '@/ui-kit/style';

// One that has nothing to offer may leave its wrapper behind, and a link to elsewhere has its spoken words after it.
const drawn = ':not(:empty):not([aria-hidden])';

/**
 * Tiles below one title stand as one block: the page shows as a line between them.
 * Margins rather than a grid's gap: those of empty wrappers vanish, and the next tile doesn't cover the ring of a focus.
 * Nothing is cut off at the corners either, since an opened tile may hold lists and calendars.
 */
export const tileGroup = styleClass({
  '--tile-room': '0.5rem',
  '&& > *': { borderRadius: 0 },
  '&& > * + *': { marginTop: 1 },
  [`&& > :nth-child(1 of ${drawn})`]: { borderTopLeftRadius: boxCorner, borderTopRightRadius: boxCorner },
  [`&& > :nth-last-child(1 of ${drawn})`]: { borderBottomLeftRadius: boxCorner, borderBottomRightRadius: boxCorner },
  // The card itself may stand in a link, in a wrapper or in both.
  '&& > * > .card, && > * > .card-link, && > * > .card-link > .card': { borderRadius: 'inherit' },
});

import { keyframes } from '@/ui-kit/style';

/** Marks what is still loading and may be far higher once it is there. */
export const STANDS_ALONE = 'stands-alone';

const hidden = keyframes({ 'from, to': { visibility: 'hidden' } });
/** For what stands below: it waits a little, since nothing shall move once it can be pressed. */
export const waitingBelow = { animation: `${hidden} 4s` };

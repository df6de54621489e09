import { keyframes } from '@/ui-kit/style';

const seen = keyframes({ to: { opacity: 1 } });

/** Out of sight, but for a second at most: for what would jump before anybody could read it. */
export const unsettled = { opacity: 0, animation: `${seen} 0s 1s forwards` };

/** For a placeholder whose height is a guess, since large text or a late item may need another row. */
export const belowUnknown = (below: string) => ({ [`& ~ ${below}`]: unsettled });

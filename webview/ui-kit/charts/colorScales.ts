import { parseColor } from '@/core/theme/colors';

/** The colour of an entry by its place in the list: two accounts may have one name. */
export type ColorScale = (position: number) => string;

export const twoColorScale =
  (active: string, remaining: string): ColorScale =>
  (position) =>
    position === 0 ? active : remaining;

/** From the first colour to the last in even steps. */
export function spacedColorScale(count: number, first: string, last: string): ColorScale {
  const [from, to] = [parseColor(first)?.rgb, parseColor(last)?.rgb];
  if (!from || !to) return () => first;
  return (position) => {
    const share = count > 1 ? position / (count - 1) : 0;
    return `rgb(${from.map((part, index) => Math.round(part + (to[index]! - part) * share)).join(', ')})`;
  };
}

/** Hues that are easy to tell apart, for charts without colours of their own. */
export const defaultChartColorScale =
  (count: number): ColorScale =>
  (position) => {
    const share = count > 1 ? 1 - position / (count - 1) : 1;
    return `hsl(${Math.round(300 * (0.8 * share + 0.1))}, 65%, 42%)`;
  };

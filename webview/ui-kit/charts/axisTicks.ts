/** Round amounts in even steps, from below the smallest value to above the largest. Zero is one of them. */
export function axisTicks(values: readonly number[], steps = 4): number[] {
  const low = Math.min(0, ...values);
  // Where all is zero there is still an axis.
  const high = Math.max(0, ...values) || (low ? 0 : 1);
  const rough = (high - low) / steps;
  const power = 10 ** Math.floor(Math.log10(rough));
  const step = ([1, 2, 2.5, 5].find((factor) => factor * power >= rough) ?? 10) * power;
  const [first, last] = [Math.floor(low / step), Math.ceil(high / step)];
  return Array.from({ length: last - first + 1 }, (_, index) => (first + index) * step);
}

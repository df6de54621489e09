const DURATION = 500;

const running = new WeakMap<HTMLElement, number>();

/** Moves an element's content sideways by a distance, at even speed. */
export function scrollSideways(element: HTMLElement, distance: number): void {
  // A newer wish takes the place of the one still being carried out.
  cancelAnimationFrame(running.get(element) ?? 0);
  const from = element.scrollLeft;
  if (distance === 0) return;
  if (window.matchMedia('(prefers-reduced-motion: reduce)').matches) {
    element.scrollLeft = from + distance;
    return;
  }
  let start: number | undefined;
  const move = (now: number) => {
    start ??= now;
    const part = Math.min((now - start) / DURATION, 1);
    element.scrollLeft = from + distance * part;
    if (part < 1) running.set(element, requestAnimationFrame(move));
  };
  running.set(element, requestAnimationFrame(move));
}

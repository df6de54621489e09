const DURATION = 500;

/** Moves an element's content sideways by a distance, at even speed. */
export function scrollSideways(element: HTMLElement, distance: number): void {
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
    if (part < 1) requestAnimationFrame(move);
  };
  requestAnimationFrame(move);
}

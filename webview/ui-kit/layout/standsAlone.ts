import { keyframes } from '@/ui-kit/style';

/** Of a layout's columns, the one on top where they stand one below the other. */
export const TOP_COLUMN = 'first-on-phones';

// Counted by hand: for `:has()` the browser would look at all rows of a column whenever one of them changes.
const within = 'data-awaited';
const inTopColumn = 'data-awaited-on-top';
const some = (name: string) => `[${name}]:not([${name}="0"])`;
export const isAwaited = some(within);
export const isTopAwaited = some(inTopColumn);

function count(element: HTMLElement | null, change: number): void {
  const add = (node: Element | null, name: string) => node?.setAttribute(name, String(Number(node.getAttribute(name)) + change));
  for (let node = element; node; node = node.parentElement) {
    add(node, within);
    if (node.classList.contains(TOP_COLUMN)) add(node.parentElement, inTopColumn);
  }
}

/** The `ref` of what is still loading and may be far higher once it is there. */
export function standsAlone(element: HTMLElement | null): () => void {
  count(element, 1);
  return () => count(element, -1);
}

const hidden = keyframes({ 'from, to': { visibility: 'hidden' } });
/**
 * For what stands below: it waits a little, since nothing shall move once it can be pressed. It is the delay that waits:
 * who asks for less motion has animations without duration.
 */
export const waitingBelow = { animation: `${hidden} 1ms 7s backwards` };

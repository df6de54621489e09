/** The app's main header: whatever sticks stands below it. */
export const mainHeaderSelector = '.main-header';

const bottoms = new Map<HTMLElement, number>();

/** How much of the window's top the headers that stay there hide, in pixels. */
export function coveredTop(): number {
  const header = document.querySelector(mainHeaderSelector)?.clientHeight ?? 0;
  // A column that sticks beside the content hides nothing. With large text, headers may take half a phone's height.
  const hides = ([{ offsetWidth }, bottom]: [HTMLElement, number]) =>
    bottom < window.innerHeight * (offsetWidth > window.innerWidth / 2 ? 0.75 : 0.5);
  return Math.max(header, ...[...bottoms].filter(hides).map(([, bottom]) => bottom));
}

/** Tells where a sticking element ends once it sticks, or that it is gone. Focused rows keep clear of it. */
export function setCovered(element: HTMLElement, bottom?: number): void {
  if (bottom === undefined) bottoms.delete(element);
  else bottoms.set(element, bottom);
  document.documentElement.style.setProperty('--covered-top', `${coveredTop()}px`);
}

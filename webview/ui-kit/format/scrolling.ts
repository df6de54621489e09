const heightOf = (element: Element | null | undefined): number => element?.getBoundingClientRect().height ?? 0;

/** The fixed headers that would cover the top of the page. */
function headerOffset(isPhone: boolean): number {
  return isPhone
    ? heightOf(document.querySelector('.mobile-header')) + heightOf(document.querySelector('.page-header'))
    : heightOf(document.querySelector('nav#navigation')?.parentElement);
}

/** Scripts have to ask for themselves: the style sheet does not stop their motions. */
const motion = (): ScrollBehavior => (window.matchMedia('(prefers-reduced-motion: reduce)').matches ? 'auto' : 'smooth');

// Newer browsers answer with a promise: an effect that hands it on breaks the page.
export function scrollToTop(): void {
  window.scrollTo({ top: 0, left: 0, behavior: motion() });
}

/** Takes an element with content of its own to its top, and the window with it, without a motion. */
export function scrollElementToTop(selector: string): void {
  const element = document.querySelector(selector);
  if (!element) return;
  element.scrollTop = 0;
  window.scrollTo(0, 0);
}

/** Brings the element's top just below the fixed headers. */
export function scrollToElement(element: Element | null | undefined, isPhone = false): void {
  if (!element) return;
  const top = element.getBoundingClientRect().top + window.scrollY - headerOffset(isPhone);
  window.scrollTo({ top, behavior: motion() });
}

export const scrollToSelector = (selector: string, isPhone = false): void =>
  scrollToElement(document.querySelector(selector), isPhone);

/** Offered by the browsers of iOS, where a focused field can stay below the keyboard. */
interface ScrollingElement extends Element {
  scrollIntoViewIfNeeded?: (center: boolean) => void;
}

/** How far the page is pushed up, at least, when the keyboard covers its end. */
const KEYBOARD_SHIFT = 157;

export function scrollIntoViewOnIOSBrowser(element: Element | null = document.getElementById('root')): void {
  const target = element as ScrollingElement | null;
  if (target?.scrollIntoViewIfNeeded) setTimeout(() => target.scrollIntoViewIfNeeded?.(true));
}

const isInDatePicker = (input: Element) => input.closest('.date-input-wrapper, .date-picker, .datepicker') !== null;

export function scrollInputIntoViewOnIOSBrowser({ target }: Pick<Event, 'target'>): void {
  const input = target as Element | null;
  if (input?.tagName !== 'INPUT' || input.getAttribute('readonly') || isInDatePicker(input)) return;
  const isAtEnd = document.body.scrollHeight === window.innerHeight + window.scrollY;
  if (window.scrollY >= KEYBOARD_SHIFT && isAtEnd) scrollIntoViewOnIOSBrowser(input);
}

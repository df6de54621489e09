/** Hears events of everything inside the element that matches the selector, now or later. */
export function addDelegatedListener<Matched extends Element = HTMLElement>(
  element: Element,
  eventName: string,
  selector: string,
  handler: (matched: Matched, event: Event) => void,
): void {
  element.addEventListener(eventName, (event) => {
    const matched = event.target instanceof Element ? event.target.closest<Matched>(selector) : null;
    if (matched && element.contains(matched)) handler(matched, event);
  });
}

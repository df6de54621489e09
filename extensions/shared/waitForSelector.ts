import { velto } from '../host-contract';

/** The element once it is on the page; nothing when the customer leaves first, or when `patience` has run out. */
export function waitForSelector(selector: string, patience?: number): Promise<HTMLElement | undefined> {
  const find = () => document.querySelector<HTMLElement>(selector) ?? undefined;
  const present = find();
  if (present) return Promise.resolve(present);
  return new Promise((resolve) => {
    const end = (element?: HTMLElement) => {
      observer.disconnect();
      velto.eventService?.removeEventListener('navigation', leave);
      resolve(element);
    };
    const leave = () => end();
    const observer = new MutationObserver(() => {
      const element = find();
      if (element) end(element);
    });
    observer.observe(document.documentElement, { childList: true, subtree: true, characterData: true });
    velto.eventService?.addEventListener('navigation', leave);
    if (patience !== undefined) setTimeout(leave, patience);
  });
}

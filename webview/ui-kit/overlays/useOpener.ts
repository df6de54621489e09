import { useState } from 'react';

/**
 * The element that had the focus when `isOpen` turned true. It is read before the
 * content is there, whose fields may take the focus at once.
 */
export function useOpener(isOpen: boolean): Element | null {
  const [seen, setSeen] = useState(() => ({ isOpen, opener: isOpen ? document.activeElement : null }));
  if (seen.isOpen !== isOpen) setSeen({ isOpen, opener: isOpen ? document.activeElement : seen.opener });
  return seen.opener;
}

/** Where the focus goes afterwards: the page's content, where the opener has gone with its page. */
export function getReturnFocus(opener: Element | null): HTMLElement | null {
  if (!(opener instanceof HTMLElement)) return null;
  return opener.isConnected ? opener : document.getElementById('main');
}

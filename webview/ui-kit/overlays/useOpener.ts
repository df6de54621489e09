import { useState } from 'react';
import { getFocusPlace } from '@/ui-kit/hooks/useKeptFocus';

/**
 * The element that had the focus when `isOpen` turned true, or the busy button that is still to get it back. It is
 * read before the content is there, whose fields may take the focus at once.
 */
export function useOpener(isOpen: boolean): Element | null {
  const [seen, setSeen] = useState(() => ({ isOpen, opener: isOpen ? getFocusPlace() : null }));
  if (seen.isOpen !== isOpen) setSeen({ isOpen, opener: isOpen ? getFocusPlace() : seen.opener });
  return seen.opener;
}

/**
 * What takes the focus afterwards. Where the opener has gone with its page or step, the page's content, or the drawer
 * above it, has it at once, unless a field of the new page took it already.
 */
export function getReturnFocus(opener: Element | null): HTMLElement | null {
  const main = document.getElementById('main');
  // The content is taller than the window: whoever gives it the focus plainly scrolls the page.
  if (opener instanceof HTMLElement && opener !== document.body && opener !== main && opener.isConnected) {
    // A field that still waits gets it from its form.
    return opener.closest('form [inert]') ? opener.closest('form') : opener;
  }
  const { activeElement } = document;
  const isLost = activeElement === document.body || activeElement?.closest('[inert], [aria-hidden="true"]');
  const drawers = document.querySelectorAll<HTMLElement>(':not([inert]) > [role="dialog"]:not([aria-hidden="true"])');
  if (isLost) ([...drawers].at(-1) ?? main)?.focus({ preventScroll: true });
  return null;
}

import { useEffect, useState } from 'react';
import { getFocusPlace, isFocusLost, keepFocusFor } from '@/ui-kit/hooks/useKeptFocus';

/**
 * The element that had the focus when `isOpen` turned true, or the busy button that is still to get it back. It is
 * read before the content is there, whose fields may take the focus at once.
 */
export function useOpener(isOpen: boolean, container: HTMLElement | null): Element | null {
  const [seen, setSeen] = useState(() => ({ isOpen, opener: isOpen ? getFocusPlace() : null }));
  if (seen.isOpen !== isOpen) setSeen({ isOpen, opener: isOpen ? getFocusPlace() : seen.opener });
  const { opener } = seen;

  // The lock gives the focus back as well, but only once it holds: not for who is quicker than that.
  useEffect(() => {
    const { activeElement } = document;
    if (isOpen || !container) return;
    if (activeElement === document.body || container.contains(activeElement)) getReturnFocus(opener)?.focus({ preventScroll: true });
  }, [isOpen, container, opener]);
  return opener;
}

/**
 * What takes the focus afterwards. Where the opener has gone with its page or step, the page's content, or the drawer
 * above it, has it at once, unless a field of the new page took it already.
 */
export function getReturnFocus(opener: Element | null): HTMLElement | null {
  const main = document.getElementById('main');
  // The content is taller than the window: whoever gives it the focus plainly scrolls the page.
  if (opener instanceof HTMLElement && opener !== document.body && opener !== main && opener.isConnected) {
    keepFocusFor(opener);
    // A field that still waits gets it from its form.
    return opener.closest('form [inert]') ? opener.closest('form') : opener;
  }
  const drawers = document.querySelectorAll<HTMLElement>(':not([inert]) > [role="dialog"]:not([aria-hidden="true"])');
  if (isFocusLost()) ([...drawers].at(-1) ?? main)?.focus({ preventScroll: true });
  return null;
}

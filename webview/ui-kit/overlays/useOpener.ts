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

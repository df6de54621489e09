/*
 * Keeps the open state of a menu and hands out two refs that the caller must attach, one to the
 * element around button and menu, one to the button. Document and history listeners exist only
 * while the menu is open.
 */
import { useEffect, useRef, useState } from 'react';
import { history } from '@/core/router';

/** State of a menu that closes by Escape, by a press or a step of the focus outside, and once it has led somewhere. */
export function useDisclosure() {
  const [isOpen, setIsOpen] = useState(false);
  const container = useRef<HTMLDivElement>(null);
  const button = useRef<HTMLButtonElement>(null);

  useEffect(() => {
    if (!isOpen) return;
    const close = () => setIsOpen(false);
    const closeFromOutside = ({ target }: Event) => {
      // The button belongs inside the container: otherwise pressing it would close the menu here
      // and the click would toggle it open again.
      if (!container.current?.contains(target as Node)) close();
    };
    const closeByKey = ({ key }: KeyboardEvent) => {
      if (key !== 'Escape') return;
      close();
      // Closing may remove the focused entry, so the focus returns to the button.
      button.current?.focus();
    };
    document.addEventListener('pointerdown', closeFromOutside);
    document.addEventListener('focusin', closeFromOutside);
    document.addEventListener('keydown', closeByKey);
    const stopListening = history.listen(close);
    return () => {
      document.removeEventListener('pointerdown', closeFromOutside);
      document.removeEventListener('focusin', closeFromOutside);
      document.removeEventListener('keydown', closeByKey);
      stopListening();
    };
  }, [isOpen]);

  return { isOpen, container, button, close: () => setIsOpen(false), toggle: () => setIsOpen((current) => !current) };
}

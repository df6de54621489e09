import { useEffect, useRef, useState, type SyntheticEvent } from 'react';
import { history } from '@/core/router';

/** State of a menu that closes by Escape, by a press or a step of the focus outside, and once it has led somewhere. */
export function useDisclosure() {
  const [isOpen, setIsOpen] = useState(false);
  const container = useRef<HTMLDivElement>(null);
  const button = useRef<HTMLButtonElement>(null);
  const insideEvent = useRef<Event>(undefined);

  useEffect(() => {
    if (!isOpen) return;
    const close = () => setIsOpen(false);
    const closeFromOutside = (event: Event) => {
      if (event !== insideEvent.current) close();
    };
    const closeFromInside = () => {
      // What holds the focus is about to go.
      if (container.current?.contains(document.activeElement)) button.current?.focus({ preventScroll: true });
      close();
    };
    const closeByKey = ({ key, target }: KeyboardEvent) => {
      const isInDialog = target !== document.body && !container.current?.contains(target as Node);
      if (key === 'Escape' && !isInDialog) closeFromInside();
    };
    document.addEventListener('pointerdown', closeFromOutside);
    document.addEventListener('focusin', closeFromOutside);
    document.addEventListener('keydown', closeByKey);
    const stopListening = history.listen(closeFromInside);
    return () => {
      document.removeEventListener('pointerdown', closeFromOutside);
      document.removeEventListener('focusin', closeFromOutside);
      document.removeEventListener('keydown', closeByKey);
      stopListening();
    };
  }, [isOpen]);

  // These reach the container also from a dialog that the menu has opened, which stands elsewhere in the page.
  const keepOpen = ({ nativeEvent }: SyntheticEvent) => {
    insideEvent.current = nativeEvent;
  };
  return {
    isOpen,
    container: { ref: container, onPointerDownCapture: keepOpen, onFocusCapture: keepOpen },
    button,
    close: () => setIsOpen(false),
    toggle: () => setIsOpen((current) => !current),
  };
}

import { useEffect, useRef } from 'react';
import type { FocusEvent, KeyboardEvent } from 'react';
import { autoUpdate, flip, offset, shift, useFloating } from '@floating-ui/react-dom';
import { scrollIntoViewIfNeeded } from '@/core/browser';
import { coveredTop } from '@/ui-kit/layout/coveredTop';

const GAP = 8;

// Headers that stay at the top of the window would hide the head of what opens upwards.
const middleware = [offset(4), flip(() => ({ padding: { top: coveredTop() + GAP, bottom: GAP } })), shift({ padding: GAP })];

/**
 * Places a pop-up next to its control and closes it on Escape, on a press outside
 * and when the focus moves on. `rootProps` go to the element around both.
 */
export function usePopup(isOpen: boolean, close: () => void) {
  const root = useRef<HTMLDivElement>(null);
  const { refs, floatingStyles } = useFloating({
    open: isOpen,
    placement: 'bottom-start',
    middleware,
    whileElementsMounted: autoUpdate,
  });
  const latestClose = useRef(close);
  useEffect(() => {
    latestClose.current = close;
  });

  useEffect(() => {
    if (!isOpen) return undefined;
    const onPress = (event: PointerEvent) => {
      if (!root.current?.contains(event.target as Node)) latestClose.current();
    };
    document.addEventListener('pointerdown', onPress);
    const placed = setTimeout(() => scrollIntoViewIfNeeded(refs.floating.current));
    return () => {
      clearTimeout(placed);
      document.removeEventListener('pointerdown', onPress);
    };
  }, [isOpen, refs]);

  const rootProps = {
    ref: root,
    onBlur: ({ relatedTarget: next }: FocusEvent) => {
      // Apple's browsers give the focus to an element around the button that was pressed.
      const isElsewhere = next && !root.current?.contains(next) && !next.contains(root.current);
      if (isOpen && isElsewhere) close();
    },
    onKeyDown: (event: KeyboardEvent) => {
      if (!isOpen || event.key !== 'Escape') return;
      // The drawer or dialog around stays open.
      event.preventDefault();
      event.stopPropagation();
      close();
      (refs.reference.current as HTMLElement | null)?.querySelector('button')?.focus();
    },
  };
  return { rootProps, setAnchor: refs.setReference, setPopup: refs.setFloating, popupStyle: { ...floatingStyles, scrollMarginTop: `calc(var(--covered-top, 0px) + ${GAP}px)` } };
}

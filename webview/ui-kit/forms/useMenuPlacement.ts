import { autoUpdate, flip, offset, useFloating } from '@floating-ui/react-dom';
import type { Placement } from '@floating-ui/react-dom';
import type { CSSProperties } from 'react';

const middleware = [offset(4), flip({ padding: 8 })];

interface MenuPlacement {
  setAnchor(element: HTMLElement | null): void;
  setMenu(element: HTMLElement | null): void;
  menuStyle: CSSProperties;
}

/** Keeps an open menu next to its control, on the side that has room. */
export function useMenuPlacement(isOpen: boolean, placement: Placement = 'bottom'): MenuPlacement {
  const { refs, floatingStyles, isPositioned } = useFloating({
    open: isOpen,
    placement,
    middleware,
    whileElementsMounted: isOpen ? autoUpdate : undefined,
  });
  // Until its place is known it must not stick out at the right: a phone's page would grow wider, and stay so.
  const menuStyle: CSSProperties = isPositioned ? floatingStyles : { ...floatingStyles, left: 'auto', right: 0 };
  return { setAnchor: refs.setReference, setMenu: refs.setFloating, menuStyle };
}

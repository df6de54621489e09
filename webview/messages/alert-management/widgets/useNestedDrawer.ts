import { useState } from 'react';
import { useDrawerContext } from '@/ui-kit/overlays/DrawerContext';

/** On phones the tools stand in a drawer of their own: while another one is open above it, that one lets the focus go. */
export function useNestedDrawer() {
  const { setFocusTrapDisable, close: closeAround } = useDrawerContext();
  const [isOpen, setOpen] = useState(false);
  const change = (open: boolean) => {
    setOpen(open);
    setFocusTrapDisable(open);
  };
  return { isOpen, open: () => change(true), close: () => change(false), closeAround };
}

import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';

/** Draws above the page, yet inside the application's own element with its listeners. */
export function OverlayPortal({ children }: { children: ReactNode }) {
  return createPortal(children, document.getElementById('root') ?? document.body);
}

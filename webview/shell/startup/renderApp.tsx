/*
 * Mounts the given element in the page's `root`, with the Redux store within reach of everything
 * below it.
 */
import type { ReactNode } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { store } from '@/core/store';

export function renderApp(element: ReactNode): void {
  createRoot(document.getElementById('root')!).render(<Provider store={store}>{element}</Provider>);
}

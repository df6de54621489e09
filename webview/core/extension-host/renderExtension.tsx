/*
 * Draws an extension's element into a container of its own, a separate React root wrapped in the
 * app's store, texts and theme. The global store must be set before the first call.
 */
import { type ReactNode, useEffect } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { Provider } from 'react-redux';
import { velto } from '@/core/global';
import { L10nProvider } from '@/core/l10n';
import { ThemeProvider } from '@/core/theme';
import { ErrorBoundary } from '@/ui-kit/overlays/ErrorBoundary';

/**
 * A container keeps its one root, so drawing again updates what is there. The weak keys let
 * containers that are dropped be collected.
 */
const roots = new WeakMap<Element, Root>();

function Drawn({ children, onDrawn }: { children: ReactNode; onDrawn?: () => void }) {
  // An effect runs once the content is in the document, and again only when a different callback
  // is passed.
  useEffect(() => onDrawn?.(), [onDrawn]);
  return children;
}

export function renderExtension(element: ReactNode, container: Element, callback?: () => void): void {
  const root = roots.get(container) ?? createRoot(container);
  roots.set(container, root);
  root.render(
    <Provider store={velto.store!}>
      <L10nProvider>
        <ThemeProvider>
          <ErrorBoundary>
            <Drawn onDrawn={callback}>{element}</Drawn>
          </ErrorBoundary>
        </ThemeProvider>
      </L10nProvider>
    </Provider>,
  );
}

import { type ReactNode, useEffect } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { Provider } from 'react-redux';
import { velto } from '@/core/global';
import { ThemeProvider } from '@/core/theme';
import { ErrorBoundary } from '@/ui-kit/overlays/ErrorBoundary';
import { L10nProvider } from '@/ui-kit/text/L10nProvider';

interface Drawing {
  root: Root;
  /** Extensions also draw into what they put on the page afterwards. */
  wasShown: boolean;
}

const drawings = new Map<Element, Drawing>();

/** Pages drop what extensions have put there: all that it holds and listens to would stay in memory. */
function takeDownDropped(): void {
  for (const [container, { root, wasShown }] of drawings) {
    if (!wasShown || container.isConnected) continue;
    drawings.delete(container);
    root.unmount();
  }
}

function Drawn({ children, onDrawn }: { children: ReactNode; onDrawn: () => void }) {
  useEffect(() => onDrawn(), [onDrawn]);
  return children;
}

/** `wasShown` tells of a container that stood on the page when the drawing was asked for. */
export function renderExtension(element: ReactNode, container: Element, callback?: () => void, wasShown = false): void {
  takeDownDropped();
  // The page was left before this code was there: nobody would take the drawing down.
  if (wasShown && !container.isConnected) return;
  const drawing = drawings.get(container) ?? { root: createRoot(container), wasShown };
  drawings.set(container, drawing);
  const onDrawn = () => {
    drawing.wasShown ||= container.isConnected;
    callback?.();
  };
  drawing.root.render(
    <Provider store={velto.store!}>
      <L10nProvider>
        <ThemeProvider>
          <ErrorBoundary>
            <Drawn onDrawn={onDrawn}>{element}</Drawn>
          </ErrorBoundary>
        </ThemeProvider>
      </L10nProvider>
    </Provider>,
  );
}

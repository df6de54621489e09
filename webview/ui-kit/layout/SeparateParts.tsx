import { Children, type ReactNode } from 'react';
import { useLocation } from '@/core/router';
import { DefaultErrorView } from '@/ui-kit/overlays/DefaultErrorView';
import { ErrorBoundary } from '@/ui-kit/overlays/ErrorBoundary';

/** A list or tile that can't be drawn says so in its own place, and the others stay. */
export function SeparateParts({ children }: { children?: ReactNode }) {
  const { key } = useLocation();
  return Children.map(children, (part) => (
    <ErrorBoundary resetKey={key} fallback={<DefaultErrorView isPart />}>
      {part}
    </ErrorBoundary>
  ));
}

import { useSelector } from 'react-redux';
import { getDrawerItems } from '@/core/drawer';
import type { RootState } from '@/core/global';
import { ErrorBoundary } from '@/ui-kit/overlays/ErrorBoundary';
import { lazyPage } from '@/ui-kit/pages/lazyPage';

const DrawerStack = lazyPage(() => import('./DrawerStack'), null);

/** The place of the drawers, whose code comes with the first of them. */
export function Drawers() {
  const isAnyOpen = useSelector((state: RootState) => getDrawerItems(state).length > 0);
  return (
    isAnyOpen && (
      <ErrorBoundary>
        <DrawerStack />
      </ErrorBoundary>
    )
  );
}

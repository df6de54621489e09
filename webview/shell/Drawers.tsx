import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { DRAWER_COVER, getDrawerItems } from '@/core/drawer';
import type { RootState } from '@/core/global';
import { ErrorBoundary } from '@/ui-kit/overlays/ErrorBoundary';
import { DefaultErrorView } from '@/ui-kit/overlays/DefaultErrorView';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { ScreenLoading } from '@/ui-kit/pages/ScreenLoading';
import { cx, keyframes, makeStyles } from '@/ui-kit/style';

const appearing = keyframes({ from: { opacity: 0 } });

const useStyles = makeStyles(({ palette, zIndex }) => ({
  cover: {
    position: 'fixed',
    inset: 0,
    zIndex: zIndex.drawer,
    overflow: 'auto',
    backgroundColor: palette.default.main,
    color: palette.default.contrastText,
    // Most drawers slide in sooner. Until then nothing can be pressed all the same.
    animation: `${appearing} 0.2s 0.4s backwards`,
  },
}));

/** Lies over the page until the drawer is there: a second press would open the same form once more, below the first. */
function Cover({ children }: { children: ReactNode }) {
  const classes = useStyles();
  const cover = useRef<HTMLDivElement>(null);
  // The keyboard still reaches what lies below.
  useLayoutEffect(() => {
    const stop = (event: MouseEvent) => {
      if (cover.current?.contains(event.target as Node)) return;
      event.preventDefault();
      event.stopPropagation();
    };
    window.addEventListener('click', stop, true);
    return () => window.removeEventListener('click', stop, true);
  }, []);
  return (
    <div ref={cover} className={cx(DRAWER_COVER, classes.cover)}>
      {children}
    </div>
  );
}

const DrawerStack = lazyPage(
  () => import('./DrawerStack'),
  <Cover>
    <ScreenLoading />
  </Cover>,
);

/** The place of the drawers, whose code comes with the first of them. */
export function Drawers() {
  const isAnyOpen = useSelector((state: RootState) => getDrawerItems(state).length > 0);
  return (
    isAnyOpen && (
      <ErrorBoundary
        fallback={
          <Cover>
            <DefaultErrorView />
          </Cover>
        }
      >
        <DrawerStack />
      </ErrorBoundary>
    )
  );
}

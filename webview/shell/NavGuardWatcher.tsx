/*
 * Ties the guards and the pending redirect in the store to the router's history, and draws
 * nothing. While a guard exists, one effect blocks the history and the closing of the window. Each
 * navigation then empties the guards, and a pending path is turned into a push.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { velto, type RootState } from '@/core/global';
import {
  addGuard,
  clearPendingRedirectPath,
  getNavGuards,
  getPendingRedirectPath,
  removeGuards,
  type NavGuard,
} from '@/core/navigation';
import { isPageLeft, mayAppClose } from '@/core/rest';
import { useHistory, type Location } from '@/core/router';

declare module '@/core/global' {
  interface VeltoGlobal {
    /** How extensions guard their pages. */
    addNavGuard?: (guard: NavGuard) => void;
  }
}

const withoutSlash = (path: string) => path.replace(/^\//, '');

/** Holds up navigations that a page's guards object to, inside the application and out of it. */
export function NavGuardWatcher() {
  const history = useHistory();
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  // Only the step between none and some re-runs the blocking effect. Further guards are found
  // because `findGuard` reads the store at the time of asking.
  const hasGuards = useSelector((state: RootState) => getNavGuards(state).length > 0);
  const pendingPath = useSelector(getPendingRedirectPath);

  useEffect(() => {
    velto.addNavGuard = (guard) => dispatch(addGuard(guard));
  }, [dispatch]);

  useEffect(() => {
    if (!hasGuards) return;
    const findGuard = (next?: Location) =>
      // Whoever leaves the bank has been asked.
      isPageLeft()
        ? undefined
        : getNavGuards(store.getState()).find((guard) => guard.preventNavigation(next, history.location));
    const unblock = history.block((next) => {
      const guard = findGuard(next);
      // JSON leaves functions out, so only the guard's plain data reaches the router, not
      // `preventNavigation`.
      return guard && JSON.stringify(guard);
    });
    const askBeforeUnload = (event: BeforeUnloadEvent) => {
      // Closing or reloading leads to no location of the router, so the guards are asked without
      // one.
      if (mayAppClose() || !findGuard()) return;
      event.preventDefault();
      event.returnValue = '';
    };
    window.addEventListener('beforeunload', askBeforeUnload);
    return () => {
      unblock();
      window.removeEventListener('beforeunload', askBeforeUnload);
    };
  }, [hasGuards, history, store]);

  useEffect(() => {
    // At once and before the next page is drawn, whose own guards must stay.
    const forget = () => {
      dispatch(removeGuards());
      if (getPendingRedirectPath(store.getState())) dispatch(clearPendingRedirectPath());
    };
    // On mounting, this clears a pending path from the store, yet the effect below still pushes
    // it, since it holds the value from its render.
    forget();
    return history.listen(forget);
  }, [dispatch, history, store]);

  useEffect(() => {
    // `accounts` and `/accounts` count as the same page. Such a path stays in the store until the
    // next navigation clears it.
    if (!pendingPath || withoutSlash(pendingPath) === withoutSlash(history.location.pathname)) return;
    dispatch(clearPendingRedirectPath());
    history.push(pendingPath);
  }, [pendingPath, dispatch, history]);

  return null;
}

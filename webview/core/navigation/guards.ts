/*
 * Holds the navigation guards and a path to redirect to in the redux store. Guards pile up through
 * `addGuard` and are removed all together, never singly. A redirect path stays in the state until
 * it is cleared or replaced, so whoever follows it has to dispatch `clearPendingRedirectPath`.
 */
import type { UnknownAction } from 'redux';
import type { RootState } from '@/core/global';
import type { Location } from '@/core/router';

/** Stops the user from leaving a page with unsaved work. */
export interface NavGuard {
  title: string;
  text: string;
  /** `next` is absent when the page itself is being left. */
  preventNavigation: (next: Location | undefined, current: Location) => unknown;
}

export interface NavGuardState {
  navGuards: NavGuard[];
  pendingRedirectPath?: string;
}

const NavGuardActionType = {
  AddGuard: 'navGuards/add',
  RemoveGuards: 'navGuards/remove',
  RemoveGuardsAndRedirect: 'navGuards/removeAndRedirect',
  ClearPendingRedirectPath: 'navGuards/clearPendingRedirect',
} as const;

export const addGuard = (guard: NavGuard) => ({ type: NavGuardActionType.AddGuard, guard });
export const removeGuards = () => ({ type: NavGuardActionType.RemoveGuards });
export const removeGuardsAndRedirect = (redirectPath: string) => ({
  type: NavGuardActionType.RemoveGuardsAndRedirect,
  redirectPath,
});
export const clearPendingRedirectPath = () => ({ type: NavGuardActionType.ClearPendingRedirectPath });

type NavGuardAction =
  | ReturnType<typeof addGuard>
  | ReturnType<typeof removeGuards>
  | ReturnType<typeof removeGuardsAndRedirect>
  | ReturnType<typeof clearPendingRedirectPath>;

/**
 * The callback is left out of the comparison, as it may be a new function each time.
 */
const isSameGuard = (a: NavGuard, b: NavGuard) => a.title === b.title && a.text === b.text;

const initialState: NavGuardState = { navGuards: [] };

export function navGuardReducer(state = initialState, received: UnknownAction): NavGuardState {
  const action = received as NavGuardAction;
  switch (action.type) {
    case NavGuardActionType.AddGuard:
      // A guard with the same title and text gives way to the new one, which goes to the end; so
      // the latest callback counts and no question is listed twice.
      return {
        ...state,
        navGuards: [...state.navGuards.filter((guard) => !isSameGuard(guard, action.guard)), action.guard],
      };
    case NavGuardActionType.RemoveGuards:
      // With no guards the same state object is returned, so subscribers see no change.
      return state.navGuards.length ? { ...state, navGuards: [] } : state;
    case NavGuardActionType.RemoveGuardsAndRedirect:
      // One action does both, so the path is never set while old guards still stand.
      return { navGuards: [], pendingRedirectPath: action.redirectPath };
    case NavGuardActionType.ClearPendingRedirectPath:
      return { ...state, pendingRedirectPath: undefined };
    default:
      return state;
  }
}

export const getNavGuards = (state: RootState) => (state.navGuard as NavGuardState).navGuards;
export const getPendingRedirectPath = (state: RootState) => (state.navGuard as NavGuardState).pendingRedirectPath;

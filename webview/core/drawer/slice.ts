/*
 * Keeps the open drawers as a list in the store, the latest at the end. Screens dispatch the
 * actions made here, the reducer answers with a new list, and `getDrawerItems` reads it from the
 * `drawer` part of the state. The last entry decides both the next id and which drawer closes by
 * default.
 */
import type { ComponentType } from 'react';
import type { UnknownAction } from 'redux';
import type { RootState } from '@/core/global';

export interface DrawerItem {
  id: number;
  component: ComponentType<{ done: () => void }>;
  className?: string;
}

export interface DrawerState {
  drawerItems: DrawerItem[];
}

const DrawerActionType = {
  OpenDrawer: 'drawer/open',
  CloseDrawer: 'drawer/close',
  CloseAllDrawers: 'drawer/close/all',
} as const;

export const openDrawer = (component: DrawerItem['component'], className?: string) => ({
  type: DrawerActionType.OpenDrawer,
  component,
  className,
});

/** Closes the given drawer, or the one opened last. */
export const closeDrawer = (id?: number) => ({ type: DrawerActionType.CloseDrawer, id });
export const closeAllDrawers = () => ({ type: DrawerActionType.CloseAllDrawers });

type DrawerAction =
  | ReturnType<typeof openDrawer>
  | ReturnType<typeof closeDrawer>
  | ReturnType<typeof closeAllDrawers>;

const initialState: DrawerState = { drawerItems: [] };

export function drawerReducer(state = initialState, received: UnknownAction): DrawerState {
  const { drawerItems } = state;
  // Ids rise along the list but can come back: with 1 and 2 open, closing 2 and opening another
  // gives 2 again. An empty list counts as 0, so the first id is 1.
  const lastId = drawerItems.at(-1)?.id ?? 0;
  const action = received as DrawerAction;
  switch (action.type) {
    case DrawerActionType.OpenDrawer: {
      const { component, className } = action;
      return { drawerItems: [...drawerItems, { id: lastId + 1, component, className }] };
    }
    case DrawerActionType.CloseDrawer:
      return { drawerItems: drawerItems.filter(({ id }) => id !== (action.id ?? lastId)) };
    case DrawerActionType.CloseAllDrawers:
      // With nothing open the same state object is returned, so subscribers that compare by
      // reference see no change.
      return drawerItems.length ? initialState : state;
    default:
      return state;
  }
}

export const getDrawerItems = (state: RootState) => (state.drawer as DrawerState).drawerItems;

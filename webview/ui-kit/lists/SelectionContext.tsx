import { createContext, useContext } from 'react';

export interface Selection<Item = any> {
  /** Ids of the chosen items. */
  selected: readonly (string | number)[];
  updateSelected: (ids: (string | number)[]) => void;
  items: readonly Item[];
  setItems: (items: Item[]) => void;
}

/** Shared by the rows of a selectable list and its select-all box; the list's screen provides it. */
export const SelectionContext = createContext<Selection>({
  selected: [],
  updateSelected: () => {},
  items: [],
  setItems: () => {},
});

export const SelectionProvider = SelectionContext.Provider;

export const useSelection = (): Selection => useContext(SelectionContext);

import { createContext, useContext } from 'react';

export interface DrawerContextValue {
  close: () => void;
  /** Ids for the drawer's title and description. */
  labelId: string;
  descriptionId: string;
  /** True lets the focus leave the drawer, for a dialog above it. */
  setFocusTrapDisable: (disabled: boolean) => void;
}

export const DrawerContext = createContext<DrawerContextValue>({
  close: () => {},
  labelId: 'drawerLabel_0',
  descriptionId: 'drawerDescription_0',
  setFocusTrapDisable: () => {},
});

export const useDrawerContext = () => useContext(DrawerContext);

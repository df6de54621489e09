import { createContext, useContext } from 'react';

export interface DrawerContextValue {
  /** False while it slides out: what was typed in it is over. */
  isOpen: boolean;
  /** Asks first while the drawer is held. */
  close: () => void;
  /** Something was typed in it that would be lost, until the returned function is called. */
  hold: () => () => void;
  /** Ids for the drawer's title and description. */
  labelId: string;
  descriptionId: string;
  /** True lets the focus leave the drawer, for a dialog above it. */
  setFocusTrapDisable: (disabled: boolean) => void;
}

export const DrawerContext = createContext<DrawerContextValue>({
  isOpen: true,
  close: () => {},
  hold: () => () => {},
  labelId: 'drawerLabel_0',
  descriptionId: 'drawerDescription_0',
  setFocusTrapDisable: () => {},
});

export const useDrawerContext = () => useContext(DrawerContext);

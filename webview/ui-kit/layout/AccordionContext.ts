/*
 * Hands the open item of a group and the way to toggle it down to the items.
 */
import { createContext } from 'react';

export interface AccordionGroupRecord {
  /** Id of the open item. */
  selectedItem?: string;
  toggleItem: (id: string) => void;
  isExpandAll: boolean;
}

/**
 * Outside a group, toggling does nothing.
 */
export const AccordionContext = createContext<AccordionGroupRecord>({ toggleItem: () => {}, isExpandAll: false });

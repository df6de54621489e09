import { createContext } from 'react';

export interface ExpandableCardState {
  expanded: boolean;
  /** Asks for the card to open or close, where a press may do that. */
  onClick(): void;
}

/** What an `ExpandableCard` tells the parts inside it. */
export const ExpandableCardContext = createContext<ExpandableCardState>({ expanded: false, onClick: () => {} });

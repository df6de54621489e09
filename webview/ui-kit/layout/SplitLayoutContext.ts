import { createContext } from 'react';

export type Side = 'left' | 'right';

export interface SplitLayoutRecord {
  /** The narrow column. */
  sidebar: Side;
  /** Its width, in columns of the 12-column grid. */
  sidebarSize: number;
  /** Both columns take half of the width. */
  splitWidth: boolean;
  /** No padding in the columns and no gap between them. */
  removeSpacing: boolean;
  /** White ground, for a column that is itself the sheet; cards stand on the page's own. */
  white?: boolean;
  /** The column that comes first on phones. */
  mobileTopColumn: Side;
}

export const SplitLayoutContext = createContext<SplitLayoutRecord>({
  sidebar: 'right',
  sidebarSize: 4,
  splitWidth: false,
  removeSpacing: false,
  mobileTopColumn: 'left',
});

/** As wide as a tablet at the usual text size. */
export const roomForTwo = '@container (min-width: 46rem)';

/*
 * Draws one column of a split layout, placing it by the settings in the layout's context. On
 * phones the columns are stacked by `order`; from the md breakpoint they return to source order
 * and, where there is room for two, share a grid of 12 tracks. Children are wrapped one by one in
 * error boundaries.
 */
import { useContext, type ReactNode } from 'react';
import { mediaQueries, sideRoom } from '@/core/theme';
import { cx, styleClass, useAppTheme } from '@/ui-kit/style';
import { SeparateParts } from './SeparateParts';
import { isAwaited, TOP_COLUMN, waitingBelow } from './standsAlone';
import { roomForTwo, SplitLayoutContext, type Side, type SplitLayoutRecord } from './SplitLayoutContext';

/** What a column leaves out it takes from its layout. */
export interface SplitLayoutColumnProps extends Partial<Omit<SplitLayoutRecord, 'mobileTopColumn'>> {
  className?: string;
  children?: ReactNode;
}

export function SplitLayoutColumn({ side, className, children, ...own }: SplitLayoutColumnProps & { side: Side }) {
  const { palette, spacing } = useAppTheme();
  // The column's own props win over the context, even one passed explicitly as undefined.
  const layout = { ...useContext(SplitLayoutContext), ...own };
  const { sidebar, sidebarSize, splitWidth, removeSpacing, white, mobileTopColumn } = layout;
  const isSidebar = side === sidebar;
  const isTop = side === mobileTopColumn;
  // Both columns work out their span separately, and the two must add up to 12: a size of 4 gives
  // 4 and 8, splitWidth gives 6 and 6. With a size of 3, tablets use 4 and 8, and lg screens 3 and
  // 9.
  const columnsBeside = (size: number) => (splitWidth ? 6 : isSidebar ? size : 12 - size);
  const look = styleClass({
    minWidth: 0,
    order: isTop ? 0 : 1,
    padding: removeSpacing ? 0 : `${isTop ? spacing(3) : 0} ${sideRoom} ${spacing(3)}`,
    backgroundColor: white ? palette.common.white : undefined,
    [`& ${isAwaited} ~ *`]: waitingBelow,
    [mediaQueries.md.min]: {
      order: 0,
      padding: white && !removeSpacing ? spacing(4) : 0,
      // Tablets would break the sidebar's words.
      [roomForTwo]: { gridColumn: `span ${columnsBeside(Math.max(sidebarSize, 4))}` },
    },
    [mediaQueries.lg.min]: { [roomForTwo]: { gridColumn: `span ${columnsBeside(sidebarSize)}` } },
  });
  return (
    <div className={cx(look, isTop && TOP_COLUMN, className)}>
      <SeparateParts>{children}</SeparateParts>
    </div>
  );
}

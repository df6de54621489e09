import type { ReactNode } from 'react';
import { mediaQueries } from '@/core/theme';
import { cx, styleClass, useAppTheme } from '@/ui-kit/style';
import { Container } from './Container';
import { PageHeader } from './PageHeader';
import { SplitLayoutColumn, type SplitLayoutColumnProps } from './SplitLayoutColumn';
import { isAwaited, isTopAwaited, TOP_COLUMN, waitingBelow } from './standsAlone';
import { roomForTwo, SplitLayoutContext, type SplitLayoutRecord } from './SplitLayoutContext';

export interface SplitLayoutProps extends Partial<SplitLayoutRecord> {
  /** Text key of the title shown on phones. */
  mobileTitle?: string;
  /** As wide as the window, at any size. */
  fullWidth?: boolean;
  className?: string;
  /** A `SplitLayout.LeftColumn` and a `SplitLayout.RightColumn`. */
  children?: ReactNode;
}

const measured = styleClass({ containerType: 'inline-size' });

/** Two columns side by side, one below the other on phones and where large text needs the room. */
export function SplitLayout({
  mobileTitle,
  sidebar = 'right',
  sidebarSize = 4,
  splitWidth = false,
  removeSpacing = false,
  white,
  mobileTopColumn = 'left',
  fullWidth = false,
  className,
  children,
}: SplitLayoutProps) {
  const { spacing } = useAppTheme();
  const grid = styleClass({
    display: 'grid',
    gridTemplateColumns: 'minmax(0, 1fr)',
    // Phones have no room to lose: a white column reaches from edge to edge, and each has its own margin.
    [mediaQueries.md.max]: {
      paddingLeft: 0,
      paddingRight: 0,
      [`&${isTopAwaited} > :not(.${TOP_COLUMN})`]: waitingBelow,
    },
    [mediaQueries.md.min]: {
      gap: removeSpacing ? 0 : spacing(3),
      [`& > ${isAwaited} ~ *`]: waitingBelow,
      [roomForTwo]: { 'gridTemplateColumns': 'repeat(12, minmax(0, 1fr))', [`& > ${isAwaited} ~ *`]: { animation: 'none' } },
    },
  });
  return (
    <SplitLayoutContext value={{ sidebar, sidebarSize, splitWidth, removeSpacing, white, mobileTopColumn }}>
      <div className={measured}>
        {mobileTitle && <PageHeader title={mobileTitle} desktop={false} titleTag="h1" />}
        <Container
          variant={fullWidth ? 'full' : 'responsive'}
          px={removeSpacing ? 0 : undefined}
          className={cx('split-layout-grid', grid, className)}
        >
          {children}
        </Container>
      </div>
    </SplitLayoutContext>
  );
}

SplitLayout.LeftColumn = function LeftColumn(props: SplitLayoutColumnProps) {
  return <SplitLayoutColumn {...props} side="left" />;
};

SplitLayout.RightColumn = function RightColumn(props: SplitLayoutColumnProps) {
  return <SplitLayoutColumn {...props} side="right" />;
};

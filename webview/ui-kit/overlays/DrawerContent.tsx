import type { ReactNode } from 'react';
import { mediaQueries, sideRoom } from '@/core/theme';
import { cx, styleClass } from '@/ui-kit/style';

export interface DrawerContentProps {
  className?: string;
  /** One box without room at the sides. */
  noGutters?: boolean;
  children?: ReactNode;
}

/** A share of the row's twelve parts at md, lg and xl; phones give the content everything. */
const share = (phone: string, md: number, lg: number, xl: number) =>
  styleClass({
    flex: phone,
    minWidth: 0,
    [mediaQueries.md.min]: { flex: `${md} 1 0` },
    [mediaQueries.lg.min]: { flex: `${lg} 1 0` },
    [mediaQueries.xl.min]: { flex: `${xl} 1 0` },
  });

const row = styleClass({ display: 'flex', padding: `0 ${sideRoom} 1.5rem` });
const spacer = share('1 1 0', 1, 2, 3);
const column = share('0 1 100%', 10, 8, 6);

export function DrawerContent({ className, noGutters = false, children }: DrawerContentProps) {
  if (noGutters) return <div className={cx('velto-drawer-content', className)}>{children}</div>;
  return (
    <div className={cx('velto-drawer-content', row, className)}>
      <div className={spacer} />
      <div className={column}>{children}</div>
      <div className={spacer} />
    </div>
  );
}

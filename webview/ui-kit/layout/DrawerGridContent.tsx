import type { ReactNode } from 'react';
import { cx, styleClass } from '@/ui-kit/style';

// The row reaches beyond its box by the width of a gutter.
const gutters = styleClass({ padding: '0 0.75rem' });

/** A drawer's body in the middle of the page grid. */
export function DrawerGridContent({ className, children }: { className?: string; children?: ReactNode }) {
  return (
    <div className={cx('drawer-content', gutters, className)}>
      <div className="row">
        <div className="col-md-10 offset-md-1 col-lg-8 offset-lg-2 col-xl-6 offset-xl-3">{children}</div>
      </div>
    </div>
  );
}

import type { ReactNode } from 'react';
import { cx, styleClass } from '@/ui-kit/style';

export interface SearchColumnProps {
  /** Twelfths of the panel's width on wide screens. */
  colSize?: number;
  className?: string;
  children?: ReactNode;
}

/** Large text puts the columns below each other. */
const column = styleClass({ '&&': { minWidth: 'min(100%, 11rem)' } });

export const SearchColumn = ({ colSize = 3, className, children }: SearchColumnProps) => (
  <div className={cx('search-column col-12', `col-md-${colSize}`, column, className)}>{children}</div>
);

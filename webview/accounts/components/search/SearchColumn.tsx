import type { ReactNode } from 'react';
import { cx } from '@/ui-kit/style';

export interface SearchColumnProps {
  /** Twelfths of the panel's width on wide screens. */
  colSize?: number;
  className?: string;
  children?: ReactNode;
}

export const SearchColumn = ({ colSize = 3, className, children }: SearchColumnProps) => (
  <div className={cx('search-column col-12', `col-md-${colSize}`, className)}>{children}</div>
);

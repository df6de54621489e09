/*
 * Lays out attachment cards in one column, or two equal ones on large screens; the zero minimum
 * keeps a long file name from widening a column.
 */
import type { ReactNode } from 'react';
import { mediaQueries } from '@/core/theme';
import { styleClass } from '@/ui-kit/style';

const grid = styleClass({
  display: 'grid',
  gap: '0.5rem',
  margin: '0.5rem 0',
  padding: 0,
  listStyle: 'none',
  gridTemplateColumns: 'minmax(0, 1fr)',
  [mediaQueries.lg.min]: { gridTemplateColumns: 'repeat(2, minmax(0, 1fr))' },
});

export const AttachmentList = ({ children }: { children: ReactNode }) => <ul className={`attachments ${grid}`}>{children}</ul>;

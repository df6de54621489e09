import type { ReactNode } from 'react';
import { mediaQueries } from '@/core/theme';
import { cx, styleClass } from '@/ui-kit/style';

const row = styleClass({
  display: 'flex',
  flexWrap: 'wrap',
  justifyContent: 'flex-end',
  gap: '0.75rem',
  [mediaQueries.md.max]: { '& > *': { flex: '1 1 8rem' } },
});

/** The buttons at the end of a form: at its right, and on phones as wide as it. */
export const ButtonRow = ({ className, children }: { className?: string; children: ReactNode }) => (
  <div className={cx(row, className)}>{children}</div>
);

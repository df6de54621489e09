import type { ReactNode } from 'react';
import { AWAITS_LETTERS } from '@/core/theme/webFonts';
import { unsettled } from '@/ui-kit/layout/unsettled';
import { cx, styleClass } from '@/ui-kit/style';

const look = styleClass({
  'display': 'flex',
  'flex': '1 0 auto',
  // Focused by the skip link, which needs no frame around the whole page.
  '&:focus, &:focus:active': { outline: 'none' },
  '& > *': { flex: '1 1 0%', minWidth: 0 },
});

const patient = styleClass({ [`.${AWAITS_LETTERS} &`]: { opacity: 0 } });
const starting = styleClass(unsettled);

interface MainContentProps {
  /** Out of sight until the bank's letters are there, or late. */
  awaitsLetters?: boolean;
  /** And until its extensions are, which add to menus and pages. */
  awaitsExtensions?: boolean;
  children?: ReactNode;
}

export function MainContent({ awaitsLetters, awaitsExtensions, children }: MainContentProps) {
  return (
    <main id="main" tabIndex={-1} className={cx(look, awaitsLetters && patient, awaitsExtensions && starting)}>
      {children}
    </main>
  );
}

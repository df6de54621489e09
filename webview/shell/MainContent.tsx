import type { ReactNode } from 'react';
import { styleClass } from '@/ui-kit/style';

const look = styleClass({
  'display': 'flex',
  'flex': '1 0 auto',
  // Focused by the skip link, which needs no frame around the whole page.
  '&:focus, &:focus:active': { outline: 'none' },
  '& > *': { flex: '1 1 0%', minWidth: 0 },
});

export function MainContent({ children }: { children?: ReactNode }) {
  return (
    <main id="main" tabIndex={-1} className={look}>
      {children}
    </main>
  );
}

import type { ReactNode } from 'react';
import { makeStyles } from '@/ui-kit/style';

const useStyles = makeStyles({
  actions: {
    'display': 'flex',
    'flexWrap': 'wrap',
    'gap': '0.75rem',
    'marginTop': '1.5rem',
    '&& > *': { flex: '1 1 8rem', margin: 0 },
  },
});

/** The buttons of a step, side by side while there is room; the one that goes on stands last. */
export function WizardActions({ children }: { children: ReactNode }) {
  return <div className={useStyles().actions}>{children}</div>;
}

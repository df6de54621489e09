import type { ReactNode } from 'react';
import { host } from '../host-contract';
import { BankHeader } from './BankHeader';

/** Phones get one calm white sheet; on larger screens the form stands out from the list of steps. */
export function RecoverySheet({ children }: { children: ReactNode }) {
  const { mediaQueries, styleClass, useAppTheme } = host;
  const { white } = useAppTheme().palette.common;
  const look = styleClass({
    [mediaQueries.md.max]: { backgroundColor: white },
    [mediaQueries.md.min]: { '& .split-layout-grid': { marginTop: '2rem', marginBottom: '2rem' } },
  });
  return (
    <div className={`recovery-page ${look}`}>
      <BankHeader />
      {children}
    </div>
  );
}

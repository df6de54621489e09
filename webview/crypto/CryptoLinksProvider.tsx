import { useMemo, type ReactNode } from 'react';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { CryptoLinksContext, loadCryptoLinks } from './cryptoLinks';

/** Loads the area's links and terms for everything below it. Without them the screens still work; whoever needs them asks again. */
export function CryptoLinksProvider({ children }: { children?: ReactNode }) {
  const [links, , reloadCryptoLinks] = useAsync(loadCryptoLinks);
  const state = useMemo(() => ({ ...links, reloadCryptoLinks }), [links, reloadCryptoLinks]);
  return <CryptoLinksContext value={state}>{children}</CryptoLinksContext>;
}

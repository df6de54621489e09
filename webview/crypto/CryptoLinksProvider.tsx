import { useMemo, type ReactNode } from 'react';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { CryptoLinksContext, loadCryptoLinks } from './cryptoLinks';

/** Loads the area's links and terms for everything below it. Without them the screens still work; whoever needs them asks again. */
export function CryptoLinksProvider({ children }: { children?: ReactNode }) {
  const [links, { error }, reloadCryptoLinks] = useAsync(loadCryptoLinks);
  const haveLinksFailed = error !== undefined;
  const state = useMemo(() => ({ ...links, haveLinksFailed, reloadCryptoLinks }), [links, haveLinksFailed, reloadCryptoLinks]);
  return <CryptoLinksContext value={state}>{children}</CryptoLinksContext>;
}

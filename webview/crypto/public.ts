/*
 * Gathers what the rest of the program imports from here. The small parts are exported directly,
 * while the pages and the enroll drawer sit behind dynamic imports.
 */
import { lazy } from 'react';
import { lazyPage } from '@/ui-kit/pages/lazyPage';

/** What other areas may use of investing in Bitcoin. */
export { CryptoDisclosure } from './CryptoDisclosure';
export { CryptoInvestingWidget } from './CryptoInvestingWidget';
export { CryptoLinksProvider } from './CryptoLinksProvider';
export { CryptoDisclosureType } from './cryptoLinks';
export { useCryptoEnabled } from './useCryptoEnabled';

export const CryptoTradeContainer = lazyPage(() => import('./CryptoTradeContainer'));
export const CryptoJoinPage = lazyPage(() => import('./enroll/CryptoJoinPage'));
/**
 * React's lazy expects a module with a default export, so the named component is wrapped as one.
 */
export const CryptoEnrollDrawer = lazy(async () => ({
  default: (await import('./enroll/CryptoEnrollDrawer')).CryptoEnrollDrawer,
}));

import { lazy } from 'react';

// Apart from public.ts: whoever borrows one of them, or only a function, fetches nothing else of the area.

/** Everything that can be done with cards; with `accountId` those of one account. */
export const CardControlsManagement = lazy(() => import('./cards/CardControlsManagement'));

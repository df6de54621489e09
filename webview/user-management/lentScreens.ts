import { lazy } from 'react';

// Apart from public.ts: whoever borrows one of them, or only a function, fetches nothing else of the area.

export const ApprovalSummary = lazy(() => import('./approvals/ApprovalSummary'));

import { lazy } from 'react';

// Apart from public.ts: whoever borrows one of them, or only a function, fetches nothing else of the area.

export const AccountAggregation = lazy(() => import('./account-aggregation/AccountAggregation'));

export const ChangeCredentials = lazy(() => import('./account-aggregation/ChangeCredentials'));

export const RefreshAccount = lazy(() => import('./account-aggregation/RefreshAccount'));

import { lazy } from 'react';
import { hasPermission } from '@/core/settings';

/** What other feature modules may use of the customers' finances as a whole. */
export { AggregationLoading } from './account-aggregation/AggregationLoading';
export const AccountAggregation = lazy(() => import('./account-aggregation/AccountAggregation'));
export const ChangeCredentials = lazy(() => import('./account-aggregation/ChangeCredentials'));
export const RefreshAccount = lazy(() => import('./account-aggregation/RefreshAccount'));

/** Whether accounts of other institutions can be linked. */
export const isAggregationEnabled = (): boolean => hasPermission('accounts.aggregation.create');

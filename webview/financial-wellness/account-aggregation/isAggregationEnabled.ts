import { hasPermission } from '@/core/settings';

/** Whether accounts of other institutions can be linked. */
export const isAggregationEnabled = (): boolean => hasPermission('accounts.aggregation.create');

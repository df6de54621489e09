/** What other feature modules may use of the customers' finances as a whole. */
export { AccountAggregation, ChangeCredentials, RefreshAccount } from './lentScreens';
export { AggregationLoading } from './account-aggregation/AggregationLoading';
export { isAggregationEnabled } from './account-aggregation/isAggregationEnabled';

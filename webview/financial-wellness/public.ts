/** What other feature modules may use of the customers' finances as a whole. */
export { AccountAggregation, ChangeCredentials, RefreshAccount } from './lentScreens';
export { isAggregationEnabled } from './account-aggregation/isAggregationEnabled';
export { CreditScoreWidget, isCreditScoreEnabled } from './credit-score/CreditScoreWidget';

/*
 * Creates the single money-movement client that the neighbouring services share.
 */
import { MoneyMovementApi } from '@/api/money-movement';
import { createApiClient } from '@/core/rest';

export const moneyMovementApi = createApiClient(MoneyMovementApi);

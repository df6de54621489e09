import { StopPaymentsApi, type StopPaymentRangeRequest, type StopPaymentRequest } from '@/api/stop-payments';
import { createApiClient } from '@/core/rest';
import type { AccountId } from './accountRequests';

const stopPaymentsApi = createApiClient(StopPaymentsApi);

export const submitStopPayment = async (accountId: AccountId, request: StopPaymentRequest) =>
  (await stopPaymentsApi.stopPayment(accountId, request)).data;

export const submitStopPaymentRange = async (accountId: AccountId, request: StopPaymentRangeRequest) =>
  (await stopPaymentsApi.stopPayments(accountId, request)).data;

export const loadStopPaymentHistory = async (accountId: AccountId) =>
  (await stopPaymentsApi.getStopPaymentHistory(accountId)).data;

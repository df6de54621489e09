/*
 * Sends stop payments for one payment or for a range, and reads the history of an account. Each
 * call returns the data of the answer and lets failures through to the caller; the two that submit
 * also pass on request options.
 */
import { StopPaymentsApi, type StopPaymentRangeRequest, type StopPaymentRequest } from '@/api/stop-payments';
import { createApiClient, type RequestOptions } from '@/core/rest';
import type { AccountId } from './accountRequests';

const stopPaymentsApi = createApiClient(StopPaymentsApi);

export const submitStopPayment = async (accountId: AccountId, request: StopPaymentRequest, options?: RequestOptions) =>
  (await stopPaymentsApi.stopPayment(accountId, request, options)).data;

export const submitStopPaymentRange = async (
  accountId: AccountId,
  request: StopPaymentRangeRequest,
  options?: RequestOptions,
) => (await stopPaymentsApi.stopPayments(accountId, request, options)).data;

export const loadStopPaymentHistory = async (accountId: AccountId) =>
  (await stopPaymentsApi.getStopPaymentHistory(accountId)).data;

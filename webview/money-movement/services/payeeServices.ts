/*
 * Covers what surrounds adding payees: searching companies, enrolling accounts, turning connected
 * accounts into recipients, reminders, and one-time codes. Apart from one call to the aggregation
 * API, requests go through the shared money-movement client. Most functions return the answer's
 * data; deleting a reminder and the two code functions pass on the client's own result.
 */
import { MxAggregationApi } from '@/api/aggregation';
import type { Merchant, PayeeReminder, ServerRecipient } from '@/api/money-movement';
import { TransferMethod } from '@/api/money-movement-values';
import { createApiClient } from '@/core/rest';
import { unlessMissing } from '@/core/rest/unlessMissing';
import { moneyMovementApi as api } from './moneyMovementApi';

const aggregationApi = createApiClient(MxAggregationApi);

/** Companies of the payee directory. */
export const findMerchants = async (name: string): Promise<Merchant[]> =>
  (await api.searchMerchants({ params: { name } })).data;

/** The accounts that may be enrolled. */
export const fetchEligibleEndpoints = async (
  role: string,
  transferMethod: TransferMethod,
  status: string,
): Promise<ServerRecipient[]> =>
  (await api.getActiveSourcesEligibleForTransferMethod({ params: { role, transferMethod, status } })).data;

/**
 * The method is spread in last, so it wins over a transferMethod that the values may already
 * contain.
 */
const enroll = async (values: object, transferMethod: TransferMethod) =>
  (await api.createEnrollment({ ...values, transferMethod })).data;

export const enrollInBillPay = (values: object) => enroll(values, TransferMethod.BillPay);
export const enrollInTransferNow = (values: object) => enroll(values, TransferMethod.TransferNow);

/** Makes recipients of the accounts that the customer has just connected. */
export const createRecipientsFromMxMember = async (memberId: string): Promise<ServerRecipient[]> =>
  (await aggregationApi.createAchRecipients(memberId)).data;

export const createPayeeReminder = async (reminder: PayeeReminder): Promise<PayeeReminder> =>
  (await api.createEndpointReminder(reminder)).data;
/**
 * The reminder must already have an id, as one answered by the bank does; the exclamation mark
 * only quiets the type check and tests nothing at run time.
 */
export const updatePayeeReminder = async (reminder: PayeeReminder): Promise<PayeeReminder> =>
  (await api.updateEndpointReminder(reminder.id!, reminder)).data;
export const skipPayeeReminder = async (reminder: PayeeReminder): Promise<PayeeReminder> =>
  (await api.skipEndpointReminder(reminder.id!, reminder)).data;
/**
 * A rejection is handed to unlessMissing: what that returns becomes the result, and what it throws
 * still reaches the caller.
 */
export const deletePayeeReminder = (id: number | string) =>
  api.deleteEndpointReminder(id).catch(unlessMissing);

/** Sends the customer a code; "RECIPIENT" for new recipients. */
export const sendOutOfBandCode = (body: object = {}) => api.sendVerificationCode(body);
/** Rejects when the bank does not accept the code. */
export const verifyOutOfBandCode = (code: string, body: object = {}) => api.verifyVerificationCode(code, body);

/*
 * Reads e-bills and passes on what the customer does with them: filing, activation, enrollment,
 * automatic payment and paperless forms. The list functions build on fetchEbills, which checks the
 * permission and sorts; those that pick one bill rely on that order and then load its details with
 * a second request. The remaining functions mostly hand their arguments to the API client and
 * unwrap the data of its answer. Some calls are keyed by recipient id and others by provider id,
 * and the two must not be mixed up.
 */
import type { AutoPaySettings, EBill, EBillActivation, EBillFiling, EBillPageSubmission, Recipient } from '@/api/money-movement';
import { EBillStatus } from '@/api/money-movement-values';
import type { QueryParams, RequestOptions } from '@/core/rest';
import { hasPermission } from '@/core/settings';
import { findById } from '../model/recipient';
import { moneyMovementApi as api } from './moneyMovementApi';
import { SortOrder } from './transferServices';

/** By due date; none for whoever may not see e-bills. */
export async function fetchEbills(
  filters: QueryParams = {},
  order: SortOrder = SortOrder.Ascending,
): Promise<EBill[]> {
  // Nothing is requested without the permission, so functions that pick a bill from the list find
  // none and skip the details as well.
  if (!hasPermission('money-movement.ebills.read')) return [];
  const direction = order === SortOrder.Descending ? -1 : 1;
  const { data } = await api.getEBills({ params: filters });
  // Sorts a copy, since sort would reorder the answer's own array. Dates are compared as text,
  // which gives the order of time only when they are written year first with fixed widths.
  return [...data].sort((a, b) => direction * String(a.dueDate).localeCompare(String(b.dueDate)));
}

export const fetchUnpaidEbills = async (filters?: QueryParams, order?: SortOrder): Promise<EBill[]> =>
  (await fetchEbills(filters, order)).filter(({ status }) => status === EBillStatus.Unpaid);

/**
 * Paid here means any status other than Unpaid.
 */
export const fetchPaidEbills = async (filters?: QueryParams, order?: SortOrder): Promise<EBill[]> =>
  (await fetchEbills(filters, order)).filter(({ status }) => status !== EBillStatus.Unpaid);

export const fetchEbill = async (id: number | string) => (await api.getEBillDetails(id)).data;

/**
 * No bill means no second request. Otherwise the details are placed under ref beside the fields of
 * the list entry; when they can't be loaded, the whole call rejects.
 */
const withDetail = async (ebill: EBill | undefined): Promise<EBill | undefined> =>
  ebill && { ...ebill, ref: await fetchEbill(ebill.id) };

/** That bill of the payee or, without an id, the unpaid one due first. */
export async function fetchEbillForEndpoint(
  endpointId: string | undefined,
  ebillId?: number | string,
): Promise<EBill | undefined> {
  const ebills = await fetchEbills({ endpointId });
  // The list runs from the earliest due date, so the first unpaid match is the one due first.
  // Comparing with undefined keeps 0 usable as an id.
  return withDetail(
    ebillId === undefined ? ebills.find(({ status }) => status === EBillStatus.Unpaid) : findById(ebills, ebillId),
  );
}

/** The unpaid bill of the payee that is due last. */
export const fetchLatestUnpaidEbill = async (endpointId: string): Promise<EBill | undefined> =>
  withDetail((await fetchEbills({ endpointId, status: EBillStatus.Unpaid }, SortOrder.Descending))[0]);

/** Marks a bill as settled elsewhere. */
export const submitEbillFiling = (id: number | string, filing: EBillFiling) => api.fileEBill(id, filing);

/** A form of the biller, and the payee whose bills it is about. */
export type FormOfRecipient<Form> = Form & { recipient: Recipient };

export async function fetchEbillActivation(recipient: Recipient): Promise<FormOfRecipient<EBillActivation>> {
  const { data } = await api.getEBillActivation(recipient.id);
  // Gives fields without a value the empty text, so each one has a value from the start. An answer
  // without activationFields keeps them undefined.
  const activationFields = data.activationFields?.map((field) => ({ ...field, value: field.value || '' }));
  return { ...data, activationFields, recipient };
}

/**
 * The recipient was added by fetchEbillActivation for the caller's use; it is split off here so
 * that only its id and the biller's form are passed on.
 */
export async function submitEbillActivation({
  recipient,
  ...form
}: FormOfRecipient<EBillActivation>): Promise<void> {
  await api.processEBillActivationFormV4(recipient.id, form);
}

export const fetchEbillEnrollment = async ({ id }: Pick<Recipient, 'id'>) => (await api.getEBillEnrollment(id)).data;

/**
 * Takes the values first and the id second, the reverse of the API call.
 */
export async function submitEbillEnrollment(values: object, recipientId: string): Promise<void> {
  await api.processEBillEnrollment(recipientId, values);
}

// The forms that the provider draws itself, and the bills that pay themselves, belong to the payee's provider.

export const fetchEbillActivationForm = async (providerId: number | string) =>
  (await api.getEBillActivationForm(providerId)).data;

/**
 * Goes to the V3 call with a provider id, while submitEbillActivation uses V4 with a recipient id.
 */
export const submitEbillActivationForm = async (providerId: number | string, submission: EBillPageSubmission) =>
  (await api.processEBillActivationFormV3(providerId, submission)).data;

export async function deactivateRecipientEbills(providerId: number | string): Promise<void> {
  await api.deactivateEBill(providerId);
}

export const enableEbillAutoPay = async (providerId: number | string, settings: AutoPaySettings, options?: RequestOptions) =>
  (await api.enableAutoPay(providerId, settings, options)).data;

export const saveEbillAutoPay = async (providerId: number | string, settings: AutoPaySettings, options?: RequestOptions) =>
  (await api.updateAutoPayDetails(providerId, settings, options)).data;

/**
 * Resolves to the client's whole answer, not to its data as the two functions above do.
 */
export const disableEbillAutoPay = (providerId: number | string) => api.disableAutoPay(providerId);

export const fetchPaperSuppressionForm = async (providerId: number | string) =>
  (await api.getEBillPaperSuppressionForm(providerId)).data;

export const submitPaperSuppressionForm = async (providerId: number | string, submission: EBillPageSubmission) =>
  (await api.processEBillPaperSuppressionForm(providerId, submission)).data;

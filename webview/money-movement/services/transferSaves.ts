import type { AxiosRequestConfig } from 'axios';
import type {
  ProviderOption,
  Recipient,
  ScheduledTransfer,
  TransferRequest,
  ValidationAnswer,
  ValidationItem,
} from '@/api/money-movement';
import { TransferStatus, ValidationMessageType } from '@/api/money-movement-values';
import { watchForSwitch } from '@/core/actions';
import { getState } from '@/core/global';
import { followLink } from '@/core/rest';
import { getTransferType, refreshApprovalsCount } from '../model/recipient';
import type { TransferFormValues } from '../model/transferValues';
import { failedTransferText, transferGoneText } from '../texts/transferNames';
import { moneyMovementApi as api } from './moneyMovementApi';
import { setLastUsedAccountId } from './preferredAccounts';
import { saveSecondaryAddress } from './recipientServices';
import { isDuplicatePaymentOverrideEnabled, toTransferRequest } from './transferRequest';
import { withMethod } from './transferServices';

/** What the bank objects to, and a caller may let pass. */
export const ValidationRule = {
  /** The address for payments in a hurry is missing or wrong. */
  OvernightAddress: 'address.overnight',
  /** The same payment exists already. */
  DuplicatedPayment: 'duplicate.payment',
} as const;
export type ValidationRule = (typeof ValidationRule)[keyof typeof ValidationRule];

/** The remarks, or a rejection with those that forbid the transfer. */
export async function rejectOnValidationErrors(
  answer: ValidationAnswer | undefined | Promise<ValidationAnswer | undefined>,
  allowedRules: readonly string[] = [],
): Promise<ValidationItem[] | undefined> {
  const items = (await answer)?.items;
  const blocking = items?.filter(
    ({ type, rule }) => type === ValidationMessageType.Error && !(rule && allowedRules.includes(rule)),
  );
  return blocking?.length ? Promise.reject(blocking) : items;
}

/** Rejects with the list of what forbids the transfer, or with the failure of the request. */
export async function validateTransferValues(
  values: TransferFormValues,
  providerOption?: ProviderOption,
  isOvernightAddressEnforced = false,
): Promise<ValidationItem[] | undefined> {
  const allowed: ValidationRule[] = [];
  const mayRepeat = isDuplicatePaymentOverrideEnabled();
  if (mayRepeat) allowed.push(ValidationRule.DuplicatedPayment);
  if (!isOvernightAddressEnforced) allowed.push(ValidationRule.OvernightAddress);
  const { data } = await api.validateTransfer(toTransferRequest(values, providerOption, mayRepeat));
  return rejectOnValidationErrors(data, allowed);
}

/** Saves where a payment in a hurry is delivered, then asks the bank whether it can go there. Rejects with texts. */
export async function validateTransferAddress(
  values: TransferFormValues,
  { id }: Pick<Recipient, 'id'>,
  providerOption?: ProviderOption,
): Promise<void> {
  try {
    await saveSecondaryAddress(id, values.secondaryAddress);
    await validateTransferValues(values, providerOption, true);
  } catch (failure) {
    throw Array.isArray(failure) ? failure.map(({ text }: ValidationItem) => text) : failure;
  }
}

async function postNewTransfer(request: TransferRequest, options?: AxiosRequestConfig): Promise<ScheduledTransfer> {
  const scope = request.recurring ? 'ALL' : 'CURRENT';
  const isOtherProfile = watchForSwitch(getState);
  const { data } = await api.scheduleTransfer(request, { params: { scope }, ...options });
  const { destination, source } = data;
  if (destination && source && !isOtherProfile()) void setLastUsedAccountId(destination.id, source.id);
  refreshApprovalsCount();
  return data;
}

/** What is sent back through a record's own link: the record itself, with its changes. */
export type TransferUpdate = Pick<TransferRequest, 'links' | 'status'> & object;

/**
 * Changes a transfer or its series; with the status CANCELLED, cancels it. Where
 * the bank offers no link for that, nothing can be sent, and this rejects.
 */
export async function updateTransferByLink(
  request: TransferUpdate,
  isSeries = false,
  options?: AxiosRequestConfig,
): Promise<ScheduledTransfer> {
  const { links = {}, status } = request;
  const isCancelled = status === TransferStatus.Cancelled;
  const single = isCancelled ? links.delete : (links.edit ?? links.editRequiresApproval);
  const series = isCancelled ? links.deleteSeries : links.editSeries;
  const link = isSeries ? series : single;
  if (!link) throw new Error(transferGoneText());
  const answer = await followLink<ScheduledTransfer>(link, request, options);
  refreshApprovalsCount();
  return answer;
}

/** Schedules or changes a transfer. Rejects too when the bank has taken it, and could not carry it out. */
export async function saveTransfer(
  values: TransferFormValues,
  providerOption?: ProviderOption,
  allowDuplicatePayments = false,
  options?: AxiosRequestConfig,
): Promise<ScheduledTransfer> {
  const request = toTransferRequest(values, providerOption, allowDuplicatePayments);
  const saved = values.id
    ? await updateTransferByLink(request, values.recurring, options)
    : await postNewTransfer(request, options);
  const { status, statusText } = saved;
  if (status === TransferStatus.Failed || status === TransferStatus.Incomplete) {
    const reason = failedTransferText(getTransferType(withMethod(saved)), status);
    throw new Error([reason, statusText].filter(Boolean).join(': '));
  }
  return saved;
}

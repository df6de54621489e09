import type { ServerWorksheet, Worksheet, WorksheetItem } from '@/api/money-movement';
import { WorksheetStatus } from '@/api/money-movement-values';
import { httpClient, readForProfile, type RequestOptions } from '@/core/rest';
import { moneyMovementApi as api } from '../../services/moneyMovementApi';
import { setLastUsedAccountsFromWorksheet } from '../../services/preferredAccounts';
import { toWorksheetView, type WorksheetItemView, type WorksheetView } from '../model/worksheetView';

/** Waits at the bank and can still be changed there. Anything else goes out as a batch of its own. */
export const isUpdatedInPlace = ({ id, status, links }: WorksheetView): boolean =>
  id !== undefined &&
  (status === WorksheetStatus.PpdWaiting ||
    Boolean(links?.approval && status !== WorksheetStatus.Saved && status !== WorksheetStatus.Error));

/** A payment as it is sent; one without an account is left out. */
export function toWorksheetItemRequest(
  { id, amount, secondarySplitAmount, memo, date, source, destination, expedited }: WorksheetItemView,
  isUpdate: boolean,
): WorksheetItem[] {
  if (!source) return [];
  const faster = expedited ? source.expeditedOption : undefined;
  const option = faster ?? source.providerOption;
  return [
    {
      id: isUpdate ? id : undefined,
      amount,
      secondarySplitAmount,
      memo,
      scheduledDate: faster?.earliestScheduleDate ?? date,
      source: { id: source.id },
      destination: { id: destination.id },
      ...(option && { providerOption: { id: option.id } }),
    },
  ];
}

const toRequest = ({ name, destinationType, provider, description, items }: WorksheetView, isUpdate = false): Worksheet => ({
  name,
  destinationType,
  provider,
  description: description || undefined,
  items: items.flatMap((item) => toWorksheetItemRequest(item, isUpdate)),
});

const WorksheetValidationRule = { DuplicatedPayment: 'duplicate.payment' } as const;

async function validateWorksheetItems(worksheet: WorksheetView) {
  // With their numbers, lines of a batch that is changed don't pass for copies of themselves.
  const request = toRequest(worksheet, isUpdatedInPlace(worksheet));
  const { data } = await api.validateWorksheet({ ...request, providerName: worksheet.provider?.name });
  return data.items;
}

/** Which of the payments the bank knows already, by payee. */
export async function findDuplicates(worksheet: WorksheetView): Promise<string[]> {
  const items = await validateWorksheetItems(worksheet);
  return items.filter(({ rule }) => rule === WorksheetValidationRule.DuplicatedPayment).map(({ destinationId }) => destinationId);
}

/** Where the bank tells how far it is with a batch that it has taken. */
export interface TakenWorksheet {
  id?: number | string;
  status?: string;
  location?: string;
}

export async function sendWorksheet(
  worksheet: WorksheetView,
  allowDuplicatePayments: boolean,
  options?: RequestOptions,
): Promise<TakenWorksheet> {
  const { id, recurring, recurringModel } = worksheet;
  const isUpdate = isUpdatedInPlace(worksheet);
  const once: Worksheet = { ...toRequest(worksheet, isUpdate), allowDuplicatePayments, ...(isUpdate && { id }) };
  // A series names what it repeats, and begins on the day of the batch.
  const series = { ...recurringModel, ...once, id: recurringModel?.id, startDate: once.items?.[0]?.scheduledDate };
  const body = recurring ? { ...once, recurring, recurringModel: series } : once;
  const { data, headers } = isUpdate
    ? await api.updateWorksheet(id!, body, { submit: true }, options)
    : await api.createWorksheet(body, { submit: true }, options);
  return { id: data?.id, status: data?.status, location: headers?.location };
}

export interface Patience {
  /** Milliseconds from one question to the next. */
  interval: number;
  /** Milliseconds until the customer is told that there is no end yet. */
  limit: number;
}

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** How far the bank is with what it does after its answer. */
const AsyncActionStatus = { Pending: 'PENDING', Complete: 'COMPLETE' } as const;
type AsyncActionStatus = (typeof AsyncActionStatus)[keyof typeof AsyncActionStatus];

/** The address of what the bank has made of the batch, once it is done; without one the batch tells it itself. */
async function pollAsyncResource({ status, location }: TakenWorksheet, { interval, limit }: Patience): Promise<string | undefined> {
  if (!location || status === AsyncActionStatus.Complete) return undefined;
  const end = Date.now() + limit;
  for (;;) {
    const { data } = await httpClient.get<{ status: AsyncActionStatus; resourceUri?: string }>(`/v3${location}`);
    if (data.status === AsyncActionStatus.Complete) return data.resourceUri;
    if (Date.now() >= end) throw new Error('The bank is still at work.');
    await wait(interval);
  }
}

/** Waits until the bank has worked through the batch, and reads what became of each payment. */
export async function readResult(taken: TakenWorksheet, patience: Patience): Promise<WorksheetView> {
  // After a switch the same addresses lead to another profile's batches.
  const { data } = await readForProfile(async () => {
    const address = await pollAsyncResource(taken, patience);
    return address ? httpClient.get<ServerWorksheet>(`/v3${address}`) : api.getWorksheet(taken.id!);
  });
  void setLastUsedAccountsFromWorksheet(data as Parameters<typeof setLastUsedAccountsFromWorksheet>[0]);
  return toWorksheetView(data);
}

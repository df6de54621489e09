import type {
  PageInfo,
  ScheduledTransfer,
  ServerSourceOption,
  SourceOption,
  SourceOptionsQuery,
  Transfer,
  TransferLimit,
  TransferLimitsQuery,
  TransferNowMetadata,
  TransferPage,
} from '@/api/money-movement';
import { TransferMethod, TransferMode, TransferStatus, type EndpointType } from '@/api/money-movement-values';
import { getState } from '@/core/global';
import { followLink, type LinkRecord, type QueryParams } from '@/core/rest';
import { getActiveProfileType } from '@/core/session';
import { type DateValue, formatApiDate } from '@/ui-kit/format';
import { TransferType } from '../model/enumerations';
import { getRecipientDisplayName, getRecipientGroup, getScheduleTypes } from '../model/recipient';
import { readProviderProps } from '../state/providerProps';
import { moneyMovementApi as api } from './moneyMovementApi';
import { ACCOUNT_TRANSFER_METHODS } from './recipientServices';

function toSourceOption(option: ServerSourceOption): SourceOption {
  const { source, providerOptions, sourceLimits, destinationLimits, links } = option;
  const [first] = providerOptions;
  const hasFasterWay = providerOptions.length > 1 && first?.transferMethod === TransferMethod.BillPay;
  return {
    ...source,
    providerOptions,
    providerOption: first,
    expeditedOption: hasFasterWay ? providerOptions.at(-1) : undefined,
    sourceLimit: first && sourceLimits?.[first.transferMethod],
    destinationLimit: first && destinationLimits?.[first.transferMethod],
    links,
    scheduleTypes: getScheduleTypes(source),
    group: getRecipientGroup(source),
  };
}

/** One account that comes without its record, or without a way for the money, must not take the others away. */
export const toSourceOptions = (options?: readonly ServerSourceOption[]): SourceOption[] =>
  (options ?? []).filter(({ source, providerOptions }) => source && providerOptions).map(toSourceOption);

/** The accounts from which that recipient can be paid. */
export async function fetchSourceOptionsForDestination(
  destinationId: string,
  preferredOptions?: string,
): Promise<SourceOption[]> {
  const [source = '', id = ''] = destinationId.split(':');
  const query = preferredOptions === undefined ? undefined : { preferredOptions };
  return toSourceOptions((await api.getTransferSourceOptionsForDestination(source, id, query)).data);
}

export interface SourceOptionsRequest {
  /** The recipient, when there is one already. */
  id?: string;
  destinationType?: EndpointType;
  transferMethod: TransferMethod;
}

export async function fetchSourceOptions({
  id,
  destinationType,
  transferMethod,
}: SourceOptionsRequest): Promise<SourceOption[]> {
  if (id) return fetchSourceOptionsForDestination(id);
  const props = readProviderProps(transferMethod);
  if (!props) throw new Error(`No properties found for transfer method ${transferMethod}`);
  const query: SourceOptionsQuery = {
    destinationType,
    profileType: getActiveProfileType(getState()),
    providerName: props.providerName,
  };
  return toSourceOptions((await api.getTransferSourceOptionsByQuery(query)).data);
}

const fetchOptionsByMethod = async (transferMethod: TransferMethod | string[]): Promise<SourceOption[]> =>
  toSourceOptions((await api.getTransferSourceOptionsByQuery({ transferMethod })).data);

/** The accounts from which a wire can be sent. */
export const fetchFedwireSourceOptions = () => fetchOptionsByMethod(TransferMethod.Fedwire);

/** The accounts from which money can go to the destination or, before one is chosen, on that way at all. */
export function fetchSourceOptionsByMethod(method: TransferMethod, destinationId?: string): Promise<SourceOption[]> {
  if (destinationId) return fetchSourceOptionsForDestination(destinationId);
  return method === TransferMethod.Fedwire ? fetchFedwireSourceOptions() : fetchOptionsByMethod(ACCOUNT_TRANSFER_METHODS);
}

/** The accounts from which a scheduled transfer can be paid instead. */
export const fetchSourceOptionsForTransfer = async (transferId: number | string): Promise<SourceOption[]> =>
  toSourceOptions((await api.getTransferSourceOptions$GET$v3_mm_transfers_transferId_sourceoptions(transferId)).data);

/** A transfer tells its way by the option on which it was sent. */
export const withMethod = (transfer: Transfer): ScheduledTransfer => ({
  ...transfer,
  method: transfer.providerOption?.transferMethod,
});

export const fetchTransfer = async (id: number | string): Promise<ScheduledTransfer> =>
  withMethod((await api.getTransfer(id)).data);

export const fetchTransferLimits = async (query: TransferLimitsQuery): Promise<TransferLimit> =>
  (await api.getLimits(query)).data;

/** How fast an account elsewhere can be reached, and up to which amounts. */
export const fetchTransferNowMeta = async (
  sourceId: number | string,
  destinationId: number | string,
  isEdited = false,
): Promise<TransferNowMetadata> => {
  const mode = isEdited ? TransferMode.Edit : TransferMode.Schedule;
  return (await api.getThirdPartyMeta({ sourceId, destinationId, transferMethod: TransferMethod.TransferNow, mode })).data;
};

/** When the money leaves the account, for a transfer to an account elsewhere. */
export const fetchTransferSendDate = async (providerOption: string, date: string): Promise<string> =>
  (await api.getTransferSendDate({ providerName: TransferMethod.TransferNow, providerOption, date })).data;

export interface CheckImage {
  url: string;
}

/** The picture of a payment's paper check; undefined when the payment has none. */
export const fetchCheckImage = async (link: LinkRecord | undefined): Promise<CheckImage | undefined> =>
  link && followLink<CheckImage | undefined>(link);

export const SortOrder = { Ascending: 'asc', Descending: 'desc' } as const;
export type SortOrder = (typeof SortOrder)[keyof typeof SortOrder];

const methodsOfContent: Partial<Record<TransferType, string[]>> = {
  [TransferType.Payment]: [TransferMethod.BillPay, TransferMethod.P2P, 'ACH:COMPANY', 'ACH:PERSON'],
  [TransferType.Transfer]: [
    TransferMethod.Fedwire,
    TransferMethod.Internal,
    TransferMethod.OnUs,
    TransferMethod.TransferNow,
    'ACH:ACCOUNT',
  ],
};

export interface TransferCriteria {
  startDate?: DateValue;
  endDate?: DateValue;
  /** Without it the list is neither sorted nor cut into pages. */
  transferContentType?: TransferType;
  dateSortOrder?: SortOrder;
  page?: number;
  pageSize?: number;
  /** All, when there are none. */
  statuses?: TransferStatus[];
  includeLinks?: boolean;
  /** Sent as it stands, and last: it overrides what has the same name. */
  [field: string]: unknown;
}

/** An answer that doesn't tell its page is all there is. */
export function withPage<T extends { content?: unknown[]; page?: PageInfo }>(answer: T): T & { page: PageInfo } {
  const count = answer.content?.length ?? 0;
  return { ...answer, page: answer.page ?? { number: 0, size: count, totalElements: count, totalPages: 1 } };
}

export async function fetchTransfers({
  startDate,
  endDate,
  transferContentType,
  dateSortOrder,
  page,
  pageSize = 30,
  statuses = [],
  includeLinks = false,
  ...others
}: TransferCriteria): Promise<TransferPage> {
  const list = transferContentType && {
    page,
    pageSize,
    sort: [`scheduledDate,${dateSortOrder}`, `id,${dateSortOrder}`],
    method: methodsOfContent[transferContentType],
    status: (statuses.length ? statuses : Object.values(TransferStatus)).join(','),
    includeAchWorksheets: false,
  };
  const params = {
    startDate: formatApiDate(startDate) || undefined,
    endDate: formatApiDate(endDate) || undefined,
    ...list,
    includeLinks,
    ...others,
  };
  return withPage((await api.getTransfers$GET$v4_mm_transfers(params)).data);
}

interface PaidRecipient {
  links: Record<'pastTransfers' | 'upcomingTransfers', LinkRecord>;
}

/** The payments to a recipient as a short list shows them. */
export async function fetchRecipientTransfers({ links }: PaidRecipient, past: boolean) {
  const transfers = await followLink<Transfer[]>(past ? links.pastTransfers : links.upcomingTransfers);
  return transfers.map(({ id, source, destination, amount, status, scheduledDate, recurring }) => ({
    id,
    source: getRecipientDisplayName(source ?? {}),
    destination: getRecipientDisplayName(destination ?? {}),
    amount: amount ?? 0,
    status,
    date: scheduledDate ?? '',
    recurring,
  }));
}

export const fetchLatestTransfers = async (destinationId: string, query?: QueryParams): Promise<Transfer[]> =>
  (await api.getLatestTransfers({ params: { limit: 4, destinationId, ...query } })).data;

import type { ServerSourceOption, SourceOption, SourceOptionsQuery, Transfer } from '@/api/money-movement';
import { TransferMethod, type EndpointType } from '@/api/money-movement-values';
import { getState } from '@/core/global';
import type { QueryParams } from '@/core/rest';
import { getActiveProfileType } from '@/core/session';
import { getRecipientGroup, getScheduleTypes } from '../model/recipient';
import { readProviderProps } from '../state/providerProps';
import { moneyMovementApi as api } from './moneyMovementApi';

export function toSourceOption(option: ServerSourceOption): SourceOption {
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

/** The accounts from which that recipient can be paid. */
export async function fetchSourceOptionsForDestination(
  destinationId: string,
  preferredOptions?: string,
): Promise<SourceOption[]> {
  const [source = '', id = ''] = destinationId.split(':');
  const query = preferredOptions === undefined ? undefined : { preferredOptions };
  return (await api.getTransferSourceOptionsForDestination(source, id, query)).data.map(toSourceOption);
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
  return (await api.getTransferSourceOptionsByQuery(query)).data.map(toSourceOption);
}

export const fetchLatestTransfers = async (destinationId: string, query?: QueryParams): Promise<Transfer[]> =>
  (await api.getLatestTransfers({ params: { limit: 4, destinationId, ...query } })).data;

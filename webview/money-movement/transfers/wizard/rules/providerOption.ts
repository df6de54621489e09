/*
 * Chooses the way a transfer is sent and, for TransferNow, the service. derive calls
 * getProviderOption first for the method, then selects a service, and calls again with that
 * service's id for the final way.
 */
import type {
  ProviderOption,
  Recipient,
  SourceOption,
  TransferNowMetadata,
  TransferNowService,
} from '@/api/money-movement';
import { ServiceSpeed, TransferMethod } from '@/api/money-movement-values';
import { findById } from '../../../model/recipient';
import type { AmountValue, TransferFormValues } from '../../../model/transferValues';

export type TransferChoice = Pick<TransferFormValues, 'source' | 'destination' | 'expedited'>;

/** The way that a transfer takes from its source account; undefined when there is none. */
export function getProviderOption(
  { source, destination, expedited }: TransferChoice,
  sourceAccounts: readonly SourceOption[],
  destinationAccounts: readonly Recipient[],
  serviceId?: string,
): ProviderOption | undefined {
  const account = findById(sourceAccounts, source);
  if (!account) return undefined;
  const { providerOptions, providerOption, expeditedOption } = account;
  // Expedited wins over everything below, but only where the account offers it.
  if (expedited && expeditedOption) return expeditedOption;
  // With no real choice to make, the destination isn't looked at.
  if (expeditedOption || providerOptions.length < 2) return providerOption;
  if (serviceId) return findById(providerOptions, serviceId);
  if (providerOptions.every(({ transferMethod }) => transferMethod === TransferMethod.TransferNow)) return providerOption;
  // A destination without a provider counts as internal.
  const wanted = findById(destinationAccounts, destination)?.provider?.transferMethod ?? TransferMethod.Internal;
  return providerOptions.find(({ transferMethod }) => transferMethod === wanted);
}

const fitting = ({ serviceMetas }: TransferNowMetadata, amount?: AmountValue | null): TransferNowService[] =>
  amount ? serviceMetas.filter(({ remainingToday = 0 }) => remainingToday >= Number(amount)) : [];

/** The first of equals. */
const earliest = (services: readonly TransferNowService[]): TransferNowService | undefined =>
  services
    .filter(({ earliestScheduleDate }) => earliestScheduleDate)
    .toSorted((one, other) => one.earliestScheduleDate!.localeCompare(other.earliestScheduleDate!))[0];

/**
 * A service fits while its remainingToday covers the amount: 500 left rules out 600. Without an
 * amount none fits.
 */
export const findEarliestAffordableService = (metadata?: TransferNowMetadata, amount?: AmountValue | null) =>
  metadata && earliest(fitting(metadata, amount));

/** The date picks the speed: whoever has time until Friday pays for no instant delivery. */
export function selectTransferNowService(
  metadata?: TransferNowMetadata,
  amount?: AmountValue | null,
  date?: string | null,
): Partial<TransferNowService> | undefined {
  if (!metadata) return undefined;
  // Dates compare as text. For 2024-03-06, a service of 2024-03-05 drops out and one of 2024-03-06
  // stays; without a date all fitting ones stay.
  const inTime = fitting(metadata, amount).filter(
    ({ earliestScheduleDate = '' }) => !date || earliestScheduleDate >= date,
  );
  const standard = metadata.serviceMetas.find(({ speed }) => speed === ServiceSpeed.Standard);
  // When nothing is left, the standard service stands in, with the fallback date in place of its
  // own.
  return earliest(inTime) ?? { ...standard, earliestScheduleDate: metadata.fallbackEarliestScheduleDate };
}

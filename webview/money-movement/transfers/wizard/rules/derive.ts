import type {
  ProviderOption,
  Recipient,
  SourceOption,
  TransferNowMetadata,
  TransferNowService,
  WireTemplate,
} from '@/api/money-movement';
import { TransferMethod } from '@/api/money-movement-values';
import { getToday } from '@/ui-kit/format';
import { TransferType } from '../../../model/enumerations';
import { findById } from '../../../model/recipient';
import type { TransferFormValues } from '../../../model/transferValues';
import { findEarliestAffordableService, getProviderOption, selectTransferNowService } from './providerOption';

/** What the form knows of the bank so far. A list is absent until it has come. */
export interface TransferKnowledge {
  type: TransferType;
  sourceAccounts?: readonly SourceOption[];
  destinationAccounts?: readonly Recipient[];
  /** How fast the one pair of accounts can be served that `pair` names. */
  transferNow?: { pair: string; metadata: TransferNowMetadata };
  wireTemplates?: readonly WireTemplate[];
  allowDestinationChange: boolean;
  isPayLoan?: boolean;
  /** The bill that the form was opened for. */
  openedForEbill?: TransferFormValues['ebillId'];
}

export const pairOf = ({ source, destination }: Pick<TransferFormValues, 'source' | 'destination'>): string =>
  `${source} ${destination}`;

export interface DerivedTransfer {
  source?: SourceOption;
  destination?: Recipient;
  method?: TransferMethod;
  /** The way on which the transfer is sent. */
  providerOption?: ProviderOption;
  transferNow?: TransferNowMetadata;
  service?: Partial<TransferNowService>;
  /** "2024-03-05" */
  earliestDate: string;
}

/** All that follows from the values. It is worked out each time, so nothing of a former choice survives. */
export function derive(values: TransferFormValues, known: TransferKnowledge): DerivedTransfer {
  const { type, sourceAccounts = [], destinationAccounts = [] } = known;
  const { amount, scheduleDate } = values;
  const source = findById(sourceAccounts, values.source);
  const destination = findById(destinationAccounts, values.destination);
  const wayTo = (serviceId?: string) =>
    destination && getProviderOption(values, sourceAccounts, destinationAccounts, serviceId);
  const usual = wayTo();
  const method = type === TransferType.Wire ? TransferMethod.Fedwire : usual?.transferMethod;
  const transferNow =
    method === TransferMethod.TransferNow && known.transferNow?.pair === pairOf(values)
      ? known.transferNow.metadata
      : undefined;
  const service = selectTransferNowService(transferNow, amount, scheduleDate);
  const providerOption = service?.providerOptionId ? wayTo(service.providerOptionId) : usual;
  const earliestService = amount
    ? (findEarliestAffordableService(transferNow, amount)?.earliestScheduleDate ?? transferNow?.fallbackEarliestScheduleDate)
    : undefined;
  return {
    source,
    destination,
    method,
    providerOption,
    transferNow,
    service,
    earliestDate: earliestService ?? providerOption?.earliestScheduleDate ?? getToday(),
  };
}

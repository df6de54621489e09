import type {
  EBill,
  ProviderOption,
  Recipient,
  SourceOption,
  TransferNowMetadata,
  TransferNowService,
  WireTemplate,
} from '@/api/money-movement';
import { TransferMethod } from '@/api/money-movement-values';
import { getBankToday } from '@/core/session';
import { isEmptyValue } from '@/ui-kit/forms/isEmptyValue';
import { sameId } from '@/ui-kit/forms/sameId';
import { ebillAmounts, type EbillAmountOption } from '../../../ebills/payEbillAmount';
import { firstDayFrom } from '../../../model/cutoff';
import { TransferType } from '../../../model/enumerations';
import { findById } from '../../../model/recipient';
import type { AmountValue, TransferFormValues } from '../../../model/transferValues';
import { findEarliestAffordableService, getProviderOption, selectTransferNowService } from './providerOption';

/** What the form knows of the bank so far. A list is absent until it has come. */
export interface TransferKnowledge {
  type: TransferType;
  sourceAccounts?: readonly SourceOption[];
  destinationAccounts?: readonly Recipient[];
  /** How fast one pair of accounts can be served, and which pair that is. */
  transferNowMetadata?: TransferNowMetadata;
  transferNowFor?: string;
  wireTemplates?: readonly WireTemplate[];
  allowDestinationChange: boolean;
  isPayLoan?: boolean;
  /** The bill that the form was opened for. */
  openedForEbill?: TransferFormValues['ebillId'];
  /** The payee's open bill, with the amounts that it asks for. */
  bill?: Pick<EBill, EbillAmountOption>;
}

/** The payee's open bill attaches itself to other payments, too. */
export const paysOpenedEbill = ({ ebillId }: TransferFormValues, { openedForEbill }: TransferKnowledge): boolean =>
  !isEmptyValue(ebillId) && sameId(ebillId, openedForEbill);

/**
 * The bill that the payment settles: the one that the form was opened for, or one that gets what it asks for. Any other
 * stays open: the quick payment doesn't show it, and on phones it stands below the button.
 */
export function getSettledBill(values: TransferFormValues, known: TransferKnowledge): TransferFormValues['ebillId'] {
  const { bill } = known;
  const amount = Number(values.amount);
  const isPaid = amount >= Number(bill?.amountDue) || ebillAmounts.some((option) => bill?.[option] === amount);
  return isPaid || !values.ebillId || paysOpenedEbill(values, known) ? values.ebillId : null;
}

export const pairOf = ({ source, destination }: Pick<TransferFormValues, 'source' | 'destination'>): string =>
  `${source} ${destination}`;

export interface DerivedTransfer {
  source?: SourceOption;
  destination?: Recipient;
  method?: TransferMethod;
  /** The way on which the transfer is sent. */
  providerOption?: ProviderOption;
  transferNowMetadata?: TransferNowMetadata;
  service?: Partial<TransferNowService>;
  /** The way that this service takes. */
  transferNowMetaServiceId?: string;
  /** "2024-03-05" */
  earliestDate: string;
}

/** "2024-03-05"; where the bank offers several speeds, it depends on the amount. */
function getEarliestScheduleDate(way?: ProviderOption, metadata?: TransferNowMetadata, amount?: AmountValue | null): string {
  const service = findEarliestAffordableService(metadata, amount);
  const earliestService = amount ? (service?.earliestScheduleDate ?? metadata?.fallbackEarliestScheduleDate) : undefined;
  return earliestService ?? way?.earliestScheduleDate ?? getBankToday();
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
  const transferNowMetadata =
    method === TransferMethod.TransferNow && known.transferNowFor === pairOf(values) ? known.transferNowMetadata : undefined;
  const service = selectTransferNowService(transferNowMetadata, amount, scheduleDate);
  const transferNowMetaServiceId = service?.providerOptionId;
  const providerOption = transferNowMetaServiceId ? wayTo(transferNowMetaServiceId) : usual;
  return {
    source,
    destination,
    method,
    providerOption,
    transferNowMetadata,
    service,
    transferNowMetaServiceId,
    earliestDate: firstDayFrom(getEarliestScheduleDate(providerOption, transferNowMetadata, amount), method),
  };
}

/*
 * Works out which kinds of recipient a customer may add, and by which transfer methods, from the
 * provider properties held in the store. The bank's offer is read for each endpoint type, cut down
 * to what the content type allows, and then thinned so that a slower way goes when a faster one is
 * usable. Kinds left without a method drop out, so an empty result means that nothing can be
 * added.
 */
import { EndpointType, TransferMethod } from '@/api/money-movement-values';
import type { RootState } from '@/core/global';
import { isBillPayAvailable, isTransferNowAvailable } from '@/core/session';
import { hasPermission } from '@/core/settings';
import { AddRecipientType } from '../model/enumerations';
import { MoneyMovementSelectors } from './moneyMovementSlice';
import { getProviderProp } from './providerProps';

/** A kind of recipient with the ways in which money can reach it. */
export interface EndpointOption {
  type: EndpointType;
  providers: TransferMethod[];
}

const { Ach, BillPay, OnUs, Fedwire, IntlWire, TransferNow } = TransferMethod;
const { Account, Company, Person } = EndpointType;

/**
 * The order here is the order of the methods within an option when the content type has no list of
 * its own.
 */
const METHODS: TransferMethod[] = [Ach, BillPay, OnUs, Fedwire, IntlWire, TransferNow];

const offersOfContent: Partial<Record<AddRecipientType, EndpointOption[]>> = {
  [AddRecipientType.Payments]: [
    { type: Company, providers: [Ach, BillPay] },
    { type: Person, providers: [Ach, BillPay] },
  ],
  [AddRecipientType.Transfers]: [
    { type: Account, providers: [Ach, TransferNow, OnUs] },
    { type: Company, providers: [Fedwire, IntlWire] },
    { type: Person, providers: [Fedwire, IntlWire, OnUs] },
  ],
};

const withProviders = ({ providers }: EndpointOption) => providers.length > 0;

export const getAvailableEndpointTypes = (state: RootState): EndpointOption[] =>
  [Account, Company, Person]
    .map((type) => ({
      type,
      providers: METHODS.filter((method) => getProviderProp(state, method, 'availableEndpointTypes')?.includes(type)),
    }))
    .filter(withProviders);

/** The best way alone: who can be reached faster is not offered the slower one. */
function chooseProviders(state: RootState, offered: TransferMethod[]): TransferMethod[] {
  // Availability goes first: a TransferNow the customer cannot use must not push out Ach. From
  // Ach, TransferNow and OnUs this leaves TransferNow alone when it is available, else Ach.
  const usable = offered.filter(
    (method) =>
      (method !== TransferNow || isTransferNowAvailable(state)) && (method !== BillPay || isBillPayAvailable(state)),
  );
  const hasTransferNow = usable.includes(TransferNow);
  const hasOutsideWay = hasTransferNow || usable.includes(Ach);
  return usable.filter((method) => !(method === OnUs && hasOutsideWay) && !(method === Ach && hasTransferNow));
}

/** What the customer can add. */
export function getEndpointOptions(
  state: RootState,
  addRecipientType: AddRecipientType = AddRecipientType.All,
): EndpointOption[] {
  // Without the properties nothing is known to be offered, so callers get an empty list until they
  // arrive.
  if (!MoneyMovementSelectors.hasMMProps(state)) return [];
  const available = getAvailableEndpointTypes(state);
  // All has no entry in offersOfContent, so wanted stays undefined and the bank's whole offer is
  // used below.
  const wanted = offersOfContent[addRecipientType]?.map(({ type, providers }) => {
    const possible = available.find((option) => option.type === type)?.providers ?? [];
    return { type, providers: providers.filter((method) => possible.includes(method)) };
  });
  return (wanted ?? available)
    .map(({ type, providers }) => ({ type, providers: chooseProviders(state, providers) }))
    .filter(withProviders);
}

export const canAddRecipient = (state: RootState, addRecipientType: AddRecipientType): boolean =>
  hasPermission('money-movement.recipients.create', state) && getEndpointOptions(state, addRecipientType).length > 0;

export const isMxInstantAccountVerificationEnabled = (state: RootState): boolean =>
  Boolean(getProviderProp(state, Ach, 'attributes')?.mxInstantAccountVerification);

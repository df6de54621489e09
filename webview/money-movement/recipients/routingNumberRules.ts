/*
 * Works out how a routing-number field behaves for a transfer method, and which other method takes
 * over when the typed number shows that the account is held on the other side: here or elsewhere.
 * getRoutingNumberFieldProps gathers this for the form. Where a takeover is possible, its answer
 * holds flipProps, which callsForFlip checks against each number and getChangeProviderModalTexts
 * turns into words. Provider props, settings and session are read at call time, so an answer kept
 * by a caller can become outdated.
 */
import { EndpointType, TransferMethod } from '@/api/money-movement-values';
import { getState } from '@/core/global';
import { isBillPayAvailable, isTransferNowAvailable } from '@/core/session';
import { isEnabled } from '@/core/settings';
import { isValidRoutingNumber } from '@/ui-kit/format';
import { isBusinessProfile } from '../model/recipient';
import { readProviderProp } from '../state/providerProps';
import { addRecipientL10n } from '../texts/recipientFormTexts';

const { Ach, BillPay, OnUs, Fedwire, IntlWire, TransferNow } = TransferMethod;

/** The bank's own routing numbers. */
export const getOnUsRoutingNumbers = (): string[] =>
  readProviderProp(OnUs, 'attributes.routingNumbers', '').replace(/\s/g, '').split(',').filter(Boolean);

/**
 * The type must be listed in the provider's props; without props the list is empty and the answer
 * is false. BillPay and TransferNow also depend on the session.
 */
export function isEndpointTypeAvailable(method: TransferMethod, type: EndpointType): boolean {
  if (!readProviderProp<EndpointType[]>(method, 'availableEndpointTypes', []).includes(type)) return false;
  if (method === BillPay) return isBillPayAvailable(getState());
  return method !== TransferNow || isTransferNowAvailable(getState());
}

/** The way that takes over when an account turns out to be here, or elsewhere. */
export function getFlipTransferMethod(method: TransferMethod, type: EndpointType): TransferMethod | undefined {
  // Employees have a form of their own, with the account that pays them.
  if (type === EndpointType.Person && isBusinessProfile()) return undefined;
  // Order matters: from OnUs, TransferNow is tried first, and Ach is taken only when TransferNow
  // is not available for the type. A method without an entry has no takeover.
  const others: Partial<Record<TransferMethod, TransferMethod[]>> = {
    [Ach]: [OnUs],
    [TransferNow]: [OnUs],
    [OnUs]: [TransferNow, Ach],
  };
  return others[method]?.find((other) => isEndpointTypeAvailable(other, type));
}

export type ChangeRecipientForm = (to: TransferMethod, values: Record<string, any>) => void;

export interface FlipProps {
  from: TransferMethod;
  to: TransferMethod;
  recipientType: EndpointType;
  changeRecipientForm: ChangeRecipientForm;
  onUsRoutingNumbers: string[];
}

export interface RoutingNumberFieldRules {
  /** The bank is looked up and shown. */
  rtnValidationEnabled: boolean;
  flipProps?: FlipProps;
  /** The only numbers to choose from. */
  items?: string[];
  disabled?: boolean;
}

export function getRoutingNumberFieldProps(
  method: TransferMethod,
  recipientType: EndpointType,
  changeRecipientForm?: ChangeRecipientForm,
): RoutingNumberFieldRules {
  const rtnValidationEnabled = isEnabled('moneyMovement.recipients.rtnValidation.enabled');
  // Wires leave before the bank's own numbers are read, so they get neither a takeover nor a list
  // to choose from.
  if (method === Fedwire || method === IntlWire) return { rtnValidationEnabled };
  const onUsRoutingNumbers = getOnUsRoutingNumbers();
  if (!onUsRoutingNumbers.length) return { rtnValidationEnabled };
  const to = getFlipTransferMethod(method, recipientType);
  if (to && changeRecipientForm) {
    return { rtnValidationEnabled, flipProps: { from: method, to, recipientType, changeRecipientForm, onUsRoutingNumbers } };
  }
  if (method !== OnUs) return { rtnValidationEnabled };
  // Reached when there is no takeover or no callback to perform it. Only the bank's own numbers
  // fit OnUs then: two are offered as a choice, a single one leaves nothing to choose and the
  // field is locked.
  return { rtnValidationEnabled, items: onUsRoutingNumbers, disabled: onUsRoutingNumbers.length === 1 };
}

/** Whether a complete number belongs to the other kind of transfer. */
export const callsForFlip = (routingNumber: string, { to, onUsRoutingNumbers }: FlipProps): boolean =>
  isValidRoutingNumber(routingNumber) && onUsRoutingNumbers.includes(routingNumber) === (to === OnUs);

export function getChangeProviderModalTexts({ from, to, recipientType }: Pick<FlipProps, 'from' | 'to' | 'recipientType'>) {
  const { changeProviderModal: texts } = addRecipientL10n;
  // Holds in both directions. A person's takeover from OnUs to TransferNow still gets the general
  // texts.
  const isBetweenPayeeAndTransfer =
    recipientType === EndpointType.Person && [from, to].includes(Ach) && [from, to].includes(OnUs);
  if (!isBetweenPayeeAndTransfer) return { title: texts.title, text: texts.text };
  return { title: texts.personTitle(to === Ach), text: texts.personText(to === Ach) };
}

/** Names of banks are kept without signs that other systems refuse. */
export const stripFiName = (name: string): string => name.replace(/[^\w\s]/g, '');

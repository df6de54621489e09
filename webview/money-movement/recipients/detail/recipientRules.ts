import type { Recipient } from '@/api/money-movement';
import { EndpointType, TransferMethod } from '@/api/money-movement-values';
import { canEditProvider, isBusinessProfile } from '../../model/recipient';

/** A company pays its employee, whose pay can be split between two accounts. */
export const isDirectDeposit = ({ type, provider }: Recipient): boolean =>
  isBusinessProfile() && provider.transferMethod === TransferMethod.Ach && type === EndpointType.Person;

/** Only bills are paid from an account that is chosen beforehand. */
export const showPreferredAccount = ({ provider }: Recipient): boolean =>
  provider.transferMethod === TransferMethod.BillPay;

/** There is no form for wires abroad. */
export const hasProviderForm = (recipient: Recipient): boolean =>
  canEditProvider(recipient) && recipient.provider.transferMethod !== TransferMethod.IntlWire;

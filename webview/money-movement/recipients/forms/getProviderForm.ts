/*
 * Picks the form component for a transfer method, and for bill pay also by the type of recipient.
 * The choice is a table lookup that throws when it finds nothing, so a caller gets a component or
 * an error, never undefined.
 */
import type { ComponentType } from 'react';
import { EndpointType, TransferMethod } from '@/api/money-movement-values';
import { AchProviderForm } from './AchProviderForm';
import { BillPayPersonForm } from './BillPayPersonForm';
import { FedwireProviderForm } from './FedwireProviderForm';
import { OnUsProviderForm } from './OnUsProviderForm';
import type { ProviderFormProps } from './providerFormProps';
import { TransferNowProviderForm } from './TransferNowProviderForm';

/**
 * Partial, because a method may have no form here; such a method makes getProviderForm throw.
 */
const forms: Partial<Record<TransferMethod, ComponentType<ProviderFormProps>>> = {
  [TransferMethod.Ach]: AchProviderForm,
  [TransferMethod.TransferNow]: TransferNowProviderForm,
  [TransferMethod.OnUs]: OnUsProviderForm,
  [TransferMethod.Fedwire]: FedwireProviderForm,
  [TransferMethod.BillPay]: BillPayPersonForm,
};

/** The form for the details of one way to reach a recipient. Bill-pay companies and wires abroad have their own. */
export function getProviderForm(method: TransferMethod, type: EndpointType): ComponentType<ProviderFormProps> {
  // The bill-pay entry is the form for a person, so a company has to be turned away before the
  // lookup.
  const form = method === TransferMethod.BillPay && type === EndpointType.Company ? undefined : forms[method];
  if (!form) throw new Error('Invalid Transfer Method (COMPANY type BillPay or P2P are not allowed)');
  return form;
}

import { createContext, useContext, useLayoutEffect } from 'react';
import type { TransferFormValues } from '../../../model/transferValues';
import type { TransferHost, TransferHostProps, TransferHostState } from './transferHost';

export interface TransferWizardValue
  extends Omit<TransferHost, 'getState' | 'setProps' | 'setShown'>,
    TransferHostState,
    Pick<TransferHostProps, 'onCreateWireTemplate'> {
  /** The data at this very moment, for what comes between two drawings. */
  getData(): TransferHostState['data'];
}

export const TransferWizardContext = createContext<TransferWizardValue | undefined>(undefined);

/** The wizard around a step: its data, and the ways on. */
export function useTransferWizard(): TransferWizardValue {
  const wizard = useContext(TransferWizardContext);
  if (!wizard) throw new Error('This stands in a transfer wizard only.');
  return wizard;
}

/** Lets the wizard know what stands in the form of a step. */
export function useTypedValues(read: () => Partial<TransferFormValues>): void {
  const { keepTyped } = useTransferWizard();
  useLayoutEffect(() => {
    keepTyped(read);
    return () => keepTyped(undefined);
  });
}

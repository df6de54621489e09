import { createContext, useContext } from 'react';
import type { TransferFormValues } from '../../../model/transferValues';
import type { TransferChange } from '../rules/applyChange';
import type { DerivedTransfer, TransferKnowledge } from '../rules/derive';
import type { ArrivalProgress } from './useArrival';

/** What the fields of the details have in common. */
export interface TransferDetails extends DerivedTransfer {
  values: TransferFormValues;
  known: TransferKnowledge;
  sources: ArrivalProgress;
  destinations: ArrivalProgress;
  services: ArrivalProgress;
  showDescriptionField: boolean;
  apply: (change: TransferChange) => void;
}

export const TransferDetailsContext = createContext<TransferDetails | undefined>(undefined);

export function useTransferDetails(): TransferDetails {
  const details = useContext(TransferDetailsContext);
  if (!details) throw new Error('This stands in the details of a transfer only.');
  return details;
}

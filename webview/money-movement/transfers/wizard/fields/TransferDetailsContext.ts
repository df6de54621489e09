/*
 * Carries what the fields of the details share through a React context: the form's values, what is
 * derived from them, the loaded lists, and `apply`, by which a field hands in a change.
 */
import { createContext, useContext } from 'react';
import type { TransferFormValues } from '../../../model/transferValues';
import type { TransferChange } from '../rules/applyChange';
import type { DerivedTransfer } from '../rules/derive';
import type { TransferLists } from './useTransferLists';

/** What the fields of the details have in common. */
export interface TransferDetails extends DerivedTransfer, TransferLists {
  values: TransferFormValues;
  showDescriptionField: boolean;
  apply: (change: TransferChange) => void;
}

/**
 * Undefined stands for a missing provider, which the hook below turns into an error.
 */
export const TransferDetailsContext = createContext<TransferDetails | undefined>(undefined);

export function useTransferDetails(): TransferDetails {
  const details = useContext(TransferDetailsContext);
  if (!details) throw new Error('This stands in the details of a transfer only.');
  return details;
}

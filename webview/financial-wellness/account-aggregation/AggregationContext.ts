import { createContext, useContext } from 'react';

export interface AggregationContextValue {
  /** Called when accounts were linked. */
  onAccountAdded?(): void;
  /** Leaves the conversation. */
  goBack(): void;
  /** To another institution, as long as nothing was answered for good. */
  chooseAnother?(): void;
}

export const AggregationContext = createContext<AggregationContextValue>({ goBack: () => undefined });

export const useAggregationContext = (): AggregationContextValue => useContext(AggregationContext);

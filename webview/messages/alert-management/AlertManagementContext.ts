import { createContext, useContext } from 'react';

interface AlertManagementValue {
  setSearchTerm(term: string): void;
  /** For an alert that was added: the search may hide it. */
  endSearch(): void;
  /** Another value after each `triggerListRefetch`. */
  refetchList: number;
  triggerListRefetch(): void;
}

const ignore = () => {};

export const AlertManagementContext = createContext<AlertManagementValue>({
  setSearchTerm: ignore,
  endSearch: ignore,
  refetchList: 0,
  triggerListRefetch: ignore,
});

export const useAlertManagement = () => useContext(AlertManagementContext);

import { createContext, useContext } from 'react';

interface AlertManagementValue {
  /** What the customer looks for; it stays when the tab changes. */
  searchTerm: string;
  setSearchTerm(term: string): void;
  /** Another value after each `triggerListRefetch`. */
  refetchList: number;
  triggerListRefetch(): void;
}

const ignore = () => {};

export const AlertManagementContext = createContext<AlertManagementValue>({
  searchTerm: '',
  setSearchTerm: ignore,
  refetchList: 0,
  triggerListRefetch: ignore,
});

export const useAlertManagement = () => useContext(AlertManagementContext);

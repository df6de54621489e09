import { createContext } from 'react';

/** An action in one card loads every list of the page again. */
export const ApprovalsRefetchContext = createContext({ refetch: false, triggerRefetch: () => {} });

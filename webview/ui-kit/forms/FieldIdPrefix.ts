import { createContext } from 'react';

/** Ids are field names; a form that opens above another one with the same fields begins its own with this. */
export const FieldIdPrefix = createContext('');

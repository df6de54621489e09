/*
 * Passes through to React's createContext; the default's type becomes the context's type.
 */
import { createContext } from 'react';

export const createAppContext = <Value>(defaultValue: Value) => createContext(defaultValue);

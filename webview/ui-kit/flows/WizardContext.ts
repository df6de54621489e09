import { createContext } from 'react';

export interface WizardValue<Data = any> {
  done(...args: any[]): void;
  error(...args: any[]): void;
  data?: Data;
  activeId?: string;
}

export const ignore = () => undefined;

export const WizardContext = createContext<WizardValue>({ done: ignore, error: ignore });

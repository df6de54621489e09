import { createContext } from 'react';

export interface WizardValue<Data = any> {
  /** A promise that it gives ends when the step has done its part. */
  done(...args: any[]): unknown;
  error(...args: any[]): void;
  data?: Data;
  activeId?: string;
}

export const ignore = () => undefined;

export const WizardContext = createContext<WizardValue>({ done: ignore, error: ignore });

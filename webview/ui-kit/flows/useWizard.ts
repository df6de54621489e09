import { useContext } from 'react';
import { WizardContext } from './WizardContext';
import type { WizardValue } from './WizardContext';

/** What the nearest `Wizard` shares with its steps. */
export const useWizard = <Data = any>(): WizardValue<Data> => useContext(WizardContext);

/*
 * Hands the alert in question, and whether it is locked, to the fields beneath a provider. It also
 * gives them a function that writes the form values which depend on a choice.
 */
import { createContext, useContext } from 'react';
import type { AlertSetting } from '@/api/alerts';
import { useFormState } from '@/ui-kit/forms/formState';
import { followingChanges } from './alertPropertyRules';

interface AlertPropertiesValue {
  alert: AlertSetting;
  readOnly: boolean;
}

export const AlertPropertiesContext = createContext<AlertPropertiesValue | undefined>(undefined);

export function useAlertProperties(): AlertPropertiesValue {
  const value = useContext(AlertPropertiesContext);
  // The context has no default, so a field drawn outside a provider fails at once instead of
  // working without an alert.
  if (!value) throw new Error('This field belongs into the settings of an alert.');
  return value;
}

/** For fields that decide about others: writes what follows from the customer's choice, and from nothing else. */
export function useFollowingChanges(): (name: string, value: unknown) => void {
  const { values, setFieldValue } = useFormState();
  return (name, value) => {
    // The new value travels separately, because the values at hand may still be those from before
    // the choice.
    for (const [field, next] of Object.entries(followingChanges(name, value, values))) void setFieldValue(field, next);
  };
}

import { getState } from '@/core/global';
import { getActiveProfile } from './selectors';

/** The active profile's attribute: the value of a JSON text, any other text as it is, nothing when empty. */
export function getParsedUserAttribute<Value = any>(name: string): Value | undefined {
  const text = getActiveProfile(getState())?.userAttributes?.[name];
  if (!text) return undefined;
  try {
    return JSON.parse(text) as Value;
  } catch {
    return text as Value;
  }
}

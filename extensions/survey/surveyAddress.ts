import { getSetting, getState } from '../host-contract';
import { getActiveProfile } from '../shared/pageState';

interface Session {
  profiles?: { attributes?: Record<string, string>; userAttributes?: Record<string, string> }[];
}

/** Ties the answers to the customer. */
function customerNumber(): string {
  const active = getActiveProfile();
  if (!active) return '';
  const [first] = (getState().session as Session | undefined)?.profiles ?? [];
  return first?.attributes?.CustomerHostId ?? first?.userAttributes?.CustomerHostId ?? active.loginId ?? '';
}

/** The survey with the customer's number; nothing where the bank has none. */
export function surveyAddress(): string | undefined {
  const address = getSetting('ext.survey.url');
  if (!address) return undefined;
  const url = new URL(address, location.href);
  url.searchParams.append('cisNumber', customerNumber());
  url.searchParams.append('view', '1');
  return url.href;
}

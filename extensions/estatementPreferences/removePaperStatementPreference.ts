/*
 * Takes the choice PAPER out of the STATEMENT entry when the preferences are fetched. The answer,
 * that entry and its accounts are copied, not changed in place; the other entries are passed on as
 * they are.
 */
import type { AxiosResponse } from 'axios';

interface PreferenceEntry {
  electronicDocumentType: string;
  accounts?: { availablePreferences?: string[] }[];
}

const withoutPaper = (entry: PreferenceEntry): PreferenceEntry => ({
  ...entry,
  accounts: entry.accounts?.map(({ availablePreferences: choices, ...account }) => ({
    ...account,
    availablePreferences: choices?.filter((choice) => choice !== 'PAPER'),
  })),
});

/** Statements can be had electronically, alone or beside those on paper; never on paper alone. */
export function removePaperStatementPreference(answer: AxiosResponse): AxiosResponse {
  const { method, url } = answer.config;
  // Compares the end of the address, so any host or prefix fits, but an address with a query
  // string behind the path does not.
  if (method !== 'get' || !url?.endsWith('/v4/edocs/preferences')) return answer;
  const entries = (answer.data ?? []) as PreferenceEntry[];
  const statements = entries.find((entry) => entry.electronicDocumentType === 'STATEMENT');
  return { ...answer, data: entries.map((entry) => (entry === statements ? withoutPaper(entry) : entry)) };
}

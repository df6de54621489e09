/*
 * Checks which answers the filter changes and that it copes with missing data.
 */
import type { AxiosResponse } from 'axios';
import { expect, it } from 'vitest';
import { removePaperStatementPreference } from './removePaperStatementPreference';

const ALL = ['ELECTRONIC', 'PAPER', 'BOTH'];
const entry = (electronicDocumentType: string, ...choices: (string[] | undefined)[]) => ({
  electronicDocumentType,
  accounts: choices.map((availablePreferences, userAccountId) => ({ userAccountId, availablePreferences })),
});
/**
 * NOTICE shows that other documents keep PAPER; the second STATEMENT account has no choices and
 * TAX no accounts, and neither may throw.
 */
const data = [entry('NOTICE', ALL), entry('STATEMENT', ALL, undefined), { electronicDocumentType: 'TAX' }];

// A full address and a bare path both match, an answer without data becomes an empty list, and a
// PUT or another path passes unchanged.
it.each([
  ['get', 'https://bank/veltorest/v4/edocs/preferences', data, [data[0], entry('STATEMENT', ['ELECTRONIC', 'BOTH'], undefined), data[2]]],
  ['get', '/v4/edocs/preferences', undefined, []],
  ['put', '/v4/edocs/preferences', data, data],
  ['get', '/v4/edocs', data, data],
])('%s %s', (method, url, before, after) => {
  const answer = { data: before, config: { method, url } } as AxiosResponse;
  expect(removePaperStatementPreference(answer).data).toEqual(after);
});

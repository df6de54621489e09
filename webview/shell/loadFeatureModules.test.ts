/*
 * Loads the modules that are fetched ahead, with the text lookup replaced by a recording stub, and
 * fails if loading alone calls it.
 */
import { expect, it, vi } from 'vitest';
import { lookUp } from '@/core/l10n/translator';

vi.mock('@/core/l10n/translator', async (original) => ({ ...(await original<object>()), lookUp: vi.fn(() => '') }));

it('what is fetched ahead reads no text as it loads: the texts may come later', async () => {
  await Promise.all([import('./featureModules'), import('./BrowserLayout'), import('@/accounts/AccountsDashboard')]);
  expect(vi.mocked(lookUp).mock.calls).toEqual([]);
});

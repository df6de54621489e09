/*
 * Checks that a save made here keeps what another device has changed since this page was read.
 * Each entry of the table is one case: `shown` brings the page up, `elsewhere` is written through
 * the bank, `here` edits on this page and `send` names the button. The order matters: were the
 * foreign write to come before `shown`, the page could read it while loading, and the case would
 * prove nothing.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { useBrowser } from './support/browser';

const open = useBrowser();

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

interface Change {
  at: string;
  /** What has to stand there before the other device acts. */
  shown: (page: Page) => Promise<unknown>;
  /**
   * With `method`, the request by which this page saves. The write from elsewhere goes to the same
   * path unless `elsewhere.path` names another.
   */
  path: string;
  method: 'POST' | 'PUT';
  elsewhere: { path?: string; body: object };
  /**
   * Matched as a part of the body sent: fields that are not listed may hold anything.
   */
  kept: object;
  here: (page: Page) => Promise<unknown>;
  send: string;
}

const changes: Record<string, Change> = {
  'a name': {
    at: '#profile',
    shown: (page) => page.getByRole('button', { name: 'Change name' }).waitFor(),
    method: 'POST',
    path: '/v3/users/current/profiles/0/names',
    elsewhere: { body: { firstName: 'Maya', middleName: '', lastName: 'Okafor' } },
    kept: { lastName: 'Okafor', middleName: 'Q' },
    here: async (page) => {
      await press(page, 'Change name');
      await page.getByLabel('Middle name').fill('Q');
    },
    send: 'Save',
  },
  'a goal': {
    at: '#financial-wellness/dashboard/goals/1',
    shown: (page) => page.getByRole('button', { name: 'Edit goal' }).waitFor(),
    method: 'PUT',
    path: '/v3/goals/1',
    elsewhere: {
      body: {
        type: 'OTHER',
        name: 'Iceland',
        targetAmount: 4321,
        startDate: '2026-01-01',
        targetDate: '2040-01-01',
        accounts: [{ id: 1003, percentage: 100 }],
      },
    },
    kept: { targetAmount: 4321, name: 'Iceland by bicycle' },
    here: async (page) => {
      await press(page, 'Edit goal');
      await page.getByRole('textbox', { name: 'Name' }).fill('Iceland by bicycle');
    },
    send: 'Save goal',
  },
  'an alert that was switched off': {
    at: '#alert-management',
    // A click waits for its button, so this press serves as the wait, too.
    shown: (page) => press(page, 'Accounts'),
    method: 'PUT',
    path: '/v4/alerts/501',
    elsewhere: { path: '/v4/alerts/501/disable', body: {} },
    kept: { enabled: false },
    here: async (page) => {
      await page.locator('.alert-item', { hasText: 'Balance update' }).getByRole('button', { name: 'Details' }).click();
      await press(page, 'Edit');
      await page.getByRole('checkbox', { name: 'Notifications' }).check();
    },
    send: 'Save',
  },
};

test.each(Object.entries(changes))('what another device has changed stays: %s', async (_name, change) => {
  const { at, shown, method, path, elsewhere, kept, here, send } = change;
  const { page, bank } = await open({ as: 'customer', at, device: 'desktop' });
  await shown(page);
  await bank.writeElsewhere(method, elsewhere.path ?? path, elsewhere.body);
  // Counted after the foreign write, so that `before + 1` can only be the save from here, whether
  // or not the bank lists that write as well.
  const before = (await bank.requests(method, path)).length;
  await here(page);
  await press(page, send);
  await expect.poll(async () => (await bank.requests(method, path)).length).toBe(before + 1);
  expect((await bank.requests(method, path)).at(-1)?.body).toMatchObject(kept);
});

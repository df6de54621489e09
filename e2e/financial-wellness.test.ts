import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();

const dashboard = '#financial-wellness/dashboard';
const noon = '2024-05-17T12:00:00-04:00';

/** Bank and browser stand at the same moment. */
async function openInMay(options: Parameters<typeof open>[0]) {
  const visit = await open({ device: 'desktop', ...options, at: '/_control/session', before: (bank) => bank.setClock(noon) });
  await visit.page.clock.setFixedTime(noon);
  await visit.page.goto(`/${options?.at ?? dashboard}`);
  return visit;
}

const fillSavingsGoal = async (page: Page) => {
  await page.getByRole('button', { name: 'New goal' }).first().click();
  await page.getByRole('button', { name: 'Get started' }).click();
  await page.getByRole('textbox', { name: 'Name' }).fill('New car');
  await page.getByLabel('Amount you need').fill('12000');
  await page.getByRole('textbox', { name: 'Start date' }).fill('01/01/2026');
  await page.getByRole('textbox', { name: 'Target date' }).fill('01/01/2028');
  await page.getByLabel(/^Everyday/).check();
};

test('a retirement goal is reached on a birthday, opens, and never comes back after it was deleted', async () => {
  const { page, bank } = await openInMay({ as: 'customer' });
  await page.getByRole('button', { name: 'New goal' }).click();
  await page.getByRole('button', { name: 'Get started' }).click();
  await page.getByRole('textbox', { name: 'Name' }).fill('Lost by the next choice');
  await page.getByLabel('Retirement').check();
  await page.getByRole('button', { name: 'Save goal' }).click();
  await page.getByText('Enter a name.').waitFor();
  await page.getByText('Choose at least one account.').waitFor();

  await page.getByRole('textbox', { name: 'Name' }).fill('A boat');
  await page.getByLabel('Amount you need').fill('250000');
  await page.getByRole('textbox', { name: 'Date of birth' }).fill('06/15/1970');
  await page.getByLabel('Age at retirement').fill('65');
  await page.getByRole('textbox', { name: 'Start date' }).fill('05/17/2024');
  await page.getByLabel(/^Rainy Day/).check();
  await page.getByRole('button', { name: 'Save goal' }).click();
  await page.getByText('How far you’ve come').waitFor();
  expect(await page.getByRole('dialog').count()).toBe(0);
  const [request] = await bank.requests('POST', '/v3/goals');
  expect(request?.body).toMatchObject({
    type: 'RETIREMENT',
    targetDate: '2035-06-15',
    retirementAge: 65,
    rateOfReturn: 0,
    startAmount: 0,
    accounts: [{ id: 1003, percentage: 100 }],
  });

  await page.getByRole('button', { name: 'Delete goal' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await page.getByText('Your goal is deleted.').waitFor();
  await page.getByRole('heading', { name: 'All your goals' }).waitFor();
  await page.goBack();
  await page.getByRole('heading', { name: 'Accounts and goals' }).waitFor();
  expect(await page.getByText('A boat').count()).toBe(0);
});

test('who has goals alone begins with them, and an account left out there no longer counts', async () => {
  const { page, bank } = await open({ as: 'questions', at: dashboard });
  await page.waitForURL(/dashboard\/goals$/);
  await page.getByText('$19,000.64').waitFor();
  await page.getByRole('button', { name: 'Accounts that count' }).click();
  await page.getByRole('switch', { name: 'Rainy Day' }).click();
  await page.getByText('This account no longer counts.').waitFor();
  expect((await bank.requests('PUT', '/v4/accounts/1003/preferences'))[0]?.body).toEqual({ showPlanning: false });
  await expect.poll(() => page.getByText('$19,000.64').count()).toBe(0);
});

badDay(open, 'a new goal', { at: `${dashboard}/goals`, fill: fillSavingsGoal, send: 'Save goal', done: 'How far you’ve come' });
badDay(open, 'a changed goal', {
  at: `${dashboard}/goals/1`,
  fill: async (page) => {
    await page.getByRole('button', { name: 'Change goal' }).click();
    await page.getByRole('textbox', { name: 'Name' }).fill('Iceland by bicycle');
  },
  send: 'Save goal',
  done: (page) => page.getByRole('heading', { name: 'Iceland by bicycle' }),
});
badDay(open, 'a deleted goal', {
  at: `${dashboard}/goals/1`,
  fill: (page) => page.getByRole('button', { name: 'Delete goal' }).click(),
  send: 'Delete',
  done: 'Your goal is deleted.',
});
badDay(open, 'an account left out', {
  at: `${dashboard}/goals`,
  fill: (page) => page.getByRole('button', { name: 'Accounts that count' }).click(),
  send: (page) => page.getByRole('switch', { name: 'Everyday' }),
  // After a lost answer the switch shows what the bank has stored, and the next press takes it back.
  done: (page) => page.getByText(/^This account (no longer )?counts/),
});

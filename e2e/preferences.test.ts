import { expect, test } from 'vitest';
import { useBrowser } from './support/browser';

const open = useBrowser();

test('an account once hidden comes back to the overview, without a reload', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#preferences' });
  await page.getByRole('button', { name: 'Checking' }).click();
  await page.getByRole('button', { name: /Student Checking/ }).click();
  const shown = page.getByLabel('Show with your accounts');
  expect(await shown.isChecked()).toBe(false);

  await bank.answerNext({ method: 'PUT', path: '/v4/accounts/1015/preferences', status: 400, body: { message: 'Not today.' } });
  const press = async () => {
    await shown.click();
    await page.getByRole('dialog', { name: 'Show this account?' }).getByRole('button', { name: 'Yes' }).click();
  };
  await press();
  await page.getByText('Not today.').waitFor();
  expect(await shown.isChecked()).toBe(false);

  await press();
  await page.getByText('Your choice is saved.').waitFor();
  expect(await shown.isChecked()).toBe(true);
  expect((await bank.requests('PUT', '/v4/accounts/1015/preferences')).at(-1)?.body).toEqual({
    showBanking: true,
    showPlanning: true,
    showAccountSnapshot: true,
    showTransactionsSnapshot: false,
  });
  await page.evaluate(() => (window.location.hash = 'accounts/overview'));
  await page.getByRole('link', { name: /Student Checking/ }).waitFor();
});

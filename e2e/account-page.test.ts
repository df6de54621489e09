import { expect, test } from 'vitest';
import { useBrowser } from './support/browser';

const open = useBrowser();

const account = { as: 'customer', at: '#accounts/1001' } as const;
const detail = /^\/v4\/accounts\/1001\/transactions\/\d+$/;

test('the full account number hides again, also when its answer comes after hiding', async () => {
  const { page, bank } = await open({
    ...account,
    before: (control) => control.answerNext({ method: 'GET', path: '/v4/accounts/1001/unmasked-number', delay: 700 }),
  });
  await page.getByRole('button', { name: 'Show the full account number' }).click();
  await page.getByRole('button', { name: 'Hide the full account number' }).click();
  await page.waitForTimeout(1000);
  expect(await page.getByText('4417820093154821').count()).toBe(0);

  await page.getByRole('button', { name: 'Show the full account number' }).click();
  await page.getByText('4417820093154821').waitFor();
  expect(await bank.requests('GET', '/v4/accounts/1001/unmasked-number')).toHaveLength(2);
});

test('a new nickname shows everywhere, and a refused one stays typed', async () => {
  const { page, bank } = await open({ ...account, at: '#accounts/1001/manage' });
  await page.getByRole('button', { name: 'Change', exact: true }).click();
  await bank.answerNext({ method: 'PUT', path: '/v4/accounts/1001', status: 500, body: { message: 'Out of order' } });
  const nickname = page.getByRole('textbox', { name: 'Nickname' });
  await nickname.fill('Daily life');
  await nickname.press('Enter');
  await page.getByText('Your changes could not be saved.').waitFor();
  expect(await nickname.inputValue()).toBe('Daily life');
  await nickname.press('Enter');
  await page.getByRole('heading', { name: 'Daily life' }).waitFor();
  await page.getByRole('button', { name: 'Done' }).click();
  await page.getByText('Your changes are saved.').waitFor({ state: 'hidden' });
  await page.getByRole('button', { name: 'Accounts' }).click();
  await page.getByText('Daily life').waitFor();
});

test('a split leaves the rest to the first part, and the parts always add up', async () => {
  const { page, bank } = await open(account);
  await page.getByRole('button', { name: /ATM withdrawal/ }).first().click();
  const drawer = page.getByRole('dialog');
  await drawer.getByRole('button', { name: 'Split' }).click();
  const amount = drawer.getByLabel('Amount');
  await amount.fill('2000');
  await amount.press('Tab');
  await drawer.getByText('$40.00').waitFor();
  await amount.fill('12000');
  await amount.press('Tab');
  await drawer.getByText('$0.01').waitFor();
  expect(await amount.inputValue()).toBe('$59.99');

  await drawer.getByRole('button', { name: 'Save' }).click();
  await drawer.getByText('Choose a category').waitFor();
  expect(await bank.requests('PUT', detail)).toEqual([]);
});

test('a new name is offered to similar transactions, and shows in the list at once', async () => {
  const { page, bank } = await open({ ...account, device: 'desktop' });
  await page.getByRole('button', { name: /Tidewater Coffee/ }).nth(2).press('Enter');
  const drawer = page.getByRole('dialog').first();
  const name = drawer.getByLabel('Name');
  await name.fill('Coffee with Ida');
  await name.press('Enter');
  const offer = page.getByRole('dialog', { name: 'Similar transactions' });
  await offer.getByText(/We found \d+ similar transactions/).waitFor();
  await offer.getByRole('button', { name: 'No, thanks' }).click();
  await page.getByRole('button', { name: /Coffee with Ida/ }).waitFor();
  expect(await page.getByRole('dialog').count()).toBe(0);
  const [sent] = await bank.requests('PUT', detail);
  expect(sent!.body).toMatchObject({ name: 'Coffee with Ida', type: 'DEBIT' });
  expect(sent!.body).not.toHaveProperty('originationDetails');
});

test('hiding an account asks first, and a refusal leaves it as it was', async () => {
  const { page, bank } = await open({ ...account, at: '#accounts/1001/manage' });
  const shown = page.getByRole('switch', { name: 'Show this account' }).or(page.getByRole('checkbox', { name: 'Show this account' }));
  await bank.answerNext({ method: 'PUT', path: '/v4/accounts/1001', status: 400, body: { message: 'Not today' } });
  await shown.press('Space');
  await page.getByRole('button', { name: 'Yes, go ahead' }).click();
  await page.getByText('Not today').waitFor();
  expect(await shown.isChecked()).toBe(true);
  await shown.press('Space');
  await page.getByRole('button', { name: 'Yes, go ahead' }).click();
  await page.getByText('Your changes are saved.').waitFor();
  expect(await shown.isChecked()).toBe(false);
});

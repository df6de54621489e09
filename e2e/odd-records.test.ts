import { expect, test } from 'vitest';
import { useBrowser } from './support/browser';

const open = useBrowser();

/** What has a number keeps nothing else, where it stands first in a list. */
const strip = (value: any): any => {
  if (Array.isArray(value)) return value.map((entry, place) => (place === 0 && entry?.id ? { id: entry.id } : strip(entry)));
  if (typeof value !== 'object' || !value) return value;
  return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, strip(inner)]));
};

test.each([
  ['customer', 'alerts', '/v3/messages', 'Deposit to Everyday'],
  ['customer', 'messages', '/v4/messages/secure', 'Documents for my loan'],
  ['customer', 'alert-management', '/v4/alerts', 'Transactions'],
  ['customer', 'profile', '/v3/users/current/profiles', 'P.O. Box 1142'],
  ['customer', 'accounts/overview', '/v4/accounts', 'Rainy Day'],
  ['customer', 'accounts/1001', '/v4/accounts/1001/transactions', 'Beacon Street Parking'],
  ['customer', 'financial-wellness/dashboard/goals', '/v3/goals', 'Emergency fund'],
  ['business', 'approvals/payments-transfers', '/v4/approvals', 'Travel expenses'],
  ['business', 'user-management', '/v4/usermgmt/users', 'Marta Irena Kowalczyk'],
])('%s, %s: a record without anything in it takes no other away', async (as, at, path, other) => {
  const { page } = await open({ as, profile: as === 'business' ? 1 : 0, at: '/_control/session' });
  let isStripped = false;
  await page.route(new RegExp(`/veltorest${path}(\\?|$)`), async (route) => {
    const response = await route.fetch();
    const whole = await response.json();
    const json = strip(whole);
    isStripped ||= JSON.stringify(json) !== JSON.stringify(whole);
    await route.fulfill({ response, json });
  });
  await page.goto(`/#${at}`);
  await page.locator('#main').getByText(other).first().waitFor();
  expect(isStripped).toBe(true);
});

test('a list that can’t be drawn leaves the rest of its page', async () => {
  const { page } = await open({ as: 'customer', at: '/_control/session', expectErrors: [/React error #31/] });
  await page.route('**/veltorest/v3/messages?*', async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    json.results[0].subject = { odd: true };
    await route.fulfill({ response, json });
  });
  await page.goto('/#alerts');
  await page.getByText('Something went wrong').waitFor();
  await page.getByRole('textbox', { name: 'Search alerts' }).waitFor();
});

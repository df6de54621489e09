/*
 * Spoils a single record in the bank's real answers and checks that the others on the page are
 * still drawn. Each answer is fetched, changed on its way to the browser by a walk through its
 * lists, and handed on. Two changes are tried on each page: one empties the record, the other
 * gives it kinds the application doesn't know. A last test makes one list impossible to draw and
 * expects the rest of the page to stand.
 */
import { expect, test } from 'vitest';
import { useBrowser } from './support/browser';

const open = useBrowser();

type Change = (record: any) => any;

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** Changes what stands first in each list; a list of one has nothing that could be taken away. */
const inLists = (change: Change, value: any): any => {
  // A changed record is not walked any further, while the other entries are, so lists inside them
  // lose their first record too. For [a, b, c] the result is a changed, with b and c searched for
  // lists of their own.
  if (Array.isArray(value)) {
    return value.map((entry, place) => (place || value.length === 1 || !isRecord(entry) ? inLists(change, entry) : change(entry)));
  }
  return isRecord(value) ? Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, inLists(change, inner)])) : value;
};

/** Many servers write null for what they don't have. */
const withoutAnything: Change = (record) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, name === 'id' ? value : null]));

/** Kinds, states and ways are written in capitals. */
const ofNewKind: Change = (value) => {
  // At least three characters are needed, the first two of them capitals. 'SEEN' and 'SELECT_MFA'
  // become 'BRAND_NEW', while 'Rent', 'ID' and '2026-03-05' stay as they are.
  if (typeof value === 'string') return /^[A-Z]{2}[A-Z_]+$/.test(value) ? 'BRAND_NEW' : value;
  if (Array.isArray(value)) return value.map(ofNewKind);
  return isRecord(value) ? Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, ofNewKind(inner)])) : value;
};

// The last column is a text from a record that is not the spoiled one, so it must still appear.
test.each([
  ['customer', 'alerts', '/v3/messages', 'Deposit to Everyday'],
  ['customer', 'messages', '/v4/messages/secure', 'Documents for my loan'],
  ['customer', 'alert-management', '/v4/alerts', 'Transactions'],
  ['customer', 'profile', '/v3/users/current/profiles', 'P.O. Box 1142'],
  ['customer', 'accounts/overview', '/v4/accounts', 'Rainy Day'],
  ['customer', 'accounts/1001', '/v4/accounts/1001/transactions', 'Beacon Street Parking'],
  ['customer', 'accounts/1001/documents', '/v4/edocs/accounts/1001/links', '08/31/'],
  ['customer', 'financial-wellness/dashboard/goals', '/v3/goals', 'Emergency fund'],
  ['customer', 'money-movement/payees', '/v3/mm/endpoints', 'Jonas Weber'],
  ['customer', 'money-movement/payees', '/v3/mm/endpoints/groups', 'Jonas Weber'],
  ['customer', 'money-movement/ebills', '/v3/mm/ebills', 'Harborlight Internet'],
  ['customer', 'money-movement/multiple', '/v3/mm/worksheets/default', 'City Library'],
  ['business', 'money-movement/multiple', '/v4/mm/worksheets/templates', 'Coastal Timber'],
  ['customer', 'money-movement/transfers', '/v4/mm/transfers', 'Northern Grid'],
  ['customer', 'money-movement/history', '/v4/mm/transfers', 'Northern Grid'],
  ['business', 'approvals/payments-transfers', '/v4/approvals', 'Travel expenses'],
  ['business', 'user-management', '/v4/usermgmt/users', 'Marta Irena Kowalczyk'],
])('%s, %s: an odd record in %s takes no other away', async (as, at, path, other) => {
  const { page } = await open({ as, profile: as === 'business' ? 1 : 0, at: '/_control/session' });
  // Remembers across both rounds whether an answer really differed. A path that is no longer asked
  // for, or a list with one entry, would otherwise let the test pass without trying anything.
  let isChanged = false;
  for (const change of [withoutAnything, ofNewKind]) {
    // The end of the pattern keeps '/v4/accounts' from catching '/v4/accounts/1001/transactions'
    // as well.
    await page.route(new RegExp(`/veltorest${path}(\\?|$)`), async (route) => {
      const response = await route.fetch();
      const whole = await response.json();
      const json = inLists(change, whole);
      isChanged ||= JSON.stringify(json) !== JSON.stringify(whole);
      await route.fulfill({ response, json });
    });
    // The name of the change goes into the query so that the second round is a new address and
    // loads the application afresh. A different hash alone would keep the page and its data.
    await page.goto(`/?${change.name}#${at}`);
    await page.locator('#main').getByText(other).first().waitFor();
    await page.unrouteAll();
  }
  expect(isChanged).toBe(true);
});

test('a list that can’t be drawn leaves the rest of its page', async () => {
  const { page } = await open({ as: 'customer', at: '/_control/session', expectErrors: [/React error #31/] });
  await page.route('**/veltorest/v3/messages?*', async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    // React can't draw a plain object as text and throws error 31, which is why that one is
    // expected here.
    json.results[0].subject = { odd: true };
    await route.fulfill({ response, json });
  });
  await page.goto('/#alerts');
  await page.getByText('Something went wrong').waitFor();
  // The search box stands outside the list that failed, so it shows that the damage ended there.
  await page.getByRole('textbox', { name: 'Search alerts' }).waitFor();
});

/*
 * Drives the pages for managing the users of a business in a browser, from adding and renaming to
 * locking, deleting and approving. Small helpers fill the forms and walk through the steps, and
 * the badDay scenarios and the single tests share them. The tests act through roles and labels,
 * then compare the page with what bank.requests reports; two of them slip in a colleague's change
 * with bank.writeElsewhere while a confirmation is open. Each test calls open for itself with the
 * same profile and device, so only the address differs. Helpers rely on order: the last step of
 * the form is reached by pressing Next step by step.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();

const harborAndPine = { as: 'business', profile: 1, device: 'desktop' } as const;

const next = (page: Page) => page.getByRole('button', { name: 'Next', exact: true }).click();

/** Leaves the rights as they are, and stops at the last step. */
async function passRights(page: Page): Promise<void> {
  // Each text belongs to the step that the click leads to, so waiting for it proves that the step
  // has changed. Without the wait, the next click could land on a step that is still on its way
  // out. The caller must stand on the step just before the first of these texts.
  for (const text of ['may do with each account', 'which services this user may use', 'what this user may approve']) {
    await next(page);
    await page.getByText(text).waitFor();
  }
}

/** Corrects the first name and goes on to the last step. */
async function rename(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await page.getByRole('textbox', { name: 'First name' }).fill('Maria');
  await next(page);
  // Waits for the radio but leaves the choice as it is, unlike the scenario for a new user, which
  // checks it. That is what lets a test compare the rights before and after.
  await page.getByRole('radio', { name: /Only what I choose/ }).waitFor();
  await passRights(page);
}

badDay(open, 'changing a user', {
  ...harborAndPine,
  at: '#user-management/2',
  fill: rename,
  send: 'Save',
  done: 'Someone has to approve this first. Then it takes effect.',
  movesMoney: true,
});

badDay(open, 'locking a user', {
  ...harborAndPine,
  at: '#user-management/1',
  fill: (page) => page.getByRole('button', { name: 'Sign-in and security' }).click(),
  send: 'Lock user',
  done: 'The user is locked.',
  movesMoney: true,
});

const fillIn = (page: Page, name: string, text: string) => page.getByRole('textbox', { name, exact: true }).fill(text);

const startUser = async (page: Page) => {
  await page.getByRole('button', { name: 'Add or copy a user' }).click();
  await page.getByRole('radio', { name: 'With an empty form' }).check();
  await page.getByRole('button', { name: 'Continue' }).click();
  await fillIn(page, 'First name', 'Siobhan');
  await fillIn(page, 'Last name', 'O’Brien');
};

/** All but the user name. */
const describeUser = async (page: Page) => {
  // An input of type password has no ARIA role, so fillIn, which looks for a textbox, would not
  // find one. The name attribute also tells the two fields apart.
  await page.locator('input[name=password]').fill('Joinery#2026');
  await page.locator('input[name=confirmPassword]').fill('Joinery#2026');
  await fillIn(page, 'Street address', '31 Commercial Wharf');
  await fillIn(page, 'City', 'Portland');
  await page.getByRole('combobox', { name: 'State' }).fill('Maine');
  await page.getByRole('option', { name: 'Maine' }).click();
  await fillIn(page, 'ZIP code', '04101');
  await fillIn(page, 'Email', 'siobhan@example.com');
  await fillIn(page, 'Work phone', '2075550173');
};

badDay(open, 'a new user', {
  ...harborAndPine,
  at: '#user-management',
  fill: async (page) => {
    await startUser(page);
    await describeUser(page);
    await fillIn(page, 'User name', 'siobhan.ob');
    await next(page);
    await page.getByRole('radio', { name: /Only what I choose/ }).check();
    await passRights(page);
  },
  send: 'Save',
  done: 'Someone has to approve this first. Then it takes effect.',
  movesMoney: true,
});

/**
 * Drops empty strings and undefined members at every depth, so that a field sent as '' equals one
 * the record lacks. null, false and 0 stay, so a right that is switched off still counts. For
 * example, { a: '', b: { c: '', d: 0 } } becomes { b: { d: 0 } }, and { b: { c: '' } } becomes {
 * b: {} }. Array elements are never removed, which keeps their positions.
 */
const withoutEmpty = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(withoutEmpty);
  // typeof null is 'object' too, so without the second check Object.entries would throw on it.
  if (typeof value !== 'object' || value === null) return value;
  const filled = Object.entries(value).filter(([, member]) => member !== '' && member !== undefined);
  return Object.fromEntries(filled.map(([name, member]) => [name, withoutEmpty(member)]));
};

test('correcting a name neither gives nor takes a right', async () => {
  const { page, bank } = await open({ ...harborAndPine, at: '#user-management/2' });
  const answer = await page.waitForResponse(/\/usermgmt\/users\/2$/);
  const { lastChanged: _last, ...record } = await answer.json();
  await rename(page);
  // Held without managing users: what is kept shows.
  expect(await page.getByRole('switch', { name: 'Changes to users' }).isChecked()).toBe(true);
  await page.getByRole('button', { name: 'Save', exact: true }).click();
  await page.getByText('Someone has to approve this first. Then it takes effect.').waitFor();
  const [sent] = await bank.requests('PUT', '/v4/usermgmt/users/2');
  // The baseline is the record as the page itself loaded it, without lastChanged. A right that was
  // added, lost or flipped on the way through the steps would fail here.
  expect(withoutEmpty(sent!.body)).toEqual(withoutEmpty({ ...record, firstName: 'Maria' }));
});

test('a user is gone once the deletion is approved', async () => {
  const { page, bank } = await open({ ...harborAndPine, at: '#user-management' });
  await page.getByRole('link', { name: /Marta Irena Kowalczyk/ }).click();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await page.getByText('Someone has to approve this first. Then the user is deleted.').waitFor();
  // The dialog has a Delete button of its own, so it must be gone before the loop looks for the
  // one on the page.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  for (const name of ['Edit', 'Delete']) {
    await expect.poll(() => page.getByRole('button', { name, exact: true }).isDisabled()).toBe(true);
  }
  await page.getByRole('button', { name: 'View the change' }).click();
  await page.getByRole('button', { name: 'Approve', exact: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Approve' }).click();
  // Another user's link shows that the list has been drawn. Counting earlier could find 0 on an
  // empty page and prove nothing.
  await page.getByRole('link', { name: /Priya Raman/ }).waitFor();
  expect(await page.getByText('Marta Irena Kowalczyk').count()).toBe(0);
  const [approved] = await bank.requests('PUT', /\/usermgmt\/approvals\/\d+\/approve$/);
  expect(approved!.body).toEqual({ version: 3 });
});

test('a locked user is told why at the next sign-in', async () => {
  const { page } = await open({ ...harborAndPine, at: '#user-management/1' });
  await page.getByRole('button', { name: 'Sign-in and security' }).click();
  await page.getByRole('button', { name: 'Lock user' }).click();
  await page.getByText('The user is locked.').waitFor();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByLabel('User name').fill('code');
  await page.getByLabel('Password').fill('demo');
  await page.getByLabel('Password').press('Enter');
  await page.getByText('Your company has locked this user name.').waitFor();
});

test('rights that were changed while they wait are shown again before they are approved', async () => {
  const { page, bank } = await open({ ...harborAndPine, at: '#user-management/approvals/50' });
  await page.getByRole('button', { name: 'Approve', exact: true }).click();
  const user = await (await page.request.get('/veltorest/v4/usermgmt/approvals/50')).json();
  // The change is read and written back whole, with one member replaced, while the confirmation is
  // still open. The first approval must then be turned down, because it was asked for with other
  // rights on the screen.
  await bank.writeElsewhere('PUT', '/v4/usermgmt/approvals/50/save', { ...user, fullyEntitled: true });
  const approve = page.getByRole('dialog').getByRole('button', { name: 'Approve' });
  await approve.click();
  await page.getByText('This has changed since you opened it').waitFor();
  await page.getByText('Full access').waitFor();
  await page.getByRole('button', { name: 'Approve', exact: true }).click();
  await approve.click();
  await page.getByRole('link', { name: /Jonah Whitfield/ }).waitFor();
});

test('a change that a colleague has decided on meanwhile can’t be approved any more', async () => {
  const { page, bank } = await open({ ...harborAndPine, at: '#user-management/approvals/50' });
  await page.getByRole('button', { name: 'Approve', exact: true }).click();
  // Reads the version as it stands now, so that the colleague's rejection does not go out with an
  // old one.
  const { pending } = await (await page.request.get('/veltorest/v4/usermgmt/approvals/50')).json();
  await bank.writeElsewhere('PUT', '/v4/usermgmt/approvals/50/reject', { version: pending.version, reason: 'Not needed' });
  await page.getByRole('dialog').getByRole('button', { name: 'Approve' }).click();
  await page.getByText('Someone has already decided on this change.').waitFor();
  await expect.poll(() => page.getByRole('button', { name: 'Approve' }).count()).toBe(0);
});

test('a new password shows character by character', async () => {
  const { page } = await open({ ...harborAndPine, at: '#user-management/1' });
  await page.getByRole('button', { name: 'Sign-in and security' }).click();
  await page.getByRole('button', { name: 'Reset password' }).click();
  await page.getByText('a:b_c_d&e', { exact: true }).waitFor();
});

test('a new user name that is half typed is not lost to the Escape key', async () => {
  const { page } = await open({ ...harborAndPine, at: '#user-management/1' });
  await page.getByRole('button', { name: 'Sign-in and security' }).click();
  await page.getByRole('button', { name: 'Change user name' }).click();
  await fillIn(page, 'New user name', 'priya.r');
  // Escape on a half-filled form brings up a question, and Stay here returns to the form. The new
  // name is not typed again in its first field, only confirmed in the second, so the save depends
  // on the first entry having survived.
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Stay here' }).click();
  await page.locator('.current-password-field input').fill('demo');
  await page.locator('.confirm-new-username-field input').fill('priya.r');
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByText('The user name is changed.').waitFor();
});

test('a new user with a limit of its own', async () => {
  const { page, bank } = await open({ ...harborAndPine, at: '#accounts/overview' });
  // Changing the hash moves on without a reload and adds a history entry, so goBack further down
  // has the overview to return to.
  await page.evaluate(() => void (location.hash = '#user-management'));
  await startUser(page);
  await fillIn(page, 'User name', 'business');
  // The browser's back button would take the whole form, and so would the cross.
  const form = page.getByRole('dialog', { name: 'Add a user' });
  // Both ways out are functions, so the second one is tried only after the first question has been
  // answered. What startUser typed must survive both, since it is not run again.
  for (const leave of [() => page.goBack(), () => form.getByRole('button', { name: 'Close' }).click()]) {
    await leave();
    await page.getByRole('button', { name: 'Stay here' }).click();
  }
  await describeUser(page);
  await page.getByText('Someone already uses this user name.').waitFor();
  await fillIn(page, 'User name', 'siobhan.ob');
  await next(page);
  await page.getByRole('radio', { name: /Only what I choose/ }).check();
  await next(page);
  const access = page.getByRole('button', { name: /Access to/ }).first();
  await access.click();
  await page.getByRole('option', { name: 'Custom access' }).click();
  await page.getByRole('checkbox', { name: 'Bank transfers' }).check();
  // Only Bank transfers was clicked, yet reading comes along with it; the access list checked at
  // the end shows the same.
  expect(await page.getByRole('checkbox', { name: 'Statements and transactions' }).isChecked()).toBe(true);
  await page.getByRole('textbox', { name: 'Total limit' }).first().fill('500');
  // Folding the account away takes what was typed, once it is complete.
  const perPayment = page.getByRole('textbox', { name: 'Limit per payment' }).first();
  // Matches the toggle of an account only while it is unfolded, so waiting for it to be detached
  // means that no account is open any more.
  const fold = page.locator('.user-account [aria-expanded="true"]');
  await perPayment.fill('');
  await fold.click();
  await expect.poll(() => perPayment.getAttribute('aria-invalid')).toBe('true');
  await perPayment.fill('250');
  await fold.click();
  await fold.waitFor({ state: 'detached' });
  await page.getByRole('button', { name: /^Rights and limits of/ }).first().click();
  await expect.poll(() => perPayment.inputValue()).toBe('$250.00');
  await fold.click();
  await fold.waitFor({ state: 'detached' });
  // The Next after the choice of rights already led to the first of the three steps that
  // passRights walks through, so two more clicks reach the last one.
  await next(page);
  await next(page);
  await page.getByRole('button', { name: 'Save', exact: true }).click();
  await page.getByRole('button', { name: /^New user, submitted/ }).nth(1).waitFor();
  await page.getByText('User changes to approve: 2').waitFor();
  const [sent] = await bank.requests('POST', '/v4/usermgmt/users');
  // Accounts without any access are left out. What remains must be the one account edited above,
  // which the check for an empty rest makes sure of.
  const [account, ...others] = sent!.body.accountGroups[0].accounts.filter(({ access }: { access: string[] }) => access.length);
  expect(others).toEqual([]);
  expect(sent!.body.fullyEntitled).toBe(false);
  expect(account.access.toSorted()).toEqual(['ACH', 'ALL_MM', 'READ', 'STATEMENTS', 'TRANSACTIONS']);
  expect(account.achLimit).toMatchObject({ period: 'DAILY', periodAmount: 500, amount: 250 });
});

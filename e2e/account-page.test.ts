/*
 * Drives the account page in a real browser against a simulated bank, through what a customer can
 * see and press: numbers, nicknames, splits, memos, removals. Each test opens its own page with
 * `open`, which also hands back the bank. `answerNext` prepares the answer to a coming request, so
 * it has to run before the step that sends that request; with `held: true` the answer waits until
 * `answerNow`. That gap is where many of these tests act, by typing on or going elsewhere. At the
 * end they compare what the page shows with the requests the bank has recorded.
 */
import { expect, test } from 'vitest';
import { isQuiet, useBrowser } from './support/browser';

const open = useBrowser();

/**
 * Spread into `open` as the usual start. A test that begins elsewhere puts its own `at` after the
 * spread, since the later key wins.
 */
const account = { as: 'customer', at: '#accounts/1001' } as const;
/**
 * Anchored at both ends, so it matches the address of a single transaction and not the list above
 * it or anything below it.
 */
const detail = /^\/v4\/accounts\/1001\/transactions\/\d+$/;

test('the full account number hides again, also when its answer comes after hiding', async () => {
  const { page, bank } = await open({
    ...account,
    // Holds one answer, so the number is still on its way when the second button is pressed. The
    // later request for it gets the bank's ordinary answer.
    before: (control) => control.answerNext({ method: 'GET', path: '/v4/accounts/1001/unmasked-number', held: true }),
  });
  await page.getByRole('button', { name: 'Show the full account number' }).click();
  await page.getByRole('button', { name: 'Hide the full account number' }).click();
  await bank.answerNow();
  // `count()` looks once and doesn't wait. Without this pause a 0 could just mean that the page
  // had not dealt with the late answer yet.
  await isQuiet(page);
  expect(await page.getByText('4417820093154821').count()).toBe(0);

  await page.getByRole('button', { name: 'Show the full account number' }).click();
  await page.getByText('4417820093154821').waitFor();
  // Two showings make two requests: the number that came too late was not kept for the second one.
  expect(await bank.requests('GET', '/v4/accounts/1001/unmasked-number')).toHaveLength(2);
});

test('a new nickname shows everywhere, and a refused one stays typed', async () => {
  const { page, bank } = await open({ ...account, at: '#accounts/1001/manage' });
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  // Refuses one save. The second Enter below sends the same text again without retyping and meets
  // the ordinary answer.
  await bank.answerNext({ method: 'PUT', path: '/v4/accounts/1001', status: 500, body: { message: 'Out of order' } });
  const nickname = page.getByRole('textbox', { name: 'Nickname' });
  await nickname.fill('Daily life');
  await nickname.press('Enter');
  await page.getByText('Out of order').waitFor();
  // The refused text has to be in the field still, not the nickname from before.
  expect(await nickname.inputValue()).toBe('Daily life');
  await nickname.press('Enter');
  await page.getByRole('heading', { name: 'Daily life' }).waitFor();
  await page.getByRole('button', { name: 'Done' }).click();
  // `hidden` is also met by a notice that isn't on the page at all, so this waits for it to be
  // gone and doesn't prove that it was there.
  await page.getByText('Your changes are saved.').waitFor({ state: 'hidden' });
  await page.getByRole('button', { name: 'Accounts' }).click();
  // Checks the list of accounts too, which is a different view from the one where the name was
  // changed.
  await page.getByText('Daily life').waitFor();
});

test('a split leaves the rest to the first part, and the parts always add up', async () => {
  const { page, bank } = await open(account);
  // The withdrawal is $60.00, as the sums below show: 20.00 and 40.00, 59.99 and 0.01, 15 and 45.
  await page.getByRole('button', { name: /ATM withdrawal/ }).first().click();
  const drawer = page.getByRole('dialog');
  await drawer.getByRole('button', { name: 'Split' }).click();
  const amount = drawer.getByLabel('Amount');
  await amount.fill('20.00');
  // Leaving the field settles the amount. The first part then has to show what remains, 60.00 −
  // 20.00 = 40.00.
  await amount.press('Tab');
  await drawer.getByText('$40.00').waitFor();
  // More than the whole transaction. The amount is cut to 59.99, so that a cent stays with the
  // first part and it becomes neither zero nor negative.
  await amount.fill('120.00');
  await amount.press('Tab');
  await drawer.getByText('$0.01').waitFor();
  expect(await amount.inputValue()).toBe('$59.99');

  await drawer.getByRole('button', { name: 'Save' }).click();
  await drawer.getByText('Choose a category').waitFor();
  // The missing category stops the save on the page, before anything is sent.
  expect(await bank.requests('PUT', detail)).toEqual([]);

  // Counted from 0, this is the second category box, the one still without a choice.
  await drawer.getByRole('combobox', { name: 'Category' }).nth(1).selectOption({ label: 'Groceries' });
  await amount.fill('15.00');
  await amount.press('Enter');
  await page.getByText('Your changes are saved.').waitFor();
  const [sent] = await bank.requests('PUT', detail);
  // The first part comes first and carries the rest: 60 − 15 = 45.
  expect(sent!.body.categories.map((part: { amount: number }) => part.amount)).toEqual([45, 15]);
});

test('a new name is offered to similar transactions, and shows in the list at once', async () => {
  const { page, bank } = await open({ ...account, device: 'desktop' });
  await page.getByRole('button', { name: /Tidewater Coffee/ }).nth(2).press('Enter');
  // The offer opens as a second dialog while this one may still be there. Without `first()` the
  // locator would match both, and Playwright refuses to act on such a match.
  const drawer = page.getByRole('dialog').first();
  const name = drawer.getByLabel('Name');
  await name.fill('Coffee with Ida');
  await name.press('Enter');
  const offer = page.getByRole('dialog', { name: 'Similar transactions' });
  await offer.getByText(/We found \d+ similar transactions/).waitFor();
  await offer.getByRole('button', { name: 'No, thanks' }).click();
  await page.getByRole('button', { name: /Coffee with Ida/ }).waitFor();
  // Declining the offer has to close the drawer beneath it as well.
  expect(await page.getByRole('dialog').count()).toBe(0);
  const [sent] = await bank.requests('PUT', detail);
  expect(sent!.body).toMatchObject({ name: 'Coffee with Ida', type: 'DEBIT' });
  // `toMatchObject` lets further properties pass, so one that must not be sent needs a check of
  // its own.
  expect(sent!.body).not.toHaveProperty('originationDetails');
});

test('a slow save leaves the account in view that the customer has gone on to', async () => {
  const { page, bank } = await open({ ...account, at: '#accounts/1001/manage' });
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  // Keeps the save open while the customer leaves, so that its success arrives on another
  // account's page.
  await bank.answerNext({ method: 'PUT', path: '/v4/accounts/1001', held: true });
  await page.getByRole('textbox', { name: 'Nickname' }).fill('Daily life');
  await page.keyboard.press('Enter');
  // Changing the hash doesn't reload the document, so the running save lives on and its answer
  // still reaches the page.
  await page.evaluate(() => (location.hash = '#accounts/1002'));
  await page.getByRole('heading', { name: 'Rent & Utilities' }).waitFor();
  await bank.answerNow();
  await page.getByText('Your changes are saved.').waitFor();
  // By the time the notice shows, the save has been dealt with. The heading of the other account
  // must have outlasted it.
  expect(await page.getByRole('heading', { name: 'Rent & Utilities' }).count()).toBe(1);
});

test('two quick changes of an account both stay, at the bank as on the page', async () => {
  const { page, bank } = await open({ ...account, at: '#accounts/1010/manage' });
  const path = '/v4/offline-accounts/1010';
  // The first save stays unanswered while the second change is made, so the page can't yet have
  // the bank's word on the new nickname.
  await bank.answerNext({ method: 'PUT', path, held: true });
  await page.locator('.edit-account-name-btn').click();
  await page.getByRole('textbox', { name: 'Nickname' }).fill('Grand piano');
  await page.keyboard.press('Enter');
  await page.locator('.edit-account-balance-btn').click();
  await page.locator('input[name="balance"]').fill('2500.00');
  await page.keyboard.press('Enter');
  await bank.answerNow();
  await page.getByText('$2,500.00').waitFor();
  await page.getByRole('heading', { name: 'Grand piano' }).waitFor();
  const saves = await bank.requests('PUT', path);
  // A save carries nickname and balance together. Had the second been built from the account as it
  // was before the first, it would have put the old nickname back. So the first is expected with
  // the old balance of 3200, the second with the new nickname and 2500.
  expect(saves.map(({ body }) => [body.nickname, body.balance])).toEqual([
    ['Grand piano', 3200],
    ['Grand piano', 2500],
  ]);
});

test('a slow removal leaves the page alone that the customer has gone on to', async () => {
  const { page, bank } = await open({ ...account, at: '#accounts/1010' });
  await page.getByRole('button', { name: 'Remove account' }).click();
  await bank.answerNext({ method: 'DELETE', path: '/v4/offline-accounts/1010', held: true });
  // Names match as parts of longer ones, so "Remove" would also find "Remove account" on the page.
  // Looking inside the dialog keeps them apart.
  await page.getByRole('dialog').getByRole('button', { name: 'Remove' }).click();
  await page.evaluate(() => (location.hash = '#accounts/1001/manage'));
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  // Left unfinished and unsaved, so that a page drawn anew or left would show by the loss of this
  // text.
  await page.getByRole('textbox', { name: 'Nickname' }).fill('Half typ');
  await bank.answerNow();
  await page.getByText('The account was removed.').waitFor();
  // The end of the removal may show its notice, but neither lead away from here nor reset the
  // field.
  expect(await page.getByRole('textbox', { name: 'Nickname' }).inputValue()).toBe('Half typ');
});

test('what is typed on while a memo is being saved stays to be saved', async () => {
  const { page, bank } = await open(account);
  await page.getByRole('button', { name: /Fontaine/ }).first().click();
  const memo = page.getByRole('dialog').getByLabel('Memo');
  await memo.fill('For Jonas');
  // Which transaction the first Fontaine entry stands for isn't written down here, so its address
  // is taken from the latest request for details.
  const { path } = (await bank.requests('GET', detail)).at(-1)!;
  await bank.answerNext({ method: 'PUT', path, held: true });
  await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
  // Typed after the save was sent and before its answer. The answer knows just "For Jonas" and
  // must not overwrite the longer text.
  await memo.fill('For Jonas and Ida');
  await bank.answerNow();
  await page.getByText('Your changes are saved.').waitFor();
  expect(await memo.inputValue()).toBe('For Jonas and Ida');
  // An answer without a record changes nothing of what was saved.
  await bank.answerNext({ method: 'PUT', path, status: 200, body: '' });
  await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
  // The first save left the drawer open, as there was newer text in it. This one leaves nothing
  // unsaved, and the drawer closes.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  expect((await bank.requests('PUT', path)).map(({ body }) => body.memo)).toEqual(['For Jonas', 'For Jonas and Ida']);
});

test('by keyboard alone: a new nickname, then a memo for a transaction', async () => {
  const { page, bank } = await open({ ...account, device: 'desktop' });
  await page.getByRole('heading', { name: 'Everyday' }).waitFor();
  /** Presses Tab until the control of that name has the focus. */
  const goTo = async (name: string | RegExp, role: 'button' | 'textbox' = 'button') => {
    const target = page.getByRole(role, { name }).first();
    // The limit turns an unreachable control into an error that names it, instead of a loop that
    // runs until the test times out.
    for (let step = 0; step < 40; step++) {
      await page.keyboard.press('Tab');
      if (await target.evaluate((element) => element === document.activeElement)) return;
    }
    throw new Error(`Tab never reaches ${name}`);
  };

  await goTo('Manage account');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Done' }).waitFor();
  await goTo('Edit');
  await page.keyboard.press('Enter');
  // Edit has put the focus into the field, so no Tab is needed. Selecting all makes the typing
  // replace the old name rather than add to it.
  await page.keyboard.press('Control+A');
  await page.keyboard.type('Daily life');
  await page.keyboard.press('Enter');
  await page.getByRole('heading', { name: 'Daily life' }).waitFor();
  // After saving, the focus must be back on the button that opened the field, or a keyboard user
  // would have to start over.
  expect(await page.evaluate(() => document.activeElement?.getAttribute('aria-label'))).toBe('Edit');
  await goTo('Done');
  await page.keyboard.press('Enter');

  await page.getByRole('button', { name: /Fontaine/ }).waitFor();
  await goTo(/Fontaine/);
  await page.keyboard.press('Enter');
  await page.getByRole('textbox', { name: 'Memo' }).waitFor();
  await goTo('Memo', 'textbox');
  await page.keyboard.type('For Jonas');
  await goTo('Save');
  await page.keyboard.press('Space');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  expect((await bank.requests('PUT', detail))[0]!.body.memo).toBe('For Jonas');
  // The closed drawer gives the focus back to the transaction it was opened from.
  expect(await page.evaluate(() => document.activeElement?.textContent)).toContain('Fontaine');
});

test('an account that is opened again shows its balance of now', async () => {
  const { page, bank } = await open({ ...account, at: '#accounts/1010' });
  await page.getByText('$3,200.00').waitFor();
  await page.getByRole('button', { name: 'Accounts' }).click();
  const piano = page.getByRole('link', { name: /Upright piano/ });
  await piano.waitFor();
  // Differs from the 3200 seen first, so 2,900.00 can appear only if the page asks again on
  // opening instead of showing what it remembers.
  const body = { id: 1010, name: 'Upright piano', source: 'OFFLINE', balance: 2900 };
  await bank.answerNext({ method: 'GET', path: '/v4/accounts/1010', body });
  await piano.click();
  await page.getByText('$2,900.00').waitFor();
});

test('a removed account is gone at once', async () => {
  const { page, bank } = await open({ ...account, at: '#accounts/overview' });
  await page.getByRole('link', { name: /Upright piano/ }).click();
  await page.getByRole('button', { name: 'Remove account' }).click();
  // With the list held back, the overview has to leave the account out on its own knowledge,
  // without waiting for the bank.
  await bank.answerNext({ method: 'GET', path: '/v4/accounts', held: true, times: 2 });
  await page.getByRole('dialog').getByRole('button', { name: 'Remove' }).click();
  await page.waitForURL(/#accounts\/overview$/);
  expect(await page.getByText('Upright piano').count()).toBe(0);
  await bank.answerNow();
  await page.getByRole('link', { name: /Everyday/ }).waitFor();
  // A second look once the fresh list is in, since that list could bring the account back.
  await isQuiet(page);
  expect(await page.getByText('Upright piano').count()).toBe(0);
});

test('hiding an account asks first, and a refusal leaves it as it was', async () => {
  const { page, bank } = await open({ ...account, at: '#accounts/1001/manage' });
  // Accepts the control under either role, as long as just one of the two matches.
  const shown = page.getByRole('switch', { name: 'Show this account' }).or(page.getByRole('checkbox', { name: 'Show this account' }));
  await bank.answerNext({ method: 'PUT', path: '/v4/accounts/1001', status: 400, body: { message: 'Not today' } });
  await shown.press('Space');
  await page.getByRole('button', { name: 'Yes' }).click();
  await page.getByText('Not today').waitFor();
  // After the refusal the switch has to stand at "shown" again, although the customer had said
  // yes.
  expect(await shown.isChecked()).toBe(true);
  await bank.answerNext({ method: 'PUT', path: '/v4/accounts/1001', held: true });
  await shown.press('Space');
  await page.getByRole('button', { name: 'Yes' }).click();
  // The question stays what it was while its answer is on the way.
  await page.locator('.confirm-btn[aria-busy]').waitFor();
  expect(await page.getByRole('dialog', { name: 'Hide this account?' }).count()).toBe(1);
  await bank.answerNow();
  await page.getByText('Your changes are saved.').waitFor();
  expect(await shown.isChecked()).toBe(false);
});

test('a portal that cannot be reached leads back to the page, where it can be tried again', async () => {
  const { page, bank } = await open({ ...account, at: '#accounts/1001/manage' });
  const portal = '/v3/external/checkOrder/1001';
  // The refusal lies in the body, not in an HTTP error. Two such answers serve the two attempts
  // below.
  await bank.answerNext({ method: 'GET', path: portal, body: { status: 'busy' }, times: 2 });
  for (const attempt of [1, 2]) {
    await page.getByRole('button', { name: 'Order checks' }).click();
    await page.getByText('You can’t order checks right now').waitFor();
    await page.waitForURL(/#accounts\/1001\/manage$/);
    // The message of the first attempt could still be in view during the second. The growing
    // count, 1 and then 2, proves that the bank was asked again.
    expect(await bank.requests('GET', portal)).toHaveLength(attempt);
  }
});

// A row holds the address, the request that is held back, the one that must not wait for it, and a
// text that shows at the end.
test.each([
  ['accounts/1001', /\/v4\/accounts\/1001$/, /\/accounts\/1001\/transactions/, 'Beacon Street Parking'],
  ['financial-wellness/dashboard', /bundle\/ui-financial-wellness/, /\/transactions\/analysis/, 'Net worth'],
])('%s asks at once for all that it shows first', async (at, first, second, shown) => {
  // Starts on an address outside the app, so that the route below is in place before the app sends
  // its first request.
  const { page } = await open({ as: 'customer', at: '/_control/session' });
  // The first answer only comes once the other question was asked.
  await page.route(first, async (route) => {
    // `asked` is declared further down, which works because this runs only after `goto`. If the
    // page waited for the first answer before asking the second question, both would wait for each
    // other and the test would time out.
    await asked;
    await route.fallback();
  });
  // Has to listen before the page is opened, or a quick request would be missed. It isn't awaited
  // here, as nothing has been asked yet.
  const asked = page.waitForRequest(second);
  await page.goto(`/#${at}`);
  await page.locator('#main').getByText(shown).first().waitFor();
});

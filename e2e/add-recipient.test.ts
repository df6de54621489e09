/*
 * Walks through the drawer that adds a payee or a transfer account, and compares what the page
 * shows with what the bank control recorded. Helpers start from a tile, choose recipient and
 * method, then pick a company; they have to run in that order, as one step of the form opens the
 * next. The tests get a page and a bank from the shared open function, and read the saves back as
 * POST bodies. At the end, badDay receives two ways of filling the form, along with the button and
 * the text that mean success.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { insist, useBrowser, type BankControl } from './support/browser';

const open = useBrowser();
const SAVE = '/v3/mm/endpoints';

const drawer = (page: Page) => page.locator('.velto-drawer');
/**
 * Names must match in full, or "Search" would also find "Search for another company", and
 * Playwright refuses to click when two buttons match. The search covers the whole page, so buttons
 * in questions outside the drawer are found too.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/**
 * Takes the first provider of each recorded save, in the order of sending. Attempts that the bank
 * didn't accept count as well, so one payee can yield two entries. Requests to the groups path
 * below this one are not included.
 */
const savedProviders = async (bank: BankControl) =>
  (await bank.requests('POST', SAVE)).map(({ body }) => (body as { providers: Record<string, unknown>[] }).providers[0]!);

/** Phones show their own lists. */
async function choose(page: Page, label: string, option: string) {
  const control = drawer(page).getByLabel(label).first();
  await control.waitFor();
  // The same question is a native select on one device and a custom list on another, so the
  // element itself decides. A native select takes its option directly; the custom list has to be
  // opened first, and its options are looked up on the whole page instead of in the drawer.
  if (await control.evaluate((element) => element.tagName === 'SELECT')) {
    await control.selectOption({ label: option });
    return;
  }
  await control.click();
  await page.getByRole('option', { name: option }).first().click();
}

const BILL_PAY = 'Bill pay, if you have a bill';
const BANK_TRANSFER = 'Bank transfer, if you know the account number';

async function beginWith(page: Page, tile: string, recipient: string, method: string) {
  await page.locator('.add-recipient-widget', { hasText: tile }).click();
  await choose(page, 'Who gets the money', recipient);
  await choose(page, tile === 'Add a payee' ? 'How to pay' : 'How to send money', method);
  await press(page, 'Next');
}

async function pickCompany(page: Page, name: string) {
  // "ac" begins Acacia, Acorn and Acre alike, so one search text serves all the tests and the name
  // of the result button makes the choice.
  await drawer(page).getByPlaceholder('Company name').fill('ac');
  const result = drawer(page).getByRole('button', { name });
  await insist(result, () => press(page, 'Search'));
  await result.click();
  await drawer(page).getByLabel('Account number').fill('4711');
}

const acceptTerms = async (page: Page) => {
  await press(page, 'Read the agreement');
  await drawer(page).getByLabel('I have read and accept the terms.').check();
};

test('a company that asks for its phone number is added from the transfer accounts, and found among the payees', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#transfers/transfer-accounts', device: 'desktop' });
  await page.locator('.add-recipient-widget').click();
  await press(page, 'Add a payee instead');
  await choose(page, 'Who gets the money', 'A company');
  await choose(page, 'How to pay', BILL_PAY);
  await press(page, 'Next');
  await pickCompany(page, 'Acacia Pharmacy');
  // Going back to the search replaces Acacia Pharmacy with Acorn Gas, and the account number is
  // filled in again for the second company.
  await press(page, 'Search for another company');
  await pickCompany(page, 'Acorn Gas');
  // This save goes out without a phone number, and the field for it turns up only afterwards. The
  // account number typed before must still be there, so that the second save is complete.
  await press(page, 'Save');
  await drawer(page).getByLabel('Phone number').fill('2075550123');
  expect(await drawer(page).getByLabel('Account number').inputValue()).toBe('4711');
  await press(page, 'Save');

  await page.getByText('The payee is added.').waitFor();
  await page.waitForURL(/#\/?money-movement\/payees$/);
  await page.getByText('Acorn Gas').waitFor();
  // Two saves were sent: the first had no phone number, the second had the one typed after the
  // bank asked.
  expect((await savedProviders(bank)).map(({ phoneNumber }) => phoneNumber)).toEqual([undefined, '2075550123']);
});

test('a company that the bank cannot match is entered by hand and confirmed', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#money-movement/payees' });
  // This search leaves the list empty before the payee exists. Finding Acre Insurance in the list
  // at the end therefore also shows that the old search doesn't hide it.
  await page.getByRole('textbox', { name: 'Search by name' }).fill('acre car insurance');
  await page.getByText('No payee has this name').waitFor();
  await beginWith(page, 'Add a payee', 'A company', BILL_PAY);
  await pickCompany(page, 'Acre Insurance');
  await press(page, 'Save');
  for (const [label, value] of [['Street address', '9 Quay Road'], ['City', 'Portland'], ['ZIP code', '04101'], ['Phone number', '2075550123']] as const) {
    await drawer(page).getByLabel(label).fill(value);
  }
  await drawer(page).getByLabel('State').first().fill('Maine');
  await page.getByRole('option', { name: 'Maine' }).click();
  await press(page, 'Save');
  await press(page, 'Add it as it is');
  await page.getByText('The payee is added.').waitFor();
  await page.locator('.recipient-list').getByText('Acre Insurance').waitFor();
  // Looks at the last save alone, because the attempts before the confirmation are recorded too
  // and needn't carry confirmManual.
  expect((await savedProviders(bank)).at(-1)).toMatchObject({ confirmManual: true, accountNumber: '4711' });
});

test('an employee goes into a new group once, however often the bank asks for a code', async () => {
  const { page, bank } = await open({ as: 'business', at: '#accounts/overview', device: 'desktop' });
  await press(page, 'Rosalind Achterberg');
  await page.getByText('Harbor & Pine').click();
  await press(page, 'Switch');
  // The Payroll link is the sign that the switch to the other profile is done. Going on to the
  // payees sooner could open them for the profile before.
  await page.getByRole('link', { name: /Payroll/ }).waitFor();
  await page.goto('/#money-movement/payees');
  await beginWith(page, 'Add a payee', 'A person', BANK_TRANSFER);
  await drawer(page).getByLabel('Name').first().fill('Lena Frost');
  await choose(page, 'Account to pay from', 'Workshop');
  await choose(page, 'Group', 'New group');
  // The spaces around the name are deliberate: the group request below must carry "Staff" without
  // them.
  await drawer(page).getByLabel('New group name').fill(' Staff ');
  await drawer(page).getByLabel('Routing number').fill('123456780');
  await choose(page, 'Account type', 'Checking');
  await drawer(page).getByLabel('Account number').fill('55512');
  await acceptTerms(page);

  // Has to be in place before Save is pressed. The 412 applies to the next save only, so the
  // repeat with the code gets the bank's usual answer.
  await bank.answerNext({ method: 'POST', path: SAVE, status: 412, body: { message: 'A code, please' } });
  await press(page, 'Save');
  const dialog = page.getByRole('dialog', { name: 'Confirm it’s you' });
  await dialog.getByRole('radio').first().check();
  await press(page, 'Send code');
  await dialog.getByLabel('One-time code').fill('123456');
  await page.keyboard.press('Enter');
  await page.getByText('The payee is added.').waitFor();
  await page.getByRole('button', { name: 'Staff' }).first().waitFor();

  // Two saves but one group: the repeat after the code must reuse the group from the first
  // attempt. For the token only its presence is compared, missing on the first save and there on
  // the second.
  expect((await bank.requests('POST', `${SAVE}/groups`)).map(({ body }) => body)).toEqual([{ name: 'Staff' }]);
  const saves = await bank.requests('POST', SAVE);
  expect(saves.map(({ headers }) => Boolean(headers['velto-otp-feature-token']))).toEqual([false, true]);
});

test('an account number is masked once it was typed, and a person who banks here becomes a transfer account', async () => {
  const { page, bank } = await open({
    as: 'customer',
    at: '#money-movement/payees',
    device: 'desktop',
    before: (control) => control.setSetting('moneyMovement.recipients.account.maskAccountNumber.enabled', true),
  });
  await beginWith(page, 'Add a payee', 'A person', BANK_TRANSFER);
  await drawer(page).getByLabel('Name').first().fill('Ben Lowe');
  const account = drawer(page).getByLabel('Account number');
  // Masking sets in when the field loses focus, so the value is read after the blur and not
  // straight after typing.
  const leaveWith = async (number: string) => {
    await account.fill(number);
    await account.blur();
    return account.inputValue();
  };
  // Eighteen digits are one more than the limit of 17. A number that is refused stays readable, so
  // that it can be corrected.
  expect(await leaveWith('123456789012345678')).toBe('123456789012345678');
  await page.getByText('Use no more than 17 characters.').waitFor();
  // Only the last four digits remain, behind more asterisks than the five digits they replace, so
  // the mask doesn't give away the length. Focus brings the whole number back.
  expect(await leaveWith('123456789')).toBe('************6789');
  await account.focus();
  expect(await account.inputValue()).toBe('123456789');

  const routing = drawer(page).getByLabel('Routing number');
  await routing.fill('110000000');
  await routing.press('Tab');
  // Of the two answers to the question about this routing number, this one empties the field,
  // while "Continue" turns the form into one for a transfer account. Both are tried, hence the
  // number is typed twice.
  await press(page, 'Change the number');
  expect(await routing.inputValue()).toBe('');
  await routing.fill('110000000');
  await routing.press('Tab');
  await press(page, 'Continue');
  await drawer(page).getByRole('heading', { name: 'Add a transfer account' }).waitFor();
  // Closing must ask first while something is typed. It is tried on the form and again inside the
  // choice of a group, where the entries could be lost just as easily.
  const staysTyped = async () => {
    await drawer(page).getByRole('button', { name: 'Close' }).click();
    await press(page, 'Stay here');
  };
  await staysTyped();
  await press(page, 'Add to a group');
  await staysTyped();
  await drawer(page).getByText('Household').click();
  await press(page, 'Done');

  // There and back: the bank's name goes with the number. Nobody saves an account elsewhere as one that is here.
  await routing.fill('123456780');
  await press(page, 'Save');
  await press(page, 'Continue');
  await drawer(page).getByText('Ridgeway Savings Bank').waitFor();
  await routing.fill('110000000');
  await routing.press('Tab');
  await press(page, 'Continue');
  await drawer(page).getByRole('heading', { name: 'Add a transfer account' }).waitFor();
  await press(page, 'Save');
  await page.waitForURL(/#\/?transfers\/transfer-accounts$/);
  await page.getByText('Ben Lowe').waitFor();
  const [provider] = await savedProviders(bank);
  expect(provider).toMatchObject({ transferMethod: 'ON_US', accountNumber: '123456789' });
  // A single entry also proves that the earlier Save, pressed with the other routing number, only
  // raised a question and sent nothing. The account number in it is the typed one, not its mask.
  expect((await bank.requests('POST', SAVE)).map(({ body }) => body.groupId)).toEqual([1]);
  expect(JSON.stringify(provider)).not.toContain('unmasked');
});

badDay(open, 'a company to pay', {
  at: '#money-movement/payees',
  fill: async (page) => {
    await beginWith(page, 'Add a payee', 'A company', BILL_PAY);
    await pickCompany(page, 'Acacia Pharmacy');
  },
  send: 'Save',
  done: 'The payee is added.',
  movesMoney: true,
});

badDay(open, 'a person to wire money to', {
  at: '#transfers/transfer-accounts',
  device: 'desktop',
  fill: async (page) => {
    await beginWith(page, 'Add a transfer account', 'A person', 'Wire in the United States');
    const details = { Name: 'Ada Winter', 'Street address': '9 Quay Road', City: 'Portland', 'ZIP code': '04101', 'Account number': '55512' };
    for (const [label, value] of Object.entries(details)) await drawer(page).getByLabel(label).first().fill(value);
    await drawer(page).getByLabel('State').first().fill('Maine');
    await page.getByRole('option', { name: 'Maine' }).click();
    const routing = drawer(page).getByLabel('Routing number').first();
    await routing.fill('123456780');
    // Leaving the field asks again for a bank that could not be looked up.
    await expect
      .poll(async () => {
        // Pressing a key through the locator focuses the field first, so each round of the poll
        // enters and leaves it anew.
        await routing.press('Tab');
        return drawer(page).getByText('Ridgeway Savings Bank').isVisible();
      })
      .toBe(true);
  },
  send: 'Save',
  done: 'The transfer account is added.',
  movesMoney: true,
});

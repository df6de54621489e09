/*
 * Browser tests for the payees of bill pay and wires: finding, renaming, changing and deleting
 * them, confirming an account, reminders and joining. The flows given to badDay name a start page,
 * a way to fill it, the control that sends and the sign of success. The longer tests cover what
 * depends on order, such as the way back, two windows, and answers that come late. For those, an
 * answer is held with answerNext before the step that asks for it and let go with answerNow once
 * the page has moved on.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { isQuiet, useBrowser } from './support/browser';

const open = useBrowser();

const PAYEE = '#money-movement/payees/EXTERNAL:7';
/**
 * Leaves the form open and unsaved, so that a caller can do something else before it presses
 * “Save”.
 */
const editNickname = async (page: Page, nickname: string) => {
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await page.getByLabel('Nickname').fill(nickname);
};

badDay(open, 'a nickname', {
  at: PAYEE,
  fill: (page) => editNickname(page, 'Power'),
  send: 'Save',
  done: 'The payee is saved.',
});

const editNumber = async (page: Page) => {
  await page.locator('.edit-provider-btn').click();
  const number = page.getByRole('dialog').getByLabel('Account number');
  // Types key by key behind the number that is shown, as a customer would, where fill would set
  // the whole value at once. The new number has to replace the masked one, not be added to it.
  await number.press('End');
  await number.pressSequentially('9035');
};

// Where the page can't be read anew, it says so.
badDay(open, 'a company’s new number', {
  at: PAYEE,
  fill: editNumber,
  // A function instead of a name, because the button has to be looked for inside the dialog.
  send: (page) => page.getByRole('dialog').getByRole('button', { name: 'Save' }),
  // Looks in the main part of the page, so digits still standing in the dialog's field don't count
  // as saved.
  done: (page) => page.getByRole('main').getByText('*9035'),
});

badDay(open, 'a deleted payee', {
  at: PAYEE,
  fill: (page) => page.getByRole('button', { name: 'Delete', exact: true }).click(),
  // The button on the page has the same name, so only the dialog's own one may count as the one
  // that sends.
  send: (page) => page.getByRole('dialog').getByRole('button', { name: 'Delete' }),
  done: 'The payee was deleted.',
  // Who is gone can't be deleted again.
  movesMoney: true,
});

badDay(open, 'the deposits that confirm an account', {
  at: '#money-movement/payees/EXTERNAL:18',
  fill: async (page) => {
    await page.getByRole('button', { name: 'Confirm account' }).click();
    const amounts = page.getByRole('dialog').getByRole('textbox');
    await amounts.first().fill('0.12');
    await amounts.last().fill('0.34');
  },
  send: (page) => page.getByRole('dialog').getByRole('button').last(),
  // After a lost answer the page shows how it stands.
  done: (page) => page.locator('main:not(:has-text("Confirm account"))'),
});

badDay(open, 'a reminder', {
  at: PAYEE,
  fill: (page) => page.getByRole('button', { name: 'Set up a reminder' }).click(),
  send: 'Save',
  done: 'Your reminder is saved',
});

badDay(open, 'joining bill pay', {
  at: '#money-movement/enroll/bill-pay',
  as: 'questions',
  device: 'desktop',
  // After an account is chosen, “Back” asks first. Whoever stays must find the form still filled,
  // as the sending button is pressed next without choosing again.
  fill: async (page) => {
    await page.getByRole('button', { name: /Pay bills from/ }).click();
    await page.getByRole('option', { name: /Everyday/ }).click();
    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByRole('button', { name: 'Stay here' }).click();
  },
  send: 'Start paying bills',
  done: 'You can pay bills now',
});

test('a payee is found, renamed and deleted, and the way back does not lead to it', async () => {
  const { page } = await open({ as: 'customer', at: '#accounts/overview' });
  // Changes the address from within the page, which puts the list on top of the overview in the
  // history. void keeps the assigned text from being returned to the test.
  await page.evaluate(() => void (window.location.hash = 'money-movement/payees'));
  await page.getByRole('textbox', { name: 'Search by name' }).fill('north');
  await page.getByText('1 result').waitFor();
  await page.getByRole('link', { name: /Northern Grid/ }).click();
  await editNickname(page, 'Power');
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('heading', { name: 'Northern Grid - (Power)' }).waitFor();

  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await page.getByText('The payee was deleted.').waitFor();
  // The search for “north” is still in force after the deletion, and the one payee it had found is
  // gone.
  await page.getByText('No payee has this name.').waitFor();
  // A single step back has to reach the overview, so neither the deleted payee nor the list may
  // have left an entry in between.
  await page.goBack();
  await expect.poll(() => page.url()).toMatch(/overview$/);
});

test('a search shows whom it finds in a closed group, which is closed again afterwards', async () => {
  const { page } = await open({ as: 'customer', at: '#money-movement/payees' });
  const search = page.getByRole('textbox', { name: 'Search by name' });
  const found = page.getByRole('link', { name: /Beacon Mobile/ });
  await page.getByRole('button', { name: 'Hide Household' }).click();
  // Detached means that the link is out of the page, not just invisible, which is also what the
  // count of 0 at the end relies on.
  await found.waitFor({ state: 'detached' });
  await search.fill('beacon');
  await found.waitFor();
  // Nobody in the group has this name.
  await search.fill('north');
  await found.waitFor({ state: 'detached' });
  await search.fill('');
  // The button offers “Show” again, so the search opened the group only for as long as it lasted
  // and the customer's own choice still holds.
  await page.getByRole('button', { name: 'Show Household' }).waitFor();
  expect(await found.count()).toBe(0);
});

test('a company’s new number replaces the one of which only the end can be read', async () => {
  const { page } = await open({ as: 'customer', at: PAYEE });
  await page.locator('.edit-provider-btn').click();
  const drawer = page.getByRole('dialog');
  const number = drawer.getByLabel('Account number');
  const saved = await number.inputValue();
  // Entering the field and leaving it without typing must not clear the masked number. Only real
  // input may replace it.
  await number.focus();
  await drawer.getByRole('button', { name: 'Save' }).focus();
  expect(await number.inputValue()).toBe(saved);
  await number.press('End');
  await number.pressSequentially('9035');
  await drawer.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('main').getByText('*9035').waitFor();
});

test('a new nickname leaves the bank alone that a second window has changed meanwhile', async () => {
  const { page } = await open({ as: 'customer', at: '#money-movement/payees/EXTERNAL:10' });
  await editNickname(page, 'Sofas');
  // Shares the context, and so the session, with the first window, whose form was filled before
  // this change and knows only the old bank.
  const second = await page.context().newPage();
  await second.goto('/#money-movement/payees/EXTERNAL:10');
  await second.locator('.edit-provider-btn').click();
  const drawer = second.getByRole('dialog');
  await drawer.getByLabel('Account number').fill('445500991');
  await drawer.getByLabel('Routing number').first().fill('330000000');
  await second.getByRole('button', { name: '1 Ferry Plaza' }).click();
  await drawer.getByRole('button', { name: 'Save' }).click();
  await second.getByRole('main').getByText('*0991').waitFor();

  await page.bringToFront();
  // This form was opened before the other window saved. Were it to send back all that it had read,
  // the old numbers would overwrite the new ones, which the last two waits rule out.
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('heading', { name: 'Larkspur Furniture - (Sofas)' }).waitFor();
  await page.getByRole('main').getByText('*0991').waitFor();
  await page.getByRole('main').getByText('330000000').waitFor();
});

test('no wire goes to a bank that was still looked up when the save was pressed', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#money-movement/payees/EXTERNAL:10' });
  await page.locator('.edit-provider-btn').click();
  const drawer = page.getByRole('dialog');
  const save = drawer.getByRole('button', { name: 'Save' });
  // Both routing fields go through the same steps. The first ends with a number that is found, the
  // last with an empty field, since that bank can be left out.
  for (const [place, known] of [['first', '330000000'], ['last', '']] as const) {
    const routing = drawer.getByLabel(/routing number/i)[place]();
    // Held before the number is filled in, so that the first “Save” falls while the search is
    // still running.
    await bank.answerNext({ method: 'GET', path: '/v4/rtn/institutions/111000025', held: true });
    await routing.fill('111000025');
    await save.click();
    await drawer.getByText('We’re still looking for this bank.').waitFor();
    await bank.answerNow();
    await drawer.getByText('No bank has this routing number.').waitFor();
    // Pressed again once no bank was found: this must send nothing either, just as the earlier
    // press must not be made up for when the answer arrives.
    await save.click();
    await routing.fill(known);
    if (known) await page.getByRole('button', { name: '1 Ferry Plaza' }).click();
  }
  await save.click();
  await page.getByRole('main').getByText('330000000').waitFor();
  // Four presses came too early or with an unknown bank, and only the fifth may show up here, with
  // the known number and no second bank.
  expect((await bank.requests('PUT')).map(({ body }) => [body.routingNumber, body.intermediaryRoutingNumber])).toEqual([['330000000', '']]);
});

test('the payees of a profile are never shown to the next one', async () => {
  const { page, bank } = await open({ as: 'business', at: '#accounts/overview', device: 'desktop' });
  // Holds back the first profile's payees, so that their answer arrives only after the switch,
  // when the next profile's list is already on show.
  await bank.answerNext({ method: 'GET', path: '/v3/mm/endpoints', held: true });
  await page.goto('/#money-movement/payees');
  await page.getByRole('heading', { name: 'Payees' }).waitFor();
  await page.getByRole('button', { name: 'Rosalind Achterberg' }).click();
  await page.getByRole('menuitem', { name: 'Harbor & Pine Joinery LLC' }).click();
  await page.getByRole('dialog', { name: 'Switch profile?' }).getByRole('button', { name: 'Switch' }).click();
  await expect.poll(() => page.url()).toMatch(/accounts\/overview$/);
  await page.getByRole('link', { name: 'Payments' }).click();
  await page.getByRole('link', { name: 'Payees' }).click();
  await page.getByText('Coastal Timber').waitFor();
  await bank.answerNow();
  // count() doesn't wait, so it is read only after the late answer was let go and isQuiet has
  // finished.
  await isQuiet(page);
  expect(await page.getByText('Beacon Mobile').count()).toBe(0);
});

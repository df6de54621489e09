/*
 * Opens the alert settings in a browser and changes, deletes, resets, switches and creates alerts,
 * then checks the messages on the page against the requests that reached the bank. Helpers expand
 * a group and open an alert's details, from where a test goes on to edit and save. Answers that
 * should fail or wait are arranged before the press that triggers them. The same creation steps
 * run in a drawer on a phone and in the page on a desktop.
 */
import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();

const settings = { as: 'customer', at: '#alert-management' } as const;

/** In a drawer, or in place. */
async function makeMerchantAlert(form: Locator): Promise<void> {
  // Works inside the given form only, so the caller decides whether that is the phone's dialog or
  // the wizard on the desktop page.
  await form.getByText('Transaction at a merchant').click();
  await form.getByRole('button', { name: 'Next' }).click();
  await form.getByRole('textbox', { name: 'Merchant' }).fill('Larkspur Furniture');
  await form.getByRole('button', { name: 'Create alert' }).click();
}

async function openAlert(page: Page, group: string, type: string): Promise<void> {
  // The group is expanded first, since its alerts are reached through it. The exact name keeps
  // other buttons that merely contain the word out of the match.
  await page.getByRole('button', { name: group, exact: true }).click();
  await page.locator('.alert-item', { hasText: type }).getByRole('button', { name: 'Details' }).click();
  await page.locator('.alert-details-form').waitFor();
}

const shown = (page: Page, setting: RegExp) => page.locator('.attribute-value', { hasText: setting });
const edit = (page: Page) => page.getByRole('button', { name: 'Edit' }).click();
const save = (page: Page) => page.getByRole('button', { name: 'Save' }).click();

async function editMonthlyBalance(page: Page): Promise<void> {
  await openAlert(page, 'Accounts', 'Balance update');
  await edit(page);
}

test('the day of a monthly alert outlasts a change that was taken back, and goes along when it is saved', async () => {
  const { page, bank } = await open(settings);
  await editMonthlyBalance(page);
  // Switching to weekly swaps the day of the month for a day of the week. Cancel has to bring back
  // the old frequency together with its day, 17.
  await page.getByLabel('How often').selectOption({ label: 'Every week' });
  await page.getByLabel('Day of the week').waitFor();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await shown(page, /Day of the month:\s*17/).waitFor();

  await edit(page);
  const ticked = page.getByRole('checkbox', { name: /maya|in the app/ });
  // Unchecking doesn't change a checkbox's name, so both still match and the second keeps position
  // 1.
  await ticked.nth(0).uncheck();
  await ticked.nth(1).uncheck();
  await save(page);
  await page.getByText('Choose at least one way to reach you').waitFor();
  // No request at all: the page itself turns down an alert without a way to reach the customer,
  // before the bank hears of it.
  expect(await bank.requests('PUT', '/v4/alerts/501')).toEqual([]);

  await page.getByRole('checkbox', { name: 'Notifications' }).check();
  await save(page);
  await page.getByText('Your changes are saved.').waitFor();
  const [sent] = await bank.requests('PUT', '/v4/alerts/501');
  // The match is partial, so only the listed fields count. The day is still 17, though the
  // frequency was changed and taken back in between. In the next check the list must have exactly
  // one entry, so no other destination may be selected.
  expect(sent?.body).toMatchObject({ id: 501, links: { save: { type: 'PUT' } }, properties: { 2: { name: 'freq1', value: 17 } } });
  expect(sent?.body.destinations.filter((one: { selected: boolean }) => one.selected)).toMatchObject([{ type: 'PUSH' }]);
});

test('a refused delete says so and leaves the alert, and a reset shows the bank’s settings again', async () => {
  const { page, bank } = await open({ ...settings, device: 'desktop' });
  await openAlert(page, 'Transactions', 'Transaction at a merchant');
  await bank.answerNext({ method: 'DELETE', path: '/v4/alerts/503', status: 500, body: { message: 'Out of order' } });
  await page.getByRole('button', { name: 'Delete' }).click();
  // The button that asks and the one that confirms share a name, so the second is looked up in the
  // dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await page.getByText('The alert wasn’t deleted').waitFor();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  // The details still show the merchant, so the failed delete removed nothing from the page.
  await shown(page, /Merchant:\s*007/).waitFor();

  await page.getByRole('tab', { name: 'From us' }).click();
  await openAlert(page, 'Accounts', 'Statement ready');
  await edit(page);
  // Locators search again at every use, so these two still work after saving and reopening have
  // redrawn the form.
  const email = page.getByRole('checkbox', { name: /maya/ });
  const phone = page.getByRole('checkbox', { name: /phone|\(617\)/i }).first();
  await email.uncheck();
  await phone.check();
  await save(page);
  await page.getByText('Your changes are saved.').waitFor();
  await edit(page);
  await page.getByRole('button', { name: 'Cancel' }).click();
  // Cancel returns to what was last saved, email off and phone on, and not to what the bank had
  // set originally. That takes the reset below.
  expect([await email.isChecked(), await phone.isChecked()]).toEqual([false, true]);
  await page.getByRole('button', { name: 'Reset' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Reset' }).click();
  // Polled because isChecked answers at once, while the reset still has to reach the form.
  await expect.poll(() => email.isChecked()).toBe(true);

  const search = page.getByRole('textbox', { name: /Search/ });
  await search.fill('statement');
  await search.press('Enter');
  await page.getByText('1 alert found').waitFor();
  await page.getByRole('button', { name: 'Remove' }).click();
  await page.getByRole('button', { name: 'Accounts', exact: true }).click();
  // Waiting for the list first gives the next line its meaning: zero open forms could otherwise
  // just mean that nothing has been drawn yet.
  await page.locator('.alert-item', { hasText: 'Statement ready' }).waitFor();
  expect(await page.locator('.alert-details-form').count()).toBe(0);
});

test('an alert that can only be saved keeps its settings when it is switched off, and is on again after the next press', async () => {
  const { page, bank } = await open(settings);
  await page.getByRole('button', { name: 'Accounts', exact: true }).click();
  const limit = page.locator('.alert-item', { hasText: 'Balance limit' });
  // Holds back the next reading of the list, so the second press comes while the page has nothing
  // but its own knowledge of the alert being off.
  await bank.answerNext({ method: 'GET', path: '/v4/alerts', held: true });
  await limit.getByRole('switch').click();
  await page.getByText('The alert is off.').waitFor();
  await limit.getByRole('switch').click();
  await page.getByText('The alert is on.').waitFor();
  await bank.answerNow();
  // The first PUT is the one that switched the alert off. It carries the threshold of 500 along,
  // because the whole alert is saved and a missing property could be lost.
  const [sent] = await bank.requests('PUT', '/v4/alerts/502');
  expect(sent?.body).toMatchObject({ enabled: false, properties: { 2: { name: 'threshold', value: 500 } } });
});

test('on a phone, an alert is made and quiet time is set up in drawers above the page’s tools', async () => {
  const { page, bank } = await open(settings);
  const search = page.getByRole('textbox', { name: /Search/ });
  await search.fill('furniture');
  await search.press('Enter');
  await page.getByText('0 alerts found').waitFor();
  await page.locator('.quick-actions-widget').click();
  await page.getByRole('button', { name: 'Create an alert' }).click();
  const drawer = page.getByRole('dialog', { name: 'Create an alert' });
  await makeMerchantAlert(drawer);
  await page.getByText('Your alert “Transaction at a merchant” is set up.').waitFor();
  await drawer.waitFor({ state: 'hidden' });
  expect((await bank.requests('POST', '/v4/alerts'))[0]?.body).toMatchObject({ enabled: true });
  // The search that didn’t find it would hide it.
  expect(await search.inputValue()).toBe('');
  await page.getByRole('button', { name: 'Transactions', exact: true }).click();
  // One alert was in this group before, and the new one makes two.
  await expect.poll(() => page.locator('.alert-item').count()).toBe(2);

  await page.locator('.quick-actions-widget').click();
  await page.getByRole('button', { name: 'Quiet time' }).click();
  const form = page.locator('.quiet-time-form-drawer');
  await form.getByLabel('From').selectOption('10:00 PM');
  // The same time twice is refused, while 10:00 PM to 7:00 AM passes although the end is earlier
  // on the clock: quiet time may run past midnight.
  await form.getByLabel('To').selectOption('10:00 PM');
  await form.getByLabel('Time zone').selectOption('Eastern Time');
  await form.getByRole('button', { name: 'Save' }).click();
  await form.getByText('Quiet time can’t start and end at the same time.').waitFor();
  await form.getByLabel('To').selectOption('7:00 AM');
  await form.getByRole('button', { name: 'Save' }).click();
  await page.getByText('Your quiet time is saved.').waitFor();
  await form.waitFor({ state: 'detached' });
  const saved = page.getByRole('dialog', { name: 'Quiet time' });
  await saved.getByText('10:00 PM to 7:00 AM').waitFor();
  await saved.getByRole('switch').click();
  await saved.getByText('Off', { exact: true }).waitFor();
});

test('whoever looks for an alert whose answer got lost finds it in the list', async () => {
  const { page } = await open({ ...settings, device: 'desktop' });
  await page.getByRole('button', { name: 'Transactions', exact: true }).click();
  // The list must be loaded before the route below is set up, or its own request would use up the
  // single interception.
  await page.locator('.alert-item').waitFor();
  // The request does reach the bank and the alert is made, but the page sees a broken connection.
  // With times set to 1, the list that is read afterwards comes through.
  await page.route(/\/v4\/alerts$/, (route) => route.fetch().then(() => route.abort('connectionreset')), { times: 1 });
  await makeMerchantAlert(page.locator('.create-alert-wizard'));
  await page.getByText('Check your alerts before you try again').waitFor();
  // The count goes from one to two without a second attempt, so the page has read the list again
  // by itself.
  await expect.poll(() => page.locator('.alert-item').count()).toBe(2);
});

badDay(open, 'a change of an alert', {
  at: settings.at,
  fill: async (page) => {
    await editMonthlyBalance(page);
    await page.getByRole('checkbox', { name: 'Notifications' }).check();
  },
  send: 'Save',
  done: 'Your changes are saved.',
  movesMoney: true,
});

import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();

const goOn = (page: Page) => page.getByRole('button', { name: 'Continue' }).click();

async function answer(page: Page, choice: string) {
  await page.getByText(choice).click();
  await goOn(page);
}

/**
 * Covers two screens: the amount, then whether the customer made the payment. It runs twice in the
 * first journey, with 25.00 and with the corrected 52.00.
 */
const describe = async (page: Page, amount: string) => {
  await page.getByLabel('Amount').fill(amount);
  await goOn(page);
  await answer(page, 'Yes, but something');
};

test('a payment that is not in the list is disputed with the amount as it was corrected', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/1001', device: 'desktop' });
  await page.getByRole('link', { name: 'Dispute a transaction' }).click();
  const yesterday = new Date(Date.now() - 86_400_000).toISOString().slice(0, 10);
  // The field takes month first, the request year first: 2024-03-05 is typed as 03/05/2024 and
  // expected back as 2024-03-05.
  const [year, month, day] = yesterday.split('-');
  await page.getByRole('textbox', { name: 'Date of the transaction' }).fill(`${month}/${day}/${year}`);
  await page.getByLabel('Store or person').fill('Café <b>A*B*C</b> & Co');
  await describe(page, '25.00');
  await page.getByText('I was charged more than once').click();
  await goOn(page);
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByLabel('Tell us what happened').fill('Twice within a minute');
  // Waiting for each heading keeps the second press of Back from landing on the screen that the
  // first is still leaving.
  for (const step of ['Did you make this payment?', 'Which transaction is it?']) {
    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByRole('heading', { name: step }).waitFor();
  }
  // An earlier question keeps what was typed below a later one, and asks before it is lost.
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Stay here' }).click();
  await describe(page, '52.00');
  expect(await page.getByText('$52.00').isVisible()).toBe(true);
  await goOn(page);
  await page.getByText('Twice within a minute').waitFor();
  await page.getByText('Everything I’ve said').click();
  await page.getByRole('button', { name: 'Submit dispute' }).click();
  await page.getByRole('heading', { name: /TD-200417/ }).waitFor();
  // Whatever comes after the first request lands in "more", which has to be empty: going back and
  // forth sent nothing twice.
  const [sent, ...more] = await bank.requests('POST', /transaction-disputes/);
  expect(more).toEqual([]);
  expect(sent).toMatchObject({
    path: '/v4/transaction-disputes',
    body: {
      attributes: { amount: 52, date: yesterday, type: '' },
      description: 'Café <b>A*B*C</b> & Co',
      reason: 'disputes.reason.2.reason',
      userAccountId: 1001,
    },
  });
  // toMatchObject overlooks keys that it was not given, so what must be absent is checked by
  // itself.
  expect(sent!.body).not.toHaveProperty('transactionId');
  expect(sent!.body).not.toHaveProperty('disputeType');
  await page.getByRole('button', { name: 'Done' }).click();
  // The address changes after the press, so it is polled for and not read once.
  await expect.poll(() => page.url()).toMatch(/#accounts\/1001$/);
});

const PURCHASE = '#transaction-disputes/1001/10010007';
const INTEREST = '#transaction-disputes/1003/10030001';

test('who opens a transaction that was disputed before finds the number of that dispute', async () => {
  const { page } = await open({ as: 'customer', at: PURCHASE });
  await answer(page, 'Yes, but something');
  await answer(page, 'I returned it');
  await page.getByText('Everything I’ve said').click();
  await page.getByRole('button', { name: 'Submit dispute' }).click();
  await page.getByRole('button', { name: 'Done' }).waitFor();
  // The reload throws away what the page held in memory, so the number below can't be left over
  // from the submission.
  await page.reload();
  await page.getByText('We have your dispute').waitFor();
  await page.getByRole('heading', { name: /TD-200417/ }).waitFor();
});

test('somebody else’s payment, and what the bank has booked itself, are no matter for a form', async () => {
  const { page, bank } = await open({ as: 'customer', at: PURCHASE });
  await answer(page, 'No, I don’t know');
  await page.getByText('someone else may be using your account').waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByText('Yes, but something').waitFor();
  // The second half begins in the same session, so the empty list of requests at the end speaks
  // for both halves.
  await page.goto(`/${INTEREST}`);
  await page.getByText('can’t be disputed here').waitFor();
  expect(await bank.requests('POST', /transaction-disputes/)).toEqual([]);
});

badDay(open, 'a dispute', {
  at: PURCHASE,
  // Stops with the statement ticked and the submit button not yet pressed; that button is named in
  // "send".
  fill: async (page) => {
    await answer(page, 'Yes, but something');
    await page.getByText('I returned it').click();
    await page.getByLabel('Tell us what you bought').fill('Two chairs\nreturned on Monday');
    await goOn(page);
    await page.getByText('Everything I’ve said').click();
  },
  send: 'Submit dispute',
  done: 'Your dispute is submitted',
  movesMoney: true,
});

/*
 * Buys and sells Bitcoin in a drawer and opens an account for it, with most care for prices that
 * expire and answers that get lost. order fills the drawer up to the amount, review leads on to
 * the quoted price, and the test or badDay presses the last button. To join, startJoining comes
 * before fillTaxForm, since the tax form follows the terms. Routes in the browser alter or lose
 * answers, and a shifted Date.now makes a price old without any waiting.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();

const account = '#accounts/crypto/1011';
const visit = `${account}?firstTime=true`;

/** Up to the review of a purchase or a sale. */
async function order(page: Page, side: 'Buy' | 'Sell', amount?: string) {
  await page.getByRole('button', { name: side, exact: true }).click();
  const drawer = page.getByRole('dialog');
  // The account picker is found by its role or by its label. Playwright refuses to click when a
  // locator matches several elements, hence first.
  await drawer.getByRole('combobox').or(drawer.getByLabel(/Pay from|Send the money to/)).first().click();
  await page.getByRole('option', { name: /Rent & Utilities/ }).click();
  // Without an amount the button Sell all is pressed, so only a sale can leave it out. An empty
  // string counts as no amount too.
  if (amount) await drawer.getByLabel('Amount in dollars').fill(amount);
  else await drawer.getByRole('button', { name: 'Sell all' }).click();
}

const review = (page: Page) => page.getByRole('button', { name: 'Review' }).click();
const executions = /orders\/execute\//;

test('a purchase: amounts with their fee, a price that expires, one POST without a body, a receipt and the trade', async () => {
  const { page } = await open({ as: 'customer', at: visit, device: 'desktop' });
  // The route reads this object anew for each answer, so raising preferredBalance later changes
  // what the page gets the next time it asks.
  const balance = { preferredBalance: 7.13 };
  await page.route('**/fundingAccounts', async (route) => {
    const response = await route.fetch();
    const accounts = await response.json();
    return route.fulfill({ json: accounts.map((one: any) => (one.userAccountId === 1002 ? { ...one, balance } : one)) });
  });
  await order(page, 'Buy', '5');
  for (const amount of ['', '0.98']) {
    await page.getByLabel('Amount in dollars').fill(amount);
    await review(page);
    await page.getByText(/Enter an amount that is \$1\.00/).waitFor();
  }
  // A purchase of $7 costs $7.14 with its fee, as the list of transactions shows at the end. The
  // balance of 7.13 is one cent short of that, and 7.14 is just enough.
  await page.getByLabel('Amount in dollars').fill('7');
  await review(page);
  await page.getByText('That is more than you have.').waitFor();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Leave', exact: true }).click();
  balance.preferredBalance = 7.14;
  await order(page, 'Buy', '7');
  // A key held too long leads to the review, and no further.
  await page.getByLabel('Amount in dollars').focus();
  await page.keyboard.down('Enter');
  await page.getByText('Please check your trade.').waitFor();
  // Calling down for a key that is already held sends it as a repeat, so Enter arrives here as it
  // would from a finger resting on it, and must not press Buy now.
  for (let more = 0; more < 3; more++) await page.keyboard.down('Enter');
  await page.keyboard.up('Enter');

  // A phone that slept wakes up with an old price.
  await page.evaluate(() => {
    // The original function is kept first, or the new one would call itself without end. Only the
    // page's clock jumps, by 26 seconds, which is enough for the button that asks for a new price
    // to appear.
    const now = Date.now;
    Date.now = () => now() + 26_000;
  });
  await page.getByRole('button', { name: 'Get a new price' }).click();
  // The wait begins before the click and is awaited after it, so a quick request can't slip by.
  const sent = page.waitForRequest(executions);
  await page.getByRole('button', { name: 'Buy now' }).click();
  const request = await sent;
  expect([request.method(), request.postData()]).toEqual(['POST', null]);
  await page.getByRole('heading', { name: 'Your receipt' }).waitFor();
  await page.getByRole('button', { name: 'Trade more' }).click();
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await expect.poll(() => page.locator('.crypto-actions li').first().innerText()).toContain('$7.14');
});

test('a lost answer: nothing can be left or sent again meanwhile, no word of failure, and the trade is there', async () => {
  const { page } = await open({ as: 'customer', at: visit, device: 'desktop' });
  let sent = 0;
  let goOn!: () => void;
  const isPressed = new Promise<void>((resolve) => (goOn = resolve));
  await page.route(executions, async (route) => {
    sent += 1;
    // The bank carries out the trade first; its answer is then held until goOn and dropped. In
    // between the test tries Escape and Close, and the count of 1 at the end shows that the double
    // click sent a single order.
    await route.fetch();
    await isPressed;
    return route.abort('connectionreset');
  });
  await order(page, 'Buy', '7');
  await review(page);
  await page.getByRole('button', { name: 'Buy now' }).dblclick();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Close' }).click();
  expect(await page.getByRole('button', { name: 'Back', exact: true }).count()).toBe(0);
  goOn();
  await page.getByText('Your trade may have gone through').waitFor();
  expect(await page.getByRole('button', { name: 'Get a new price' }).count()).toBe(0);
  await page.getByRole('button', { name: 'See my transactions' }).click();
  await expect.poll(() => page.locator('.crypto-actions li').first().innerText()).toContain('$7.14');
  expect(sent).toBe(1);
});

test('selling all sells all, also at a new price', async () => {
  const { page, bank } = await open({ as: 'customer', at: visit, device: 'desktop' });
  await order(page, 'Sell', '99999');
  await review(page);
  const shortage = page.getByText('That is more than you have.');
  await shortage.waitFor();
  await page.getByRole('button', { name: 'Sell all' }).click();
  await expect.poll(() => shortage.count()).toBe(0);
  await review(page);
  await page.getByText('Please check your trade.').waitFor();
  await bank.setClock(new Date(Date.now() + 3_600_000).toISOString());
  await page.evaluate(() => {
    const now = Date.now;
    Date.now = () => now() + 26_000;
  });
  const renewed = page.waitForRequest(/orders\/quote$/);
  await page.getByRole('button', { name: 'Get a new price' }).click();
  // The new quote must ask for SELL_ALL again and not for the dollars worked out before: at
  // another price the same dollars would leave a rest or exceed what is there.
  expect((await renewed).postDataJSON()).toMatchObject({ type: 'SELL_ALL', userAccountId: 1002 });
  await page.getByRole('button', { name: 'Sell now' }).click();
  await page.getByRole('button', { name: 'Trade more' }).click();
  await page.getByText('0.00000000 BTC').waitFor();
});

const fillTaxForm = async (page: Page) => {
  await page.getByLabel('First name').fill('Priya');
  await page.getByLabel('Last name').fill('Raman');
  await page.getByLabel('Social Security number').first().fill('529481630');
  await page.getByLabel('Home address').fill('77 Hope Street');
  await page.getByLabel('City').fill('Providence');
  await page.getByRole('combobox', { name: /State/ }).fill('Rhode');
  await page.getByRole('option', { name: 'Rhode Island' }).click();
  await page.getByLabel('ZIP code').fill('02906');
  await page.getByLabel(/Under penalties of perjury/).check();
};

const startJoining = async (page: Page) => {
  await page.getByRole('button', { name: 'Invest in Bitcoin' }).click();
  await page.getByLabel(/I have read the terms/).check();
  await page.getByRole('button', { name: 'Continue' }).click();
};

test('joining: terms first, then one request; the terms for entering come with the next visit', async () => {
  const { page, bank } = await open({ as: 'code', at: '#accounts/overview', device: 'desktop' });
  await page.getByRole('button', { name: 'Invest in Bitcoin' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByText('Please agree to the terms').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByLabel(/I have read the terms/).check();
  await page.getByRole('button', { name: 'Continue' }).click();
  await fillTaxForm(page);
  // The form must turn this number down by itself. The single request to enroll found below, with
  // the other number, shows that it was never sent.
  await page.getByLabel('Social Security number').first().fill('123456789');
  await page.getByRole('button', { name: 'Open my account' }).click();
  await page.getByText('This can’t be a Social Security number.').waitFor();
  await page.getByLabel('Social Security number').first().fill('529481630');
  await page.getByRole('button', { name: 'Open my account' }).click();
  await page.getByRole('button', { name: 'Go to my account' }).click();
  await page.waitForURL(/accounts\/crypto\/1011\?firstTime=true$/);
  const [joined, ...more] = await bank.requests('POST', '/v4/crypto/currency/enroll');
  expect(more).toEqual([]);
  expect(joined?.body).toMatchObject({ agreementAcknowledgement: 'ACCEPT', w9: { taxIdNumber: '529481630', state: 'RI' } });
  await page.getByText('Bitcoin market price').waitFor();
  expect(await page.getByText('Before you trade').count()).toBe(0);

  await page.goto('/#accounts/overview');
  // This address lacks the firstTime=true that joining ended with, and here the terms for entering
  // do come up: one Continue, then the box about the risks and Continue again.
  await page.goto(`/${account}`);
  const enter = page.getByRole('dialog').getByRole('button', { name: 'Continue' });
  await enter.click();
  await page.getByLabel(/understand the risks/).check();
  await enter.click();
  await expect.poll(() => page.getByRole('dialog').count()).toBe(0);
});

for (const [name, side] of [['a purchase of Bitcoin', 'Buy'], ['a sale of Bitcoin', 'Sell']] as const) {
  badDay(open, name, {
    at: visit,
    device: 'desktop',
    fill: async (page) => {
      // A refused trade needs a new price before the next try.
      const renew = page.getByRole('button', { name: 'Get a new price' });
      // Playwright runs the handler when the button is in view as it is about to act on something
      // else, so it still works for clicks made after fill has returned. The catch swallows a
      // click that fails, for instance because the button has just gone.
      await page.addLocatorHandler(renew, () => renew.click().catch(() => undefined));
      await order(page, side, '7');
      await review(page);
    },
    aside: /orders\/quote$/,
    send: `${side} now`,
    done: (page) => page.getByRole('heading', { name: 'Your receipt' }),
    movesMoney: true,
  });
}

test('joining although the answer gets lost: the account is there, and nobody joins twice', async () => {
  const { page, bank } = await open({ as: 'code', at: '#accounts/overview', device: 'desktop', expectErrors: [/ERR_/] });
  await page.route('**/crypto/currency/enroll', async (route) => {
    // Other methods on the same address pass through untouched, so only the answer to joining
    // itself gets lost.
    if (route.request().method() !== 'POST') return route.continue();
    await route.fetch();
    return route.abort('connectionreset');
  });
  await startJoining(page);
  await fillTaxForm(page);
  await page.getByRole('button', { name: 'Open my account' }).dblclick();
  await page.getByText('Welcome aboard').waitFor();
  // Both the double click and the lost answer could lead to a second request; a single POST rules
  // that out.
  expect(await bank.requests('POST', '/v4/crypto/currency/enroll')).toHaveLength(1);
});

test('a legal text that can’t be read takes no other along, and can be asked for again', async () => {
  const fail = (name: string) => ({ method: 'GET', path: `/v4/crypto/currency/disclosures/${name}`, status: 500 });
  const { page, bank } = await open({ as: 'customer', at: '#accounts/overview', before: (control) => control.answerNext(fail('tradeInfo')) });
  const terms = page.getByText('kept by our partner');
  await terms.waitFor();
  // The first visit lost another text and still showed the terms. Now the terms themselves fail,
  // prepared before the reload that asks for them, and the request that Try again sends must bring
  // them.
  await bank.answerNext(fail('termsAndConditions'));
  await page.reload();
  await page.getByText('We couldn’t load the legal information about Bitcoin.').waitFor();
  await page.getByRole('button', { name: 'Try again' }).click();
  await terms.waitFor();
});

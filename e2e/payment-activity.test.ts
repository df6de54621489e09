/*
 * Walks through scheduled payments, series and wire templates in a browser, against a bank whose
 * answers a test can replace. Canceling a series, changing one and saving a template are handed to
 * `badDay` as a step that fills, the button that sends and the text that marks success. The
 * helpers that fill stop short of sending, so a plain test can reuse them and press the last
 * button itself. Where a test replaces an answer, it does so before the press that asks for it,
 * and afterwards it looks both at the page and at what was sent.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { isQuiet, useBrowser } from './support/browser';

const open = useBrowser();

/**
 * One path serves three ways: inside a glob for `page.route`, as a piece of text to look for in a
 * request's address, and as the exact path for `answerNext`. A change has to suit all of them.
 */
const LIST = '/v4/mm/transfers';

badDay(open, 'canceling a series', {
  at: '#money-movement/transfers/4',
  fill: (page) => page.getByRole('button', { name: 'Cancel all' }).click(),
  send: 'Yes, cancel it',
  done: 'All upcoming payments to Jonas Weber are canceled.',
  movesMoney: true,
});

test('a payment for which the bank wants a second code is canceled after that one', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#money-movement/transfers/1' });
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  // Two refusals are lined up. The press on "Yes, cancel it" takes the first, the attempt after
  // the first code takes the second, and the attempt after the second code gets the bank's regular
  // answer.
  await bank.answerNext({ method: 'PUT', path: '/v3/mm/transfers/1', status: 412, body: {}, times: 2 });
  await press('Cancel it');
  await press('Yes, cancel it');
  for (let code = 0; code < 2; code++) {
    // A way to get the code that can't be chosen is passed over by `disabled: false`. `force`
    // skips Playwright's checks on whether the radio itself can be clicked, which a styled control
    // may fail.
    await page.getByRole('radio', { disabled: false }).first().check({ force: true });
    await press('Send code');
    await page.getByLabel('One-time code').fill('123456');
    await press('Verify code');
    // One PUT went out before the loop, so 2 are expected after the first code and 3 after the
    // second. Without this wait the second round could start on the form of the first.
    await expect.poll(() => bank.requests('PUT', '/v3/mm/transfers/1')).toHaveLength(code + 2);
  }
  await page.getByText(/ is canceled\.$/).waitFor();
});

/** 45 payments of a dollar, page by page. */
const offerPayments = (page: Page) =>
  page.route(`**${LIST}?*`, (route) => {
    const query = new URL(route.request().url()).searchParams;
    // Pages count from 0. With a size of 30, page 0 holds the ids 0 to 29 and page 1 the ids 30 to
    // 44, so only the second page reaches the payments dated 2025, which start at id 40.
    const [size, number] = [Number(query.get('pageSize')), Number(query.get('page'))];
    const all = Array.from({ length: 45 }, (_, id) => ({
      id,
      amount: 1,
      status: 'PENDING',
      scheduledDate: id < 40 ? '2024-04-01' : '2025-01-02',
      destination: { id: 'EXTERNAL:7', name: 'A*B*C <b>Diner</b> & Co' },
    }));
    const content = all.slice(size * number, size * (number + 1));
    // The answer tells how many payments there are but not what they add up to. The first 30 make
    // just $30.00, so a total of $45.00 can't come from the page in view alone.
    return route.fulfill({ json: { content, page: { number, size, totalElements: 45, totalPages: Math.ceil(45 / size) } } });
  });

test('the total counts all scheduled payments, whichever page is in view', async () => {
  // The start is at an address outside the list, so that the clock, the replaced answers and the
  // listener are in place before the list is first asked for. Bank and browser are set to the same
  // moment, which is already March 7 in UTC.
  const { page } = await open({ as: 'customer', at: '/_control/session', before: (bank) => bank.setClock('2024-03-06T21:30:00-05:00') });
  await page.clock.setFixedTime('2024-03-06T21:30:00-05:00');
  const asked: URLSearchParams[] = [];
  await offerPayments(page);
  // Requests for other addresses stop at `includes` and never reach `asked`, so its first and last
  // entries are the first and latest questions to the list.
  page.on('request', (request) => request.url().includes(`${LIST}?`) && asked.push(new URL(request.url()).searchParams));
  await page.goto('/#money-movement/transfers');
  await page.getByText('45 scheduled payments: $45.00').waitFor();
  // `get` gives null for a parameter that wasn't sent, so no start date may be asked for. Had
  // there been no request at all, the value would be undefined, and the comparison would fail too.
  expect([asked[0]?.get('startDate'), asked[0]?.get('status')]).toEqual([null, 'PENDING,UNAPPROVED']);
  // The tags in the name have to appear as characters. Read as markup they would vanish from the
  // text, and the count would be 0 instead of 30.
  expect(await page.getByText('A*B*C <b>Diner</b> & Co').count()).toBe(30);
  await page.getByRole('button', { name: 'Move to page 2' }).click();
  // No payment on the first page is dated 2025, so this heading proves that the second page has
  // come before the total is looked at again.
  await page.getByRole('heading', { name: '2025' }).waitFor();
  await page.getByText('45 scheduled payments: $45.00').waitFor();
  // The menu leads to the page that is open already.
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('link', { name: 'Upcoming', exact: true }).click();
  // The address stays the same, so no load marks the end of this press. The dialog has to be gone
  // before the total is checked once more.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.getByText('45 scheduled payments: $45.00').waitFor();

  const term = page.getByRole('combobox');
  await term.fill('25');
  await page.getByRole('option', { name: /\$25\.00/ }).click();
  await expect.poll(() => asked.at(-1)?.get('minAmount')).toBe('25');
  // An amount of 25 is searched as a range from 25 to 25, and from page 0, although the second
  // page was opened before. The poll above makes sure that the last request is the one of this
  // search.
  expect([asked.at(-1)?.get('maxAmount'), asked.at(-1)?.get('page')]).toEqual(['25', '0']);
});

// The third column is the path that will fail. History and transfers read the same list, while
// e-bills have one of their own.
test.each([
  ['ebills', 'Beacon Mobile', '/v3/mm/ebills'],
  ['history', 'Northern Grid', LIST],
  ['transfers', 'Northern Grid', LIST],
])('%s: what was found before is no answer to a search that fails', async (name, payee, path) => {
  const { page, bank } = await open({ as: 'customer', at: `#money-movement/${name}`, device: 'desktop' });
  const row = page.getByRole('main').getByRole('listitem').filter({ hasText: payee }).first();
  await row.waitFor();
  // Were a request of the first load still open, it could use up the failure that is meant for the
  // search.
  await isQuiet(page);
  await bank.answerNext({ method: 'GET', path, status: 500 });
  await page.getByRole('combobox').first().fill('zzz');
  await page.getByRole('combobox').first().press('Enter');
  const retry = page.getByRole('button', { name: 'Try again' });
  await retry.waitFor();
  expect(await row.count()).toBe(0);
  // The pattern takes in "0 results" as well, since a failed search hasn't found nothing: it has
  // no number to show at all.
  expect(await page.getByText(/\d (results?|scheduled payments?)\b/).count()).toBe(0);
  await retry.click();
  // The failure was lined up for one request, so the retry gets the bank's own answer, and nothing
  // matches "zzz". It is enough that the text is in the document, visible or not.
  await page.getByText('0 results').waitFor({ state: 'attached' });
});

test('what a company finds on its tabs, a customer finds in one list', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#money-movement/transfers/direct-deposit', device: 'desktop' });
  await page.getByText('Northern Grid').first().waitFor();
  expect(await page.getByRole('tab').count()).toBe(0);
  // The slash at the end of the pattern leaves the plain path out: what may not be asked for is
  // anything below it.
  expect(await bank.requests('GET', /^\/v3\/mm\/transfers\//)).toEqual([]);
});

/**
 * Expects the page of a series to be open, goes through the form without changing a value, and
 * ends where "Submit payment" can be pressed. The press is left to the caller.
 */
async function openSeries(page: Page) {
  await page.getByRole('button', { name: 'Edit all' }).click();
  const source = page.getByRole('combobox', { name: /^Pay from/ });
  const chosen = async () => {
    // What could not be read is asked for again, as a customer would.
    for (const retry of await page.getByRole('button', { name: 'Try again' }).all()) await retry.click({ timeout: 500 }).catch(() => {});
    // The field may still be on its way, or give way to an offer that has to be taken.
    return source.inputValue({ timeout: 500 }).catch(() => '');
  };
  // While the field can't be read, `chosen` gives an empty text, so the poll goes on instead of
  // failing. The short timeouts keep one button or field that vanishes from using up the whole
  // wait.
  await expect.poll(chosen, { interval: 500 }).toContain('Everyday');
  await page.getByRole('button', { name: 'Next', exact: true }).click();
  await page.getByRole('button', { name: 'Submit payment' }).waitFor();
}

badDay(open, 'changing a series', {
  at: '#money-movement/transfers/4',
  fill: openSeries,
  send: 'Submit payment',
  done: 'Your changes are saved',
  movesMoney: true,
});

test('a series that is saved as it was opened keeps all it had', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#money-movement/transfers/4' });
  await openSeries(page);
  await page.getByRole('button', { name: 'Submit payment' }).click();
  await page.getByText('Your changes are saved').waitFor();
  const [sent] = await bank.requests('PUT', '/v3/mm/transfers/4');
  // Just the fields named here are compared, so the body may carry more. The id and the memo
  // matter most: nothing was typed in this test, so they can only be here if the form passed on
  // what it had read.
  expect([sent?.query.scope, sent?.body.status, sent?.body.recurringModel]).toMatchObject([
    'ALL',
    'PENDING',
    {
      id: 900,
      amount: 50,
      frequency: 'EVERY_MONTH',
      endOption: 'INDEFINITE',
      memo: 'Guitar lessons',
      source: { id: 'INTERNAL:1001' },
      destination: { id: 'EXTERNAL:8' },
    },
  ]);
});

const templateForm = (page: Page) => page.getByRole('dialog', { name: 'New wire template' });

/**
 * Fills in the template up to the step before saving, and trips over the memo on the way. "Save
 * template" is left to the caller.
 */
async function fillTemplate(page: Page) {
  const form = templateForm(page);
  /** What could not be read is asked for again. */
  const choose = async (field: RegExp, option: string) => {
    // The options are read anew in each round, after pressing whatever offers another try.
    // Selecting waits until the wanted label is there, so a list that failed at first doesn't end
    // the test.
    await expect
      .poll(async () => {
        for (const retry of await form.getByRole('button', { name: 'Try again' }).all()) await retry.click({ timeout: 500 }).catch(() => {});
        return form.getByLabel(field).locator('option').allInnerTexts();
      }, { interval: 500 })
      .toContain(option);
    await form.getByLabel(field).selectOption(option);
  };
  await page.getByRole('button', { name: 'Wire transfer tools' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Create a wire template' }).click();
  await choose(/^From/, 'Everyday (*4821)');
  await choose(/^To/, 'Larkspur Furniture (*5512)');
  await form.getByLabel('Maximum per wire').fill('500.00');
  await form.getByLabel('Template name').fill('Furniture');
  await form.getByLabel('Memo, line 2').fill('DEF');
  await form.getByRole('button', { name: 'Continue' }).click();
  await form.getByText('Fill in this line first.').waitFor();
  await form.getByLabel('Memo, line 1').fill('ABC');
  await form.getByRole('button', { name: 'Continue' }).click();
  // `getByText` doesn't look at what is typed in a field, so this amount has to come from the step
  // that shows the entries for a last look.
  await form.getByText('$500.00').waitFor();
}

badDay(open, 'a wire template', {
  at: '#transfers/wire-templates',
  fill: fillTemplate,
  send: 'Save template',
  done: 'Furniture is saved.',
});

test('a wire begins with what its template says by now, and with none that is gone', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#transfers/wire-templates' });
  await fillTemplate(page);
  await templateForm(page).getByRole('button', { name: 'Save template' }).click();
  const begin = page.getByRole('button', { name: 'Send a wire with the template Furniture' });
  await begin.waitFor();
  /** What was done on another device since the list was read. */
  const answerNext = (wireTemplates: object[], times = 1) =>
    bank.answerNext({ method: 'GET', path: '/v4/mm/wire-templates', body: { wireTemplates, meta: { hasWireRecipients: true } }, times });
  // The template was saved with 500, and the bank now says 250. The $250.00 in the wire therefore
  // shows that the press reads the template again rather than using the list on the page.
  await answerNext([{ id: 1, name: 'Furniture', maxAmount: 250 }]);
  await begin.click();
  const wire = page.getByRole('dialog');
  await expect.poll(() => wire.getByLabel('Amount').inputValue()).toBe('$250.00');
  await wire.getByRole('button', { name: 'Close' }).click();
  await isQuiet(page);
  // Two reads in a row find no template. With a single one, a further read would get the bank's
  // own list, where Furniture still stands, and the button might not go away.
  await answerNext([], 2);
  await begin.click();
  await page.getByText('This template has been deleted.').waitFor();
  await begin.waitFor({ state: 'detached' });
  expect(await wire.count()).toBe(0);
});

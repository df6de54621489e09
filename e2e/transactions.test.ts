/*
 * Searches, filters, pages and exports the list of an account, and compares what the rows show
 * with the queries that the bank received. The page is read through locators that look anew at
 * each use, so the helpers can be called before and after the list changes. Answers that are held
 * or made to fail are queued just before the step that should meet them, because the next matching
 * request takes them.
 */
import { readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { isQuiet, useBrowser } from './support/browser';

const open = useBrowser();
/**
 * Compared as a whole with the path of a request, so lists of other accounts don't count.
 */
const path = '/v4/accounts/1001/transactions';

const searchBox = (page: Page) => page.getByRole('combobox', { name: 'Search transactions' });
const rows = (page: Page) => page.locator('.transaction-item');
const names = (page: Page) => rows(page).locator('.name').allInnerTexts();

/**
 * Filling alone does not search; Enter does.
 */
async function searchFor(page: Page, term: string) {
  await searchBox(page).fill(term);
  await searchBox(page).press('Enter');
}

test('the last of two searches wins, and is back when another account is opened', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/1001' });
  await rows(page).first().waitFor();
  // Queued after the first rows are there; any earlier, the opening of the list would take the
  // held answer instead of the search for Coastline.
  await bank.answerNext({ method: 'GET', path, held: true });
  await searchFor(page, 'Coastline');
  await searchFor(page, 'Tidewater');
  // Shows the second result while the first search is still unanswered.
  await expect.poll(() => names(page)).toEqual(Array(4).fill('Tidewater Coffee'));
  await bank.answerNow();
  await isQuiet(page);
  // Read once, after the late answer to Coastline has arrived: polling could pass before that
  // answer had its chance to replace the rows.
  expect(await names(page)).toEqual(Array(4).fill('Tidewater Coffee'));
  // The first entry is the opening of the list, which has no term.
  expect((await bank.requests('GET', path)).map(({ query }) => query.term)).toEqual([
    undefined,
    'Coastline',
    'Tidewater',
  ]);

  await page.goto('/#accounts/overview');
  // The old rows have to be gone before the other account opens, or they could be taken for its
  // own.
  await rows(page).first().waitFor({ state: 'detached' });
  await page.goto('/#accounts/1003');
  await page.getByText('Tidewater in everything').waitFor();
  await expect
    .poll(async () => (await bank.requests('GET', /1003\/transactions$/)).at(-1)?.query.term)
    .toBe('Tidewater');
});

test('both types ask for everything; without one tag only the other type is left', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/1001' });
  const lastQuery = async () => (await bank.requests('GET', path)).at(-1)?.query;
  await page.getByRole('button', { name: 'Filters' }).click();
  await page.getByLabel('Money in').check();
  await page.getByLabel('Money out').check();
  await page.getByRole('button', { name: 'Show results' }).click();
  await page.getByRole('heading', { name: 'Search results' }).waitFor();
  // Money in and money out together exclude nothing, so no type is sent at all; with Money in
  // removed, the query narrows to DEBIT.
  await expect.poll(lastQuery).toEqual({ sort: 'postDate,desc' });
  await page.getByRole('button', { name: /Remove filter.*Money in/ }).click();
  await expect.poll(lastQuery).toEqual({ sort: 'postDate,desc', type: 'DEBIT' });
});

test('a word typed above the list is searched for with the filters, and a reset clears both', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/1001' });
  const lastQuery = async () => (await bank.requests('GET', path)).at(-1)?.query;
  // No Enter here: the word has to be picked up by the button that applies the filters.
  await searchBox(page).fill('Tidewater');
  await page.getByRole('button', { name: 'Filters' }).click();
  await page.getByLabel('Money out').check();
  await page.getByRole('button', { name: 'Show results' }).click();
  await page.getByText('Tidewater in everything').waitFor();
  await expect.poll(lastQuery).toEqual({ sort: 'postDate,desc', term: 'Tidewater', type: 'DEBIT' });
  // Typed but not searched for, so the reset has to clear the field as well as the query.
  await searchBox(page).fill('Coastline');
  await page.getByRole('button', { name: 'Filters' }).click();
  await page.getByRole('button', { name: 'Reset' }).click();
  await expect.poll(lastQuery).toEqual({ sort: 'postDate,desc' });
  await page.keyboard.press('Escape');
  expect(await searchBox(page).inputValue()).toBe('');
  // Once they are known, nothing in the panel moves when it opens.
  expect(await bank.requests('GET', '/v4/transactions/codes/groups')).toHaveLength(1);
});

test('a further page that fails leaves the rows, and can be asked for again', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/1001' });
  await rows(page).first().waitFor();
  // The first page is already loaded, so the failure meets the request for the second one.
  await bank.answerNext({ method: 'GET', path, status: 500, body: { message: 'Please try again later.' } });
  await page.getByRole('button', { name: 'Show more' }).click();
  await page.getByText('Please try again later.').waitFor();
  // Pages hold 25 rows: the failed one leaves 25, the repeated one makes 50, and scrolling to the
  // end brings 75 without a press.
  expect(await rows(page).count()).toBe(25);
  await page.getByRole('button', { name: 'Show more' }).click();
  await expect.poll(() => rows(page).count()).toBe(50);
  await page.evaluate(() => window.scrollTo(0, document.body.scrollHeight));
  await expect.poll(() => rows(page).count()).toBe(75);
});

test('the export holds what the search found', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/1001', device: 'desktop', acceptDownloads: true });
  await rows(page).first().waitFor();
  // The sign is dropped in the label, "$45.00 as amount", and is back in the file as -45.00.
  await searchBox(page).fill('-45');
  await page.getByRole('option', { name: 'as amount' }).click();
  await page.getByText('$45.00 as amount').waitFor();
  await page.getByRole('button', { name: 'Export' }).click();
  await page.getByRole('button', { name: /^File type/ }).click();
  await page.getByRole('option', { name: /CSV/ }).click();
  // The wait is set up together with the click; begun after it, it could miss a quick download.
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    page.getByRole('button', { name: 'Download' }).click(),
  ]);
  const file = readFileSync(await download.path(), 'utf8').split('\r\n');
  // A header and ten rows, without a line break after the last one, which would count as a twelfth
  // entry.
  expect(file).toHaveLength(11);
  // The commas on both sides tie -45.00 to a whole field, so that -145.00 or -45.001 would not
  // pass.
  expect(file.slice(1).every((line) => line.includes('"Coastline Mobile"') && line.includes(',-45.00,'))).toBe(true);
  const preferences = () => bank.requests('PUT', /preferences\/groups\/accountDetails$/);
  // The choice of file type is saved on its own, perhaps after the download, hence the poll.
  await expect.poll(async () => (await preferences()).length).toBe(1);
});

test('where the bank offers few filters, they and the list need no pointer', async () => {
  const { page, bank } = await open({
    as: 'customer',
    at: '#accounts/1001',
    device: 'desktop',
    // Set before the first page opens, so that the app starts with it.
    before: (control) => control.setSetting('transactions.advancedTransactions.enabled', false),
  });
  await rows(page).first().waitFor();
  await searchBox(page).focus();
  await page.keyboard.type('104');
  // One after another, since each key acts on whatever the one before has given the focus to.
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };
  // Tab leaves the search box, and Enter presses what has the focus then; the check number fields
  // have to be there afterwards.
  await press('Tab', 'Enter');
  await page.getByLabel('First check number').focus();
  await page.keyboard.type('1041');
  await press('Tab');
  await page.keyboard.type('1042');
  await press('Enter');
  await page.getByText('Checks 1041 to 1042').waitFor();
  await expect.poll(() => names(page)).toEqual(['Check', 'Check']);
  // The two ends are joined into one range, and 104, typed without Enter, is sent along as the
  // term.
  expect((await bank.requests('GET', path)).at(-1)?.query).toEqual({
    checkRange: '1041-1042',
    sort: 'postDate,desc',
    term: '104',
  });

  await rows(page).first().focus();
  await press('Enter');
  await page.getByRole('dialog', { name: 'Transaction' }).waitFor();
});

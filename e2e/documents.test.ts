/*
 * Drives the documents pages in a real browser: choosing how statements and notices are delivered,
 * listing and downloading files, and enrolling accounts online. Each test opens the app through
 * `open` as some user at a hash address, acts by labels and roles, then checks both the page and
 * the requests that `bank` has recorded. `answerNext` steers one coming answer, to fail or to be
 * held until `answerNow`, so it has to be queued before the action that sends the request. The two
 * `badDay` calls at the end hand over a flow as an address, an optional fill step, a button and a
 * final text.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { isQuiet, useBrowser } from './support/browser';

const open = useBrowser();

const PREFERENCES = '/v4/edocs/preferences';
/**
 * Anchored at both ends, so loading the terms, whose path ends with their name, doesn't count as
 * accepting them.
 */
const acceptance = /^\/v4\/content\/legal\/disclosures\/.+\/accept$/;

/**
 * Options are picked by the text the customer reads, not by their value. The account's label
 * matches as a substring, so it has to fit just one control or Playwright refuses to choose.
 */
const choose = (page: Page, account: string, delivery: string) => page.getByLabel(account).selectOption({ label: delivery });

/**
 * One change in each direction, so that a single save needs two sets of terms. It returns right
 * after the click, because callers expect different things next: the terms, or the message that
 * they couldn't be loaded.
 */
const changeTwo = async (page: Page) => {
  await choose(page, 'Everyday', 'Online only');
  await choose(page, 'Rainy Day', 'Online and by mail');
  await page.getByRole('button', { name: 'Save' }).click();
};

test('giving up paper and asking for it again needs both terms, and saves once', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/documents/manage/estatements' });
  await changeTwo(page);
  const terms = page.getByRole('dialog');
  // Polled, since `allInnerTexts` doesn't wait and the dialog may be there before its terms are.
  // The order of the headings counts too.
  await expect
    .poll(() => terms.getByRole('region').getByRole('heading').allInnerTexts())
    .toEqual(['Going paperless', 'Back to paper statements']);
  await terms.getByRole('button', { name: 'Continue' }).click();
  await terms.getByText('Please accept the terms to continue.').waitFor();
  // Only after the reminder has appeared is an empty list worth anything: by then the page has
  // dealt with the click.
  expect(await bank.requests('PUT')).toEqual([]);

  await terms.getByText('I have read and accept the terms.').click();
  await terms.getByRole('button', { name: 'Continue' }).click();
  await page.getByText('Your statements will reach you the way you chose.').waitFor();
  // Loading requests are left out. What remains has to be two acceptances and then one PUT, so
  // both are sent before the save, and the two changes travel together.
  const sent = (await bank.requests()).filter(({ method, path }) => method === 'PUT' || acceptance.test(path));
  expect(sent.map(({ method }) => method)).toEqual(['POST', 'POST', 'PUT']);
  // `toEqual` allows no further account: those that weren't changed must not be sent along.
  expect(sent[2]!.body).toEqual({
    electronicDocumentType: 'STATEMENT',
    accounts: [
      { userAccountId: 1001, preference: 'ELECTRONIC', hidden: false },
      { userAccountId: 1003, preference: 'BOTH', hidden: false },
    ],
  });

  // Nothing is unsaved any more, until something else is changed.
  await terms.waitFor({ state: 'hidden' });
  // Once the dialog has closed, the keyboard focus has to be back on the button that opened it. It
  // may move a moment later, hence the poll.
  await expect.poll(() => page.getByRole('button', { name: 'Save' }).evaluate((save) => save === document.activeElement)).toBe(true);
  // Changing tabs without being asked shows that the saved choices no longer count as unsaved. The
  // change to Auto Loan then has to bring the question up.
  await page.getByRole('tab', { name: 'Notices' }).click();
  await page.getByText('when new notices are ready').waitFor();
  await choose(page, 'Auto Loan', 'Online only');
  await page.getByRole('tab', { name: 'Statements' }).click();
  await page.getByText('Leave without saving?').waitFor();
});

test('terms that arrive while the customer is asked whether to leave wait for the answer', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/documents/manage/estatements' });
  await choose(page, 'Everyday', 'Online only');
  // Has to be queued before Save, which is what asks for the terms. While the answer is held, the
  // tab can be clicked with the terms still on their way.
  await bank.answerNext({ method: 'GET', path: '/v4/content/legal/disclosures/ACCTS_ESTATEMENTS_GO_PAPERLESS', held: true });
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('tab', { name: 'Notices' }).click();
  const question = page.getByRole('dialog', { name: 'Leave without saving?' });
  await question.waitFor();
  await bank.answerNow();
  // `count` doesn't wait, so the page has to settle first; otherwise a second dialog that opens a
  // little late would go unnoticed.
  await isQuiet(page);
  expect(await page.getByRole('dialog').count()).toBe(1);
  await question.getByRole('button', { name: 'Stay here' }).click();
  await page.getByRole('dialog').getByText('Going paperless').waitFor();
});

test('without the terms nothing is saved, and the choices stay', async () => {
  const { page, bank } = await open({
    as: 'customer',
    at: '#accounts/documents/manage/estatements',
    // `bank` is only at hand once `open` has returned, so what must be in place earlier is set up
    // here.
    before: (control) =>
      control.answerNext({ method: 'GET', path: '/v4/content/legal/disclosures/ACCTS_ESTATEMENTS_GO_PAPERLESS', status: 500 }),
  });
  await changeTwo(page);
  await page.getByText('We couldn’t load the terms for this change').waitFor();
  // Compared with Home Loan so that no option value is written down here. This relies on Home Loan
  // being online only in the test data.
  expect(await page.getByLabel('Everyday').inputValue()).toBe(await page.getByLabel('Home Loan').inputValue());
  expect(await bank.requests('PUT')).toEqual([]);
  // Nothing is chosen again: the second press works with the choices that stayed, and the failure
  // was queued for one answer only.
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('dialog').getByText('Going paperless').waitFor();
});

test('an account that the bank refuses is named, and shows as it is', async () => {
  const { page } = await open({ as: 'customer', at: '#accounts/documents/manage/notices' });
  const before = await page.getByLabel('Iceland').inputValue();
  await choose(page, 'Iceland', 'Online only');
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('alert').getByText('Iceland').waitFor();
  await expect.poll(() => page.getByLabel('Iceland').inputValue()).toBe(before);
});

test('what another device changes while a save is being read back stays, and so does what was chosen since', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/documents/manage/notices' });
  await choose(page, 'Auto Loan', 'Online only');
  const elsewhere = [{ userAccountId: 1002, preference: 'ELECTRONIC', hidden: false }];
  // Written after the page has loaded its preferences, so the page can learn of it only from the
  // read that follows its own save.
  await bank.writeElsewhere('PUT', PREFERENCES, { electronicDocumentType: 'NOTICE', accounts: elsewhere });
  // Holds that read. The first load is already over, as an account could be chosen before this
  // line.
  await bank.answerNext({ method: 'GET', path: PREFERENCES, held: true });
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByText('Your notices will reach you the way you chose.').waitFor();

  // Chosen while the read is still held. The older answer, once released, must not overwrite it.
  await choose(page, 'Student Checking', 'Online only');
  await bank.answerNow();
  await expect.poll(() => page.getByLabel('Rent & Utilities').inputValue()).toBe(await page.getByLabel('Auto Loan').inputValue());
  await page.getByRole('button', { name: 'Save' }).click();
  // Three in all: the write from elsewhere, the first save and the second one.
  await expect.poll(async () => (await bank.requests('PUT', PREFERENCES)).length).toBe(3);
  // `toMatchObject` still compares the length of arrays, so the last save carries account 1015
  // alone and doesn't repeat Auto Loan or the other device's change.
  expect((await bank.requests('PUT', PREFERENCES)).at(-1)?.body).toMatchObject({ accounts: [{ userAccountId: 1015 }] });
});

test('two years of statements, the newest first, each a file that opens', async () => {
  const { page, bank } = await open({
    as: 'customer',
    at: '#accounts/documents',
    device: 'desktop',
    // The fixed clock makes the dates below predictable: on 10 December 2026 the newest statement
    // is from 30 November, and 2026 has 11 documents.
    before: (control) => control.setClock('2026-12-10T15:00:00Z'),
  });
  await page.getByRole('button', { name: /First Home Savings/ }).waitFor();
  expect(await page.getByRole('button', { name: /Student Checking/ }).count()).toBe(0);

  const account = page.getByRole('button', { name: /Everyday/ });
  // The first request for the list fails, so opening the account has to offer another try.
  await bank.answerNext({ method: 'GET', path: '/v4/edocs/accounts/1001/links', status: 500 });
  await account.click();
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('heading', { name: /^2026, 11 documents/ }).waitFor();
  // The label ends with the date, and a date such as 11/30/2026 is ten characters long.
  const dates = await page.getByRole('group', { name: /^Statement from/ }).evaluateAll((cards) =>
    cards.map((card) => card.getAttribute('aria-label')!.slice(-10)),
  );
  expect(dates[0]).toBe('11/30/2026');
  expect(dates.slice(-1)).toEqual([expect.stringMatching(/^0\d\/\d\d\/2025$/)]);

  // Listening starts before the click, or a quick request could be missed. It listens on the whole
  // context because the file may be asked for by another page than this one.
  const [file] = await Promise.all([
    page.context().waitForEvent('request', (request) => request.url().endsWith('/edocs/view/1001/STATEMENT/2026-11-30')),
    page.getByRole('button', { name: 'Download the statement from 11/30/2026' }).click(),
  ]);
  // Fetched again through the context, which shares the cookies of the browser, to read the
  // headers.
  const answer = await page.context().request.get(file.url());
  expect(answer.headers()['content-type']).toBe('application/pdf');
  // "Open" shows a page, "Download" keeps a file.
  expect(answer.headers()['content-disposition']).toBe('attachment; filename="statement-4821-2026-11-30.pdf"');

  await page.bringToFront();
  await account.click();
  await page.getByRole('group', { name: /^Statement from/ }).first().waitFor({ state: 'hidden' });
  await account.click();
  await page.getByRole('group', { name: /^Statement from/ }).first().waitFor();
  // The failed request and its repetition make two. Closing and opening the account again must not
  // add a third.
  expect(await bank.requests('GET', '/v4/edocs/accounts/1001/links')).toHaveLength(2);
});

test('whoever may not see tax documents sees none, by their address either', async () => {
  const { page, bank } = await open({ as: 'code', at: '#accounts/documents/tax' });
  await page.getByText('You have no tax documents yet.').waitFor();
  expect(await page.getByRole('tab', { name: 'Taxes' }).count()).toBe(0);
  // Hiding the tab isn't enough: the list must not even be requested when the address is entered
  // directly.
  expect(await bank.requests('GET', '/v4/edocs/TAX')).toEqual([]);
});

test('from an account on paper to its statements online, which its page then offers', async () => {
  const { page } = await open({ as: 'customer', at: '#accounts/1002/manage' });
  await page.getByRole('button', { name: 'Get documents online' }).click();
  const offered = page.getByRole('group', { name: 'Accounts' });
  await offered.getByLabel('Rent & Utilities').waitFor();
  expect(await offered.getByRole('checkbox').count()).toBe(5);
  expect(await offered.getByLabel('Rainy Day').count()).toBe(0);
  // Rent & Utilities isn't ticked here, yet it is among the accounts turned on below: the form
  // opens with the account the customer came from already chosen.
  await offered.getByLabel('Iceland').check();
  await page.getByRole('button', { name: 'Turn on' }).click();
  const result = page.getByRole('status').filter({ hasText: 'Online statements are on for' });
  // `[^]*` also runs across line breaks, which a dot wouldn't. The successes have to come before
  // the refusal.
  expect(await result.innerText()).toMatch(/are on for[^]*Rent & Utilities[^]*couldn’t turn them on for[^]*Iceland/);

  await page.getByRole('button', { name: /Rent & Utilities/ }).click();
  // Only the hash differs, so the browser doesn't load the page anew: the account page has to know
  // of the change by itself.
  await page.goto(page.url().replace(/#.*/, '#accounts/1002/manage'));
  await page.getByRole('button', { name: 'Stop paper mail' }).waitFor();
  await page.getByRole('button', { name: 'Documents', exact: true }).click();
  await page.getByRole('group', { name: /^Statement from/ }).first().waitFor();
});

test('an enrolment changes only what was ticked, wherever it was opened', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/1003/documents/enrollment/estatements' });
  await page.getByLabel('Auto Loan').check();
  await page.getByRole('button', { name: 'Turn on' }).click();
  await page.getByText('Online statements are on for').waitFor();
  const [sent] = await bank.requests('PUT', PREFERENCES);
  // Opened from account 1003 but ticked for 1006, so only 1006 may be sent.
  expect(sent!.body.accounts).toEqual([{ userAccountId: 1006, preference: 'BOTH', hidden: false }]);
});

test('where the bank wants to know that files can be opened, the code in one leads on, however it is typed', async () => {
  const { page, bank } = await open({
    as: 'customer',
    at: '#accounts/documents/enrollment/notices',
    before: (control) => control.setSetting('accounts.notices.pdf.verification.enabled', true),
  });
  const code = page.getByPlaceholder('Code from the document');
  await code.fill('wrong');
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByText('This isn’t the code in the document').waitFor();
  await code.fill('aB12c');
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByLabel('All accounts').check();
  await page.getByRole('button', { name: 'Turn on' }).click();
  await page.getByText('Online notices are on for').waitFor();
  // The code goes out with its capitals and small letters as typed.
  expect((await bank.requests('PUT', PREFERENCES))[0]!.body.code).toBe('aB12c');
});

badDay(open, 'a change of delivery', {
  at: '#accounts/documents/manage/estatements',
  // This change gets from Save straight to the final text. Giving up paper would stop at the terms
  // first.
  fill: (page) => choose(page, 'Auto Loan', 'Online and by mail'),
  send: 'Save',
  done: 'Your statements will reach you the way you chose.',
});

// No fill step is needed, because the account in the address is already ticked when the form
// opens.
badDay(open, 'an enrolment', {
  at: '#accounts/1002/documents/enrollment/estatements',
  send: 'Turn on',
  done: 'Online statements are on for',
});

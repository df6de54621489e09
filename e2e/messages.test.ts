/*
 * Drives the alerts and the secure messages in a browser: counting, paging, selecting, deleting,
 * searching, writing, attaching and replying. A test usually steers the bank's next answers first,
 * then acts on the page, then compares what is drawn with the requests the bank received. Queued
 * answers have to be in place before the click that asks for them, and a held one stays open until
 * it is let go. Waiting for something visible comes before a check that something is absent, which
 * would otherwise pass too early.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { isQuiet, useBrowser } from './support/browser';

const open = useBrowser();

const messages = { as: 'customer', at: '#messages' } as const;
const alerts = { as: 'customer', at: '#alerts' } as const;
/**
 * The order matters: the pairs of numbers in the test of the counts follow it, alerts first and
 * secure messages second.
 */
const STATS = ['/v3/messages/stats', '/v3/messages/secure/stats'];

const entries = (page: Page) => page.locator('.message-list-item');
const subjects = (page: Page) => page.locator('.message-list-item .title').allInnerTexts();
/**
 * Without exact, the name would match as part of a longer one and without regard to capitals.
 */
const writeTo = (page: Page) => page.getByRole('textbox', { name: 'Message', exact: true });

/**
 * The stars, the tag and the ampersand are there on purpose: later checks expect them back as
 * plain characters, neither formatted nor escaped twice.
 */
async function fillMessage(page: Page) {
  await page.getByLabel('Subject').fill('Fee *waived* <b>today</b>');
  await page.getByLabel('Topic').selectOption('Accounts');
  await page.getByLabel('Issue').selectOption('Fees');
  await writeTo(page).fill('Thank you & goodbye');
}

// Time is moved by hand here. Each round is one minute with a single key press in it, so the
// number of reads can be foretold exactly: one at the start and one more for each minute of
// typing.
test('both counts are read while somebody types, without a progress bar, and no longer when they stop', async () => {
  const { page, bank } = await open({ as: 'customer', at: '/_control/session' });
  // The clock has to be in place before the application loads, so that the timers it starts are
  // the ones moved by hand. That is why the browser opens on a control page first.
  await page.clock.install();
  await page.goto('/#messages/new');
  const asked = async () => Promise.all(STATS.map(async (path) => (await bank.requests('GET', path)).length));
  await writeTo(page).waitFor();
  await expect.poll(asked).toEqual([1, 1]);
  for (let minute = 1; minute <= 5; minute++) {
    // The key falls at 40 seconds and the minute is full 20 seconds later. After the third round,
    // for example, each path has been asked 1 + 3 = 4 times.
    await page.clock.runFor('00:40');
    await writeTo(page).press('a');
    await page.clock.runFor('00:20');
    await expect.poll(asked).toEqual([1 + minute, 1 + minute]);
    // One from before may still be fading; a new one would stay, since the clock stands.
    await expect.poll(() => page.locator('#nprogress').count()).toBe(0);
  }
  // Five more minutes pass without a key press. The count stays at the 6 reached while typing, 1 +
  // 5, where reading on would have brought it to about 11.
  await page.clock.runFor('05:00');
  // This is a short wait in real time, so that a request started by the last jump of the clock
  // could still reach the bank and be counted.
  await page.waitForTimeout(200);
  expect(await asked()).toEqual([6, 6]);
});

test('deleted alerts stay away when more are shown, and the bank’s pages are joined without a gap', async () => {
  const { page } = await open(alerts);
  await page.getByRole('checkbox', { name: /Your weekly balance/ }).first().check();
  await page.getByRole('checkbox', { name: /Check 1042/ }).check();
  await page.getByRole('button', { name: 'Delete the selected' }).first().click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  // The first page of ten loses the two deleted alerts, which leaves 8.
  await expect.poll(() => entries(page).count()).toBe(8);
  await page.getByRole('button', { name: 'Show more' }).click();
  // The total is now 20 and not 18: two alerts moved up on the bank's side when two were deleted,
  // and simply adding the bank's second page to the 8 would skip them.
  await expect.poll(() => entries(page).count()).toBe(20);
  expect((await subjects(page)).filter((subject) => subject === 'Check 1042 has cleared')).toEqual([]);
  await page.getByRole('button', { name: 'Show more' }).click();
  // The bank had 25 alerts and two are gone, so the last step adds three and the button has
  // nothing more to offer.
  await expect.poll(() => entries(page).count()).toBe(23);
  expect(await page.getByRole('button', { name: 'Show more' }).count()).toBe(0);
});

// Selecting all reaches beyond the alerts drawn so far, so the page can't send the ids of
// everything it deletes. It sends the exceptions instead.
test('with all selected, only the alerts that were left out remain', async () => {
  const { page, bank } = await open({ ...alerts, device: 'desktop' });
  await page.getByRole('checkbox', { name: 'Select all' }).check();
  await page.getByRole('checkbox', { name: /Sign-in from a new device/ }).uncheck();
  await page.getByRole('checkbox', { name: /Check 1042/ }).uncheck();
  // All 25 count as selected although the list shows them in pages; the two cleared boxes bring
  // that to 23.
  await page.getByText('23 of 25 alerts selected').waitFor();
  await page.getByRole('button', { name: 'Delete the selected' }).click();
  await page.getByRole('dialog', { name: 'Delete these alerts?' }).getByRole('button', { name: 'Delete' }).click();
  await expect.poll(() => subjects(page)).toEqual(['Sign-in from a new device', 'Check 1042 has cleared']);
  expect(await page.getByRole('button', { name: 'Show more' }).count()).toBe(0);
  const [sent] = await bank.requests('DELETE', '/v3/messages/bulk-delete');
  // Together with selectAll the ids name what is kept, not what is deleted: two ids for the two
  // cleared boxes. Read the other way round, the request would delete just the alerts the customer
  // wanted to keep.
  expect(sent?.body).toEqual({ messageIds: [4023, 4022], selectAll: true });
});

// Selecting all stands for a search and a number, here three alerts. If either no longer fits what
// the bank has, nothing may be deleted, because the customer would lose alerts that were not on
// the screen.
test('“all” is never more than the customer has seen', async () => {
  const { page, bank } = await open({ ...alerts, expectErrors: [/status of 500/] });
  const all = page.getByRole('checkbox', { name: 'Select all' });
  const search = page.getByRole('textbox', { name: 'Search alerts' });
  await search.fill('deposit');
  await search.press('Enter');
  await all.check();
  await page.getByText('3 of 3 alerts selected').waitFor();

  // Another one comes before the answer to the question.
  await page.getByRole('button', { name: 'Delete the selected' }).first().click();
  const list = { method: 'GET', path: '/v3/messages' };
  // This answer is set once the dialog is open, so it goes to the list request made on confirming.
  // It reports 4 hits where the customer agreed to 3, and the deletion is called off.
  await bank.answerNext({ ...list, body: { results: [], page: { number: 0, size: 10 }, total: { hits: 4, pages: 1 } } });
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await page.getByText('This list has changed').waitFor();
  await page.locator('.toast-wrapper').getByRole('button').click();

  // The filter goes, and the answer gets lost: what stands there is still what was searched for.
  await bank.answerNext({ ...list, status: 500 });
  await page.getByRole('button', { name: /Remove filter/ }).click();
  // With the filter gone but its new list not loaded, the old three entries no longer match the
  // search in force. The box is locked so that all can't come to mean every alert.
  await expect.poll(() => all.isDisabled()).toBe(true);
  // This covers both halves of the test, the changed list and the lost answer.
  expect(await bank.requests('DELETE', '/v3/messages/bulk-delete')).toEqual([]);
});

test('a search for an old alert leaves nothing old to be new, and markup in an alert runs no code', async () => {
  // Reading markup apart is reported already, though nothing of it runs.
  const { page, bank } = await open({ ...alerts, expectErrors: [/inline event handler/] });
  const tags = page.locator('.message-list-item').getByText('New', { exact: true });
  // Counting starts at zero, so this waits for a sixth tag. It proves that there were tags to lose
  // before their absence is checked.
  await tags.nth(5).waitFor();
  const search = page.getByRole('textbox', { name: 'Search alerts' });
  await search.fill('yearly review');
  await search.press('Enter');
  await expect.poll(() => subjects(page)).toEqual(['Reminder: yearly review of your accounts']);
  await page.getByRole('button', { name: /Remove filter/ }).click();
  await expect.poll(() => entries(page).count()).toBe(10);
  // Ten alerts are back at this point, so the zero is about the tags and not about a list still
  // loading.
  expect(await tags.count()).toBe(0);

  // The subject and the body are treated differently: the body's bold text is kept as markup while
  // its event handler is taken out, and the stars in the subject are shown as they are.
  await bank.answerNext({
    method: 'GET',
    path: '/v3/messages/77',
    body: { id: 77, msgType: 'REMINDER', sourceTimestamp: '2026-03-05T14:03:00.000-05:00', subject: 'Fee *waived*', body: '<img src=x onerror=alert(1)><b>Hello</b>', status: 'SEEN' },
  });
  await page.goto('/#alerts/77');
  await page.locator('.alert-body b').getByText('Hello').waitFor();
  await page.getByRole('heading', { name: 'Fee *waived*' }).waitFor();
  expect(await page.locator('.alert-body').innerHTML()).not.toContain('onerror');
});

// Sending has to wait for the files, and a failed attempt must keep the text and the files already
// uploaded. The second attempt then uses those uploads again.
test('files go along with a message that is sent while they are still on their way', async () => {
  const { page, bank } = await open({ ...messages, at: '#messages/new' });
  await fillMessage(page);
  const upload = { method: 'POST', path: '/v4/messages/secure/attachment' };
  // Answers are used up in the order they were queued. This plain one goes to the first upload so
  // that the held one falls to the second.
  await bank.answerNext(upload);
  await bank.answerNext({ ...upload, held: true });
  const photo = { name: 'image.jpg', mimeType: 'image/jpeg' };
  await page.locator('input[type=file]').setInputFiles([
    { ...photo, buffer: Buffer.from('one') },
    { name: 'film.pdf', mimeType: 'application/pdf', buffer: Buffer.alloc(5_000_001) },
    { ...photo, buffer: Buffer.from('second') },
  ]);
  await page.getByText('“film.pdf” is larger than 5 MB').waitFor();
  await bank.answerNext({ method: 'POST', path: '/v4/messages/secure', status: 500, body: { message: 'Out of order' } });
  await page.getByRole('button', { name: 'Send' }).click();
  // The message was already on its way to being sent when the second upload was still open.
  // Letting that go is what allows the request that fails with the 500.
  await bank.answerNow();
  await page.getByText('Out of order').waitFor();
  expect(await writeTo(page).inputValue()).toBe('Thank you & goodbye');
  expect(await page.getByRole('listitem', { name: /^Attachment/ }).count()).toBe(2);

  await page.getByRole('button', { name: 'Send' }).click();
  await page.getByText('Your message was sent.').waitFor();
  await page.getByRole('heading', { name: 'Fee *waived* <b>today</b>' }).waitFor();
  // The first request is the one that was refused, so the second is taken.
  const [, sent] = await bank.requests('POST', '/v4/messages/secure');
  const [entry] = sent!.body.messageDetails;
  expect(entry.fileAttachments).toHaveLength(2);
  // Still two uploads after two attempts: the retry didn't send the files again.
  expect(await bank.requests('POST', '/v4/messages/secure/attachment')).toHaveLength(2);

  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Download this file' }).first().click();
  expect((await download).suggestedFilename()).toBe('image.jpg');
});

// Send is pressed while the upload is held, then the page is left. The upload's answer comes after
// that and must not set off the sending that was waiting for it.
test('a message that was given up while its file was on its way is not sent', async () => {
  const { page, bank } = await open({ ...messages, at: '#messages/new' });
  await fillMessage(page);
  await bank.answerNext({ method: 'POST', path: '/v4/messages/secure/attachment', held: true });
  await page.locator('input[type=file]').setInputFiles({ name: 'image.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('one') });
  await page.getByRole('button', { name: 'Send' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('dialog', { name: 'Leave without sending?' }).getByRole('button', { name: /^Leave/ }).click();
  await entries(page).first().waitFor();
  await bank.answerNow();
  // The check for an absent request means something only when the page has had time to react to
  // the late answer.
  await isQuiet(page);
  expect(await bank.requests('POST', '/v4/messages/secure')).toEqual([]);
});

// Follows one thread from unread to read, through a reply, to the bank's next answer, with the
// count in the navigation checked at each turn.
test('an answer counts until it is read, and a new one comes a minute after writing', async () => {
  const { page, bank } = await open(messages);
  await page.getByRole('link', { name: 'Messages, 1 unread' }).waitFor();
  await page.getByRole('button', { name: /Fee on my checking account/ }).click();
  await page.getByText('refunded $12.00').waitFor();
  await page.getByRole('link', { name: 'Messages, 0 unread' }).waitFor();
  expect(await bank.requests('PUT', /^\/v3\/messages\/secure\/\d+\/read$/)).toHaveLength(1);

  await page.getByRole('button', { name: 'Reply' }).click();
  await writeTo(page).fill('Thank you');
  await page.getByRole('button', { name: 'Back' }).click();
  // Staying must keep the draft: the text is not typed again before it is sent.
  await page.getByRole('dialog', { name: 'Leave without sending?' }).getByRole('button', { name: 'Stay here' }).click();
  await page.getByRole('button', { name: 'Send' }).click();
  await page.getByText('Your message was sent.').waitFor();
  await page.locator('.thread-entry').getByText('Thank you', { exact: true }).waitFor();
  // Moving the bank's clock 61 seconds on makes the answer due without a real wait of a minute.
  // The page's own clock is not touched.
  await bank.setClock(new Date(Date.now() + 61_000).toISOString());
  const replies = await page.locator('.thread-entry').count();
  // Reports activity directly to the store, so that the page reads its counts again. The replies
  // are counted before this, since the new one may arrive at once.
  await page.evaluate(() => (window as any).velto.store.dispatch({ type: 'USER_ACTIVE' }));
  await page.getByRole('link', { name: 'Messages, 1 unread' }).waitFor();
  await expect.poll(() => page.locator('.thread-entry').count()).toBe(replies + 1);
});

test('the native app is told to read its own badges, and the bank is not asked', async () => {
  const { page, bank } = await open({ ...messages, at: '/native/#messages' });
  await entries(page).first().waitFor();
  const calls: { type: string; data: { type: string } }[] = await page.evaluate(() => (window as any).shell.calls);
  // Two calls are expected, one for each badge and in this order. Inside the shell they take the
  // place of the two requests for counts that the browser version makes.
  expect(calls.filter(({ type }) => type === 'updateBadge').map(({ data }) => data.type)).toEqual(['alerts', 'messages']);
  expect(await bank.requests('GET', /\/stats$/)).toEqual([]);
});

// Two deletions run for one click and only one succeeds. The list has to wait for both before it
// is drawn again, and the refused message stays selected so that it can be tried again.
test('after a delete that went half through, the list shows what is left', async () => {
  const { page, bank } = await open(messages);
  await page.getByRole('checkbox', { name: /Your new card/ }).check();
  await page.getByRole('checkbox', { name: /Fee on my checking/ }).check();
  // The answer for the one id is queued ahead of the general pattern. Otherwise the pattern would
  // also fit the message that is to be refused.
  await bank.answerNext({ method: 'DELETE', path: '/v3/messages/secure/7001', status: 500, body: { message: 'Out of order' } });
  // The refusal comes before the other one is deleted.
  await bank.answerNext({ method: 'DELETE', path: '/v3/messages/secure/:id', delay: 1000 });
  await page.getByRole('button', { name: 'Delete the selected' }).first().click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await page.getByText('Out of order').waitFor();
  await page.getByText('1 message selected').waitFor();
  expect(await page.getByText('Your new card').count()).toBe(0);
});

// Hands the same filling steps to the shared checks, so the form is completed there just as in the
// tests above.
badDay(open, 'a message to the bank', {
  at: '#messages/new',
  fill: fillMessage,
  send: 'Send',
  done: 'Your message was sent.',
  movesMoney: true,
});

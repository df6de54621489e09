/*
 * Checks how the application gets on with what comes from outside it: extension scripts, insight
 * widgets, a card portal and an embedded survey. Script lists are arranged as the bank's next
 * answer and script bodies through Playwright routes, and both have to stand before the page that
 * needs them loads. That is why some tests open another address first, prepare the answers and
 * then go to the one under test. Several tests also prove that something does not happen, by
 * waiting for a later sign and looking for traces afterwards.
 */
import { expect, test } from 'vitest';
import { isQuiet, useBrowser } from './support/browser.ts';

const open = useBrowser();

/**
 * The key becomes the script's file name and the value its body. One registers a reducer that
 * throws whenever it runs, one a menu entry without an address, and one a route without a path,
 * whose text would show if it were taken to match the page.
 */
const broken = {
  reducer: `velto.registerExtension({ init: ({}, done) => {
    velto.reducerRegistry.register('broken', () => { throw new Error('broken reducer'); });
    done();
  } });`,
  menu: `velto.registerExtension({ getNavConfig: () => [{ title: 'Nowhere', root: true, role: 'authenticated' }] });`,
  route: `velto.registerExtension({ getRouteConfig: () => [{ component: () => 'covers everything' }] });`,
};

test('three broken extensions take nothing away from the customer', async () => {
  const extensions = Object.keys(broken).map((name) => ({ assetType: 'SCRIPT', path: `/extensions/${name}.js` }));
  const { page, bank } = await open({
    device: 'desktop',
    as: 'customer',
    at: '/featuretour/',
    expectErrors: [/reducer of "broken" failed/, /left out/],
  });
  // This has to come before the goto below, which makes the application ask for the list.
  await bank.answerNext({ method: 'GET', path: '/v3/extensions/assets', body: { extensions, fonts: [] } });
  for (const [name, body] of Object.entries(broken)) {
    // The star at the end lets the address carry a query after .js.
    await page.route(`**/extensions/${name}.js*`, (route) => route.fulfill({ contentType: 'text/javascript', body }));
  }
  await page.goto('/');
  await page.locator('.account-item', { hasText: 'Everyday' }).waitFor();
  // The link stands for the application's own menu, which the broken entry must not push out; the
  // text below would betray the route without a path.
  expect(await page.getByRole('navigation').getByRole('link', { name: 'Accounts' }).count()).toBeGreaterThan(0);
  expect(await page.getByText('covers everything').count()).toBe(0);
});

test('a slow extension still adds to the menus of a customer whose session this browser meets for the first time', async () => {
  const { page, bank } = await open({ device: 'desktop', as: 'customer', at: '/featuretour/' });
  const extensions = [{ assetType: 'SCRIPT', path: '/extensions/slow.js' }];
  await bank.answerNext({ method: 'GET', path: '/v3/extensions/assets', body: { extensions, fonts: [] } });
  const item = { title: 'Slow news', href: 'news', role: 'authenticated', root: true };
  await page.route('**/extensions/slow.js*', async (route) => {
    // The script is held back until the session's answer has come and for one second more, so its
    // entry arrives late. waitForResponse sees only answers that come after it is called, so the
    // script has to be asked for before the session is answered.
    await page.waitForResponse('**/v3/auth/session');
    await new Promise((resolve) => setTimeout(resolve, 1000));
    const body = `velto.registerExtension({ getNavConfig: () => [${JSON.stringify(item)}] });`;
    await route.fulfill({ contentType: 'text/javascript', body });
  });
  await page.goto('/');
  await page.getByRole('navigation').getByRole('link', { name: 'Slow news' }).waitFor();
});

test('insights stand in the overview, and a press leads to one of them', async () => {
  const { page, bank } = await open({ device: 'desktop', as: 'customer', at: '#accounts/overview' });
  const teaser = page.locator('.helpful-tools-section').getByRole('button', { name: 'A subscription went up' });
  await teaser.waitFor();
  // A window made narrow for a while has its tools elsewhere.
  await page.setViewportSize({ width: 400, height: 900 });
  await page.locator('.quick-actions-container').getByText('Insights').waitFor();
  await page.setViewportSize({ width: 1280, height: 900 });
  // The locator is looked up again here, so it finds the teaser of the wide layout although the
  // narrow one came in between.
  await teaser.click();
  await page.getByText('Your music subscription rose').waitFor();
  await page.waitForURL(/#insights\/subscription$/);
  expect(await page.getByText('Groceries cost less').count()).toBe(0);
  // One request in all: neither the two changes of width nor opening the insight generates them
  // again.
  expect(await bank.requests('POST', '/v4/personetics/generate-insights')).toHaveLength(1);

  // Hands a navigation event to the page's global EventDelegate, with a target of the test's
  // choice.
  const send = (target: string) =>
    page.evaluate((navigateTarget) => {
      const { EventDelegate } = window as unknown as { EventDelegate: new () => { widgetEvent(...event: object[]): void } };
      const data = { actionType: 'externalNavigation', navigateTarget };
      new EventDelegate().widgetEvent({}, { requestString: 'navigateToPage', data });
    }, target);
  // The // makes a comment of the # behind it, so the target is a runnable script that contains a
  // hash as well. The proper target sent next serves as the sign to wait for: once the teaser is
  // back, a title set by the first would show.
  await send('javascript:document.title="taken"//#');
  await send('#accounts/overview');
  await teaser.waitFor();
  expect(await page.title()).not.toBe('taken');
});

test('where the file that extensions draw with gets lost, the overview does without them, and their own page offers another try', async () => {
  const { page } = await open({ device: 'desktop', as: 'customer', expectErrors: [/lacks its components/] });
  // The route has to stand before the goto, or the file could already be loaded.
  await page.route('**/pageKit-*', (route) => route.abort());
  await page.goto('/#accounts/overview');
  await page.getByText('Everyday').first().waitFor();
  await isQuiet(page);
  await page.goto('/#insights');
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await tryAgain.waitFor();
  // The block is lifted before the press, so the second try succeeds only if the file is really
  // asked for again.
  await page.unroute('**/pageKit-*');
  await tryAgain.click();
  await page.getByText('Your music subscription rose').waitFor();
});

test('a card’s portal gets what the bank vouches for, and a refusal is told', async () => {
  const { page, bank } = await open({ device: 'desktop', as: 'customer', at: '#accounts/1007' });
  const header = page.locator('.account-details-header');
  // Without exact, the name would also match the button Manage rewards.
  const manage = header.getByRole('button', { name: 'Manage', exact: true });
  await manage.waitFor();
  expect(await header.locator('.manage-account-button').innerText()).toBe('Account details');
  // Further down the page a small header has to offer the same button; scrolling back brings the
  // large one into view for the clicks below.
  await page.mouse.wheel(0, 900);
  await page.locator('.mini-account-details').getByRole('button', { name: 'Manage', exact: true }).waitFor();
  await page.mouse.wheel(0, -900);
  // The wait begins before the click, since a window that opens at once would otherwise be missed.
  const rewards = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Manage rewards' }).click();
  await (await rewards).getByText('SAMLResponse').waitFor();
  await page.bringToFront();
  // The second time, the first window is still open.
  for (const _time of [1, 2]) {
    const opened = page.waitForEvent('popup');
    await manage.click();
    await (await opened).getByText('SAMLResponse').waitFor();
    await page.bringToFront();
  }
  await bank.answerNext({ method: 'GET', path: '/ssode/1007', status: 500 });
  await manage.click();
  await page.getByText('We can’t open your card’s site right now').waitFor();

  // What the bank tells about the next account comes late: until then the card's must not count.
  await bank.answerNext({ method: 'GET', path: '/v4/accounts/:id/attributes/formatted', held: true });
  // A wrong state may last too short a time to be caught from outside. The observer looks at each
  // change of the page, and the title keeps the trace if the header named Rainy Day while it still
  // held an sso-link.
  await page.evaluate(() => {
    new MutationObserver(() => {
      const header = document.querySelector('.account-details-header:has(.sso-link)');
      if (header?.textContent.includes('Rainy Day')) document.title = 'a button too many';
    }).observe(document.body, { childList: true, subtree: true });
    location.hash = '#accounts/1003';
  });
  // The request has to have reached the bank before answerNow lets the held answer go.
  await expect.poll(async () => (await bank.requests('GET', /1003\/attributes/)).length).toBe(1);
  await bank.answerNow();
  await page.locator('.account-details-header', { hasText: 'Rainy Day' }).waitFor();
  await isQuiet(page);
  expect(await page.title()).not.toBe('a button too many');
});

test('the native app gets the card portal’s form as a page to show', async () => {
  const { page } = await open({ as: 'customer', at: '/native/#accounts/1007' });
  // No popup is awaited here: the form appears in a frame inside the page.
  await page.locator('.account-details-header').getByRole('button', { name: 'Manage', exact: true }).click();
  await page.frameLocator('.native-document iframe').getByText('SAMLResponse').waitFor();
});

test('the survey leads back to the accounts; the same word from a stranger does not', async () => {
  const { page } = await open({ device: 'desktop', as: 'customer', at: '#self-service/feedback' });
  const finish = page.frameLocator('.surveyWrapper iframe').getByRole('button', { name: 'Finish the survey' });
  await finish.waitFor();
  // The page posts this to itself, so the word is right but the sender is not the survey's frame.
  await page.evaluate(() => window.postMessage('Redirect-1', '*'));
  // Nothing is meant to happen, so there is no event to wait for, just a short time in which it
  // could go wrong.
  await page.waitForTimeout(300);
  expect(new URL(page.url()).hash).toBe('#self-service/feedback');
  await finish.click();
  await page.waitForURL(/#\/?accounts/);
});

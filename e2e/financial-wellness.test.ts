/*
 * Drives the goals, budget and insights of the financial wellness pages and compares what they
 * show with the requests the bank has received. Tests that depend on the date go through
 * openInMay, which gives bank and browser the same clock. For changes that are sent to the bank,
 * badDay is told how to reach and fill a form, what sends it and what shows that it is done. The
 * helpers for the budget build on one another: the tab has to be open before a budget can be
 * created or a category unfolded.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();

/** The machine may be busy. */
const dashboard = '#financial-wellness/dashboard';
const noon = '2024-05-17T12:00:00-04:00';

/** Bank and browser stand at the same moment. */
async function openInMay(options: Parameters<typeof open>[0]) {
  // device stands before the spread and can be overridden; at and before stand after it and
  // cannot. A caller's own address is used in the goto below instead.
  const visit = await open({ device: 'desktop', ...options, at: '/_control/session', before: (bank) => bank.setClock(noon) });
  // The clock is installed before the page under test loads, so its scripts start out with the May
  // date and not with the real one.
  await visit.page.clock.install({ time: noon });
  await visit.page.goto(`/${options?.at ?? dashboard}`);
  return visit;
}

/**
 * Stops short of saving, because the press on Save goal is the step that badDay is given as send.
 */
const fillSavingsGoal = async (page: Page) => {
  await page.getByRole('button', { name: 'New goal' }).first().click();
  await page.getByRole('button', { name: 'Get started' }).click();
  await page.getByRole('textbox', { name: 'Name' }).fill('New car');
  await page.getByLabel('Amount you need').fill('12000');
  await page.getByRole('textbox', { name: 'Start date' }).fill('01/01/2026');
  await page.getByRole('textbox', { name: 'Target date' }).fill('01/01/2028');
  await page.getByLabel(/^Everyday/).check();
};

test('a retirement goal is reached on a birthday, opens, and never comes back after it was deleted', async () => {
  const { page, bank } = await openInMay({ as: 'customer' });
  await page.getByRole('button', { name: 'New goal' }).click();
  await page.getByRole('button', { name: 'Get started' }).click();
  await page.getByRole('textbox', { name: 'Name' }).fill('Lost by the next choice');
  // Another kind of goal starts the form afresh: the name typed above is gone, which the message
  // asking for a name proves.
  await page.getByLabel('Retirement').check();
  await page.getByRole('button', { name: 'Save goal' }).click();
  await page.getByText('Enter a name.').waitFor();
  await page.getByText('Choose at least one account.').waitFor();

  await page.getByRole('textbox', { name: 'Name' }).fill('A boat');
  await page.getByLabel('Amount you need').fill('250000');
  await page.getByRole('textbox', { name: 'Date of birth' }).fill('06/15/1970');
  await page.getByLabel('Age at retirement').fill('65');
  await page.getByRole('textbox', { name: 'Start date' }).fill('05/17/2024');
  await page.getByLabel(/^Rainy Day/).check();
  await page.getByRole('button', { name: 'Save goal' }).click();
  await page.getByText('How far you’ve come').waitFor();
  expect(await page.getByRole('dialog').count()).toBe(0);
  const [request] = await bank.requests('POST', '/v3/goals');
  // Nobody types a target date: born on 06/15/1970 and retiring at 65 gives 2035-06-15. The one
  // account ticked carries the whole 100 percent.
  expect(request?.body).toMatchObject({
    type: 'RETIREMENT',
    targetDate: '2035-06-15',
    retirementAge: 65,
    rateOfReturn: 0,
    startAmount: 0,
    accounts: [{ id: 1003, percentage: 100 }],
  });

  await page.getByRole('button', { name: 'Delete goal' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await page.getByText('Your goal was deleted.').waitFor();
  await page.getByRole('heading', { name: 'All your goals' }).waitFor();
  // Going back is the attempt to reach the deleted goal through the browser's history.
  await page.goBack();
  await page.getByRole('heading', { name: 'Accounts and goals' }).waitFor();
  expect(await page.getByText('A boat').count()).toBe(0);
});

test('who has goals alone begins with them, and an account left out there no longer counts', async () => {
  const { page, bank } = await open({ as: 'questions', at: dashboard });
  // The address opened has no /goals at its end; the application adds it for a customer who has
  // nothing but goals.
  await page.waitForURL(/dashboard\/goals$/);
  await page.getByText('$19,000.64').waitFor();
  await page.getByRole('button', { name: 'Included accounts' }).click();
  await page.getByRole('switch', { name: 'Rainy Day' }).click();
  await page.getByText('This account is no longer included.').waitFor();
  expect((await bank.requests('PUT', '/v4/accounts/1003/preferences'))[0]?.body).toEqual({ showPlanning: false });
  // The message may come before the new total, so the old sum is looked for until it is gone.
  await expect.poll(() => page.getByText('$19,000.64').count()).toBe(0);
});

badDay(open, 'a new goal', { at: `${dashboard}/goals`, fill: fillSavingsGoal, send: 'Save goal', done: 'How far you’ve come' });
badDay(open, 'a changed goal', {
  at: `${dashboard}/goals/1`,
  fill: async (page) => {
    await page.getByRole('button', { name: 'Edit goal' }).click();
    await page.getByRole('textbox', { name: 'Name' }).fill('Iceland by bicycle');
  },
  send: 'Save goal',
  // The name as a heading tells the saved goal from the open form, where the same words stand in a
  // text field.
  done: (page) => page.getByRole('heading', { name: 'Iceland by bicycle' }),
});
badDay(open, 'a deleted goal', {
  at: `${dashboard}/goals/1`,
  // This press opens the question and deletes nothing yet; the Delete that answers it is the
  // sending step.
  fill: (page) => page.getByRole('button', { name: 'Delete goal' }).click(),
  send: 'Delete',
  done: 'Your goal was deleted.',
});
badDay(open, 'an account left out', {
  at: `${dashboard}/goals`,
  fill: (page) => page.getByRole('button', { name: 'Included accounts' }).click(),
  send: (page) => page.getByRole('switch', { name: 'Everyday' }),
  // After a lost answer the switch shows what the bank has stored, and the next press takes it back.
  done: (page) => page.getByText(/^This account is (no longer )?included/),
});

const openBudget = (page: Page) => page.getByRole('tab', { name: 'Budget' }).click();
/**
 * Callers install the page's clock beforehand, through openInMay or by themselves, because runFor
 * moves that clock. On return the budget's heading is in view.
 */
const createBudget = async (page: Page) => {
  await openBudget(page);
  await page.getByRole('button', { name: 'Create my budget' }).click();
  // Each picture stands for two seconds.
  for (const picture of ['Looking at your last three months', 'Sorting it by category', 'Planning your month']) {
    // Each picture has to be seen before time moves on, so a missing one fails here. The three
    // together take six seconds of the page's time and hardly any real time.
    await page.getByText(picture).waitFor();
    await page.clock.runFor(2000);
  }
  await page.getByRole('heading', { name: 'Your budget', exact: true }).waitFor();
};
/**
 * Unfolds the category first, as the field stands inside it. The result is a locator that is
 * looked up again at each use, so it still works after the list was drawn anew.
 */
const openGroceries = async (page: Page) => {
  await page.getByRole('button', { name: /^Food & Dining/ }).click();
  return page.getByRole('textbox', { name: 'Budget, Groceries' });
};
/**
 * picker is From or To. The button's name carries the month it shows, as in "From March 2024", so
 * the pattern accepts any month, but only of 2024. Without a month the picker is opened and closed
 * again with no choice made.
 */
const chooseMonth = async (page: Page, picker: string, month?: string) => {
  await page.getByRole('button', { name: new RegExp(`^${picker} \\w+ 2024`) }).click();
  if (month) await page.getByRole('radio', { name: month }).check();
  await page.keyboard.press('Escape');
};

test('a budget line is saved only when it was changed, and past months are there to read', async () => {
  const { page, bank } = await openInMay({ as: 'customer' });
  await createBudget(page);
  const changes = () => bank.requests('PUT', /\/categories\//);
  const groceries = await openGroceries(page);
  const before = await groceries.inputValue();
  // The focus moves on eight times, and whatever fields it passes are left as they were. Leaving a
  // field must not be enough to save it.
  for (let field = 0; field < 8; field++) await page.keyboard.press('Tab');
  expect(await changes()).toEqual([]);

  await groceries.fill('250');
  await groceries.press('Tab');
  await page.getByText('Groceries: $250.00 a month.').waitFor();
  const [change, ...others] = await changes();
  expect(others).toEqual([]);
  // The difference is the budget less what was spent, rounded to cents: 212.37 spent of 250 gives
  // 37.63. The rounding keeps the remainders of floating point out of the comparison.
  const { actualAmount, budgetAmount, difference } = change!.body;
  // Had the field held $250.00 from the start, filling it would have been no change and the
  // request above no proof.
  expect(before).not.toBe('$250.00');
  expect([budgetAmount, difference]).toEqual([250, Math.round((250 - actualAmount) * 100) / 100]);

  await chooseMonth(page, 'From', 'Apr');
  // Choosing From alone asks for that single month, here 2024-04-01:2024-04-30. The range spans
  // several months once To is chosen as well, as with March to May below.
  await expect.poll(async () => (await bank.requests('GET', /2024-04-01:2024-04-30$/)).length).toBe(1);
  await page.locator('button:focus', { hasText: 'April 2024' }).waitFor();
  // Whoever goes straight on from one picker to the other finds it open, though new figures are on their way.
  await page.getByRole('button', { name: /^From \w+ 2024/ }).click();
  await page.getByRole('radio', { name: 'Mar' }).check();
  await page.getByRole('button', { name: /^To \w+ 2024/ }).click();
  await page.getByRole('radio', { name: 'May' }).check();
  await page.keyboard.press('Escape');
  await expect.poll(async () => (await bank.requests('GET', /2024-03-01:2024-05-31$/)).length).toBe(1);
  await page.getByRole('button', { name: /^Food & Dining/ }).click();
  // A span with past months shows its amounts without text fields, so nothing there can be
  // changed.
  expect(await page.getByRole('textbox').count()).toBe(0);
  // From is opened and closed without a choice. The span has to stay March to May, and the request
  // for March alone, made when Mar was ticked, must not be sent a second time.
  await chooseMonth(page, 'From');
  await page.getByRole('button', { name: 'From March 2024' }).waitFor();
  await page.getByRole('button', { name: 'To May 2024' }).waitFor();
  expect(await bank.requests('GET', /2024-03-01:2024-03-31$/)).toHaveLength(1);
});

test('a reset that breaks off leaves the way to a new budget, and a failed list invites to nothing', async () => {
  const { page, bank } = await open({ as: 'customer', at: dashboard, device: 'desktop' });
  // No date matters here; createBudget needs a clock that it can move.
  await page.clock.install();
  await createBudget(page);
  // Starting over removes the old budget before it posts the new one. With the post refused the
  // customer has none, so the page has to offer creating one.
  await bank.answerNext({ method: 'POST', path: '/v3/budgets', status: 500 });
  await page.getByRole('button', { name: 'Start over' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Start over' }).click();
  await page.getByRole('button', { name: 'Create my budget' }).waitFor();
  await createBudget(page);

  // The budget exists and just its list fails. Taking that for an empty list would invite the
  // customer to create a second one.
  await bank.answerNext({ method: 'GET', path: '/v3/budgets', status: 500 });
  await page.reload();
  await page.getByRole('tab', { name: 'Insights' }).waitFor();
  await openBudget(page);
  await page.getByText('We couldn’t load your budget.').waitFor();
  expect(await page.getByRole('button', { name: /Create my budget|Start a budget/ }).count()).toBe(0);
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('heading', { name: 'Your budget', exact: true }).waitFor();
});

test('a budget that another device has deleted gives way to a new one', async () => {
  const { page, bank } = await open({ as: 'business', at: dashboard });
  await openBudget(page);
  const groceries = await openGroceries(page);
  // Requests made through the page share its cookies, so this reads the budgets of the customer
  // who is signed in.
  const [budget] = await page.request.get('/veltorest/v3/budgets').then((answer) => answer.json());
  // The page still shows the budget it loaded, so saving the amount below meets one that is gone.
  await bank.writeElsewhere('DELETE', `/v3/budgets/${budget.id}`);
  await groceries.fill('250.00');
  await groceries.press('Tab');
  await page.getByRole('button', { name: 'Create my budget' }).waitFor();
});

badDay(open, 'a new budget', {
  at: dashboard,
  fill: openBudget,
  send: 'Create my budget',
  // The last picture before the budget shows.
  done: 'Planning your month',
  // A second one would never show.
  movesMoney: true,
});
badDay(open, 'another amount for a category', {
  at: dashboard,
  as: 'business',
  fill: async (page) => {
    await openBudget(page);
    await (await openGroceries(page)).fill('250.00');
  },
  // Leaving the field sends.
  send: (page) => page.getByRole('heading', { name: 'Your budget', exact: true }),
  done: 'Groceries: $250.00 a month.',
});
badDay(open, 'a deleted budget', {
  at: dashboard,
  as: 'business',
  fill: async (page) => {
    await openBudget(page);
    await page.getByRole('button', { name: 'Delete budget' }).click();
  },
  send: (page) => page.getByRole('dialog').getByRole('button', { name: 'Delete', exact: true }),
  done: 'Your budget was deleted.',
  movesMoney: true,
  // Whether the next budget is introduced again.
  aside: /preferences\/groups\/financialWellness$/,
});
badDay(open, 'a budget planned anew', {
  at: dashboard,
  as: 'business',
  fill: async (page) => {
    await openBudget(page);
    await page.getByRole('button', { name: 'Start over' }).click();
  },
  // Once the old budget is gone, a failure leads to the way to a new one.
  send: (page) =>
    page
      .getByRole('dialog')
      .getByRole('button', { name: 'Start over', exact: true })
      .or(page.getByRole('button', { name: 'Create my budget' })),
  // Two ways lead here. A reset that succeeds ends with the first text; after a failure the press
  // on Create my budget leads to the pictures, of which this is the last.
  done: (page) => page.getByText(/^(Your new budget is ready\.|Planning your month)$/),
  movesMoney: true,
});

test('accounts of one name count each for itself, and one that is left out counts nowhere', async () => {
  const { page, bank } = await open({
    as: 'customer',
    device: 'desktop',
    at: '/_control/session',
  });
  // Two accounts are now called Everyday and differ in the digits behind the star, *7306 and
  // *4821. The name has to be stored before the dashboard loads, hence the first stop at another
  // address.
  await bank.writeElsewhere('PUT', '/v4/accounts/1002', { nickname: 'Everyday' });
  await page.goto(`/${dashboard}`);

  const netWorth = page.locator('.net-worth-summary');
  await expect.poll(() => netWorth.innerText()).toContain('-$123,846.52');
  const slices = page.locator('.assets-chart').getByRole('img', { name: /Everyday/ });
  const colors = await slices.evaluateAll((all) => all.map((one) => one.getAttribute('fill')));
  // If the chart chose colours by name, both slices would share one and the set would hold a
  // single entry.
  expect(new Set(colors).size).toBe(2);
  await page.getByRole('checkbox', { name: 'Count Everyday *7306' }).uncheck();
  // -123,846.52 less 1,860.05
  expect(await netWorth.innerText()).toContain('-$125,706.57');
  // Unticking one account must not take along the other of the same name.
  expect(await page.getByRole('checkbox', { name: 'Count Everyday *4821' }).isChecked()).toBe(true);

  const insights = ['/v4/transactions/analysis', '/v4/transactions/cashflow/months/6', '/v3/users/current/networth'];
  const reads = ['/v3/goals', '/v3/budgets', ...insights];
  const count = async () => Promise.all(reads.map(async (path) => (await bank.requests('GET', path)).length));
  const before = await count();
  await page.getByRole('button', { name: 'Included accounts' }).click();
  await page.getByRole('switch', { name: 'Rainy Day' }).click();
  // Leaving an account out touches all five readings, so each address is asked exactly once more
  // than before. A forgotten one would keep its old number, and a doubled one would be two ahead.
  await expect.poll(count).toEqual(before.map((reading) => reading + 1));
  // All are ticked again: -123,846.52 less 23,750.80
  await expect.poll(() => netWorth.innerText()).toContain('-$147,597.32');
  expect((await bank.requests('PUT', '/v4/accounts/1003/preferences'))[0]?.body).toEqual({ showPlanning: false });
});

test('insights that can’t be loaded say so, and come with the next try', async () => {
  const { page, bank } = await open({
    as: 'customer',
    at: dashboard,
    // open loads the dashboard itself, so the failures have to be arranged before it does.
    before: async (own) => {
      await own.answerNext({ method: 'GET', path: '/v4/transactions/analysis', status: 500 });
      await own.answerNext({ method: 'GET', path: '/v4/transactions/cashflow/months/6', status: 500 });
    },
  });
  // The second message is awaited, so both failed readings have been reported before the next
  // check looks for a false "no transactions".
  await page.getByText('We couldn’t load these figures.').nth(1).waitFor();
  expect(await page.getByText(/There were no transactions/).count()).toBe(0);
  await page.getByRole('button', { name: 'Try again' }).first().click();
  await page.getByRole('img', { name: /Home\/Rent, \$2,450\.00/ }).waitFor({ state: 'attached' });
  // The first retry has removed its own button. Playwright refuses a click that matches two
  // elements, so this also proves that one is left.
  await page.getByRole('button', { name: 'Try again' }).click();
  const bars = page.locator('#responsive-bar-chart').getByRole('img');
  // Six months with three bars each make 18; without Spent two each remain, which makes 12.
  await expect.poll(() => bars.count()).toBe(18);
  await page.getByRole('button', { name: 'Spent' }).click();
  expect(await bars.count()).toBe(12);
  // The net worth loaded at the first go, so the retries of the other two must not read it again.
  expect(await bank.requests('GET', '/v3/users/current/networth')).toHaveLength(1);
});

/*
 * Signs in through the page while the bank refuses, stalls, forgets or loses answers, and checks
 * that the customer still gets on. `signIn` types and sends without waiting for an outcome; in
 * most tests the heading from `accounts` is the proof of success. Trouble is arranged beforehand,
 * by `bank.answerNext` for prepared answers and by `page.route` for requests held or dropped. The
 * order matters throughout, since the challenge is fetched and answered under one path and the
 * bank counts the newest sign-in.
 */
import { expect, test } from 'vitest';
import type { Page, Route } from 'playwright-core';
import { bankUrl, outsideUrl, signInBegun, useBrowser } from './support/browser';

const open = useBrowser();
const CHALLENGE = '/v3/auth/challenge';

async function signIn(page: Page, userName: string, password = 'demo') {
  // `fill` replaces what is in the field, so the helper also serves for a second attempt on the
  // same page.
  await page.getByLabel('User name').fill(userName);
  await page.getByLabel('Password').fill(password);
  await page.getByLabel('Password').press('Enter');
}

/**
 * Returns a locator and not a result, so callers can wait for the heading or count it, in any
 * window.
 */
const accounts = (page: Page) => page.getByRole('heading', { name: 'Accounts', level: 1 });

test.each(['Enter', 'click'])('the name from the address and the password arrive as typed, sent by %s', async (by) => {
  const { page, bank } = await open({ at: '/_control/session' });
  // Leaves from a page of the bank, so the sign-in page has the bank as its referrer and shows the
  // message; the test after this one comes from outside. The escapes %27, %20 and %26 must turn
  // into an apostrophe, blanks and an ampersand, without the ampersand cutting the name short.
  await page.evaluate(() => location.assign('/?username=o%27neil%20%26%20co&errorMessage=Your%20session%20has%20ended.'));
  const userName = page.getByLabel('User name');
  await signInBegun(page);
  expect(await page.getByText('Your session has ended.').count()).toBe(1);
  expect(await userName.inputValue()).toBe("o'neil & co");
  // The name moves into the field and out of the address.
  expect(page.url()).not.toContain('username');
  const [ink, paper] = await userName.evaluate((input) => {
    const { color, backgroundColor } = getComputedStyle(input);
    return [color, backgroundColor];
  });
  // The same colour for both would make the name that was filled in invisible.
  expect(ink).not.toBe(paper);

  const password = page.getByLabel('Password');
  // The blank at the end is on purpose: it must reach the bank, which the comparison of the
  // request below checks.
  await password.fill('wrong ');
  if (by === 'Enter') await password.press('Enter');
  else await page.getByRole('button', { name: 'Sign in' }).click();
  const refusal = page.getByText('The user name or password isn’t right.');
  await refusal.waitFor();
  const [answer] = await bank.requests('POST', CHALLENGE);
  expect(answer!.body).toEqual({
    challenge: {
      type: 'USER_NAME_PASSWORD',
      items: [
        { type: 'USER_NAME', response: "o'neil & co" },
        { type: 'PASSWORD', response: 'wrong ' },
      ],
    },
    token: expect.any(String),
  });
  expect(await userName.inputValue()).toBe("o'neil & co");
  // A refused password is cleared while the name stays, so just one field has to be typed again.
  expect(await password.inputValue()).toBe('');

  await signIn(page, 'customer');
  await accounts(page).waitFor();
  expect(await refusal.count()).toBe(0);
  // The page lives through the customer's theme; a new one would begin another sign-in.
  expect(await bank.requests('GET', CHALLENGE)).toHaveLength(1);
});

test('a link from elsewhere puts no words on the sign-in page, nor does its reload', async () => {
  // Where an address names a user, the browser takes the code for two, and one of them gives up.
  const { page } = await open({ at: '/_control/session', expectErrors: [/reading 'apply'/] });
  const words = 'errorMessage=Call%201-888-555-0100';
  // Waits until the page has settled before it counts, because a count taken too early would be
  // zero for the wrong reason.
  const expectNoWords = async () => {
    await signInBegun(page);
    await page.getByLabel('User name').waitFor();
    expect(await page.getByText('Call 1-888').count()).toBe(0);
  };
  const asSomebody = bankUrl.replace('//', '//user@');
  // Puts the words both into the query and behind the hash, since the page could read them from
  // either.
  await page.goto(`${asSomebody}/?${words}#pre-auth/login?${words}`, { referer: `${outsideUrl}/` });
  await expectNoWords();
  // Begins to wait before the reload is set off; afterwards the event might already have passed.
  const loaded = page.waitForEvent('load');
  await page.evaluate((query) => {
    // As the page can that has opened the bank.
    location.hash = `pre-auth/login?${query}`;
    // Which makes the page its own referrer.
    location.reload();
  }, words);
  await loaded;
  await expectNoWords();
});

test('a request that fails keeps the password, and says why', async () => {
  const { page } = await open();
  await signIn(page, 'customer', 'wrong');
  const refusal = page.getByText('The user name or password isn’t right.');
  await refusal.waitFor();
  // This password makes the request itself fail. The bank hasn't judged it, so the field keeps it,
  // unlike after the refusal above.
  await signIn(page, 'customer', 'boom');
  // Beside the next outcome it would speak of the next password.
  await refusal.waitFor({ state: 'detached' });
  await page.getByRole('alert').first().waitFor();
  expect(await page.getByLabel('Password').inputValue()).toBe('boom');
});

test('a bank out of reach can be asked again', async () => {
  // The page asks for its challenge while loading, so the failure has to be queued before the page
  // opens.
  const { page } = await open({ before: (bank) => bank.answerNext({ method: 'GET', path: CHALLENGE, status: 503 }) });
  await page.getByRole('button', { name: 'Try again' }).click();
  await signIn(page, 'customer');
  await accounts(page).waitFor();
});

test('who signs in while the page still starts, and then finds the bank out of reach, needn’t type again', async () => {
  // An empty page first, so that the route below is in place before the bank's page makes its
  // first request.
  const { page, bank } = await open({ at: 'about:blank' });
  let goOn = () => {};
  // A promise runs its function at once, so `goOn` is already the real one when the lines below
  // use it.
  const held = new Promise<void>((resolve) => (goOn = resolve));
  await page.route('**/v3/auth/session', (route) => held.then(() => route.continue()), { times: 1 });
  await page.goto('/');
  await signIn(page, 'customer');
  // The challenge is asked for after the session's answer, which is still held; that leaves time
  // to queue its failure next.
  expect(await bank.requests('GET', CHALLENGE)).toHaveLength(0);
  await bank.answerNext({ method: 'GET', path: CHALLENGE, status: 503 });
  goOn();
  await page.getByRole('button', { name: 'Try again' }).click();
  await accounts(page).waitFor();
  // The press from before the trouble is carried out once, with the name and password typed back
  // then.
  expect(await bank.requests('POST', CHALLENGE)).toHaveLength(1);
});

/** Lets time pass until the page gives up waiting; a slow machine takes a while to begin with it. */
const outwait = (page: Page) =>
  expect
    .poll(async () => {
      // Moves the clock of the page, which the tests install before loading it so that its timers
      // run by it. If the timer wasn't set yet, the next round moves on by another ten seconds.
      await page.clock.fastForward(10_000);
      return page.getByRole('button', { name: 'Try again' }).isVisible();
    })
    .toBe(true);

test('a start-up that hangs can be begun anew by who has pressed the button', async () => {
  const { page } = await open({ at: 'about:blank' });
  const isAsked = page.waitForRequest('**/v3/auth/session');
  // A handler that does nothing leaves the request open for good. `times: 1` lets the one after
  // "Try again" through.
  await page.route('**/v3/auth/session', () => {}, { times: 1 });
  await page.clock.install();
  await page.goto('/');
  await signIn(page, 'customer');
  await isAsked;
  await outwait(page);
  // The hung start never got as far as the challenge, so an answer to it proves a new start. The
  // wait begins before the press, so that a quick answer isn't missed.
  const begun = page.waitForResponse(`**${CHALLENGE}`);
  await page.getByRole('button', { name: 'Try again' }).click();
  await begun;
});

test('a silent bank disturbs nobody who is typing, and can be asked again after a press; its late first answer changes nothing', async () => {
  const { page } = await open({ at: 'about:blank' });
  let answer = () => {};
  const held = new Promise<void>((resolve) => (answer = resolve));
  let begin = () => {};
  // The bank counts the newest sign-in that has reached it, so this one must be there first.
  const begun = new Promise<void>((resolve) => (begin = resolve));
  // Lets the request reach the bank and then keeps the answer back. The bank so counts this
  // sign-in as the older one, while the page knows nothing of it.
  const hold = async (route: Route) => {
    const response = await route.fetch();
    begin();
    await held;
    await route.fulfill({ response });
  };
  await page.route(`**${CHALLENGE}`, hold, { times: 1 });
  await page.clock.install();
  await page.goto('/');
  await begun;
  // Nobody has pressed anything yet, so these ten seconds may not take the form away; the next
  // line still types into it.
  await page.clock.fastForward(10_000);
  await signIn(page, 'customer', 'mistyped');
  await outwait(page);
  await page.getByRole('button', { name: 'Try again' }).click();
  // The refusal shows that the waiting press was sent with the challenge that "Try again" fetched.
  await page.getByText('isn’t right').waitFor();
  const lateAnswer = page.waitForResponse(`**${CHALLENGE}`);
  // Now the first answer arrives, after a newer challenge is in use. If it replaced the newer one,
  // the sign-in below would fail.
  answer();
  await lateAnswer;
  await signIn(page, 'customer');
  await accounts(page).waitFor();
});

test.each(['/v3/auth/session', CHALLENGE])(
  'who has pressed Sign in when %s finds somebody signed in already is told so',
  async (path) => {
    const { page, bank } = await open({ at: 'about:blank' });
    let goOn = () => {};
    const pressed = new Promise<void>((resolve) => (goOn = resolve));
    // Waits for the press, signs somebody else in behind the page's back, and lets the request go
    // on last, so that its answer already knows of the other person.
    const hold = async (route: Route) => {
      await pressed;
      await bank.signIn('business');
      await route.continue();
    };
    await page.route(`**${path}`, hold, { times: 1 });
    await page.goto('/');
    await signIn(page, 'customer');
    goOn();
    // The accounts open although the typed name was never used, and the notice says why.
    await accounts(page).waitFor();
    await page.getByText('You’re already signed in').waitFor();
  },
);

test('a sign-in whose answer got lost on the way goes through at the next press', async () => {
  const { page } = await open();
  // The challenge is fetched under the same path that is answered below. Without this wait, the
  // fetch could use up the one interception meant for the answer.
  await signInBegun(page);
  const lose = async (route: Route) => {
    // The bank gets the answer and handles it, but the page sees a broken connection. The second
    // press must therefore cope with a challenge that is already settled.
    await route.fetch();
    await route.abort();
  };
  await page.route(`**${CHALLENGE}`, lose, { times: 1 });
  await signIn(page, 'customer');
  await page.getByRole('alert').first().waitFor();
  await page.getByRole('button', { name: 'Sign in' }).click();
  await accounts(page).waitFor();
});

/** Another page at the sign-in makes the bank forget the one before. */
async function openAnotherSignIn(page: Page) {
  // A page of the same context shares its cookies, so to the bank this is the same visitor
  // beginning again.
  const otherWindow = await page.context().newPage();
  await otherWindow.goto('/');
  await signInBegun(otherWindow);
  await otherWindow.close();
  await page.bringToFront();
}

test('a sign-in page that the bank has forgotten signs in at the first press', async () => {
  const { page } = await open();
  await page.getByLabel('Password').waitFor();
  await openAnotherSignIn(page);
  // One call has to do: the page must notice by itself that its challenge is void and send the
  // same entries with a new one.
  await signIn(page, 'customer');
  await accounts(page).waitFor();
});

async function awaitCode(page: Page) {
  await signIn(page, 'code');
  await page.getByRole('button', { name: 'Send code' }).click();
  // Without `exact`, the label would also fit longer ones that contain the word.
  await page.getByLabel('Code', { exact: true }).waitFor();
}

test.each(['Verify code', 'Cancel'])('a bank that has forgotten whom it sent a code begins anew at "%s"', async (button) => {
  const { page } = await open();
  await awaitCode(page);
  await openAnotherSignIn(page);
  // This is the code the bank accepts elsewhere, so what goes wrong here is due to the forgotten
  // sign-in.
  await page.getByLabel('Code', { exact: true }).fill('123456');
  await page.getByRole('button', { name: button }).click();
  if (button !== 'Cancel') await page.getByText('Please start again.').waitFor();
  // Both buttons have to end at the empty form, ready for a whole new sign-in.
  await signIn(page, 'customer');
  await accounts(page).waitFor();
});

test('a mistyped code keeps its step, also after a bank that was busy; blanks in the code do no harm', async () => {
  const { page, bank } = await open();
  await awaitCode(page);
  const code = page.getByLabel('Code', { exact: true });
  const answers = [
    { status: 503, message: 'We are busy.' },
    { status: 400, message: 'That was mistyped.' },
  ];
  for (const { status, message } of answers) {
    // Each answer is queued right before its own attempt. Filling the same field again in the next
    // round works only if the step is still open.
    await bank.answerNext({ method: 'POST', path: CHALLENGE, status, body: { message } });
    await code.fill('999999');
    await code.press('Enter');
    await page.getByText(message).waitFor();
  }
  // The blank has to be dropped on the way, as the bank accepts 123456.
  await code.fill('123 456');
  await code.press('Enter');
  await accounts(page).waitFor();
});

test('nobody is kept out because the theme or, for a moment, the session cannot be read', async () => {
  const { page, bank } = await open();
  // The start-up reads the session too. Waiting until it is over saves the failures below for the
  // requests that follow the sign-in.
  await signInBegun(page);
  await bank.answerNext({ method: 'GET', path: '/v4/themes/WEB', status: 500 });
  await bank.answerNext({ method: 'GET', path: '/v3/auth/session', status: 500 });
  await signIn(page, 'customer');
  // One press is enough: the failed session asks for it, while the failed theme is passed over.
  await page.getByRole('button', { name: 'Try again' }).click();
  await accounts(page).waitFor();
});

test('the second secret question begins empty, also on a slow line', async () => {
  const { page } = await open();
  await signIn(page, 'questions');
  await page.getByText('What was the name of your first pet?').waitFor();
  await page.getByLabel('Your answer').fill('Rex');
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByText('In which town were you born?').waitFor();
  // Both questions use a field with the same label. If the field were kept from one to the next,
  // "Rex" would still be in it.
  expect(await page.getByLabel('Your answer').inputValue()).toBe('');
  await page.getByLabel('Your answer').fill('Bath');
  await page.getByRole('button', { name: 'Continue' }).click();
  await accounts(page).waitFor();
});

test('an expired password: the rules are told, and the dashboard opens without a question', async () => {
  const { page } = await open({ device: 'desktop' });
  await signIn(page, 'expired');
  await page.getByLabel('Current password').fill('demo');
  // The label is matched in part and regardless of case, so it also fits "Confirm new password";
  // `first()` picks the upper one. The password has 8 letters and 5 digits, 13 in all, one more
  // than the rules allow.
  await page.getByLabel('New password', { exact: false }).first().fill('Thirteen12345');
  await page.getByLabel('Confirm new password').fill('Thirteen12345');
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByText(/8 (and|to) 12/).first().waitFor();
  // Nine characters are within 8 to 12, but there is no capital letter. The page says so while
  // typing, before the button is pressed; with a capital H the same word passes.
  await page.getByLabel('New password', { exact: false }).first().fill('harbour27');
  await page.getByText('This password doesn’t meet all the rules.').waitFor();
  await page.getByLabel('New password', { exact: false }).first().fill('Harbour27');
  await page.getByLabel('Confirm new password').fill('Harbour27');
  await page.getByRole('button', { name: 'Continue' }).click();
  await accounts(page).waitFor();
  expect(await page.getByRole('dialog').count()).toBe(0);
});

test('skipping the enrolment asks first, and answers the challenge in place of cancelling it', async () => {
  const { page, bank } = await open();
  await signIn(page, 'enrol');
  // Accepts either wording of the button, and takes the first in case both are there.
  await page.getByRole('button', { name: 'Cancel' }).or(page.getByRole('button', { name: 'Not now' })).first().click();
  await page.getByRole('dialog').getByRole('button').first().waitFor();
  await page.getByRole('dialog').getByRole('button', { name: /yes/i }).click();
  await accounts(page).waitFor();
  const answers = await bank.requests('POST', CHALLENGE);
  // The last answer must consist of this one action and nothing else. Together with the empty list
  // below, it shows that the challenge was answered and not withdrawn.
  expect(answers.at(-1)!.body.challenge.items).toEqual([
    expect.objectContaining({ type: 'ACTION', response: 'abort' }),
  ]);
  expect(await bank.requests('POST', `${CHALLENGE}/cancel`)).toEqual([]);
});

test('a code by text message, by keyboard alone', async () => {
  const { page, bank } = await open({ device: 'desktop' });
  await page.getByLabel('User name').waitFor();
  // The first field has the focus from the start.
  await page.keyboard.type('code');
  await page.keyboard.press('Tab');
  await page.keyboard.type('demo');
  await page.keyboard.press('Enter');
  await page.getByRole('radio').first().waitFor();
  expect(await page.getByRole('radio', { name: /email/ }).isDisabled()).toBe(true);
  // Enter alone sends the code, so a way of sending must be chosen beforehand, and not the
  // disabled e-mail.
  await page.keyboard.press('Enter');
  await page.getByLabel('Code', { exact: true }).waitFor();
  // Typed without a click or Tab: the new step has to put the focus into its field by itself.
  await page.keyboard.type('123456');
  await page.keyboard.press('Enter');
  await accounts(page).waitFor();
  const last = (await bank.requests('POST', CHALLENGE)).at(-1)!;
  // Compares the types in their order, in the final answer alone; the request that had the code
  // sent came earlier.
  expect(last.body.challenge.items.map((item: { type: string }) => item.type)).toEqual(['SMS', 'TOKEN', 'REMEMBER_DEVICE']);
});

test('after signing out, neither the way back nor another window shows anything of the accounts', async () => {
  const { page } = await open({ device: 'desktop' });
  await signIn(page, 'customer');
  await accounts(page).waitFor();
  // The sign-in has to outlive a reload, or the tests of signing out below would prove little.
  await page.reload();
  await accounts(page).waitFor();
  const otherWindow = await page.context().newPage();
  // A link may have a slash too many.
  await otherWindow.goto(`${bankUrl}//`);
  await accounts(otherWindow).waitFor();
  await page.bringToFront();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByLabel('Password').waitFor();
  await otherWindow.bringToFront();
  // The other window isn't reloaded, so it has to learn of the signing out by itself.
  await otherWindow.getByLabel('Password').waitFor();
  await page.bringToFront();
  await page.goBack();
  await page.getByLabel('Password').waitFor();
  // The password field is awaited first, so the count is taken on a page that has finished going
  // back.
  expect(await accounts(page).count()).toBe(0);
});

test('password managers find the fields by their names', async () => {
  const { page } = await open();
  await page.getByLabel('Password').waitFor();
  // `evaluateAll` doesn't wait for elements, hence the wait above. The list is compared whole, so
  // a third input or another order would fail as well.
  expect(await page.locator('input').evaluateAll((inputs) => inputs.map((input) => (input as HTMLInputElement).autocomplete))).toEqual([
    'username',
    'current-password',
  ]);
});

// The frame stands in a page at `outsideUrl` both times. What differs is the origin that the bank
// has on file for the partner, and the result may arrive only where the two agree.
test.each([
  { partner: outsideUrl, hears: true },
  { partner: bankUrl, hears: false },
])('a partner who frames the sign-in hears the result: $hears', async ({ partner, hears }) => {
  const { page } = await open({
    device: 'desktop',
    at: `${outsideUrl}/partner`,
    before: (bank) => bank.setSetting('partner.frame.origin', partner),
  });
  // The outer page has to listen before the sign-in begins, since a message sent earlier would be
  // lost.
  await page.evaluate(() => {
    Object.assign(window, { heard: [] });
    window.addEventListener('message', (event) => (window as any).heard.push(event.data));
  });
  const frame = page.frameLocator('iframe');
  await frame.getByLabel('User name').fill('customer');
  await frame.getByLabel('Password').fill('demo');
  await frame.getByLabel('Password').press('Enter');
  // Without this sign that the sign-in is over, an empty list could just mean that it was read too
  // soon.
  await frame.getByRole('status').waitFor();
  // The partner gets one message with nothing but the `partyId`; a further field or a second
  // message would break the comparison.
  expect(await page.evaluate(() => (window as any).heard)).toEqual(hears ? [{ partyId: expect.any(String) }] : []);
});

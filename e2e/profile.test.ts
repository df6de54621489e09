/*
 * Drives the profile pages in a browser: names, picture, addresses, contacts, sign-in details,
 * security questions and the places one-time codes go to. `open` gives a `page` to act on and
 * usually a `bank`, whose list of received requests shows what was really sent. Tests press and
 * fill, wait for a visible result, and only then read that list, because it is a snapshot of the
 * moment. The bank is steered beforehand, by `answerNext` for a coming reply or by a post to
 * `/_control/guard`, after which a path asks for a one-time code. The `badDay` calls at the end
 * describe how to fill in a form, which button sends it and what shows success.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();

const PROFILE = '/v3/users/current/profiles/0';

/**
 * The exact match is needed: by default a name matches as part of a longer one, so "Remove" would
 * also find "Remove Home phone", and a click fails when several buttons match.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/**
 * A locator is looked up afresh at each use, so the same call finds the dialog again after it was
 * closed and reopened. The name holds a curly apostrophe; a straight one would match nothing.
 */
const dialog = (page: Page) => page.getByRole('dialog', { name: 'Confirm it’s you' });

/**
 * Resolves once the button is clicked, not when the bank has answered, so callers wait for the
 * outcome themselves. `fill` replaces what is there, which lets a wrong code be followed by a
 * right one without clearing the field.
 */
async function enterCode(page: Page, code: string) {
  await page.getByRole('textbox', { name: 'One-time code' }).fill(code);
  await dialog(page).getByRole('button', { name: 'Verify code' }).click();
}

test('the user menu leads to the profile, where a new name shows at once', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/overview', device: 'desktop' });
  await page.getByRole('button', { name: 'Your profile and settings' }).click();
  await page.getByRole('link', { name: 'Profile' }).click();
  await press(page, 'Change name');
  // While the name is being edited, the other parts of the profile cannot be opened for editing.
  expect(await page.getByRole('button', { name: 'Change addresses' }).isDisabled()).toBe(true);
  // Nothing was changed yet, so this save only closes the form. The single request counted at the
  // end belongs to the second save; a needless one from here would make it two.
  await press(page, 'Save');
  await press(page, 'Change name');
  await page.getByLabel('First name').fill('Maja');
  // The emptied middle name is checked by the heading below, where the first name is followed
  // directly by the last.
  await page.getByLabel('Middle name').fill('');
  await press(page, 'Save');
  await page.getByRole('heading', { name: 'Maja Lindqvist-Okafor' }).waitFor();
  expect(await bank.requests('POST', `${PROFILE}/names`)).toHaveLength(1);
});

test('another picture is refused, then saved, and shows in the header', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#profile', device: 'desktop' });
  await page.getByRole('button', { name: 'Change picture' }).click();
  await press(page, 'Picture 4');
  // Set before the press, and good for one reply: the first save gets the 400, the second the
  // bank's ordinary answer.
  await bank.answerNext({ method: 'PUT', path: '/v4/users/profiles/preferences/groups/avatarPreferences', status: 400 });
  await press(page, 'Save');
  await page.getByText('We couldn’t confirm your new picture.').waitFor();
  // No picture is chosen again before this press, so the choice has to outlive the refusal.
  await press(page, 'Save');
  await page.getByText('Your new picture is saved.').waitFor();
  // The number of the chosen picture appears in the image address: "Picture 4" gives `u=4`.
  await page.locator('.profile-avatar img[src*="u=4"]').waitFor();
});

test('a new address is confirmed with a code, and sent again as it was', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#profile' });
  const edit = async () => {
    await press(page, 'Change addresses');
    await page.getByLabel(/^Address/).first().waitFor();
  };
  // Asks the bank anew at each call. The empty list expected first would also come from a mistyped
  // path; the count of one later, through the same function, shows that the path is right.
  const saves = () => bank.requests('POST', `${PROFILE}/addresses`);
  await edit();
  await press(page, 'Save');
  // The drawer has to be gone before the requests are counted. A save without changes closes it
  // and sends nothing.
  await page.getByLabel(/^Address/).first().waitFor({ state: 'hidden' });
  expect(await saves()).toEqual([]);

  // From here on a post of addresses is answered by a demand for a code. The guard has to stand
  // before the next save, or that save would simply succeed and no dialog would open.
  await page.request.post('/_control/guard', { data: { method: 'POST', path: `${PROFILE}/addresses` } });
  // A second press within a second opens no drawer.
  await page.waitForTimeout(1000);
  await edit();
  const street = page.getByLabel(/^Address/).first();
  await street.fill('9 Marlborough Street');
  // The mailing address now follows the street address, which is why both entries in the expected
  // body hold the same place and differ only in `id` and `type`.
  await page.getByLabel('same as street address').check();
  await press(page, 'Save');
  await dialog(page).waitFor();
  // Escape may close the dialog alone. The form behind it keeps the typed street, and the count is
  // already one, because the request that brought up the dialog did reach the bank.
  await page.keyboard.press('Escape');
  await dialog(page).waitFor({ state: 'hidden' });
  expect(await street.inputValue()).toBe('9 Marlborough Street');
  expect(await saves()).toHaveLength(1);

  await press(page, 'Save');
  // A way to receive the code has to be picked before "Send code" is pressed.
  await dialog(page).getByRole('radio').first().check();
  await dialog(page).getByRole('button', { name: 'Send code' }).click();
  await enterCode(page, '000000');
  await dialog(page).getByText(/isn’t right/).waitFor();
  await enterCode(page, '123456');
  await page.getByText('Your addresses are saved.').waitFor();
  // The leading comma skips the request sent before Escape. The next one is from the second save,
  // which opened the dialog again, and the third is its repeat after the right code.
  const [, refused, saved] = await saves();
  // The repeat must carry the same body as the request that was held up; what is new is the token
  // in its header.
  expect(saved!.body).toEqual(refused!.body);
  expect(saved!.headers['velto-otp-feature-token']).toBeTruthy();
  // Only the first line was typed. The second line, the city and the rest come from the address
  // already on file, and empty lines travel as empty strings instead of being left out.
  const place = { line1: '9 Marlborough Street', line2: 'Apartment 5', line3: '', line4: '', city: 'Boston', state: 'MA', postalCode: '02116', countryCode: 'US' };
  expect(saved!.body).toEqual({
    addresses: [
      { ...place, id: 1, type: 'PHYSICAL' },
      { ...place, id: 2, type: 'MAILING' },
    ],
  });
  await page.getByText('- same as street address').waitFor();
});

test('an address stays as it was sent, and after a refusal it can be typed on', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#profile' });
  await press(page, 'Change addresses');
  const line = page.getByLabel(/^Address/).first();
  await line.fill('12 Quay');
  // With `held`, the reply waits until `answerNow` is called. That opens a stretch of time in
  // which the form is sent but not yet answered.
  await bank.answerNext({ method: 'POST', path: `${PROFILE}/addresses`, status: 400, body: { message: 'Not now' }, held: true });
  await line.press('Enter');
  // Pressing Enter resolves before the bank has the request, so the count is polled. Typing
  // earlier would test a form that is not yet waiting.
  await expect.poll(async () => (await bank.requests('POST', `${PROFILE}/addresses`)).length).toBe(1);
  // These keys must have no effect: the field shows what was sent for as long as the answer is
  // open.
  await page.keyboard.type(' Street');
  expect(await line.inputValue()).toBe('12 Quay');
  await bank.answerNow();
  await page.getByText('Not now').waitFor();
  // The keyboard types into whatever has the focus, so the field must have it back first, with the
  // caret at the end: "12 Quay" and " Street" then give "12 Quay Street".
  await expect.poll(() => line.evaluate((field) => field === document.activeElement)).toBe(true);
  await page.keyboard.type(' Street');
  expect(await line.inputValue()).toBe('12 Quay Street');
});

test('contacts are changed as whole lists, and the next code can go to the new address', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#profile' });
  await press(page, 'Change contacts');
  await press(page, 'Remove Home phone');
  await press(page, 'Add email');
  await page.getByLabel(/^Alternate email/).fill('maya@');
  await press(page, 'Save');
  await page.getByText('Enter an email address, such as name@example.com').waitFor();
  await page.getByLabel(/^Alternate email/).fill('maya@home.example.com');
  await press(page, 'Save');
  await page.getByText('Your email addresses and phone numbers are saved.').waitFor();
  // Takes the first request. Had the unfinished address been sent too, it would land here and fail
  // the comparison.
  const [saved] = await bank.requests('POST', `${PROFILE}/contacts`);
  // A removal is told by absence: the home phone is simply not in the list. Entries the bank knows
  // keep their `id`, while the new address is compared in full and has none.
  expect(saved!.body).toEqual({
    emailAddresses: [
      expect.objectContaining({ id: '1', subType: 'PRIMARY', value: 'maya.lindqvist@example.com' }),
      { type: 'EMAIL', subType: 'ALTERNATE', value: 'maya@home.example.com', primary: false, outOfBand: false, defaultDest: false },
    ],
    phoneNumbers: [expect.objectContaining({ id: '2', subType: 'MOBILE', value: '6175550142', sms: true })],
  });
  // After a reload the page has to fetch its contacts again, so the address shown now comes from
  // the bank and not from the form's memory.
  await page.reload();
  await page.getByText('maya@home.example.com').waitFor();
  await page.request.post('/_control/guard', { data: { method: 'POST', path: `${PROFILE}/contacts` } });
  await press(page, 'Change contacts');
  await page.getByLabel(/^Mobile phone/).fill('6175550143');
  await press(page, 'Save');
  // The address saved a moment ago is already among the places a code can go to. The test ends at
  // this choice, so the new mobile number is never confirmed.
  await dialog(page).getByRole('radio', { name: /@home\.example\.com/ }).waitFor();
});

test('a new user name and password count at the next sign-in, and other windows stay as they are', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#profile/security', device: 'desktop' });
  // A page of the same browser context shares its cookies, so this second window is signed in as
  // the same customer.
  const other = await page.context().newPage();
  await other.goto('/#profile');
  await other.getByRole('button', { name: 'Change name' }).click();
  // Left unsaved on purpose: a reload or a reset of this window would wipe the word, which makes
  // it a probe for disturbance from elsewhere.
  await other.getByLabel('First name').fill('Typed');

  await page.bringToFront();
  await press(page, 'Change user name');
  const fill = async (password: string, repeated: string) => {
    await page.getByLabel('Current password').fill(password);
    await page.getByLabel(/^New user name/).fill('AnnaLind');
    await page.getByLabel('Confirm new user name').fill(repeated);
    await press(page, 'Save');
  };
  // The two names differ only in capitals, and the form counts that as different. The password is
  // wrong as well, yet the form stops first and nothing is sent.
  await fill('wrong', 'annalind');
  await page.getByText('The two user names are different').waitFor();
  expect(await bank.requests('POST', '/v3/users/current/login-id')).toEqual([]);
  await fill('wrong', 'AnnaLind');
  await page.getByText('Your current password isn’t right.').waitFor();
  // A refused password must not cost the customer the new name already typed.
  expect(await page.getByLabel('Confirm new user name').inputValue()).toBe('AnnaLind');
  await fill('demo', 'AnnaLind');
  await page.getByText('Your new user name is saved.').waitFor();
  await page.locator('.current-username', { hasText: 'AnnaLind' }).first().waitFor();

  // Opened after the user name has changed: the running session still carries a new window to the
  // profile, and its start must leave the text typed in the other window alone.
  const third = await page.context().newPage();
  await third.goto('/#profile');
  await third.getByRole('button', { name: 'Change name' }).waitFor();
  expect(await other.getByLabel('First name').inputValue()).toBe('Typed');

  await page.bringToFront();
  await press(page, 'Change password');
  await page.getByLabel('Current password').fill('demo');
  await page.getByLabel(/^New password/).fill('Harbor-2026');
  await page.getByLabel('Confirm new password').fill('Harbor-2026');
  await press(page, 'Save');
  await page.getByText('Your new password is saved.').waitFor();
  await press(page, 'Sign out');
  // Typed in small letters although saved as "AnnaLind": signing in ignores capitals, unlike the
  // comparison in the form above.
  await page.getByLabel('User name').fill('annalind');
  await page.getByLabel('Password').fill('Harbor-2026');
  await page.getByLabel('Password').press('Enter');
  await page.getByRole('heading', { name: 'Accounts', level: 1 }).waitFor();
});

test('a question chosen in one place is not offered in the other', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#profile/security', device: 'desktop' });
  await press(page, 'Change questions');
  await page.getByLabel('Current password').fill('demo');
  await page.getByRole('button', { name: /^Question 1/ }).click();
  await page.getByRole('option', { name: 'What was the first concert you went to?' }).click();
  await page.getByRole('button', { name: /^Question 2/ }).click();
  // Waits until the list is open. `count` does not wait, so without this line a list still closed
  // would also give zero.
  await page.getByRole('option', { name: 'In which town were you born?' }).waitFor();
  expect(await page.getByRole('option', { name: /concert/ }).count()).toBe(0);
  // Closes the list without a choice. The second question keeps the one it already had, which is
  // the one expected in the request below.
  await page.keyboard.press('Escape');
  await page.getByLabel('Show answers while I type').check();
  const answer = page.getByLabel('Answer 1');
  await answer.fill('Abba');
  // Showing answers applies to the field being typed in. Once the second answer is filled, the
  // first loses the focus and turns back into a password field.
  expect(await answer.getAttribute('type')).toBe('text');
  await page.getByLabel('Answer 2').fill('Boston');
  expect(await answer.getAttribute('type')).toBe('password');
  await press(page, 'Save');
  await page.getByText('Your security questions are saved.').waitFor();
  expect((await bank.requests('POST', '/v3/users/current/security-questions'))[0]!.body.questions).toEqual([
    { question: 'What was the first concert you went to?', answer: 'Abba' },
    { question: 'In which town were you born?', answer: 'Boston' },
  ]);
});

test('an address for codes is added with a code, and a cancelled one leaves the list as it is', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#profile/security' });
  // Here it is reading the list that needs a code, so the guard has to stand before the drawer is
  // opened.
  await page.request.post('/_control/guard', { data: { method: 'GET', path: '/v4/users/mfa/destinations' } });
  await press(page, 'Manage codes');
  await page.getByRole('radio').first().check();
  await press(page, 'Send code');
  await page.getByRole('textbox', { name: 'One-time code' }).fill('123456');
  await press(page, 'Verify code');
  await page.getByText('We can send your codes here').waitFor();
  // Counts how often the list was read. The first reading was guarded, so the starting number is
  // not asserted, and later checks compare against it.
  const readings = async () => (await bank.requests('GET', '/v4/users/mfa/destinations')).length;
  const before = await readings();

  const enter = async (address: string) => {
    await press(page, 'Add email');
    await page.getByLabel('Email address').fill(address);
  };
  await enter('maya@work.example.com');
  await press(page, 'Cancel');
  await page.getByText('We can send your codes here').waitFor();
  // The address never left the form, so cancelling reads nothing again.
  expect(await readings()).toBe(before);

  await enter('maya@home.example.com');
  // The bank refuses an address by asking for it once more.
  const message = { type: 'ERROR', text: 'We can’t send codes to that address.' };
  const again = { challenge: { type: 'MFA_ENROLL_EMAIL', message, items: [] }, token: 'outdated' };
  await bank.answerNext({ method: 'POST', path: '/v4/users/mfa/change', body: again });
  await press(page, 'Send code');
  await page.getByText(message.text).waitFor();
  await press(page, 'Cancel');
  await page.getByText('We can send your codes here').waitFor();
  const afterRefusal = await readings();
  // This time something was sent, and the list is read once more after cancelling. If `before`
  // were 2, this is 3, and it must still be 3 after the wrong code further down.
  expect(afterRefusal).toBe(before + 1);

  await enter('maya@home.example.com');
  await press(page, 'Send code');
  const code = page.getByRole('textbox', { name: 'One-time code' });
  await code.fill('000000');
  await press(page, 'Verify code');
  await page.getByText(/isn’t right/).waitFor();
  await press(page, 'Cancel');
  await page.getByText('We can send your codes here').waitFor();
  expect(await readings()).toBe(afterRefusal);

  await enter('maya@home.example.com');
  await press(page, 'Send code');
  await code.fill('123456');
  await press(page, 'Verify code');
  await page.getByText('Codes can go to your new address now.').waitFor();

  // The first press opens the question for one address, the second confirms it. Waiting for the
  // list in between keeps the next round from pressing on a view that is about to change.
  for (const value of ['maya@home.example.com', 'maya.lindqvist@example.com']) {
    await press(page, `Remove ${value}`);
    await press(page, 'Remove');
    await page.getByText('We can send your codes here').waitFor();
    expect(await page.getByText(value, { exact: true }).count()).toBe(0);
  }
  await page.getByText('(617) 555-0142').waitFor();
  // The phone is the last place left for codes, so no button to remove it is offered.
  expect(await page.getByRole('button', { name: /^Remove/ }).count()).toBe(0);

  // The contacts know of it without a reload.
  await page.locator('.mfa-drawer').getByRole('button', { name: 'Close' }).click();
  await page.getByRole('tab', { name: 'Personal' }).click();
  await page.getByText('maya@home.example.com').waitFor();
  // One label is expected: the new address is now a contact, but only the phone still gets codes.
  await expect.poll(() => page.getByText('Gets codes for sign-in').count()).toBe(1);
});

test('with an identity provider, a further way to get codes is set up step by step', async () => {
  const { page } = await open({
    as: 'customer',
    at: '#profile/security',
    // The setting decides which way of managing codes is shown, so it is made through `before` and
    // not after `open` has returned.
    before: (bank) => bank.setSetting('settings.security.allow.mfa.change.type', 'OKTA'),
  });
  await press(page, 'Manage codes');
  await page.getByText('(617) 555-0142').waitFor();
  await press(page, 'Add another way');
  // "Phone call" has to be chosen already, because the test goes on with "Next" without picking
  // anything.
  await page.getByRole('radio', { name: /Phone call/, checked: true }).waitFor();
  await press(page, 'Next');
  await page.getByRole('heading', { name: 'Which phone?' }).waitFor();
  await press(page, 'Next');
  const code = page.getByRole('textbox', { name: 'One-time code' });
  await code.fill('000000');
  await press(page, 'Verify code');
  await page.getByText(/isn’t right/).waitFor();
  // The refused code stays in the field to be corrected.
  expect(await code.inputValue()).toBe('000000');
  await code.fill('123456');
  await press(page, 'Verify code');
  await press(page, 'Done');
  await page.getByText('Phone call').waitFor();
  await press(page, 'Remove Text message');
  await page.getByRole('dialog', { name: 'Remove this phone?' }).getByRole('button', { name: 'Remove' }).click();
  await page.getByText('We no longer text codes to that phone.').waitFor();
  await page.getByRole('button', { name: 'Add another way' }).waitFor();
});

test('an owner sees the company’s profile, and resets the codes', async () => {
  const { page, bank } = await open({ as: 'business', at: '#profile', device: 'desktop' });
  // Acting as a person, the owner has no "Business" tab. It is found further down, after the
  // switch to the company.
  expect(await page.getByRole('tab', { name: 'Business' }).count()).toBe(0);
  await page.locator('.switch-profile').getByRole('button').click();
  await page.getByRole('menuitem', { name: 'Harbor & Pine' }).click();
  await press(page, 'Switch');
  // A switch leads to the accounts in the end.
  await page.getByRole('link', { name: /Payroll/ }).waitFor();
  // Changing the hash moves within the running page, without loading it anew.
  await page.evaluate(() => (window.location.hash = 'profile'));
  await page.getByRole('tab', { name: 'Business' }).click();
  await page.getByText('Contact 1').waitFor();
  await page.getByRole('tab', { name: 'Security' }).click();
  await press(page, 'Reset codes');
  await page.getByRole('dialog').getByRole('button', { name: 'Reset' }).click();
  await page.getByText('Your codes are reset.').waitFor();
  expect(await bank.requests('POST', '/v4/users/mfa/reset')).toHaveLength(1);
  await expect.poll(() => page.getByRole('button', { name: 'Reset codes' }).isDisabled()).toBe(true);
});

test('a saved drawer that still slides out holds nobody back', async () => {
  // Asks for motion, so that the drawer really slides. The text about the save can then show while
  // the drawer is still on the screen, and leaving at that moment must not bring up a question.
  const { page } = await open({ as: 'customer', at: '#profile', device: 'desktop', reducedMotion: 'no-preference' });
  await press(page, 'Change addresses');
  await page.getByLabel(/^Address/).first().fill('9 Marlborough Street');
  await press(page, 'Save');
  await page.getByText('Your addresses are saved.').waitFor();
  await page.evaluate(() => (window.location.hash = 'accounts/overview'));
  await page.getByText('Rainy Day').first().waitFor();
  expect(await page.getByRole('dialog').count()).toBe(0);
});

badDay(open, 'a new address', {
  at: '#profile',
  // Stops with the form filled and unsent, since pressing the `send` button is left to `badDay`.
  fill: async (page) => {
    await press(page, 'Change addresses');
    await page.getByLabel(/^Address/).first().fill('9 Marlborough Street');
  },
  send: 'Save',
  done: 'Your addresses are saved.',
});

badDay(open, 'a new phone number', {
  at: '#profile',
  fill: async (page) => {
    await press(page, 'Change contacts');
    await page.getByLabel(/^Home phone/).fill('6175550199');
  },
  send: 'Save',
  done: 'Your email addresses and phone numbers are saved.',
});

/**
 * Shared by two cases: one tries the sending of the address itself, the other goes a step further
 * to the code.
 */
const enterAddressForCodes = async (page: Page) => {
  await press(page, 'Manage codes');
  await press(page, 'Add email');
  await page.getByLabel('Email address').fill('maya@home.example.com');
};

badDay(open, 'an address for codes', {
  at: '#profile/security',
  fill: enterAddressForCodes,
  send: 'Send code',
  done: 'We sent a code to',
});

badDay(open, 'the code for a new address', {
  at: '#profile/security',
  // The code is requested in the ordinary way here, so the press under trial is the one that
  // verifies it.
  fill: async (page) => {
    await enterAddressForCodes(page);
    await press(page, 'Send code');
    await page.getByRole('textbox', { name: 'One-time code' }).fill('123456');
  },
  send: 'Verify code',
  // A locator instead of a text: the button to remove the address exists once the address is in
  // the list.
  done: (page) => page.getByRole('button', { name: 'Remove maya@home.example.com' }),
});

badDay(open, 'an address that gets no more codes', {
  at: '#profile/security',
  // This press only opens the question. The plain "Remove" given as `send` is the one that
  // confirms it.
  fill: async (page) => {
    await press(page, 'Manage codes');
    await press(page, 'Remove maya.lindqvist@example.com');
  },
  send: 'Remove',
  done: 'We no longer send codes to that address.',
  movesMoney: true,
});

badDay(open, 'a new password', {
  at: '#profile/security',
  fill: async (page) => {
    await press(page, 'Change password');
    await page.getByLabel('Current password').fill('demo');
    await page.getByLabel(/^New password/).fill('Harbor-2026');
    await page.getByLabel('Confirm new password').fill('Harbor-2026');
  },
  send: 'Save',
  done: 'Your new password is saved.',
});

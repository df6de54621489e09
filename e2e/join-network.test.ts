/*
 * Walks a browser through joining the payment network and through its settings, for a business and
 * a customer, on the web and under /native/. The tests press buttons by their visible names and
 * wait for the text or field that the next step needs, so the order of lines follows the order of
 * screens. What the page sends is read from its request events or from `bank.requests`; answers
 * queued with `bank.answerNext` have to stand before the press that leads to the request. The last
 * block hands the same enrolment to `badDay` as a recipe.
 */
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { insist, useBrowser } from './support/browser';

const open = useBrowser();

test('a customer joins the network with an e-mail address that another bank holds, and is never asked again', async () => {
  const { page } = await open({ as: 'business', at: '#accounts/overview' });
  // The settings lead somebody who hasn't joined to the enrolment and hand `goBack` on unchanged,
  // which the wait for the address below proves.
  await page.goto('/#/zelle/settings?goBack=/transfers/history');
  const sent: unknown[] = [];
  // Listens from before the first press, so a POST sent too early or twice would end up in `sent`
  // as well.
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith('/v3/mm/enrollment/zelle')) sent.push(request.postDataJSON());
  });
  await page.waitForURL(/#\/?zelle\/enroll\?goBack=\/transfers\/history$/);
  await page.getByRole('button', { name: 'Get started' }).click();
  await page.getByRole('button', { name: 'I agree' }).click();
  // `force` skips Playwright's test of whether the input itself can be clicked, which an input
  // covered by its own styling would fail.
  await page.getByRole('radio', { name: /rosalind@example.com/ }).check({ force: true });
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByText(/go to Other Bank now/).waitFor();
  await page.getByRole('button', { name: 'Move it here' }).click();
  // Takes the first account that can be chosen; disabled ones may stand before it in the list.
  await page.getByRole('radio', { disabled: false }).first().check({ force: true });
  // Two quick clicks must still lead to one enrolment; the comparison of the whole list below
  // would fail on a second entry.
  await page.getByRole('button', { name: 'Continue' }).dblclick();
  await page.getByText('People can pay you with rosalind@example.com').waitFor();
  // `existingEnrollment` is true because of "Move it here". The id of the account depends on the
  // bank's data, so just its prefix is compared.
  expect(sent).toEqual([{ endpointId: expect.stringMatching(/^INTERNAL:/), existingEnrollment: true, email: 'rosalind@example.com' }]);
  await page.getByRole('button', { name: 'Done' }).click();
  await page.getByRole('button', { name: /^Send/ }).waitFor();
  // One step back from where "Done" leads has to reach the overview, so neither the settings
  // address nor the enrolment may be left in the history.
  await page.goBack();
  await page.waitForURL(/overview$/);
});

test('a contact that is added after one of another bank is not taken for that one', async () => {
  const { page, bank } = await open({ as: 'business', at: '#/zelle/enroll' });
  const press = (name: string) => page.getByRole('button', { name }).click();
  await press('Get started');
  await press('I agree');
  await page.getByRole('radio', { name: /rosalind@example.com/ }).check({ force: true });
  await press('Continue');
  // This answer belongs to the first address alone. If it stuck, the new contact would later be
  // sent with `existingEnrollment: true`.
  await press('Leave it there');
  await press('Add a contact');
  await page.getByRole('textbox', { name: 'Email address or mobile number' }).fill('rosalind.new@example.com');
  await press('Add');
  await page.getByRole('textbox', { name: 'Code' }).fill('123456');
  await press('Verify code');
  await page.getByRole('radio', { disabled: false }).first().check({ force: true });
  const timestamp = '2024-05-17T14:00:00.000Z';
  // Index 0 is falsy, so Ann Lee gets DECLINED and the other two COMPLETE, which the label below
  // must count as "1 declined, 2 paid". The split carries no amount of its own, so its $30.00 has
  // to be the sum of three times 10, the declined share included.
  const friends = ['Ann Lee', 'Dan Wu', 'Bob Ray'].map((fullName, index) => {
    return { participant: { fullName }, amount: 10, status: index ? 'COMPLETE' : 'DECLINED' };
  });
  const pendingActivity = [
    { id: 1, type: 'PAYMENT_RECEIVED', status: 'PENDING', amount: 25, timestamp, participant: { fullName: 'Cleo Marsh' } },
    { id: 2, type: 'SPLIT', status: 'COMPLETE', timestamp, items: friends },
  ];
  // Queued just before the press that enrols. The body replaces the bank's usual answer, and the
  // activities in it are what the page offers after joining.
  await bank.answerNext({ method: 'POST', path: '/v3/mm/enrollment/zelle', body: { pendingActivity } });
  await press('Continue');
  await page.getByText('People can pay you with rosalind.new@example.com').waitFor();
  // The request is on record although its answer was a prepared one. `toMatchObject` leaves the
  // account's id out of the comparison.
  const [sent] = await bank.requests('POST', '/v3/mm/enrollment/zelle');
  expect(sent!.body).toMatchObject({ existingEnrollment: false, email: 'rosalind.new@example.com' });
  await page.getByRole('button', { name: /Ann Lee and 2 others.*1 declined, 2 paid.*\$30\.00/ }).waitFor();
  await page.getByRole('button', { name: /Cleo Marsh.*\$25\.00/ }).click();
  await page.getByRole('tab', { name: 'PAYMENTS' }).waitFor();
});

test('a contact for which money waits is proposed before all others', async () => {
  const { page, bank } = await open({ as: 'business', at: '#/zelle/enroll' });
  // Waits for the first screen, because the store is read next and must hold the profile by then.
  await page.getByRole('button', { name: 'Get started' }).waitFor();
  // The waiting payment has to name a contact of this very customer, so the id comes from the
  // running application and isn't written down here.
  const userDestinationId = await page.evaluate(
    () => (window as any).velto.store.getState().user.activeProfile.emailAddresses[0].id,
  );
  const pending = [{ userDestinationId, paymentsPending: 1, requestsPending: 0 }];
  // Prepared before the next press, so that the request for pending payments in the steps that
  // follow meets this answer.
  await bank.answerNext({ method: 'GET', path: '/v3/mm/activity/zelle/pending', body: pending });
  await page.getByRole('button', { name: 'Get started' }).click();
  await page.getByRole('button', { name: 'I agree' }).click();
  await page.getByText('Money is waiting for you').waitFor();
  // No radio button is checked on the way here: the contact with waiting money is proposed by
  // itself. The address is still held elsewhere, so the question whether to move it follows.
  await page.getByRole('button', { name: 'Use this email address' }).click();
  await page.getByRole('button', { name: 'Move it here' }).click();
  await page.getByRole('heading', { name: 'Choose an account' }).waitFor();
});

test('a member adds a contact with a code, takes it away again, and renames a recipient', async () => {
  const { page } = await open({ as: 'customer', at: '#/zelle/settings' });
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  await press('How people find you');
  await press('Add a contact');
  // The button is needed twice: once in the list of contacts, and once more on the screen after
  // it, which leads to the form.
  await press('Add a contact');
  await page.getByRole('textbox', { name: 'Email address or mobile number' }).fill('new.me@example.com');
  await press('Add');
  await page.getByText('Enter the code of 6 digits that we’re sending to new.me@example.com.').waitFor();
  // A wrong code must leave the form standing, since the right one goes into the same field
  // afterwards. Waiting for the refusal in between keeps the two attempts apart.
  await page.getByRole('textbox', { name: 'Code' }).fill('000000');
  await page.keyboard.press('Enter');
  await page.getByText('This code isn’t right').first().waitFor();
  await page.getByRole('textbox', { name: 'Code' }).fill('123456');
  await press('Verify code');
  await page.getByRole('heading', { name: 'Your account' }).waitFor();
  // Going back shows that the contact, once verified, stands among those to choose from and
  // needn't be added again.
  await press('Back');
  await page.getByRole('radio', { name: /new\.me@example\.com/ }).check({ force: true });
  await press('Continue');
  await page.getByRole('heading', { name: 'Your account' }).waitFor();
  // No account is checked here, so one has to be chosen beforehand for this press to go through.
  await press('Continue');
  await page.getByText('People can pay you with new.me@example.com').waitFor();
  await press('Done');
  await page.getByRole('link', { name: /settings/i }).click();
  await press('How people find you');
  await press(/new\.me@example\.com/);
  await press(/^Remove/);
  // Looks inside the dialog, because the page behind it has a button that begins with the same
  // word.
  await page.getByRole('dialog').getByRole('button', { name: 'Remove' }).click();
  await page.getByText('The contact was removed.').waitFor();
  // `count()` looks once and doesn't wait, so the list has to be on the screen before its absence
  // of the contact means anything.
  await page.getByRole('button', { name: 'Add a contact' }).waitFor();
  expect(await page.getByRole('button', { name: /new\.me@example\.com/ }).count()).toBe(0);

  // Swaps just the part after the hash, which browsers treat as a move within the same document:
  // the application isn't loaded anew and keeps its state.
  await page.goto(page.url().replace(/#.*/, '#/zelle/settings/manage-recipients-search'));
  await press(/Ann Lee/);
  await press('Edit');
  await page.getByRole('textbox', { name: 'Name' }).fill('Annie');
  await press('Save');
  // Finding the recipient under the new name is the proof that the list shows the change.
  await press(/Annie/);
  await press('Edit');
  await press('Delete');
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await page.getByRole('button', { name: /Dan Wu/ }).waitFor();
  // The pattern fits both "Ann Lee" and "Annie", so a zero rules out the old name as well as the
  // new one. Dan Wu is awaited first, to be certain that the list is there.
  expect(await page.getByRole('button', { name: /Ann/ }).count()).toBe(0);
  // Neither to the person who is gone, nor to the list once more.
  await page.goBack();
  // This button belongs to the contacts, the screen that was open before the recipients were
  // visited.
  await page.getByRole('button', { name: 'Add a contact' }).waitFor();
});

test('the account that a member has chosen pays at the next visit, too', async () => {
  const { page } = await open({ as: 'customer', at: '#/zelle/settings' });
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  await press('How people find you');
  await press(/maya/);
  // Opens the choice of account for this one contact; the anchor keeps the pattern from fitting a
  // name that merely contains the word.
  await press(/^Account/);
  await page.getByRole('radio', { name: /Rainy Day/ }).check({ force: true });
  await press('Save');
  await page.getByText('Your payments use another account now.').waitFor();
  // Leaves for the accounts and waits until they show. Without that wait the next address could
  // follow so quickly that the payment screens were never really left.
  await page.goto(page.url().replace(/#.*/, '#/accounts'));
  await page.locator('.account-item').first().waitFor();
  await page.goto(page.url().replace(/#.*/, '#/zelle/select-recipients?type=SEND'));
  await press(/Dan Wu/);
  // Reads the text of the chosen option, not its value, since the account's name is what the
  // customer sees.
  expect(await page.getByLabel('From').locator('option:checked').innerText()).toContain('Rainy Day');
});

test('in the native app a scanned code names the person to pay, and the own codes stand in the settings', async () => {
  const { page } = await open({ as: 'customer', at: '/native/#zelle' });
  await page.getByRole('button', { name: 'Scan a QR code' }).click();
  await page.getByText('Pay by QR code').first().waitFor();
  await page.getByRole('button', { name: 'Show my codes' }).click();
  await page.getByRole('img', { name: /^QR code of / }).waitFor();
  // Starts over from the entry page, because the way to the codes has led away from the scanned
  // person.
  await page.goto(page.url().replace(/#.*/, '#/zelle'));
  await page.getByRole('button', { name: 'Scan a QR code' }).click();
  // `inputValue` waits for the field but not for its content, so the scanned address must be there
  // as soon as the field appears.
  expect(await page.getByRole('textbox', { name: /Email address/ }).inputValue()).toBe('cleo@example.com');
  expect(await page.getByRole('textbox', { name: 'Name', exact: true }).inputValue()).toBe('Cleo Marsh');
  await page.getByRole('button', { name: 'Continue' }).click();
  // One press of the 5 makes $5.00 and not $0.05: the keypad counts whole dollars first. The label
  // of the next button confirms the amount.
  await page.locator('#key-5').click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: 'Send $5.00' }).click();
  await page.getByRole('button', { name: 'Send the money' }).click();
  await page.getByText('Confirmation number').waitFor();
  await page.getByRole('button', { name: 'Done' }).click();
  // The modal is due after "Done", when the payment itself is already confirmed.
  await page.locator('.new-recipient-modal').waitFor();
});

test('in the native app a contact comes with its QR code, and the phone’s own list fills in a new recipient', async () => {
  const { page } = await open({ as: 'customer', at: '/native/#zelle/settings' });
  await page.getByRole('button', { name: 'How people find you' }).click();
  // The at sign in the pattern picks the contact that is an e-mail address, should a button with
  // the bare name stand there too.
  await page.getByRole('button', { name: /maya.*@/ }).click();
  await page.getByRole('img', { name: /^QR code of maya/ }).waitFor();
  await page.getByRole('button', { name: 'QR code' }).click();
  await page.locator('.native-screen', { hasText: 'Your QR code' }).waitFor();
  // Takes the native screen away by hand. The next address changes only the hash, so the document,
  // and this element with it, would otherwise stay.
  await page.locator('.native-screen').evaluate((screen) => screen.remove());
  await page.goto(page.url().replace(/#.*/, '#/zelle/settings/add-recipient'));
  await page.getByRole('button', { name: 'Choose from your phone’s contacts' }).click();
  await page.getByText('Check the details from your phone.').waitFor();
  expect(await page.getByRole('textbox', { name: /Email address/ }).inputValue()).toBe('cleo@example.com');
  // Nobody types a name before this press, so the one in the list at the end must have come from
  // the phone along with the address.
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByText('The recipient is saved.').waitFor();
  await page.getByRole('button', { name: /Cleo Marsh/ }).waitFor();
});

test('a phone that keeps silent holds up no payment, and a contact without a name gets one', async () => {
  const { page } = await open({ as: 'customer', at: '/native/#zelle' });
  // A locator searches anew at each use, so this one still works after the page has been left and
  // entered again.
  const send = page.getByRole('button', { name: 'Send', exact: true });
  await send.waitFor();
  await page.evaluate(() => {
    const app = window as any;
    const { isFeatureIntroSeen } = app.Android;
    // Answers the first call alone: it puts the original function back and returns the `Android`
    // object, which counts as true. The first visit therefore passes the introduction by, and the
    // second one meets it with "Allow access".
    app.Android.isFeatureIntroSeen = () => Object.assign(app.Android, { isFeatureIntroSeen });
    // Keeps silent when asked for contacts and merely stores how to answer. A later call
    // overwrites `answer`, so the promise resolved in the end is that of the latest request. Of
    // the two people one has no name and the other no tokens, and neither may spoil the list.
    app.Android.getZelleContacts = (call: string) => {
      app.answer = () => app.velto.resolvePromise(JSON.parse(call).promiseId, '[{"name":null,"tokens":["bea@example.com"]},{"name":"Al"}]');
    };
  });
  await send.click();
  // The known recipients have to show while the phone still owes its answer; the same is expected
  // again after access was allowed.
  await page.getByRole('button', { name: 'Ann Lee' }).waitFor();
  await page.goBack();
  await send.click();
  await page.getByRole('button', { name: 'Allow access' }).click();
  await page.getByRole('button', { name: 'Ann Lee' }).waitFor();
  await page.evaluate(() => (window as any).answer());
  // With `name` null, the button carries the address in its place, and the form then asks for the
  // name.
  await page.getByRole('button', { name: 'bea@example.com' }).click();
  await page.getByText('What is this person’s name?').waitFor();
  expect(await page.getByRole('textbox', { name: /Email address/ }).inputValue()).toBe('bea@example.com');
});

badDay(open, 'joining the network', {
  as: 'business',
  at: '#zelle/enroll',
  // Stops just short of the last press: an account is checked, and the button named in `send` is
  // left for `badDay`.
  fill: async (page) => {
    await page.getByRole('button', { name: 'Get started' }).click();
    await page.getByRole('button', { name: 'I agree' }).click();
    await page.getByRole('radio', { name: /rosalind@example.com/ }).check({ force: true });
    const move = page.getByRole('button', { name: 'Move it here' });
    // A check that fails leaves the customer where they are, to press again.
    await insist(move, () => page.getByRole('button', { name: 'Continue' }).click());
    await move.click();
    await page.getByRole('radio', { disabled: false }).first().check({ force: true });
  },
  send: 'Continue',
  done: 'People can pay you with rosalind@example.com',
});

/*
 * Changes settings of a customer: hidden accounts, rules and categories, and the devices that are
 * signed up. The common thread is that the page shows what the bank has really taken, so answers
 * are refused, fail or get lost, and a switch or a name has to follow the outcome rather than the
 * press. The two tests about phones open the native address, where the page also talks to a shell
 * around it.
 */
import { expect, test } from 'vitest';
import { useBrowser } from './support/browser';

const open = useBrowser();

test('an account once hidden comes back to the overview, without a reload', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#preferences' });
  await page.getByRole('button', { name: /Student Checking/ }).click();
  const shown = page.getByLabel('Show with your accounts');
  expect(await shown.isChecked()).toBe(false);

  // The refusal is lined up for the first press alone. The second press does the same and gets
  // through.
  await bank.answerNext({ method: 'PUT', path: '/v4/accounts/1015/preferences', status: 400, body: { message: 'Not today.' } });
  const press = async () => {
    await shown.click();
    await page.getByRole('dialog', { name: 'Show this account?' }).getByRole('button', { name: 'Yes' }).click();
  };
  await press();
  await page.getByText('Not today.').waitFor();
  expect(await shown.isChecked()).toBe(false);

  await press();
  await page.getByText('Your choice is saved.').waitFor();
  expect(await shown.isChecked()).toBe(true);
  // The refused request is among those recorded too, so the last one is taken.
  expect((await bank.requests('PUT', '/v4/accounts/1015/preferences')).at(-1)?.body).toEqual({ showBanking: true });
  // Changing the hash keeps the page loaded. With a reload the account would be read anew, and a
  // stale list would go unnoticed.
  await page.evaluate(() => (window.location.hash = 'accounts/overview'));
  await page.getByRole('link', { name: /Student Checking/ }).waitFor();
});

test('rules show names as they are, and a refused name keeps the subcategories in their place', async () => {
  const { page, bank } = await open({ as: 'customer', at: '/_control/session' });
  const create = async (name: string) => {
    const data = { name, group: 'Pets', owner: 'USER', type: 'EXPENSE_FIXED', profileType: 'CONSUMER' };
    return (await bank.writeElsewhere('POST', '/v3/categories', data)).id as number;
  };
  // The entries are awaited one after the other, so Pets exists before Vet. Only the id of Pets is
  // needed later on.
  const [pets] = [await create('Pets'), await create('Vet')];
  for (const kind of ['category', 'rename']) {
    await bank.answerNext({ method: 'GET', path: `/v3/transactions/rules/${kind}`, status: 500 });
  }
  await page.goto('/#preferences/rules');
  // The second button is waited for because both lists have to fail before the next line means
  // anything.
  await page.getByRole('button', { name: 'Try again' }).nth(1).waitFor();
  // A list that couldn't be read must not claim that there are no rules.
  expect(await page.locator('.no-category-rules, .no-renaming-rules').count()).toBe(0);
  // The last button goes first. Pressed the other way round, the first list could come back in
  // between and leave a single button, which changes what `last` points to.
  await page.getByRole('button', { name: 'Try again' }).last().click();
  await page.getByRole('button', { name: 'Try again' }).first().click();
  // The angle brackets and the ampersand have to show as they are. Taken as markup, they would
  // change the text.
  await page.getByText('Sandpiper Books <used & new>').first().waitFor();

  await page.getByRole('tab', { name: 'Categories' }).click();
  await page.getByRole('button', { name: 'Pets' }).click();
  await page.getByRole('button', { name: 'Edit' }).click();
  await page.getByLabel('Name').first().fill('Animals');
  await page.getByRole('tab', { name: 'Rules' }).click();
  await page.getByRole('button', { name: 'Stay here' }).click();
  // Nor is it lost with the group that is closed around it.
  await page.getByRole('button', { name: 'Spending' }).click();
  // The closed group hides the field but must keep what was typed. After it is opened again,
  // "Save" sends the name without another entry.
  await page.getByLabel('Name').first().waitFor({ state: 'hidden' });
  await page.getByRole('button', { name: 'Spending' }).click();
  await bank.answerNext({ method: 'PUT', path: `/v3/categories/${pets}`, status: 500 });
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByText('“Animals” wasn’t saved.').waitFor();
  await page.getByText('Part of Pets').waitFor();
  // A single PUT went out. The name of the group was refused, so no request may follow that moves
  // Vet along to Animals.
  expect((await bank.requests('PUT', /categories/)).length).toBe(1);

  // A name that the bank has taken, though its answer got lost, takes the subcategories along.
  await page.route(`**/v3/categories/${pets}`, async (route) => {
    // The bank gets the request and carries it out, and then the page is told that the connection
    // broke. To the page this looks like a failure, although the name has changed.
    await route.fetch();
    await route.abort('connectionreset');
  });
  await page.getByRole('button', { name: 'Edit' }).click();
  await page.getByLabel('Name').first().fill('Animals');
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByText('Part of Animals').waitFor();
});

test('snapshot is switched off for another phone without touching the one in hand', async () => {
  const { page, bank } = await open({ as: 'customer', at: '/native/#preferences' });
  await page.getByRole('button', { name: /Old phone/ }).click();
  const snapshot = page.getByRole('switch', { name: 'Snapshot' });
  await snapshot.click();
  await page.getByRole('dialog').getByRole('button', { name: 'Turn off' }).click();
  await expect.poll(() => snapshot.isDisabled()).toBe(true);
  expect(await snapshot.isChecked()).toBe(false);
  // The device in the path is the old phone. Exactly one request may go out for it.
  expect(await bank.requests('DELETE', '/v3/devices/2/snapshot')).toHaveLength(1);
  const calls: string[] = await page.evaluate(() => (window as any).shell.calls.map((call: any) => call.type));
  // The shell keeps a record of what the page asked of it. Storing a token there would alter the
  // phone in hand, which has nothing to do with this change.
  expect(calls).not.toContain('storeSnapshotToken');
});

test('biometric sign-in shows as on once the phone has turned it on, and can be turned off again', async () => {
  const { page } = await open({ as: 'customer', at: '/native/#preferences' });
  await page.getByRole('button', { name: /My phone/ }).click();
  const biometric = page.getByRole('switch', { name: 'Biometric sign-in' });
  for (const isOn of [true, false]) {
    // The wait is set up before the click, as a response that came earlier would be missed. It is
    // awaited after the message, so the switch is checked against the devices as they were read
    // again.
    const isRead = page.waitForResponse(/\/v3\/devices$/);
    await biometric.click();
    const question = page.getByRole('dialog');
    // Turning it on asks for a box to be checked first, turning it off doesn't.
    if (isOn) await question.getByRole('checkbox').check();
    await question.getByRole('button', { name: isOn ? 'Turn on' : 'Turn off' }).click();
    await page.getByText(`Biometric sign-in is ${isOn ? 'on' : 'off'}.`).waitFor();
    await isRead;
    await expect.poll(() => biometric.isChecked()).toBe(isOn);
  }
});

// @vitest-environment node
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import type { Bank } from '../bank';
import { startSandbox, visitBank } from '../testClient';

/**
 * One server runs for the whole file, while a new visit before each test gives it a customer of
 * its own, so that what one test deletes is there for the next.
 */
let bank: Bank;
let maya: Awaited<ReturnType<typeof visitBank>>;
const ENDPOINTS = '/v3/mm/endpoints';

beforeAll(async () => {
  bank = await startSandbox();
});
afterAll(() => bank.close());
beforeEach(async () => {
  maya = await visitBank(bank.url, 'customer');
});

/**
 * Joins the bare numbers into one string, so that a comparison covers both the choice and the
 * order.
 */
const idsOf = (body: { id: string }[]) => body.map(({ id }) => id.replace('EXTERNAL:', '')).join(' ');
/**
 * The overrides are spread last, so a case can add a phone number or replace the account number
 * 4711.
 */
const company = (name: string, provider = {}) => ({
  type: 'COMPANY',
  name,
  providers: [{ transferMethod: 'BILL_PAY', accountNumber: '4711', ...provider }],
});

test('both ways of writing the methods choose the same recipients, masked', async () => {
  // Decoded, these are transferMethod[0] and transferMethod[1]; the next request repeats the plain
  // name instead.
  const numbered = await maya.get(`${ENDPOINTS}?source=EXTERNAL&transferMethod%5B0%5D=BILL_PAY&transferMethod%5B1%5D=ACH%3APERSON`);
  const repeated = await maya.get(`${ENDPOINTS}?source=EXTERNAL&transferMethod=BILL_PAY&transferMethod=ACH%3APERSON`);
  expect(idsOf(numbered.body)).toBe('7 8 11 12 13 14 15 16 17');
  expect(repeated.body).toEqual(numbered.body);
  expect(numbered.body[0].providers[0].accountNumber).toBe('******8820');
  // The second method carries a type, so people paid by ACH, whom the first list holds, stay out.
  expect(idsOf((await maya.get(`${ENDPOINTS}?source=EXTERNAL&transferMethod=TRANSFER_NOW&transferMethod=ACH:ACCOUNT`)).body)).toBe('9 18');
});

test('the Pay button of a loan learns what is due', async () => {
  const { body } = await maya.get(`${ENDPOINTS}?role=DESTINATION&status=ACTIVE&details=true&endpointId=INTERNAL%3A1006`);
  // An array in toMatchObject must agree in length, so exactly one account may come back; its
  // further fields go unchecked.
  expect(body).toMatchObject([{ id: 'INTERNAL:1006', name: 'Auto Loan', minimumPaymentDue: 318.4 }]);
});

test('who is deleted gets nothing more, alone or in a batch, and is still named in what was paid', async () => {
  await maya.delete(`${ENDPOINTS}/EXTERNAL%3A8`);
  // Deleting the payee cancels the transfer, yet its destination still has a name to show.
  expect((await maya.get('/v3/mm/transfers/4')).body).toMatchObject({ status: 'CANCELLED', destination: { name: 'Jonas Weber' } });
  const rosalind = await visitBank(bank.url);
  await rosalind.control('sign-in', { customer: 'business', profile: 1 });
  // Reduces the three worksheets to the first names on their lines, one string for each.
  const batches = async () => {
    const read = (id: number) => rosalind.get(`/v3/mm/worksheets/${id}`);
    return (await Promise.all([701, 702, 703].map(read))).map(({ body }) => body.items.map((line: any) => line.destination.name.split(' ')[0]).join(' '));
  };
  // Approvals without an amount become an empty list, which flatMap drops.
  const waiting = async () =>
    (await rosalind.get('/v4/approvals?status=PENDING')).body.content.flatMap(({ amount }: { amount?: number }) => amount ?? []).sort();
  // Taken before the deletions, so that the change further down is known to come from them.
  expect(await waiting()).toEqual([10.1, 20.7]);
  for (const id of [7, 31]) await rosalind.delete(`${ENDPOINTS}/EXTERNAL%3A${id}`);
  // Amara is left in worksheet 703 alone, since what has been paid keeps its names.
  expect(await batches()).toEqual(['Luis Mei Owen', 'Luis', 'Amara Luis Mei Owen']);
  // The amounts 10.1 and 20.7 have given way to 8.35, so a deletion reaches the approvals as well.
  expect(await waiting()).toEqual([8.35]);
});

test('a number that comes back masked stays as it was', async () => {
  const { body: payee } = await maya.get(`${ENDPOINTS}/EXTERNAL%3A7`);
  // The payee goes back just as it was read, masked number included; the next request does the
  // same for the account by itself.
  await maya.put(`${ENDPOINTS}/EXTERNAL%3A7`, { ...payee, nickname: 'Power' });
  await maya.put(`${ENDPOINTS}/EXTERNAL%3A7/providers/1007`, { ...payee.providers[0], phoneNumber: '6035550199' });
  const { body: saved } = await maya.get(`${ENDPOINTS}/EXTERNAL%3A7`);
  expect(saved).toMatchObject({ nickname: 'Power', providers: [{ accountNumber: '******8820', phoneNumber: '6035550199' }] });
});

// Each row holds the payee, the expected status and a pattern for the code, where /^$/ stands for
// no code. Acorn Gas wants a phone number, and Acre Insurance wants confirmManual even when a
// phone number is there. The last row repeats an account number that is already in the list under
// that name.
test.each([
  [company('Acorn Gas'), 409, /phoneRequired$/],
  [company('Acorn Gas', { phoneNumber: '6175550110' }), 200, /^$/],
  [company('Acre Insurance', { phoneNumber: '6175550110' }), 409, /sixFactorRequired$/],
  [company('Acre Insurance', { confirmManual: true }), 200, /^$/],
  [company('Northern Grid', { accountNumber: '0045518820' }), 400, /^banking\.moneyMovement\.duplicatesNotEnabled$/],
])('a new payee %o is answered with %d %s', async (payee, status, code) => {
  const answer = await maya.post(ENDPOINTS, payee);
  expect([answer.status, answer.body.code ?? '']).toEqual([status, expect.stringMatching(code)]);
});

test('an account elsewhere is confirmed by its two deposits, or given up after three tries', async () => {
  const verify = async (microDeposit1: number, microDeposit2: number) =>
    (await maya.put(`${ENDPOINTS}/EXTERNAL%3A18/providers/1018/verification`, { microDeposit1, microDeposit2 })).body;
  // One amount is right and one wrong, which costs a try but leaves the account waiting.
  expect(await verify(0.1, 0.34)).toMatchObject({ status: 'PENDING_VERIFICATION' });
  // The larger amount comes first here: the order in which they are entered doesn't matter.
  expect(await verify(0.34, 0.12)).toMatchObject({ status: 'ACTIVE' });
  // The account is active by now and would refuse more tries, so a new visit brings back one that
  // is still waiting.
  maya = await visitBank(bank.url, 'customer');
  for (let tries = 0; tries < 2; tries++) await verify(0.1, 0.1);
  expect(await verify(0.1, 0.1)).toMatchObject({ status: 'INVALID', statusText: expect.stringContaining('three times') });
});

test('a group has one name, and its members outlive it', async () => {
  const groups = `${ENDPOINTS}/groups`;
  const { body: staff } = await maya.post(groups, { name: ' Staff ' });
  expect(staff).toMatchObject({ name: 'Staff' });
  expect((await maya.post(groups, { name: 'staff' })).status).toBe(400);
  // Household is the name of another group, so renaming is held to the same rule as creating.
  expect((await maya.put(`${groups}/${staff.id}`, { ...staff, name: 'Household' })).status).toBe(400);
  await maya.delete(`${groups}/1`);
  const { body: phone } = await maya.get(`${ENDPOINTS}/EXTERNAL%3A11`);
  expect([phone.name, phone.groupId]).toEqual(['Beacon Mobile', undefined]);
});

test('whoever joins bill pay is offered it at once', async () => {
  const declan = await visitBank(bank.url, 'questions');
  // The answer has one key for each way to pay on offer, so the presence of the key is what
  // counts.
  const isOffered = async () => 'BILL_PAY' in (await declan.get('/v3/mm/meta')).body;
  expect(await isOffered()).toBe(false);
  expect((await declan.post('/v4/mm/enrollment', { transferMethod: 'BILL_PAY' })).status).toBe(200);
  expect(await isOffered()).toBe(true);
});

test('a reminder moves on by its frequency, to the last day of a shorter month', async () => {
  const { body: reminder } = await maya.post('/v4/mm/endpoints/reminders', {
    endpointId: 'EXTERNAL:7',
    frequency: 'EVERY_MONTH',
    nextReminderDate: '2027-01-31',
  });
  const { body: skipped } = await maya.put(`/v4/mm/endpoints/reminders/${reminder.id}/skip`, reminder);
  // January 31 plus one month would be February 31, which is cut back to the 28th, the last day of
  // February 2027.
  expect(skipped.nextReminderDate).toBe('2027-02-28');
});

test('each company has its own payees and employees, whoever signs in for it', async () => {
  const rosalind = await visitBank(bank.url, 'business');
  await rosalind.put('/v3/auth/session/profile', { selectedProfileIndex: 1 });
  expect(idsOf((await rosalind.get(`${ENDPOINTS}?source=EXTERNAL&transferMethod=ACH:PERSON`)).body)).toBe('31 32 33 34');
  await rosalind.delete(`${ENDPOINTS}/EXTERNAL%3A33`);
  // Another user signs in within the same visit and has to choose the company profile again. That
  // 33 is missing for this user too shows that the list belongs to the company.
  await rosalind.control('sign-in', { customer: 'code' });
  await rosalind.put('/v3/auth/session/profile', { selectedProfileIndex: 1 });
  expect(idsOf((await rosalind.get(`${ENDPOINTS}?source=EXTERNAL&transferMethod=ACH:PERSON`)).body)).toBe('31 32 34');
});

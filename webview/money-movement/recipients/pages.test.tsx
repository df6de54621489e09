/*
 * Tests the recipient screens, and the functions under them, against a sandbox bank. The first two
 * groups draw real components on the global store, act as a user would, and then read the page,
 * the store or the bank's record. The last group calls the rules directly with tables of input and
 * expected result. Most labels are looked up by their text keys. Where a test needs a failure or a
 * late answer, it is queued with answerNext before the request that should meet it.
 */
import { render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import dayjs from 'dayjs';
import { Provider } from 'react-redux';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { ModelAttribute, Recipient, RecipientProvider, Transfer } from '@/api/money-movement';
import { getState, velto } from '@/core/global';
import { useBank } from '../../../sandbox/useBank';
import { AddRecipientType } from '../model/enumerations';
import moneyMovementModule from '../module';
import { fetchRecipient } from '../services/recipientServices';
import { MoneyMovementActions } from '../state/moneyMovementSlice';
import { RecipientsActions, RecipientsSelectors } from '../state/recipientsSlice';
import { EditRecipientForm } from './detail/EditRecipientForm';
import { getTriesLeft, microDepositRules } from './detail/microDeposits';
import { formatProviderAttribute } from './detail/providerAttributes';
import { getProviderStatusText } from './detail/providerStatusText';
import { splitActivity } from './detail/RecipientPaymentActivity';
import { formatAddressOneLine } from './detail/RecipientProviderDetail';
import { RecipientsHome } from './home/RecipientsHome';
import { changeGroup } from './list/groupChanges';
import { getRecipientGroupNameSchema } from './list/groupNameSchema';
import { recipientInitials } from './list/RecipientAvatar';
import { findRecipients } from './list/findRecipients';
import { getReminderDueText } from './reminders/reminderDue';
import { getDefaultReminderValues, toReminderRequest } from './reminders/reminderValues';

const modules = [moneyMovementModule];
const { Payments } = AddRecipientType;

// Set anew before each test: errors go to a mock, and every media query reports no match.
beforeEach(() => {
  velto.NotificationService!.error = vi.fn();
  window.matchMedia = () => ({ matches: false, addEventListener() {}, removeEventListener() {} }) as any;
});

/**
 * The screen gets the same store that the tests dispatch to and read, so a dispatch made outside
 * the page reaches it.
 */
const draw = (screenToDraw: React.ReactNode) => render(<Provider store={velto.store!}>{screenToDraw}</Provider>);
/**
 * Read from the page at the moment of the call, hence the waitFor around it where a change is
 * still on its way.
 */
const names = () => [...document.querySelectorAll('.recipient-name')].map(({ textContent }) => textContent);

describe('the list of payees', () => {
  const bank = useBank('customer', { modules });
  // Waits for a known payee, so that the steps that follow find a loaded list.
  const open = async () => {
    velto.store!.dispatch(MoneyMovementActions.fetchMMProps());
    draw(<RecipientsHome recipientContentType={Payments} />);
    await screen.findByText('Northern Grid');
  };
  // The entries exist once the menu is open, so the second lookup waits while the first does not.
  const menu = async (entry: string) => {
    await userEvent.click(screen.getByRole('button', { name: 'recipient-groups.btn.edit' }));
    await userEvent.click(await screen.findByRole('menuitem', { name: entry }));
  };

  test('offers to load again after a failure', async () => {
    // Queued before the dispatch, which starts the load. The retry then gets the ordinary answer.
    bank.answerNext('GET /v3/mm/endpoints', { status: 503 });
    velto.store!.dispatch(MoneyMovementActions.fetchMMProps());
    draw(<RecipientsHome recipientContentType={Payments} />);
    await userEvent.click(await screen.findByRole('button', { name: 'common.loading-failed.btn.retry' }));
    expect(await screen.findByText('Northern Grid')).toBeTruthy();
  });

  test('keeps the form of a group, and what was typed, while its last payee is taken out', async () => {
    await open();
    await menu('recipient-groups.edit.btn.label');
    const name = screen.getByRole('textbox', { name: /recipient-groups.edit.name/ });
    await userEvent.clear(name);
    await userEvent.type(name, 'Home');
    for (const payee of ['Beacon Mobile', 'Boston Water', 'Harborlight Internet']) {
      const remove = screen.getByRole('button', { name: `recipient-groups.edit.remove.btn: ${payee}` });
      await userEvent.click(remove);
      // Each removal is a read followed by a save. Waiting for the button to leave the page keeps
      // the next round from starting while this one is under way.
      await waitFor(() => expect(remove.isConnected).toBe(false));
    }
    expect((name as HTMLInputElement).value).toBe('Home');
    await userEvent.click(screen.getByRole('button', { name: 'recipient-groups.edit.btn.save' }));
    // The new name was typed before the removals and is saved after them, so finding it in the
    // store shows that the form kept it.
    await waitFor(() => expect(RecipientsSelectors.getRecipientGroups(getState())?.[0]?.name).toBe('Home'));
    // Taking payees out of a group does not take them off the list.
    expect(names()).toHaveLength(9);
  });

  test('closes a group that is hidden, and leaves its payees in their own groups once it is deleted', async () => {
    await open();
    await menu('recipient-groups.edit.hide.btn');
    await screen.findByText('Household - (recipient-groups.hidden)');
    // Hiding closes the group, so its payees are no longer drawn although the heading stays.
    await waitFor(() => expect(names()).not.toContain('Beacon Mobile'));
    await menu('recipient-groups.btn.delete');
    await userEvent.click(screen.getByRole('button', { name: 'recipient-groups.delete.modal.btn.ok' }));
    const companies = screen.getByText('recipient.group.payment.company').closest('section')!;
    // Looked for within the company section, since the name anywhere on the page would not show
    // which group the payee went back to.
    expect(await within(companies).findByText('Beacon Mobile')).toBeTruthy();
  });

  test('an answer for the profile that was left does not reach the next one', async () => {
    // Started but not awaited, so the profile changes while the request is still open; the answer
    // is awaited after that and must leave the groups unset.
    const renamed = changeGroup({ id: 1, name: 'Home' });
    velto.store!.dispatch({ type: 'PROFILE_SELECTED' });
    await renamed;
    expect(RecipientsSelectors.getRecipientGroups(getState())).toBeUndefined();
  });
});

describe('an employee of a company', () => {
  const bank = useBank('business', { modules, profile: 1 });
  const path = '/v3/mm/endpoints/:id';

  // Types the nickname but does not save. The caller can still change other fields or queue a late
  // answer before it hands the returned mock to save.
  const edit = async () => {
    const recipient = await fetchRecipient('EXTERNAL:31');
    const onUpdate = vi.fn();
    draw(<EditRecipientForm recipient={recipient} recipientContentType={Payments} onUpdate={onUpdate} />);
    await userEvent.type(screen.getByLabelText('recipient.detail.nickname'), 'Ami');
    return onUpdate;
  };
  // Waits until the form reports its update, then reads the record again, so the expectations look
  // at what the bank holds and not at what the form shows.
  const save = async (onUpdate: () => void) => {
    await userEvent.click(screen.getByRole('button', { name: 'recipient.detail.btn.save' }));
    await waitFor(() => expect(onUpdate).toHaveBeenCalled());
    return fetchRecipient('EXTERNAL:31');
  };

  // The nickname and the employee number are saved by two requests, one for the recipient and one
  // for its provider. Each takes a turn at answering last, and neither may undo what the other
  // wrote.
  test.each([`PUT ${path}`, `PUT ${path}/providers/:providerId`])(
    'gets a nickname and a number at once, also when %s comes last',
    async (late) => {
      const onUpdate = await edit();
      const employeeId = screen.getByLabelText('recipient.detail.employee-id');
      await userEvent.clear(employeeId);
      await userEvent.type(employeeId, 'HP-99');
      bank.answerNext(late, { delay: 60 });
      const { nickname, provider } = await save(onUpdate);
      // The account number was not edited and must come back in its masked form.
      expect([nickname, provider.employeeId, provider.accountNumber]).toEqual(['Ami', 'HP-99', '*****0021']);
    },
  );

  test('stays in the group when the groups could not be read', async () => {
    const recipient = await fetchRecipient('EXTERNAL:31');
    const { saveRecipient } = await import('../services/recipientServices');
    // Puts the payee into group 2 before the groups fail to load, so the form has a group id but
    // no list to find it in.
    await saveRecipient({ recipient, group: { id: 2, name: 'Suppliers' } });
    bank.answerNext('GET /v3/mm/endpoints/groups', { status: 503 });
    velto.store!.dispatch(RecipientsActions.getRecipientGroups());
    // The inner await draws and fills the form first; the save that follows must send the group
    // along unchanged.
    expect((await save(await edit())).groupId).toBe(2);
  });
});

describe('rules', () => {
  // Three tries are allowed here, which the table for getTriesLeft below relies on.
  useBank('customer', { settings: { 'moneyMovement.ach.a2a.microdeposit.try.count': '3' } });
  const recipient = (fields: Partial<Recipient>) => fields as Recipient;

  // "sm" also finds Ann, through her nickname Smitty. An empty term finds everyone, including
  // payees without a nickname, and a curly apostrophe matches a straight one.
  test.each([
    ['sm', ['Smith', 'Ann']],
    [' SMITH ', ['Smith']],
    ['', ['Smith', 'Ann', "D'Arcy"]],
    ['x', []],
    ['d’a', ["D'Arcy"]],
  ])('searching "%s" finds %j', (term, expected) => {
    const all = [recipient({ name: 'Smith' }), recipient({ name: 'Ann', nickname: 'Smitty' }), recipient({ name: "D'Arcy" })];
    expect(findRecipients(all, term).map(({ name }) => name)).toEqual(expected);
  });

  // The first two words count, so a third adds no letter; one word gives one letter and an empty
  // name gives none.
  test.each([
    ['mary ann smith', 'MA'],
    ['Rent', 'R'],
    ['', ''],
  ])('the initials of "%s" are %s', (name, expected) => expect(recipientInitials(name)).toBe(expected));

  // Staff is the group being edited, so it may keep its name, while HOUSEHOLD collides with
  // Household despite the capitals. Blanks alone count as a missing name.
  test.each([
    ['HOUSEHOLD', 'unique'],
    [' a ', 'range'],
    ['  ', 'required'],
    ['Staff', undefined],
    ['staff 2', undefined],
  ])('a group renamed to "%s": %s', async (name, problem) => {
    const groups = ['Household', 'Staff'].map((one, id) => ({ id, name: one }));
    const check = getRecipientGroupNameSchema(groups, groups[1]).validate(name);
    // Without a problem the name must come back exactly as it was given.
    if (problem) await expect(check).rejects.toThrow(`recipient-groups.validate.name.${problem}`);
    else await expect(check).resolves.toBe(name);
  });

  const attribute = (name: string, value: string) => ({ attributes: [{ name, value }] });
  // For ACH the tries used are taken from the setting: 3 - 1 = 2, 3 when none is recorded, and 0
  // rather than -1 after 4. TRANSFER_NOW reports its own remainder, and without one the number is
  // unknown.
  test.each<[number | undefined, RecipientProvider]>([
    [2, { transferMethod: 'ACH', ...attribute('verificationTryCount', '1') }],
    [3, { transferMethod: 'ACH' }],
    [0, { transferMethod: 'ACH', ...attribute('verificationTryCount', '4') }],
    [0, { transferMethod: 'TRANSFER_NOW', ...attribute('remainingAttempts', '0') }],
    [undefined, { transferMethod: 'TRANSFER_NOW' }],
  ])('%s tries are left of %j', (expected, provider) => expect(getTriesLeft(provider)).toBe(expected));

  // The second deposit stays at a valid 0.34, so the result depends on the first: it must lie
  // above 0 and below 1.
  test.each([
    [0.12, true],
    [0, false],
    [1, false],
    [null, false],
  ])('a small deposit may be %s: %s', async (amount, isValid) =>
    expect(await microDepositRules.isValid({ microDeposit1: amount, microDeposit2: 0.34 })).toBe(isValid),
  );

  // A rejected provider is described in the bank's own words, while an active one gets no text
  // even if the bank sent some.
  test.each<[string | undefined, RecipientProvider]>([
    ['recipient.activation.deposit.pending', { status: 'PENDING_VERIFICATION', transferMethod: 'ACH' }],
    ['recipient.activation.prenote.other', { status: 'PENDING', transferMethod: 'ACH' }],
    ['No such account', { status: 'REJECTED', statusText: 'No such account' }],
    [undefined, { status: 'ACTIVE', statusText: 'All is well' }],
  ])('"%s" is said of %j', (expected, provider) => expect(getProviderStatusText(provider, 'ACCOUNT')).toBe(expected));

  // The type decides the format, but the name can override it: the same INTEGER 2 is a bare number
  // for x and a text about days for leadDays.
  test.each<[string, ModelAttribute]>([
    ['03/05/2024 2:07 PM', { name: 'x', value: '2024-03-05T14:07:00', type: 'DATE_TIME' }],
    ['recipient.account.no', { name: 'x', value: 'false', type: 'BOOLEAN' }],
    ['2', { name: 'x', value: '2', type: 'INTEGER' }],
    ['recipient.account.lead-days.other', { name: 'leadDays', value: '2', type: 'INTEGER' }],
  ])('shows %s for %j', (expected, shown) => expect(formatProviderAttribute(shown)).toBe(expected));

  test('an address stands in one line', () =>
    expect(formatAddressOneLine({ line1: '1 Main', city: 'Concord', state: 'NH', postalCode: '033011234' })).toBe(
      '1 Main, Concord, NH 03301-1234',
    ));

  // Counted from 1 April 2024, 30 June is day 90 ahead and 2 January day 90 back, so both still
  // belong; 1 January, at 91, is in neither list. The late hour must not shift these limits.
  // Number 6 is unapproved and stays pending although its date has passed. Pending payments run
  // from the earliest date to the latest.
  test('payments are to come within 90 days or were made within 90, by date', () => {
    const transfer = (id: number, scheduledDate: string, status: string) => ({ id, scheduledDate, status }) as Transfer;
    const { pending, recent } = splitActivity(
      [
        transfer(1, '2024-06-30', 'PENDING'),
        transfer(2, '2024-06-29', 'PENDING'),
        transfer(3, '2024-01-02', 'PROCESSED'),
        transfer(4, '2024-01-01', 'FAILED'),
        transfer(5, '2024-04-02', 'PENDING'),
        transfer(6, '2024-03-29', 'UNAPPROVED'),
      ],
      dayjs('2024-04-01T23:30'),
    );
    expect([pending, recent].map((list) => list.map(({ id }) => id))).toEqual([[6, 5, 2, 1], [3]]);
  });

  // The sign picks the wording and the number is given without it; 0 has a text of its own.
  test.each([
    [3, 'in.other'],
    [-2, 'past.other'],
    [0, 'today'],
  ])('a reminder in %i days is due "%s"', (days, expected) =>
    expect(getReminderDueText(days)).toBe(`recipient.reminder.due.${expected}`),
  );

  // The 2 days of the stored reminder do not travel back: the form values leave them out and the
  // request carries 0.
  test('a reminder is sent with what was changed, and without an amount of 0', () => {
    const values = getDefaultReminderValues({ id: 5, frequency: 'EVERY_WEEK', nextReminderDate: '2024-03-05', reminderActiveInDays: 2 });
    expect(toReminderRequest(recipient({ id: 'EXTERNAL:7' }), { ...values, estimatedAmount: 0 })).toEqual({
      endpointId: 'EXTERNAL:7',
      id: 5,
      frequency: 'EVERY_WEEK',
      nextReminderDate: '2024-03-05',
      reminderActiveInDays: 0,
    });
  });
});

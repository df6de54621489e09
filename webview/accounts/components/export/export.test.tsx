/*
 * Checks the exports of several accounts and of one, from the offered file types to the requests
 * sent. Some tests call the helpers directly; others render a form, act as a user would, and
 * compare what the fake bank received or what the screen shows. Each test starts with no settings,
 * no toasts and no remembered preferences, and sets the settings it needs before the code under
 * test reads them.
 */
import '../../transactionTexts.testSupport';
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import dayjs from 'dayjs';
import { beforeEach, describe, expect, it, test, vi } from 'vitest';
import { givenState } from '@/core/givenState.testSupport';
import { velto } from '@/core/global';
import { forgetPreferenceGroups } from '@/core/session';
import { fakeBank, Refusal, type SentRequest } from '@/core/rest/fakeBank.testSupport';
import { getErrorMessages } from '@/ui-kit/format';
import type { ToastRecord } from '@/ui-kit/notifications';
import { getExportFileTypes } from './exportFileTypes';
import { buildExportQuery, createExportValues, isExportReady, type ExportValues } from './exportQuery';
import { ExportTransactionsForm } from './ExportTransactionsForm';
import { TransactionExportForm, type TransactionExportFormProps } from './TransactionExportForm';

let settings: Record<string, unknown>;
/**
 * A refused file adds its list of messages, a success the word 'success', so one comparison shows
 * which toasts came and in what order.
 */
let toasts: unknown[];

/**
 * Leaves out other requests, such as the reading of preferences that the form for several accounts
 * makes.
 */
const exportsIn = (sent: SentRequest[]) => sent.map(({ request }) => request).filter((request) => /\/export/.test(request));

beforeEach(() => {
  settings = {};
  toasts = [];
  // Passed as a function over the variable, so a test can assign a whole new settings object later
  // and still have it read.
  givenState(() => ({ systemSettings: settings }));
  velto.NotificationService!.error = (config) => void toasts.push(getErrorMessages((config as ToastRecord).message));
  velto.NotificationService!.success = () => void toasts.push('success');
  // One test expects the request for the preference group to be sent; values kept from an earlier
  // test that drew the same form would make it vanish.
  forgetPreferenceGroups();
});

describe('the file types', () => {
  const phone = 'Mozilla/5.0 (iPhone; CPU iPhone OS 18_0 like Mac OS X) Mobile/15E148';
  const tablet = 'Mozilla/5.0 (iPad; CPU OS 18_0 like Mac OS X) Mobile/15E148';
  // The second program is enabled but has no intubid, so listFileTypes leaves out QFX; the first
  // has both settings and yields QBO.
  const programs = {
    'transactions.quickbooks.enabled': true,
    'transactions.quickbooks.intubid': '3000',
    'transactions.quicken.enabled': true,
  };

  // The rules are tried in order: a phone gets PDF alone, a tablet or the daily balance setting
  // adds CSV, and the programs count only on a computer without that setting.
  it.each([
    [phone, programs, ['PDF']],
    [tablet, programs, ['PDF', 'CSV']],
    ['Mozilla/5.0 (X11; Linux x86_64)', programs, ['PDF', 'CSV', 'OFX', 'QBO']],
    ['Mozilla/5.0 (X11; Linux x86_64)', { ...programs, 'transactions.export.daily.balance': 'true' }, ['PDF', 'CSV']],
  ])('of %s', (userAgent, values, types) => {
    settings = values;
    vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(userAgent);
    expect(getExportFileTypes().map(({ value }) => value)).toEqual(types);
  });
});

describe('the export of several accounts', () => {
  // A form that is ready to send, of which a test changes just what it is about.
  // createExportValues reads the settings on each call, so they must be set first.
  const values = (changes: Partial<ExportValues>): ExportValues => ({
    ...createExportValues(),
    accounts: [12, 7],
    fileType: 'CSV',
    startDate: '2024-01-01',
    endDate: '2024-01-31',
    ...changes,
  });
  const lastDates = { 12: '2024-01-05' };
  // Account 7 has no last date and is sent with an empty text. The brackets of accounts[12] appear
  // percent-encoded.
  const accounts = 'accounts%5B12%5D=2024-01-05&accounts%5B7%5D=';

  it('asks in the order of the names, with the last date of each account', () => {
    settings = { 'transactions.export.autofill.enabled': true };
    expect(buildExportQuery(values({}), lastDates)).toBe(
      `${accounts}&endDate=2024-01-31&fileType=CSV&startDate=2024-01-01&useLastExportDate=false`,
    );
    // Going on from the last export drops both dates, though the values still hold them.
    expect(buildExportQuery(values({ useLastExportDate: true }), lastDates)).toBe(
      `${accounts}&fileType=CSV&useLastExportDate=true`,
    );
  });

  it('sends an emptied date as an empty text', () => {
    // Null becomes an empty text, which stays in the query. Autofill is off here, so
    // useLastExportDate is undefined and falls out.
    expect(buildExportQuery(values({ startDate: null }), lastDates)).toBe(
      `${accounts}&endDate=2024-01-31&fileType=CSV&startDate=`,
    );
  });

  it.each<[string, Partial<ExportValues>, boolean]>([
    ['one date', { startDate: null }, true],
    ['no date', { startDate: null, endDate: '' }, false],
    ['the last export as a start', { startDate: null, endDate: '', useLastExportDate: true }, true],
    ['no account', { accounts: [] }, false],
    ['no file type', { fileType: '' }, false],
  ])('with %s', (_name, changes, isReady) => {
    // Each row is checked three times: without daily balances, with them but no data type ticked,
    // which is never ready, and with the daily balances ticked, where the first answer holds
    // again.
    expect(isExportReady(values(changes))).toBe(isReady);
    settings = { 'transactions.export.daily.balance': true };
    expect(isExportReady(values(changes))).toBe(false);
    expect(isExportReady(values({ ...changes, dailyBalanceExportEnabled: true }))).toBe(isReady);
  });

  it('refuses a period that ends before it begins', async () => {
    const sent = fakeBank({});
    render(<ExportTransactionsForm accounts={[{ id: 12, name: 'Checking' }]} onClose={() => {}} />);
    await userEvent.click(screen.getByLabelText(/Checking/));
    const today = dayjs().format('MM/DD/YYYY');
    await userEvent.type(screen.getByRole('textbox', { name: 'From' }), today);
    await userEvent.type(screen.getByRole('textbox', { name: 'To' }), dayjs().subtract(3, 'day').format('MM/DD/YYYY'));
    await userEvent.click(screen.getByRole('button', { name: /^File type/ }));
    await userEvent.click(screen.getByRole('option', { name: /PDF/ }));
    // The button is enabled, since isExportReady doesn't compare the two dates; the form's
    // validation is what stops the download.
    await userEvent.click(screen.getByRole('button', { name: 'Download' }));
    await screen.findByText('Choose a day on or after the first one.');
    expect(exportsIn(sent)).toEqual([]);
  });

  it('counts a refused file as none, and says why', async () => {
    settings = { 'transactions.export.autofill.enabled': true };
    const group = 'GET /v4/users/profiles/preferences/groups/accountDetails';
    // There is no startDate or endDate: with the box for the last download ticked, the account's
    // own date takes their place.
    const file = 'GET /v4/accounts/transactions/export/multiple?accounts%5B12%5D=2024-01-05&fileType=PDF&useLastExportDate=true';
    const sent = fakeBank({
      [group]: { lastTxExportDate: '{"12":"2024-01-05"}' },
      [file]: new Refusal(400, 'Too many transactions for one file.'),
    });
    const onClose = vi.fn();
    render(<ExportTransactionsForm accounts={[{ id: 12, name: 'Checking' }]} onClose={onClose} />);
    // Waits until the last dates are loaded; sent earlier, the request would carry an empty date
    // for account 12 and miss the prepared answer.
    await screen.findByText('Last download 01-05-2024');
    await userEvent.click(screen.getByLabelText(/Checking/));
    await userEvent.click(screen.getByLabelText('Everything since the last download'));
    await userEvent.click(screen.getByRole('button', { name: /^File type/ }));
    await userEvent.click(screen.getByRole('option', { name: /PDF/ }));
    await userEvent.click(screen.getByRole('button', { name: 'Download' }));
    await expect.poll(() => toasts).toEqual([['Too many transactions for one file.']]);
    expect(onClose).not.toHaveBeenCalled();
    // The exact list also shows that no export date is recorded after a refusal.
    expect(sent.map(({ request }) => request)).toEqual([group, file]);
  });
});

describe('the export of one account', () => {
  // The slash in the id shows that it is encoded within the path, as 1%2F2.
  const show = (props: Partial<TransactionExportFormProps> = {}) =>
    render(<TransactionExportForm accountId="1/2" onCancel={() => {}} {...props} />);
  const download = async (type: RegExp) => {
    await userEvent.click(screen.getByRole('button', { name: /^File type/ }));
    await userEvent.click(screen.getByRole('option', { name: type }));
    await userEvent.click(screen.getByRole('button', { name: 'Download' }));
  };

  it('takes what the search found, with the dates of the form', async () => {
    const sent = fakeBank({});
    show({ searchQuery: { amount: '25', startDate: '2026-01-05', tranCodes: ['atm', 'fee'], type: ['DEBIT'] } });
    await userEvent.clear(screen.getByRole('textbox', { name: 'From' }));
    await download(/PDF/);
    // The emptied start is not replaced by the search's 2026-01-05, and a list such as tranCodes
    // repeats its name for each value.
    const query = 'amount=25&fileType=PDF&tranCodes=atm&tranCodes=fee&type=DEBIT';
    expect(exportsIn(sent)).toEqual([`GET /v4/accounts/1%2F2/transactions/export?${query}`]);
  });

  it('asks what the file should hold where the bank offers balances', async () => {
    const sent = fakeBank({});
    settings = { 'transactions.export.daily.balance': true };
    show();
    await download(/CSV/);
    // The file type is chosen but neither checkbox is ticked, so the button is still disabled and
    // the click sends nothing.
    expect(exportsIn(sent)).toEqual([]);
    await userEvent.click(screen.getByLabelText('Daily balances'));
    await userEvent.click(screen.getByRole('button', { name: 'Download' }));
    const query = 'dailyBalanceExportEnabled=true&fileType=CSV&transactionBalanceExportEnabled=false';
    expect(exportsIn(sent)[0]).toContain(`export?${query}`);
  });

  // Switched on, the last export's 2026-01-15 wins over the search's 2026-02-01; switched off, the
  // search decides.
  test.each([
    [true, '01/15/2026'],
    [false, '02/01/2026'],
  ])('going on from the last export: %s', (isOn, date) => {
    settings = { 'transactions.export.autofill.enabled': isOn };
    show({ lastTxExportDate: '2026-01-15', searchQuery: { startDate: '2026-02-01' } });
    expect(screen.getByRole<HTMLInputElement>('textbox', { name: 'From' }).value).toBe(date);
  });

  it('drops the last day of a search that lies before the last export', () => {
    settings = { 'transactions.export.autofill.enabled': true };
    show({ lastTxExportDate: '2026-01-15', searchQuery: { startDate: '2026-01-01', endDate: '2026-01-10' } });
    expect(screen.getByRole<HTMLInputElement>('textbox', { name: 'To' }).value).toBe('');
  });

  test.each([
    [600, true],
    [400, false],
  ])('with %i rows loaded, the limit of 500 is told: %s', (transactionLength, isTold) => {
    settings = { 'transactions.export.limit': '500' };
    show({ transactionLength });
    expect(screen.queryByText(/latest 500/) !== null).toBe(isTold);
  });
});

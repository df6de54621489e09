/*
 * Pins down the format helpers: money, numbers, phone and zip codes, dates, error messages,
 * settings and labels. It consists mostly of tables, so a new case is one more row. Some tables
 * hold raw input and call the helper inside the test; others hold results that are computed while
 * the tests are being collected, before any hook has run. The clock and the velto object are
 * shared, so the tests that change them set them back.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { velto } from '@/core/global';
import {
  accountDisplayName,
  accountLabel,
  accountOptionLabel,
  displayApiDate,
  endpointOptionLabel,
  formatApiDate,
  formatCurrency,
  formatDecimal,
  formatDisplayDate,
  formatLongDateTime,
  formatNumber,
  formatPhoneNumber,
  formatShortDate,
  formatZipCode,
  getErrorMessages,
  isValidRoutingNumber,
  mapSettingsToFlags,
  providerAccountNumber,
  readAmount,
  recipientAccountLabel,
  roundToCents,
  shortMaskedNumber,
  subtractAmounts,
  sumAmounts,
  truncateDecimals,
  truncateToCents,
} from '.';

// Cents are cut toward zero: 1.999 gives $1.99. Yet 0.1 + 0.7, which floating point holds as
// 0.7999999999999999, must still give $0.80. With no decimal places the amount is rounded instead,
// so 12.99 is $13. A result of zero carries no minus and gets the class for positive amounts. What
// holds no number gives an empty text, while 0 is an amount.
it.each<[unknown, string, object?]>([
  [null, ''],
  [undefined, ''],
  ['', ''],
  ['twelve', ''],
  [NaN, ''],
  [0, '$0.00'],
  [1.999, '$1.99'],
  [0.1 + 0.7, '$0.80'],
  [1.15, '$1.15'],
  [-5, '-$5.00'],
  [-0.004, '$0.00'],
  ['-1,234,567.895', '-$1,234,567.89'],
  [12.99, '$13', { decimalPlaces: 0 }],
  [12.49, '$12', { decimalPlaces: 0 }],
  [-0.4, '$0', { decimalPlaces: 0 }],
  [5, '$5.00', { symbol: '' }],
  [-0.5, '<span class="amount red">-$0.50</span>', { wrapAll: 'amount', wrapPositive: 'green', wrapNegative: 'red' }],
  [0, '<span class="green">$0.00</span>', { wrapPositive: 'green', wrapNegative: 'red' }],
])('money: %o is %s', (value, expected, options) => {
  expect(formatCurrency(value as number, options)).toBe(expected);
});

// Where both separators occur, the later one is the decimal sign. A lone comma marks thousands
// before three digits ("1,234") and decimals before two ("12,50"). An amount with a dollar sign
// goes before the numbers of a date; without one, "12 of 30 paid" gives the first number. A
// leading minus or brackets make the amount negative, but the dash after "Due 12/31" does not.
it.each([
  ['1,234.56', 1234.56],
  ['1.234,5 €', 1234.5],
  ['1 234,50', 1234.5],
  ['12,50', 12.5],
  ['1,234', 1234],
  ['1.234.567', 1234567],
  ['Due 12/31: $45.10.', 45.1],
  ['Due 12/31 - $.50', 0.5],
  ['12 of 30 paid', 12],
  ['\u22121250.00', -1250],
  ['- $1,250.00', -1250],
  ['$-1,250.00', -1250],
  ['($1,250.00)', -1250],
  ['1.25E7', 12_500_000],
  ['soon', undefined],
])('reads %s as %d', (text, amount) => expect(readAmount(text)).toBe(amount));

// The cut goes toward zero for negative numbers too. The last three values turn into text with an
// exponent, such as 1.2e-7, so a cut that simply counts characters after the point would fail on
// them.
it.each([
  [12.3456, 2, 12.34],
  [-0.999, 2, -0.99],
  [0.00000012, 8, 0.00000012],
  [0.0000009, 2, 0],
  [1e21, 2, 1e21],
])('%d cut to %i decimals is %d', (value, places, expected) => expect(truncateDecimals(value, places)).toBe(expected));

// In floating point 1.005 * 100 is 100.49999999999999, so a plain Math.round would give 1 and not
// 1.01.
it.each([
  [1.005, 1.01],
  [2.675, 2.68],
  [0.7 + 0.1, 0.8],
  [999999999.99, 999999999.99],
])('%d rounds to %d', (amount, rounded) => expect(roundToCents(amount)).toBe(rounded));

it('adds fractions of a cent, and is exact to the cent', () => {
  expect(sumAmounts([0.1, 0.2, null, 19.99])).toBe(20.29);
  // Rounding each third first would give 3 * 3.33 = 9.99.
  expect(sumAmounts([10 / 3, 10 / 3, 10 / 3])).toBe(10);
  // The sum keeps 0.012, which is then cut to 0.01; parts rounded beforehand would add up to 0.02.
  expect(truncateToCents(sumAmounts([0.006, 0.006]))).toBe(0.01);
  // Plain subtraction leaves about -2.8e-17 here. Since toBe tells -0 from 0, the result must not
  // be a negative zero either.
  expect(subtractAmounts(1, 0.9, 0.1)).toBe(0);
});

// Unlike the money format, formatNumber turns text down, and formatDecimal rounds its last place.
// A phone number loses a leading 1 only when ten digits follow; seven digits stay bare, and more
// than ten come back as they were given. A zip code of nine digits gets its hyphen, and one with
// letters is only trimmed.
it.each([
  [formatNumber('1,000'), ''],
  [formatNumber(1234567.891), '1,234,567.89'],
  [formatNumber(1234.5, { orderSeparator: '' }), '1234.50'],
  [formatNumber(-0.001), '0.00'],
  [formatDecimal(1234.5678, { decimalPlaces: 3 }), '1,234.568'],
  [formatPhoneNumber('+1 555-010-4477'), '(555) 010-4477'],
  [formatPhoneNumber(5550104477), '(555) 010-4477'],
  [formatPhoneNumber('010-4477'), '0104477'],
  [formatPhoneNumber('+44 20 7946 0958'), '+44 20 7946 0958'],
  [formatZipCode(902101234), '90210-1234'],
  [formatZipCode(' 90210 '), '90210'],
  [formatZipCode(null), undefined],
  [formatZipCode('WC2N 5HR'), 'WC2N 5HR'],
])('%s is %s', (actual, expected) => expect(actual).toBe(expected));

describe('dates', () => {
  // Noon on 10 March 2026 in local time, as months count from 0.
  beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 2, 10, 12) }));
  afterEach(() => void vi.useRealTimers());

  // These rows are computed before beforeEach sets the clock, so formatShortDate compares with the
  // real year. That is why the second row builds its date from the current year and does not name
  // 2026.
  it.each([
    [displayApiDate('2024-03-05T23:30:00.000Z', 'MMM D'), 'Mar 5'],
    [formatShortDate(`${new Date().getFullYear()}-01-05`), 'JAN 05'],
    [formatShortDate('2019-12-31'), 'DEC 31, 2019'],
    [formatShortDate(''), undefined],
  ])('%s is %s', (actual, expected) => expect(actual).toBe(expected));

  // Time and offset are cut off before parsing; read as a moment, the third row would already be 6
  // March in UTC. 30 February has the right form but is no day, and strict parsing rejects it, so
  // the text comes back unchanged.
  it.each([
    ['2024-03-05', '03/05/2024', '2024-03-05'],
    ['03/05/2024', '03/05/2024', '2024-03-05'],
    ['2024-03-05T23:30:00-08:00', '03/05/2024', '2024-03-05'],
    ['02/30/2024', '02/30/2024', '02/30/2024'],
    ['soon', 'soon', 'soon'],
    [undefined, '', ''],
  ])('the date %s is shown as %s and sent as %s', (date, shown, sent) => {
    expect([formatDisplayDate(date), formatApiDate(date)]).toEqual([shown, sent]);
  });

  it('keeps the day of a date without a time in every time zone', () => {
    // A bare date passed to new Date means midnight UTC, which is still 4 March west of Greenwich.
    // Only the beginning is compared, because the time zone's name at the end depends on the
    // machine.
    expect(formatLongDateTime('2024-03-05')).toMatch(/^Tuesday, March 5, 2024/);
    // The options are spread last, so an undefined member overrides the default and removes the
    // weekday.
    expect(formatLongDateTime('2024-03-05', { weekday: undefined })).toMatch(/^March 5, 2024/);
  });
});

// Once there is a response, only its body counts: "Status 500" is not shown, and the fallback
// takes its place. Entries without a message are dropped from a list, and the fallback appears
// only if none is left. The text of a plain Error is shown, that of a TypeError is not.
it.each<[string, unknown, string[]]>([
  ['an answer of the server', { response: { data: { message: 'Daily limit exceeded' } }, message: 'Status 400' }, ['Daily limit exceeded']],
  ['an answer without a message', { response: { data: '' }, message: 'Status 500' }, ['Try again']],
  ['an answer with an empty message', { response: { data: { message: '' } } }, ['Try again']],
  ['entries that say nothing', [{ code: 7 }], ['Try again']],
  ['no answer', new Error('Network Error'), ['Network Error']],
  ['a lost connection', { isAxiosError: true, message: 'Network Error' }, ['common.no-connection.text']],
  ['an answer with several reasons', { response: { data: [{ message: 'one' }, { code: 7 }, 'two'] } }, ['one', 'two']],
  ['several messages', [{ message: 'one' }, 'two'], ['one', 'two']],
  ['an old answer', { responseText: '{"message":"old"}' }, ['old']],
  ['an old answer that is no JSON', { responseText: '<html>' }, ['Try again']],
  ['nothing', '', ['Try again']],
  ['a fault of the program', new TypeError('Cannot read properties of undefined'), ['Try again']],
])('messages of %s', (_name, failure, expected) => expect(getErrorMessages(failure, 'Try again')).toEqual(expected));

// The weights 3, 7, 1 repeat over the nine digits. For 021000021 they give 14 + 1 + 14 + 1 = 30,
// which passes; with the last two digits swapped the sum is 14 + 1 + 7 + 2 = 24. Nine zeros add up
// to 0 and pass as well. The last three rows fail on their form before anything is added.
it.each([
  ['000000000', true],
  ['021000021', true],
  ['021000012', false],
  ['02100002', false],
  ['0210000210', false],
  ['02100002 ', false],
])('the routing number "%s" is valid: %s', (text, expected) => expect(isValidRoutingNumber(text)).toBe(expected));

it('reads a setting for the native app and for a browser', () => {
  const state = { systemSettings: { 'wire.enabled': true, 'wire.mobile.enabled': false } };
  // The second setting is missing from the state on purpose: a missing one must read as false.
  const keys = { canWire: 'wire.enabled', canPay: 'pay.enabled' };
  expect(mapSettingsToFlags(state, keys)).toEqual({ canWire: true, canPay: false });
  // The flag is looked up at each call, so the same state now yields the mobile setting, whose
  // false outweighs the general true.
  velto.mobile = 'android';
  expect(mapSettingsToFlags(state, keys).canWire).toBe(false);
  delete velto.mobile;
});

describe('labels', () => {
  // A balance of 0 has to win over accountBalance: with || in place of ?? the label would end in
  // $7.00.
  const account = { nickname: 'Bills', name: 'Checking', accountNumber: '****1234', balance: 0, accountBalance: 7 };
  // The provider's number goes before the account's own, so the label shows X-1234 and not 9.
  // There is no balance, so the label ends after the number.
  const recipient = { name: 'Ada', accountNumber: '9', provider: { accountNumber: 'XXXX-1234' } };

  it.each([
    [accountDisplayName({ nickname: 'Bills' }), 'Bills'],
    [accountDisplayName({ accountName: 'Savings' }), 'Savings'],
    [accountDisplayName({ nickname: 'Purse', name: 'Purse' }), 'Purse'],
    [shortMaskedNumber('XXXX-1234'), 'X-1234'],
    [shortMaskedNumber('1234'), '1234'],
    [accountLabel(account), 'Bills (Checking) (*1234) $0.00'],
    [accountLabel(account, false), 'Bills (Checking) (*1234)'],
    [accountLabel({}), ''],
    [accountOptionLabel(account), 'Bills (*1234) $0.00'],
    // Marked off, a name from right to left leaves the amount as it is.
    [accountOptionLabel({ ...account, nickname: 'فواتير' }), '\u2068فواتير\u2069 (*1234) $0.00'],
    [providerAccountNumber({ providers: [{ accountNumber: '5' }] }), '5'],
    [recipientAccountLabel(recipient), 'Ada (X-1234)'],
    [endpointOptionLabel({ ...recipient, accountBalance: 3 }, false), 'Ada $3.00'],
  ])('%s is %s', (actual, expected) => expect(actual).toBe(expected));
});

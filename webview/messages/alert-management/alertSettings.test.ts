/*
 * Checks the rules of the alert forms and the requests behind them: how one field changes others,
 * how stored properties become form values, what keeps a form from being saved, what a search
 * finds, and which times quiet time offers. The form rules are called directly, some with small
 * alerts made by alertWith. Tests that fetch or save run against the sandbox bank and count on its
 * ids and request log.
 */
import { expect, test } from 'vitest';
import type { AlertSetting } from '@/api/alerts';
import { dispatch } from '@/core/global';
import { followLink } from '@/core/rest';
import { selectingProfile } from '@/core/session';
import { useBank } from '../../../sandbox/useBank';
import {
  fetchAlertsByGroup,
  fetchAlertTypeMeta,
  fetchCreatableAlertTypes,
  saveAlert,
  toAlertFormValues,
} from '../state/alertSettingRequests';
import { findAlerts } from './findAlerts';
import { buildAlertSchema, followingChanges } from './properties/alertPropertyRules';
import { buildQuietTimeOptions } from './widgets/quietTimeOptions';

const bank = useBank('business');

// Each row holds the field chosen, its new value, the values before, and the changes expected. For
// SEMI_ANNUALLY freq1 and freq3 are months half a year apart, so 9 gives 9 + 6 - 12 = 3, while
// freq4 repeats the day in freq2. A day that one of the months lacks becomes 0. For MONTHLY freq1
// is itself a day, so nothing follows from it.
test.each([
  ['frequency', 'SEMI_MONTHLY', {}, { freq1: 1, freq2: 15, freq3: 0, freq4: 0 }],
  ['frequency', 'SEMI_ANNUALLY', {}, { freq1: 1, freq2: 0, freq3: 7, freq4: 0 }],
  ['frequency', 'ON_LEAP_DAYS', {}, { freq1: 0, freq2: 0, freq3: 0, freq4: 0 }],
  ['freq1', 9, { frequency: 'SEMI_ANNUALLY', freq1: 1, freq2: 20 }, { freq2: 20, freq3: 3, freq4: 20 }],
  ['freq2', 30, { frequency: 'SEMI_ANNUALLY', freq1: 12, freq2: 1 }, { freq2: 30, freq3: 6, freq4: 30 }],
  // There is no 30th of February: not in this month, and not half a year later.
  ['freq1', 2, { frequency: 'ANNUALLY', freq1: 1, freq2: 30 }, { freq2: 0 }],
  ['freq1', 8, { frequency: 'SEMI_ANNUALLY', freq1: 1, freq2: 30 }, { freq2: 0, freq3: 2, freq4: 0 }],
  ['freq1', 30, { frequency: 'MONTHLY', freq1: 1 }, {}],
  ['thresholdAttr', 'PERCENT', { threshold: 500 }, { threshold: '' }],
])('choosing %s %s changes what depends on it', (name, value, values, changes) => {
  expect(followingChanges(name, value, values)).toEqual(changes);
});

/**
 * Cast because a test alert need not have all fields. What is given in more comes last and wins,
 * as destinations: [] does for an alert that goes nowhere.
 */
const alertWith = (properties: AlertSetting['properties'], more: Partial<AlertSetting> = {}) =>
  ({ alertType: 'REMINDER', alertClass: 'USER', properties, destinations: [{ id: 7, selected: true }], ...more }) as AlertSetting;

test('numbers are read as such, and texts stay what they are', () => {
  // The type decides, not the look: '15' becomes 15 as a NUMBER, while '007' as TEXT keeps its
  // zeros. An empty threshold stays '' and does not become 0, and the selected id 7 turns into the
  // string '7'.
  const properties = [
    { name: 'freq1', type: 'NUMBER', value: '15' },
    { name: 'merchant', type: 'TEXT', value: '007' },
    { name: 'threshold', type: 'THRESHOLD', value: '' },
  ];
  expect(toAlertFormValues(alertWith(properties))).toEqual({ freq1: 15, merchant: '007', threshold: '', destinations: ['7'] });
});

test('what nobody can fill in does not keep an alert from being saved', async () => {
  const gap = { name: 'threshold', type: 'THRESHOLD', value: '' };
  const isValid = (alert: AlertSetting) => buildAlertSchema(alert).isValid(toAlertFormValues(alert));
  // An empty threshold blocks a USER alert, but not when it is read-only, of type NUMBER, or in an
  // OPTIONAL alert. Having no destination blocks even an alert without properties.
  expect(await isValid(alertWith([gap]))).toBe(false);
  expect(await isValid(alertWith([{ ...gap, readOnly: true }]))).toBe(true);
  expect(await isValid(alertWith([{ ...gap, type: 'NUMBER' }]))).toBe(true);
  expect(await isValid(alertWith([gap], { alertClass: 'OPTIONAL' }))).toBe(true);
  expect(await isValid(alertWith([], { destinations: [] }))).toBe(false);
});

test('an alert is found by what it tells and by what it watches', async () => {
  const groups = await fetchAlertsByGroup(['USER']);
  const found = (term: string) => findAlerts(groups, term).map(({ id }) => id);
  expect([found('MERCHANT'), found('everyday'), found('nothing like it')]).toEqual([[503], [501, 502], []]);
});

test('each profile has its own choice of new alerts, asked for once', async () => {
  const types = await fetchCreatableAlertTypes();
  expect(types.map(({ alertType }) => alertType)).not.toContain('CREDIT_SCORE_CHANGED');
  // This call must be answered without a request, so the count is still 1. Choosing another
  // profile makes the next call ask again, which brings it to 2.
  await fetchCreatableAlertTypes();
  expect(bank.requests('GET /v4/alerts/creatable')).toHaveLength(1);
  dispatch(selectingProfile(1));
  await fetchCreatableAlertTypes();
  expect(bank.requests('GET /v4/alerts/creatable')).toHaveLength(2);
});

test('whoever changes an alert is offered the same accounts as for a new one', async () => {
  for (const type of await fetchCreatableAlertTypes()) {
    const template = await fetchAlertTypeMeta(type);
    const made = await saveAlert(template, { ...toAlertFormValues(template), destinations: ['90'] });
    expect(made.links.accounts).toEqual(template.links.accounts);
  }
});

test('what an alert watches already can stay so when it is changed: a loan, too', async () => {
  const template = await fetchAlertTypeMeta((await fetchCreatableAlertTypes()).find(({ alertType }) => alertType === 'BALANCE_THRESHOLD')!);
  // The account is saved first, and the list is then read through the saved alert's own link, not
  // the template's.
  const { links } = await saveAlert(template, { ...toAlertFormValues(template), accountId: 1006, destinations: ['90'] });
  const { accounts } = await followLink<{ accounts: { id: number }[] }>(links.accounts!);
  expect(accounts.map(({ id }) => id)).toContain(1006);
});

// A day has 1440 minutes, so the count is 1440 / interval. The 13th time is 12 intervals after
// midnight: 12 * 30 = 360 minutes is 6:00 AM. No interval gives the same as 60.
test.each([
  [60, 24, '12:00 PM'],
  [30, 48, '6:00 AM'],
  [15, 96, '3:00 AM'],
  [undefined, 24, '12:00 PM'],
])('with an interval of %s there are %i times, the 13th being %s', (interval, count, thirteenth) => {
  const options = buildQuietTimeOptions(interval, ['AM', 'PM']);
  expect([options.length, options[0], options[12]]).toEqual([count, '12:00 AM', thirteenth]);
});

/*
 * Checks how permissions are computed, how they are looked up and how the settings beneath them
 * are read. Most cases are table rows that pair an input with its expected outcome, so a new rule
 * usually needs just a new row. The permission checks get their state as an argument, while the
 * attribute test puts a state in place through givenState. App mode is switched on through the
 * shared velto object and has to be removed after each test.
 */
import { afterEach, describe, expect, it } from 'vitest';
import { givenState } from '@/core/givenState.testSupport';
import { velto } from '@/core/global';
import { calculatePermissions } from './calculatePermissions';
import { hasPermission } from './hasPermission';
import { getCompanyAttribute, isSettingEnabled } from './systemSettings';
import type { Permission, PermissionSource, SettingsMap } from './types';

afterEach(() => {
  // Left in place, the app mode would spoil the browser expectation that comes first in the next
  // settings row.
  delete velto.mobile;
});

describe('calculatePermissions', () => {
  const ach = { 'moneyMovement.ach.enabled': true, 'moneyMovement.ach.a2a.enabled': true };
  // One operation under this area is enough to count as a bill pay profile, as the test looks only
  // for a list that is not empty.
  const billPay: PermissionSource = { servicePermissions: { 'money-movement.payments': { access: ['READ'] } } };
  const grant = (area: string): PermissionSource => ({ servicePermissions: { [area]: { access: ['READ'] } } });

  // The columns are title, settings, profile, area and the expected operations joined by spaces.
  // Their order counts: the server's operations come first, then the computed ones not yet listed.
  it.each<[string, SettingsMap, PermissionSource, string, string]>([
    ['accounts are always open', {}, {}, 'accounts', 'CREATE READ UPDATE DELETE'],
    ['a switch that is off', {}, {}, 'dashboard.manage', ''],
    ['money movement without transfers', {}, {}, 'money-movement.schedule', 'READ'],
    [
      'transfers allow schedules',
      { 'moneyMovement.transfer.enabled': true },
      {},
      'money-movement.schedule',
      'CREATE READ UPDATE DELETE',
    ],
    ['one kind of ACH opens recipients', ach, {}, 'money-movement.recipients', 'CREATE READ UPDATE DELETE'],
    ['ACH without any kind', { 'moneyMovement.ach.enabled': true }, {}, 'money-movement.recipients', ''],
    ['bill pay needs the profile too', { 'moneyMovement.billPay.enabled': true }, {}, 'money-movement.recipients', ''],
    [
      'bill pay with the profile',
      { 'moneyMovement.billPay.enabled': true },
      billPay,
      'money-movement.recipients',
      'CREATE READ UPDATE DELETE',
    ],
    ['money movement off', { ...ach, 'moneyMovement.enabled': false }, {}, 'money-movement.recipients', ''],
    ['the server adds to a closed area', {}, grant('settings.alerts'), 'settings.alerts', 'READ'],
    [
      'the server opens a parent',
      { 'moneyMovement.enabled': false },
      grant('money-movement.transfers'),
      'money-movement',
      'READ',
    ],
    ['settings need the main switch', { 'settings.alerts.enabled': true }, {}, 'settings.alerts', ''],
  ])('%s', (_, settings, profile, area, expected) => {
    // A closed area gives an empty text, whereas an area missing from the map would give undefined
    // and fail the row.
    expect(calculatePermissions(settings, profile, false)[area]?.access.join(' ')).toBe(expected);
  });

  it('keeps secure messages from a representative, not the notices', () => {
    const permissions = calculatePermissions({}, {}, true);
    expect(permissions['messages.secure']?.access).toEqual([]);
    // The parent gathers from its children: the closed secure messages add nothing, so the two
    // operations of the notices remain.
    expect(permissions.messages?.access).toEqual(['READ', 'DELETE']);
  });
});

describe('hasPermission', () => {
  const signedOut = { user: {} };
  // Both profile types get the same operations, so a difference between their results can come
  // only from the profile type.
  const signedIn = (profileType: 'CONSUMER' | 'BUSINESS') => ({
    user: {
      activeProfile: {
        profileType,
        calculatedPermissions: {
          accounts: { access: ['READ'] },
          'settings.business.profile': { access: ['READ', 'UPDATE'] },
        },
      },
    },
  });

  // The operation may be written in any case, but "ACCOUNTS.read" fails because area names must
  // match exactly. Of a list one missing operation is enough to fail, as with "accounts.create"
  // here.
  it.each<[Permission | undefined, out: boolean, consumer: boolean, business: boolean]>([
    ['anonymous', true, true, true],
    ['anonymous:prevent', true, false, false],
    ['authenticated', false, true, true],
    ['accounts.read', false, true, true],
    ['accounts.ReaD', false, true, true],
    ['ACCOUNTS.read', false, false, false],
    ['accounts.delete', false, false, false],
    ['unknown.read', false, false, false],
    ['accounts', false, false, false],
    ['', false, false, false],
    [undefined, false, false, false],
    ['settings.business.profile.read', false, false, true],
    ['settings.business.profile.update', false, true, true],
    [[], true, true, true],
    [['authenticated', 'accounts.read'], false, true, true],
    [['accounts.read', 'accounts.create'], false, false, false],
  ])('%j: signed out %s, consumer %s, business %s', (permission, out, consumer, business) => {
    expect([
      hasPermission(permission, signedOut),
      hasPermission(permission, signedIn('CONSUMER')),
      hasPermission(permission, signedIn('BUSINESS')),
    ]).toEqual([out, consumer, business]);
  });
});

describe('settings', () => {
  // A switch that is off stays off in the app even if its mobile key is on. For "a.enabled.extra"
  // the mobile key is "a.mobile.enabled", as the rest is dropped; "allow.change" has no ".enabled"
  // and falls back to "mobile.enabled". A key present with null or undefined is off despite a
  // default of true.
  it.each<[SettingsMap, string, boolean, browser: boolean, app: boolean]>([
    [{ 'a.enabled': true }, 'a.enabled', false, true, true],
    [{ 'a.enabled': true, 'a.mobile.enabled': false }, 'a.enabled', false, true, false],
    [{ 'a.enabled': false, 'a.mobile.enabled': true }, 'a.enabled', true, false, false],
    [{ 'a.enabled.extra': 1, 'a.mobile.enabled': 0 }, 'a.enabled.extra', false, true, false],
    [{ 'allow.change': true, 'mobile.enabled': false }, 'allow.change', false, true, false],
    [{ 'a.enabled': null }, 'a.enabled', true, false, false],
    [{ 'a.enabled': undefined }, 'a.enabled', true, false, false],
    [{}, 'a.enabled', true, true, true],
    [{}, 'a.enabled', false, false, false],
  ])('%j %s (default %s): browser %s, app %s', (settings, key, defaultValue, browser, app) => {
    expect(isSettingEnabled(settings, key, defaultValue)).toBe(browser);
    // The browser result has to be taken before this line, since the same call now answers for the
    // app.
    velto.mobile = 'android';
    expect(isSettingEnabled(settings, key, defaultValue)).toBe(app);
  });

  it('gives a stored false, and the default only for an absent key', () => {
    givenState(() => ({ systemSettings: { 'a.b': false } }));
    expect([getCompanyAttribute('a.b', 'x'), getCompanyAttribute('a.c', 'x')]).toEqual([false, 'x']);
    // With the store gone, the key that just gave false gives the default instead of throwing.
    delete velto.store;
    expect(getCompanyAttribute('a.b', 'x')).toBe('x');
  });
});

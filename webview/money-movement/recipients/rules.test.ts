/*
 * Checks the rules around account and routing numbers: masking while a field is left, the days
 * until a recipient can be paid, the takeover between transfer methods, and the lookup of a bank.
 * Before each test the settings, provider props and profile are built anew and handed to the state
 * that the code under test reads. Tests adjust these shared objects or set up fakeBank with the
 * answers they need. The lookup tests depend on the order in which requests are sent and answered.
 */
import { act, renderHook } from '@testing-library/react';
import { createElement, type ReactNode } from 'react';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { givenState } from '@/core/givenState.testSupport';
import { velto } from '@/core/global';
import { fakeBank, Refusal } from '@/core/rest/fakeBank.testSupport';
import {
  clearSavedNumber,
  getClearNumber,
  restoreSavedNumber,
  useAccountNumberMasking,
  withClearNumbers,
  type MaskedForm,
} from './accountNumbers';
import { prenoteDaysLeft } from './activationRules';
import { callsForFlip, getChangeProviderModalTexts, getFlipTransferMethod, getRoutingNumberFieldProps, stripFiName } from './routingNumberRules';
import { RtnValidationContext, useRoutingNumberLookup, useRtnValidation } from './useRoutingNumberLookup';

let settings: Record<string, unknown>;
let props: Record<string, object>;
let activeProfile: { profileType: string; servicePermissions: object };

beforeEach(() => {
  settings = {
    'moneyMovement.recipients.account.maskAccountNumber.enabled': true,
    'security.maskPattern.pan': '************9999',
    'moneyMovement.ach.web.prenote.time': 3 * 86_400_000,
  };
  // Only these two methods have props, so TransferNow is unavailable and a takeover from ON_US
  // ends at ACH. The space after the comma must be removed before the numbers can be compared.
  props = { ACH: { availableEndpointTypes: ['ACCOUNT', 'PERSON'] }, ON_US: { availableEndpointTypes: ['ACCOUNT', 'PERSON'], attributes: { routingNumbers: '110000000, 220000000' } } };
  activeProfile = { profileType: 'CONSUMER', servicePermissions: {} };
  velto.NotificationService!.error = vi.fn();
  // The state holds these same objects, so a test can still change a field such as profileType
  // after this setup.
  givenState(() => ({ systemSettings: settings, moneyMovement: { props }, user: { activeProfile } }));
});

describe('an account number', () => {
  const STARS = '*'.repeat(12);

  // Plays a form with one field, whose value and initial value both start as the saved number. The
  // handlers write to form.values directly, so shown() sees each change at once.
  function fill(saved = '', method = 'ACH') {
    const form: MaskedForm = {
      values: { accountNumber: saved },
      initialValues: { accountNumber: saved },
      setFieldValue: (name, value) => (form.values[name] = value),
      setFieldTouched: () => {},
    };
    // Called as a plain function outside any component, which works only as long as it uses none
    // of React's own hooks.
    const masking = useAccountNumberMasking(method);
    // For a method without masking the hook returns no handlers; clearing on entry and restoring
    // on leaving then take their place.
    const { maskAccountNumber = restoreSavedNumber, unmaskAccountNumber = clearSavedNumber } = masking;
    return {
      form,
      enter: () => unmaskAccountNumber('accountNumber', form),
      leave: () => maskAccountNumber('accountNumber', form.values.accountNumber, form),
      type: (text: string) => (form.values.accountNumber = text),
      shown: () => form.values.accountNumber as string,
    };
  }

  // The mask is twelve stars and the last four characters, with a shorter number filled up by
  // stars: "1" ends in "***1". Seventeen digits are still masked, while eighteen digits or a text
  // with a space stay as typed.
  test.each([
    ['123456789', `${STARS}6789`],
    ['12345678901234567', `${STARS}4567`],
    ['1', `${STARS}***1`],
    ['123456789012345678', '123456789012345678'],
    ['12 34', '12 34'],
  ])('%s is left as %s, read again on return, and sent as typed', (typed, masked) => {
    const field = fill();
    field.enter();
    field.type(typed);
    field.leave();
    expect([field.shown(), getClearNumber(field.form.values)]).toEqual([masked, typed]);
    expect(withClearNumbers({ ...field.form.values, name: 'Ann' })).toEqual({ accountNumber: typed, name: 'Ann' });
    // A dialog that takes the focus at once makes the field be left a second time.
    field.leave();
    expect(getClearNumber(field.form.values)).toBe(typed);
    field.enter();
    expect(field.shown()).toBe(typed);
  });

  // A saved number is known only in its masked form, so entering empties the field instead of
  // showing it. Leaving it empty must bring "******8820" back, or saving would wipe the number; a
  // typed 4711 replaces it.
  test.each([
    ['ACH', '******8820'],
    ['BILL_PAY', '******8820'],
    ['BILL_PAY', '*4710'],
  ])('that the bank has saved for %s makes way for a new one, and comes back when none is typed', (method, saved) => {
    const field = fill(saved, method);
    field.enter();
    expect(field.shown()).toBe('');
    field.leave();
    expect(withClearNumbers(field.form.values)).toEqual({ accountNumber: saved });
    field.enter();
    field.type('4711');
    field.leave();
    expect(withClearNumbers(field.form.values)).toEqual({ accountNumber: '4711' });
  });

  test('with a company stays readable', () => expect(useAccountNumberMasking('BILL_PAY')).toEqual({}));
});

// The waiting time is set to three days, or 72 hours. After 30 hours 42 are left, which counts as
// 2 days. After 96 hours 1 day is still expected, and a negative time gives no more than 3. ACTIVE
// gets the full 3 whatever the hours.
test.each([
  ['PENDING', 30, 2],
  ['PENDING', 96, 1],
  ['PENDING', -5, 3],
  ['ACTIVE', 30, 3],
])('a recipient that is %s for %d hours can be paid in %d days', (status, hours, days) => {
  expect(prenoteDaysLeft('PERSON', status, hours * 3_600_000)).toBe(days);
});

describe('routing numbers', () => {
  // A business profile blocks the takeover for PERSON in both directions but not for ACCOUNT.
  // BILL_PAY has no counterpart at all.
  test.each([
    ['ACH', 'PERSON', 'CONSUMER', 'ON_US'],
    ['ACH', 'PERSON', 'BUSINESS', undefined],
    ['ON_US', 'PERSON', 'BUSINESS', undefined],
    ['ACH', 'ACCOUNT', 'BUSINESS', 'ON_US'],
    ['ON_US', 'PERSON', 'CONSUMER', 'ACH'],
    ['BILL_PAY', 'PERSON', 'CONSUMER', undefined],
  ])('%s to %s on a %s profile turns into %s', (method, type, profileType, other) => {
    activeProfile.profileType = profileType;
    expect(getFlipTransferMethod(method, type)).toBe(other);
  });

  test('an account here and one elsewhere each ask for their form', () => {
    const change = () => {};
    const { flipProps } = getRoutingNumberFieldProps('ACH', 'PERSON', change);
    // The takeover leads to ON_US, so 110000000, one of the bank's own, calls for it, and
    // 330000000 does not.
    expect(['110000000', '330000000'].map((number) => callsForFlip(number, flipProps!))).toEqual([true, false]);
    expect(getChangeProviderModalTexts(flipProps!).title).toContain('change-to-transfer');
    expect(getChangeProviderModalTexts({ from: 'ON_US', to: 'ACH', recipientType: 'PERSON' }).title).toContain('change-to-payee');
    expect(getChangeProviderModalTexts({ from: 'ACH', to: 'ON_US', recipientType: 'ACCOUNT' }).title).toContain('change-provider');
    // Without a callback there can be no takeover, so ON_US offers its own two numbers and the
    // field stays enabled.
    expect(getRoutingNumberFieldProps('ON_US', 'PERSON')).toMatchObject({ items: ['110000000', '220000000'], disabled: false });
    // Signs are dropped but the spaces around them stay, hence the two spaces where "&" stood.
    expect(stripFiName('First Ferry & Trust, N.A.')).toBe('First Ferry  Trust NA');
  });

  // Renders the lookup inside its context. The wrapper stores the validation at each render, so
  // isKnown() reads the latest value and not the one from the first render.
  function renderLookup() {
    const found = vi.fn();
    let validation: ReturnType<typeof useRtnValidation>;
    const Provider = ({ children }: { children: ReactNode }) => {
      validation = useRtnValidation();
      return createElement(RtnValidationContext, { value: validation }, children);
    };
    const { result } = renderHook(() => useRoutingNumberLookup('routingNumber', found), { wrapper: Provider });
    const lookUp = (number: string) => act(() => result.current.lookUp(number));
    return { result, found, lookUp, isKnown: () => validation.rtnValues.routingNumber };
  }
  const path = (number: string) => `GET /v4/rtn/institutions/${number}`;

  test('a late answer for another number is dropped', async () => {
    let release = (_bank: object) => {};
    fakeBank({ [path('330000000')]: new Promise((resolve) => (release = resolve)), [path('123456780')]: { fiName: 'Ridgeway' } });
    const { result, found, lookUp, isKnown } = renderLookup();
    let late: Promise<void> | undefined;
    // The promise is kept aside and not returned to act: waiting here would never end, as the
    // answer is released only further down.
    act(() => void (late = result.current.lookUp('330000000')));
    await lookUp('123456780');
    release({ fiName: 'Ferry' });
    await act(async () => late);
    // The first answer arrives when 123456780 is already the number last asked for, so it reaches
    // neither onFound nor the state.
    expect(found.mock.calls).toEqual([[{ fiName: 'Ridgeway' }]]);
    expect([result.current.institution?.fiName, result.current.isLookingUp, isKnown()]).toEqual(['Ridgeway', false, true]);
  });

  test('only the bank’s word makes a number unknown; after a hiccup it is asked again', async () => {
    const number = '220000000';
    const { result, lookUp, isKnown } = renderLookup();
    fakeBank({ [path(number)]: new Refusal(500) });
    await lookUp(number);
    // A failed request leaves the number undecided, not invalid, and forgets that it was asked
    // for, which lets the same number be looked up again.
    expect([isKnown(), result.current.isLookingUp]).toEqual([undefined, false]);
    expect(velto.NotificationService!.error).toHaveBeenCalledTimes(1);
    const sent = fakeBank({ [path(number)]: new Refusal(404) });
    await lookUp(number);
    await lookUp(number);
    // A 404 settles the number as unknown. The second call finds it already asked for and returns
    // before sending anything, so one request is counted.
    expect([isKnown(), sent.length]).toEqual([false, 1]);
  });
});

/*
 * Pins down the rules behind the profile forms by calling the helpers directly, without rendering.
 * It covers how addresses and contacts are compared, prepared and merged with changes made
 * elsewhere, which phone kinds are offered, what validation answers, which tab a path opens and
 * how names and factors are written. Only the case about held phone numbers sets up application
 * state.
 */
import { describe, expect, it, test } from 'vitest';
import type { ContactLists, ProfileAddress, ProfileContact } from '@/api/profile';
import { givenState } from '@/core/givenState.testSupport';
import { formatFullName } from '@/ui-kit/format';
import { buildAddresses, isPartlyFilled, isSamePlace, keepOthersAddresses, toFormAddress } from './addresses/addressRules';
import { contactFormHelper } from './contacts/contactFormHelper';
import { contactValidationSchema } from './contacts/contactValidationSchema';
import { formatFactorValue } from './mfa/formatFactorValue';
import { chooseProfileTab } from './page/profileTab';

/**
 * Has no `countryCode`, which the comparison with `US` below relies on.
 */
const street: ProfileAddress = { id: 1, type: 'PHYSICAL', line1: '9 Marlborough Street', city: 'Boston', state: 'MA', postalCode: '02116' };
const box: ProfileAddress = { id: 2, type: 'MAILING', line1: 'P.O. Box 1142', city: 'Boston', state: 'MA', postalCode: '02117' };

describe('addresses', () => {
  it('compares places by what they hold', () => {
    // Id, type and an empty second line do not count, and a missing country equals `US`.
    expect(isSamePlace(street, { ...street, id: 2, type: 'MAILING', line2: '', countryCode: 'US' })).toBe(true);
    // No address at all is the same place as a blank form.
    expect(isSamePlace(undefined, toFormAddress(undefined, 'MAILING'))).toBe(true);
    expect(isSamePlace(street, { ...street, countryCode: 'SE' })).toBe(false);
    // A third line alone makes an address begun but not finished.
    expect(isPartlyFilled({ type: 'MAILING', line3: 'c/o Osei' })).toBe(true);
    // Neither a complete address nor a blank one is partly filled.
    expect([isPartlyFilled(street), isPartlyFilled({ type: 'MAILING' })]).toEqual([false, false]);
  });

  // Keeps just enough to tell which record is sent and whose street line it carries.
  const ids = (list: ProfileAddress[]) => list.map(({ id, type, line1 }) => [id, type, line1]);
  // After the name come `isSameAsPhysical`, `hasMailing`, the mailing address entered and the
  // expected list. For the same place the mailing entry takes the physical street line but keeps
  // its own id: 2 if it existed, undefined if it is new. An emptied first line or a hidden mailing
  // address leaves only the physical one.
  test.each([
    ['as entered', false, true, box, [[1, 'PHYSICAL', street.line1], [2, 'MAILING', box.line1]]],
    ['the same place, with its own id', true, true, box, [[1, 'PHYSICAL', street.line1], [2, 'MAILING', street.line1]]],
    ['the same place, new', true, true, { type: 'MAILING' } as const, [[1, 'PHYSICAL', street.line1], [undefined, 'MAILING', street.line1]]],
    ['emptied', false, true, { ...box, line1: '' }, [[1, 'PHYSICAL', street.line1]]],
    ['not shown', false, false, box, [[1, 'PHYSICAL', street.line1]]],
  ])('sends a mailing address %s', (_name, isSameAsPhysical, hasMailing, mailingAddress, expected) => {
    expect(ids(buildAddresses({ physicalAddress: street, mailingAddress }, { isSameAsPhysical, hasMailing }))).toEqual(expected);
  });
});

test('what was changed on another device stays, each address as a whole', () => {
  const moved = { ...box, line1: 'P.O. Box 7', city: 'Salem' };
  const corrected = { ...street, line2: 'Apartment 5' };
  // The lists are the addresses as opened, as edited and as held now. The physical one was edited
  // here and the mailing one elsewhere, so both changes survive.
  expect(keepOthersAddresses([street, box], [corrected, box], [street, moved], true)).toEqual([corrected, moved]);
  // Here the mailing address was changed on both sides. The edit wins as a whole: box 1142 in
  // Boston with 02118, not a mixture with box 7 in Salem. The untouched physical address takes the
  // correction made elsewhere.
  expect(keepOthersAddresses([street, box], [street, { ...box, postalCode: '02118' }], [corrected, moved], true)).toEqual([
    corrected,
    { ...box, postalCode: '02118' },
  ]);
  // With `false` at the end, a mailing address that has turned up meanwhile is left out.
  expect(keepOthersAddresses([street], [corrected], [street, box], false)).toEqual([corrected]);
});

describe('contacts', () => {
  const phone = (subType: string, more: Partial<ProfileContact> = {}): ProfileContact => ({ type: 'PHONE', subType, value: '6175550142', ...more });
  const email = (subType: string, value: string): ProfileContact => ({ type: 'EMAIL', subType, value });
  const types = [
    { internalName: 'MOBILE', maxCount: 2 },
    { internalName: 'HOME', maxCount: 1 },
    { internalName: 'ADDITIONAL', maxCount: 1 },
  ];
  // `own` is the kind that the edited phone already has.
  const free = (phones: ProfileContact[], isPrimary = true, own?: string) =>
    contactFormHelper.getAvailablePhoneTypes(phones, types, isPrimary, own).map(({ value }) => value);

  it('offers the kinds of phone that are still free', () => {
    // One of two `MOBILE` places is still open, while the single `HOME` place is taken.
    expect(free([phone('MOBILE'), phone('HOME')])).toEqual(['MOBILE', 'ADDITIONAL']);
    // A phone's own kind stays on offer although its maximum is reached.
    expect(free([phone('MOBILE'), phone('HOME')], true, 'HOME')).toEqual(['MOBILE', 'HOME', 'ADDITIONAL']);
    // `ADDITIONAL` is unused but still missing, because `isPrimary` is false.
    expect(free([phone('MOBILE'), phone('MOBILE'), phone('HOME')], false)).toEqual([]);
  });

  it('keeps a number that was replaced elsewhere, and adds nothing twice', () => {
    // `lost` is the number as the form knows it; `replaced` is the same record, id 2, with the
    // value it got elsewhere.
    const [lost, home] = [phone('MOBILE', { id: 2 }), phone('HOME', { id: 3, value: '6175550100' })];
    const replaced = { ...lost, value: '6175550177' };
    const added = email('ALTERNATE', 'maya@home.example');
    const lists = (...phoneNumbers: ProfileContact[]) => ({ emailAddresses: [] as ProfileContact[], phoneNumbers });
    const edited = { emailAddresses: [added], phoneNumbers: [lost] };
    // The form removed `home`, added an address and left `lost` alone. The removal and the
    // addition hold, and the untouched number takes its new value.
    expect(contactFormHelper.keepOthersContacts(lists(lost, home), edited, lists(replaced, home))).toEqual({
      emailAddresses: [added],
      phoneNumbers: [replaced],
    });
    // The added address is already held under id 4. It is recognised although the form's copy has
    // no id, so the result is what is held.
    const arrived = { emailAddresses: [{ ...added, id: 4 }], phoneNumbers: [replaced] };
    expect(contactFormHelper.keepOthersContacts(lists(lost, home), edited, arrived)).toEqual(arrived);
  });

  it('ends text messages and confirmations with the kind of phone that gets them', () => {
    const values = { emailAddresses: [], phoneNumbers: [phone('MOBILE', { sms: true, outOfBand: true })] };
    // Leaving `MOBILE` switches off both `sms` and `outOfBand`.
    const home = contactFormHelper.changeFromMobile(values, 0, 'HOME');
    expect(home.phoneNumbers[0]).toMatchObject({ subType: 'HOME', sms: false, outOfBand: false });
    // On the way back the last argument decides whether `sms` comes on again.
    expect(contactFormHelper.changeToMobile(home, 0, 'MOBILE', true).phoneNumbers[0]).toMatchObject({ subType: 'MOBILE', sms: true });
    expect(contactFormHelper.changeToMobile(home, 0, 'MOBILE', false).phoneNumbers[0]).toMatchObject({ sms: false });
  });

  // Turns the outcome into a plain value: undefined when the lists are accepted, otherwise the
  // message.
  const judge = (schema: ReturnType<typeof contactValidationSchema>, lists: ContactLists) =>
    schema.validate(lists).then(
      () => undefined,
      ({ message }: Error) => message,
    );
  const none: ContactLists = { emailAddresses: [], phoneNumbers: [] };

  // An empty additional address may stay, but an empty primary or alternate one may not. If the
  // alternate is empty while the additional is filled, the message names that gap instead of the
  // general `email.required`.
  test.each([
    ['an empty primary address', [email('PRIMARY', '')], 'email.required'],
    ['an empty alternate address', [email('PRIMARY', 'a@b.example'), email('ALTERNATE', '')], 'email.required'],
    [
      'an additional address before the alternate one',
      [email('PRIMARY', 'a@b.example'), email('ALTERNATE', ''), email('ADDITIONAL', 'c@d.example')],
      'email.alternate-required',
    ],
    ['half an address', [email('PRIMARY', 'a@b.example'), email('ADDITIONAL', 'maya@')], 'email.incorrect'],
    ['an empty additional address', [email('PRIMARY', ' a@b.example '), email('ADDITIONAL', '')], undefined],
  ])('judges %s', async (_name, emailAddresses, expected) => {
    const outcome = await judge(contactValidationSchema(none), { emailAddresses, phoneNumbers: [] });
    // `&&` leaves an undefined expectation undefined, which stands for acceptance; the others get
    // their key prefix.
    expect(outcome).toBe(expected && `settings.profile.contacts.${expected}`);
  });

  test('a number that the bank holds in another form is in nobody’s way', async () => {
    givenState(() => ({ systemSettings: { 'settings.profile.allow.phoneNumber.change': 'true' } }));
    const held = ['+16175550142', '+44 20 7946 0958'].map((value) => phone('MOBILE', { value }));
    const schema = contactValidationSchema({ ...none, phoneNumbers: held });
    // The held numbers stay in each list that is judged, so an objection to their form would spoil
    // the first outcome, which must be undefined.
    const judgeWith = (value: string) => judge(schema, { ...none, phoneNumbers: [...held, phone('HOME', { value })] });
    // A new number is still judged: `617555018` has nine digits and is out of range.
    expect(await Promise.all(['+1 617-555-0187', '617555018', ''].map(judgeWith))).toEqual([
      undefined,
      'settings.profile.contacts.phone.range',
      'settings.profile.contacts.phone.required',
    ]);
  });
});

// The business path needs a business and otherwise falls back to `personal`; `security` does not
// depend on it.
test.each([
  ['/profile', true, 'personal'],
  ['/profile/business', true, 'business'],
  ['/profile/business', false, 'personal'],
  ['/profile/security', false, 'security'],
])('%s shows the right tab', (path, hasBusiness, expected) => {
  expect(chooseProfileTab(path, hasBusiness)).toBe(expected);
});

test('names and factors read as people write them', () => {
  // An empty middle name leaves no second space behind.
  expect(formatFullName({ firstName: 'Ada', middleName: '', lastName: 'Bell' })).toBe('Ada Bell');
  expect(formatFullName()).toBe('');
  const sms = (value: string) => formatFactorValue({ type: 'sms', value });
  // Ten digits, or eleven with a leading 1, are grouped with or without the plus. Nine digits and
  // a masked value come back unchanged.
  expect(['6175550142', '16175550142', '+16175550142', '617555014', '•••-0142'].map(sms)).toEqual([
    '(617) 555-0142',
    '(617) 555-0142',
    '(617) 555-0142',
    '617555014',
    '•••-0142',
  ]);
});

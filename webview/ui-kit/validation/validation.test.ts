/*
 * Runs the named yup rules against a table of values and checks the exact messages they give. The
 * table and the tests on comparing fields and addresses run twice, once on the application's
 * `schema` and once on a separately loaded copy of yup, so no rule may lean on one particular
 * instance. A last group changes the bank's settings and checks that patterns from there are
 * obeyed, or replaced by the built-in ones. Settings and texts are shared state, set anew before
 * each test.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { AnySchema } from 'yup';
import { givenState } from '@/core/givenState.testSupport';
import { initTranslations } from '@/core/l10n';
import { registerValidators, schema } from '.';
import type { SchemaLibrary } from '.';

// The library's other form is a copy of its own, as an extension bundle brings one.
const secondInstance = await vi.importActual<SchemaLibrary>('yup/index.esm.js');

/**
 * Hands over a state with just these system settings. A test may call it again halfway, and rules
 * that read settings while validating then see the new values.
 */
function useSettings(systemSettings: Record<string, unknown>) {
  givenState(() => ({ systemSettings }));
}

// Empty settings make the built-in patterns apply unless a test sets its own. The range texts
// print their limits, so an expected 'range 4-30' proves which numbers the rule filled in. Texts
// not given here show up as their keys, such as 'pattern.user'.
beforeEach(() => {
  useSettings({});
  initTranslations({
    'username.validate.range': 'range {{minLength}}-{{maxLength}}',
    'password.validate.range': 'range {{minLength}}-{{maxLength}}',
    'pattern.security-question-answer.range': 'range {{minLength}}-{{maxLength}}',
  });
});

/**
 * Takes the library as an argument, so that one row can build its schema on either instance. In
 * the credential rows length has its own text even where the caller passes a message: 'joe' has 3
 * characters and gives 'range 4-30', while 'joe/doe' fits the range and gives 'own'.
 */
type Rule = (library: SchemaLibrary) => AnySchema;

/** Rule, value, and the message it fails with; none when it passes. */
const cases: [string, Rule, unknown, string?][] = [
  ['email, blanks around', ({ string }) => string().email('bad'), ' joe@bank.com '],
  ['email, no address', ({ string }) => string().email('bad'), 'joe', 'bad'],
  ['phone', ({ string }) => string().phone('bad'), '5551234567'],
  ['phone, formatted', ({ string }) => string().phone('bad'), '(555) 123-4567', 'bad'],
  ['phone, null', ({ string }) => string().phone('bad'), null],
  ['phone required, null', ({ string }) => string().required('missing').phone('bad'), null, 'missing'],
  ['zip, 9 digits', ({ string }) => string().zip('bad'), '123456789'],
  ['zip, hyphen', ({ string }) => string().zip('bad'), '12345-6789', 'bad'],
  ['text field', ({ string }) => string().textFieldPattern(), 'Rent & heating'],
  ['text field, blanks only', ({ string }) => string().textFieldPattern(), '   '],
  ['text field, slash', ({ string }) => string().textFieldPattern(), 'a/b', 'pattern.text-field'],
  ['text field, slash allowed', ({ string }) => string().textFieldPattern({ allowSlash: true }), 'a/b'],
  [
    'text field, at sign',
    ({ string }) => string().textFieldPattern({ allowSlash: true }),
    'a@b',
    'pattern.text-field.allow-slash',
  ],
  ['text field, ignored value', ({ string }) => string().textFieldPattern({ ignoredValues: ['a@b'] }), 'a@b'],
  ['text field, ignored with blanks', ({ string }) => string().textFieldPattern({ ignoredValues: ['a@b  '] }), 'a@b  '],
  ['account number', ({ string }) => string().accountNumber('bad'), '*12-3.A#'],
  ['account number, blank', ({ string }) => string().accountNumber('bad'), '12 3', 'bad'],
  ['answer, apostrophe', ({ string }) => string().securityQuestionAnswer(), "O'Hara", 'pattern.security-question-answer'],
  ['answer, 51 characters', ({ string }) => string().securityQuestionAnswer(), 'a'.repeat(51), 'range 2-50'],
  ['user name, 3 letters', ({ string }) => string().usernamePattern({}, 'own'), 'joe', 'range 4-30'],
  ['user name, slash', ({ string }) => string().usernamePattern({}, 'own'), 'joe/doe', 'own'],
  ['user name, quotation mark', ({ string }) => string().usernamePattern(), 'joe"doe', 'pattern.user'],
  ['password, 13 characters', ({ string }) => string().passwordPattern({}, 'own'), 'a'.repeat(13), 'range 8-12'],
  ['password, any character', ({ string }) => string().passwordPattern(), ' <"/\\> ~ '],
  ['password, empty', ({ string }) => string().passwordPattern(), ''],
  ['password, pattern option', ({ string }) => string().passwordPattern({ pattern: '\\d' }, 'own'), 'abcdefgh', 'own'],
  ['routing number', ({ string }) => string().routingNumber('bad'), '011000015'],
  ['routing number, nine zeros', ({ string }) => string().routingNumber('bad'), '000000000'],
  ['routing number, wrong check digit', ({ string }) => string().routingNumber('bad'), '011000016', 'bad'],
  ['routing number, refused', ({ string }) => string().routingNumber('bad', false), '011000015', 'bad'],
  ['routing number, condition null', ({ string }) => string().routingNumber('bad', null), '011000015'],
  ['routing number, empty', ({ string }) => string().routingNumber('bad'), '', 'bad'],
  ['routing number, optional', ({ string }) => string().routingNumber('bad', true, true), ''],
  ['tax id', ({ string }) => string().taxIdNumber('bad'), '13-5790246'],
  ['tax id, run', ({ string }) => string().taxIdNumber('bad'), '901238476', 'bad'],
  ['tax id, triple', ({ string }) => string().taxIdNumber('bad'), '900038476', 'bad'],
];

// Guards the premise of the runs below: were both the same object, the second run would prove
// nothing new.
it('runs on two libraries that know nothing of each other', () => {
  expect(secondInstance.string).not.toBe(schema.string);
});

describe.each([
  ['the application’s library', schema],
  ['another instance', secondInstance],
])('named rules on %s', (_name, library) => {
  // The second copy gets its rules here; importing `schema` registers them on the application's
  // library only.
  beforeEach(() => {
    // Twice, as two extensions sharing one instance would.
    registerValidators(library);
    registerValidators(library);
  });

  // Gives undefined when the value passes and otherwise all messages, since `abortEarly: false`
  // keeps yup from stopping at the first.
  const failure = async (rule: AnySchema, value: unknown) => {
    try {
      await rule.validate(value, { abortEarly: false });
      return undefined;
    } catch (error) {
      return (error as { errors: string[] }).errors;
    }
  };

  // The value is checked as a field of an object, the way a form does it. The routing rows follow
  // the 3-7-1 weights of US routing numbers: 011000015 sums to 7+1+7+5 = 20, a multiple of ten,
  // and passes; 011000016 sums to 21 and fails; nine zeros sum to 0 and pass.
  it.each(cases)('%s', async (_case, rule, value, message) => {
    const errors = await failure(library.object({ field: rule(library) }), { field: value });
    // Compares the whole list, so a rule that reported the same failure twice would not pass.
    expect(errors).toEqual(message === undefined ? undefined : [message]);
  });

  it('compares fields, and names both where the caller gives no text', async () => {
    const { object, string } = library;
    const rule = object({
      email: string(),
      repeated: string().equalTo('email', undefined, { caseInsensitive: true }),
      other: string().notEqualTo('email', 'same'),
      code: string().exists('phone', 'no phone'),
    });
    expect(await failure(rule, { email: 'A@b.c', repeated: 'a@B.c', other: 'x', phone: null })).toBeUndefined();
    expect(await failure(rule, { email: 'a', other: 'a' })).toEqual([
      'repeated must be the same as email',
      'same',
      'no phone',
    ]);
  });

  it('wants an optional address empty or complete, a required one complete', async () => {
    const texts = {
      line1Required: 'line1',
      cityRequired: 'city',
      stateRequired: 'state',
      postalCodeRequired: 'zip',
      postalCodeRange: 'range',
    };
    const optional = library.object().address(texts, { addressRequired: false });
    expect(await failure(optional, { line1: '', line2: null })).toBeUndefined();
    // Sorted, because which parts are missed matters here and not their order.
    expect((await failure(optional, { city: 'Boston' }))?.sort()).toEqual(['line1', 'state', 'zip']);
    const required = library.object().address(texts);
    expect(await failure(required, { line1: '1 Main St', city: 'Boston', postalCode: '02110' })).toEqual(['state']);
  });
});

describe('the bank’s own patterns', () => {
  // Works only while these rules answer synchronously; yup throws when a test run this way returns
  // a promise.
  const isValid = (rule: AnySchema, value: string) => rule.isValidSync(value);

  it('take effect at the next test, and give way to the built-in one when they do not compile', () => {
    // Built once, before any setting changes, so the results below show that the pattern is looked
    // up at validation and not when the schema is made.
    const userName = schema.string().usernamePattern();
    useSettings({ 'consumerAuthentication.change.username.pattern': '^[a-z]+$' });
    expect(isValid(userName, 'joe1')).toBe(false);
    // The unclosed bracket does not compile. That 'joe1' passes and 'joe/1' still fails shows the
    // built-in pattern at work, rather than no check at all.
    useSettings({ 'consumerAuthentication.change.username.pattern': '^[a-z' });
    expect(isValid(userName, 'joe1')).toBe(true);
    expect(isValid(userName, 'joe/1')).toBe(false);
  });

  // In the first pattern the backslash escapes the slash, and both are taken out. In the second
  // two backslashes stand for a literal one, so they must stay and only the slash goes. The third
  // does not compile either way and leads to the built-in patterns.
  it.each([
    ['escaped slash', '^[^@\\/]+$'],
    ['plain slash after a backslash', '^[^@\\\\/]+$'],
    ['broken', '^[^@/'],
  ])('allow a slash where a form asks for it: %s', (_case, pattern) => {
    useSettings({ 'system.regular.expression.text.field': pattern });
    expect(isValid(schema.string().textFieldPattern(), 'a/b')).toBe(false);
    expect(isValid(schema.string().textFieldPattern({ allowSlash: true }), 'a/b')).toBe(true);
    // The at sign stays refused, so the option frees the slash and nothing else.
    expect(isValid(schema.string().textFieldPattern({ allowSlash: true }), 'a@b')).toBe(false);
  });
});

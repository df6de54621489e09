/*
 * Takes one biller record through the whole enrollment path: its tokens become form fields and
 * initial values, a schema built from those fields judges the answers, and the answers are written
 * back into the record. The tests share that record and one set of valid answers, and each refused
 * case spoils a single answer. A last table covers how biller names are made readable.
 */
import { expect, test } from 'vitest';
import type { EBillEnrollment } from '@/api/money-movement';
import { createEbillEnrollSchema, toEbillEnrollFields, toEbillEnrollment, type EbillEnrollValues } from './ebillEnrollFields';
import { readableName } from './readableName';

/**
 * The place in this list matters, because answers are keyed by it. Two tokens are both called
 * "field", and only token1 and token2 tell them apart.
 */
const record: EBillEnrollment = {
  tokens: [
    { name: 'logo', formatType: 'BILLER_LOGO', value: 'https://biller.example/logo.png' },
    { name: 'field', formatType: 'TEXT', label: 'Customer number', valueRequired: true },
    { name: 'field', formatType: 'TEXT', label: 'Name', valueRequired: true },
    { name: 'secret', formatType: 'PASSWORD', label: 'Password', valueRequired: true },
    { name: 'digits', formatType: 'DIGITS_12_16', label: 'Last digits', valueRequired: true },
    { name: 'session', formatType: 'PREAUTH_TOKEN', label: 'Session', value: 'a+b/c==' },
    { name: 'zip', formatType: 'ZIPCODE', label: 'ZIP code' },
    { name: 'terms', formatType: 'CHECKBOX', label: 'https://biller.example/terms' },
  ],
};
/**
 * The logo (token0) and the session (token5) are left out, as nobody types them; token6 stays
 * blank to show that an optional ZIP code may be skipped.
 */
const filled = {
  token1: '77',
  token2: 'Maya',
  token3: 'fourteen signs',
  confirmPassword: 'fourteen signs',
  token4: '01234',
  token7: true,
};

test('the confirmation of a password stands right after it, and only what was entered is sent in its place', () => {
  const { fields, initialValues } = toEbillEnrollFields(record);
  expect(fields.map(({ formatType }) => formatType).slice(3, 5)).toEqual(['PASSWORD', 'CONFIRM_PASSWORD']);
  // The blank ZIP code is sent as an empty string and the ticked box as the text "true".
  const sent = toEbillEnrollment(record, { ...initialValues, ...filled });
  expect(sent.tokens.map(({ value }) => value)).toEqual([
    'https://biller.example/logo.png',
    '77',
    'Maya',
    'fourteen signs',
    '01234',
    'a+b/c==',
    '',
    'true',
  ]);
});

test.each<[string, EbillEnrollValues, string[]]>([
  ['all that is asked for', {}, []],
  ['a second text of the same kind is missing', { token2: '' }, ['token2']],
  ['passwords that differ', { confirmPassword: 'fifteen signs' }, ['confirmPassword']],
  ['too few digits', { token4: '1234' }, ['token4']],
  ['half a ZIP code', { token6: '021' }, ['token6']],
  ['terms that were not accepted', { token7: false }, ['token7']],
])('a biller’s questions: %s', async (_case, changes, refused) => {
  const { fields, initialValues } = toEbillEnrollFields(record);
  const failure = await createEbillEnrollSchema(fields)
    .validate({ ...initialValues, ...filled, ...changes }, { abortEarly: false })
    .then(() => undefined, (error) => error);
  // One field can break several rules at once, so its path is counted once. When validation
  // passes, failure is undefined and the list comes out empty.
  expect([...new Set(failure?.inner.map(({ path }: { path: string }) => path))]).toEqual(refused);
});

test.each([
  ['policyNumber', 'Policy Number'],
  ['last-name_on_bill', 'Last Name On Bill'],
  ['account_id', 'Account'],
])('the biller’s name %s reads as "%s"', (name, label) => expect(readableName(name)).toBe(label));

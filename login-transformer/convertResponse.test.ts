import { expect, test } from 'vitest';
import { convertResponse, type NativeResponseItem } from './convertResponse';

const answersTo = (items: (Omit<NativeResponseItem, 'identifier'> & { identifier: unknown })[]) => {
  const texts = items.map(({ identifier, ...rest }) => ({
    ...rest,
    identifier: typeof identifier === 'string' ? identifier : JSON.stringify(identifier),
  }));
  return JSON.parse(convertResponse(JSON.stringify({ type: 'ANY', items: texts }))).challenge.items;
};

const template = (type: string) => ({ type, response: null });
const enrol = (kind: string) => ({
  challengeType: `MFA_ENROLL_${kind}`,
  type: `NEW_${kind}`,
  id: null,
  response: null,
  items: [
    { id: 3, type: `NEW_${kind}`, value: 'as shown' },
    { id: 0, type: `NEW_${kind}` },
  ],
});
const FACTORS = { challengeType: 'MFA_ENROLL', items: [{ id: 2, type: 'OTP', value: 'sms', field: {} }] };
const SELECTION = { challengeType: 'SELECT_MFA', items: [{ id: 4, type: 'SMS', value: '•••0142', data: { a: 1 }, field: {} }] };
const QUESTION = { type: 'NEW_QUESTION', value: null, response: null, options: [{ key: 'q7', value: 'Pet?' }] };
const DESTINATION = { id: 1, type: 'SMS', value: '•••0142', field: { type: 'TEXT' } };
const CODE = { challengeType: 'MFA_ENROLL_CODE', items: [{ type: 'TOKEN', id: 5, response: null, data: 'd' }, DESTINATION] };

test.each<[string, Parameters<typeof answersTo>[0], unknown[]]>([
  [
    'a business sign-in, without what stays on the device',
    [
      { identifier: template('ACCOUNT_TYPE'), value: 'BUSINESS' },
      { identifier: template('BUSINESS_USER_NAME'), value: 'rosalind ' },
      { identifier: template('BUSINESS_PASSWORD'), value: 'demo ' },
      { identifier: template('SAVE_USERNAME'), value: true },
      { identifier: template('SAVE_BUSINESS_USERNAME'), value: true },
    ],
    [
      { type: 'USER_NAME', response: 'rosalind' },
      { type: 'PASSWORD', response: 'demo ' },
    ],
  ],
  [
    'a new password, whose repetition stays on the device',
    [
      { identifier: template('USER_NAME'), value: 'maya' },
      { identifier: template('NEW_PASSWORD'), value: ' n3w ' },
      { identifier: 'confirmPassword', value: ' n3w ' },
    ],
    [
      { type: 'USER_NAME', response: 'maya' },
      { type: 'NEW_PASSWORD', response: ' n3w ' },
    ],
  ],
  [
    'a new phone number: digits only',
    [{ identifier: enrol('SMS'), value: '0', response: '(555) 010-1234' }],
    [{ type: 'NEW_SMS', id: 0, response: '5550101234' }],
  ],
  [
    'a new e-mail address: as typed, without the blank of the keyboard',
    [{ identifier: enrol('EMAIL'), value: '0', response: 'm-1@example.com ' }],
    [{ type: 'NEW_EMAIL', id: 0, response: 'm-1@example.com' }],
  ],
  ['a known number: as shown', [{ identifier: enrol('VOICE'), value: '3' }], [{ type: 'NEW_VOICE', id: 3, response: 'as shown' }]],
  ['a kind of code', [{ identifier: FACTORS, value: '2' }], [{ type: 'OTP', id: 2, response: 'sms' }]],
  ['a kind of code named by a number', [{ identifier: FACTORS, value: 2 }], []],
  ['a destination', [{ identifier: SELECTION, value: '4' }], [{ type: 'SMS', id: 4, response: '•••0142', data: { a: 1 } }]],
  ['a destination that was not offered', [{ identifier: SELECTION, value: '5' }], []],
  [
    'a security question, without the blank of the keyboard',
    [{ identifier: QUESTION, question: 'Pet?', value: 'Rex ' }],
    [{ type: 'NEW_QUESTION', value: 'q7', response: 'Rex', options: QUESTION.options }],
  ],
  [
    'the answer to it: as typed',
    [{ identifier: template('SECRET_QUESTION'), value: 'Rex ' }],
    [{ type: 'SECRET_QUESTION', response: 'Rex ' }],
  ],
  ['a question that was not offered', [{ identifier: QUESTION, question: 'Car?', value: 'Rex' }], []],
  [
    'an enrolment code, behind all single answers',
    [
      { identifier: CODE, value: '123456 ' },
      { identifier: 'DEVICE_UUID', value: 'u1' },
    ],
    [{ type: 'DEVICE_UUID', response: 'u1' }, DESTINATION, { type: 'TOKEN', id: 5, data: 'd', response: '123456' }],
  ],
  [
    'the proof to be no robot',
    [{ identifier: 'Recaptcha', value: 'r1', data: { b: 2 } }],
    [{ type: 'TOKEN', response: 'r1', data: { b: 2 } }],
  ],
  ['a profile', [{ identifier: 'BIO_AUTH_USER_CHOICE', value: '12' }], [{ type: 'USER', id: 12 }]],
])('%s', (_, items, answers) => {
  expect(answersTo(items)).toEqual(answers);
});

test('what the screen carried goes back with the answer', () => {
  const carried = { isAuthenticated: false, previousItems: [{ type: 'USER_NAME' }], token: 't1' };
  expect(convertResponse(JSON.stringify({ ...carried, type: 'MFA', items: [] }))).toBe(
    '{"challenge":{"type":"MFA","items":[]},"isAuthenticated":false,"previousItems":[{"type":"USER_NAME"}],"token":"t1"}',
  );
});

test('a chosen method is answered with its screen, untouched', () => {
  const next = '{ "type": "NEW_MFA",  "items": [] }';
  const items = [{ identifier: 'NEW_MFA_METHOD_SELECTION', value: next }, { identifier: 'DEVICE_UUID', value: 'u1' }];
  expect(convertResponse(JSON.stringify({ type: 'NEW_MFA_METHOD_SELECTION', items }))).toBe(next);
});

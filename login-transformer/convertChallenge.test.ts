import { expect, test, vi } from 'vitest';
import type { TransformerContext } from './context';
import { convertChallenge } from './convertChallenge';

/** Texts are their keys, with the parameters behind them. */
function contextWith(settings: Record<string, string | number | boolean> = {}, texts: Record<string, string> = {}) {
  const performOOBRequest = vi.fn();
  const context: TransformerContext = {
    l10nTranslator: {
      translate: (key, parameters) => texts[key] ?? [key, ...Object.values(parameters)].join(' '),
    },
    companyAttributesProvider: {
      stringValueFor: (key) => settings[key] as string,
      boolValueFor: (key) => settings[key] === true,
      intValueFor: (key) => settings[key] as number,
    },
    requestSender: { performOOBRequest },
  };
  return { context, performOOBRequest };
}

const CHOICE = { type: 'CHOICE', disabled: false, masked: false };
const HINT = { type: 'HINT', value: 'cancel-confirm' };
const BUSINESS = { 'businessAuthentication.businessTab.enabled': true };
const action = (value: string, id = 9) => ({ type: 'ACTION', id, value });

function convert(envelope: object, settings = {}, texts = {}) {
  return JSON.parse(convertChallenge(JSON.stringify(envelope), contextWith(settings, texts).context));
}

const convertType = (type: string, items: object[], settings = {}, texts = {}) =>
  convert({ challenge: { type, items }, token: 't1', isAuthenticated: false }, settings, texts);

const names = (screen: { items: any[] }) => screen.items.map((item) => item && (item.data.challengeName ?? item.type));
const actionsOf = (screen: { actions: any[] }) =>
  screen.actions.map(({ identifier, dialog }) => (dialog ? [identifier, dialog.title ?? dialog.message] : identifier));

test.each(['USER_NAME_PASSWORD', 'MFA', 'FORGOT_PASSWORD', undefined])('signed in beside a %s challenge: three members', (type) => {
  const challenge = type && { type, items: [{ type: 'TOKEN' }] };
  expect(convert({ challenge, token: 't1', isAuthenticated: true })).toEqual({ isAuthenticated: true, items: [], actions: [] });
});

test('a biometric challenge is asked even of a signed-in customer', () => {
  const challenge = { type: 'BIOMETRIC', items: [{ type: 'DEVICE_TOKEN', value: 'd1' }] };
  expect(convert({ challenge, token: 't1', isAuthenticated: true })).toEqual({
    type: 'BIOMETRIC',
    items: [{ type: 'DEVICE_TOKEN', data: { token: 'd1' } }],
    actions: [],
    isAuthenticated: true,
    token: 't1',
  });
});

const SMS = { id: 1, type: 'SMS', value: '•••0142', field: CHOICE };
const TOKEN = { id: 5, type: 'TOKEN', field: { masked: true, validation: '^\\d{6}$' } };
const SELECTION = [{ ...SMS, id: 1 }, HINT];
const [OTP, RESTART, ABORT] = [{ id: 1, type: 'OTP', value: 'sms', field: CHOICE }, action('restart'), action('abort')];

test.each<[string, object[], object, string[], unknown[]]>([
  [
    'USER_NAME_PASSWORD',
    [{ type: 'USER_NAME' }, { type: 'PASSWORD' }],
    {},
    ['tabSegment', 'username', 'password', 'saveUsername', 'saveBusinessUsername', 'linkButtons', 'linkButtons'],
    ['submit', 'submit'],
  ],
  [
    'USER_NAME',
    [{ type: 'USER_NAME' }],
    BUSINESS,
    ['tabSegment', 'username', 'business_tooltip', 'business_username', 'saveUsername', 'saveBusinessUsername'],
    ['submit', 'submit', 'cancel'],
  ],
  ['USER_NAME', [{ type: 'USER_NAME' }], {}, ['username', 'saveUsername'], ['submit', 'cancel']],
  ['SELECT_MFA', SELECTION, {}, ['selectMFA'], ['submit', ['cancel', 'credentials.firstTimeLogin.cancel.title']]],
  [
    'MFA',
    [SMS, TOKEN, action('resend'), { type: 'REMEMBER_DEVICE' }],
    {},
    ['mfaOTP', 'rememberDevice'],
    ['submit', 'resend', 'cancel'],
  ],
  ['MFA', [{ type: 'SECRET_QUESTION', value: 'Pet?' }], {}, ['secretQuestion'], ['submit', 'cancel']],
  [
    'MFA_ENROLL',
    [OTP, ABORT],
    {},
    ['mfaEnroll'],
    ['submit', ['abort', 'credentials.mfa-confirmation.modal.title']],
  ],
  [
    'MFA_ENROLL',
    [OTP, RESTART],
    {},
    ['mfaEnroll'],
    ['submit', 'restart', ['cancel', 'credentials.mfa-enroll.header']],
  ],
  [
    'MFA_ENROLL_ANOTHER',
    [action('true'), action('false'), ABORT],
    {},
    [],
    ['true', ['false', 'credentials.mfa-confirmation.modal.title']],
  ],
  [
    'MFA_ENROLL_QUESTION',
    [{ type: 'NEW_QUESTION', options: [] }],
    {},
    ['newMFANewQuestion'],
    ['submit', ['cancel', 'mfa-enroll.mfa-question.cancel.header']],
  ],
])('%s: elements and actions %#', (type, items, settings, elements, actions) => {
  const screen = convertType(type, items, settings);
  expect(names(screen)).toEqual(elements);
  expect(actionsOf(screen)).toEqual(actions);
});

test('an action keeps its place among the fields, a hint does not', () => {
  expect(names(convertType('PASSWORD', [HINT, action('resend'), { type: 'PASSWORD' }]))).toEqual([null, 'password']);
});

test('the user name that is locked is the one shown, wherever it stands', () => {
  const screen = convertType('PASSWORD_CHANGE_REQUIRED', [
    { type: 'NEW_PASSWORD' },
    { type: 'USER_NAME', value: 'maya' },
  ]);
  expect(names(screen)).toEqual(['newPassword', 'username', 'confirmPassword']);
  expect(screen.items[0].data).not.toHaveProperty('isEditable');
  expect(screen.items[1].data).toMatchObject({ isEditable: false, displayText: 'maya' });
  expect(actionsOf(screen)).toEqual(['submit', ['cancel', 'password.required.cancel.text']]);
});

test('templates are compact and in their own order', () => {
  const identifierOf = (type: string, items: object[], place = 0) =>
    convertType(type, items).items[place].data.identifier;
  expect(identifierOf('USER_NAME', [{ type: 'USER_NAME' }])).toBe('{"type":"USER_NAME","response":null}');
  expect(identifierOf('SECRET_QUESTION', [{ value: 'Pet?', data: { a: 1 }, type: 'SECRET_QUESTION' }])).toBe(
    '{"type":"SECRET_QUESTION","data":{"a":1},"response":null}',
  );
  expect(identifierOf('MFA_ENROLL_CODE', [{ ...TOKEN, data: 'd' }, { id: 1, type: 'SMS', value: '…42' }])).toBe(
    '{"challengeType":"MFA_ENROLL_CODE","items":[{"type":"TOKEN","id":5,"response":null,"data":"d"},' +
      '{"id":1,"type":"SMS","value":"…42"}]}',
  );
  expect(identifierOf('MFA', [SMS, TOKEN])).toBe('{"challengeType":"MFA","type":"TOKEN","id":5,"response":null}');
});

test('resending repeats the other items and answers with that word alone; aborting sends nothing else', () => {
  const answersOf = (type: string, items: object[]) =>
    convertType(type, items).actions.flatMap(({ challenge, type: kind }: any) =>
      kind === 'GENERIC' || kind === 'CANCEL_ABORT' ? [JSON.parse(challenge)] : [],
    );
  const answer = (response: string) => ({ type: 'ACTION', id: 9, response });
  expect(answersOf('MFA', [SMS, action('resend'), TOKEN])).toEqual([
    { challenge: { type: 'MFA', items: [SMS, TOKEN, answer('resend')] }, token: 't1', isAuthenticated: false },
  ]);
  const [restart, abort] = answersOf('MFA_ENROLL', [OTP, RESTART, ABORT]);
  expect([restart.challenge.items, abort.challenge.items]).toEqual([[answer('restart')], [answer('abort')]]);
});

test.each([
  ['Sent to {{destination}}, yes {{destination}}.', "Sent to $& o'x, yes {{destination}}."],
  ['We sent a code.', "We sent a code.\n\n$& o'x"],
  ['Sent to <b>{{destination}}</b>.', "Sent to $& o'x."],
])('where the code went: "%s"', (text, shown) => {
  const items = [{ ...SMS, value: "$& o'x" }, TOKEN];
  const texts = { 'credentials.mfa-code.description': text, 'login.out-of-band': text };
  const header = { type: 'MINOR_HEADER', text: shown };
  expect(convertType('MFA', items, {}, texts).titles[1]).toEqual(header);
  expect(convertType('MFA', [{ type: 'OOB', value: "$& o'x", field: CHOICE }], {}, texts).titles).toEqual([header]);
});

test('only the entry for a new destination can be typed into', () => {
  const items = [3, 0].map((id) => ({ id, type: 'NEW_VOICE', value: id ? '•••42' : undefined, field: { validation: '^1' } }));
  const [{ data }] = convertType('MFA_ENROLL_VOICE', items).items;
  expect(data.items).toEqual([
    { title: '•••42', value: '3' },
    {
      title: 'credentials.mfa-voice.new',
      value: '0',
      input: {
        title: 'credentials.mfa-voice.input-label',
        placeholder: 'credentials.mfa-voice.input-placeholder',
        validators: {
          length: { min: 1, max: 256, message: 'credentials.mfa-voice.input.length-error' },
          regex: { expression: '^1', message: 'credentials.mfa-voice.input.regex-error' },
        },
      },
    },
  ]);
});

test('a choice of methods holds the screens that follow', () => {
  const phones = { type: 'Text', phoneNumbers: [{ phoneId: 'p1', phoneNumber: '•••0142' }] };
  const screen = convertType('NEW_MFA', [{ type: 'NEW_SMS', data: phones }, { type: 'NEW_VOICE', data: phones }]);
  expect(screen.type).toBe('NEW_MFA_METHOD_SELECTION');
  const next = screen.items[0].data.items.map(({ value }: any) => JSON.parse(value));
  expect(next).toHaveLength(2);
  expect(next[1]).toMatchObject({ type: 'NEW_MFA', token: 't1', actions: [{}, { type: 'BACK' }, { type: 'CANCEL' }] });
  expect(next[1].items[0].data.items).toEqual([{ title: '•••0142', value: 'p1' }]);
});

test('an out-of-band code is requested once, with the text as it came', () => {
  const { context, performOOBRequest } = contextWith();
  const body = '{ "challenge": { "type": "MFA", "items": [{ "type": "OOB", "data": 7 }] } }';
  convertChallenge(body, context);
  expect(performOOBRequest.mock.calls).toEqual([[body]]);
  convertChallenge(JSON.stringify({ challenge: { type: 'MFA', items: [SMS, TOKEN] } }), context);
  convertChallenge(body.replace('MFA', 'NEW_MFA'), context);
  expect(performOOBRequest).toHaveBeenCalledTimes(1);
});

const LOOKUP = {
  'consumerAuthentication.loginid.lookup.enabled': true,
  'consumerAuthentication.loginid.lookup.launchPage.url': '/name',
};
const RESET = {
  'consumerAuthentication.passwordReset.enabled': true,
  'consumerAuthentication.passwordReset.launchPage.url': '/reset',
};
const HELP = {
  'consumerAuthentication.loginHelp.enabled': true,
  'consumerAuthentication.loginHelp.launchPage.url': '/help',
};

test.each<[object, string[], string[]]>([
  [{}, [], []],
  [RESET, ['/reset'], []],
  [HELP, ['/help'], []],
  [{ ...LOOKUP, ...RESET, ...HELP }, ['/name', '/reset'], ['/help']],
  [{ ...LOOKUP, ...RESET, 'consumerAuthentication.passwordReset.launchPage.url': '' }, ['/name'], []],
])('ways out for the forgetful %#', (settings, personal, business) => {
  const { items } = convertType('USER_NAME_PASSWORD', [], settings);
  const urls = items
    .filter(({ type }: any) => type === 'LINK_BUTTONS')
    .map(({ data }: any) => data.buttons.map((button: any) => button.url ?? button.buttonDialog.url));
  expect(urls).toEqual([personal, business]);
});

test('profiles to choose from stand in the order of their kind', () => {
  const user = (id: number, profileType?: string) => ({
    id,
    type: 'USER',
    value: 'Maya',
    field: CHOICE,
    options: profileType && [{ key: 'profileType', value: profileType }],
  });
  const { items } = convertType('BIOMETRIC_USER_CHOICE', [user(1, 'CONSUMER'), user(2, 'BUSINESS'), user(3)]);
  expect(items[0].data.items.map(({ title, value }: any) => [title, value])).toEqual([
    ['Maya\n', '3'],
    ['Maya\nBusiness', '2'],
    ['Maya\nPersonal', '1'],
  ]);
});

test.each<[string, object, string]>([
  ['an unknown challenge', { challenge: { type: 'FORGOT_PASSWORD', items: [] } }, 'error'],
  ['an unknown field', { challenge: { type: 'PASSWORD', items: [{ type: 'PIN' }] } }, 'error'],
  [
    'an unknown way to send a code',
    { challenge: { type: 'SELECT_MFA', items: [{ type: 'PIN', field: CHOICE }] } },
    'Unknown key for select MFA type: PIN',
  ],
  ['no challenge at all', { token: 't1' }, 'The reply holds no challenge.'],
  ['a code that went nowhere', { challenge: { type: 'MFA', items: [TOKEN] } }, 'The challenge has no EMAIL or SMS or VOICE.'],
])('%s is reported to the app', (_, envelope, message) => {
  expect(() => convert(envelope)).toThrow(new Error(message));
});

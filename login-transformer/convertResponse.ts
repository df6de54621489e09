import { required, type ChallengeEnvelope } from './challenge';
import type { AnswerTemplate } from './templates';

export interface NativeResponseItem {
  identifier: string;
  value?: unknown;
  /** The question that the customer picked. */
  question?: string;
  /** The new destination that the customer typed. */
  response?: string;
  data?: unknown;
}

export interface NativeScreenResponse extends Pick<ChallengeEnvelope, 'isAuthenticated' | 'previousItems' | 'token'> {
  type: string;
  items: NativeResponseItem[];
}

/** An answer item; the last rule hands on whatever its template holds. */
type AnswerItem = Pick<AnswerTemplate, 'data' | 'options' | 'items' | 'challengeType'> & {
  type?: string | null;
  id?: number | null;
  value?: string | null;
  response?: unknown;
};

type TemplateItem = NonNullable<AnswerTemplate['items']>[number];

function lastMatch({ items }: AnswerTemplate, matches: (item: TemplateItem) => boolean): TemplateItem {
  const found = required(items, 'choices').filter(matches);
  return required(found[found.length - 1], 'such choice');
}

const asNumber = (value: unknown) => parseInt(String(value), 10);

/**
 * Phones put a blank behind a word that they complete. It belongs to no name, no code and no new answer, which the
 * customer will give from memory. What is typed unseen may mean it: passwords, and the answers to known questions.
 */
const withoutBlanks = (value: unknown) => (typeof value === 'string' ? value.trim() : value);

const BLANKS_MEAN_NOTHING = ['USER_NAME', 'BUSINESS_USER_NAME', 'OOB'];

function answerNewQuestion({ type, options }: AnswerTemplate, { question, value }: NativeResponseItem): AnswerItem {
  const option = required(options, 'options').filter((one) => one.value === question)[0];
  return { type, value: required(option, 'such question').key, response: withoutBlanks(value), options };
}

function answerFactor(template: AnswerTemplate, { value }: NativeResponseItem): AnswerItem {
  const chosen = lastMatch(template, ({ id }) => String(id) === value);
  return { type: chosen.type, id: asNumber(value), response: chosen.value };
}

function answerDestination(template: AnswerTemplate, { value, response }: NativeResponseItem): AnswerItem {
  const { type, id, value: shown } = lastMatch(template, (item) => item.id === asNumber(value));
  const isPhone = type === 'NEW_SMS' || type === 'NEW_VOICE';
  const typed = response != null && isPhone ? response.replace(/\D/g, '') : response?.trim();
  return { type, id, response: typed ?? shown };
}

function answerEnrollCode({ items }: AnswerTemplate, { value }: NativeResponseItem): AnswerItem[] {
  const all = required(items, 'items');
  const { id, data } = required(all.filter(({ type }) => type === 'TOKEN')[0], 'TOKEN');
  const destinations: AnswerItem[] = all.filter(({ type }) => type !== 'TOKEN');
  return destinations.concat({ type: 'TOKEN', id, data, response: withoutBlanks(value) });
}

function answerSelection(template: AnswerTemplate, { value }: NativeResponseItem): AnswerItem {
  const { type, id, value: response, data } = lastMatch(template, (item) => item.id === asNumber(value));
  return { type, id, response, data };
}

/** The answer to one element of a screen; throws when it can't be made. */
export function inflateResponse(item: NativeResponseItem): AnswerItem | AnswerItem[] {
  const { identifier, value, question } = item;
  switch (identifier) {
    case 'Recaptcha':
      return { type: 'TOKEN', response: value, data: item.data };
    case 'DEVICE_TOKEN':
    case 'DEVICE_UUID':
      return { type: identifier, response: value };
    case 'BIO_AUTH_USER_CHOICE':
      return { type: 'USER', id: asNumber(value) };
  }
  const template: AnswerTemplate = JSON.parse(identifier);
  if (template.type === 'NEW_QUESTION') return answerNewQuestion(template, item);
  switch (template.challengeType) {
    case 'MFA_ENROLL':
      return answerFactor(template, item);
    case 'MFA_ENROLL_EMAIL':
    case 'MFA_ENROLL_SMS':
    case 'MFA_ENROLL_VOICE':
      return answerDestination(template, item);
    case 'MFA_ENROLL_CODE':
      return answerEnrollCode(template, item);
    case 'MFA':
      return { type: template.type, id: template.id, data: template.data, response: withoutBlanks(value) };
    case 'SELECT_MFA':
      return answerSelection(template, item);
    default: {
      const response = BLANKS_MEAN_NOTHING.indexOf(String(template.type)) < 0 ? value : withoutBlanks(value);
      return { ...template, response, ...(question !== undefined && { value: question }) };
    }
  }
}

/** Elements without an answer, such as the repeated password, are left out; lists of answers come last. */
export function getResponsesForItems(items: NativeResponseItem[]): AnswerItem[] {
  const single: AnswerItem[] = [];
  let listed: AnswerItem[] = [];
  items.forEach((item) => {
    try {
      const answer = inflateResponse(item);
      if (Array.isArray(answer)) listed = listed.concat(answer);
      else single.push(answer);
    } catch {
      // Its element has nothing to say to the server.
    }
  });
  return single.concat(listed);
}

/** What only the device needs to know. */
const KEPT_ON_DEVICE = ['SAVE_USERNAME', 'SAVE_BUSINESS_USERNAME', 'LINK_BUTTONS', 'BUSINESS_TOOLTIP', 'ACCOUNT_TYPE'];

/** The server knows no difference between the two segments. */
const SERVER_TYPES: Record<string, string | undefined> = { BUSINESS_USER_NAME: 'USER_NAME', BUSINESS_PASSWORD: 'PASSWORD' };

export function buildChallengeResponse({ type, items, isAuthenticated, previousItems, token }: NativeScreenResponse) {
  const answers = getResponsesForItems(items)
    .filter((answer) => KEPT_ON_DEVICE.indexOf(String(answer.type)) < 0)
    .map((answer) => ({ ...answer, type: SERVER_TYPES[String(answer.type)] ?? answer.type }));
  return { challenge: { type, items: answers }, isAuthenticated, previousItems, token };
}

/** Makes the server's answer of what was entered, or the next screen of a chosen method; all as JSON text. */
export function convertResponse(body: string): string {
  const response: NativeScreenResponse = JSON.parse(body);
  if (response.type === 'NEW_MFA_METHOD_SELECTION') return required(response.items[0], 'choice').value as string;
  return JSON.stringify(buildChallengeResponse(response));
}

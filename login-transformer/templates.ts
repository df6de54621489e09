/*
 * Builds the templates that go along with the fields of a screen and are later filled with what
 * was entered. Simple fields need only their type, others carry data, options or whole items of
 * the challenge over into the answer. Small factories make the templates that differ only in their
 * names. An open place is written as null on purpose, since JSON text keeps null but drops a
 * member that is undefined.
 */
import { itemsOfType, type AuthChallenge, type ChallengeItem } from './challenge';

/**
 * Says how the entered value becomes an answer. The app keeps it as JSON text, so the order of the members is part
 * of it.
 */
export interface AnswerTemplate {
  challengeType?: string;
  type?: string | null;
  id?: number | null;
  data?: unknown;
  value?: string | null;
  response?: null;
  /**
   * The item's own type for response is taken out first, so that null can stand for an answer not
   * yet given.
   */
  items?: (Omit<ChallengeItem, 'response'> & { response?: string | null })[];
  options?: ChallengeItem['options'];
}

/**
 * Returns a function, so each call makes a fresh object and a caller that changes its template
 * doesn't affect another field.
 */
const plainTemplate = (type: string) => (): AnswerTemplate => ({ type, response: null });

export const buildUsernameResponse = plainTemplate('USER_NAME');
export const buildBusinessUsernameResponse = plainTemplate('BUSINESS_USER_NAME');
export const buildPasswordResponse = plainTemplate('PASSWORD');
export const buildBusinessPasswordResponse = plainTemplate('BUSINESS_PASSWORD');
export const buildNewPasswordResponse = plainTemplate('NEW_PASSWORD');
export const buildRememberUsernameResponse = plainTemplate('SAVE_USERNAME');
export const buildRememberBusinessUsernameResponse = plainTemplate('SAVE_BUSINESS_USERNAME');
export const buildRememberDeviceResponse = plainTemplate('REMEMBER_DEVICE');
export const buildTagSegmentsInformationResponse = plainTemplate('ACCOUNT_TYPE');
export const buildBusinessTooltipResponse = plainTemplate('BUSINESS_TOOLTIP');
export const buildLinkButtonsResponse = plainTemplate('LINK_BUTTONS');

/**
 * Copies only type and data; id and the other members of the item stay behind. The three names
 * below are the same function, so a change here reaches all of them.
 */
const templateWithData = ({ type, data }: ChallengeItem): AnswerTemplate => ({ type, data, response: null });

export const buildMFASecretQuestionResponse = templateWithData;
export const buildOOBQuestionResponse = templateWithData;
export const buildMFAPhoneSelectionResponse = templateWithData;

/**
 * Has two open places, value and response, and takes the options along in the answer.
 */
export const buildNewMFANewQuestionResponse = ({ type, options }: ChallengeItem): AnswerTemplate => ({
  type,
  value: null,
  response: null,
  options,
});

/**
 * Keeps the items that have a field to fill in and drops purely informative ones.
 */
export const buildMFAEnrollResponse = ({ items }: AuthChallenge): AnswerTemplate => ({
  challengeType: 'MFA_ENROLL',
  items: items.filter(({ field }) => field),
});

/**
 * The type appears twice, on the answer itself and as the filter for its items. A challenge
 * without such an item gives whatever itemsOfType finds, next to an id that stays null.
 */
const destinationTemplate =
  (challengeType: string, type: 'NEW_EMAIL' | 'NEW_SMS' | 'NEW_VOICE') =>
  (challenge: AuthChallenge): AnswerTemplate => ({
    challengeType,
    type,
    id: null,
    response: null,
    items: itemsOfType(challenge, [type]),
  });

export const buildMFAEnrollEmailResponse = destinationTemplate('MFA_ENROLL_EMAIL', 'NEW_EMAIL');
export const buildMFAEnrollSMSResponse = destinationTemplate('MFA_ENROLL_SMS', 'NEW_SMS');
export const buildMFAEnrollVoiceResponse = destinationTemplate('MFA_ENROLL_VOICE', 'NEW_VOICE');

/**
 * The token is rebuilt from four members with an open response, while the destination goes in as
 * it was received. The token has to come first, as the order of the list is part of the text too.
 */
export const buildMFAEnrollCodeResponse = (token: ChallengeItem, destination: ChallengeItem): AnswerTemplate => ({
  challengeType: 'MFA_ENROLL_CODE',
  items: [{ type: 'TOKEN', id: token.id, response: null, data: token.data }, destination],
});

export const buildMFAOTPResponse = ({ id, data }: ChallengeItem): AnswerTemplate => ({
  challengeType: 'MFA',
  type: 'TOKEN',
  id,
  data,
  response: null,
});

export const isChoice = (item: ChallengeItem): boolean => item.field?.type === 'CHOICE';

/**
 * Keeps only items whose field is a choice; an item without a field fails isChoice and is dropped.
 */
export const buildSelectMFAResponse = ({ items }: AuthChallenge): AnswerTemplate => ({
  challengeType: 'SELECT_MFA',
  type: null,
  id: null,
  response: null,
  items: items.filter(isChoice),
});

/*
 * Turns the items of a challenge into lists of radio buttons. Each list has an identifier, which
 * is either a fixed name or an answer template as JSON text, and each choice has a value that
 * stands for it in the answer. The email, SMS and voice lists come from one factory that is given
 * only their differences. The choices keep the order of the challenge, except those between users,
 * which are sorted by profile.
 */
import { fieldOf, required, type AuthChallenge, type ChallengeItem } from '../challenge';
import { translate, type TransformerContext } from '../context';
import type { NativeChoice, NativeFieldValidators, NativeScreenItem } from '../screen';
import * as templates from '../templates';
import { validatorsForEnrollEmail, validatorsForEnrollSMS, validatorsForEnrollVoice } from './validators';

function radioButton(
  challengeName: string,
  template: templates.AnswerTemplate | string,
  items: NativeChoice[],
): NativeScreenItem {
  // A fixed name passes through as it is; serialising it as well would put quotation marks around
  // it.
  const identifier = typeof template === 'string' ? template : JSON.stringify(template);
  return { type: 'RADIO_BUTTON', data: { challengeName, identifier, items } };
}

/**
 * A choice's value is text, so the id is converted: 0 becomes '0'. This is spread into a choice
 * after its title.
 */
function stateOf(item: ChallengeItem) {
  const { disabled, masked } = fieldOf(item);
  return { value: String(item.id), disabled, masked };
}

interface PhoneData {
  type: string;
  phoneNumbers: { phoneId: string; phoneNumber: string }[];
}

/** `screenFor` describes the screen that follows the choice of a method. */
export const getMethodSelection = ({ items }: AuthChallenge, screenFor: (item: ChallengeItem) => string) =>
  radioButton(
    'mfaMethodSelection',
    'NEW_MFA_METHOD_SELECTION',
    items.map((item) => ({ title: required((item.data as PhoneData | undefined)?.type, 'type of a method'), value: screenFor(item) })),
  );

/**
 * All the numbers lie in the data of a single item, so a choice is known by its phone id here and
 * not by an item id.
 */
export const getPhoneNumberSelection = (item: ChallengeItem) =>
  radioButton(
    'mfaPhoneNumberSelection',
    templates.buildMFAPhoneSelectionResponse(item),
    required(item.data as PhoneData, 'data').phoneNumbers.map(({ phoneNumber, phoneId }) => ({
      title: phoneNumber,
      value: phoneId,
    })),
  );

export function getFactorSelection(challenge: AuthChallenge, context: TransformerContext): NativeScreenItem {
  const toChoice = (item: ChallengeItem): NativeChoice => {
    const { type, value = '' } = item;
    // Texts exist for these three values of an OTP item. Any other factor still takes its place in
    // the list with its id as value, but with null for title and description.
    const isKnown = type === 'OTP' && ['email', 'sms', 'voice'].indexOf(value) >= 0;
    return {
      title: isKnown ? translate(context, `credentials.mfa-factor.${value}`) : null,
      description: isKnown ? translate(context, `credentials.mfa-factor.${value}-description`) : null,
      ...stateOf(item),
    };
  };
  // An item without a field is no choice. The screen adds such items below the list through
  // getItemsBesideChoices, which tests for the opposite, so the two conditions have to change
  // together.
  const choices = challenge.items.filter(({ field }) => field).map(toChoice);
  return radioButton('mfaEnroll', templates.buildMFAEnrollResponse(challenge), choices);
}

interface DestinationKind {
  name: string;
  template: (challenge: AuthChallenge) => templates.AnswerTemplate;
  /**
   * Start of the translation keys: 'credentials.mfa-sms' leads to 'credentials.mfa-sms.new' and
   * 'credentials.mfa-sms.input-label'.
   */
  keys: string;
  /**
   * Key of a description for the input. Without it the input has no description member.
   */
  notice?: string;
  validators: (context: TransformerContext, item: ChallengeItem) => NativeFieldValidators;
}

/**
 * The first call fixes what sets one kind of destination apart; the function it returns is what a
 * screen calls with its challenge.
 */
const enrollmentList =
  ({ name, template, keys, notice, validators }: DestinationKind) =>
  (challenge: AuthChallenge, context: TransformerContext): NativeScreenItem => {
    const toChoice = (item: ChallengeItem): NativeChoice => {
      // Id 0 marks the entry for a new destination, the only one with an input and validators. An
      // item with id 2 and value 'x' becomes a plain choice with title 'x' and value '2'.
      if (item.id !== 0) return { title: item.value, ...stateOf(item) };
      return {
        title: translate(context, `${keys}.new`),
        ...stateOf(item),
        input: {
          title: translate(context, `${keys}.input-label`),
          ...(notice && { description: translate(context, notice) }),
          placeholder: translate(context, `${keys}.input-placeholder`),
          validators: validators(context, item),
        },
      };
    };
    // ACTION items are shown as buttons by getChallengeActions, so they must not turn up as
    // choices as well.
    const choices = challenge.items.filter(({ type }) => type !== 'ACTION').map(toChoice);
    return radioButton(name, template(challenge), choices);
  };

export const getEmailEnrollment = enrollmentList({
  name: 'mfaEnrollEmail',
  template: templates.buildMFAEnrollEmailResponse,
  keys: 'credentials.mfa-email',
  // The bank's texts carry this key with its slip of the pen.
  notice: 'credentials.mfa-email.upate-notice',
  validators: validatorsForEnrollEmail,
});

export const getSMSEnrollment = enrollmentList({
  name: 'mfaEnrollSMS',
  template: templates.buildMFAEnrollSMSResponse,
  keys: 'credentials.mfa-sms',
  notice: 'credentials.mfa-sms.update-notice',
  validators: validatorsForEnrollSMS,
});

export const getVoiceEnrollment = enrollmentList({
  name: 'mfaEnrollVoice',
  template: templates.buildMFAEnrollVoiceResponse,
  keys: 'credentials.mfa-voice',
  validators: validatorsForEnrollVoice,
});

export function getDestinationSelection(challenge: AuthChallenge, context: TransformerContext): NativeScreenItem {
  const toChoice = (item: ChallengeItem): NativeChoice => {
    const { type, value = '' } = item;
    // The type picks the translation key below, so a new kind of destination must be added here
    // before a challenge may offer it; until then it throws. An SMS item reads
    // 'login.out-of-band.radio-button.sms', with its value as parameter.
    if (type !== 'SMS' && type !== 'VOICE' && type !== 'EMAIL') {
      throw new Error(`Unknown key for select MFA type: ${type}`);
    }
    const title = translate(context, `login.out-of-band.radio-button.${type.toLowerCase()}`, { value });
    return { type, title, ...stateOf(item) };
  };
  const choices = challenge.items.filter(templates.isChoice).map(toChoice);
  return radioButton('selectMFA', templates.buildSelectMFAResponse(challenge), choices);
}

function profileLabel({ options }: ChallengeItem): string {
  // The first option with the key profileType counts. An item without one gets an empty label.
  const profile = (options ?? []).filter(({ key }) => key === 'profileType')[0];
  if (!profile) return '';
  // CONSUMER has a word of its own. Other values keep their first letter and have the rest
  // lowered, so 'BUSINESS' becomes 'Business'.
  return profile.value === 'CONSUMER' ? 'Personal' : profile.value.charAt(0) + profile.value.slice(1).toLowerCase();
}

export function getUserChoice({ items }: AuthChallenge): NativeScreenItem {
  const choices = items.map((item) => {
    const subTitle = profileLabel(item);
    // The title holds both lines, the value and the label below it, while subTitle repeats the
    // label and also serves as the key for sorting.
    return { subTitle, title: `${item.value ?? ''}\n${subTitle}`, ...stateOf(item) };
  });
  // Sorts the list made by map, so the items of the challenge stay in their own order. Choices
  // with an empty label come first.
  choices.sort((one, other) => one.subTitle.localeCompare(other.subTitle));
  return radioButton('bioAuthUserChoice', 'BIO_AUTH_USER_CHOICE', choices);
}

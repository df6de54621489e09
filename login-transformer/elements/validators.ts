/*
 * Makes the rules that go to the app with a text field, each with the message for breaking it.
 * There are three sorts: a field that must be filled, a length within configured limits, and a
 * filled field that may also have to match a pattern from its challenge item. The messages are
 * translated on each call.
 */
import type { ChallengeItem } from '../challenge';
import {
  ANSWER_LENGTH,
  lengthLimits,
  PASSWORD_LENGTH,
  translate,
  type TextParameters,
  type TransformerContext,
} from '../context';
import type { NativeFieldValidators } from '../screen';

/**
 * The minimum of 1 refuses an empty field. The one message also serves for a text of more than 256
 * characters.
 */
const filled =
  (message: string) =>
  (context: TransformerContext): NativeFieldValidators => ({
    length: { min: 1, max: 256, message: translate(context, message) },
  });

export const validatorsForUsername = filled('username.validate.nonEmpty.message');
/**
 * The same function as for persons, so a change to its message shows in both tabs.
 */
export const validatorsForBusinessUsername = validatorsForUsername;
export const validatorsForPassword = filled('password.validate.nonEmpty.message');
export const validatorsForBusinessPassword = validatorsForPassword;
export const validatorsForSecretQuestion = filled('secretQuestion.validate.nonEmpty.messgae');
export const validatorsForOob = filled('credentials.mfa-phone.empty');

function withinLimits(context: TransformerContext, setting: string, message: string): NativeFieldValidators {
  // Rule and message use the same numbers. Limits of 8 and 32 give min 8 and max 32, and the text
  // receives them as minLength and maxLength.
  const limits = lengthLimits(context, setting);
  const { minLength: min, maxLength: max } = limits;
  // The translator may change the map it is given.
  const parameters: TextParameters = { ...limits };
  return { length: { min, max, message: translate(context, message, parameters) } };
}

export const validatorsForNewPassword = (context: TransformerContext): NativeFieldValidators => ({
  ...withinLimits(context, PASSWORD_LENGTH, 'password.validate.range'),
  confirmation: { identifier: 'confirmPassword', message: translate(context, 'password.validate.confirm.match') },
});

export const validatorsForNewSecretQuestion = (context: TransformerContext) =>
  withinLimits(context, ANSWER_LENGTH, 'secretQuestion.validate.range');

/**
 * The pattern comes as text in the validation of the item's field. If there is none, the regex
 * member is absent and only the length is checked.
 */
const matching =
  (keys: string) =>
  (context: TransformerContext, { field }: ChallengeItem): NativeFieldValidators => ({
    ...filled(`${keys}.input.length-error`)(context),
    ...(field?.validation && {
      regex: { expression: field.validation, message: translate(context, `${keys}.input.regex-error`) },
    }),
  });

export const validatorsForEnrollEmail = matching('credentials.mfa-email');
export const validatorsForEnrollSMS = matching('credentials.mfa-sms');
export const validatorsForEnrollVoice = matching('credentials.mfa-voice');
export const validatorsForMFACode = matching('credentials.mfa-code');

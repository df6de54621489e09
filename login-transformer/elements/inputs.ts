/*
 * Builds the text fields of the login screens, along with the business tooltip and the element for
 * choosing new questions. Each element's identifier is an answer template as JSON text or, for the
 * password's confirmation, a plain name. Placeholders and rules are made for the context given.
 * With the business tab enabled, the user name and password builders return elements for both
 * tabs, told apart by tabIndex; otherwise they return the personal field alone.
 */
import type { ChallengeItem } from '../challenge';
import { isBusinessTabEnabled, translate, type TransformerContext } from '../context';
import type { NativeScreenItem } from '../screen';
import * as templates from '../templates';
import { getGenericTitle } from './titles';
import * as validators from './validators';

function textInput(
  challengeName: string,
  template: templates.AnswerTemplate | string,
  data: NativeScreenItem['data'],
): NativeScreenItem {
  // A template object is serialised and a string is used as it is. The caller's data is spread in
  // afterwards, so a challengeName or identifier in it would win over the ones set here.
  const identifier = typeof template === 'string' ? template : JSON.stringify(template);
  return { type: 'TEXT_INPUT', data: { challengeName, identifier, ...data } };
}

/** The button inside the business user name, which opens the tooltip. */
export const createBusinessActionLink = () => ({
  iconType: 'EXCLAMATION_ICON',
  buttonDialog: { type: 'businessTooltipDialog' },
});

function getBusinessTooltip(context: TransformerContext): NativeScreenItem {
  // The type gets a prefix and the key gets its path: line('LINE1', 'content.line1') has the type
  // BUSINESS_TOOLTIP_LINE1 and the text of 'login.business.tooltip.content.line1'.
  const line = (type: string, key: string) =>
    getGenericTitle(`BUSINESS_TOOLTIP_${type}`, translate(context, `login.business.tooltip.${key}`));
  return {
    type: 'BUSINESS_TOOLTIP',
    data: {
      challengeName: 'business_tooltip',
      identifier: JSON.stringify(templates.buildBusinessTooltipResponse()),
      tabIndex: 1,
      titles: [
        line('TITLE', 'title'),
        line('HEADING', 'content.heading'),
        line('LINE1', 'content.line1'),
        line('LINE2', 'content.line2'),
      ],
    },
  };
}

/**
 * Returns a list even for a single field. getChallengeItems joins with concat, which flattens the
 * list into the items of the screen.
 */
export function getUsernameChallenge(context: TransformerContext): NativeScreenItem[] {
  const username = textInput('username', templates.buildUsernameResponse(), {
    tabIndex: 0,
    placeholder: translate(context, 'login.username.text'),
    validators: validators.validatorsForUsername(context),
    isSecure: false,
    isEditable: true,
    displayText: '',
  });
  if (!isBusinessTabEnabled(context)) return [username];
  // Has its own template, so that what is typed here is answered as a business user name and not
  // as a personal one.
  const businessUsername = textInput('business_username', templates.buildBusinessUsernameResponse(), {
    tabIndex: 1,
    placeholder: translate(context, 'login.business.username.label'),
    validators: validators.validatorsForBusinessUsername(context),
    isSecure: false,
    button: createBusinessActionLink(),
  });
  // The tooltip has the same tabIndex as the business field, 1, so the two appear under the same
  // tab.
  return [username, getBusinessTooltip(context), businessUsername];
}

export function getPasswordChallenge(context: TransformerContext): NativeScreenItem[] {
  const placeholder = translate(context, 'login.password.text');
  const password = textInput('password', templates.buildPasswordResponse(), {
    tabIndex: 0,
    placeholder,
    validators: validators.validatorsForPassword(context),
    isSecure: true,
  });
  if (!isBusinessTabEnabled(context)) return [password];
  // Placeholder and rules match those of the personal field; the name, the template and the
  // tabIndex are what differ.
  const businessPassword = textInput('business_password', templates.buildBusinessPasswordResponse(), {
    tabIndex: 1,
    placeholder,
    validators: validators.validatorsForBusinessPassword(context),
    isSecure: true,
  });
  return [password, businessPassword];
}

export const getNewPasswordChallenge = (context: TransformerContext) =>
  textInput('newPassword', templates.buildNewPasswordResponse(), {
    placeholder: translate(context, 'password.new.text'),
    validators: validators.validatorsForNewPassword(context),
    isSecure: true,
  });

/**
 * The identifier is a plain word because validatorsForNewPassword refers to this field by it.
 * Renaming it in one place alone would break the comparison of the two passwords. The field has no
 * rules of its own, as that comparison belongs to the new password.
 */
export const getConfirmPasswordChallenge = (context: TransformerContext) =>
  textInput('confirmPassword', 'confirmPassword', {
    placeholder: translate(context, 'password.confirm.text'),
    isSecure: true,
  });

const ANSWER_PLACEHOLDER = 'credentials.security-question.answer.placeholder';

/**
 * The question is the value of the item and is shown as it came, without translation.
 */
export const getSecretQuestionChallengeItem = (item: ChallengeItem, context: TransformerContext) =>
  textInput('secretQuestion', templates.buildMFASecretQuestionResponse(item), {
    title: item.value,
    placeholder: translate(context, ANSWER_PLACEHOLDER),
    validators: validators.validatorsForSecretQuestion(context),
    isSecure: true,
  });

export const getOOBChallengeItem = (item: ChallengeItem, context: TransformerContext) =>
  textInput('newMFAOOBChallenge', templates.buildOOBQuestionResponse(item), {
    placeholder: translate(context, 'login.out-of-band.placeholder'),
    isSecure: false,
    validators: validators.validatorsForOob(context),
  });

/**
 * The token decides on both the display and the rules: its field says whether the code is masked
 * and may bring a pattern. A token without a field gives a visible input, as the double negation
 * turns undefined into false.
 */
function codeInput(name: string, template: templates.AnswerTemplate, token: ChallengeItem, context: TransformerContext) {
  return textInput(name, template, {
    placeholder: translate(context, 'credentials.mfa-code.placeholder'),
    isSecure: !!token.field?.masked,
    validators: validators.validatorsForMFACode(context, token),
  });
}

/**
 * Differs from getOTPInput in its template, which is built from the destination as well as the
 * token.
 */
export const getEnrollCodeInput = (token: ChallengeItem, destination: ChallengeItem, context: TransformerContext) =>
  codeInput('mfaEnrollCode', templates.buildMFAEnrollCodeResponse(token, destination), token, context);

export const getOTPInput = (token: ChallengeItem, context: TransformerContext) =>
  codeInput('mfaOTP', templates.buildMFAOTPResponse(token), token, context);

export function getNewQuestionChallengeItem(item: ChallengeItem, context: TransformerContext): NativeScreenItem {
  // The questions come in one of two shapes, as questionText in the data or as the values of the
  // options. Data wins whenever it is present, even if its list is empty. With neither, the
  // element has an empty list.
  const data = item.data as { questions: { questionText: string }[] } | undefined;
  return {
    type: 'NEW_QUESTION',
    data: {
      challengeName: 'newMFANewQuestion',
      identifier: JSON.stringify(templates.buildNewMFANewQuestionResponse(item)),
      questions: data
        ? data.questions.map(({ questionText }) => questionText)
        : (item.options ?? []).map(({ value }) => value),
      placeholder: translate(context, ANSWER_PLACEHOLDER),
      validators: validators.validatorsForNewSecretQuestion(context),
    },
  };
}

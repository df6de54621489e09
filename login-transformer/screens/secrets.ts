/*
 * Builds the screens on which a secret is typed: the answer to a security question, a new question
 * with its answer, or a new password. The converters take their fields from getChallengeItems and
 * their buttons from submitOrCancel, which fixes the pair and its order. What varies is the rating
 * name of the submit and the dialog handed to cancel, and that dialog depends on what the customer
 * would abandon. The password screen also changes and extends the converted fields before it is
 * built.
 */
import { hasCancelConfirmHint, itemsOfType, type AskingEnvelope, type AuthChallenge } from '../challenge';
import { ANSWER_LENGTH, lengthLimits, translate, type TransformerContext } from '../context';
import { cancelConfirmDialog, getCancelAction, getSubmitAction } from '../elements/actions';
import { getChallengeItems } from '../elements/challengeItems';
import {
  dialogForLoginInfoUpdateCancelation,
  dialogForNewMFAEnrollment,
  dialogForNewMFAPasswordQuestion,
  dialogForPasswordChangeRequired,
} from '../elements/dialogs';
import { getConfirmPasswordChallenge } from '../elements/inputs';
import { getForgotPasswordLink } from '../elements/links';
import { getFooter, getGenericTitle, getMajorHeader, getMinorHeader } from '../elements/titles';
import { buildScreen, type NativeConfirmDialog, type NativeLoginScreen, type NativeScreenAction } from '../screen';

/**
 * The dialog is optional and goes to the cancel action as it is, so a caller that leaves it out
 * passes undefined. Submit comes first in the returned pair.
 */
function submitOrCancel(
  envelope: AskingEnvelope,
  context: TransformerContext,
  rating: string,
  dialog?: NativeConfirmDialog,
): NativeScreenAction[] {
  return [
    getSubmitAction(translate(context, 'password.btn.submit'), rating),
    getCancelAction(translate(context, 'password.btn.cancel'), envelope, dialog),
  ];
}

/**
 * Without a message the result is undefined and not an empty list, so the screen has no titles at
 * all.
 */
export const titlesForSecretQuestion = ({ message }: AuthChallenge) =>
  message ? [getGenericTitle(message.type, message.text)] : undefined;

export const getActionsForSecretQuestionChallenge = (envelope: AskingEnvelope, context: TransformerContext) =>
  submitOrCancel(envelope, context, 'login:secretQuestion:submitted', cancelConfirmDialog(envelope, context));

/**
 * The screen is put together by hand and not by buildScreen, so a member that should reach the app
 * has to be named both in the destructuring and in the returned object.
 */
export function convertSecretQuestionChallenge(
  envelope: AskingEnvelope,
  context: TransformerContext,
): NativeLoginScreen {
  const { challenge, token, authenticated, isAuthenticated, previousItems } = envelope;
  const titles = titlesForSecretQuestion(challenge);
  const items = getChallengeItems(challenge.items, context);
  const actions = getActionsForSecretQuestionChallenge(envelope, context);
  return { type: challenge.type, titles, items, actions, token, authenticated, isAuthenticated, previousItems };
}

export const titlesForPasswordChangeRequired = (context: TransformerContext) => [
  getMajorHeader(translate(context, 'password.required.title')),
  getMinorHeader(translate(context, 'password.required.desc')),
  getFooter(translate(context, 'password.pattern-description')),
];

export function getActionsForPCRChallenge(envelope: AskingEnvelope, context: TransformerContext) {
  // A hint in the challenge chooses the milder case of an update of login details; without it the
  // dialog is the one for a required password change.
  const dialog = hasCancelConfirmHint(envelope.challenge)
    ? dialogForLoginInfoUpdateCancelation(context)
    : dialogForPasswordChangeRequired(context);
  return submitOrCancel(envelope, context, 'login:passwordChangeRequired:submitted', dialog);
}

export function convertPCRChallenge(envelope: AskingEnvelope, context: TransformerContext): NativeLoginScreen {
  // The name is looked up among the raw items by type, while the loop below finds its field among
  // the converted ones by challengeName. Both have to be present for the field to change.
  const user = itemsOfType(envelope.challenge, ['USER_NAME'])[0];
  // The username is shown but can't be edited. The field and its data are copied, so the converted
  // item itself stays as it was, and an undefined entry passes through untouched.
  const fields = getChallengeItems(envelope.challenge.items, context).map((item) =>
    user && item?.data.challengeName === 'username'
      ? { ...item, data: { ...item.data, isEditable: false, displayText: user.value } }
      : item,
  );
  // The confirmation field follows the fields of the challenge, and the link comes last. When
  // there is no link, concat spreads the empty array and adds nothing, where a bare null or
  // undefined would become an entry of the list.
  return buildScreen(envelope, {
    items: fields.concat(getConfirmPasswordChallenge(context), getForgotPasswordLink(context) ?? []),
    titles: titlesForPasswordChangeRequired(context),
    actions: getActionsForPCRChallenge(envelope, context),
  });
}

export const titlesForNewMFANewQuestionSetup = (context: TransformerContext) => [
  getMajorHeader(translate(context, 'credentials.security-question.description')),
  getFooter(
    translate(context, 'credentials.security-question.pattern-description', lengthLimits(context, ANSWER_LENGTH)),
  ),
];

export const getActionsForMFASecretQuestionChallenge = (
  envelope: AskingEnvelope,
  context: TransformerContext,
  dialog?: NativeConfirmDialog,
) => submitOrCancel(envelope, context, 'login:mfaSecretQuestion:submitted', dialog);

/**
 * Takes the dialog as a function because its text needs the context, which is known only when a
 * challenge is converted. The two converters below differ in nothing but this dialog.
 */
const questionSetup =
  (dialogFor: (context: TransformerContext) => NativeConfirmDialog) =>
  (envelope: AskingEnvelope, context: TransformerContext): NativeLoginScreen =>
    buildScreen(envelope, {
      items: getChallengeItems(envelope.challenge.items, context),
      titles: titlesForNewMFANewQuestionSetup(context),
      actions: getActionsForMFASecretQuestionChallenge(envelope, context, dialogFor(context)),
    });

export const convertNewMFASecurityQuestionSetup = questionSetup(dialogForNewMFAEnrollment);
export const convertNewMFAPasswordQuestion = questionSetup(dialogForNewMFAPasswordQuestion);

/**
 * Here an existing question is answered, so there are no setup titles and cancel gets no dialog.
 */
export const convertMFASecretQuestionChallenge = (envelope: AskingEnvelope, context: TransformerContext) =>
  buildScreen(envelope, {
    items: getChallengeItems(envelope.challenge.items, context),
    actions: getActionsForMFASecretQuestionChallenge(envelope, context),
  });

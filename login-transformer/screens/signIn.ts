/*
 * Turns the steps of signing in into native screens: username and password together or one after
 * the other, biometrics, and the state of being signed in already. Personal and business sign-in
 * share a screen as two segments, with index 0 for the first and 1 for the second, and the submit
 * actions carry that index. Some converters list the members of the screen themselves, others
 * leave that to buildScreen. The username step is the one that asks isBusinessTabEnabled and drops
 * the business parts when it is off.
 */
import type { AskingEnvelope } from '../challenge';
import { isBusinessTabEnabled, translate, type TransformerContext } from '../context';
import { getCancelAction, getSubmitAction } from '../elements/actions';
import { getChallengeItems } from '../elements/challengeItems';
import { getUserChoice } from '../elements/choices';
import { createBusinessLoginHelpLinks, createLoginHelpLinks } from '../elements/links';
import {
  getRememberBusinessUsernameChallengeItem,
  getRememberUsernameChallengeItem,
  getTabSegmentsInformation,
} from '../elements/switches';
import { getMinorHeader } from '../elements/titles';
import { buildScreen, type NativeLoginScreen, type NativeScreenAction } from '../screen';

/**
 * Needs no envelope: the lists are empty because nothing is left to ask.
 */
export const convertAuthenticatedChallenge = (): NativeLoginScreen => ({ isAuthenticated: true, items: [], actions: [] });

/**
 * The flag is set after the spread, so the screen counts as authenticated whatever the envelope
 * says. The action list is empty, as no button is offered.
 */
export const convertBiometricChallenge = (envelope: AskingEnvelope, context: TransformerContext): NativeLoginScreen => ({
  ...buildScreen(envelope, { items: getChallengeItems(envelope.challenge.items, context), actions: [] }),
  isAuthenticated: true,
});

/** One submit for each segment. */
const getSegmentSubmits = (context: TransformerContext, rating: string, businessTitle: string): NativeScreenAction[] => [
  getSubmitAction(translate(context, 'password.btn.submit'), rating, 0),
  getSubmitAction(translate(context, businessTitle), rating, 1),
];

/**
 * The segments share a rating name, so only the index and the label tell their submits apart.
 */
export const getActionsForUsernamePasswordChallenge = (context: TransformerContext) =>
  getSegmentSubmits(context, 'login:usernamePassword:submitted', 'login.business.btn.submit');

/**
 * Only the members named in the parameter are taken from the envelope, so previousItems doesn't
 * reach this screen.
 */
export function convertUsernamePasswordChallenge(
  { challenge, token, authenticated, isAuthenticated }: AskingEnvelope,
  context: TransformerContext,
): NativeLoginScreen {
  const fields = getChallengeItems(challenge.items, context);
  // The tab switch comes first. Its cast gives the array the element type of the fields, without
  // which concat wouldn't accept the rest. The remember switches and help links follow in pairs,
  // personal before business.
  return {
    type: challenge.type,
    items: [getTabSegmentsInformation() as (typeof fields)[number]].concat(fields, [
      getRememberUsernameChallengeItem(context),
      getRememberBusinessUsernameChallengeItem(context),
      createLoginHelpLinks(context),
      createBusinessLoginHelpLinks(context),
    ]),
    actions: getActionsForUsernamePasswordChallenge(context),
    token,
    authenticated,
    isAuthenticated,
  };
}

export function getActionsForUsernameChallenge(envelope: AskingEnvelope, context: TransformerContext) {
  const submits = getSegmentSubmits(context, 'login:username:submitted', 'login.business.btn.submit');
  const cancel = getCancelAction(translate(context, 'password.btn.cancel'), envelope);
  // Both submits are built first and then cut: with the business tab both stay, without it
  // slice(0, 1) keeps the one with index 0. Cancel is added after the cut, so it is there in both
  // cases and stays last.
  return submits.slice(0, isBusinessTabEnabled(context) ? 2 : 1).concat(cancel);
}

export function convertUsernameChallenge(envelope: AskingEnvelope, context: TransformerContext): NativeLoginScreen {
  const { challenge, isAuthenticated, previousItems } = envelope;
  // The personal remember switch belongs to the screen with or without tabs, so it is added before
  // the choice below.
  const fields = getChallengeItems(challenge.items, context).concat(getRememberUsernameChallengeItem(context));
  // With the tab on, the order is tab switch, fields, personal switch, business switch. With it
  // off, the fields go out as they are, and there is no tab switch.
  const items = isBusinessTabEnabled(context)
    ? [getTabSegmentsInformation() as (typeof fields)[number]].concat(
        fields,
        getRememberBusinessUsernameChallengeItem(context),
      )
    : fields;
  const actions = getActionsForUsernameChallenge(envelope, context);
  return { type: challenge.type, items, actions, isAuthenticated, previousItems };
}

/**
 * Both segments show the same label here, because the second title is the plain submit text as
 * well.
 */
export const getActionsForPasswordChallenge = (envelope: AskingEnvelope, context: TransformerContext) =>
  getSegmentSubmits(context, 'login:password:submitted', 'password.btn.submit').concat(
    getCancelAction(translate(context, 'password.btn.cancel'), envelope),
  );

export const convertPasswordChallenge = (envelope: AskingEnvelope, context: TransformerContext) =>
  buildScreen(envelope, {
    items: getChallengeItems(envelope.challenge.items, context),
    actions: getActionsForPasswordChallenge(envelope, context),
  });

export const titlesForBioAuthUserChoice = (context: TransformerContext) => [
  getMinorHeader(translate(context, 'login.biometric.user.choice.description')),
];

export const getActionsForBioAuthUserChoice = (envelope: AskingEnvelope, context: TransformerContext) => [
  getSubmitAction(translate(context, 'login.biometric.user.choice.btn.submit'), 'login:bioAuthUserChoice:submitted'),
  getCancelAction(translate(context, 'login.biometric.user.choice.btn.cancel'), envelope),
];

/**
 * The single item is made from the whole challenge, so the choice is one element and not one
 * element for each option.
 */
export const buildBioAuthUserChoiceChallenge = (envelope: AskingEnvelope, context: TransformerContext) =>
  buildScreen(envelope, {
    items: [getUserChoice(envelope.challenge)],
    titles: titlesForBioAuthUserChoice(context),
    actions: getActionsForBioAuthUserChoice(envelope, context),
  });
export const convertBioAuthUserChoice = buildBioAuthUserChoiceChallenge;

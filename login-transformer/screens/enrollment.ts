/*
 * Builds the screens for enrolling in MFA: choosing a factor, giving an email address or phone
 * number, entering the code, going on with another factor, and the completion. Each consists of
 * titles, actions and items, which `buildScreen` joins with members of the envelope. Factories
 * hold what the screens have in common, so many constants here are functions that wait for an
 * envelope and a context. Nothing is remembered between screens; whatever one needs arrives in its
 * envelope.
 */
import { DESTINATIONS, lastItemOfType, required, type AskingEnvelope, type AuthChallenge } from '../challenge';
import { translate, type TransformerContext } from '../context';
import { getChallengeActions, getEnrollmentActions, getSubmitAction } from '../elements/actions';
import { getItemsBesideChoices } from '../elements/challengeItems';
import { getEmailEnrollment, getFactorSelection, getSMSEnrollment, getVoiceEnrollment } from '../elements/choices';
import { dialogForMFAEnrollAnother } from '../elements/dialogs';
import { getEnrollCodeInput } from '../elements/inputs';
import { getFooter, getLeftAlignedFooter, getMajorHeader, getMinorHeader } from '../elements/titles';
import { buildScreen, type NativeScreenAction, type NativeScreenItem, type NativeScreenTitle } from '../screen';
import { describeDestination } from './codes';

/**
 * Covers titles that depend on the context alone. Those of the code screen also need the envelope,
 * as they name the destination, and so do not have this type.
 */
type Titles = (context: TransformerContext) => NativeScreenTitle[];
type Actions = (envelope: AskingEnvelope, context: TransformerContext) => NativeScreenAction[];

/**
 * Derives all keys from two words: 'credentials.mfa-sms' and 'mfaEnrollSms' give
 * 'credentials.mfa-sms.btn.next' for the submit, 'credentials.mfa-sms.btn.cancel' for the cancel
 * and 'login:mfaEnrollSms:submitted' for the rating.
 */
const actionsFor =
  (keys: string, rating: string, submit = 'next'): Actions =>
  (envelope, context) =>
    getEnrollmentActions(envelope, context, {
      submit: `${keys}.btn.${submit}`,
      rating: `login:${rating}:submitted`,
      cancel: `${keys}.btn.cancel`,
    });

export const getActionsForMFAEnroll = actionsFor('credentials.mfa-factor', 'mfaEnroll');
export const getActionsForMFAEnrollEmail = actionsFor('credentials.mfa-email', 'mfaEnrollEmail');
/**
 * The rating is written Sms while the list of choices is called mfaEnrollSMS. They are separate
 * strings, so renaming one leaves the other as it is.
 */
export const getActionsForMFAEnrollSMS = actionsFor('credentials.mfa-sms', 'mfaEnrollSms');
export const getActionsForMFAEnrollVoice = actionsFor('credentials.mfa-voice', 'mfaEnrollVoice');
/**
 * Replaces the default 'next', so the button reads its text from
 * 'credentials.mfa-code.btn.submit'.
 */
export const getActionsForMFAEnrollCode = actionsFor('credentials.mfa-code', 'mfaEnrollCode', 'submit');

export const titlesForMFAEnroll: Titles = (context) => [
  getMajorHeader(translate(context, 'credentials.mfa-factor.heading')),
  getMinorHeader(translate(context, 'credentials.mfa-factor.description')),
  getMinorHeader(translate(context, 'credentials.mfa-factor.subheader')),
  getFooter(translate(context, 'credentials.mfa-factor.sms-disclosure')),
];

export function buildMFAEnrollChallenge(envelope: AskingEnvelope, context: TransformerContext) {
  // Takes the items without a field, while getFactorSelection takes those with one, so no item is
  // shown twice.
  const others = getItemsBesideChoices(envelope.challenge.items, context);
  return buildScreen(envelope, {
    items: [getFactorSelection(envelope.challenge, context) as (typeof others)[number]].concat(others),
    titles: titlesForMFAEnroll(context),
    actions: getActionsForMFAEnroll(envelope, context),
  });
}
export const convertMFAEnrollChallenge = buildMFAEnrollChallenge;

export const titlesForMFAEnrollEmail: Titles = (context) => [
  getMajorHeader(translate(context, 'credentials.mfa-email.heading')),
  getMinorHeader(translate(context, 'credentials.mfa-email.description')),
];

export const titlesForMFAEnrollSMS: Titles = (context) => [
  getMajorHeader(translate(context, 'credentials.mfa-sms.heading')),
  getMinorHeader(translate(context, 'credentials.mfa-sms.description')),
  getLeftAlignedFooter(translate(context, 'credentials.mfa-sms.rates-disclosure')),
];

export const titlesForMFAEnrollVoice: Titles = (context) => [
  getMajorHeader(translate(context, 'credentials.mfa-voice.heading')),
  getMinorHeader(translate(context, 'credentials.mfa-voice.description')),
  getFooter(translate(context, 'credentials.mfa-voice.rates-disclosure')),
];

/**
 * The email, SMS and voice screens differ in these three arguments alone. The compiler accepts any
 * mixture of them, such as the SMS titles with the email list, so keep those of one kind together.
 * The list is the only element; unlike the factor screen, this one adds nothing beside the
 * choices.
 */
const destinationScreen =
  (
    list: (challenge: AuthChallenge, context: TransformerContext) => NativeScreenItem,
    titles: Titles,
    actions: Actions,
  ) =>
  (envelope: AskingEnvelope, context: TransformerContext) =>
    buildScreen(envelope, {
      items: [list(envelope.challenge, context)],
      titles: titles(context),
      actions: actions(envelope, context),
    });

export const buildMFAEnrollEmailChallenge = destinationScreen(
  getEmailEnrollment,
  titlesForMFAEnrollEmail,
  getActionsForMFAEnrollEmail,
);
export const buildMFAEnrollSMSChallenge = destinationScreen(
  getSMSEnrollment,
  titlesForMFAEnrollSMS,
  getActionsForMFAEnrollSMS,
);
export const buildMFAEnrollVoiceChallenge = destinationScreen(
  getVoiceEnrollment,
  titlesForMFAEnrollVoice,
  getActionsForMFAEnrollVoice,
);
/**
 * These names and the build names share one function for each kind, so neither can be changed
 * alone.
 */
export const convertMFAEnrollEmailChallenge = buildMFAEnrollEmailChallenge;
export const convertMFAEnrollSMSChallenge = buildMFAEnrollSMSChallenge;
export const convertMFAEnrollVoiceChallenge = buildMFAEnrollVoiceChallenge;

export function titlesForMFAEnrollCode({ challenge }: AskingEnvelope, context: TransformerContext) {
  // The type of the last destination picks the heading: SMS reads
  // 'credentials.mfa-code.sms.heading', so each type in DESTINATIONS needs a text of its own. The
  // description finds its item by the same rule, which keeps both titles on one destination.
  const kind = lastItemOfType(challenge, DESTINATIONS).type.toLowerCase();
  return [
    getMajorHeader(translate(context, `credentials.mfa-code.${kind}.heading`)),
    getMinorHeader(describeDestination(challenge, context)),
  ];
}

export function buildMFAEnrollCodeChallenge(envelope: AskingEnvelope, context: TransformerContext) {
  const { challenge } = envelope;
  // Found in the same way as in the titles, so the answer is built for the very destination that
  // the user reads about.
  const destination = lastItemOfType(challenge, DESTINATIONS);
  return buildScreen(envelope, {
    items: [getEnrollCodeInput(lastItemOfType(challenge, ['TOKEN']), destination, context)],
    titles: titlesForMFAEnrollCode(envelope, context),
    actions: getActionsForMFAEnrollCode(envelope, context),
  });
}
export const convertMFAEnrollCodeChallenge = buildMFAEnrollCodeChallenge;

export const titlesForMFAEnrollAnother: Titles = (context) => [
  getMajorHeader(translate(context, 'credentials.mfa-confirmation.heading')),
  getMinorHeader(translate(context, 'credentials.mfa-confirmation.description')),
  getMinorHeader(translate(context, 'credentials.mfa-confirmation.text')),
];

/**
 * Offers the challenge's own actions without a submit or an added cancel. The abort is dropped,
 * and the action that declines another factor gets the question instead.
 */
export function getActionsForMFAEnrollAnother(envelope: AskingEnvelope, context: TransformerContext) {
  const actions = getChallengeActions(envelope, context).filter(({ identifier }) => identifier !== 'abort');
  // An action's identifier is the value of its item, so the comparison is with the word 'false'
  // and not with a boolean.
  const stop = required(actions.filter(({ identifier }) => identifier === 'false')[0], 'way to stop enrolling');
  // Changes the action in place. That affects nobody else, since getChallengeActions made it
  // during this call, and the returned list holds the same object, so the dialog goes out with it.
  stop.dialog = dialogForMFAEnrollAnother(context);
  return actions;
}

/**
 * There is nothing to enter here: the user answers with a button, and each button already carries
 * its own text to post.
 */
export const buildMFAEnrollAnotherChallenge = (envelope: AskingEnvelope, context: TransformerContext) =>
  buildScreen(envelope, {
    items: [],
    titles: titlesForMFAEnrollAnother(context),
    actions: getActionsForMFAEnrollAnother(envelope, context),
  });
export const convertMFAEnrollAnotherChallenge = buildMFAEnrollAnotherChallenge;

export const titlesForMFACompletion: Titles = (context) => [
  getMajorHeader(translate(context, 'credentials.mfa-complete.heading')),
  getMinorHeader(translate(context, 'credentials.mfa-complete.verified')),
  getMinorHeader(translate(context, 'credentials.mfa-complete.completed')),
];

/**
 * Needs no envelope, as the submit holds no text to post. ACTION items in the challenge are not
 * shown on this screen, and there is no cancel.
 */
export const getActionsForMFACompletion = (context: TransformerContext) => [
  getSubmitAction(translate(context, 'credentials.mfa-complete.next'), 'login:mfaEnrollComplete:submitted'),
];

/**
 * The envelope is used only by `buildScreen`, for the type and the members that it passes on.
 */
export const buildMFACompletionChallenge = (envelope: AskingEnvelope, context: TransformerContext) =>
  buildScreen(envelope, {
    items: [],
    titles: titlesForMFACompletion(context),
    actions: getActionsForMFACompletion(context),
  });
/**
 * Mind the different wording: this is the function above under another name, not a further screen.
 */
export const convertMFAEnrollCompleteChallenge = buildMFACompletionChallenge;

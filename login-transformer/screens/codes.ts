/*
 * Builds the screen for choosing where a code is sent and the screen for entering it. For each,
 * the build function collects items, titles and actions and hands them to `buildScreen` with the
 * envelope. Both screens have a cancel button, which asks first if the challenge carries the hint
 * for that. The enrolment screens share the text that names the destination.
 */
import { DESTINATIONS, hasItem, lastItemOfType, type AskingEnvelope, type AuthChallenge, type ChallengeItem } from '../challenge';
import { translate, type TransformerContext } from '../context';
import { cancelConfirmDialog, getCancelAction, getChallengeActions, getSubmitAction } from '../elements/actions';
import { getItemsBesideChoices } from '../elements/challengeItems';
import { getDestinationSelection } from '../elements/choices';
import { getOTPInput } from '../elements/inputs';
import { getRememberDeviceChallengeItem } from '../elements/switches';
import { getMajorHeader, getMinorHeader } from '../elements/titles';
import { buildScreen } from '../screen';

const DESTINATION_MARK = '{{destination}}';

/** Says where the code went. The text may be one that the page's own sign-in shows, too, with tags. */
export function nameDestination(key: string, { value = '' }: ChallengeItem, context: TransformerContext): string {
  // Tags go before the value comes in, so a '<' in the destination itself is kept.
  const text = translate(context, key).replace(/<[^>]*>/g, '');
  // The value is given through a function because a plain string would have sequences such as '$&'
  // expanded. With the value '555', 'Sent to {{destination}}' becomes 'Sent to 555', while a text
  // without the mark gets '555' below it after a blank line.
  return text.indexOf(DESTINATION_MARK) < 0 ? `${text}\n\n${value}` : text.replace(DESTINATION_MARK, () => value);
}

export const describeDestination = (challenge: AuthChallenge, context: TransformerContext): string =>
  nameDestination('credentials.mfa-code.description', lastItemOfType(challenge, DESTINATIONS), context);

export const titlesForMFAOTPChallenge = ({ challenge }: AskingEnvelope, context: TransformerContext) => [
  getMajorHeader(translate(context, 'credentials.mfa-code.heading')),
  getMinorHeader(describeDestination(challenge, context)),
];

/**
 * The cancel is added even when the challenge offers an abort, unlike in getEnrollmentActions.
 */
export const getActionsForMFAOTP = (envelope: AskingEnvelope, context: TransformerContext) =>
  [getSubmitAction(translate(context, 'credentials.mfa-code.btn.submit'), 'login:mfaOtp:submitted')].concat(
    getChallengeActions(envelope, context),
    getCancelAction(translate(context, 'credentials.mfa-code.btn.cancel'), envelope, cancelConfirmDialog(envelope, context)),
  );

export function buildMFAOTPChallenge(envelope: AskingEnvelope, context: TransformerContext) {
  const { challenge } = envelope;
  const input = getOTPInput(lastItemOfType(challenge, ['TOKEN']), context);
  // The code comes first; the switch follows only if the challenge has an item for it.
  return buildScreen(envelope, {
    items: [input].concat(hasItem(challenge, 'REMEMBER_DEVICE') ? getRememberDeviceChallengeItem(context) : []),
    titles: titlesForMFAOTPChallenge(envelope, context),
    actions: getActionsForMFAOTP(envelope, context),
  });
}
/**
 * A second name for the same function, so a change reaches the callers of both.
 */
export const convertMFAOTPChallenge = buildMFAOTPChallenge;

export const titlesForSelectMFA = (context: TransformerContext) => [
  getMajorHeader(translate(context, 'login.otp.select.heading')),
  getMinorHeader(translate(context, 'login.otp.select.description')),
];

export const getActionsForSelectMFA = (envelope: AskingEnvelope, context: TransformerContext) => [
  getSubmitAction(translate(context, 'login.otp.select.btn.send-code'), 'login:selectMfa:submitted'),
  getCancelAction(translate(context, 'login.otp.select.btn.cancel'), envelope, cancelConfirmDialog(envelope, context)),
];

export function buildSelectMFAChallenge(envelope: AskingEnvelope, context: TransformerContext) {
  const others = getItemsBesideChoices(envelope.challenge.items, context);
  // The cast only widens the element type to that of `others`, which admits null, so that concat
  // accepts the list. The choices stay on top.
  return buildScreen(envelope, {
    items: [getDestinationSelection(envelope.challenge, context) as (typeof others)[number]].concat(others),
    titles: titlesForSelectMFA(context),
    actions: getActionsForSelectMFA(envelope, context),
  });
}
export const convertSelectMFAChallenge = buildSelectMFAChallenge;

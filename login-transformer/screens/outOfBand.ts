/*
 * Builds the native screens for a second factor that is proved by a code: choosing a method,
 * choosing a phone number and entering the code. buildScreen gets the envelope together with the
 * titles, items and actions that the small helpers here prepare. The phone screen is nested: the
 * method screen builds it for a single item and carries it along as JSON text. The two code
 * screens share their title and items but differ in their actions, since enrolling offers a way
 * back and a dialog on cancel.
 */
import { required, type AskingEnvelope, type AuthChallenge, type ChallengeItem } from '../challenge';
import { translate, type TransformerContext } from '../context';
import { getBackAction, getCancelAction, getOOBResendAction, getSubmitAction } from '../elements/actions';
import { getChallengeItems } from '../elements/challengeItems';
import { getMethodSelection, getPhoneNumberSelection } from '../elements/choices';
import { dialogForNewMFAEnrollment } from '../elements/dialogs';
import { getMinorHeader } from '../elements/titles';
import { nameDestination } from './codes';
import { buildScreen, type NativeLoginScreen } from '../screen';

export const titlesForNewMFAPhoneSelection = (context: TransformerContext) => [
  getMinorHeader(translate(context, 'credentials.mfa-phone.description')),
];

/**
 * Back gets only its label here, while getActionsForNewMFAOOBChallenge also hands it the envelope.
 * Cancel takes the same enrollment dialog as the method screen that contains this one.
 */
export const getActionsForMFAPhoneSelection = (envelope: AskingEnvelope, context: TransformerContext) => [
  getSubmitAction(translate(context, 'credentials.mfa-phone.btn.send-code'), 'login:mfaPhoneSelection:submitted'),
  getBackAction(translate(context, 'credentials.mfa-phone.btn.different-option')),
  getCancelAction(translate(context, 'credentials.mfa-phone.btn.cancel'), envelope, dialogForNewMFAEnrollment(context)),
];

/**
 * Takes one item of the challenge, so the number selection is made from that item alone. The
 * titles and actions don't depend on it.
 */
export const buildPhoneSelectionChallenge = (item: ChallengeItem, envelope: AskingEnvelope, context: TransformerContext) =>
  buildScreen(envelope, {
    items: [getPhoneNumberSelection(item)],
    titles: titlesForNewMFAPhoneSelection(context),
    actions: getActionsForMFAPhoneSelection(envelope, context),
  });

export const titlesForNewMFAMethodSelection = (context: TransformerContext) => [
  getMinorHeader(translate(context, 'credentials.mfa-factor.description')),
];

export const getActionsForMFAMethodSelection = (envelope: AskingEnvelope, context: TransformerContext) => [
  getSubmitAction(translate(context, 'credentials.mfa-factor.btn.next'), 'login:mfaMethodSelection:submitted'),
  getCancelAction(translate(context, 'credentials.mfa-factor.btn.cancel'), envelope, dialogForNewMFAEnrollment(context)),
];

/**
 * The callback turns an item into the text of its phone screen, so the next step travels inside
 * this one. JSON.stringify drops functions and undefined members, so whatever the nested screen
 * needs has to be plain data.
 */
export const buildNewMFAMethodChallenge = (envelope: AskingEnvelope, context: TransformerContext): NativeLoginScreen =>
  buildScreen(envelope, {
    type: 'NEW_MFA_METHOD_SELECTION',
    items: [
      getMethodSelection(envelope.challenge, (item) =>
        JSON.stringify(buildPhoneSelectionChallenge(item, envelope, context)),
      ),
    ],
    titles: titlesForNewMFAMethodSelection(context),
    actions: getActionsForMFAMethodSelection(envelope, context),
  });
export const convertNewMFAChallenge = buildNewMFAMethodChallenge;

/**
 * Only the first item names the destination in the header, so the order of the challenge's items
 * matters here.
 */
const titlesForOutOfBand = ({ items }: AuthChallenge, context: TransformerContext) => [
  getMinorHeader(nameDestination('login.out-of-band', required(items[0], 'items'), context)),
];

export const getActionsForNewMFAOOBChallenge = (envelope: AskingEnvelope, context: TransformerContext) => [
  getSubmitAction(translate(context, 'password.btn.submit'), 'login:newMfaOob:submitted'),
  getOOBResendAction(translate(context, 'login.out-of-band.btn.resend'), envelope),
  getBackAction(translate(context, 'credentials.mfa-code.btn.different-option'), envelope),
  getCancelAction(translate(context, 'password.btn.cancel'), envelope, dialogForNewMFAEnrollment(context)),
];

/**
 * The member responseValue comes after the spread, so it wins over one that buildScreen might set.
 * It holds the whole envelope as text, which convertMFAOOBChallenge doesn't add.
 */
export const convertNewMFAOOBChallenge = (
  envelope: AskingEnvelope,
  context: TransformerContext,
): NativeLoginScreen => ({
  ...buildScreen(envelope, {
    titles: titlesForOutOfBand(envelope.challenge, context),
    items: getChallengeItems(envelope.challenge.items, context),
    actions: getActionsForNewMFAOOBChallenge(envelope, context),
  }),
  responseValue: JSON.stringify(envelope),
});

/**
 * Unlike during enrollment, there is no other method to go back to, and cancel gets no dialog.
 */
export const getActionsForMFAOOBChallenge = (envelope: AskingEnvelope, context: TransformerContext) => [
  getSubmitAction(translate(context, 'password.btn.submit'), 'login:mfaOob:submitted'),
  getOOBResendAction(translate(context, 'login.out-of-band.btn.resend'), envelope),
  getCancelAction(translate(context, 'password.btn.cancel'), envelope),
];

export const convertMFAOOBChallenge = (envelope: AskingEnvelope, context: TransformerContext) =>
  buildScreen(envelope, {
    items: getChallengeItems(envelope.challenge.items, context),
    titles: titlesForOutOfBand(envelope.challenge, context),
    actions: getActionsForMFAOOBChallenge(envelope, context),
  });

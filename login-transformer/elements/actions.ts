/*
 * Builds the buttons of a login screen. Cancel, resend and the challenge's own actions carry the
 * JSON text to post, while submit carries none, because its answer comes from the elements'
 * identifiers and what was entered. Each ACTION item of the challenge becomes a button that
 * answers with that item. The enrolment screens join these parts: submit first, then the offered
 * actions, then a cancel if none of them aborts.
 */
import { hasCancelConfirmHint, itemsOfType, required, type AskingEnvelope, type ChallengeItem } from '../challenge';
import { translate, type TransformerContext } from '../context';
import type { NativeConfirmDialog, NativeScreenAction } from '../screen';
import { dialogForLoginInfoUpdateCancelation, dialogForMFAEnrollAnother, dialogForNewMFAEnrollment } from './dialogs';

export const getSubmitAction = (title: string, inAppRatingKey: string, tabIndex?: number): NativeScreenAction => ({
  identifier: 'submit',
  type: 'SUBMIT',
  title,
  inAppRatingKey,
  tabIndex,
});

export const getCancelAction = (
  title: string,
  envelope: AskingEnvelope,
  dialog?: NativeConfirmDialog,
): NativeScreenAction => ({ identifier: 'cancel', type: 'CANCEL', title, challenge: JSON.stringify(envelope), dialog });

export const getBackAction = (title: string, envelope?: AskingEnvelope): NativeScreenAction => ({
  identifier: 'back',
  type: 'BACK',
  title,
  challenge: envelope && JSON.stringify(envelope),
});

/**
 * Copies the envelope and its challenge, so the original keeps its items for the other buttons
 * made from it.
 */
const withItems = (envelope: AskingEnvelope, items: ChallengeItem[]): string =>
  JSON.stringify({ ...envelope, challenge: { ...envelope.challenge, items } });

export function getOOBResendAction(title: string, envelope: AskingEnvelope): NativeScreenAction {
  // The first OOB item supplies the data, which goes back under the type OOB_RESEND as the sole
  // item posted.
  const { data } = required(itemsOfType(envelope.challenge, ['OOB'])[0], 'OOB');
  const challenge = withItems(envelope, [{ type: 'OOB_RESEND', data }]);
  return { identifier: 'oobResend', type: 'OOB_RESEND', title, challenge };
}

function getChallengeAction(
  { type, id, value }: ChallengeItem,
  envelope: AskingEnvelope,
  context: TransformerContext,
): NativeScreenAction {
  const word = required(value, 'value in its ACTION item');
  // A resend posts the challenge's other items too, without the ACTION ones; any other word posts
  // its own item alone. With the items OTP, ACTION resend and ACTION abort, the resend button
  // posts OTP and resend, the abort button just abort.
  const others = word === 'resend' ? envelope.challenge.items.filter((item) => item.type !== 'ACTION') : [];
  return {
    identifier: word,
    type: word === 'abort' ? 'CANCEL_ABORT' : 'GENERIC',
    title: translate(context, `mfa-actions.generic.${word}`),
    challenge: withItems(envelope, others.concat({ type, id, response: word })),
  };
}

export const getChallengeActions = (envelope: AskingEnvelope, context: TransformerContext): NativeScreenAction[] =>
  itemsOfType(envelope.challenge, ['ACTION']).map((item) => getChallengeAction(item, envelope, context));

export const cancelConfirmDialog = ({ challenge }: AskingEnvelope, context: TransformerContext) =>
  hasCancelConfirmHint(challenge) ? dialogForLoginInfoUpdateCancelation(context) : undefined;

/** An enrolment that may be skipped offers that in place of the cancel. */
export function getEnrollmentActions(
  envelope: AskingEnvelope,
  context: TransformerContext,
  { submit, rating, cancel }: { submit: string; rating: string; cancel: string },
): NativeScreenAction[] {
  const offered = getChallengeActions(envelope, context).map((action) =>
    action.identifier === 'abort' ? { ...action, dialog: dialogForMFAEnrollAnother(context) } : action,
  );
  const canAbort = offered.some(({ identifier }) => identifier === 'abort');
  // A function, so that the cancel and its dialog are translated only when no abort is offered.
  const leave = () => getCancelAction(translate(context, cancel), envelope, dialogForNewMFAEnrollment(context));
  return [getSubmitAction(translate(context, submit), rating)].concat(offered, canAbort ? [] : [leave()]);
}

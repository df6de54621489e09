/*
 * Checks where the password flow goes after a reply. A row holds the current step, the reply, the
 * reply that step had answered, and the expected position in states.
 */
import { expect, it } from 'vitest';
import type { ChallengeEnvelope } from '../host-contract';
import { RecoveryStep, type StepState } from '../recovery/steps';
import { turnAfter } from './turnAfter';

const code = RecoveryStep.MFAForgotPassword;
const question = RecoveryStep.SecurityQuestionForgotPassword;
const password = RecoveryStep.CreatePassword;
const verification = RecoveryStep.VerificationForgotPassword;
/**
 * In the order of the page's steps, so the positions run from 0 to 4, and 5 means that the flow is
 * done.
 */
const states = [RecoveryStep.ForgotPassword, verification, code, question, password];

const reply = (type: string) => ({ challenge: { type, items: [] } }) as unknown as ChallengeEnvelope;
const error = (type?: string) =>
  ({ challenge: { type, items: [], message: { type: 'ERROR', text: 'No.' } } }) as unknown as ChallengeEnvelope;

/**
 * Not a step of its own: it counts as the code step, position 2.
 */
const choice = reply('SELECT_MFA_FORGOT_PASSWORD');

// SECRET_QUESTION isn't in states. After the code it differs from the type answered, so the flow
// moves from 2 to 3; after itself it is a repeat and stays at 3. A reply named like the
// verification step is found at 1, before the code, so that name is ignored and the flow moves on
// to 3 as well.
it.each<[string, StepState, ChallengeEnvelope | undefined, ChallengeEnvelope | undefined, number]>([
  ['the choice of a destination is part of the code step', verification, choice, undefined, 2],
  ['a question of any name follows the code', code, reply('SECRET_QUESTION'), reply('MFA_FORGOT_PASSWORD'), 3],
  ['even by the name of a step before it', code, reply(verification), reply('MFA_FORGOT_PASSWORD'), 3],
  ['the same question again is a refusal', question, reply('SECRET_QUESTION'), reply('SECRET_QUESTION'), 3],
  ['the new password is asked for again', password, reply('CREATE_PASSWORD'), reply('OTHER'), 4],
  ['an error is no success, whatever it is called', password, error('SOMETHING'), reply('OTHER'), 4],
  ['nor is one without a name', password, error(undefined), reply('OTHER'), 4],
  ['without a question there is no next step', verification, {}, undefined, 1],
  ['too many wrong codes lead back to the choice', code, choice, reply('MFA_FORGOT_PASSWORD'), 2],
  ['nothing more to ask', password, {}, reply('CREATE_PASSWORD'), 5],
])('%s', (_name, state, received, answered, position) => {
  expect(turnAfter(states, state, received, answered).position).toBe(position);
});

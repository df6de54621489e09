import axios from 'axios';
import type { ChallengeEnvelope, ChallengeItem } from '../host-contract';
import { RecoveryField, RecoveryStep, SelfEnrollmentStep, type StepState, type StepValues } from './steps';

/** What a step hands on: the bank's reply, or the values of a step that asked nobody. */
export type StepData = any;

export interface StepRequest {
  items: StepValues;
  /** What the step before handed on. */
  stepData?: StepData;
  state: StepState;
}

async function post(path: string, body: unknown): Promise<any> {
  const { data } = await axios.post(path, body);
  return data;
}

const usernameChallenges: readonly unknown[] = [RecoveryStep.SelectMFAForgotUsername, RecoveryStep.MFAForgotUsername];

/** The bank reads its own reply back, with the answer in it: unlike at the sign-in nothing is left out. */
export function answerChallenge(envelope: ChallengeEnvelope): Promise<ChallengeEnvelope> {
  const flow = usernameChallenges.includes(envelope.challenge?.type) ? 'forgot-username' : 'forgot-password';
  return post(`/v3/${flow}/challenge`, envelope);
}

export const withItems = (envelope: ChallengeEnvelope, items: ChallengeItem[]): ChallengeEnvelope => ({
  ...envelope,
  challenge: { ...envelope.challenge!, items },
});

const firstItem = (envelope: ChallengeEnvelope | undefined) => envelope?.challenge?.items?.[0];

export const withFirstItemAnswer = (envelope: ChallengeEnvelope, fields: Partial<ChallengeItem>): ChallengeEnvelope =>
  withItems(envelope, [{ ...firstItem(envelope)!, ...fields }]);

/** Where a code was sent, or the question that is asked. */
export const challengeDestination = (envelope: ChallengeEnvelope | undefined): string =>
  firstItem(envelope)?.value ?? '';

const answerWith =
  (field: RecoveryField) =>
  ({ items, stepData }: StepRequest) =>
    answerChallenge(withFirstItemAnswer(stepData, { response: items[field] ?? '' }));

/** Messages often show the code in groups. */
const answerWithCode = ({ items, stepData }: StepRequest) =>
  answerChallenge(withFirstItemAnswer(stepData, { response: (items[RecoveryField.OTP] ?? '').replace(/\s/g, '') }));

export const verifyForgotPassword = ({ items }: StepRequest) => post('/v3/forgot-password/verify', items);

/** Sends what belongs to the chosen way to verify; the other way's fields may have been filled before. */
export function verifyForgotUsername({ items }: StepRequest) {
  const { verificationType, ...values } = items;
  const unused: string[] =
    verificationType === RecoveryField.AccountRadio
      ? [RecoveryField.SSN]
      : [RecoveryField.AccountNumber, RecoveryField.AccountType];
  const filled = Object.entries(values).filter(([key, value]) => value && !unused.includes(key));
  return post('/v3/forgot-username/verify', Object.fromEntries(filled));
}

export const verifyRecoveryQuestion = ({ items }: StepRequest) =>
  post('/v3/forgot-username/recovery-question/verify', items);

const enrollmentPaths = {
  [SelfEnrollmentStep.Validate]: 'verify',
  [SelfEnrollmentStep.Username]: 'login-id',
  [SelfEnrollmentStep.Password]: 'password',
};

/** Answers the whole response, as its steps need no more than its success. */
export function submitSelfEnrollmentStep({ items, state }: StepRequest) {
  const body = state === SelfEnrollmentStep.Validate ? items : { ...items, baseUrl: '/self-enrollment' };
  return axios.post(`/v3/self-enrollment/${enrollmentPaths[state as SelfEnrollmentStep]}`, body);
}

const requests: Partial<Record<StepState, (request: StepRequest) => Promise<StepData>>> = {
  [RecoveryStep.VerificationForgotPassword]: verifyForgotPassword,
  [RecoveryStep.MFAForgotPassword]: answerWithCode,
  [RecoveryStep.MFAForgotUsername]: answerWithCode,
  [RecoveryStep.SecurityQuestionForgotPassword]: answerWith(RecoveryField.Question),
  [RecoveryStep.CreatePassword]: answerWith(RecoveryField.Password),
  [RecoveryStep.VerificationForgotUsername]: verifyForgotUsername,
  [RecoveryStep.SecurityQuestionForgotUsername]: verifyRecoveryQuestion,
  [SelfEnrollmentStep.Validate]: submitSelfEnrollmentStep,
  [SelfEnrollmentStep.Username]: submitSelfEnrollmentStep,
  [SelfEnrollmentStep.Password]: submitSelfEnrollmentStep,
};

export const requestForStep = (state: StepState): ((request: StepRequest) => Promise<StepData>) =>
  requests[state] ?? (async () => ({}));

/*
 * Works out which steps a customer still owes after sign-in and keeps them as a list in the store.
 * Each bootstrapped session makes the saga derive the list anew, less the step that session
 * storage holds as postponed. Completing a step takes it out, and a rejected session empties the
 * list.
 */
import type { UnknownAction } from 'redux';
import { put, takeEvery } from 'redux-saga/effects';
import { ActionType } from '@/core/actions/ActionType';
import { getSessionStorageItem, setSessionStorageItem } from '@/core/browser/storage';
import { ProfileType } from '@/core/settings';
import type { sessionBootstrapped } from './actions';
import { hasOutOfBandDestinations } from './buildProfile';
import type { SessionData } from './types';

/** What the user still owes after sign-in, in the order in which it is asked. */
export const PostAuthStep = {
  PRIMARY_EMAIL_VERIFICATION: 'PRIMARY_EMAIL_VERIFICATION',
  SECURITY_QUESTIONS: 'SECURITY_QUESTIONS',
  TOS: 'TOS',
  OUT_OF_BAND: 'OUT_OF_BAND',
  GO_PAPERLESS: 'GO_PAPERLESS',
} as const;
export type PostAuthStep = (typeof PostAuthStep)[keyof typeof PostAuthStep];

export function derivePostAuthSteps(session: SessionData, outOfBandEnabled: boolean): PostAuthStep[] {
  const consumer = session.profiles?.find(({ profileType }) => profileType === ProfileType.Consumer);
  const isOwed = (step: string) => Boolean(session.setupSteps?.includes(step));
  const isFilled = (list?: unknown[]) => Boolean(list?.length);
  // The Record type demands a rule for each step. A consumer whose `enrolled` is false or missing
  // owes the terms, and so does anybody with a non-empty `tos`; without a consumer profile,
  // neither enrolment nor missing contacts count.
  const rules: Record<PostAuthStep, boolean> = {
    PRIMARY_EMAIL_VERIFICATION: isOwed('setup.primary-email-verification.required'),
    SECURITY_QUESTIONS: isOwed('setup.security-questions.required'),
    TOS: (consumer !== undefined && !consumer.enrolled) || isFilled(session.tos),
    OUT_OF_BAND: outOfBandEnabled && consumer !== undefined && !hasOutOfBandDestinations(consumer),
    GO_PAPERLESS:
      isFilled(session.paperlessPromptAccounts) ||
      isFilled(session.estatementPromptAccounts) ||
      isFilled(session.accountNoticePromptAccounts) ||
      Boolean(session.promptForElectronicTaxDocuments),
  };
  // The order comes from PostAuthStep, not from the server: security questions named first in
  // setupSteps still follow the e-mail verification.
  return Object.values(PostAuthStep).filter((step) => rules[step]);
}

const SET_STEPS = 'postAuth/setSteps';
const COMPLETE_STEP = 'postAuth/completeStep';

export const setPostAuthSteps = (steps: PostAuthStep[]) => ({ type: SET_STEPS, steps });
export const completePostAuthStep = (step: PostAuthStep) => ({ type: COMPLETE_STEP, step });

export function postAuthReducer(state: PostAuthStep[] = [], action: UnknownAction): PostAuthStep[] {
  switch (action.type) {
    case SET_STEPS:
      return action.steps as PostAuthStep[];
    case COMPLETE_STEP:
      // Completing a step that has already gone leaves the same steps, so a repeat does no harm.
      return state.filter((step) => step !== action.step);
    case ActionType.SESSION_REJECTED:
      return [];
    default:
      return state;
  }
}

const POSTPONED = 'postponedPostAuthStep';

/** Not asked again before the next sign-in, however often the session is read. */
export function postponePostAuthStep(step: PostAuthStep) {
  // Storage is written at once, but the step leaves the list only when the caller dispatches the
  // returned action.
  setSessionStorageItem(POSTPONED, step);
  return completePostAuthStep(step);
}

function* deriveSteps({ response, outOfBandEnabled }: ReturnType<typeof sessionBootstrapped>) {
  const postponed = getSessionStorageItem(POSTPONED);
  const steps = derivePostAuthSteps(response.data, outOfBandEnabled);
  yield put(setPostAuthSteps(steps.filter((step) => step !== postponed)));
}

export function* postAuthWorker() {
  yield takeEvery(ActionType.SESSION_BOOTSTRAPPED, deriveSteps);
}

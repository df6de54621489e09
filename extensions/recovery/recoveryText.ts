import { host } from '../host-contract';
import { RecoveryBundle, RecoveryStep, SelfEnrollmentStep, type StepState } from './steps';
import { forgotPasswordTexts } from './texts/forgotPasswordTexts';
import { forgotUsernameTexts } from './texts/forgotUsernameTexts';
import { selfEnrollmentTexts } from './texts/selfEnrollmentTexts';

/** Text keys by their place on the screens. */
interface TextNode {
  readonly [name: string]: string | TextNode;
}

/** All texts of one flow. */
export type RecoveryTexts = TextNode & { readonly pageTitle: string; readonly helpText: string };

/** Names the bundle in every key of a table. */
export function prefixTextKeys<Table extends TextNode>(bundle: RecoveryBundle, table: Table): Table {
  const entries = Object.entries(table).map(([name, entry]) => [
    name,
    typeof entry === 'string' ? `${bundle}:${entry}` : prefixTextKeys(bundle, entry),
  ]);
  return Object.fromEntries(entries) as Table;
}

const forgotPassword = prefixTextKeys(RecoveryBundle.ForgotPassword, forgotPasswordTexts);
const forgotUsername = prefixTextKeys(RecoveryBundle.ForgotUsername, forgotUsernameTexts);
const selfEnrollment = prefixTextKeys(RecoveryBundle.SelfEnrollment, selfEnrollmentTexts);

const forgotPasswordStates: readonly StepState[] = [
  RecoveryStep.ForgotPassword,
  RecoveryStep.VerificationForgotPassword,
  RecoveryStep.MFAForgotPassword,
  RecoveryStep.SecurityQuestionForgotPassword,
  RecoveryStep.CreatePassword,
];

export const isForgotPasswordState = (state: StepState): boolean => forgotPasswordStates.includes(state);

export const isSelfEnrollmentState = (state: StepState): state is SelfEnrollmentStep =>
  Object.values<string>(SelfEnrollmentStep).includes(state);

export function textsForStep(state: StepState): RecoveryTexts {
  if (isSelfEnrollmentState(state)) return selfEnrollment;
  return isForgotPasswordState(state) ? forgotPassword : forgotUsername;
}

/** The texts of the step that asks where to send the code: both flows share its screen. */
export const destinationTexts = (type: string | undefined) =>
  type === RecoveryStep.SelectMFAForgotUsername
    ? forgotUsername.SELECT_MFA_FORGOT_USERNAME
    : forgotPassword.SELECT_MFA_FORGOT_PASSWORD;

export const pageTitles = {
  forgotPassword: forgotPassword.pageTitle,
  forgotUsername: forgotUsername.pageTitle,
  selfEnrollment: selfEnrollment.pageTitle,
};

export const successTexts = {
  forgotPassword: forgotPassword.CREATE_PASSWORD.successModal,
  forgotUsername: forgotUsername.successModal,
};

export const enrollmentTexts = selfEnrollment.SelfEnrollment;

/** The key of the text at a place of a step: `recoveryKey(state, 'phone', 'validation', 'length')`. */
export function recoveryKey(state: StepState, ...path: string[]): string {
  const texts: TextNode = textsForStep(state);
  let node: string | TextNode | undefined = texts[state];
  for (const part of path) node = typeof node === 'object' ? node[part] : undefined;
  return typeof node === 'string' ? node : '';
}

type Parameters = Record<string, unknown>;

/** The text itself; parameters may follow the path. */
export function recoveryText(state: StepState, ...path: (string | Parameters)[]): string {
  const key = recoveryKey(state, ...path.filter((part) => typeof part === 'string'));
  return key && host.translate(key, path.find((part) => typeof part !== 'string'));
}

import { hasItem, type AskingEnvelope, type AuthChallenge, type ChallengeEnvelope } from './challenge';
import type { TransformerContext } from './context';
import type { NativeLoginScreen } from './screen';
import { convertMFAOTPChallenge, convertSelectMFAChallenge } from './screens/codes';
import {
  convertMFAEnrollAnotherChallenge,
  convertMFAEnrollChallenge,
  convertMFAEnrollCodeChallenge,
  convertMFAEnrollCompleteChallenge,
  convertMFAEnrollEmailChallenge,
  convertMFAEnrollSMSChallenge,
  convertMFAEnrollVoiceChallenge,
} from './screens/enrollment';
import { convertMFAOOBChallenge, convertNewMFAChallenge, convertNewMFAOOBChallenge } from './screens/outOfBand';
import {
  convertMFASecretQuestionChallenge,
  convertNewMFAPasswordQuestion,
  convertNewMFASecurityQuestionSetup,
  convertPCRChallenge,
  convertSecretQuestionChallenge,
} from './screens/secrets';
import {
  convertAuthenticatedChallenge,
  convertBioAuthUserChoice,
  convertBiometricChallenge,
  convertPasswordChallenge,
  convertUsernameChallenge,
  convertUsernamePasswordChallenge,
} from './screens/signIn';

type Convert = (envelope: AskingEnvelope, context: TransformerContext) => NativeLoginScreen;

const isNewMFAMethodSelection = (challenge: AuthChallenge) =>
  challenge.type === 'NEW_MFA' && (hasItem(challenge, 'NEW_SMS') || hasItem(challenge, 'NEW_VOICE'));
const isNewMFAOOBChallenge = (challenge: AuthChallenge) => challenge.type === 'NEW_MFA' && hasItem(challenge, 'OOB');
const isNewMFAQuestionSetup = (challenge: AuthChallenge) =>
  challenge.type === 'NEW_MFA' && hasItem(challenge, 'NEW_QUESTION');
const isNewMfaPasswordQuestion = (challenge: AuthChallenge) =>
  challenge.type === 'MFA_ENROLL_QUESTION' && hasItem(challenge, 'NEW_QUESTION');
const isMFAOOBChallenge = (challenge: AuthChallenge) => challenge.type === 'MFA' && hasItem(challenge, 'OOB');
const isMFASecretQuestionChallenge = (challenge: AuthChallenge) =>
  challenge.type === 'MFA' && hasItem(challenge, 'SECRET_QUESTION');

function conversionOf(challenge: AuthChallenge): Convert {
  // These types ask for different things, told apart by their items; the order decides when there are several.
  if (isNewMFAMethodSelection(challenge)) return convertNewMFAChallenge;
  if (isNewMFAOOBChallenge(challenge)) return convertNewMFAOOBChallenge;
  if (isNewMFAQuestionSetup(challenge)) return convertNewMFASecurityQuestionSetup;
  if (isNewMfaPasswordQuestion(challenge)) return convertNewMFAPasswordQuestion;
  if (isMFAOOBChallenge(challenge)) return convertMFAOOBChallenge;
  if (isMFASecretQuestionChallenge(challenge)) return convertMFASecretQuestionChallenge;
  switch (challenge.type) {
    case 'USER_NAME_PASSWORD':
      return convertUsernamePasswordChallenge;
    case 'SECRET_QUESTION':
      return convertSecretQuestionChallenge;
    case 'PASSWORD_CHANGE_REQUIRED':
      return convertPCRChallenge;
    case 'USER_NAME':
      return convertUsernameChallenge;
    case 'PASSWORD':
      return convertPasswordChallenge;
    case 'MFA_ENROLL':
      return convertMFAEnrollChallenge;
    case 'MFA_ENROLL_EMAIL':
      return convertMFAEnrollEmailChallenge;
    case 'MFA_ENROLL_SMS':
      return convertMFAEnrollSMSChallenge;
    case 'MFA_ENROLL_VOICE':
      return convertMFAEnrollVoiceChallenge;
    case 'MFA_ENROLL_CODE':
      return convertMFAEnrollCodeChallenge;
    case 'MFA_ENROLL_ANOTHER':
      return convertMFAEnrollAnotherChallenge;
    case 'MFA_ENROLL_COMPLETE':
      return convertMFAEnrollCompleteChallenge;
    case 'MFA':
      return convertMFAOTPChallenge;
    case 'SELECT_MFA':
      return convertSelectMFAChallenge;
    case 'BIOMETRIC_USER_CHOICE':
      return convertBioAuthUserChoice;
    default:
      throw new Error('error');
  }
}

/** Describes the native screen for a reply of the server, both as JSON text. */
export function convertChallenge(body: string, context: TransformerContext): string {
  const envelope: ChallengeEnvelope = JSON.parse(body);
  if (envelope.isAuthenticated && envelope.challenge?.type !== 'BIOMETRIC') {
    return JSON.stringify(convertAuthenticatedChallenge());
  }
  const { challenge } = envelope;
  if (!challenge) throw new Error('The reply holds no challenge.');
  const asking = { ...envelope, challenge };
  if (challenge.type === 'BIOMETRIC') return JSON.stringify(convertBiometricChallenge(asking, context));
  const screen = conversionOf(challenge)(asking, context);
  if (isMFAOOBChallenge(challenge)) context.requestSender.performOOBRequest(body);
  return JSON.stringify(screen);
}

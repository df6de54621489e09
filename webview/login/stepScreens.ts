/*
 * Finds the screen component for a type of challenge. Each type maps to a loader, and nearly all
 * loaders import their screen only when called, so that a sign-in fetches just the steps it meets.
 * Types that share a screen share a loader.
 */
import type { ComponentType } from 'react';
import type { AuthChallenge, LoginChallengeType } from '@/api/challenges';
import type { StepProps } from './ChallengeContext';
import { UsernamePassword } from './steps/UsernamePassword';

type Screen = ComponentType<StepProps>;
type Loader = () => Promise<Screen>;

const enrolDestination: Loader = async () => (await import('./steps/MFAEnrollDestination')).MFAEnrollDestination;
const enrolConfirmation: Loader = async () => (await import('./steps/MFAEnrollConfirmation')).MFAEnrollConfirmation;
/**
 * Imported with this module, so the username screen needs no further download; async only to fit
 * the Loader type.
 */
const usernamePassword: Loader = async () => UsernamePassword;

/**
 * Partial, because a type may lack a screen; loadStepScreen then takes notImplemented.
 */
const loaders: Partial<Record<LoginChallengeType, Loader>> = {
  USER_NAME: usernamePassword,
  USER_NAME_PASSWORD: usernamePassword,
  PASSWORD: async () => (await import('./steps/PasswordStep')).PasswordStep,
  PASSWORD_CHANGE_REQUIRED: async () => (await import('./steps/PasswordChangeStep')).PasswordChangeStep,
  SECRET_QUESTION: async () => (await import('./steps/SecretQuestionStep')).SecretQuestionStep,
  LOGIN_SUCCESS: async () => (await import('./steps/LoginSuccessStep')).LoginSuccessStep,
  SELECT_MFA: async () => (await import('./steps/SelectMfaStep')).SelectMfaStep,
  MFA: async () => (await import('./steps/VerifyOTP')).VerifyOTP,
  MFA_ENROLL: async () => (await import('./steps/MFAEnrollType')).MFAEnrollType,
  MFA_ENROLL_EMAIL: enrolDestination,
  MFA_ENROLL_SMS: enrolDestination,
  MFA_ENROLL_VOICE: enrolDestination,
  MFA_ENROLL_QUESTION: async () => (await import('./steps/MFAEnrollQuestion')).MFAEnrollQuestion,
  MFA_ENROLL_CODE: async () => (await import('./steps/MFAEnrollCode')).MFAEnrollCode,
  MFA_ENROLL_ANOTHER: enrolConfirmation,
  MFA_ENROLL_COMPLETE: enrolConfirmation,
};

const notImplemented: Loader = async () => (await import('./steps/NotImplementedStep')).NotImplementedStep;

/**
 * The cast only lets a type outside LoginChallengeType be looked up. PASSWORD loads PasswordStep,
 * while an unlisted type loads NotImplementedStep. The promise rejects when the import fails.
 */
export const loadStepScreen = (type: AuthChallenge['type']): Promise<Screen> =>
  (loaders[type as LoginChallengeType] ?? notImplemented)();

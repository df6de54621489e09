import type { SecurityQuestion } from '@/api/profile';
import { profileApi } from '../profileApi';

export const fetchSecurityQuestions = async (): Promise<SecurityQuestion[]> => (await profileApi.getSecurityQuestions()).data;

/** For each question that the customer has to answer, the ones to choose from. */
export const fetchSecurityQuestionChoices = async (): Promise<string[][]> =>
  (await profileApi.getSecurityQuestionChoices()).data;

export const saveSecurityQuestions = (password: string, questions: SecurityQuestion[]): Promise<unknown> =>
  profileApi.saveSecurityQuestions({ password, questions });

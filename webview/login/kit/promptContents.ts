/** Text keys of the question before a step is left. */
export interface PromptContent {
  title: string;
  text: string;
  confirmText: string;
  cancelText: string;
}

/**
 * Each prompt needs four texts under its key: 'credentials.mfa-enroll' gives
 * 'credentials.mfa-enroll.title', '.text', '.btn.yes' and '.btn.no'.
 */
const prompt = (key: string): PromptContent => ({
  title: `${key}.title`,
  text: `${key}.text`,
  confirmText: `${key}.btn.yes`,
  cancelText: `${key}.btn.no`,
});

export const enrollPrompt = prompt('credentials.mfa-enroll');
/**
 * Takes the place of a step's own prompt when its challenge has an abort action, as withNavPrompt
 * decides.
 */
export const skipEnrollPrompt = prompt('credentials.additional.mfa-enroll.cancel');
export const firstLoginPrompt = prompt('credentials.firstTimeLogin.cancel');
export const passwordChangePrompt = prompt('login.create-password.cancel-confirm');
export const securityQuestionsPrompt = prompt('credentials.mfa-question.cancel-confirm');

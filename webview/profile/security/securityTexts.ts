/*
 * Collects the texts of the security settings in one tree, by topic. Apart from a few plain keys
 * for drawer titles, the leaves are functions that translate when called, which is why modules can
 * destructure the tree while loading without translating anything yet.
 */
import { translate } from '@/core/l10n';

/**
 * Translates nothing yet: text('btn.save') gives a function, and calling that runs
 * translate('settings.security.btn.save'). Leaving out the call hands over a function instead of a
 * string.
 */
const text = (key: string) => () => translate(`settings.security.${key}`);

/**
 * Leaves with a bare string, such as updateModal.title, must hold the full key, because the prefix
 * is added only by text. They go to headings that take a key; calling them like their neighbours
 * would throw.
 */
export const securityTexts = {
  passwordLabel: text('password.current.label'),
  passwordRequired: text('password.current.required'),
  saveBtn: text('btn.save'),
  username: {
    header: text('username.header'),
    updateBtn: text('username.btn.edit'),
    currentUsernameLabel: text('username.current'),
    updateModal: {
      title: 'settings.security.username.drawer.header',
      newUsernameLabel: text('username.new.label'),
      confirmUsernameLabel: text('username.confirm.label'),
    },
    drawer: {
      formTitle: text('username.form.title'),
      currentPasswordPlaceholder: text('username.password.placeholder'),
      newUsernamePlaceholder: text('username.new.placeholder'),
      confirmUsernamePlaceholder: text('username.confirm.placeholder'),
      warning: text('username.warning'),
    },
    newRequired: text('username.new.required'),
    confirmRequired: text('username.confirm.required'),
    validateConfirm: text('username.confirm.different'),
    updateSuccessMessage: text('username.success'),
    lostAnswer: text('username.lost-answer'),
  },
  password: {
    header: text('password.header'),
    updateBtn: text('password.btn.edit'),
    drawerHeader: 'settings.security.password.drawer.header',
    formTitle: text('password.form.title'),
    currentPasswordPlaceholder: text('password.current.placeholder'),
    newPasswordPlaceholder: text('password.new.placeholder'),
    confirmPasswordPlaceholder: text('password.confirm.placeholder'),
    updateModal: {
      newPasswordLabel: text('password.new.label'),
      confirmPasswordLabel: text('password.confirm.label'),
    },
    warning: text('password.warning'),
    newRequired: text('password.new.required'),
    confirmRequired: text('password.confirm.required'),
    validateConfirm: text('password.confirm.different'),
    updateSuccessMessage: text('password.success'),
    lostAnswer: text('password.lost-answer'),
  },
  questions: {
    header: text('questions.header'),
    updateBtn: text('questions.btn.edit'),
    drawer: {
      title: 'settings.security.questions.drawer.header',
      showAnswerLabel: text('questions.show-answers'),
      // Written out because text passes no parameters on. slot counts from 1: the field with index
      // 0 passes 1.
      questionLabel: (slot: number) => translate('settings.security.questions.question.label', { slot }),
      questionPlaceholder: text('questions.question.placeholder'),
      // Takes the same slot as the question, so that both labels of a pair carry the same number.
      answerLabel: (slot: number) => translate('settings.security.questions.answer.label', { slot }),
      answerPlaceholder: text('questions.answer.placeholder'),
      updateSuccessMessage: text('questions.success'),
    },
    lostAnswer: text('questions.lost-answer'),
    validation: {
      questionRequired: text('questions.question.required'),
      answerRequired: text('questions.answer.required'),
    },
  },
  resetMfa: {
    btn: text('mfa.reset.btn'),
    title: text('mfa.reset.title'),
    text: text('mfa.reset.text'),
    confirmBtn: text('mfa.reset.btn.confirm'),
    cancelBtn: text('mfa.reset.btn.cancel'),
    success: text('mfa.reset.success'),
  },
};

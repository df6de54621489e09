/*
 * Gathers the interface texts of the shell, validation, search, redirects and profile switching
 * into tables of accessors. Each accessor calls `translate` when it is called, so a table can be
 * built before any texts have arrived and still gives the current text later. The literal keys
 * here hold no colon, so they are looked up in the base bundle `ui`. A key without a text comes
 * back as the key itself, unless the caller passes a `defaultValue`.
 */
import { translate } from './translate';
import type { TextOptions } from './translator';

/** An accessor rather than a text, since texts arrive after this module. */
const text = (key: string) => (parameters?: TextOptions) => translate(key, parameters);

/**
 * The last three entries are bare keys, not accessors: whoever uses them has to translate them,
 * and calling them like their neighbours would throw.
 */
export const commonTexts = {
  scrollToTop: text('common.scroll-to-top'),
  contentLoading: text('common.content-loading'),
  pageNotFoundTitle: text('common.page-not-found.title'),
  pageNotFoundText: text('common.page-not-found.text'),
  back: text('common.back'),
  close: text('common.close'),
  navPromptTitle: text('common.nav-prompt.title'),
  navPromptText: text('common.nav-prompt.text'),
  navPromptContinue: text('common.nav-prompt.btn.continue'),
  navPromptDiscard: text('common.nav-prompt.btn.discard'),
  navPromptCancel: text('common.nav-prompt.btn.cancel'),
  errorBoundaryTitle: 'common.errorBoundary.title',
  errorBoundaryDescription: 'common.errorBoundary.description',
  partnerSuccessKey: 'common.vozidadi.success.text',
};

/**
 * `menuKey` and `openNavigation` share the key "header.menu"; the first hands over the key, the
 * second its text.
 */
export const headerTexts = {
  logoTitle: text('header.logo.title'),
  menuKey: 'header.menu',
  openNavigation: text('header.menu'),
  // The time is filled in as the caller wrote it; nothing formats it here.
  lastLogin: (lastLoginTime: string) => translate('header.last.login', { lastLoginTime }),
  logout: text('header.logout'),
  welcomeBack: text('accounts.welcome-back'),
  skipToContent: text('header.skip-to-content'),
  profileLabel: text('header.profile.label'),
  userMenuLabel: text('header.user-menu.label'),
  // The item becomes part of the key: "settings" reads "header.user-menu.settings.label". An item
  // without a text therefore shows that whole key.
  userMenuItemLabel: (item: string) => translate(`header.user-menu.${item}.label`),
  userMenuItemDescription: (item: string) => translate(`header.user-menu.${item}.description`),
  alerts: text('nav.alerts'),
  messagesTitle: text('header.messages.title'),
  messagesLabel: text('header.messages.label'),
  // Only a parameter named `count` selects a plural form. `messageCount` just fills its
  // placeholder, so one text has to serve for 1 as well as for 5.
  messagesDescription: (messageCount: number) => translate('header.messages.descriptive', { messageCount }),
  alertsTitle: text('header.alerts.title'),
  alertsLabel: text('header.alerts.label'),
  alertsDescription: (alertCount: number) => translate('header.alerts.aria-label', { alertCount }),
  // The key comes from the caller and may name another loaded bundle, as in "ui-alerts:title".
  // Without a badge count its placeholder is filled with nothing.
  navigationItem: (key: string, badgeCount?: number) => translate(key, { badgeCount }),
};

export const sessionTimeoutTexts = {
  expiredTitle: text('session-validation.expired.title'),
  expiredText: text('session-validation.expired.text'),
  warningTitle: text('session-validation.warning.title'),
  // Strings are accepted too, so a caller can pass padded seconds such as "05" and have them shown
  // that way.
  warningBody: (minutes: number | string, seconds: number | string) =>
    translate('session-validation.warning.body', { minutes, seconds }),
  warningCancel: text('session-validation.warning.cancel-button'),
};

/**
 * Turns two positional numbers into the names that the texts use: `usernameRange(8, 20)` fills
 * "{{minLength}}" with 8 and "{{maxLength}}" with 20. Swapped arguments would go unnoticed, as
 * both are numbers.
 */
const range = (key: string) => (minLength: number, maxLength: number) => translate(key, { minLength, maxLength });

/**
 * The limits in the range texts come from the caller, so they have to be the same numbers that the
 * check itself uses.
 */
export const validationTexts = {
  digits: text('pattern.digits'),
  textField: text('pattern.text-field'),
  textFieldAllowSlash: text('pattern.text-field.allow-slash'),
  securityQuestionAnswer: text('pattern.security-question-answer'),
  securityQuestionAnswerRange: range('pattern.security-question-answer.range'),
  date: text('pattern.date'),
  user: text('pattern.user'),
  usernameRange: range('username.validate.range'),
  passwordPattern: text('password.validate.pattern'),
  passwordRange: range('password.validate.range'),
  // Unlike its neighbours this gives a whole set of finished strings in one call. They do not
  // follow later changes of the texts, so call it again instead of keeping the result.
  address: () => ({
    line1Required: translate('pattern.address.line1.required'),
    cityRequired: translate('pattern.address.city.required'),
    stateRequired: translate('pattern.address.state.required'),
    postalCodeRequired: translate('pattern.address.postalCode.required'),
    postalCodeRange: translate('pattern.address.postalCode.range'),
  }),
};

/** A search tag is drawn from its key, and read out from the key's description. */
const tag = (key: string) => ({ key, description: text(`${key}.description`) });

/**
 * `resultsCount` takes its number as `count`: in English `{ count: 1 }` tries
 * "search.results.count_one" first and falls back to "search.results.count". In `tags` the `key`
 * is a plain string, while `description` still has to be called.
 */
export const searchTexts = {
  search: text('search.btn-search'),
  cancel: text('search.btn-cancel'),
  advanced: text('search.btn-advanced'),
  advancedShow: text('search.btn-advanced-show'),
  advancedHide: text('search.btn-advanced-hide'),
  calendarShow: text('search.btn-calendar-show'),
  calendarHide: text('search.btn-calendar-hide'),
  datesTitle: text('search.dates.title'),
  startDateInput: text('search.dates.input.start-date'),
  endDateInput: text('search.dates.input.end-date'),
  clearDates: text('search.dates.btn-clear'),
  removeTerm: text('search.term.remove'),
  string: text('search.string'),
  number: text('search.number'),
  term: text('search.term'),
  resultsCount: text('search.results.count'),
  tags: {
    startDate: tag('search.start-date'),
    endDate: tag('search.end-date'),
    exactDate: tag('search.exact-date'),
    dateRange: tag('search.date-range'),
    checkExact: tag('search.check-exact'),
    checkRange: tag('search.check-range'),
    amountExact: tag('search.amount-exact'),
    amountRange: tag('search.amount-range'),
    transactionType: tag('search.transaction-type'),
  },
  statusPosted: text('search.status.posted'),
  statusPending: text('search.status.pending'),
  typeCredit: text('search.type.credit'),
  typeDebit: text('search.type.debit'),
  sortDateAsc: text('sort.date.asc'),
  sortDateDesc: text('sort.date.desc'),
  sortAmountAsc: text('sort.amount.asc'),
  sortAmountDesc: text('sort.amount.desc'),
  sortType: text('sort.type'),
  sortDescriptionAsc: text('sort.description.asc'),
  sortDescriptionDesc: text('sort.description.desc'),
};

export const redirectTexts = {
  title: text('general.redirect.title'),
  text: text('general.redirect.text'),
  errorTitle: text('general.redirect.popup-error.title'),
  // `externalLink` does two jobs: its presence adds the sentence about the link, and its value is
  // open to both texts as a placeholder. When it is absent or empty, the error stands alone.
  errorText: (parameters?: TextOptions & { externalLink?: string }) => {
    const error = translate('general.redirect.popup-error.text', parameters);
    return parameters?.externalLink ? `${error} ${translate('general.redirect.link.text', parameters)}` : error;
  },
  close: text('general.redirect.close'),
  confirm: text('general.redirect.confirm'),
};

export const profileSwitchTexts = {
  menuButton: text('toggle.profile.btn.menu'),
  cancel: text('toggle.profile.change.confirmation.btn.cancel'),
  confirm: text('toggle.profile.change.confirmation.btn.confirm'),
  confirmationText: text('toggle.profile.change.confirmation.text'),
  confirmationTitle: text('toggle.profile.change.confirmation.title'),
  error: text('toggle.profile.change.error.text'),
};

export const systemAlertTexts = { close: text('system-alert.close') };

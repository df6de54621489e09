/*
 * Holds the texts of the document pages as functions that translate only when called. Small
 * factories build the keys from the route type, so that statements, notices and tax documents
 * share one shape, and `documentsL10n` adds what only some of them need. Components can therefore
 * pick a branch by type and call the same names on it. A new type needs its keys in the
 * translations under the same pattern.
 */
import { translate } from '@/core/l10n';
import type { EdocRouteType } from './documentTypes';

/** The text of the key; a function, since texts may arrive after this module. */
const text = (key: string) => () => translate(key);

/** With the day of the document. */
const dated = (key: string) => (date: string) => translate(key, { date });

/**
 * Page titles and tab labels, which are the same whichever type is selected.
 */
export const documentsPageL10n = {
  title: text('documents.title'),
  mobileTitle: text('documents.title.mobile'),
  estatements: text('documents.tab.estatements'),
  notices: text('documents.tab.notices'),
  taxDocuments: text('documents.tab.tax'),
};

/**
 * The type becomes part of most keys: for `tax`, `title` reads `documents.tax.enrollment.title`.
 * The labels for the accounts, the cancel button and the error text have one key for all types, so
 * changing such a translation changes it in every enrolment.
 */
const enrollmentTexts = (type: EdocRouteType) => ({
  title: text(`documents.${type}.enrollment.title`),
  sectionTitle: text(`documents.${type}.enrollment.section.title`),
  sectionText: text(`documents.${type}.enrollment.section.text`),
  emailLabel: text(`documents.${type}.enrollment.email`),
  accountsLabel: text('documents.enrollment.accounts'),
  selectAllAccounts: text('documents.enrollment.accounts.all'),
  cancelBtn: text('documents.btn.cancel'),
  saveBtn: text(`documents.${type}.enrollment.btn.save`),
  successTitle: text(`documents.${type}.enrollment.success.title`),
  successText: text(`documents.${type}.enrollment.success.text`),
  errorTitle: text(`documents.${type}.enrollment.error.title`),
  errorText: text('documents.enrollment.error.text'),
});

/**
 * Going paperless is only a way to enrol. Its documents are statements, so it has no texts for
 * viewing or managing.
 */
type ViewedType = Exclude<EdocRouteType, 'go-paperless'>;

/**
 * The three places with an `enrollLink` share the key `documents.<type>.view.enroll`, so they
 * can't be worded differently without a key of their own. The labels made with `dated` need the
 * document's date when called, unlike their neighbours, which take no argument.
 */
const typeTexts = (type: ViewedType) => ({
  enrollment: enrollmentTexts(type),
  view: {
    pageTitle: text(`documents.${type}.view.title`),
    noneText: text(`documents.${type}.view.none`),
    timePeriodText: text(`documents.${type}.view.period`),
    notEnrolled: {
      account: {
        text: text(`documents.${type}.view.not-enrolled.account`),
        enrollLink: text(`documents.${type}.view.enroll`),
      },
      feature: {
        text: text(`documents.${type}.view.not-enrolled`),
        enrollLink: text(`documents.${type}.view.enroll`),
      },
    },
    downloadBtn: text('documents.view.btn.download'),
    viewBtn: text('documents.view.btn.open'),
    cardLabel: dated(`documents.${type}.view.card`),
    downloadBtnLabel: dated(`documents.${type}.view.download`),
    viewBtnLabel: dated(`documents.${type}.view.open`),
  },
  manage: {
    deliveryText: text(`documents.${type}.manage.delivery`),
    enrollLink: text(`documents.${type}.view.enroll`),
    unenrollWarning: text(`documents.${type}.manage.paper-warning`),
    cancelBtn: text('documents.btn.undo'),
    saveBtn: text('documents.btn.save'),
    prompt: { title: text('documents.manage.prompt.title'), text: text('documents.manage.prompt.text') },
    notification: {
      success: {
        title: text('documents.manage.success.title'),
        message: text(`documents.${type}.manage.success.text`),
      },
      error: { title: text('documents.manage.error.title'), message: text('documents.manage.error.text') },
    },
    viewDisclosures: text('documents.manage.disclosures'),
  },
});

/**
 * Kept in a constant because the table below spreads it twice: once whole, and once for its
 * `manage` branch.
 */
const statements = typeTexts('estatements');
/**
 * Spread at three levels below, for the same reason.
 */
const tax = typeTexts('tax');

/**
 * The outer keys for types equal the route segments, so a segment can serve as the index. Spreads
 * are shallow: where a nested branch is extended, its old content has to be spread again, or the
 * new object would replace it. Without `...tax.enrollment`, for example, the tax enrolment would
 * keep only its check label and validation text.
 */
export const documentsL10n = {
  'estatements': {
    ...statements,
    manage: {
      ...statements.manage,
      disclosure: {
        title: text('documents.manage.disclosure.title'),
        continueBtn: text('documents.manage.disclosure.btn.continue'),
        cancelBtn: text('documents.btn.cancel'),
      },
    },
  },
  'notices': typeTexts('notices'),
  'tax': {
    ...tax,
    enrollment: {
      ...tax.enrollment,
      checkLabel: text('documents.tax.enrollment.check'),
      validation: { selectEnroll: text('documents.tax.enrollment.check.required') },
    },
    manage: { ...tax.manage, deliveryMethod: text('documents.tax.manage.method') },
  },
  'go-paperless': { enrollment: enrollmentTexts('go-paperless') },
  'enrollment': {
    code: {
      formText: text('documents.enrollment.code'),
      getCodeBtn: text('documents.enrollment.code.btn.open'),
      getCodeBtnLabel: text('documents.enrollment.code.btn.open.aria-label'),
      enterCodeText: text('documents.enrollment.code.field'),
      cancelBtn: text('documents.btn.cancel'),
      nextBtn: text('documents.enrollment.code.btn.next'),
      errorText: text('documents.enrollment.code.error'),
    },
    noAccounts: text('documents.enrollment.no-accounts'),
    validation: { accountRequired: text('documents.enrollment.accounts.required') },
    enrollNoticesButton: text('documents.enrollment.btn.notices'),
  },
  'view': {
    manageDocumentsBtn: text('documents.btn.manage'),
    undated: text('documents.view.undated'),
    // The number of statements goes to the translation under the name `count`, which the key's
    // placeholder has to use.
    statementsPerYear: (year: number | string, numberOfStatements: number) =>
      translate('documents.view.year', { year, count: numberOfStatements }),
  },
  'manage': {
    pageTitle: text('documents.manage.title'),
    viewDocumentsBtn: text('documents.btn.view'),
    deliveryType: {
      electronic: text('documents.delivery.electronic'),
      paper: text('documents.delivery.paper'),
      both: text('documents.delivery.both'),
    },
    /** Where a customer can see whether a lost change has arrived. */
    place: text('documents.manage.place'),
    refusedAccounts: text('documents.manage.refused'),
    termsFailed: text('documents.manage.terms-failed'),
  },
  'unavailable': {
    title: text('documents.unavailable.title'),
    text: text('documents.unavailable.text'),
  },
  'faqsBtn': text('documents.btn.faqs'),
};

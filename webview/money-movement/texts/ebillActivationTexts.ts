/*
 * Words the steps by which a payee's e-bills are turned on, from account information through
 * location to agreements, and also enrolment and the stopping of paper bills. Texts that name the
 * payee or a field are functions which fill a value into one fixed key, and the rest come from
 * tables. The step objects stand apart from the shared one, though their keys begin with those of
 * its stepper.
 */
import { translate, translateTextTable } from '@/core/l10n';

/**
 * The three stepper keys are texts themselves and also the beginnings of longer keys:
 * "ebills.activation.steps.account-info" names the step, and the same with ".title" heads its
 * content. Renaming one means renaming the keys of that step below as well.
 */
export const ebillActivationL10n = {
  ...translateTextTable({
    pageHeader: 'ebills.section.payee',
    adapterNotFound: 'ebills.adapter.not-found',
    fetchErrorTitle: 'ebills.add.error.fetch',
    saveErrorTitle: 'ebills.add.error.save',
    nextBtn: 'ebills.btn.next',
    backBtn: 'ebills.btn.back',
    saveBtn: 'ebills.btn.submit',
    closeBtn: 'ebills.btn.close',
    frameTitle: 'ebills.activation.frame.title',
    /** The biller's page has not agreed to what was entered there. */
    incomplete: 'ebills.activation.frame.incomplete',
    stepper: {
      accountInfo: 'ebills.activation.steps.account-info',
      locationDetails: 'ebills.activation.steps.location-details',
      agreements: 'ebills.activation.steps.agreements',
    },
  }),
  title: (name: string) => translate('ebills.activation.title', { name }),
  success: (name: string) => translate('ebills.activation.success', { name }),
};

/**
 * Spreading the table beside a function lets a caller read title as a plain value and call text
 * with the name.
 */
export const ebillAccountInfoStepL10n = {
  ...translateTextTable({ title: 'ebills.activation.steps.account-info.title' }),
  text: (name: string) => translate('ebills.activation.steps.account-info.text', { name }),
};

/**
 * Within address, the inner address is a text of its own, and its key is also the beginning of the
 * keys for the lines, city, state and postal code.
 */
export const ebillLocationStepL10n = {
  ...translateTextTable({
    title: 'ebills.activation.steps.location-details.title',
    address: {
      address: 'ebills.activation.steps.location-details.address',
      line1: 'ebills.activation.steps.location-details.address.line1',
      line2: 'ebills.activation.steps.location-details.address.line2',
      city: 'ebills.activation.steps.location-details.address.city',
      state: 'ebills.activation.steps.location-details.address.state',
      postalCode: 'ebills.activation.steps.location-details.address.postal-code',
    },
  }),
  text: (name: string) => translate('ebills.activation.steps.location-details.text', { name }),
};

/**
 * Reminders and terms are kept as two objects because both have a title and a text, which would
 * overwrite each other in a flat one.
 */
export const ebillAgreementsStepL10n = {
  reminders: {
    ...translateTextTable({ title: 'ebills.activation.steps.agreements.reminders.title' }),
    // Both values are strings, so the compiler does not notice when name and email are swapped.
    text: (name: string, email: string) =>
      translate('ebills.activation.steps.agreements.reminders.text', { name, email }),
    accept: (name: string) => translate('ebills.activation.steps.agreements.reminders.accept', { name }),
  },
  terms: {
    ...translateTextTable({
      title: 'ebills.activation.steps.agreements.terms.title',
      linkText: 'ebills.activation.steps.agreements.terms.link-text',
      validate: 'ebills.activation.steps.agreements.terms.validate',
      suppressionOptionsLabel: 'ebills.activation.steps.agreements.terms.suppression-options-label',
    }),
    text: (name: string) => translate('ebills.activation.steps.agreements.terms.text', { name }),
  },
};

/**
 * The last parts of these keys are in camel case, unlike the dashed ones of the steps above, and
 * have to be kept exactly so.
 */
export const ebillEnrollL10n = {
  ...translateTextTable({
    submitButton: 'ebills.enroll.submit',
    confirmPassword: 'ebills.enroll.field.label.confirmPassword',
    customerAgreement: 'ebills.enroll.field.label.customerAgreement',
  }),
  validation: {
    ...translateTextTable({
      passwordMatch: 'ebills.enroll.validation.passwordMatch',
      phoneNumber: 'ebills.enroll.validation.phoneNumber',
      zipCode: 'ebills.enroll.validation.zipCode',
      email: 'ebills.enroll.validation.email',
    }),
    // The label is filled into the sentence and does not choose the key, so it has to be the
    // wording that the customer sees, not the name of a field.
    required: (label: string) => translate('ebills.enroll.validation.required', { label }),
    firstDigitsLength: (label: string) => translate('ebills.enroll.validation.firstDigitsLength', { label }),
    lastDigitsLength: (label: string) => translate('ebills.enroll.validation.lastDigitsLength', { label }),
    // A box to tick has its own sentence, apart from the one for a required field.
    checkBoxSelection: (label: string) => translate('ebills.enroll.validation.checkBoxSelection', { label }),
  },
};

export const ebillPaperSuppressionL10n = translateTextTable({
  title: 'ebills.paper.title',
  header: 'ebills.paper.header',
  fetchError: 'ebills.paper.error.fetch',
  saveError: 'ebills.paper.error.save',
  save: 'ebills.paper.btn.save',
  saveSuccess: 'ebills.paper.success',
  iframeTitle: 'ebills.paper.suppression.iframe.title',
});

/*
 * Gathers the translation keys of the user wizard and its steps in one table for each screen.
 * Where a text is fixed, the entry is the whole key; where it depends on the user or the step, the
 * entry is a function that picks the key's ending or passes values along with it. Components
 * therefore hand over plain facts, such as whether a user is new, and leave the choice of wording
 * to this place. Several keys are put together from parts, so a search for the full key in the
 * code doesn't find them, and an ending renamed here must be renamed in the translations too.
 */
import { translate, translateTextTable } from '@/core/l10n';
import type { UserWizardStepId } from './wizardState';

/**
 * The frame around the steps: its title, the stepper, the button that leads on, and what is said
 * after saving, on an error and on leaving.
 */
export const userWizardL10n = translateTextTable({
  // The flags are tried in the order copy, new, pending, so the first that holds wins. A copy is
  // also a new user but is titled as a copy, and a new user who is pending is still titled as an
  // addition. Only a user who is neither copied nor new is told apart by isPending, as change or
  // edit.
  title: (isNew: boolean, isPending: boolean, copyFromUserId?: string) => {
    const kind = copyFromUserId ? 'copy' : isNew ? 'add' : isPending ? 'change' : 'edit';
    return `user-management.userWizard.title.${kind}`;
  },
  // The step's id becomes the end of the key as it stands, hyphens included: 'banking-services'
  // asks for stepLabel.banking-services. A new step needs its own entry in the translations.
  stepLabel: (step: UserWizardStepId) => translate(`user-management.userWizard.stepLabel.${step}`),
  // Unlike in stepLabel, the step is a value for the text here and not a part of the key, which is
  // why any string is accepted. The position and the count are passed on unchanged, so the caller
  // decides where counting starts.
  stepperLabel: (step: string, position: number, count: number) =>
    translate('user-management.userWizard.stepperLabel', { step, position, count }),
  // Whether a step is the last depends on the current list of steps, which the entitlement choice
  // can lengthen or shorten. The flag has to be worked out anew after such a choice.
  stepActionBtnLabel: (isLast: boolean) => translate(`user-management.userWizard.stepActionBtnLabel.${isLast ? 'last' : 'next'}`),
  // Pending comes first here, other than in the title: a new user who still waits gets the pending
  // message, not the one for an added user. For isNew and isPending both true, the title ends in
  // add and this key in pending.
  successMessage: (isNew: boolean, isPending: boolean) =>
    translate(`user-management.userWizard.successMessage.${isPending ? 'pending' : isNew ? 'added' : 'saved'}`),
  errorTitle: 'user-management.userWizard.errorTitle',
  errorDescription: 'user-management.userWizard.errorDescripton',
  place: 'user-management.userWizard.place',
  leave: { title: 'user-management.userWizard.leave.title', text: 'user-management.userWizard.leave.text' },
});

/**
 * The nesting follows the dotted path of the keys, so labels.line1 under addressInformation stands
 * for the key that ends in addressInformation.labels.line1. Moving an entry to another group means
 * moving its key as well. The messages for missing or wrong input stand beside the labels of the
 * group they belong to.
 */
export const userInformationL10n = translateTextTable({
  personalInformation: {
    title: 'user-management.userInformation.personalInformation.title',
    firstNameLabel: 'user-management.userInformation.personalInformation.firstNameLabel',
    firstNamePlaceholder: 'user-management.userInformation.personalInformation.firstNamePlaceholder',
    middleNameLabel: 'user-management.userInformation.personalInformation.middleNameLabel',
    middleNamePlaceholder: 'user-management.userInformation.personalInformation.middleNamePlaceholder',
    lastNameLabel: 'user-management.userInformation.personalInformation.lastNameLabel',
    lastNamePlaceholder: 'user-management.userInformation.personalInformation.lastNamePlaceholder',
    usernameLabel: 'user-management.userInformation.personalInformation.usernameLabel',
    usernamePlaceholder: 'user-management.userInformation.personalInformation.usernamePlaceholder',
    passwordLabel: 'user-management.userInformation.personalInformation.passwordLabel',
    passwordPlaceholder: 'user-management.userInformation.personalInformation.passwordPlaceholder',
    confirmPasswordLabel: 'user-management.userInformation.personalInformation.confirmPasswordLabel',
    confirmPasswordPlaceholder: 'user-management.userInformation.personalInformation.confirmPasswordPlaceholder',
    passwordDescription: 'user-management.userInformation.personalInformation.passwordDescription',
    phoneticPasswordDescription: 'user-management.userInformation.personalInformation.phoneticPasswordDescription',
    keepPassword: 'user-management.userInformation.personalInformation.keepPassword',
    firstNameRequired: 'user-management.userInformation.personalInformation.firstNameRequired',
    lastNameRequired: 'user-management.userInformation.personalInformation.lastNameRequired',
    usernameRequired: 'user-management.userInformation.personalInformation.usernameRequired',
    usernameExists: 'user-management.userInformation.personalInformation.usernameExists',
    passwordRequired: 'user-management.userInformation.personalInformation.passwordRequired',
    confirmPasswordRequired: 'user-management.userInformation.personalInformation.confirmPasswordRequired',
    confirmPasswordMatch: 'user-management.userInformation.personalInformation.confirmPasswordMatch',
  },
  addressInformation: {
    title: 'user-management.userInformation.addressInformation.title',
    addressRequiredCheckLabel: 'user-management.userInformation.addressInformation.addressRequiredCheckLabel',
    labels: {
      line1: 'user-management.userInformation.addressInformation.labels.line1',
      line2: 'user-management.userInformation.addressInformation.labels.line2',
      line3: 'user-management.userInformation.addressInformation.labels.line3',
      line4: 'user-management.userInformation.addressInformation.labels.line4',
      city: 'user-management.userInformation.addressInformation.labels.city',
      state: 'user-management.userInformation.addressInformation.labels.state',
      postalCode: 'user-management.userInformation.addressInformation.labels.postalCode',
    },
    placeholders: {
      line1: 'user-management.userInformation.addressInformation.placeholders.line1',
      line2: 'user-management.userInformation.addressInformation.placeholders.line2',
      line3: 'user-management.userInformation.addressInformation.placeholders.line3',
      line4: 'user-management.userInformation.addressInformation.placeholders.line4',
      city: 'user-management.userInformation.addressInformation.placeholders.city',
      state: 'user-management.userInformation.addressInformation.placeholders.state',
    },
    region: 'user-management.userInformation.addressInformation.region',
    foreignPostalCode: 'user-management.userInformation.addressInformation.foreignPostalCode',
  },
  contactInformation: {
    title: 'user-management.userInformation.contactInformation.title',
    emailLabel: 'user-management.userInformation.contactInformation.emailLabel',
    emailPlaceholder: 'user-management.userInformation.contactInformation.emailPlaceholder',
    workPhoneLabel: 'user-management.userInformation.contactInformation.workPhoneLabel',
    workPhonePlaceholder: 'user-management.userInformation.contactInformation.workPhonePlaceholder',
    homePhoneLabel: 'user-management.userInformation.contactInformation.homePhoneLabel',
    homePhonePlaceholder: 'user-management.userInformation.contactInformation.homePhonePlaceholder',
    mobilePhoneLabel: 'user-management.userInformation.contactInformation.mobilePhoneLabel',
    mobilePhonePlaceholder: 'user-management.userInformation.contactInformation.mobilePhonePlaceholder',
    invalidEmail: 'user-management.userInformation.contactInformation.invalidEmail',
    emailRequired: 'user-management.userInformation.contactInformation.emailRequired',
    phoneRange: 'user-management.userInformation.contactInformation.phoneRange',
    workPhoneRequired: 'user-management.userInformation.contactInformation.workPhoneRequired',
  },
});

/**
 * Texts for the choice between all rights and chosen ones. The two options share their functions,
 * so each is described by the same flag.
 */
export const entitlementL10n = translateTextTable({
  fieldLabel: 'user-management.entitlement.fieldLabel',
  // Only whether an id is given matters, not which one: it tells a copied user from any other.
  description: (copyFromUserId?: string) => translate(`user-management.entitlement.description.${copyFromUserId ? 'copy' : 'user'}`),
  // True stands for chosen rights and false for all of them, the reverse of fullyEntitled on the
  // user. A caller that passes fullyEntitled directly would swap the two labels.
  optionLabel: (isCustom: boolean) => translate(`user-management.entitlement.optionLabel.${isCustom ? 'custom' : 'full'}`),
  // Takes the flag in the same sense as optionLabel, so that a label and its description stay
  // together.
  optionDescription: (isCustom: boolean) => translate(`user-management.entitlement.optionDescription.${isCustom ? 'custom' : 'full'}`),
});

/**
 * Covers the choice of access for an account as well as the limits that can be set for it, with
 * the messages for amounts under validation.
 */
export const accountAccessL10n = translateTextTable({
  description: 'user-management.accountAccess.description',
  // The name goes into the text as a value, so one key serves every account or group.
  accessSelectLabel: (name: string) => translate('user-management.accountAccess.accessSelectLabel', { name }),
  // Here the argument selects the key instead. An empty state is a real choice and means no
  // access: it asks for the ending none, as a key that ends in a dot would name nothing.
  accessSelectOptionLabel: (state: string) => translate(`user-management.accountAccess.accessSelectOptionLabel.${state || 'none'}`),
  toggleBtnLabel: (name: string) => translate('user-management.accountAccess.toggleBtnLabel', { name }),
  noCustomAccessLimits: 'user-management.accountAccess.noCustomAccessLimits',
  capabilitiesSection: {
    title: 'user-management.accountAccess.capabilitiesSection.title',
    description: 'user-management.accountAccess.capabilitiesSection.description',
  },
  statementsAndTransactionsLabel: 'user-management.accountAccess.statementsAndTransactionsLabel',
  statementsAndTransactionsHelpText: 'user-management.accountAccess.statementsAndTransactionsHelpText',
  mmSection: {
    title: 'user-management.accountAccess.mmSection.title',
    description: 'user-management.accountAccess.mmSection.description',
  },
  customAccessLimitInfo: 'user-management.accountAccess.customAccessLimitInfo',
  accumulatedLimitHelpText: 'user-management.accountAccess.accumulatedLimitHelpText',
  amountLimitHelpText: 'user-management.accountAccess.amountLimitHelpText',
  amountAboveTotalHelpText: 'user-management.accountAccess.amountAboveTotalHelpText',
  customAccessCancelBtn: 'user-management.accountAccess.customAccessCancelBtn',
  customAccessApplyBtn: 'user-management.accountAccess.customAccessApplyBtn',
  validation: {
    periodAmountRequired: 'user-management.accountAccess.validation.periodAmountRequired',
    amountRequired: 'user-management.accountAccess.validation.amountRequired',
    amountRange: 'user-management.accountAccess.validation.amountRange',
  },
});

/**
 * Both entries are fixed keys. One that needed a value would become a function, as in
 * accountAccessL10n.
 */
export const bankingServicesL10n = translateTextTable({
  description: 'user-management.bankingServices.description',
  info: 'user-management.bankingServices.info',
});

/**
 * These keys use the spelling userApprovals, while the step's id is 'user-approvals'. The id
 * therefore can't be used to build them.
 */
export const userApprovalsL10n = translateTextTable({
  description: 'user-management.userApprovals.description',
  userAdminLabel: 'user-management.userApprovals.userAdminLabel',
  userCanApproveLabel: 'user-management.userApprovals.userCanApproveLabel',
});

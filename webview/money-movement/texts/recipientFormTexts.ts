/*
 * Gathers the words for adding a recipient, with two small tables beside it for a bank address and
 * for the drawer of a secondary account. Fixed texts are plain message keys handed to
 * `translateTextTable`; texts that depend on a type, method, step or reason are functions that
 * build the key when called. Those functions use `dashed` or `withSubStep` so that codes such as
 * "BILL_PAY" fit the spelling of the keys. Some names share one key, as `zip` and `postalCode` of
 * the form's address do, so rewording that message changes both.
 */
import { translate, translateTextTable } from '@/core/l10n';
import { withSubStep } from './recipientKindTexts';
import { dashed } from './recipientNames';

/**
 * The nesting follows the parts of the screen, but the keys do not follow the nesting:
 * `manualEntryModal.text` and `forms.manualEntryRequired` both lead to
 * 'recipient.multifactor.manual-entry-required'. Look for a key throughout the table before
 * changing its message.
 */
export const addRecipientL10n = translateTextTable({
  title: 'recipient.add.title',
  subtitle: 'recipient.add.subtitle',
  nextBtn: 'recipient.add.btn.next',
  addSecondaryAccountBtn: 'recipient.add.secondary-account.btn.add',
  removeSecondaryAccountBtn: 'recipient.add.secondary-account.btn.remove',
  secondaryAccountTitle: 'recipient.add.secondary-account.title',
  duplicateRecipientError: 'recipient.add.error.duplicated',
  // The general text 'recipient.add.success' is translated first and goes along as the second
  // argument of the specific one. True gives 'recipient.add.success.payee', false gives
  // 'recipient.add.success.transfer-account'.
  success: (isPayee: boolean) =>
    translate(`recipient.add.success.${isPayee ? 'payee' : 'transfer-account'}`, translate('recipient.add.success')),
  accountNotKept: 'recipient.add.account-not-kept',
  mxIavSuccess: 'recipient.add.mx.success',
  backToACHRedirectMessage: 'add-recipient.transfer-account.account.backToACH.mxErrorMessage',
  typeSelect: {
    label: 'recipient.add.type-select.label',
    placeholder: 'recipient.add.type-select.placeholder',
  },
  paymentMethodSelect: {
    label: 'recipient.add.payment-method-select.label',
    placeholder: 'recipient.add.payment-method-select.placeholder',
  },
  transferMethodSelect: {
    label: 'recipient.add.transfer-method-select.label',
    placeholder: 'recipient.add.transfer-method-select.placeholder',
  },
  split: {
    label: 'recipient.add.secondary-account.split.label',
    amountOption: 'recipient.add.secondary-account.split.amount.option',
    amountLabel: 'recipient.add.secondary-account.split.amount.label',
    percentOption: 'recipient.add.secondary-account.split.percent.option',
    percentLabel: 'recipient.add.secondary-account.split.percent.label',
  },
  options: {
    account: 'recipient.add.account.btn',
    company: 'recipient.add.company.btn',
    person: 'recipient.add.person.btn',
  },
  manualEntryModal: {
    text: 'recipient.multifactor.manual-entry-required',
    confirmButtonText: 'recipient.multifactor.manual-entry-required.confirm',
    cancelButtonText: 'recipient.multifactor.manual-entry-required.cancel',
  },
  person: {
    title: 'recipient.wizard.person.title',
    description: 'recipient.wizard.person.description',
  },
  validate: {
    type: 'recipient.validate.type.required',
    transferMethod: 'recipient.validate.transfer-method.required',
    paymentMethod: 'recipient.validate.payment-method.required',
  },
  forms: {
    moreInfoTitle: 'recipient.multifactor.more-info',
    sixFactorRequired: 'recipient.multifactor.six-factor-required',
    manualEntryRequired: 'recipient.multifactor.manual-entry-required',
    name: 'recipient.add.form.name',
    nickname: 'recipient.add.form.nickname',
    address: {
      address: 'recipient.add.form.address',
      line1: 'recipient.add.form.address.line1',
      line2: 'recipient.add.form.address.line2',
      city: 'recipient.add.form.address.city',
      state: 'recipient.add.form.address.state',
      postalCode: 'recipient.add.form.address.zip',
      zip: 'recipient.add.form.address.zip',
    },
    phone: 'recipient.add.form.phone',
    ein: 'recipient.add.form.ein',
    email: 'recipient.add.form.email',
    group: 'recipient.add.form.group',
    newGroupSelection: 'recipient.add.form.group.selection.new',
    newGroup: 'recipient.add.form.new-group',
    merchantZip: 'recipient.add.form.merchant-zip',
    addressL10n: 'recipient.add.form.address',
    addressOnFile: 'recipient.add.form.address-on-file',
    accountNumber: 'recipient.add.form.account-number',
    billerAccountNumber: 'recipient.add.form.biller-account-number',
    routingNumber: 'recipient.add.form.routing-number',
    fiName: 'recipient.add.form.fi-name',
    fiNameConfirm: 'recipient.add.form.fi-name.confirm',
    intermediaryRoutingNumber: 'recipient.add.form.intermediary.routing-number',
    intermediaryTooltipTitle: 'intermediary.routing-number.tooltip.title',
    intermediaryTooltipText: 'intermediary.routing-number.tooltip.text',
    intermediaryFiName: 'recipient.add.form.intermediary.fi-name',
    intermediaryFiNameConfirm: 'recipient.add.form.intermediary.fi-name.confirm',
    save: 'recipient.add.form.save.btn',
    validate: {
      name: {
        required: 'recipient.validate.name.required',
        range: 'recipient.validate.name.range',
      },
      nickname: {
        range: 'recipient.validate.nickname.range',
      },
      ein: {
        range: 'recipient.validate.ein.range',
        pattern: 'recipient.validate.ein.pattern',
      },
      address: {
        line1: {
          required: 'recipient.validate.address.required',
        },
        city: {
          required: 'recipient.validate.city.required',
        },
        state: {
          required: 'recipient.validate.state.required',
          valid: 'recipient.validate.state.valid',
        },
        zip: {
          required: 'recipient.validate.zip.required',
          range: 'recipient.validate.zip.range',
        },
      },
      phone: {
        required: 'recipient.validate.phone.required',
        range: 'recipient.validate.phone.range',
      },
      email: {
        valid: 'recipient.validate.email.valid',
      },
      accountNumber: {
        required: 'recipient.validate.account.number.required',
        pattern: 'recipient.validate.account.number',
        range: 'recipient.validate.account.number.range',
      },
      routingNumber: {
        required: 'recipient.validate.routing.required',
        range: 'recipient.validate.routing.length',
        format: 'recipient.validate.routing.check.digit',
      },
      fiName: {
        required: 'recipient.validate.fi.name.required',
      },
      intermediaryFiName: {
        required: 'recipient.validate.intermediary.fi.name.required',
      },
      accountType: {
        required: 'recipient.validate.account.type.required',
      },
      preferredAccountId: {
        required: 'recipient.validate.preferred.account.required',
      },
      secondaryAccountNumber: {
        pattern: 'recipient.validate.secondary.account.number',
        required: 'recipient.validate.secondary.account.number.required',
      },
      merchantZip: {
        required: 'recipient.validate.zip.required',
        range: 'recipient.validate.zip.range',
      },
      splitAmount: {
        required: 'recipient.validate.split-amount.required',
      },
      splitPercent: {
        required: 'recipient.validate.split-percent.required',
        range: 'recipient.validate.split-percent.range',
      },
    },
    // The reason becomes the last part of the key, so "SIX_FACTOR_REQUIRED" reads
    // 'recipient.multifactor.six-factor-required', the same message as `sixFactorRequired` above.
    // A new reason needs a message under its dashed name.
    moreInfoText: (reason: string) => translate(`recipient.multifactor.${dashed(reason)}`),
  },
  changeProviderModal: {
    title: 'recipient.option.change-provider.modal.title',
    text: 'recipient.option.change-provider.modal.text',
    confirmButtonText: 'recipient.option.change-provider.modal.btn.continue',
    cancelButtonText: 'recipient.option.change-provider.modal.btn.cancel',
    // Without an argument the change is taken to go to a transfer account: the key is then
    // 'recipient.option.change-to-transfer.modal.title', and with true it is
    // 'recipient.option.change-to-payee.modal.title'.
    personTitle: (isToPayee = false) => translate(`recipient.option.change-to-${isToPayee ? 'payee' : 'transfer'}.modal.title`),
    // Takes the same flag with the same default as `personTitle`; pass both the same value, or the
    // heading and the body of the modal speak of different directions.
    personText: (isToPayee = false) => translate(`recipient.option.change-to-${isToPayee ? 'payee' : 'transfer'}.modal.text`),
  },
  // Both codes are dashed separately and joined by a dot: "COMPANY" with "BILL_PAY" gives
  // 'recipient.add.title.company.bill-pay'. A message is therefore needed for a pair of type and
  // method, not for either alone.
  formTitle: (type: string, method: string) => translate(`recipient.add.title.${dashed(type)}.${dashed(method)}`),
  // Built from the same pair as `formTitle`, under 'recipient.add.subtitle', so a new pair needs a
  // message in both places.
  formSubtitle: (type: string, method: string) => translate(`recipient.add.subtitle.${dashed(type)}.${dashed(method)}`),
  // The sub-step is optional and goes between the step and 'title': "account" with "ACH" gives
  // 'recipient.add.account.ach.title', "account" alone gives 'recipient.add.account.title'. The
  // step keeps its case, so it must already be spelled as in the key.
  stepTitles: (step: string, subStep?: string) =>
    translate(`recipient.add.${withSubStep(step, subStep)}.title`),
  // Only lowers the case and keeps underscores, unlike the titles above: "BILL_PAY" leads to
  // 'recipient.wizard.bill_pay'. The general `railText` in recipientKindTexts.ts builds the same
  // key, so the two have to change together.
  railBtn: (method: string) => translate(`recipient.wizard.${method.toLowerCase()}`),
});

/**
 * These keys are separate from those of the recipient's own address. Rewording `postalCode` here
 * leaves the field in the form as it was, since that one reads 'recipient.add.form.address.zip'.
 */
export const rtnAddressL10n = translateTextTable({
  description: 'recipient.add.rtn.address.description',
  street: 'recipient.add.rtn.address.street',
  city: 'recipient.add.rtn.address.city',
  state: 'recipient.add.rtn.address.state',
  postalCode: 'recipient.add.rtn.address.postal-code',
  bankName: () => 'recipient.add.rtn.address.bank-name',
});

/**
 * The keys begin with 'recipient.details', while the recipient's own page uses 'recipient.detail',
 * so the two are easily confused. They also spell `secondaryAccount` in camel case, which a key
 * built with `dashed` would not match.
 */
export const recipientDetailsL10n = translateTextTable({
  secondaryAccount: {
    drawerTitleNew: 'recipient.details.secondaryAccount.drawer.title.new',
    drawerTitleEdit: 'recipient.details.secondaryAccount.drawer.title.edit',
    formTitle: 'recipient.details.secondaryAccount.drawer.formTitle',
    formSubtitle: 'recipient.details.secondaryAccount.drawer.formSubtitle',
    submitBtn: 'recipient.details.secondaryAccount.drawer.btn.submit',
    saveSuccess: 'recipient.details.secondaryAccount.save.success',
  },
});

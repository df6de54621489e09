/*
 * Supplies the texts of a single payment within a worksheet of many, together with the fields that
 * are common to all its payments. Fixed texts are grouped by part of the screen, in nested tables
 * for faster payment, address and common fields. Texts with values are functions whose parameters
 * name the placeholders of the message, so a parameter can't be renamed without its message.
 */
import { translate, translateTextTable } from '@/core/l10n';

/** One payment among many, and what all of them share. */
export const worksheetLineL10n = {
  ...translateTextTable({
    totalAmountLabel: 'pay-multiple.worksheet.recipient.totalAmountLabel',
    primaryAcctAmount: 'pay-multiple.worksheet.recipient.primaryAcctAmount',
    secondaryAcctAmount: 'pay-multiple.worksheet.recipient.secondaryAcctAmount',
    templateLabel: 'pay-multiple.template.selectLabel',
    recurringToggleLabel: 'pay-multiple.worksheet.recurring.toggleLabel',
    more: 'pay-multiple.worksheet.recipient.more',
    less: 'pay-multiple.worksheet.recipient.less',
    autoPayOn: 'pay-multiple.worksheet.recipient.ebill.autoPayOn',
    achRecipient: 'pay-multiple.worksheet.recipient.achRecipient',
    requireGlobal: 'pay-multiple.worksheet.recipient.requireGlobal',
    editRecipient: 'pay-multiple.summary.editRecipient',
    deleteRecipient: 'pay-multiple.summary.deleteRecipient',
    summaryTitle: 'pay-multiple.summary.title',
    readyToPay: 'pay-multiple.worksheet.recipient.readyToPay',
  }),
  employeeId: (id: string) => translate('pay-multiple.worksheet.recipient.employeeId', { id }),
  secondaryAcct: (number: string) => translate('pay-multiple.worksheet.recipient.secondaryAcct', { number }),
  // The percent goes in as a bare number; a percent sign or rounding has to come from the message
  // or the caller.
  primaryPercentAmount: (amount: string, percent: number) =>
    translate('pay-multiple.worksheet.recipient.primaryPercentAmount', { amount, percent }),
  notPayable: (recipient: string) => translate('pay-multiple.worksheet.recipient.notPayable', { recipient }),
  expeditedFee: (fee: string) => translate('pay-multiple.worksheet.recipient.expedited.fee', { fee }),
  payItFaster: {
    ...translateTextTable({
      label: 'pay-multiple.worksheet.recipient.payItFaster.label',
      gone: 'pay-multiple.worksheet.recipient.payItFaster.gone',
    }),
    // Takes fee and date by position, unlike the wizard's text of the same name, which takes one
    // object. Both are strings, so the compiler would not notice if they were swapped.
    feeDateInfo: (fee: string, date: string) =>
      translate('pay-multiple.worksheet.recipient.payItFaster.feeDateInfo', { fee, date }),
  },
  address: translateTextTable({
    // Stands inside the table among plain keys, so that address remains one object; the payee's
    // name is only known at the call.
    title: (payee: string) => translate('pay-multiple.worksheet.recipient.expedited.address.title', { payee }),
    loadError: 'pay-multiple.worksheet.recipient.expedited.address.loadError',
    saveBtn: 'pay-multiple.worksheet.recipient.expedited.address.saveBtn',
    cancelBtn: 'pay-multiple.worksheet.recipient.expedited.address.cancelBtn',
  }),
  common: translateTextTable({
    title: 'pay-multiple.global.title',
    sourceRequired: 'pay-multiple.worksheet.common.source.required',
    dateRequired: 'pay-multiple.worksheet.common.date.required',
    description: {
      label: 'pay-multiple.worksheet.common.description.label',
      placeholder: 'pay-multiple.worksheet.common.description.placeholder',
      required: 'pay-multiple.worksheet.common.description.required',
      validation: 'pay-multiple.worksheet.common.description.validation',
    },
  }),
};

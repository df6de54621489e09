/*
 * Supplies the wording for setting up, changing and deleting automatic payment of e-bills, split
 * by page, form, validation and delete dialog. Fixed texts are looked up by table. The options of
 * the form's lists are functions instead, which turn a value from the API into the last part of a
 * key, so a new value needs a text of its own.
 */
import type { AutoPayTrigger, OneToFiveLevel } from '@/api/money-movement-values';
import { translate, translateCode, translateTextTable } from '@/core/l10n';
import { dashed } from './recipientNames';

export const ebillAutoPayPageL10n = translateTextTable({
  pageHeaderAdd: 'ebills.autopay.add',
  pageHeaderEdit: 'ebills.autopay.edit',
  saveErrorTitle: 'ebills.autopay.error.save',
  fetchErrorTitle: 'ebills.autopay.error.fetch.title',
  fetchErrorMessage: 'ebills.autopay.error.fetch.text',
  saved: 'ebills.autopay.saved',
  /** Where to look whether it was saved: "the payee’s page". */
  place: 'ebills.autopay.place',
});

/**
 * The spread table and the option functions share one flat object, so a name used in both would be
 * taken by the function, which stands later.
 */
export const ebillAutoPayFormL10n = {
  ...translateTextTable({
    title: 'ebills.autopay.form.title',
    description: 'ebills.autopay.form.description',
    from: 'ebills.autopay.form.from',
    selectFrom: 'ebills.autopay.form.select-account',
    payAmount: 'ebills.autopay.form.pay-amount',
    selectPayAmount: 'ebills.autopay.form.select-pay-amount',
    fixedAmount: 'ebills.autopay.form.fixed-amount',
    maxAmount: 'ebills.autopay.form.max-amount',
    payOn: 'ebills.autopay.form.pay-on',
    selectPayOn: 'ebills.autopay.form.select-pay-on',
    leadDays: 'ebills.autopay.form.lead-days',
    selectLeadDays: 'ebills.autopay.form.select-lead-days',
    whenScheduled: 'ebills.autopay.form.alert.scheduled',
    whenSent: 'ebills.autopay.form.alert.sent',
    reminderDeleteText: 'ebills.autopay.form.reminderDeleteText',
    save: 'ebills.autopay.btn.save',
    delete: 'ebills.autopay.btn.delete',
  }),
  // The amount type comes as a plain string, not as a closed type, so the raw code is handed over
  // along with the key made from it.
  amountTypeOption: (amountType: string) => translateCode(`ebills.autopay.pay-amount.${dashed(amountType)}`, amountType),
  // The type limits which triggers can be asked for, so the key alone is passed here.
  triggerOption: (trigger: AutoPayTrigger) => translate(`ebills.autopay.trigger.${dashed(trigger)}`),
  leadDaysOption: (days: OneToFiveLevel) => translate(`ebills.autopay.lead-days.${dashed(days)}`),
};

/**
 * The names differ from the ends of their keys: amountType reads "pay-amount", trigger reads
 * "pay-on" and sourceId reads "user-account". Look for both when a message has to change.
 */
export const ebillAutoPayValidationL10n = translateTextTable({
  maxAmount: 'ebills.autopay.validate.max-amount',
  amountType: 'ebills.autopay.validate.pay-amount',
  fixedAmount: 'ebills.autopay.validate.fixed-amount',
  trigger: 'ebills.autopay.validate.pay-on',
  leadDays: 'ebills.autopay.validate.lead-days',
  sourceId: 'ebills.autopay.validate.user-account',
});

export const ebillAutoPayDeleteL10n = translateTextTable({
  title: 'ebills.autopay.confirm.title',
  text: 'ebills.autopay.confirm.text',
  confirm: 'ebills.autopay.confirm.ok',
  cancel: 'ebills.autopay.confirm.cancel',
  success: 'ebills.autopay.deleted',
  errorTitle: 'ebills.autopay.error.delete.title',
  errorText: 'ebills.autopay.error.delete.text',
});

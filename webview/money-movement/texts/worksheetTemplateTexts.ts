import { translateTextTable } from '@/core/l10n';

/** Payments that are kept to be made again. */
export const worksheetTemplateL10n = translateTextTable({
  toggleBtn: 'pay-multiple.template.actions.toggleBtn',
  place: 'pay-multiple.template.place',
  save: {
    btn: 'pay-multiple.template.actions.saveBtn',
    question: {
      title: 'pay-multiple.worksheet.save.title',
      text: 'pay-multiple.worksheet.save.text',
      confirmText: 'pay-multiple.worksheet.save.confirmBtn',
      cancelText: 'pay-multiple.worksheet.save.cancelBtn',
    },
    error: 'pay-multiple.worksheet.save.error',
  },
  saveAs: {
    btn: 'pay-multiple.template.actions.saveAsBtn',
    title: 'pay-multiple.worksheet.saveAs.form.title',
    label: 'pay-multiple.worksheet.saveAs.form.label',
    nameRequired: 'pay-multiple.worksheet.saveAs.form.nameRequired',
    saveBtn: 'pay-multiple.worksheet.saveAs.form.saveBtn',
    cancelBtn: 'pay-multiple.worksheet.saveAs.form.cancelBtn',
    saved: 'pay-multiple.worksheet.saveAs.success.saved',
    waiting: 'pay-multiple.worksheet.saveAs.success.waiting',
  },
  delete: {
    btn: 'pay-multiple.template.actions.deleteBtn',
    question: {
      title: 'pay-multiple.worksheet.delete.title',
      text: 'pay-multiple.worksheet.delete.text',
      confirmText: 'pay-multiple.worksheet.delete.confirmBtn',
      cancelText: 'pay-multiple.worksheet.delete.cancelBtn',
    },
    done: 'pay-multiple.worksheet.delete.success.done',
    waiting: 'pay-multiple.worksheet.delete.success.waiting',
    error: 'pay-multiple.worksheet.delete.error.title',
  },
  add: {
    label: 'pay-multiple.addRecipient.label',
    placeholder: 'pay-multiple.addRecipient.placeholder',
    btn: 'pay-multiple.addRecipient.btn',
  },
});

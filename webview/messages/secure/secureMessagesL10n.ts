/*
 * Gathers the texts around secure messages in one table, and splits a list of choices that arrives
 * as a single text. Fixed texts stand in the table as keys that go through translateTextTable,
 * while texts that need a value are functions that call translate when they are used. So a
 * component reads downloadIconAriaLabel as it is, but calls maxFileSize with its values.
 * readChoices does not depend on the table: "a, , b" gives "a" and "b", and an empty text gives an
 * empty list.
 */
import { translate, translateTextTable } from '@/core/l10n';

/**
 * What both texts about size limits are filled with. The name is that of the refused file, but the
 * size is the limit and not the size of that file. It comes already formatted: useAttachments
 * turns a limit of 5,000,000 bytes into "5 MB" first.
 */
interface FileLimit {
  name: string;
  size: string;
}

/**
 * The nesting serves the callers and need not match the keys: newMessage.subject.label stands for
 * a key under "form". A property can therefore be renamed without touching the translations, but a
 * changed key needs a text under its new name.
 */
export const secureMessagesL10n = translateTextTable({
  title: 'messages.secure.title',
  place: 'messages.secure.place',
  newMessageBtn: 'messages.secure.btn.new',
  from: 'messages.secure.from',
  new: 'messages.secure.new',
  empty: { title: 'messages.secure.empty.title', text: 'messages.secure.empty.text' },
  search: {
    searchLabel: 'messages.secure.search.placeholder',
    advancedBtn: 'messages.secure.search.btn.advanced',
    dateTitle: 'messages.secure.search.date',
    startDateLabel: 'messages.secure.search.date.start.label',
    endDateLabel: 'messages.secure.search.date.end.label',
    // The key is put together from the type, so a search for a complete tag key does not lead
    // here. A type "topic" asks for "messages.secure.search.tag.topic", and a new type needs a
    // text of its own under that prefix.
    tagText: (type: string) => translate(`messages.secure.search.tag.${type}`),
  },
  actions: {
    selectAll: 'messages.secure.actions.select-all',
    selectAllAriaLabel: 'messages.secure.actions.select-all-aria-label',
    markAsReadBtn: 'messages.secure.actions.btn.mark-as-read',
    deleteBtn: 'messages.secure.actions.btn.delete',
  },
  delete: {
    confirmationTitle: 'messages.secure.delete.confirmation.title',
    confirmationText: 'messages.secure.delete.confirmation.text',
    confirmationConfirmBtn: 'messages.secure.delete.confirmation.btn.confirm',
    confirmationCancelBtn: 'messages.secure.delete.confirmation.btn.cancel',
    successText: 'messages.secure.delete.success.text',
    // The count is handed over as a value and does not change the key, so no singular or plural is
    // chosen here.
    failedTitle: (count: number) => translate('messages.secure.delete.failed.title', { count }),
  },
  deleteAll: {
    confirmationTitle: 'messages.secure.delete-all.confirmation.title',
    confirmationText: 'messages.secure.delete-all.confirmation.text',
    successText: 'messages.secure.delete-all.success.text',
  },
  read: {
    confirmationTitle: 'messages.secure.read.confirmation.title',
    confirmationText: 'messages.secure.read.confirmation.text',
    confirmationConfirmBtn: 'messages.secure.read.confirmation.btn.confirm',
    confirmationCancelBtn: 'messages.secure.read.confirmation.btn.cancel',
    successText: 'messages.secure.read.success.text',
    // Built like the title for a failed delete, but with its own key, so that the two can be
    // worded apart.
    failedTitle: (count: number) => translate('messages.secure.read.failed.title', { count }),
  },
  noMessageSelected: { title: 'messages.secure.none-selected.title', text: 'messages.secure.none-selected.text' },
  details: {
    title: 'messages.secure.details.title',
    from: 'messages.secure.details.from',
    sent: 'messages.secure.details.sent',
    deleteBtn: 'messages.secure.details.btn.delete',
    replyBtn: 'messages.secure.details.btn.reply',
  },
  newMessage: {
    pageHeader: 'messages.secure.form.page-header',
    title: 'messages.secure.form.title',
    subject: { label: 'messages.secure.form.subject.label', required: 'messages.secure.form.subject.required' },
    topic: {
      label: 'messages.secure.form.topic.label',
      placeholder: 'messages.secure.form.topic.placeholder',
      required: 'messages.secure.form.topic.required',
    },
    issue: {
      label: 'messages.secure.form.issue.label',
      placeholder: 'messages.secure.form.issue.placeholder',
      required: 'messages.secure.form.issue.required',
    },
    body: {
      label: 'messages.secure.form.body.label',
      replyPlaceholder: 'messages.secure.form.body.reply-placeholder',
      required: 'messages.secure.form.body.required',
    },
    referencedAccount: {
      label: 'messages.secure.form.account.label',
      placeholder: 'messages.secure.form.account.placeholder',
    },
    actions: { cancel: 'messages.secure.form.btn.cancel', send: 'messages.secure.form.btn.send' },
    successText: 'messages.secure.form.success',
    failedTitle: 'messages.secure.form.failed',
    leave: { title: 'messages.secure.form.leave.title', text: 'messages.secure.form.leave.text' },
    attachments: {
      btnLabel: 'messages.secure.attachments.btn',
      uploading: 'messages.secure.attachments.uploading',
      // Names the file because several can be picked at once, and each refused one gets its own
      // notification.
      fileNameLengthError: (name: string) => translate('messages.secure.attachments.error.name-length', { name }),
      // For a file that is too large by itself; one of exactly the limit is still accepted.
      maxFileSize: (limit: FileLimit) => translate('messages.secure.attachments.error.file-size', { ...limit }),
      // The size is the limit for all files together, the name that of the one file that would
      // exceed it. With a limit of 10 MB and 8 MB attached, a file of 3 MB is refused by name,
      // while one of 2 MB still fits.
      maxTotalFilesSize: (limit: FileLimit) => translate('messages.secure.attachments.error.total-size', { ...limit }),
      details: {
        // The caller decides between this text and the plural one; there is no count to fill in
        // here.
        single: (size: string) => translate('messages.secure.attachments.details.single', { size }),
        plural: (count: number, size: string) => translate('messages.secure.attachments.details.plural', { count, size }),
      },
      // The position appears as it is given, so the caller decides whether counting begins at 0 or
      // 1.
      attachmentAriaLabel: (position: number) => translate('messages.secure.attachments.label', { position }),
      downloadIconAriaLabel: 'messages.secure.attachments.btn.download',
      removeIconAriaLabel: 'messages.secure.attachments.btn.remove',
      scanPending: {
        message: 'messages.secure.attachments.scan-pending.message',
        tooltipTitle: 'messages.secure.attachments.scan-pending.tooltip.title',
        tooltipText: 'messages.secure.attachments.scan-pending.tooltip.text',
      },
      scanFailed: {
        message: 'messages.secure.attachments.scan-failed.message',
        tooltipTitle: 'messages.secure.attachments.scan-failed.tooltip.title',
        tooltipText: 'messages.secure.attachments.scan-failed.tooltip.text',
      },
      scanError: {
        message: 'messages.secure.attachments.scan-error.message',
        tooltipTitle: 'messages.secure.attachments.scan-error.tooltip.title',
        tooltipText: 'messages.secure.attachments.scan-error.tooltip.text',
      },
    },
  },
  topics: 'messages.secure.topics',
  issues: 'messages.secure.issues',
});

/** The bank writes a list of choices as one text. */
export const readChoices = (text: string): string[] =>
  text
    .split(',')
    .map((choice) => choice.trim())
    .filter(Boolean);

/*
 * Holds the wording for the activity list and for the details of a single activity. Two helpers
 * build the texts and give each a name under one of two prefixes. Some tables have fixed
 * properties for fixed places on the screen; others are keyed by the status, type or note that an
 * activity carries, so that a caller can look the wording up by value.
 */
import { ZelleActivityNote as Note, ZelleActivityStatus as Status, ZelleActivityType as Type } from '@/api/zelle';
import { defineTexts, type L10nText } from '@/core/l10n';
import { text } from './zelleText';

/**
 * The spread has to come first: `name` after it replaces the one that `text` gave. `list('title',
 * 'Activity')` ends up with the name "zelle-activity.title".
 */
const list = (name: string, value: string): L10nText => ({ ...text(name, value), name: `zelle-activity.${name}` });
/**
 * Works like `list` but with a prefix in camel case: 'card.due-date' becomes
 * "zelleActivity.card.due-date". The two prefixes aren't interchangeable, because swapping the
 * helper changes the name of the text.
 */
const detail = (name: string, value: string): L10nText => ({ ...text(name, value), name: `zelleActivity.${name}` });

/**
 * The property is what the code uses, and the name inside can differ from it: `accept` is named
 * 'btn.send' and `emptyPending` 'list.pending.empty'. Rename one without the other only on
 * purpose. Words in double braces are filled in by the caller, so with an amount of "$12.50"
 * `retry` reads "Send $12.50 again".
 */
export const activityTexts = defineTexts({
  title: list('title', 'Activity'),
  pending: list('pending.title', 'Pending'),
  past: list('past.title', 'Completed'),
  completed: list('completed.title', 'History (Completed)'),
  payment: list('payment.title', 'Payment'),
  request: list('request.title', 'Request'),
  cancelAll: list('btn.cancel-all', 'Cancel All Pending'),
  split: list('label.split', 'Split'),
  all: list('tabs.label.all', 'ALL'),
  payments: list('tabs.label.payments', 'PAYMENTS'),
  requests: list('tabs.label.requests', 'REQUESTS'),
  emptyPending: list('list.pending.empty', 'You don’t have any pending activity right now.'),
  decline: list('btn.decline', 'Decline'),
  accept: list('btn.send', 'Accept'),
  cancelPayment: list('btn.cancel-payment', 'Cancel Payment'),
  cancelRequest: list('btn.cancel-request', 'Cancel Request'),
  retry: detail('details.btn.retry', 'Send {{amount}} again'),
  to: detail('details.direction.to', 'to'),
  from: detail('details.direction.from', 'from'),
  dueDate: detail('card.due-date', 'Due {{date}}'),
  expirationDate: detail('card.expiration-date', 'Expires {{date}}'),
  ownShare: detail('card.own-share', 'Your own share'),
  declined: detail('done.declined', 'You declined the request.'),
  cancelled: detail('done.cancelled', 'It’s canceled.'),
  retried: detail('done.retried', 'The payment went out again.'),
  refused: detail('refused', '{{amount}}, {{fullName}}: this didn’t go through.'),
  notAllCancelled: detail('refused.cancel-all', 'Not everything was canceled.'),
});

/**
 * Both halves have the same four properties, so a list can pick its half once and then read `more`
 * or `less` without asking again which list it is. The descriptions are the longer wording for the
 * same two steps.
 */
export const pagingTexts = {
  pending: defineTexts({
    more: list('list.pending.view-more', 'View more pending'),
    moreDescription: list('list.pending.view-more.description', 'Click to view more pending activity'),
    less: list('list.pending.view-less', 'View less'),
    lessDescription: list('list.pending.view-less.description', 'Click to view less pending activity'),
  }),
  complete: defineTexts({
    more: list('list.complete.view-more', 'View more complete'),
    moreDescription: list('list.complete.view-more.description', 'Click to view more complete activity'),
    less: list('list.complete.view-less', 'View less'),
    lessDescription: list('list.complete.view-less.description', 'Click to view less complete activity'),
  }),
};

/**
 * The keys are the values of the statuses, not their names in the code. As the type allows any
 * string, the compiler doesn't complain when a status has no entry here; a lookup then gives
 * undefined, and the caller has to expect that.
 */
export const statusTexts: Record<string, L10nText> = {
  [Status.Pending]: detail('status.pending', 'Pending'),
  [Status.Complete]: detail('status.complete', 'Complete'),
  [Status.Expired]: detail('status.expired', 'Expired'),
  [Status.Cancelled]: detail('status.cancelled', 'Cancelled'),
  [Status.Failed]: detail('status.failed', 'Failed'),
  [Status.Declined]: detail('status.declined', 'Declined'),
};

/** What a state says where its type makes a difference; else the status alone does. */
export const timelineTexts: Record<string, Record<string, L10nText>> = {
  [Status.Pending]: {
    [Type.PaymentSent]: detail('details.timeline.initialStatus.paymentSent', 'Payment pending'),
    [Type.PaymentReceived]: detail('details.timeline.initialStatus.paymentReceived', 'Payment received'),
    [Type.PaymentRequestSent]: detail('details.timeline.initialStatus.paymentRequestSent', 'Request sent'),
    [Type.PaymentRequestReceived]: detail('details.timeline.initialStatus.paymentRequestReceived', 'Respond to request'),
  },
  [Status.Complete]: {
    [Type.PaymentSent]: detail('details.timeline.updatedStatus.paymentSent', 'Payment delivered'),
    [Type.PaymentReceived]: detail('details.timeline.updatedStatus.paymentReceived', 'Payment received'),
    [Type.PaymentRequestSent]: detail('details.timeline.updatedStatus.paymentRequestSent', 'Request paid'),
    [Type.PaymentRequestReceived]: detail('details.timeline.updatedStatus.paymentRequestReceived', 'Request paid'),
  },
};

/**
 * Keyed by the note's value, with the same open type as the statuses, so a note that isn't listed
 * gives undefined. The names mostly follow the notes, but the two reminders break the pattern: the
 * first is 'note.paymentWillExpire' and the second 'note.paymentWillExpireVerySoon'.
 */
export const noteTexts: Record<string, L10nText> = {
  [Note.WaitingForRecipientToEnroll]: detail('note.waitingForRecipientToEnroll', 'Waiting for recipient to enroll'),
  [Note.YouCancelledThisPayment]: detail('note.youCancelledThisPayment', 'You cancelled this payment'),
  [Note.RecipientDidNotEnroll]: detail('note.recipientDidNotEnroll', 'Recipient did not enroll'),
  [Note.RecipientDidNotRespond]: detail('note.recipientDidNotRespond', 'Recipient did not respond'),
  [Note.YouCancelledThisRequest]: detail('note.youCancelledThisRequest', 'You cancelled this request'),
  [Note.YourRequestWasDeclined]: detail('note.yourRequestWasDeclined', 'Your request was declined'),
  [Note.YouPartiallyPaidThisRequest]: detail('note.youPartiallyPaidThisRequest', 'You partially paid this request'),
  [Note.SenderCanceledThisRequest]: detail('note.senderCanceledThisRequest', 'Sender canceled this request'),
  [Note.YouDeclinedThisRequest]: detail('note.youDeclinedThisRequest', 'You declined this request'),
  [Note.PaymentWillExpire1Reminder]: detail('note.paymentWillExpire', 'Expires soon'),
  [Note.PaymentWillExpire2Reminder]: detail('note.paymentWillExpireVerySoon', 'Last reminder: expires soon'),
  [Note.PaymentUnderReview]: detail('note.paymentUnderReview', 'This transaction is under review'),
};

/** How many requests of a split came to which end; those still open aren't counted. */
export const splitCountTexts: Record<string, L10nText> = {
  [Status.Complete]: list('label.split.paid', '{{count}} paid'),
  [Status.Expired]: list('label.split.expired', '{{count}} expired'),
  [Status.Cancelled]: list('label.split.cancelled', '{{count}} cancelled'),
  [Status.Declined]: list('label.split.declined', '{{count}} declined'),
  [Status.Failed]: list('label.split.failed', '{{count}} failed'),
};

/**
 * The wording depends on how many people share the split, and only one of them is named. `two` has
 * its 1 written out and takes no count. In `several` the count leaves out the person named: for
 * four people it is 3, as in "Ann and 3 others".
 */
export const splitPeopleTexts = defineTexts({
  one: list('label.split-recipient', '{{recipient}}'),
  two: list('label.split-recipients_one', '{{recipient}} and 1 other'),
  several: list('label.split-recipients', '{{recipient}} and {{count}} others'),
});

/**
 * Labels for the lines of an activity's details. `partialAmount` and `originalAmount` belong
 * together: where 20 of a requested 50 was paid, "Paid" stands by the 20 and "Asked for" by the
 * 50.
 */
export const stateTexts = defineTexts({
  retried: detail('state.retried', 'Sent again'),
  amount: detail('state.amount', 'Amount'),
  partialAmount: detail('state.partial-amount', 'Paid'),
  originalAmount: detail('state.original-amount', 'Asked for'),
  memo: detail('state.memo', 'Memo'),
  sentFrom: detail('state.sent-from', 'Sent from'),
  token: detail('state.token', 'Sent to'),
  enrolledAs: detail('state.enrolled-as', 'Enrolled as'),
  expirationDate: detail('state.expiration-date', 'Expires'),
  transactionId: detail('state.transaction-id', 'Transaction number'),
});

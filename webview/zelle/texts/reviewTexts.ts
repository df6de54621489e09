/*
 * Words the end of a payment or request: the review, the success page, the question whether to
 * keep the recipient, the memo and the time of delivery. Sending and requesting have parallel
 * groups with equal keys, so a screen can pick one group and read it the same way. Delivery keys
 * such as `standard-manual` join a speed with the way the recipient accepts money.
 */
import { defineTexts } from '@/core/l10n';
import { text } from './zelleText';

/**
 * `heading` and `subheading` read as one sentence over two lines, such as Send $20 and to Ann. The
 * button repeats the amount, so `amount` is needed twice.
 */
export const sendReviewTexts = defineTexts({
  title: text('review.send.title', 'Review payment'),
  heading: text('review.send.heading', 'Send {{amount}}'),
  subheading: text('review.send.to', 'to {{recipientName}}'),
  submitBtn: text('review.send.submit', 'Send {{amount}}'),
  prompt: text('review.send.prompt', 'Money that was sent can’t be taken back. Pay only people you know.'),
});

/**
 * Keeps the same five keys as `sendReviewTexts`; a key added to one group is needed in the other
 * wherever a screen treats them alike.
 */
export const requestReviewTexts = defineTexts({
  title: text('review.request.title', 'Review request'),
  heading: text('review.request.heading', 'Request {{amount}}'),
  subheading: text('review.request.from', 'from {{recipientName}}'),
  submitBtn: text('review.request.submit', 'Request {{amount}}'),
  prompt: text('review.request.prompt', 'We’ll tell this person what you ask for.'),
});

export const sendSuccessTexts = defineTexts({
  title: text('success.send.title', 'Money sent'),
  heading: text('success.send.heading', 'You sent {{amount}}'),
  submitBtn: text('success.send.submit', 'Done'),
});

/**
 * Mirrors the three keys of `sendSuccessTexts`. The heading speaks of asking, since no money has
 * moved yet.
 */
export const requestSuccessTexts = defineTexts({
  title: text('success.request.title', 'Request sent'),
  heading: text('success.request.heading', 'You asked for {{amount}}'),
  submitBtn: text('success.request.submit', 'Done'),
});

export const successDetailsTexts = defineTexts({
  confirmationNumber: text('success.confirmation-number', 'Confirmation number'),
  recipientNotFound: text('success.recipient-not-found', 'This recipient isn’t in your list.'),
});

/**
 * `cancel` is no neutral way out here: it reads Remove, so the customer expects the recipient to
 * be gone after choosing it.
 */
export const keepRecipientTexts = defineTexts({
  subtitle: text('keep-recipient.question', 'Do you want to keep {{name}} in your list of recipients?'),
  confirm: text('keep-recipient.keep', 'Keep'),
  cancel: text('keep-recipient.delete', 'Remove'),
});

/**
 * `remaining` takes the number of characters that are left, not the number typed: 88 typed out of
 * 100 would need a `count` of 12. `limitReached` takes no number.
 */
export const memoTexts = defineTexts({
  addLabel: text('memo.add', 'Add a memo'),
  editLabel: text('memo.edit', 'Edit the memo'),
  placeholder: text('memo.placeholder', 'What is it for?'),
  remaining: text('memo.remaining', '{{count}} characters left'),
  limitReached: text('memo.limit-reached', 'The memo is full.'),
  pattern: text('memo.pattern', 'This character can’t be used here.'),
  submit: text('memo.submit', 'Save'),
});

/** When the money arrives: on the review by speed, afterwards by speed and by how the recipient takes payments. */
export const deliveryTexts = defineTexts({
  'expedited': text('delivery.expedited', 'It usually arrives within minutes.'),
  'standard': text('delivery.standard', 'It usually arrives within 1 to 3 business days.'),
  'expedited-auto': text('delivery.expedited-auto', '{{participantFirstName}} usually has the money within minutes.'),
  'standard-auto': text('delivery.standard-auto', '{{participantFirstName}} has the money within 1 to 3 business days.'),
  'expedited-manual': text('delivery.expedited-manual', 'Once {{participantFirstName}} accepts it, it arrives within minutes.'),
  'standard-manual': text('delivery.standard-manual', 'Once {{participantFirstName}} accepts it, it arrives within 1 to 3 business days.'),
  'unkownRecipient': text('delivery.unknown-recipient', 'We’ve told this person how to join the network and take the money.'),
});

/*
 * Words three moments around a payment: the check before a first one, the question before a
 * repeat, and the messages on how a payment or request ended. Names in double braces are filled
 * from the params given to `say`, so callers must pass them under the same names.
 */
import { defineTexts } from '@/core/l10n';
import { text } from './zelleText';

export const firstPaymentTexts = defineTexts({
  title: text('first-payment.title', 'Your first payment to {{recipientName}}'),
  body: text(
    'first-payment.body',
    'Check that {{token}} really belongs to the person you want to pay. Money that was sent can’t be taken back.',
  ),
  confirm: text('first-payment.confirm', 'Send the money'),
  cancel: text('first-payment.cancel', 'Check again'),
});

/**
 * The wording leaves the outcome open, because after a lost answer the earlier payment may have
 * arrived. Calling it failed would invite a second one.
 */
export const repeatTexts = defineTexts({
  title: text('repeat.title', 'This may have gone through already'),
  body: text(
    'repeat.body',
    'You sent the same before, and we don’t know whether it arrived. Check your activity first.',
    'Asks before the same people and amount are sent again after an answer that got lost',
  ),
  confirm: text('repeat.confirm', 'Send again'),
  cancel: text('repeat.cancel', 'Don’t send'),
});

/**
 * The `unanswered` texts are for an unknown result, `refused` and `refusedMeanwhile` for something
 * that was not sent. Mixing them up would invite customers to send money twice.
 */
export const outcomeTexts = defineTexts({
  unansweredTitle: text('unanswered.title', 'We don’t know whether this went through'),
  unanswered: text(
    'unanswered.text',
    'The connection was lost, so this may have gone through. Check your activity before you send it again.',
  ),
  activity: text('unanswered.activity', 'See your activity'),
  back: text('unanswered.back', 'Back'),
  place: text('unanswered.place', 'your activity', 'Stands in "Check … before you try again"'),
  sentMeanwhile: text('meanwhile.sent', 'Sent: {{amount}} to {{recipientName}}.'),
  requestedMeanwhile: text('meanwhile.requested', 'Your request to {{recipientName}} for {{amount}} has gone out.'),
  refused: text('refused', 'This couldn’t be sent. Please try again later.'),
  refusedMeanwhile: text('meanwhile.refused', 'Not sent: {{amount}}, {{recipientName}}.'),
});

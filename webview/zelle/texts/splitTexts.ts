/*
 * Words the review of a split, with the messages for changing a share, and the page after the
 * requests went out.
 */
import { defineTexts } from '@/core/l10n';
import { text } from './zelleText';

/**
 * An edited share can fail in three ways: too large for the others (`refused`), too small to cover
 * the total (`left`), or below `minimum` (`tooSmall`). With a total of 30 and shares adding up to
 * 25, `rest` is 5.
 */
export const splitReviewTexts = defineTexts({
  title: text('split.title', 'Review split'),
  heading: text('split.heading', 'Split {{amount}}'),
  submitBtn: text('split.submit', 'Split {{amount}}'),
  editAdjust: text('split.adjust', 'Adjust the others'),
  editCancel: text('split.cancel', 'Undo'),
  editReset: text('split.reset', 'Equal shares'),
  editShare: text('split.edit-share', 'Change the share of {{name}}, {{amount}}'),
  refused: text('split.refused', 'This leaves too little for the others. Enter a smaller amount.'),
  left: text('split.left', '{{rest}} of the total would be nobody’s. Enter a larger amount.'),
  tooSmall: text('split.too-small', 'Nobody can be asked for less than {{minimum}}.'),
  defaultUser: text('split.you', 'You'),
  noCharge: text('split.no-charge', 'Your own share, which nobody is asked for'),
  prompt: text('split.prompt', 'We’ll ask each person for their share.'),
  available: text('split.available', 'The money goes to your account as soon as they pay.'),
});

/**
 * `noReason` is a fragment that can fill `reason`, giving Not asked: the request couldn’t be sent.
 */
export const splitSuccessTexts = defineTexts({
  title: text('split-success.title', 'Requests sent'),
  heading: text('split-success.heading', 'You asked for'),
  notAsked: text('split-success.not-asked', 'Not asked: {{reason}}'),
  noReason: text('split-success.no-reason', 'the request couldn’t be sent'),
  submitBtn: text('split-success.submit', 'Done'),
});

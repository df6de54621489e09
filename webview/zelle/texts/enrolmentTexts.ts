/*
 * Holds the wording for joining the network, from the introduction and the terms through choosing
 * a contact or tag and an account to the final success or error. The later tables cover adding a
 * contact, verifying it by a code and moving it from another bank. Each table serves one step, and
 * the caller fills in the words in double braces.
 */
import { defineTexts } from '@/core/l10n';
import { text } from './zelleText';

export const onboardingTexts = defineTexts({
  title: text('enroll.start.title', 'Pay and get paid by people you know'),
  subtitle: text('enroll.start.subtitle', 'All you need is an email address or a phone number. The money moves between bank accounts.'),
  next: text('enroll.start.next', 'Get started'),
});

export const termsTexts = defineTexts({
  title: text('enroll.terms.title', 'Terms and conditions'),
  next: text('enroll.terms.next', 'I agree'),
  failed: text('enroll.terms.failed', 'We couldn’t load the terms.'),
});

/**
 * Either `payments` or `requests` can head the step. The count stands after a colon, so the
 * sentence needs no plural: "Waiting for my-tag: 2" works as well as with 1.
 */
export const pendingActivityTexts = defineTexts({
  payments: text('enroll.pending.payments', 'Money is waiting for you'),
  requests: text('enroll.pending.requests', 'Someone is asking you for money'),
  subtitle: text('enroll.pending.subtitle', 'Waiting for {{token}}: {{count}}'),
  email: text('enroll.pending.use-email', 'Use this email address'),
  phone: text('enroll.pending.use-phone', 'Use this phone number'),
  other: text('enroll.pending.other', 'Choose another contact'),
});

/**
 * There are two pairs of heading and prompt, one for choosing how to be found and one for linking
 * a contact. `pending` is a remark about a contact, not a sentence, so it begins small.
 */
export const contactTexts = defineTexts({
  heading: text('enroll.tokens.heading', 'How will people find you?'),
  prompt: text('enroll.tokens.prompt', 'Choose where people send you money.'),
  linkHeading: text('enroll.tokens.link-heading', 'Link a contact'),
  linkPrompt: text('enroll.tokens.link-prompt', 'Choose an email address or a phone number.'),
  none: text('enroll.tokens.none', 'Your profile has no other contact. Add one first.'),
  pending: text('enroll.tokens.pending', 'money or a request is waiting here'),
  createTag: text('enroll.tokens.create-tag', 'Create a tag, a name of your own choice'),
  add: text('enroll.tokens.add', 'Add a contact'),
  failed: text('enroll.tokens.failed', 'We couldn’t check this contact. Please try again.'),
});

export const tagIntroTexts = defineTexts({
  title: text('enroll.tag-intro.title', 'A name in place of a number'),
  subtitle: text(
    'enroll.tag-intro.subtitle',
    'Choose a tag and give it to people who pay you. Your email address and phone number stay with you.',
  ),
});

/**
 * The bounds 6 and 40 are written out in `prompt`, `short` and `long`, so a change of either has
 * to reach each text that names it. By these rules 5 characters are too short and 41 too long,
 * while "123456" has a fitting length but fails `pattern` for want of a letter.
 */
export const tagTexts = defineTexts({
  heading: text('enroll.tag.heading', 'Create your tag'),
  prompt: text('enroll.tag.prompt', '6 to 40 letters, digits and hyphens.'),
  label: text('enroll.tag.label', 'Tag'),
  check: text('enroll.tag.check', 'See whether it’s free'),
  submit: text('enroll.tag.submit', 'Use this tag'),
  available: text('enroll.tag.available', '{{tag}} is free.'),
  unavailable: text('enroll.tag.unavailable', 'Someone already has this tag. Try another one.'),
  suggestions: text('enroll.tag.suggestions', 'These are free'),
  required: text('enroll.tag.required', 'Enter a tag.'),
  short: text('enroll.tag.short', 'A tag has at least 6 characters.'),
  long: text('enroll.tag.long', 'A tag has at most 40 characters.'),
  pattern: text('enroll.tag.pattern', 'Use letters, digits and hyphens, and at least one letter.'),
  failed: text('enroll.tag.failed', 'We couldn’t look up this tag. Please try again.'),
});

/**
 * `inUse` and `inUsePrompt` replace the choice where an account is already set, since all contacts
 * share one. `place` is only a phrase, to be put into a longer message.
 */
export const enrolAccountTexts = defineTexts({
  heading: text('enroll.accounts.heading', 'Choose an account'),
  prompt: text('enroll.accounts.prompt', 'Payments come into this account and go out of it.'),
  inUse: text('enroll.accounts.in-use', 'Your account'),
  inUsePrompt: text('enroll.accounts.in-use-prompt', 'All your contacts use the same account. You can change it in the settings.'),
  place: text('enroll.accounts.place', 'your contacts for payments to people'),
  failed: text('enroll.accounts.failed', 'We couldn’t save this. Please try again.'),
});

/**
 * Besides the message there are four ways on: leave, go to the profile, take another contact, or
 * try again.
 */
export const enrolErrorTexts = defineTexts({
  title: text('enroll.error.title', 'We couldn’t enroll you'),
  subtitle: text('enroll.error.subtitle', 'Something went wrong. Please try again.'),
  leave: text('enroll.error.leave', 'Leave'),
  profile: text('enroll.error.profile', 'Add a contact in your profile'),
  other: text('enroll.error.other', 'Choose another contact'),
  again: text('enroll.error.again', 'Try again'),
});

/**
 * `token` and `qr` are alternatives: both name the contact, and `qr` also promises a code to scan,
 * so it fits only where there is one.
 */
export const enrolSuccessTexts = defineTexts({
  title: text('enroll.success.title', 'You’re ready'),
  token: text('enroll.success.token', 'People can pay you with {{token}}.'),
  qr: text('enroll.success.qr', 'People can pay you with {{token}}, or by scanning your QR code.'),
  next: text('enroll.success.next', 'Done'),
  add: text('enroll.success.add', 'Add another contact'),
  pending: text('enroll.success.pending', 'On its way to {{account}}'),
  nothing: text('enroll.success.nothing', 'Nothing is waiting for you.'),
});

/**
 * `invalid` is about what was typed, while `maxUserProfileDestinationError` is about a full
 * profile and tells the customer to make room first; `settingsLinkLabel` leads there.
 */
export const addTokenTexts = defineTexts({
  header: text('token.add.header', 'Add a contact'),
  label: text('token.add.label', 'Email address or mobile number'),
  submitBtn: text('token.add.submit', 'Add'),
  invalid: text('token.add.invalid', 'Enter an email address or a U.S. phone number.'),
  maxUserProfileDestinationError: text('token.add.too-many', 'Your profile can’t hold another email address. Remove one first.'),
  settingsLinkLabel: text('token.add.profile', 'Open your profile'),
  failed: text('token.add.failed', 'We couldn’t add this contact. Please try again.'),
  place: text('token.add.place', 'your profile'),
});

/**
 * The number of digits is filled in rather than written out because the bank can set it;
 * `getUserDestinationVerificationCodeLength` gives 6 where it is blank. `notSent` is for a code
 * that never went out, `failed` for one that was entered and not accepted.
 */
export const verifyDestinationTexts = defineTexts({
  title: text('token.verify.title', 'Enter your code'),
  subtitle: text('token.verify.subtitle', 'Enter the code of {{codeLength}} digits that we’re sending to {{token}}.'),
  label: text('token.verify.label', 'Code'),
  submit: text('token.verify.submit', 'Verify code'),
  resend: text('token.verify.resend', 'Send a new code'),
  resent: text('token.verify.resent', 'A new code is on its way.'),
  notSent: text('token.verify.not-sent', 'We couldn’t send the code. Ask for a new one.'),
  failed: text('token.verify.failed', 'We couldn’t accept this code. Check it, or ask for a new one.'),
});

/**
 * The two banks are told in two sentences, before and after the move. `institutionName` is worded
 * to fit `{{currentBank}}`: "Move it, and they come to your account here."
 */
export const transferTokenTexts = defineTexts({
  message: text('token.transfer.message', 'This contact is in use at another bank'),
  previousBank: text('token.transfer.previous', 'Payments to {{token}} go to {{previousBank}} now.'),
  currentBank: text('token.transfer.current', 'Move it, and they come to {{currentBank}}.'),
  institutionName: text('token.transfer.institution', 'your account here'),
  nextBtn: text('token.transfer.next', 'Move it here'),
  cancelBtn: text('token.transfer.cancel', 'Leave it there'),
});

/*
 * Holds the wording for entering an amount, for the messages when an entry can't be accepted, and
 * for the overview of limits. The period texts are pieces that complete the limit labels.
 */
import { defineTexts } from '@/core/l10n';
import { LimitPeriod } from '@/money-movement/public';
import { text } from './zelleText';

/**
 * `excluded` is a piece of a sentence that follows an account's name, hence the small first
 * letter.
 */
export const amountTexts = defineTexts({
  title: text('amount.title', 'Enter amount'),
  splitTitle: text('amount.split-title', 'Enter total'),
  send: text('amount.send', 'How much do you want to send?'),
  request: text('amount.request', 'How much do you want to ask for?'),
  split: text('amount.split', 'How much do you want to split?'),
  submitBtn: text('amount.submit', 'Continue'),
  splitFrom: text('amount.split-from', 'Split with {{numberOfRecipients}} people'),
  limits: text('amount.limits', 'Limits'),
  from: text('amount.from', 'From'),
  to: text('amount.to', 'To'),
  chooseAccount: text('amount.choose-account', 'Choose an account'),
  amount: text('amount.label', 'Amount'),
  deleteDigit: text('amount.delete', 'Delete the last digit'),
  excluded: text('amount.excluded', 'can’t pay this recipient', 'Stands behind the name of an account'),
  noSourcesEligible: text('amount.no-sources', 'None of your accounts can pay this recipient.'),
  sourcesUnavailable: text('amount.sources-unavailable', 'We couldn’t load the accounts that can pay this recipient.'),
});

/**
 * `range` needs both bounds: with 1 and 500 it reads "Enter an amount from 1 to 500."
 */
export const validationTexts = defineTexts({
  negativeBalance: text('validation.negative-balance', 'This account doesn’t hold enough money. Choose another one.'),
  range: text('validation.range', 'Enter an amount from {{minimum}} to {{maximum}}.'),
  recipient: text('validation.recipient', 'Choose who it is for.'),
  account: text('validation.account', 'Choose an account.'),
  excluded: text('validation.excluded', 'This account can’t pay this recipient. Choose another one.'),
  amount: text('validation.amount', 'Enter an amount.'),
});

/**
 * `{{period}}` takes a text from `periodTexts`: "Payments {{period}}" with the daily one becomes
 * "Payments a day".
 */
export const limitTexts = defineTexts({
  title: text('limits.title', 'Limits'),
  submitBtn: text('limits.submit', 'Done'),
  minimum: text('limits.minimum', 'Smallest payment'),
  transactionPeriod: text('limits.payments', 'Payments {{period}}'),
  amountPeriod: text('limits.amount', 'Amount {{period}}'),
});

/**
 * Keyed by the period's value. Each piece has to read well after "Payments" as well as after
 * "Amount".
 */
export const periodTexts = defineTexts({
  [LimitPeriod.Daily]: text('limits.period.daily', 'a day'),
  [LimitPeriod.Weekly]: text('limits.period.weekly', 'a week'),
  [LimitPeriod.Monthly]: text('limits.period.monthly', 'a month'),
});

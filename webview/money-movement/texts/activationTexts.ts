/*
 * Gathers the fixed and the counted texts of a confirmation in one object. The fixed ones come
 * from one table of keys, while the others are functions, as their words depend on a number known
 * only at the call. Each counted text has two keys, ending in ".one" and ".other".
 */
import { translate, translateTextTable } from '@/core/l10n';

/**
 * Takes the key first and the days later: with the prenote key, 1 day reads
 * "recipient.activation.prenote.one", and 0 or 3 days read "recipient.activation.prenote.other".
 */
const inDays = (key: string) => (days: number) => translate(`${key}.${days === 1 ? 'one' : 'other'}`, { days });

/** How an account elsewhere is confirmed: by two small deposits, or by two small withdrawals. */
export const activationL10n = {
  ...translateTextTable({
    button: 'recipient.activation.btn',
    cancel: 'recipient.activation.btn.cancel',
    title: 'recipient.activation.title',
    required: 'recipient.activation.required',
    range: 'recipient.activation.range',
    success: 'recipient.activation.success',
    failed: 'recipient.activation.failed',
    error: 'recipient.activation.error',
    mayBeChecked: 'recipient.activation.may-be-checked',
    deposit: {
      instruction: 'recipient.activation.deposit.instruction',
      first: 'recipient.activation.deposit.first',
      second: 'recipient.activation.deposit.second',
      pending: 'recipient.activation.deposit.pending',
    },
    withdrawal: {
      instruction: 'recipient.activation.withdrawal.instruction',
      first: 'recipient.activation.withdrawal.first',
      second: 'recipient.activation.withdrawal.second',
      pending: 'recipient.activation.withdrawal.pending',
    },
  }),
  triesLeft: (tries: number) =>
    translate(`recipient.activation.tries-left.${tries === 1 ? 'one' : 'other'}`, { tries }),
  prenotePending: inDays('recipient.activation.prenote'),
  secondaryPending: inDays('recipient.activation.secondary-prenote'),
};

/*
 * Holds the wording that asks the customer to confirm who a contact is registered to before going
 * on; the caller supplies `{{firstName}}` and `{{formattedToken}}`.
 */
import { defineTexts } from '@/core/l10n';
import { text } from './zelleText';

export const confirmRecipientTexts = defineTexts({
  subtitle: text('confirm-recipient.subtitle', 'Is this {{firstName}}?'),
  tokenText: text('confirm-recipient.token', '{{formattedToken}} is registered to {{firstName}}.'),
  continueText: text('confirm-recipient.question', 'Continue only if this is the person you mean.'),
  continueButton: text('confirm-recipient.continue', 'Yes, continue'),
  cancelButton: text('confirm-recipient.cancel', 'No, change it'),
});

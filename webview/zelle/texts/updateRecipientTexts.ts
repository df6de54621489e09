/*
 * Words the choice when a contact is already in the list under another name: take the new name,
 * keep the old one, or choose someone else.
 */
import { defineTexts } from '@/core/l10n';
import { text } from './zelleText';

/**
 * The `Update` and `Existing` entries form pairs for send, request, split and a default. The two
 * buttons shown together should come from the same pair, or they would announce different next
 * steps.
 */
export const updateRecipientTexts = defineTexts({
  message: text('update-recipient.message', 'You know this person already'),
  existingRecipient: text('update-recipient.existing', '{{token}} is in your list as {{oldName}}.'),
  sendUpdate: text('update-recipient.send-update', 'Rename and send'),
  requestUpdate: text('update-recipient.request-update', 'Rename and request'),
  splitUpdate: text('update-recipient.split-update', 'Rename and add'),
  defaultUpdate: text('update-recipient.update', 'Rename'),
  sendExisting: text('update-recipient.send-existing', 'Keep the name and send'),
  requestExisting: text('update-recipient.request-existing', 'Keep the name and request'),
  splitExisting: text('update-recipient.split-existing', 'Keep the name and add'),
  defaultExisting: text('update-recipient.keep', 'Keep the name'),
  selectRecipients: text('update-recipient.select', 'Choose someone else'),
  recipientUpdated: text('update-recipient.updated', 'The recipient has a new name.'),
});

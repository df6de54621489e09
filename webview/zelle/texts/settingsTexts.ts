/*
 * Words the settings: the customer's own contacts and tags, the details of one of them, and the
 * list of recipients with its pages for viewing, editing and deleting. Questions, buttons and
 * success messages for one task sit in the same group. Equal words in different groups still have
 * their own names, so each can be translated for its place.
 */
import { defineTexts } from '@/core/l10n';
import { text } from './zelleText';

/**
 * `place` is a fragment to be set into a longer sentence, while `failed` is a whole message that
 * stands alone.
 */
export const settingsTexts = defineTexts({
  title: text('settings.title', 'Settings'),
  profile: text('settings.profile', 'Your profile'),
  place: text('settings.place', 'your settings for payments to people'),
  failed: text('settings.failed', 'We couldn’t save this. Please try again.'),
  previous: text('settings.carousel.previous', 'Previous QR code'),
  next: text('settings.carousel.next', 'Next QR code'),
});

export const manageProfilesTexts = defineTexts({
  title: text('settings.profiles.title', 'How people find you'),
  tagsListTitle: text('settings.profiles.tags', 'Tags'),
  tokensListTitle: text('settings.profiles.tokens', 'Email addresses and phone numbers'),
  createZelleTagButton: text('settings.profiles.create-tag', 'Create a tag'),
  addNewTokensButton: text('settings.profiles.add', 'Add a contact'),
});

/**
 * Serves plain contacts as well as tags: `accountsTitle` asks for the account behind an entry,
 * `tokensTitle` for the contact behind a tag. `unregister` and `okBtn` both read Remove, but the
 * first offers the step and the second confirms it below `unregisterTitle`. `unregisterSubtitle`
 * needs `token`, so that the customer sees which contact stops working.
 */
export const tokenDetailTexts = defineTexts({
  account: text('settings.token.account', 'Account'),
  contactTitle: text('settings.token.contact', 'Contact'),
  qrCode: text('settings.token.qr-code', 'QR code'),
  unregister: text('settings.token.unregister', 'Remove'),
  unregisterTitle: text('settings.token.unregister-title', 'Remove this contact?'),
  unregisterSubtitle: text('settings.token.unregister-text', 'Nobody can pay you with {{token}} anymore.'),
  okBtn: text('settings.token.ok', 'Remove'),
  saveBtn: text('settings.token.save', 'Save'),
  cancelBtn: text('settings.token.cancel', 'Cancel'),
  unregisterSuccess: text('settings.token.unregistered', 'The contact was removed.'),
  accountsTitle: text('settings.token.accounts-title', 'Which account pays and is paid?'),
  accountUpdateSuccess: text('settings.token.account-saved', 'Your payments use another account now.'),
  tokensTitle: text('settings.token.contacts-title', 'Which contact belongs to the tag?'),
  contactUpdateSuccess: text('settings.token.contact-saved', 'The tag has a new contact.'),
});

export const manageRecipientsTexts = defineTexts({
  title: text('settings.recipients.title', 'Recipients'),
  noRecipients: text('settings.recipients.none', 'You have no recipients yet.'),
});

/**
 * Labels for what can be done with one recipient; the confirmation of a deletion has its own group
 * below.
 */
export const manageRecipientTexts = defineTexts({
  title: text('settings.recipient.title', 'Recipient'),
  sendLabel: text('settings.recipient.send', 'Send'),
  requestLabel: text('settings.recipient.request', 'Request'),
  editLabel: text('settings.recipient.edit', 'Edit'),
});

/**
 * The subtitle makes a promise: past payments and requests have to stay in the activity after the
 * recipient is deleted.
 */
export const deleteRecipientTexts = defineTexts({
  title: text('settings.recipient.delete-title', 'Delete this recipient?'),
  subtitle: text('settings.recipient.delete-text', 'What you sent and asked for stays in your activity.'),
  okBtn: text('settings.recipient.delete-ok', 'Delete'),
  cancelBtn: text('settings.recipient.delete-cancel', 'Cancel'),
});

/**
 * `deleteBtn` has another translation name than `okBtn` above, though both read Delete, so
 * changing one leaves the other as it is.
 */
export const editRecipientTexts = defineTexts({
  title: text('settings.recipient.edit-title', 'Edit recipient'),
  saveBtn: text('settings.recipient.save', 'Save'),
  deleteBtn: text('settings.recipient.delete', 'Delete'),
});

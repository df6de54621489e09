/*
 * Words the ways to a recipient: choosing one from the list, adding one by hand, looking at one's
 * details, and opening the phone's contacts. Each group is read on its own and shares nothing with
 * the others but the `text` helper, which puts the area's prefix before the name. A changed
 * placeholder has to be changed in the calling code as well.
 */
import { defineTexts } from '@/core/l10n';
import { text } from './zelleText';

/**
 * Four wordings cover a list with nothing to show. `notFound` speaks of recipients and contacts,
 * `notFoundZRCDisable` and `notFoundWeb` say that there are no recipients yet, the second also
 * asking the customer to type one, and `noHit` just says that none was found. `continueBtn` quotes
 * what was typed: with `candidate` set to Ann it reads Continue with “Ann”.
 */
export const selectRecipientTexts = defineTexts({
  title: text('recipients.title', 'Choose a recipient'),
  splitTitle: text('recipients.split-title', 'Choose who shares'),
  placeholder: text('recipients.placeholder', 'Name, email, phone or tag'),
  deleteRecipient: text('recipients.remove', 'Remove {{name}}'),
  suggested: text('recipients.suggested', 'Suggested'),
  others: text('recipients.others', 'All recipients'),
  sendAndInvite: text('recipients.invite', 'Send & invite'),
  notFound: text('recipients.none', 'No recipients or contacts found.'),
  notFoundZRCDisable: text('recipients.none-saved', 'You have no recipients yet.'),
  noHit: text('recipients.no-hit', 'No recipient found.'),
  notFoundWeb: text('recipients.none-web', 'You have no recipients yet. Type an email address, a phone number or a tag to add one.'),
  addRecipient: text('recipients.add-hint', 'Add a recipient to begin.'),
  accessContactsInfo: text('recipients.contacts-info', 'Find the people you know among your phone’s contacts.'),
  accessContactsAddRecipientInfo: text('recipients.contacts-add', 'Or add a recipient yourself.'),
  scanQRCode: text('recipients.scan-qr', 'Scan a QR code'),
  viewQRCode: text('recipients.view-qr', 'Show your QR code'),
  invalidQRCode: text('recipients.invalid-qr', 'This QR code belongs to nobody we can pay.'),
  enterAmountBtn: text('recipients.enter-amount', 'Enter amount'),
  continueBtn: text('recipients.continue', 'Continue with “{{candidate}}”'),
  accessContactsBtn: text('recipients.access-contacts', 'Show contacts'),
  addNewRecipientBtn: text('recipients.add-new', 'Add a recipient'),
});

/**
 * Prompts, field errors and results of the save are kept apart. `invalidName` asks for a missing
 * name while `namePattern` objects to its characters, and `notReady` is about a person who can't
 * be reached now, not about a mistyped contact. `place` is a fragment without a capital or full
 * stop, because it lands inside a sentence: Check your recipients before you try again.
 */
export const createRecipientTexts = defineTexts({
  title: text('create-recipient.title', 'Add a recipient'),
  submitBtn: text('create-recipient.submit', 'Continue'),
  name: text('create-recipient.name', 'Name'),
  token: text('create-recipient.token', 'Email address, U.S. phone number or tag'),
  tokenPlaceholder: text('create-recipient.token-placeholder', 'name@example.com'),
  devicePrompt: text('create-recipient.device-prompt', 'Check the details from your phone.'),
  namePrompt: text('create-recipient.name-prompt', 'What is this person’s name?'),
  tokenPrompt: text('create-recipient.token-prompt', 'How can this person be reached?'),
  invalidName: text('create-recipient.invalid-name', 'Enter a name.'),
  namePattern: text('create-recipient.name-pattern', 'Please leave out special characters.'),
  invalidToken: text('create-recipient.invalid-token', 'Enter an email address, a U.S. phone number or a tag.'),
  addDeviceContactBtn: text('create-recipient.device-contact', 'Choose from your phone’s contacts'),
  error: text('create-recipient.error', 'This isn’t an email address, a U.S. phone number or a tag.'),
  notReady: text('create-recipient.not-ready', 'We can’t reach this person right now. Please try again later.'),
  saved: text('create-recipient.saved', 'The recipient is saved.'),
  failed: text('create-recipient.failed', 'We couldn’t save this recipient. Please try again.'),
  place: text('create-recipient.place', 'your recipients', 'Stands in "Check … before you try again"'),
});

/**
 * The two lines take different params: `paymentProfileName` is the name of the enrolment, `token`
 * the contact that is paid.
 */
export const recipientDetailsTexts = defineTexts({
  enrolledAs: text('recipient-details.enrolled-as', 'Enrolled as {{paymentProfileName}}'),
  tokenHeading: text('recipient-details.token', 'Sent to {{token}}'),
});

/**
 * The two explanations belong together: one tells what the sign beside a contact means, the other
 * what happens for contacts without it.
 */
export const readyContactsTexts = defineTexts({
  title: text('ready-contacts.title', 'Your contacts'),
  subtitle: text('ready-contacts.subtitle', 'Find the people you know among your phone’s contacts, and pay them at once.'),
  allowAccess: text('ready-contacts.allow', 'Allow access'),
  accessAllowed: text('ready-contacts.allowed', 'Continue'),
  cancelTitle: text('ready-contacts.later', 'Not now'),
  zelleLogoExplanation: text('ready-contacts.enrolled', 'A contact with this sign is in the network and gets the money directly.'),
  unenrolledContactExplanation: text('ready-contacts.not-enrolled', 'We tell everyone else how to join.'),
});

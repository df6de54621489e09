/*
 * Holds the default texts for recovering a user name, under the keys by which they are looked up.
 * Each entry is made by the helper text, which adds what the bundle has in common, and the whole
 * object is spread into DefaultRecoveryTexts together with those of the other flows. There a key
 * that also occurs in a later spread would be replaced without notice, so the keys keep the prefix
 * forgot-username.
 */
import { RecoveryBundle } from '../../recovery/steps';
import { defaultsOf } from './defaultsOf';

/**
 * Fixes the bundle for every entry below. The details come last in the result and so win over the
 * common version: text('CANCEL', 'Button that ends the flow') has version 4.13, and the same call
 * with { version: '4.14' } has 4.14. Details that hold just substitutionParams leave 4.13 in
 * place, as with the length of a card number. The type of the details leaves out value,
 * description and bundle, so these can't be overridden there.
 */
const text = defaultsOf(RecoveryBundle.ForgotUsername);

/**
 * A placeholder in double braces has its name repeated in substitutionParams: {{num}} goes with
 * ['num'], {{destination}} with ['destination'], and a renamed one must change in both places. A
 * text with Markdown in it, such as the bold destination below the passcode heading, carries the
 * contentType md. The entries of the pass-code and select-mfa steps all state version 4.14
 * themselves, so a new one there needs it too, or it falls back to 4.13. The message for a missing
 * answer stands under validation, not under the question step like its neighbours.
 */
export const forgotUsernameDefaults = {
  'forgot-username.step.pageTitle': text('Forgot Username', 'Title of the page'),
  'forgot-username.form.help.text': text('', 'Help below the fields', { version: '4.14', contentType: 'md' }),
  'forgot-username.step.success.modal.title': text('Success', 'Title of the success dialog'),
  'forgot-username.step.success.modal.text': text(
    'Forgot user name is complete. You will find your user name in the User Name field of the login page.',
    'Text of the success dialog',
  ),
  'forgot-username.step.verification.label': text('Verification', 'Name in the list of steps'),
  'forgot-username.step.verification.title': text('Forgot User Name', 'Heading'),
  'forgot-username.step.verification.sub-title': text('Please enter your credentials.', 'Line below the heading'),
  'forgot-username.step.verification.type.label': text('Verification Type', 'Label: way to verify'),
  'forgot-username.step.verification.account-radio.label': text('Account Number', 'Label: choice "account"'),
  'forgot-username.step.verification.account.label': text('Account Number', 'Label: account number'),
  'forgot-username.step.verification.account.placeholder': text('Account Number', 'Placeholder: account number'),
  'forgot-username.step.verification.account.required': text(
    'Enter an Account Number',
    'Message when empty: account number',
  ),
  'forgot-username.step.verification.account.numeric': text(
    'Enter a numeric Account Number',
    'Message when not all digits: account number',
  ),
  'forgot-username.step.verification.account.cc-length': text(
    'Credit Card Number must be {{num}} digits',
    'Message when a card number has another length',
    { substitutionParams: ['num'] },
  ),
  'forgot-username.step.verification.account-type.label': text('Account Type', 'Label: account type'),
  'forgot-username.step.verification.account-type.placeholder': text('Account Type', 'Placeholder: account type'),
  'forgot-username.step.verification.account-type.deposit': text('Deposit', 'Account type: deposit'),
  'forgot-username.step.verification.account-type.loan': text('Loan', 'Account type: loan'),
  'forgot-username.step.verification.account-type.credit-card': text('Credit Card', 'Account type: credit card'),
  'forgot-username.step.verification.account-type.required': text(
    'Select an Account Type',
    'Message when empty: account type',
  ),
  'forgot-username.step.verification.ssn-radio.label': text(
    'Social Security Number or Tax ID',
    'Label: choice "tax number"',
  ),
  'forgot-username.step.verification.full-ssn.label': text('Full SSN/Tax ID', 'Label: tax number'),
  'forgot-username.step.verification.full-ssn.placeholder': text('XXXXXXXXX', 'Placeholder: tax number'),
  'forgot-username.step.verification.full-ssn.required': text(
    'Enter an SSN or Tax ID',
    'Message when empty: tax number',
  ),
  'forgot-username.step.verification.full-ssn.length': text(
    'SSN/TaxID must be {{num}} digits',
    'Message when the length is wrong: tax number',
    { substitutionParams: ['num'] },
  ),
  'forgot-username.step.verification.phone.label': text('Phone Number', 'Label: phone number'),
  'forgot-username.step.verification.phone.placeholder': text('XXXXXXXXXX', 'Placeholder: phone number'),
  'forgot-username.step.verification.phone.required': text(
    'Enter a Phone Number',
    'Message when empty: phone number',
  ),
  'forgot-username.step.verification.phone.length': text(
    'Phone Number must contain {{num}} digits',
    'Message when the length is wrong: phone number',
    { substitutionParams: ['num'] },
  ),
  'forgot-username.step.verification.date-of-birth.label': text('Date of Birth', 'Label: date of birth'),
  'forgot-username.step.verification.date-of-birth.placeholder': text('MM/DD/YYYY', 'Placeholder: date of birth'),
  'forgot-username.step.verification.date-of-birth.required': text(
    'Enter a Date of Birth',
    'Message when empty: date of birth',
  ),
  'forgot-username.step.verification.btn.submit': text('NEXT', 'Button that goes on'),
  'forgot-username.step.verification.btn.cancel': text('CANCEL', 'Button that ends the flow'),
  'forgot-username.step.pass-code.label': text('OTP', 'Name in the list of steps', { version: '4.14' }),
  'forgot-username.step.pass-code.title': text('One Time Passcode', 'Heading', { version: '4.14' }),
  'forgot-username.step.pass-code.sub-title': text(
    'Enter the passcode that was sent to **`{{destination}}`**.',
    'Line below the heading',
    { version: '4.14', contentType: 'md', substitutionParams: ['destination'] },
  ),
  'forgot-username.step.pass-code.input.label': text('Passcode', 'Label: passcode', { version: '4.14' }),
  'forgot-username.step.pass-code.input.placeholder': text(
    'Enter Passcode',
    'Placeholder: passcode',
    { version: '4.14' },
  ),
  'forgot-username.step.pass-code.error': text(
    'Enter a Passcode',
    'Message when empty: passcode',
    { version: '4.14' },
  ),
  'forgot-username.step.pass-code.resend.success': text(
    'Passcode was resent',
    'Notice after a new passcode was sent',
    { version: '4.14' },
  ),
  'forgot-username.step.pass-code.resend.text': text(
    'Did not receive the passcode?',
    'Question before the button for a new passcode',
    { version: '4.14' },
  ),
  'forgot-username.step.pass-code.btn.resend': text(
    'RESEND PASSCODE',
    'Button for a new passcode',
    { version: '4.14' },
  ),
  'forgot-username.step.pass-code.btn.submit': text('NEXT', 'Button that goes on', { version: '4.14' }),
  'forgot-username.step.pass-code.btn.cancel': text('CANCEL', 'Button that ends the flow', { version: '4.14' }),
  'forgot-username.step.select-mfa.title': text(
    'One Time Passcode Delivery Selection',
    'Heading',
    { version: '4.14' },
  ),
  'forgot-username.step.select-mfa.sub-title': text(
    'How should we deliver your one-time passcode?',
    'Line below the heading',
    { version: '4.14' },
  ),
  'forgot-username.step.select-mfa.group.label': text(
    'Select Destination',
    'Name of the list of destinations',
    { version: '4.14' },
  ),
  'forgot-username.step.select-mfa.sms.label': text('(SMS)', 'After a number for text messages', { version: '4.14' }),
  'forgot-username.step.select-mfa.voice.label': text('(VOICE)', 'After a number for calls', { version: '4.14' }),
  'forgot-username.step.select-mfa.email.label': text('', 'After an e-mail address', { version: '4.14' }),
  'forgot-username.step.select-mfa.required': text(
    'Please select a destination',
    'Message when no destination is chosen',
    { version: '4.14' },
  ),
  'forgot-username.step.select-mfa.btn.submit': text('SEND CODE', 'Button that goes on', { version: '4.14' }),
  'forgot-username.step.select-mfa.btn.cancel': text('CANCEL', 'Button that ends the flow', { version: '4.14' }),
  'forgot-username.step.question.label': text('Question', 'Name in the list of steps'),
  'forgot-username.step.question.title': text('Forgot User Name Recovery Question', 'Heading'),
  'forgot-username.step.question.sub-title': text(
    'Answer your forgot user name recovery question below.',
    'Line below the heading',
  ),
  'forgot-username.step.question.answer.placeholder': text('Secret answer', 'Placeholder: answer'),
  'forgot-username.validation.answer.required': text('Enter an answer', 'Message when empty: answer'),
  'forgot-username.step.question.btn.submit': text('SUBMIT', 'Button that goes on'),
  'forgot-username.step.question.btn.cancel': text('CANCEL', 'Button that ends the flow'),
};

import { RecoveryBundle } from '../../recovery/steps';
import { defaultsOf } from './defaultsOf';

const text = defaultsOf(RecoveryBundle.ForgotUsername);

export const forgotUsernameDefaults = {
  'forgot-username.step.pageTitle': text('Find your user name', 'Title of the page'),
  'forgot-username.form.help.text': text('', 'Help below the fields', { version: '4.14', contentType: 'md' }),
  'forgot-username.step.success.modal.title': text('You’re all set', 'Title of the success dialog'),
  'forgot-username.step.success.modal.text': text(
    'We found your user name and filled it in for you on the sign-in page.',
    'Text of the success dialog',
  ),
  'forgot-username.step.verification.label': text('About you', 'Name in the list of steps'),
  'forgot-username.step.verification.title': text('Let’s confirm it’s you', 'Heading'),
  'forgot-username.step.verification.sub-title': text('Then we can look up your user name.', 'Line below the heading'),
  'forgot-username.step.verification.type.label': text('How should we look you up?', 'Label: way to verify'),
  'forgot-username.step.verification.account-radio.label': text('Account number', 'Label: choice "account"'),
  'forgot-username.step.verification.account.label': text('Account number', 'Label: account number'),
  'forgot-username.step.verification.account.placeholder': text('Account number', 'Placeholder: account number'),
  'forgot-username.step.verification.account.required': text(
    'Enter your account number.',
    'Message when empty: account number',
  ),
  'forgot-username.step.verification.account.numeric': text(
    'Use digits only.',
    'Message when not all digits: account number',
  ),
  'forgot-username.step.verification.account.cc-length': text(
    'A card number has {{num}} digits.',
    'Message when a card number has another length',
    { substitutionParams: ['num'] },
  ),
  'forgot-username.step.verification.account-type.label': text('Account type', 'Label: account type'),
  'forgot-username.step.verification.account-type.placeholder': text('Account type', 'Placeholder: account type'),
  'forgot-username.step.verification.account-type.deposit': text('Deposit', 'Account type: deposit'),
  'forgot-username.step.verification.account-type.loan': text('Loan', 'Account type: loan'),
  'forgot-username.step.verification.account-type.credit-card': text('Credit card', 'Account type: credit card'),
  'forgot-username.step.verification.account-type.required': text(
    'Choose an account type.',
    'Message when empty: account type',
  ),
  'forgot-username.step.verification.ssn-radio.label': text(
    'Social Security number or tax ID',
    'Label: choice "tax number"',
  ),
  'forgot-username.step.verification.full-ssn.label': text('SSN or tax ID', 'Label: tax number'),
  'forgot-username.step.verification.full-ssn.placeholder': text('9 digits', 'Placeholder: tax number'),
  'forgot-username.step.verification.full-ssn.required': text(
    'Enter your SSN or tax ID.',
    'Message when empty: tax number',
  ),
  'forgot-username.step.verification.full-ssn.length': text(
    'Enter all {{num}} digits.',
    'Message when the length is wrong: tax number',
    { substitutionParams: ['num'] },
  ),
  'forgot-username.step.verification.phone.label': text('Phone number', 'Label: phone number'),
  'forgot-username.step.verification.phone.placeholder': text('10 digits', 'Placeholder: phone number'),
  'forgot-username.step.verification.phone.required': text(
    'Enter your phone number.',
    'Message when empty: phone number',
  ),
  'forgot-username.step.verification.phone.length': text(
    'Enter all {{num}} digits of your phone number.',
    'Message when the length is wrong: phone number',
    { substitutionParams: ['num'] },
  ),
  'forgot-username.step.verification.date-of-birth.label': text('Date of birth', 'Label: date of birth'),
  'forgot-username.step.verification.date-of-birth.placeholder': text('MM/DD/YYYY', 'Placeholder: date of birth'),
  'forgot-username.step.verification.date-of-birth.required': text(
    'Enter your date of birth.',
    'Message when empty: date of birth',
  ),
  'forgot-username.step.verification.btn.submit': text('Next', 'Button that goes on'),
  'forgot-username.step.verification.btn.cancel': text('Cancel', 'Button that ends the flow'),
  'forgot-username.step.pass-code.label': text('Code', 'Name in the list of steps', { version: '4.14' }),
  'forgot-username.step.pass-code.title': text('Enter your code', 'Heading', { version: '4.14' }),
  'forgot-username.step.pass-code.sub-title': text(
    'We sent a code to **`{{destination}}`**. It may take a minute to arrive.',
    'Line below the heading',
    { version: '4.14', contentType: 'md', substitutionParams: ['destination'] },
  ),
  'forgot-username.step.pass-code.input.label': text('Code', 'Label: passcode', { version: '4.14' }),
  'forgot-username.step.pass-code.input.placeholder': text(
    'Code',
    'Placeholder: passcode',
    { version: '4.14' },
  ),
  'forgot-username.step.pass-code.error': text(
    'Enter the code from our message.',
    'Message when empty: passcode',
    { version: '4.14' },
  ),
  'forgot-username.step.pass-code.resend.success': text(
    'A new code is on its way.',
    'Notice after a new passcode was sent',
    { version: '4.14' },
  ),
  'forgot-username.step.pass-code.resend.text': text(
    'No code yet?',
    'Question before the button for a new passcode',
    { version: '4.14' },
  ),
  'forgot-username.step.pass-code.btn.resend': text(
    'Send it again',
    'Button for a new passcode',
    { version: '4.14' },
  ),
  'forgot-username.step.pass-code.btn.submit': text('Next', 'Button that goes on', { version: '4.14' }),
  'forgot-username.step.pass-code.btn.cancel': text('Cancel', 'Button that ends the flow', { version: '4.14' }),
  'forgot-username.step.select-mfa.title': text(
    'Where should we send your code?',
    'Heading',
    { version: '4.14' },
  ),
  'forgot-username.step.select-mfa.sub-title': text(
    'The code works once. It shows us that it’s you.',
    'Line below the heading',
    { version: '4.14' },
  ),
  'forgot-username.step.select-mfa.group.label': text(
    'Destination',
    'Name of the list of destinations',
    { version: '4.14' },
  ),
  'forgot-username.step.select-mfa.sms.label': text('by text message', 'After a number for text messages', { version: '4.14' }),
  'forgot-username.step.select-mfa.voice.label': text('by phone call', 'After a number for calls', { version: '4.14' }),
  'forgot-username.step.select-mfa.email.label': text('by email', 'After an e-mail address', { version: '4.14' }),
  'forgot-username.step.select-mfa.required': text(
    'Choose where we should send your code.',
    'Message when no destination is chosen',
    { version: '4.14' },
  ),
  'forgot-username.step.select-mfa.btn.submit': text('Send code', 'Button that goes on', { version: '4.14' }),
  'forgot-username.step.select-mfa.btn.cancel': text('Cancel', 'Button that ends the flow', { version: '4.14' }),
  'forgot-username.step.question.label': text('Question', 'Name in the list of steps'),
  'forgot-username.step.question.title': text('Answer your security question', 'Heading'),
  'forgot-username.step.question.sub-title': text(
    'You chose this question when you enrolled.',
    'Line below the heading',
  ),
  'forgot-username.step.question.answer.placeholder': text('Your answer', 'Placeholder: answer'),
  'forgot-username.validation.answer.required': text('Enter your answer.', 'Message when empty: answer'),
  'forgot-username.step.question.btn.submit': text('Next', 'Button that goes on'),
  'forgot-username.step.question.btn.cancel': text('Cancel', 'Button that ends the flow'),
};

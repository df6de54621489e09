/** Text keys by their place on the screens. */
export const forgotUsernameTexts = {
  pageTitle: 'forgot-username.step.pageTitle',
  helpText: 'forgot-username.form.help.text',
  successModal: {
    title: 'forgot-username.step.success.modal.title',
    text: 'forgot-username.step.success.modal.text',
  },
  FORGOT_USERNAME: {
    stepLabel: 'forgot-username.step.verification.label',
    title: 'forgot-username.step.verification.title',
    subtitle: 'forgot-username.step.verification.sub-title',
    verificationType: { label: 'forgot-username.step.verification.type.label' },
    accountRadio: { label: 'forgot-username.step.verification.account-radio.label' },
    account: {
      label: 'forgot-username.step.verification.account.label',
      placeholder: 'forgot-username.step.verification.account.placeholder',
      validation: {
        required: 'forgot-username.step.verification.account.required',
        numeric: 'forgot-username.step.verification.account.numeric',
        ccLength: 'forgot-username.step.verification.account.cc-length',
      },
    },
    accountType: {
      label: 'forgot-username.step.verification.account-type.label',
      placeholder: 'forgot-username.step.verification.account-type.placeholder',
      values: {
        DP: 'forgot-username.step.verification.account-type.deposit',
        LN: 'forgot-username.step.verification.account-type.loan',
        CC: 'forgot-username.step.verification.account-type.credit-card',
      },
      validation: { required: 'forgot-username.step.verification.account-type.required' },
    },
    ssnRadio: { label: 'forgot-username.step.verification.ssn-radio.label' },
    fullSSN: {
      label: 'forgot-username.step.verification.full-ssn.label',
      placeholder: 'forgot-username.step.verification.full-ssn.placeholder',
      validation: {
        required: 'forgot-username.step.verification.full-ssn.required',
        length: 'forgot-username.step.verification.full-ssn.length',
      },
    },
    phone: {
      label: 'forgot-username.step.verification.phone.label',
      placeholder: 'forgot-username.step.verification.phone.placeholder',
      validation: {
        required: 'forgot-username.step.verification.phone.required',
        length: 'forgot-username.step.verification.phone.length',
      },
    },
    dateOfBirth: {
      label: 'forgot-username.step.verification.date-of-birth.label',
      placeholder: 'forgot-username.step.verification.date-of-birth.placeholder',
      validation: { required: 'forgot-username.step.verification.date-of-birth.required' },
    },
    submitButton: 'forgot-username.step.verification.btn.submit',
    cancelButton: 'forgot-username.step.verification.btn.cancel',
  },
  MFA_FORGOT_USERNAME: {
    stepLabel: 'forgot-username.step.pass-code.label',
    title: 'forgot-username.step.pass-code.title',
    subtitle: 'forgot-username.step.pass-code.sub-title',
    oob: {
      label: 'forgot-username.step.pass-code.input.label',
      placeholder: 'forgot-username.step.pass-code.input.placeholder',
      validation: { required: 'forgot-username.step.pass-code.error' },
    },
    resendSuccess: 'forgot-username.step.pass-code.resend.success',
    resendText: 'forgot-username.step.pass-code.resend.text',
    resendButton: 'forgot-username.step.pass-code.btn.resend',
    submitButton: 'forgot-username.step.pass-code.btn.submit',
    cancelButton: 'forgot-username.step.pass-code.btn.cancel',
  },
  SELECT_MFA_FORGOT_USERNAME: {
    title: 'forgot-username.step.select-mfa.title',
    subtitle: 'forgot-username.step.select-mfa.sub-title',
    destinationGroupLabel: 'forgot-username.step.select-mfa.group.label',
    destination: {
      sms: 'forgot-username.step.select-mfa.sms.label',
      voice: 'forgot-username.step.select-mfa.voice.label',
      email: 'forgot-username.step.select-mfa.email.label',
    },
    required: 'forgot-username.step.select-mfa.required',
    submitButton: 'forgot-username.step.select-mfa.btn.submit',
    cancelButton: 'forgot-username.step.select-mfa.btn.cancel',
  },
  SECURITY_QUESTION_FORGOT_USERNAME: {
    stepLabel: 'forgot-username.step.question.label',
    title: 'forgot-username.step.question.title',
    subtitle: 'forgot-username.step.question.sub-title',
    answer: {
      label: '',
      placeholder: 'forgot-username.step.question.answer.placeholder',
      validation: { required: 'forgot-username.validation.answer.required' },
    },
    submitButton: 'forgot-username.step.question.btn.submit',
    cancelButton: 'forgot-username.step.question.btn.cancel',
  },
} as const;

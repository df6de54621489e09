/** Text keys by their place on the screens. */
export const forgotPasswordTexts = {
  pageTitle: 'forgot-password.step.pageTitle',
  helpText: 'forgot-password.form.help.text',
  FORGOT_PASSWORD: {
    stepLabel: 'forgot-password.step.username.label',
    title: 'forgot-password.step.username.title',
    subtitle: 'forgot-password.step.username.sub-title',
    loginId: {
      label: 'forgot-password.step.username.input.label',
      placeholder: 'forgot-password.step.username.input.placeholder',
      validation: { required: 'forgot-password.step.username.input.validate.required' },
    },
    submitButton: 'forgot-password.step.username.btn.submit',
    cancelButton: 'forgot-password.step.username.btn.cancel',
  },
  VERIFICATION_FORGOT_PASSWORD: {
    stepLabel: 'forgot-password.step.verification.label',
    title: 'forgot-password.step.verification.title',
    subtitle: 'forgot-password.step.verification.sub-title',
    loginId: {
      label: 'forgot-password.step.verification.login-id.label',
      placeholder: 'forgot-password.step.verification.login-id.placeholder',
    },
    firstName: {
      label: 'forgot-password.step.verification.first-name.label',
      placeholder: 'forgot-password.step.verification.first-name.placeholder',
      validation: { required: 'forgot-password.validation.first-name.required' },
    },
    lastName: {
      label: 'forgot-password.step.verification.last-name.label',
      placeholder: 'forgot-password.step.verification.last-name.placeholder',
      validation: { required: 'forgot-password.validation.last-name.required' },
    },
    ssnLast5: {
      label: 'forgot-password.step.verification.ssn-last-5.label',
      placeholder: 'forgot-password.step.verification.ssn-last-5.placeholder',
      validation: {
        required: 'forgot-password.validation.ssn-last-5.required',
        length: 'forgot-password.validation.ssn-last-5.length',
      },
    },
    dateOfBirth: {
      label: 'forgot-password.step.verification.date-of-birth.label',
      placeholder: 'forgot-password.step.verification.date-of-birth.placeholder',
      validation: { required: 'forgot-password.validation.date-of-birth.required' },
    },
    submitButton: 'forgot-password.step.verification.btn.submit',
    cancelButton: 'forgot-password.step.verification.btn.cancel',
  },
  MFA_FORGOT_PASSWORD: {
    stepLabel: 'forgot-password.step.pass-code.label',
    title: 'forgot-password.step.pass-code.title',
    subtitle: 'forgot-password.step.pass-code.sub-title',
    oob: {
      label: 'forgot-password.step.pass-code.input.label',
      placeholder: 'forgot-password.step.pass-code.input.placeholder',
      validation: { required: 'forgot-password.step.pass-code.error' },
    },
    resendSuccess: 'forgot-password.step.pass-code.resend.success',
    resendText: 'forgot-password.step.pass-code.resend.text',
    resendButton: 'forgot-password.step.pass-code.btn.resend',
    submitButton: 'forgot-password.step.pass-code.btn.submit',
    cancelButton: 'forgot-password.step.pass-code.btn.cancel',
  },
  SELECT_MFA_FORGOT_PASSWORD: {
    title: 'forgot-password.step.select-mfa.title',
    subtitle: 'forgot-password.step.select-mfa.sub-title',
    destinationGroupLabel: 'forgot-password.step.select-mfa.group.label',
    destination: {
      sms: 'forgot-password.step.select-mfa.sms.label',
      voice: 'forgot-password.step.select-mfa.voice.label',
      email: 'forgot-password.step.select-mfa.email.label',
    },
    required: 'forgot-password.step.select-mfa.required',
    submitButton: 'forgot-password.step.select-mfa.btn.submit',
    cancelButton: 'forgot-password.step.select-mfa.btn.cancel',
  },
  SECURITY_QUESTION_FORGOT_PASSWORD: {
    stepLabel: 'forgot-password.step.question.label',
    title: 'forgot-password.step.question.title',
    subtitle: 'forgot-password.step.question.sub-title',
    secretQuestion: {
      label: '',
      placeholder: 'forgot-password.step.question.answer.placeholder',
      validation: { required: 'forgot-password.validation.answer.required' },
    },
    submitButton: 'forgot-password.step.question.btn.submit',
    cancelButton: 'forgot-password.step.question.btn.cancel',
  },
  CREATE_PASSWORD: {
    stepLabel: 'forgot-password.step.create-password.label',
    title: 'forgot-password.step.create-password.title',
    subtitle: 'password.pattern-description',
    newPassword: {
      label: 'forgot-password.step.create-password.password.label',
      placeholder: 'forgot-password.step.create-password.password.placeholder',
      validation: { required: 'forgot-password.step.create-password.password.validate.required' },
    },
    confirmNewPassword: {
      label: 'forgot-password.step.create-password.confirm.label',
      placeholder: 'forgot-password.step.create-password.confirm.placeholder',
      validation: {
        required: 'forgot-password.step.create-password.confirm.validate.required',
        match: 'forgot-password.step.create-password.confirm.validate.match',
      },
    },
    successModal: {
      title: 'forgot-password.step.success.modal.title',
      text: 'forgot-password.step.success.modal.text',
    },
    submitButton: 'forgot-password.step.create-password.btn.submit',
    cancelButton: 'forgot-password.step.create-password.btn.cancel',
  },
} as const;

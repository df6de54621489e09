/** Text keys by their place on the screens. */
export const selfEnrollmentTexts = {
  pageTitle: 'self-enrollment.step.pageTitle',
  helpText: 'self-enrollment.form.help.text',
  SelfEnrollment: {
    cancelModal: {
      title: 'self-enrollment.cancel-enroll.title',
      text: 'self-enrollment.cancel-enroll.text',
      confirmButtonText: 'self-enrollment.cancel-enroll.btn.confirm',
      cancelButtonText: 'self-enrollment.cancel-enroll.btn.cancel',
    },
    successModal: { title: 'self-enrollment.success-enroll.title', text: 'self-enrollment.success-enroll.text' },
    navGuard: { title: 'self-enrollment.leave-enroll.title', text: 'self-enrollment.leave-enroll.text' },
  },
  VALIDATE: {
    stepLabel: 'self-enrollment.validate.nav.title',
    title: 'self-enrollment.validate.title',
    subtitle: 'self-enrollment.validate.sub-title',
    account: {
      label: 'self-enrollment.validate.account.label',
      placeholder: 'self-enrollment.validate.account.placeholder',
      validation: {
        required: 'self-enrollment.validation.account.required',
        numeric: 'self-enrollment.validation.account.numeric',
        ccLength: 'self-enrollment.validation.account.cc-length',
      },
    },
    accountType: {
      label: 'self-enrollment.validate.account-type.label',
      placeholder: 'self-enrollment.validate.account-type.placeholder',
      values: {
        DP: 'self-enrollment.validate.account-type.deposit',
        LN: 'self-enrollment.validate.account-type.loan',
        CC: 'self-enrollment.validate.account-type.credit-card',
      },
      validation: { required: 'self-enrollment.validation.account-type.required' },
    },
    firstName: {
      label: 'self-enrollment.validate.first-name.label',
      placeholder: 'self-enrollment.validate.first-name.placeholder',
      validation: { required: 'self-enrollment.validation.first-name.required' },
    },
    lastName: {
      label: 'self-enrollment.validate.last-name.label',
      placeholder: 'self-enrollment.validate.last-name.placeholder',
      validation: { required: 'self-enrollment.validation.last-name.required' },
    },
    ssnLast5: {
      label: 'self-enrollment.validate.ssn-last-5.label',
      placeholder: 'self-enrollment.validate.ssn-last-5.placeholder',
      validation: {
        required: 'self-enrollment.validation.ssn-last-5.required',
        length: 'self-enrollment.validation.ssn-last-5.length',
      },
    },
    dateOfBirth: {
      label: 'self-enrollment.validate.date-of-birth.label',
      placeholder: 'self-enrollment.validate.date-of-birth.placeholder',
      validation: { required: 'self-enrollment.validation.date-of-birth.required' },
    },
    phone: {
      label: 'self-enrollment.validate.phone.label',
      placeholder: 'self-enrollment.validate.phone.placeholder',
      validation: {
        required: 'self-enrollment.validation.phone.required',
        length: 'self-enrollment.validation.phone.length',
      },
    },
    submitButton: 'self-enrollment.btn.next',
    cancelButton: 'self-enrollment.btn.cancel',
  },
  USERNAME: {
    stepLabel: 'self-enrollment.username.nav.title',
    title: 'self-enrollment.username.title',
    subtitle: 'self-enrollment.username.sub-title',
    loginId: {
      label: 'self-enrollment.username.login-id.label',
      placeholder: 'self-enrollment.username.login-id.placeholder',
      validation: { required: 'self-enrollment.validation.login-id.required' },
    },
    confirmLoginId: {
      label: 'self-enrollment.username.confirm-login-id.label',
      placeholder: 'self-enrollment.username.confirm-login-id.placeholder',
      validation: {
        required: 'self-enrollment.validation.confirm-login-id.required',
        match: 'self-enrollment.validation.confirm-login-id.match',
      },
    },
    submitButton: 'self-enrollment.btn.next',
    cancelButton: 'self-enrollment.btn.cancel',
  },
  PASSWORD: {
    stepLabel: 'self-enrollment.password.nav.title',
    title: 'self-enrollment.password.title',
    subtitle: 'password.pattern-description',
    password: {
      label: 'self-enrollment.password.password.label',
      placeholder: 'self-enrollment.password.password.placeholder',
      validation: { required: 'self-enrollment.validation.password.required' },
    },
    confirmPassword: {
      label: 'self-enrollment.password.confirm-password.label',
      placeholder: 'self-enrollment.password.confirm-password.placeholder',
      validation: {
        required: 'self-enrollment.validation.confirm-password.required',
        match: 'self-enrollment.validation.confirm-password.match',
      },
    },
    submitButton: 'self-enrollment.btn.next',
    cancelButton: 'self-enrollment.btn.cancel',
  },
} as const;

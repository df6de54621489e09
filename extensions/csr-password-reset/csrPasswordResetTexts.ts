/** What the bank asks in turn. */
export const CsrStep = { VerifyUser: 'CSR_PASSWORD_RESET', CreatePassword: 'CSR_CREATE_PASSWORD' } as const;
/**
 * Type and constant share a name, so one import serves for both. The type is the union
 * 'CSR_PASSWORD_RESET' | 'CSR_CREATE_PASSWORD'; without "as const" above it would widen to string.
 * The values are compared with the type of the bank's challenge and must match it exactly. A
 * further step needs an entry in the texts below and, in the wizard, a component in steps and a
 * place in states: without the component the customer gets the view for trying again, and without
 * the place findIndex gives -1 as the position.
 */
export type CsrStep = (typeof CsrStep)[keyof typeof CsrStep];

/** Text keys, all in the application's own texts. */
export const csrPasswordResetTexts = {
  [CsrStep.VerifyUser]: {
    pageTitle: 'csr-password-reset.page.title',
    stepLabel: 'csr-password-reset.verify.step',
    title: 'csr-password-reset.verify.title',
    subTitle: 'csr-password-reset.verify.sub-title',
    username: {
      label: 'csr-password-reset.verify.username.label',
      placeholder: 'csr-password-reset.verify.username.placeholder',
      required: 'csr-password-reset.verify.username.required',
    },
    otpCode: {
      label: 'csr-password-reset.verify.code.label',
      placeholder: 'csr-password-reset.verify.code.placeholder',
      required: 'csr-password-reset.verify.code.required',
    },
    submitButton: 'csr-password-reset.verify.btn.submit',
    cancelButton: 'csr-password-reset.verify.btn.cancel',
    successModal: { title: 'csr-password-reset.success.title', text: 'csr-password-reset.success.text' },
  },
  [CsrStep.CreatePassword]: {
    stepLabel: 'csr-password-reset.create.step',
    title: 'csr-password-reset.create.title',
    subTitle: 'csr-password-reset.create.sub-title',
    usernameLabel: 'csr-password-reset.create.username.label',
    password: {
      label: 'csr-password-reset.create.password.label',
      placeholder: 'csr-password-reset.create.password.placeholder',
      required: 'csr-password-reset.create.password.required',
    },
    confirmPassword: {
      label: 'csr-password-reset.create.confirm.label',
      placeholder: 'csr-password-reset.create.confirm.placeholder',
      required: 'csr-password-reset.create.confirm.required',
      match: 'csr-password-reset.create.confirm.match',
    },
    submitButton: 'csr-password-reset.create.btn.submit',
    cancelButton: 'csr-password-reset.create.btn.cancel',
  },
} as const;

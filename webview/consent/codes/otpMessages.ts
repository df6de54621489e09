/*
 * Gathers the texts of the code form in one place, grouped by its two steps. Each entry is a
 * function, so the text is looked up when it is needed and not when the module loads.
 */
import { translate, translateCode } from '@/core/l10n';

export const otpMessages = {
  title: () => translate('otp.title'),
  cancel: () => translate('otp.btn.cancel'),
  /** A bank may have written one text for both steps. */
  next: (isCodeStep: boolean) => translate(isCodeStep ? 'otp.btn.verify' : 'otp.btn.send', translate('otp.btn.next')),
  destinations: {
    description: () => translate('otp.destinations.description'),
    none: () => translate('otp.destinations.none'),
    label: () => translate('otp.destinations.label'),
    // A type of 'EMAIL', for example, looks up 'otp.destinations.email.label'.
    kind: (type: string) => translateCode(`otp.destinations.${type.toLowerCase()}.label`, type),
    error: () => translate('otp.destinations.error'),
  },
  verify: {
    description: (destination: string) => translate('otp.verify.description', { destination }),
    label: () => translate('otp.verify.label'),
    placeholder: () => translate('otp.verify.placeholder'),
    error: () => translate('otp.verify.error'),
    resendDescription: () => translate('otp.verify.resend.description'),
    resendLabel: () => translate('otp.verify.resend.label'),
    resendSuccess: () => translate('otp.verify.resend.success'),
  },
};

/*
 * Words a dialog that asks for a code, offers to send it again and tells when sending failed.
 */
import { translateTextTable } from '@/core/l10n';

/**
 * resend is the button, resendDescription the text that goes with it, and resent the message
 * afterwards.
 */
export const outOfBandL10n = translateTextTable({
  title: 'out-of-band.modal.title',
  /** Markup. */
  description: 'out-of-band.description',
  fieldLabel: 'out-of-band.field-label',
  placeholder: 'out-of-band.placeholder',
  resendDescription: 'out-of-band.resend.description',
  resend: 'out-of-band.btn.resend',
  resent: 'out-of-band.resend-alert',
  sendFailed: 'out-of-band.error.send',
  submit: 'out-of-band.btn.submit',
  continue: 'out-of-band.btn.continue',
  cancel: 'out-of-band.btn.cancel',
  codeRequired: 'out-of-band.validate.code',
});

/*
 * Words the introduction to paying by QR code, and the labels for a code's picture and for a
 * camera that didn't open.
 */
import { defineTexts } from '@/core/l10n';
import { text } from './zelleText';

export const qrIntroTexts = defineTexts({
  title: text('qr.title', 'Pay by QR code'),
  subtitle: text('qr.subtitle', 'Others scan a picture instead of typing your email address or phone number.'),
  scan: text('qr.scan', 'Scan someone’s code to pay without typing mistakes.'),
  save: text('qr.save', 'Save your own code on your phone and show it.'),
  print: text('qr.print', 'Or print it, for a stall or a workshop.'),
  preferences: text('qr.preferences', 'You’ll find your codes in the settings.'),
  submit: text('qr.to-settings', 'Show my codes'),
  cancel: text('qr.later', 'Not now'),
});

/**
 * `alt` needs `token`, so that someone who can't see the picture still learns which contact the
 * code belongs to.
 */
export const qrCodeTexts = defineTexts({
  alt: text('qr.picture', 'QR code of {{token}}'),
  failed: text('qr.failed', 'We couldn’t open the camera. Check that this app may use it.'),
});

/*
 * Holds the wording of the landing page's actions and of the hint for customers nobody can find
 * yet, under names like `zelle.landing.send`.
 */
import { defineTexts } from '@/core/l10n';
import { text } from './zelleText';

/**
 * Go by the wording: `settings` stands for the QR scan and `openSettings` for the settings.
 */
export const landingTexts = defineTexts({
  send: text('landing.send', 'Send'),
  request: text('landing.request', 'Request'),
  split: text('landing.split', 'Split'),
  activity: text('landing.activity', 'Activity'),
  settings: text('landing.qr', 'Scan a QR code'),
  openSettings: text('landing.settings', 'Settings'),
  noTokens: text('landing.no-tokens', 'Nobody can find you in the network yet. Add an email address or a phone number first.'),
  addToken: text('landing.add-token', 'Add a contact'),
});

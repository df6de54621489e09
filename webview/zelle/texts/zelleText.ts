import { defineTexts, isTranslateEnabled, L10nBundle, L10nContentType, translate, type L10nText } from '@/core/l10n';

/** A text of the area: its key after "zelle.", the default wording, and a note for translators where it needs one. */
export const text = (name: string, value: string, description?: string): L10nText => ({
  name: `zelle.${name}`,
  value,
  description,
  version: '4.16',
  bundle: L10nBundle.Default,
});

/** The text as a string, for labels and messages. */
export const say = ({ name, value }: L10nText, params?: Record<string, unknown>): string =>
  isTranslateEnabled() ? translate(name, value, params) : name;

export const navigationTexts = defineTexts({
  title: {
    ...text('title.send-money-with-zelle', 'Send Money with Zelle&reg;', 'Title of every step without one of its own'),
    contentType: L10nContentType.Html,
  },
  cancel: text('navigation.cancel', 'Cancel'),
  back: text('navigation.back', 'Back'),
  continue: text('enroll.options.submit.continue', 'Continue'),
  addUser: text('navigation.add-user', 'Add User'),
  exit: text('navigation.exit', 'Exit'),
});

/** Where something could not be loaded. */
export const loadingTexts = defineTexts({
  accounts: text('loading.accounts', 'We couldn’t load your accounts.'),
  profile: text('loading.profile', 'We couldn’t load your settings for payments to people.'),
  recipients: text('loading.recipients', 'We couldn’t load your recipients.'),
  activity: text('loading.activity', 'We couldn’t load your activity.'),
});

/*
 * Declares the texts around a feature tour and the constants for its areas. Each text passes
 * through `text`, which adds the shared bundle, the version and a prefix, so `promptHeading` is
 * registered as `featureTour.promptHeading`; `defineTexts` then receives them all as one object.
 */
import { defineTexts, L10nBundle } from '@/core/l10n';

const text = (name: string, value: string, description: string) => ({
  name: `featureTour.${name}`,
  value,
  description,
  version: '4.13',
  bundle: L10nBundle.FeatureTour,
});

/**
 * Every key is repeated as the first argument of `text`, and nothing here ties the two together:
 * rename both at once.
 */
export const featureTourTexts = defineTexts({
  promptHeading: text(
    'promptHeading',
    'Your Digital Banking Experience Has Been Updated!',
    'Heading of the question whether to see the tour',
  ),
  promptSubheading: text(
    'promptSubheading',
    'We’ve added some feature enhancements that we think you’d enjoy.',
    'Text below the heading of the question',
  ),
  confirmTourButton: text('confirmTourButton', 'Learn More', 'Button that starts the tour'),
  declineTourButton: text('declineTourButton', 'Close', 'Button that declines the tour'),
  closeTourButton: text('closeTourButton', 'Close', 'Button that ends the tour'),
  selfServiceNotification: text(
    'selfServiceNotification',
    'To find in the future, head to Self Service',
    'Notice after the tour that tells where to find it again',
  ),
  iframeTitle: text('iframeTitle', 'Feature Tour', 'Accessible title of the frame that shows the tour'),
});

export const FeatureTourArea = {
  AccountView: 'ACCOUNT_VIEW',
  Payments: 'PAYMENTS',
  Transfers: 'TRANSFERS',
  FinancialWellness: 'FINANCIAL_WELLNESS',
  Mrdc: 'MRDC',
  All: 'ALL',
} as const;
/**
 * A union of the values, such as `'PAYMENTS'`, not of the keys, so plain strings from elsewhere
 * can be checked against it.
 */
export type FeatureTourArea = (typeof FeatureTourArea)[keyof typeof FeatureTourArea];

import { defineTexts, L10nBundle } from '@/core/l10n';
import { HttpMethod, type httpAdapter } from '@/core/rest';

const text = (name: string, value: string, description: string) => ({
  name: `featureTour.${name}`,
  value,
  description,
  version: '4.13',
  bundle: L10nBundle.FeatureTour,
});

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
export type FeatureTourArea = (typeof FeatureTourArea)[keyof typeof FeatureTourArea];

type RequestAdapter = typeof httpAdapter;
type RequestOptions = Parameters<RequestAdapter['request']>[0]['options'];

/** Which tours there are, and which of them a participant has seen. */
export class FeatureTourService {
  constructor(private readonly adapter: RequestAdapter) {}

  createParticipantActivityRecord(id: string, options?: RequestOptions) {
    const url = `/v4/feature-tour/activity-records/create/${encodeURIComponent(id)}`;
    return this.adapter.request({ method: HttpMethod.Post, url, options });
  }

  getParticipantActivityRecords(id: string, options?: RequestOptions) {
    const url = `/v4/feature-tour/activity-records/${encodeURIComponent(id)}`;
    return this.adapter.request({ method: HttpMethod.Get, url, options });
  }

  getFeaturedDemos(options?: RequestOptions) {
    return this.adapter.request({ method: HttpMethod.Get, url: '/v4/feature-tour/demos/featured/active', options });
  }

  getParticipantFeaturedDemos(queryParams: Record<string, unknown>, options?: RequestOptions) {
    const url = '/v4/feature-tour/participants/featured-demos';
    return this.adapter.request({ method: HttpMethod.Get, url, queryParams, options });
  }
}

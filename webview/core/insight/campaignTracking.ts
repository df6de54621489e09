import { queryStringCodec, type QueryParams } from '@/core/rest';
import { isEnabled } from '@/core/settings';

export const TrackingEvent = {
  InboxViewed: 'INBOX_VIEWED',
  InboxRead: 'INBOX_READ',
  BannerClicked: 'BANNER_CLICKED',
} as const;
export type TrackingEvent = (typeof TrackingEvent)[keyof typeof TrackingEvent];

/** Tells the bank's campaign service what was seen. It is another host: nothing of the session goes there. */
export async function sendTrackingPixel(baseUrl: string, params: QueryParams, keyword: TrackingEvent): Promise<void> {
  const query = queryStringCodec.stringify({ ...params, keyword });
  // A click on a banner often leaves the page, which must not take the report with it.
  await fetch(`${baseUrl}/tracking/pixel?${query}`, { mode: 'no-cors', credentials: 'omit', keepalive: true });
}

/** What the bank has switched on of its campaigns. */
export const useInsightFeatureFlags = () => ({
  isInsightInterstitialEnabled: isEnabled('businessIntelligence.interstitial.enabled'),
  isInsightAnalyticsEnabled: isEnabled('businessIntelligence.analytics.enabled'),
});

import { useEffect, useEffectEvent } from 'react';
import { useSystemSetting, useUserInfo } from '@/core/browser';
import { sendTrackingPixel, TrackingEvent, useInsightFeatureFlags } from '@/core/insight';
import type { AlertMessage } from '../state/alertRequests';

/** Reported once, however often the inbox is opened. */
const viewedCampaigns = new Set<string | number>();

/** Reports which of the bank's campaigns the customer saw. Returns the report for one that was opened. */
export function useCampaignTracking(alerts: readonly AlertMessage[] | undefined): (alert: AlertMessage) => void {
  const { isInsightAnalyticsEnabled } = useInsightFeatureFlags();
  const baseUrl = useSystemSetting('header.banner.ads.base.url');
  const { companyId, userId } = useUserInfo();

  const report = async (campaignId: string | number, event: TrackingEvent) => {
    if (!isInsightAnalyticsEnabled || !baseUrl) return;
    await sendTrackingPixel(baseUrl, { companyId, userId, campaignId }, event);
    if (event === TrackingEvent.InboxViewed) viewedCampaigns.add(campaignId);
  };
  /** Whether it arrives is none of the customer's business. */
  const reportQuietly = (campaignId: string | number, event: TrackingEvent) => void report(campaignId, event).catch(() => {});

  const reportViewed = useEffectEvent(() => {
    const shown = new Set(alerts?.flatMap(({ campaignId }) => campaignId ?? []));
    for (const campaignId of shown) {
      if (!viewedCampaigns.has(campaignId)) reportQuietly(campaignId, TrackingEvent.InboxViewed);
    }
  });
  useEffect(() => reportViewed(), [alerts]);

  return ({ campaignId }) => {
    if (campaignId) reportQuietly(campaignId, TrackingEvent.InboxRead);
  };
}

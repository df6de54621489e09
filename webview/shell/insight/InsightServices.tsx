import { useInsightFeatureFlags } from '@/core/insight/campaignTracking';
import { InsightAnalyticsTracker } from './InsightAnalyticsTracker';
import { InterstitialHost } from './InterstitialHost';

/** The bank's campaigns and its record of visits, as far as it has switched them on. */
export default function InsightServices() {
  const { isInsightInterstitialEnabled, isInsightAnalyticsEnabled } = useInsightFeatureFlags();
  return (
    <>
      {isInsightInterstitialEnabled && <InterstitialHost />}
      {isInsightAnalyticsEnabled && <InsightAnalyticsTracker />}
    </>
  );
}

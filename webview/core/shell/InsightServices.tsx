import { InsightAnalyticsTracker, InterstitialHost, useInsightFeatureFlags } from '@/accounts/public';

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

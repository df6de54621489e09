import { lazy, type ComponentType } from 'react';
import { usePromise, useSystemSetting, useUserInfo } from '@/core/browser';
import { fetchCampaignPage, fetchCampaignRoutes, type Campaign, type Visitor } from '@/core/insight/insightServer';
import { useL10nBundle } from '@/core/l10n';
import { useLocation } from '@/core/router';
import type { InterstitialModalProps } from './InterstitialModal';

/** Few visitors meet a campaign, and nobody misses one that a lost connection keeps away. */
const InterstitialModal = lazy<ComponentType<InterstitialModalProps>>(() =>
  import('./InterstitialModal').then(
    (module) => ({ default: module.InterstitialModal }),
    () => ({ default: () => null }),
  ),
);

/** Asks the bank at each visit whether the campaign is to be seen; made anew for each page, so that no answer comes late. */
function PageCampaign({ base, campaign }: { base: string; campaign: Campaign }) {
  const hasTexts = useL10nBundle('ui-insight');
  const [presentation] = usePromise(() => fetchCampaignPage(base, campaign));
  const isWorthShowing = Object.keys(presentation ?? {}).some((field) => field !== 'actionButtons');
  if (!presentation || !hasTexts || !isWorthShowing) return null;
  return <InterstitialModal {...{ base, campaign, presentation }} />;
}

function VisitorCampaigns({ base, visitor }: { base: string; visitor: Visitor }) {
  const { pathname } = useLocation();
  const [routes] = usePromise(() => fetchCampaignRoutes(base, visitor));
  const campaignId = routes?.[pathname.replace(/^#?\/?/, '')];
  if (campaignId === undefined) return null;
  return <PageCampaign key={pathname} base={base} campaign={{ ...visitor, campaignId }} />;
}

/** The bank's campaigns, each above the page that it belongs to. */
export function InterstitialHost() {
  const base = useSystemSetting('header.banner.ads.base.url');
  const { companyId, loginId } = useUserInfo();
  if (!base || !companyId || !loginId) return null;
  return <VisitorCampaigns key={`${companyId} ${loginId}`} base={base} visitor={{ loginId, companyId }} />;
}

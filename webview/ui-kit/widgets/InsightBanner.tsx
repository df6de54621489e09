/*
 * Asks the bank's advertising server for a banner for the signed-in user and shows it as a
 * picture, linked if it has a web address. The base address comes from a system setting; without
 * it nothing is requested or shown. A click on the link also reports to the same server which
 * campaign was followed.
 */
import { usePromise, useSystemSetting, useUserInfo } from '@/core/browser';
import { sendTrackingPixel, TrackingEvent } from '@/core/insight/campaignTracking';
import { encodeLoginId, loadBannerInfo } from '@/core/insight/insightServer';
import { boxCorner } from '@/core/theme';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { cx, styleClass } from '@/ui-kit/style';
import { CampaignImage } from './CampaignImage';

export const InsightBannerType = {
  billboard: 'billboard',
  portrait: 'portrait',
  skyscraper: 'skyscraper',
  mediumRectangle: 'medium_rectangle',
  smartphoneBanner: 'smartphone_banner',
} as const;
/**
 * The union of the values above, such as 'medium_rectangle'; these strings go into the request.
 */
export type InsightBannerType = (typeof InsightBannerType)[keyof typeof InsightBannerType];

interface InsightBannerProps {
  type: InsightBannerType;
  priority?: number;
  showOnMobile?: boolean;
  className?: string;
}

const look = styleClass({ padding: '0.5rem 0', textAlign: 'center', '& img': { maxWidth: '100%', height: 'auto', borderRadius: boxCorner } });

/** What the bank advertises in this place; where it has nothing there is nothing. */
export function InsightBanner({ type, priority = 1, showOnMobile = true, className }: InsightBannerProps) {
  const base = useSystemSetting('header.banner.ads.base.url');
  const { companyId, loginId } = useUserInfo();
  const isMobile = useIsMobile();
  // Skips the request until both the base address and the login id are known, and asks again when
  // either changes.
  const [banner] = usePromise(
    async () => (base && loginId ? loadBannerInfo(base, [encodeLoginId(loginId), priority, type, companyId]) : undefined),
    [base, loginId],
  );
  // Has to stay below the hooks, which React needs to run in the same order at every render.
  if (!base || !companyId || !banner?.imageUrl || (isMobile && !showOnMobile)) return null;
  const { campaignId, imageUrl, altText, redirectUrl, targetNewWindow } = banner;
  return (
    <div className={cx('insight-banner', look, className)}>
      <CampaignImage
        className="insight-banner-link"
        src={imageUrl}
        alt={altText}
        href={redirectUrl}
        newWindow={targetNewWindow}
        // Whether the count arrives is none of the customer's business.
        onClick={() => {
          // Not awaited, so the link opens without delay; the empty `catch` keeps a failed report
          // from becoming an unhandled rejection.
          sendTrackingPixel(base, { companyId, userId: loginId, campaignId }, TrackingEvent.BannerClicked).catch(() => {});
        }}
      />
    </div>
  );
}

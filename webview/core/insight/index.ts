export * from './campaignTracking';
export { InsightBanner, InsightBannerType } from './InsightBanner';

/*
 * Holds the requests to the campaign server and the shapes of its answers. Every function takes
 * the server's address first and adds its own path. A visitor's routes are fetched first; the
 * campaign id found there, together with the visitor, then asks for the page, suppresses it or
 * postpones it. No function here catches a failure, so callers have to deal with it.
 */
import { httpClient } from '@/core/rest';

/** The bank's campaign server is another host; the paths stand below its address. */
const quietly = { spinner: false };

export interface Visitor {
  loginId?: string;
  companyId: number | string;
}

export interface Campaign extends Visitor {
  campaignId: number | string;
}

/** Which page has which campaign. */
export type CampaignRouteMap = Record<string, Campaign['campaignId']>;

interface BodyImage {
  order?: number;
  header?: string;
  caption?: string;
  headerColor?: string;
  captionColor?: string;
  redirectUrl?: string;
  openInNewWindow?: boolean;
}

/**
 * `Image` adds the picture addresses to each body image, and `Picture` is the type of header and
 * footer: one address on the web, a pair of them on a phone.
 */
interface Presentation<Image, Picture> {
  headerImageUrl?: Picture;
  footerImageUrl?: Picture;
  bodyType?: string;
  /** HTML. */
  bodyText?: string;
  bodyImages?: (BodyImage & Image)[];
  /** Milliseconds. */
  rotationSpeed?: number;
}

/** One picture for each way to hold a phone. */
interface PhonePicture {
  portrait?: string;
  landscape?: string;
}

/**
 * Every member is optional, so readers must cope with a campaign that lacks the presentation for
 * their device.
 */
export interface InterstitialPresentation {
  title?: string;
  mandatory?: boolean;
  suppressAllowed?: boolean;
  remindAllowed?: boolean;
  webPresentation?: Presentation<{ webImageUrl?: string; webImageAltText?: string }, string>;
  mobilePresentation?: Presentation<
    { portraitImageUrl?: string; landscapeImageUrl?: string; mobileImageAltText?: string },
    PhonePicture
  >;
}

export interface BannerRecord {
  redirectUrl?: string;
  targetNewWindow?: boolean;
  imageUrl?: string;
  altText?: string;
  campaignId?: number | string;
}

/** Routes come with or without the "#" that the address shows. */
export async function fetchCampaignRoutes(base: string, visitor: Visitor): Promise<CampaignRouteMap> {
  const { data } = await httpClient.post<CampaignRouteMap>(`${base}/interstitial/init`, visitor, quietly);
  // Only the first "#" is removed: "#/accounts" becomes "/accounts". If the server sends both
  // forms of a route, the later one wins.
  return Object.fromEntries(Object.entries(data).map(([route, id]) => [route.replace('#', ''), id]));
}

export const fetchCampaignPage = async (base: string, campaign: Campaign) =>
  (await httpClient.post<InterstitialPresentation>(`${base}/interstitial/page`, campaign, quietly)).data;

/**
 * Unlike the other requests here, this one and the next leave the spinner option at its default.
 */
export const suppressInterstitial = (base: string, campaign: Campaign) =>
  httpClient.put(`${base}/interstitial/suppress`, campaign);

export const remindInterstitialLater = (base: string, campaign: Campaign) =>
  httpClient.put(`${base}/interstitial/remind`, campaign);

export const sendTrackingInitData = (base: string, record: object) =>
  httpClient.post(`${base}/tracking/init-data`, record, quietly);

export const sendTrackingRouteInfo = (base: string, record: object) =>
  httpClient.post(`${base}/tracking/route-info`, record, quietly);

/** Also those characters that a browser would leave as they are. */
export const encodeLoginId = (loginId: string): string =>
  encodeURIComponent(loginId).replaceAll('!', '%21').replaceAll("'", '%27');

/**
 * The parts are joined as they are, so one that may contain "/" has to be encoded beforehand:
 * ['a%2Fb', 7] ends in "a%2Fb/7".
 */
export const loadBannerInfo = async (base: string, path: readonly (string | number)[]) =>
  (await httpClient.get<BannerRecord>(`${base}/banner/getImpression/${path.join('/')}`, quietly)).data;

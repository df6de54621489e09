import { defineArea, Reply } from '../area';
import { currentCustomer } from '../session';

const picture = (width: number, height: number, color: string, text: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">` +
      `<rect width="${width}" height="${height}" rx="6" fill="${color}"/><text x="50%" y="52%" text-anchor="middle" ` +
      `font-family="sans-serif" font-weight="bold" font-size="20" fill="#fff">${text}</text></svg>`,
  )}`;

const sizes: Record<string, [width: number, height: number]> = { medium_rectangle: [300, 200], billboard: [720, 120] };

/** Where the one campaign is to be seen, and by whom. */
const CAMPAIGN_PAGE = '#self-service/faq';
const INVITED = 'questions';

const slide = (order: number, color: string, text: string) => ({
  order,
  redirectUrl: 'https://example.com/saving',
  openInNewWindow: true,
  webImageUrl: picture(600, 260, color, text),
  webImageAltText: text,
  portraitImageUrl: picture(320, 320, color, text),
  landscapeImageUrl: picture(600, 200, color, text),
  mobileImageAltText: text,
});

const images = [slide(2, '#123c5a', 'From $25 a month'), slide(1, '#0b6a78', 'Save while you sleep')];
const body = { bodyType: 'MULTI_IMAGE', bodyImages: images, rotationSpeed: 6000 };

/** The bank's campaign server, a host of its own. */
export default defineArea({
  routes: {
    'POST /interstitial/init': ({ world }) =>
      currentCustomer(world).userName === INVITED ? { [CAMPAIGN_PAGE]: 31 } : {},
    'POST /interstitial/page': ({ world }) =>
      world.part('campaigns', () => ({ isSuppressed: false })).isSuppressed
        ? {}
        : {
            title: 'A savings plan that runs by itself',
            mandatory: false,
            suppressAllowed: true,
            remindAllowed: true,
            actionButtons: [],
            webPresentation: body,
            mobilePresentation: body,
          },
    'PUT /interstitial/suppress': ({ world }) => {
      world.part('campaigns', () => ({ isSuppressed: false })).isSuppressed = true;
      return {};
    },
    'PUT /interstitial/remind': () => ({}),
    'POST /tracking/init-data': () => ({}),
    'POST /tracking/route-info': () => ({}),
    'GET /tracking/pixel': () => new Reply(204),
    'GET /banner/getImpression/:login/:priority/:type/:company': ({ params }) => {
      const [width, height] = sizes[params.type!] ?? [300, 100];
      return {
        campaignId: 7,
        redirectUrl: 'https://example.com/home-loans',
        targetNewWindow: true,
        imageUrl: picture(width, height, '#1d5c3f', 'Home loans from 5.1%'),
        altText: 'Home loans from 5.1%',
      };
    },
  },
});

/*
 * Plays the bank's campaign server: it says which page shows a campaign, hands out its content,
 * and serves banners. Pictures are drawn on request as SVG data addresses, from the login image
 * and the dark primary shade of the theme now set in the world's control state. Whether the
 * campaign has been suppressed is kept in the world's `campaigns` part, which one route sets and
 * another reads.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { defineArea, Reply, type World } from '../area';
import { themes } from '../areas/themes';
import { controlOf } from '../controlState';
import { sandboxFolder } from '../files';
import { fontData } from '../fonts';
import { currentCustomer } from '../session';

// A picture reaches no file outside itself.
const font = fontData('Source Sans Pro', 'source-sans-pro-latin-700-normal.woff2');

/** The words on the picture that the bank's sign-in page shows, with a shade behind them. */
function picture(world: World, width: number, height: number, text: string): string {
  // The theme is looked up for every picture, so a change of theme shows in the next answer.
  const { images, palette } = themes[controlOf(world).theme]!;
  const ground = readFileSync(join(sandboxFolder, String(images?.login)), 'utf8');
  const shade = palette?.primary?.dark;
  // The SVG is percent-encoded because a bare `#`, as in `url(#shade)`, would end a data address.
  // The font is a twentieth of the width but at least 24: a width of 720 gives 36, while 300 would
  // give 15 and gets 24.
  return `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">` +
      `<style>@font-face { font-family: words; src: url(${font}) }</style>` +
      `<linearGradient id="shade"><stop offset=".3" stop-color="${shade}" stop-opacity=".9"/><stop offset="1" stop-color="${shade}" stop-opacity=".3"/></linearGradient>` +
      ground.replace('<svg', `<svg width="${width}" height="${height}"`) +
      `<rect width="${width}" height="${height}" fill="url(#shade)"/>` +
      `<text x="24" y="50%" dominant-baseline="central" font-family="words, sans-serif" font-weight="bold" font-size="${Math.max(24, width / 20)}" fill="#fff">${text}</text></svg>`,
  )}`;
}

/**
 * Keyed by the `:type` in the banner's path; a type that isn't here gets 300 by 100.
 */
const sizes: Record<string, [width: number, height: number]> = { medium_rectangle: [300, 200], billboard: [720, 120] };

/** Where the one campaign is to be seen, and by whom. */
const CAMPAIGN_PAGE = '#self-service/faq';
/**
 * Compared with the current customer's user name. For everyone else the init answer is an empty
 * object, which names no page.
 */
const INVITED = 'questions';

/**
 * One slide with the same words in three formats: web, portrait and landscape.
 */
const slide = (world: World, order: number, text: string) => ({
  order,
  redirectUrl: 'https://example.com/saving',
  openInNewWindow: true,
  webImageUrl: picture(world, 600, 260, text),
  webImageAltText: text,
  portraitImageUrl: picture(world, 320, 320, text),
  landscapeImageUrl: picture(world, 600, 200, text),
  mobileImageAltText: text,
});

/**
 * The slides stand in reverse, 2 before 1, so the reader has to go by `order` and not by position.
 */
const bodyFor = (world: World) => ({
  bodyType: 'MULTI_IMAGE',
  bodyImages: [slide(world, 2, 'From $25 a month'), slide(world, 1, 'Save while you sleep')],
  rotationSpeed: 6000,
});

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
            webPresentation: bodyFor(world),
            mobilePresentation: bodyFor(world),
          },
    'PUT /interstitial/suppress': ({ world }) => {
      // The start value is the same as in the page route, because either may be the first to ask
      // for this part. From then on the page route answers with an empty object.
      world.part('campaigns', () => ({ isSuppressed: false })).isSuppressed = true;
      return {};
    },
    'PUT /interstitial/remind': () => ({}),
    'POST /tracking/init-data': () => ({}),
    'POST /tracking/route-info': () => ({}),
    'GET /tracking/pixel': () => new Reply(204),
    'GET /banner/getImpression/:login/:priority/:type/:company': ({ params, world }) => {
      const [width, height] = sizes[params.type!] ?? [300, 100];
      return {
        campaignId: 7,
        redirectUrl: 'https://example.com/home-loans',
        targetNewWindow: true,
        imageUrl: picture(world, width, height, 'Home loans from 5.1%'),
        altText: 'Home loans from 5.1%',
      };
    },
  },
});

/*
 * Checks the pure functions behind the campaigns: what is removed from a query, how a login id is
 * encoded, what is read from a browser's description of itself, and which pictures a device gets.
 * None of them needs a server or a page.
 */
import { expect, test } from 'vitest';
import { encodeLoginId } from './insightServer';
import { presentationFor } from './presentationFor';
import { describeUserAgent, withoutSecrets } from './trackingRecords';

// When nothing is left of a query, its "?" goes too, as the last row shows.
test.each([
  ['?x=1', '?x=1'],
  ['', ''],
  ['?resetLinkToken=abc&username=maya&lang=en', '?lang=en'],
  ['?errorMessage=no', ''],
])('of the query %o the campaign server gets %o', (search, sent) => {
  expect(withoutSecrets(search)).toBe(sent);
});

// `encodeURIComponent` alone would leave "!" and the apostrophe as they are.
test('a login id stands whole in an address', () => {
  expect(encodeLoginId("a/b!c'd")).toBe('a%2Fb%21c%27d');
});

// The names overlap: Chrome's text also contains "Safari", and Edge's contains both "Chrome" and
// "Safari", so the order of the checks matters. A desktop has no device type.
test.each([
  ['Mozilla/5.0 (Linux; Android 15; Pixel 9) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/156.0.0.0 Mobile Safari/537.36', 'Chrome 156.0.0.0', 'Android 15', 'mobile'],
  ['Mozilla/5.0 (iPhone; CPU iPhone OS 18_2 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/18.2 Mobile/15E148 Safari/604.1', 'Safari 18.2', 'iOS 18.2', 'mobile'],
  ['Mozilla/5.0 (Windows NT 10.0; Win64; x64; rv:140.0) Gecko/20100101 Firefox/140.0', 'Firefox 140.0', 'Windows 10.0', undefined],
  ['Mozilla/5.0 (Windows NT 10.0; Win64; x64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/140.0.0.0 Safari/537.36 Edg/140.0.1.2', 'Edge 140.0.1.2', 'Windows 10.0', undefined],
])('%s is %s on %s', (agent, browser, system, type) => {
  const { browser: one, os, device } = describeUserAgent(agent);
  expect([`${one.name} ${one.version}`, `${os.name} ${os.version}`, device.type]).toEqual([browser, system, type]);
});

test('a phone shows the pictures for the way it is held, in the bank’s order', () => {
  // The addresses carry their order, so p1 before p2 proves that the pictures, given as 2 and 1,
  // were sorted.
  const image = (order: number) => ({ order, portraitImageUrl: `p${order}`, landscapeImageUrl: `l${order}`, webImageUrl: `w${order}` });
  const campaign = {
    webPresentation: { headerImageUrl: 'web', bodyImages: [image(2), image(1)] },
    mobilePresentation: { headerImageUrl: { portrait: 'high', landscape: 'wide' }, bodyImages: [image(2), image(1)] },
  };
  const show = (isPhone: boolean, isLandscape: boolean) => {
    const { header, images } = presentationFor(campaign, isPhone, isLandscape);
    return [header, ...images.map(({ src }) => src)];
  };
  // The last case is held wide as well, yet gets the web pictures: the direction counts on phones
  // only.
  expect([show(true, false), show(true, true), show(false, true)]).toEqual([
    ['high', 'p1', 'p2'],
    ['wide', 'l1', 'l2'],
    ['web', 'w1', 'w2'],
  ]);
});

import { expect, test } from 'vitest';
import { useBrowser } from './support/browser.ts';

const open = useBrowser();

const broken = {
  reducer: `velto.registerExtension({ init: ({}, done) => {
    velto.reducerRegistry.register('broken', () => { throw new Error('broken reducer'); });
    done();
  } });`,
  menu: `velto.registerExtension({ getNavConfig: () => [{ title: 'Nowhere', root: true, role: 'authenticated' }] });`,
  route: `velto.registerExtension({ getRouteConfig: () => [{ component: () => 'covers everything' }] });`,
};

test('three broken extensions take nothing away from the customer', async () => {
  const extensions = Object.keys(broken).map((name) => ({ assetType: 'SCRIPT', path: `/extensions/${name}.js` }));
  const { page, bank } = await open({
    device: 'desktop',
    as: 'customer',
    at: '/featuretour/',
    expectErrors: [/reducer of "broken" failed/, /left out/],
  });
  await bank.answerNext({ method: 'GET', path: '/v3/extensions/assets', body: { extensions, fonts: [] } });
  for (const [name, body] of Object.entries(broken)) {
    await page.route(`**/extensions/${name}.js*`, (route) => route.fulfill({ contentType: 'text/javascript', body }));
  }
  await page.goto('/');
  await page.locator('.account-item', { hasText: 'Everyday' }).waitFor();
  expect(await page.getByRole('navigation').getByRole('link', { name: 'Accounts' }).count()).toBeGreaterThan(0);
  expect(await page.getByText('covers everything').count()).toBe(0);
});

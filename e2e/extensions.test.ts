import { expect, test } from 'vitest';
import { useBrowser } from './support/browser';

const open = useBrowser();

const tips = `
  const { createElement } = velto.lib.react;
  velto.registerExtension({
    uiVersion: '4.16',
    init({ store, render }, done) {
      velto.reducerRegistry.register('tips', (state = 3) => state);
      const corner = document.body.appendChild(document.createElement('aside'));
      render(createElement('p', null, 'Tips in store: ' + store.getState().tips), corner, done);
    },
    getRouteConfig: () => [
      { path: '/tips', permission: 'authenticated', component: () => createElement('h1', null, 'Saving tips') },
    ],
    getNavConfig: () => [{ title: 'Tips', href: 'tips', role: 'authenticated', root: true, position: 9 }],
    hooks: { accounts: { addActions: ({ name }) => [{ position: 20, title: 'Tips for ' + name, href: '/tips' }] } },
  });`;
const broken = `velto.registerExtension({ init() { throw new Error('broken on purpose'); } });`;

test('an extension adds a page, a menu item, a slice, content and an action for accounts, next to one that is broken', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/overview', device: 'desktop' });
  await page.route(/\/ext\//, (route) =>
    route.fulfill({ contentType: 'text/javascript', body: route.request().url().includes('tips') ? tips : broken }),
  );
  const extensions = ['broken', 'tips'].map((name) => ({ assetType: 'SCRIPT', path: `/ext/${name}.js` }));
  await bank.answerNext({ method: 'GET', path: '/v3/extensions/assets', status: 200, body: { extensions, fonts: [] } });
  await page.reload();

  await page.getByText('Tips in store: 3').waitFor();
  await page.getByRole('link', { name: 'Tips' }).click();
  await page.getByRole('heading', { name: 'Saving tips' }).waitFor();
  expect(page.url()).toMatch(/#tips$/);

  await page.goto('/#accounts/1001/manage');
  await page.getByRole('button', { name: /^Tips for / }).click();
  await page.getByRole('heading', { name: 'Saving tips' }).waitFor();
});

import type { Plugin, Rolldown } from 'vite';

/** What the first screen needs besides the entry: named in the page, its files come at once and not one after the other. */
const FIRST_SCREEN = ['shell/AppRoot.tsx', 'react-dom/client.js'];

/** What the host page for the native app has in place of the browser's. */
const NATIVE_FORM: [browser: string, native: string][] = [
  ['<html lang="en"', '<html lang="en" class="mobile__appView"'],
  ['window.velto = { extensions: [] };', "window.velto = { mobile: 'android', extensions: [] };"],
  [
    'content="width=device-width, initial-scale=1, viewport-fit=cover"',
    'content="user-scalable=no, initial-scale=1, maximum-scale=1, minimum-scale=1, width=device-width, height=device-height, viewport-fit=contain"',
  ],
];

function toNativeForm(html: string): string {
  return NATIVE_FORM.reduce((page, [browser, native]) => {
    if (!page.includes(browser)) throw new Error(`The host page no longer holds: ${browser}`);
    return page.replace(browser, native);
  }, html);
}

function fetchAhead(html: string, bundle: Rolldown.OutputBundle, modules: string[]): string {
  const chunks = Object.values(bundle).filter((file) => file.type === 'chunk');
  const links = modules.map((name) => {
    const chunk = chunks.find(({ moduleIds }) => moduleIds.some((id) => id.replaceAll('\\', '/').endsWith(`/${name}`)));
    if (!chunk) throw new Error(`The host page should fetch ${name} ahead, which the build doesn't hold.`);
    return `    <link rel="modulepreload" crossorigin href="./${chunk.fileName}" nonce="__CSP_NONCE__">\n`;
  });
  return html.replace('  </head>', `${links.join('')}  </head>`);
}

/** Makes the two host pages, index.html for browsers and native.html for the native app, from one source. */
export function hostPages(version: string): Plugin {
  return {
    name: 'host-pages',
    transformIndexHtml: (html) =>
      html.replace('%UI_VERSION%', version).replace('%UI_TIMESTAMP%', new Date().toISOString()),
    generateBundle: {
      order: 'post',
      handler(_options, bundle) {
        const page = bundle['index.html'];
        if (page?.type !== 'asset') throw new Error('The build made no index.html.');
        page.source = fetchAhead(String(page.source), bundle, FIRST_SCREEN);
        this.emitFile({ type: 'asset', fileName: 'native.html', source: toNativeForm(page.source) });
      },
    },
  };
}

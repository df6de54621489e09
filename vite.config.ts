import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';
import { areaWeights } from './scripts/build/areaWeights.ts';
import { hostPages } from './scripts/build/hostPages.ts';
import { oldestBrowsers, refuseLookbehind } from './scripts/build/oldestBrowsers.ts';

const { version } = JSON.parse(readFileSync(new URL('./package.json', import.meta.url), 'utf8'));
const sandbox = `http://localhost:${process.env.PORT ?? 4300}`;

const inWebview = (files: string) => new RegExp(`[\\\\/]webview[\\\\/](${files.replaceAll('/', '[\\\\/]')})\\.tsx?$`);

export default defineConfig(({ command, mode }) => ({
  root: fileURLToPath(new URL('./webview', import.meta.url)),
  base: './',
  publicDir: false,
  plugins: [react(), hostPages(version), areaWeights(), refuseLookbehind()],
  resolve: { alias: { '@': fileURLToPath(new URL('./webview', import.meta.url)) } },
  // The server replaces the placeholder by a fresh nonce in every page it sends.
  html: command === 'build' ? { cspNonce: '__CSP_NONCE__' } : {},
  build: {
    outDir: fileURLToPath(new URL(mode === 'test' ? './dist/web-test' : './dist/web', import.meta.url)),
    emptyOutDir: true,
    target: oldestBrowsers,
    manifest: 'manifest.json',
    assetsInlineLimit: 0,
    modulePreload: { polyfill: false },
    rolldownOptions: {
      // What an area lends is taken piece by piece: one helper doesn't bring the area's screens.
      treeshake: { moduleSideEffects: [{ test: /[\\/]public\.ts$/, sideEffects: false }] },
      output: {
        codeSplitting: {
          groups: [
            // Few files, since each costs a slow phone a round trip: the core, which asks the bank at once …
            { name: 'start', priority: 3, tags: ['$initial'] },
            // … the page renderer, which changes only with its library …
            { name: 'react-dom', priority: 2, test: /node_modules[\\/](react-dom|scheduler)[\\/]/ },
            // … all that the first screen draws …
            { name: 'shell', priority: 1, test: inWebview('core/shell/AppRoot|core/startup/renderApp|login/LoginPage|login/steps/UsernamePassword') },
            // … and what the first page after the sign-in needs.
            { name: 'overview', test: inWebview('core/shell/featureModules|accounts/AccountsDashboard') },
          ],
        },
      },
    },
  },
  server: {
    port: Number(process.env.DEV_PORT ?? 5173),
    proxy: Object.fromEntries(
      ['/veltorest', '/_control', '/assets', '/fonts', '/extensions', '/featuretour', '/native', '/velto:'].map((path) => [
        path,
        { target: sandbox, changeOrigin: false },
      ]),
    ),
  },
}));

import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';
import { hostPages } from './scripts/build/hostPages.ts';
import { slimAxios } from './scripts/build/slimAxios.ts';

const { version } = JSON.parse(readFileSync(new URL('./package.json', import.meta.url), 'utf8'));
const sandbox = `http://localhost:${process.env.PORT ?? 4300}`;

export default defineConfig(({ command }) => ({
  root: fileURLToPath(new URL('./webview', import.meta.url)),
  base: './',
  publicDir: false,
  plugins: [react(), slimAxios(), hostPages(version)],
  resolve: { alias: { '@': fileURLToPath(new URL('./webview', import.meta.url)) } },
  // The server replaces the placeholder by a fresh nonce in every page it sends.
  html: command === 'build' ? { cspNonce: '__CSP_NONCE__' } : {},
  build: {
    outDir: fileURLToPath(new URL('./dist/web', import.meta.url)),
    emptyOutDir: true,
    manifest: 'manifest.json',
    assetsInlineLimit: 0,
    modulePreload: { polyfill: false },
    rolldownOptions: {
      output: {
        codeSplitting: {
          // Apart, so that the first requests leave before the page renderer has arrived.
          groups: [
            { name: 'react', priority: 2, test: /node_modules[\\/]react[\\/]/ },
            { name: 'react-dom', priority: 1, test: /node_modules[\\/](react-dom|scheduler)[\\/]/ },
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

import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';
import { areaWeights } from './scripts/build/areaWeights.ts';
import { hostPages } from './scripts/build/hostPages.ts';
import { oldestBrowsers, refuseLookbehind } from './scripts/build/oldestBrowsers.ts';

const { version } = JSON.parse(readFileSync(new URL('./package.json', import.meta.url), 'utf8'));
const sandbox = `http://localhost:${process.env.PORT ?? 4300}`;

/** Modules of the application by their path, and icons as if they had a folder there. */
const modules = (paths: string) =>
  new RegExp(`[\\\\/](webview|lucide-react[\\\\/]dist[\\\\/]esm)[\\\\/](${paths.replaceAll('/', '[\\\\/]')})\\.(tsx?|mjs)$`);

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
          // Few files, since each costs a slow phone a round trip. A module goes to the first group that wants it, with
          // all that it imports; what few pages share stays on its own, so that nobody else fetches it.
          groups: [
            // The core, which asks the bank at once …
            { name: 'start', priority: 3, tags: ['$initial'] },
            // … the page renderer, which changes only with its library …
            { name: 'react-dom', priority: 2, test: /node_modules[\\/](react-dom|scheduler)[\\/]/ },
            // … all that the first screen draws …
            { name: 'shell', priority: 1, test: modules('shell/AppRoot|shell/startup/renderApp|login/LoginPage|login/steps/UsernamePassword') },
            // … what the first page after the sign-in needs …
            { name: 'overview', test: modules('shell/(featureModules|SessionInactivityTimer)|accounts/AccountsDashboard') },
            // … and what browsers show around it.
            { name: 'browser', test: modules('shell/BrowserLayout') },
            // Small things that the sign-in's questions, the tools and most pages have in common.
            {
              name: 'controls',
              minShareCount: 5,
              test: modules('icons/.*|ui-kit/(forms/(Checkbox|FieldLabel|RadioGroup|keepOthersChanges)|flows/(AttributeValue|WizardNav)|hooks/.*)'),
            },
            // What every form is made of, those of the sign-in first.
            {
              name: 'forms',
              test: modules(
                'ui-kit/(forms/(Form|FormContainer|TextField|CheckboxField|RadioGroupField)|lists/Form(Actions|Header)|overlays/ModalFormActions|validation/.*)|api/challenge.*',
              ),
            },
            // What comes once the overview stands.
            {
              name: 'tools',
              test: modules(
                'accounts/components/(widgets/AccountTools|list/CryptoDisclaimer)|shell/(extension-host/renderExtension|insight/InsightServices)|money-movement/transfers/wizard/quick/QuickTransferWidget',
              ),
            },
            // What pages without a form draw with …
            {
              name: 'kit',
              minShareCount: 3,
              test: modules('ui-kit/(buttons|flows|layout|lists|notifications|overlays|widgets)/.*|ui-kit/forms/(Toggle|SearchBar|calendarDays)|api/(aggregation|profile)|consent/terms/.*'),
            },
            // … the fields of larger forms, and the codes that the bank may want with them …
            { name: 'fields', minShareCount: 5, test: modules('ui-kit/forms/.*|consent/codes/.*') },
            // … and what the pages of one area share, where there are many.
            { name: 'payments', minShareCount: 4, test: modules('money-movement/(ebills|model|services|texts|transfers|worksheets)/.*') },
            { name: 'zelle', minShareCount: 5, test: modules('zelle/.*') },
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

import { existsSync, mkdirSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import react from '@vitejs/plugin-react';
import { build } from 'vite';

/** Libraries that bundles take from the page instead of carrying a copy. */
const SHARED = {
  react: 'velto.lib.react',
  'react-dom': 'velto.lib.reactDom',
  axios: 'velto.lib.axios',
  i18next: 'velto.lib.i18next',
  dayjs: 'velto.lib.dayjs',
};

/** Builds each folder of `extensions/` that has an index into one script, with one style sheet when it needs one. */
export async function buildExtensions(root: string, minify: boolean): Promise<void> {
  const source = join(root, 'extensions');
  const outDir = join(root, 'dist/extensions');
  rmSync(outDir, { recursive: true, force: true });
  mkdirSync(outDir, { recursive: true });
  const bundles = readdirSync(source, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .flatMap(({ name }) => {
      const entry = ['index.ts', 'index.tsx'].map((file) => join(source, name, file)).find((file) => existsSync(file));
      return entry ? [{ name, entry }] : [];
    });
  await Promise.all(
    bundles.map(({ name, entry }) =>
      build({
        configFile: false,
        logLevel: 'warn',
        root,
        publicDir: false,
        plugins: [react()],
        define: { 'process.env.NODE_ENV': '"production"' },
        resolve: { alias: { '@': join(root, 'webview') } },
        build: {
          outDir,
          emptyOutDir: false,
          minify,
          lib: { entry, formats: ['iife'], name: `veltoExtension_${name.replaceAll('-', '_')}`, fileName: () => `${name}.js`, cssFileName: name },
          rolldownOptions: {
            external: Object.keys(SHARED),
            output: { globals: SHARED, codeSplitting: false },
          },
        },
      }),
    ),
  );
}

import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import react from '@vitejs/plugin-react';
import { build, type Plugin } from 'vite';
import { oldestBrowsers, refuseLookbehind } from './oldestBrowsers.ts';

/** Libraries that bundles take from the page instead of carrying a copy. */
const SHARED = {
  react: 'velto.lib.react',
  'react-dom': 'velto.lib.reactDom',
  axios: 'velto.lib.axios',
  dayjs: 'velto.lib.dayjs',
};

interface Source {
  root: string;
  entry: string;
  /** Of the script, without its ending. */
  name: string;
  minify: boolean;
  plugins: Plugin[];
  define?: Record<string, string>;
}

const buildScript = ({ root, entry, name, minify, plugins, define }: Source) =>
  build({
    configFile: false,
    logLevel: 'warn',
    root,
    publicDir: false,
    plugins: [react(), refuseLookbehind(), ...plugins],
    define: { 'process.env.NODE_ENV': '"production"', ...define },
    resolve: { alias: { '@': join(root, 'webview') } },
    build: {
      outDir: join(root, 'dist/extensions'),
      emptyOutDir: false,
      target: oldestBrowsers,
      minify,
      lib: {
        entry,
        formats: ['iife'],
        name: `veltoExtension_${name.replaceAll(/\W/g, '_')}`,
        fileName: () => `${name}.js`,
        cssFileName: name,
      },
      rolldownOptions: {
        external: Object.keys(SHARED),
        output: { globals: SHARED, codeSplitting: false },
      },
    },
  });

const findEntry = (folder: string, name: string) =>
  [`${name}.ts`, `${name}.tsx`].map((file) => join(folder, file)).find((file) => existsSync(file));

const versionOf = (file: string) => createHash('sha256').update(readFileSync(file)).digest('hex').slice(0, 8);

/**
 * Builds each folder of `extensions/` that has an index into one script, with one style sheet when it needs one.
 * What stands in the folder's page file becomes a second script, which the first one fetches when it is needed.
 */
export async function buildExtensions(root: string, minify: boolean, plugins: Plugin[] = []): Promise<void> {
  const source = join(root, 'extensions');
  const outDir = join(root, 'dist/extensions');
  rmSync(outDir, { recursive: true, force: true });
  mkdirSync(outDir, { recursive: true });
  const folders = readdirSync(source, { withFileTypes: true }).filter((entry) => entry.isDirectory());
  await Promise.all(
    folders.map(async ({ name }) => {
      const entry = findEntry(join(source, name), 'index');
      if (!entry) return;
      const page = findEntry(join(source, name), 'page');
      if (page) await buildScript({ root, entry: page, name: `${name}.page`, minify, plugins });
      const version = page ? versionOf(join(outDir, `${name}.page.js`)) : '';
      await buildScript({ root, entry, name, minify, plugins, define: { PAGE_VERSION: JSON.stringify(version) } });
    }),
  );
}

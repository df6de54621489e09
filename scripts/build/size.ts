import { readFileSync, readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { gzipSync } from 'node:zlib';

const root = fileURLToPath(new URL('../..', import.meta.url));
const dist = join(root, 'dist');
const budgetFile = join(root, 'budget.json');

interface Budget {
  /** Modules whose code must have arrived before a screen can be used, and the most it may weigh. */
  screens: Record<string, { needs: string[]; kB: number }>;
  /** The most that each built file may weigh, by its name without the hash. */
  files: Record<string, number>;
}

interface ManifestEntry {
  file: string;
  name?: string;
  imports?: string[];
}

const budget: Budget = JSON.parse(readFileSync(budgetFile, 'utf8'));
const manifest: Record<string, ManifestEntry> = JSON.parse(readFileSync(join(dist, 'web/manifest.json'), 'utf8'));

const kB = (file: string) => gzipSync(readFileSync(file), { level: 9 }).length / 1000;

/** All files that arrive with a module: its own and what it imports, and so on. */
function arrivingWith(name: string, seen = new Set<string>()): Set<string> {
  // Code that several entries share is listed by its own name only.
  const entry = manifest[name] ?? Object.values(manifest).find((one) => one.name === name);
  if (!entry) throw new Error(`budget.json names ${name}, which the build doesn't hold.`);
  if (seen.has(entry.file)) return seen;
  seen.add(entry.file);
  for (const next of entry.imports ?? []) arrivingWith(next, seen);
  return seen;
}

/** Pieces that several screens share are cut anew by every build; they count together, and so do the feature modules. */
function rowOf(file: string): string {
  const [key, entry] = Object.entries(manifest).find(([, one]) => one.file === `assets/${file}`) ?? [];
  if (!key || !entry) return file.replace(/-[\w-]{8}(\.\w+)$/, '$1');
  if (key.startsWith('_')) return ['react', 'react-dom'].includes(entry.name ?? '') ? `${entry.name}.js` : 'shared pieces';
  return key.endsWith('/module.ts') ? 'feature modules' : key.replace(/^.*node_modules\//, '');
}

const built = new Map<string, number>();
for (const folder of ['web/assets', 'extensions', 'login-transformer']) {
  for (const file of readdirSync(join(dist, folder))) {
    if (!/\.(js|css)$/.test(file)) continue;
    const name = folder === 'web/assets' ? `web: ${rowOf(file)}` : `${folder}/${file}`;
    built.set(name, (built.get(name) ?? 0) + kB(join(dist, folder, file)));
  }
}

if (process.argv.includes('--write')) {
  // Room to grow by a tenth, so that only a real change asks for a new limit.
  const files = Object.fromEntries([...built].sort(([a], [b]) => (a < b ? -1 : 1)).map(([name, size]) => [name, Math.ceil(size * 1.1 + 0.5)]));
  writeFileSync(budgetFile, `${JSON.stringify({ ...budget, files }, null, 2)}\n`);
  process.exit();
}

/** The start waits for the first script of every bundle. */
const bundles = [...built].filter(([name]) => /^extensions\/[\w-]+\.js$/.test(name)).reduce((sum, [, size]) => sum + size, 0);

const rows: { name: string; size: number | undefined; limit: number | undefined }[] = [];
for (const [name, { needs, kB: limit }] of Object.entries(budget.screens)) {
  const files = new Set(needs.flatMap((module) => [...arrivingWith(module)]));
  rows.push({ name, size: [...files].reduce((sum, file) => sum + kB(join(dist, 'web', file)), bundles), limit });
}
for (const name of [...new Set([...Object.keys(budget.files), ...built.keys()])].sort()) {
  rows.push({ name, size: built.get(name), limit: budget.files[name] });
}

let failed = false;
for (const { name, size, limit } of rows) {
  const verdict =
    size === undefined ? 'missing' : limit === undefined ? 'has no limit in budget.json' : size > limit ? 'too large' : '';
  failed ||= verdict !== '';
  console.log(`${(size?.toFixed(1) ?? '–').padStart(8)} kB  of ${String(limit ?? '–').padStart(4)}  ${name}  ${verdict}`);
}
if (failed) {
  console.error('\nSee budget.json; `npm run size -- --write` takes over the sizes of files when the growth is meant.');
  process.exit(1);
}

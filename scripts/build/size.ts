import { readFileSync, readdirSync } from 'node:fs';
import { join, matchesGlob } from 'node:path';
import { fileURLToPath } from 'node:url';
import { gzipSync } from 'node:zlib';

const root = fileURLToPath(new URL('../..', import.meta.url));
const dist = join(root, 'dist');

/** Limits in kB by pattern; of several that fit, the last one holds, so that defaults stand first. */
type Limits = Record<string, number>;

interface Budget {
  /**
   * What must have arrived before a screen can be used, by the names of chunks or modules. What other areas than the
   * screen's own add has limits of its own, so that no new area has to raise this one.
   */
  screens: Record<string, { needs: string[]; area: string; kB: number }>;
  /** What else arrives with a lazily loaded module, its share of common pieces included. */
  arriving: Limits;
  /** What a page may fetch when it first opens, each file being a round trip, and the pages that open with several modules. */
  opening: { kB: number; requests: number; together: Record<string, string[]> };
  /** What an area adds to the file that everybody fetches after the sign-in: its `module.ts` and what that imports. */
  areas: Limits;
  /** Files that are built by themselves. */
  files: Limits;
}

interface ManifestEntry {
  file: string;
  name?: string;
  imports?: string[];
  isDynamicEntry?: boolean;
}

const read = (file: string) => JSON.parse(readFileSync(join(root, file), 'utf8'));
const budget: Budget = read('budget.json');
const manifest: Record<string, ManifestEntry> = read('dist/web/manifest.json');
const areas: Record<string, number> = read('dist/web/areas.json');

const kB = (file: string) => gzipSync(readFileSync(join(dist, file)), { level: 9 }).length / 1000;
const sum = (files: Iterable<string>) => [...files].reduce((total, file) => total + kB(`web/${file}`), 0);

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

const limitOf = (name: string, limits: Limits) =>
  Object.entries(limits).findLast(([pattern]) => matchesGlob(name, pattern))?.[1];

const rows: { name: string; size: number; limit: number | undefined; requests?: number }[] = [];

const builtAlone = ['extensions', 'login-transformer'].flatMap((folder) =>
  readdirSync(join(dist, folder)).filter((file) => /\.(js|css)$/.test(file)).map((file) => `${folder}/${file}`),
);
/** The start waits for the first script of every bundle. */
const bundles = builtAlone.filter((file) => /^extensions\/[\w-]+\.js$/.test(file)).reduce((total, file) => total + kB(file), 0);

const atHand = new Set<string>();
for (const [name, { needs, area, kB: limit }] of Object.entries(budget.screens)) {
  const files = new Set(needs.flatMap((module) => [...arrivingWith(module)]));
  for (const file of files) atHand.add(file);
  const ofOthers = Object.entries(areas).reduce((total, [other, size]) => total + (other === area ? 0 : size), 0);
  const size = sum(files) + bundles;
  const hasAll = [...arrivingWith('overview')].every((file) => files.has(file));
  rows.push({ name, size: hasAll ? size - ofOthers : size, limit });
}
function addOpening(name: string, modules: string[], limit: number | undefined): void {
  const all = new Set(modules.flatMap((module) => [...arrivingWith(module)]));
  const files = [...all].filter((file) => !atHand.has(file));
  if (files.length) rows.push({ name, size: sum(files), limit, requests: files.length });
}
for (const [key, { isDynamicEntry }] of Object.entries(manifest)) {
  const name = key.replace(/^.*node_modules\//, 'libraries/');
  if (isDynamicEntry) addOpening(name, [key], limitOf(name, budget.arriving));
}
for (const [name, modules] of Object.entries(budget.opening.together)) addOpening(name, modules, budget.opening.kB);
for (const [area, size] of Object.entries(areas)) {
  rows.push({ name: `${area}: what everybody fetches`, size, limit: limitOf(area, budget.areas) });
}
for (const file of builtAlone) rows.push({ name: file, size: kB(file), limit: limitOf(file, budget.files) });

let failed = false;
for (const { name, size, limit, requests = 0 } of rows) {
  const isTooLarge = size > (limit ?? 0);
  const verdict =
    limit === undefined ? 'has no limit in budget.json' : isTooLarge ? 'too large' : requests > budget.opening.requests ? 'too many files' : '';
  failed ||= verdict !== '';
  const count = requests ? `in ${requests} files` : '';
  console.log(`${size.toFixed(1).padStart(8)} kB  of ${String(limit ?? '–').padStart(4)}  ${count.padEnd(11)}  ${name}  ${verdict}`);
}
if (failed) {
  console.error('\nSee budget.json. A screen that is heavier on purpose gets a line of its own, beside those of its area.');
  process.exit(1);
}

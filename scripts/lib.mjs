import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));
const stampFolder = join(root, 'node_modules/.cache/bank');

const bin = (name) => join(root, 'node_modules/.bin', process.platform === 'win32' ? `${name}.cmd` : name);

/** Runs a tool of the project and ends this process when it fails. */
export function run(name, args = [], options = {}) {
  const { status, error } = spawnSync(bin(name), args, { cwd: root, stdio: 'inherit', ...options });
  if (error) throw error;
  if (status !== 0) process.exit(status ?? 1);
}

export const start = (name, args = [], options = {}) =>
  spawn(bin(name), args, { cwd: root, stdio: 'inherit', ...options });

function hashOf(paths) {
  const hash = createHash('sha256');
  const visit = (path) => {
    hash.update(path);
    hash.update(readFileSync(join(root, path)));
  };
  const walk = (path) => {
    for (const entry of readdirSync(join(root, path), { withFileTypes: true }).sort((a, b) => (a.name < b.name ? -1 : 1))) {
      if (entry.isDirectory()) walk(join(path, entry.name));
      else if (!/\.test\.tsx?$/.test(entry.name)) visit(join(path, entry.name));
    }
  };
  for (const path of paths) (path.includes('.') ? visit : walk)(path);
  return hash.digest('hex');
}

/** Does the work only when what it depends on has changed since it last succeeded. */
function onceFor(name, paths, isThere, work) {
  const stamp = join(stampFolder, name);
  const hash = hashOf(paths);
  if (isThere() && existsSync(stamp) && readFileSync(stamp, 'utf8') === hash) return;
  work();
  mkdirSync(stampFolder, { recursive: true });
  writeFileSync(stamp, hash);
}

export function ensureInstalled() {
  onceFor('installed', ['package-lock.json'], () => existsSync(bin('vite')), () => {
    console.log('Installing the libraries …');
    const { status } = spawnSync('npm', ['ci'], { cwd: root, stdio: 'inherit', shell: process.platform === 'win32' });
    if (status !== 0) process.exit(status ?? 1);
  });
}

/** What each build is called by its stamp, and where its pages stand. */
const builds = {
  production: { stamp: 'built', folder: 'dist/web', args: [] },
  test: { stamp: 'built-test', folder: 'dist/web-test', args: ['--test'] },
};

export function build(args = []) {
  rmSync(join(stampFolder, builds[args.includes('--test') ? 'test' : 'production'].stamp), { force: true });
  run('tsx', ['scripts/build/all.ts', ...args]);
}

export function ensureBuilt(mode = 'production') {
  const sources = ['webview', 'extensions', 'login-transformer', 'featuretour', 'scripts', 'vite.config.ts', 'package-lock.json'];
  const { stamp, folder, args } = builds[mode];
  onceFor(stamp, sources, () => existsSync(join(root, folder, 'index.html')), () => {
    console.log('Building the application …');
    build(args);
  });
}

const onPath = (name) =>
  (process.env.PATH ?? '').split(delimiter).map((folder) => join(folder, name)).find((file) => existsSync(file));

/** Finds a program; on Debian as root a missing one is installed, elsewhere `advice` says what to do. */
function ensureProgram(find, aptPackage, advice) {
  if (!find() && process.getuid?.() === 0 && onPath('apt-get')) {
    console.log(`Installing ${aptPackage} …`);
    const quiet = { stdio: ['ignore', 'ignore', 'inherit'], env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } };
    spawnSync('apt-get', ['update'], quiet);
    spawnSync('apt-get', ['install', '-y', '--no-install-recommends', aptPackage], quiet);
  }
  const found = find();
  if (!found) {
    console.error(advice);
    process.exit(1);
  }
  return found;
}

/** What the browser journeys need besides Node, as settings for their processes. */
export function ensureJourneyPrograms() {
  // The browser without its own windows and menus does the same at half the cost.
  const browsers = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'];
  return {
    WEB_ROOT: join(root, builds.test.folder),
    CHROMIUM: ensureProgram(
      () => process.env.CHROMIUM || browsers.map(onPath).find(Boolean),
      'chromium-headless-shell',
      'The browser journeys need Chromium: install it, or name its file in the setting CHROMIUM.',
    ),
    RHINO: ensureProgram(
      () => process.env.RHINO || onPath('rhino'),
      'rhino',
      'The native sign-in is tested in the script engine Rhino: install it, or name its file in the setting RHINO.',
    ),
  };
}

export function step(title, work) {
  const begin = Date.now();
  console.log(`\n── ${title}`);
  work();
  console.log(`   ${((Date.now() - begin) / 1000).toFixed(1)} s`);
}

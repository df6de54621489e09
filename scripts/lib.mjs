import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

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

const readJson = (path) => JSON.parse(readFileSync(join(root, path), 'utf8'));

/** npm notes beside the libraries which ones it has put there; those for other systems are missing. */
function isInstalled() {
  const note = 'node_modules/.package-lock.json';
  if (!existsSync(join(root, note))) return false;
  const there = readJson(note).packages;
  const { '': _own, ...wanted } = readJson('package-lock.json').packages;
  return Object.entries(wanted).every(([path, { version, optional }]) => (there[path] ? there[path].version === version : optional));
}

export function ensureInstalled() {
  if (isInstalled()) return;
  console.log('Installing the libraries …');
  const { status } = spawnSync('npm', ['ci'], { cwd: root, stdio: 'inherit', shell: process.platform === 'win32' });
  if (status !== 0) process.exit(status ?? 1);
}

/** Says beside what was built from which sources that was, and for which modes. */
const mark = join(root, 'dist/built.json');
const sources = ['webview', 'extensions', 'login-transformer', 'featuretour', 'scripts', 'vite.config.ts', 'package-lock.json'];

const builtFrom = (hash) => {
  const built = existsSync(mark) ? readJson('dist/built.json') : undefined;
  return built?.hash === hash ? built.modes : [];
};

export function build(mode, hash = hashOf(sources)) {
  // The modes share folders: a build of other sources leaves nothing to rely on, nor does one that fails.
  const others = builtFrom(hash).filter((other) => other !== mode);
  rmSync(mark, { force: true });
  run('tsx', ['scripts/build/all.ts', mode]);
  writeFileSync(mark, JSON.stringify({ hash, modes: [...others, mode] }));
}

/** The mode `test` adds the gallery page, in a folder of its own. */
export function ensureBuilt(mode = 'production') {
  const hash = hashOf(sources);
  if (builtFrom(hash).includes(mode)) return;
  console.log('Building the application …');
  build(mode, hash);
}

const onPath = (name) =>
  (process.env.PATH ?? '').split(delimiter).map((folder) => join(folder, name)).find((file) => existsSync(file));

/** What the browser journeys need besides Node, by the settings that may name it. */
const programs = {
  CHROMIUM: {
    // The browser without its own windows and menus does the same at half the cost.
    names: ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'],
    advice: 'The browser journeys need Chromium: install it, or name its file in the setting CHROMIUM.',
  },
  RHINO: {
    names: ['rhino'],
    advice: 'The native sign-in is tested in the script engine Rhino: install it, or name its file in the setting RHINO.',
  },
};

const findProgram = (setting) => process.env[setting] || programs[setting].names.map(onPath).find(Boolean);

/** On Debian, as root, what is missing is installed, beside whatever else goes on. */
export async function installJourneyPrograms() {
  const missing = Object.keys(programs).filter((setting) => !findProgram(setting));
  if (!missing.length || process.getuid?.() !== 0 || !onPath('apt-get')) return;
  const packages = missing.map((setting) => programs[setting].names[0]).join(' ');
  console.log(`Installing ${packages} …`);
  const install = spawn('sh', ['-c', `apt-get update; apt-get install -y --no-install-recommends ${packages}`], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  });
  await new Promise((resolve) => install.on('exit', resolve));
}

export function runJourneys(args = []) {
  const found = Object.entries(programs).map(([setting, { advice }]) => {
    const file = findProgram(setting);
    if (file) return [setting, file];
    console.error(advice);
    return process.exit(1);
  });
  ensureBuilt('test');
  const env = { ...process.env, ...Object.fromEntries(found), WEB_ROOT: join(root, 'dist/web-test') };
  run('vitest', ['run', '--config', 'e2e/vitest.config.ts', ...args], { env });
}

export function step(title, work) {
  const begin = Date.now();
  console.log(`\n── ${title}`);
  work();
  console.log(`   ${((Date.now() - begin) / 1000).toFixed(1)} s`);
}

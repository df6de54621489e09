import { readdirSync, readFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { fileURLToPath } from 'node:url';
import { bundleNames, readBundle } from './texts';
import { findTextKeys } from './textKeys';

// Lists the text keys that the screens use and no bundle has: a customer would see the bare key.

const root = fileURLToPath(new URL('..', import.meta.url));

const bundles = Object.fromEntries(bundleNames().map((name) => [name, Object.keys(readBundle(name) ?? {})]));
const everywhere = Object.values(bundles).flat();

function hasText(key: string): boolean {
  const [, bundle, name = ''] = /^(?:([\w-]+):)?(.+)$/.exec(key) ?? [];
  const keys = bundle ? (bundles[bundle] ?? []) : everywhere;
  if (!name.includes('*')) return keys.includes(name);
  const pattern = new RegExp(`^${name.split('*').map((piece) => piece.replaceAll('.', '\\.')).join('.+')}$`);
  return keys.some((one) => pattern.test(one));
}

const files = ['webview', 'extensions'].flatMap((folder) =>
  readdirSync(join(root, folder), { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile() && /\.tsx?$/.test(entry.name) && !/\.(test|d)\.tsx?$/.test(entry.name))
    .map((entry) => join(entry.parentPath, entry.name)),
);

let missing = 0;
for (const file of files.sort()) {
  const keys = findTextKeys(readFileSync(file, 'utf8'), file.endsWith('x')).filter((key) => !hasText(key));
  if (!keys.length) continue;
  missing += keys.length;
  console.error(`${relative(root, file)}\n  ${keys.sort().join('\n  ')}`);
}
if (missing) {
  console.error(`\n${missing} text keys have no text. Add them to sandbox/texts/<bundle>/<area>.json.`);
  process.exit(1);
}
console.log(`Every text key in use has a text (${everywhere.length} texts in ${Object.keys(bundles).length} bundles).`);

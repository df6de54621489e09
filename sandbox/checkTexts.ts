/*
 * Checks the wording of the text bundles first and the text keys used under webview and extensions
 * second, and ends with status 1 at the first pass that finds anything. Misnomers therefore hide
 * missing keys until they are gone. Both passes work on the bundles read once at the start; the
 * second compares them with what findTextKeys gets out of the source files.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { fileURLToPath } from 'node:url';
import { bundleNames, readBundle } from './texts';
import { findTextKeys } from './textKeys';

// Lists the text keys that the screens use and no bundle has, where a customer would see the bare key, and the texts
// that call something by another name than all others do.

const root = fileURLToPath(new URL('..', import.meta.url));

const texts = bundleNames().map((name) => [name, readBundle(name) ?? {}] as const);
const bundles = Object.fromEntries(texts.map(([name, bundle]) => [name, Object.keys(bundle)]));
const everywhere = Object.values(bundles).flat();

const isAboutRecipients = /wire|zelle/i;
const misnomers: [pattern: RegExp, better: string, except?: RegExp][] = [
  [/\bthe bank\b(?!’s name)/i, 'we'],
  [/\brecipients?\b/i, 'payee, or transfer account', isAboutRecipients],
  [/\b(cancelled|withdr(aw|ew|awn))\b/i, 'canceled'],
];
/**
 * Placeholders such as {{recipient}} are cut out before matching, since their names are not part
 * of the wording. The exception looks at bundle, key and text together, so "zelle" in the key
 * alone is enough to allow "recipient".
 */
const misnamed = texts.flatMap(([bundle, byKey]) =>
  Object.entries(byKey).flatMap(([key, text]) =>
    misnomers
      .filter(([pattern, , except]) => pattern.test(text.replace(/{{.*?}}/g, '')) && !except?.test(bundle + key + text))
      .map(([, better]) => `${bundle}:${key}\n  “${text}” should say “${better}”`),
  ),
);
if (misnamed.length) {
  console.error(misnamed.join('\n'));
  process.exit(1);
}

/**
 * A key such as "ui:status.*" is split into the bundle "ui" and the name "status.*". The star
 * stands for one character or more, so "status.open" matches and "status." does not. Without a
 * bundle the name may be in any of them; an unknown bundle has no keys, so its key counts as
 * missing.
 */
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

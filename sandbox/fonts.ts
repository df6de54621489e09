/*
 * Serves web-font style sheets and the font files they refer to from installed packages. A style
 * sheet's relative addresses are rewritten to /fonts/files/, so the browser's next requests come
 * back through serveFonts. PACKAGES limits both kinds of request to the listed fonts, and fontData
 * reads from the same folders.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Reply } from './area';
import { findFile, serveFile } from './files';

/** The font files come with packages, so no page depends on a public service. */
const PACKAGES: Record<string, string> = {
  'News Cycle': 'news-cycle',
  Roboto: 'roboto',
  'Source Sans Pro': 'source-sans-pro',
};

const folderOf = (name: string) => join(import.meta.dirname, '../node_modules/@fontsource', name);

/** Answers "family=Roboto:300,400,700|News+Cycle&display=swap" like a web-font service. */
function styleSheet(query: URLSearchParams): Reply {
  // Families may come joined by "|" or as repeated parameters. URLSearchParams has already turned
  // "News+Cycle" into "News Cycle", the key in PACKAGES.
  const families = query.getAll('family').flatMap((value) => value.split('|'));
  const sheets = families.flatMap((family) => {
    const [title = '', weights = '400'] = family.split(':');
    const name = PACKAGES[title];
    // Unknown families and weights without a file are skipped; the 404 is for a request that
    // yields no sheet at all.
    if (!name) return [];
    return weights.split(',').flatMap((weight) => {
      const file = findFile(folderOf(name), `${weight}.css`);
      return file ? [readFileSync(file, 'utf8').replaceAll('url(./files/', `url(/fonts/files/${name}/`)] : [];
    });
  });
  if (!sheets.length) return new Reply(404, '/* no such font */', { 'content-type': 'text/css' });
  // Reduced to lower-case letters, as it is written into the CSS; missing or emptied, it becomes
  // "swap".
  const display = query.get('display')?.replace(/[^a-z]/g, '') || 'swap';
  return new Reply(200, sheets.join('\n').replace(/font-display: \w+/g, `font-display: ${display}`), {
    'content-type': 'text/css; charset=utf-8',
    'cache-control': 'public, max-age=3600',
  });
}

/** For pictures, which bring their letters along. */
export const fontData = (family: string, file: string): string =>
  `data:font/woff2;base64,${readFileSync(join(folderOf(PACKAGES[family]!), 'files', file), 'base64')}`;

export function serveFonts(path: string, query: URLSearchParams): Reply | undefined {
  if (path === '/fonts/css') return styleSheet(query);
  // Without a match the name is empty, which no package has, so the result is undefined.
  const [, name = '', file = ''] = /^\/fonts\/files\/([\w-]+)\/([\w.-]+)$/.exec(path) ?? [];
  if (!Object.values(PACKAGES).includes(name)) return undefined;
  return serveFile(file, join(folderOf(name), 'files'));
}

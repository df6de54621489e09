import { existsSync, readFileSync, statSync } from 'node:fs';
import { extname, join, resolve, sep } from 'node:path';
import { Reply } from './area';

export const sandboxFolder = import.meta.dirname;
export const dist = join(sandboxFolder, '../dist');
/** The built web application; WEB_ROOT names another build of it. */
export const webRoot = process.env.WEB_ROOT ?? join(dist, 'web');

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.pdf': 'application/pdf',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};

/** The file of an address path inside a folder, or undefined. */
export function findFile(folder: string, path: string): string | undefined {
  if (/%(?![\da-f]{2})/i.test(path)) return undefined;
  const root = resolve(folder);
  const file = join(root, decodeURIComponent(path));
  return file.startsWith(root + sep) && existsSync(file) && statSync(file).isFile() ? file : undefined;
}

/** Serves the first folder that has the file; names with a hash in them may be kept for ever. */
export function serveFile(path: string, ...folders: string[]): Reply | undefined {
  const file = folders.map((folder) => findFile(folder, path)).find(Boolean);
  if (!file) return undefined;
  return new Reply(200, readFileSync(file), {
    'content-type': TYPES[extname(file)] ?? 'application/octet-stream',
    'cache-control': /[\\/]assets[\\/][^\\/]+-[\w-]{8}\.\w+$/.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
  });
}

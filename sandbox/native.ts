import { join } from 'node:path';
import { Reply } from './area';
import { dist, sandboxFolder, serveFile, webRoot } from './files';
import { serveHostPage, servePage } from './pages';

const folder = join(sandboxFolder, 'native-shell');

/** The shell must offer its object before the application starts, whose script waits for the whole page. */
const addShell = (html: string, nonce: string) =>
  html.replace('</head>', `<script nonce="${nonce}" src="/native/shell.js"></script></head>`);

/** Plays the native app around the web application: the page in its native form, and the app's own screens. */
export async function serveNativeShell(path: string, outside: string): Promise<unknown> {
  if (path === '/native') return new Reply(302, undefined, { location: '/native/' });
  if (path === '/native/') return serveHostPage('native.html', { outside, framedBy: "'self'", change: addShell });
  if (path === '/native/phone') return servePage(join(folder, 'phone.html'), { outside });
  if (path === '/velto:returnToNativeLogin') {
    return servePage(join(folder, 'login.html'), { outside, framedBy: "'self'" });
  }
  return (
    serveFile(path.replace(/^\/native/, ''), folder, webRoot, dist) ??
    new Reply(404, 'Not found', { 'content-type': 'text/plain' })
  );
}

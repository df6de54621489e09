import type { IncomingMessage } from 'node:http';
import { join } from 'node:path';
import { refuse, Reply, type World } from './area';
import { readBody } from './body';
import { findCustomer } from './customers';
import { dist, sandboxFolder, serveFile, webRoot } from './files';
import { serveHostPage, servePage } from './pages';
import { signIn } from './session';

const folder = join(sandboxFolder, 'native-shell');

interface NativeCall {
  request: IncomingMessage;
  path: string;
  outside: string;
  world: World;
}

/** The shell must offer its object before the application starts, whose script waits for the whole page. */
const addShell = (html: string, nonce: string) =>
  html.replace('</head>', `<script nonce="${nonce}" src="/native/shell.js"></script></head>`);

async function signInNatively({ request, world }: NativeCall): Promise<unknown> {
  const { userName = '', password } = ((await readBody(request)) ?? {}) as Record<string, string>;
  const customer = findCustomer(userName);
  if (customer?.password !== password) {
    return refuse(401, 'The user name or password isn’t right. Please try again.', 'login.refused');
  }
  signIn(world, userName.trim().toLowerCase());
  return { done: true };
}

/** Plays the native app around the web application: the page in its native form, and the app's own screens. */
export async function serveNativeShell(call: NativeCall): Promise<unknown> {
  const { request, path, outside } = call;
  if (path === '/native/sign-in' && request.method === 'POST') return signInNatively(call);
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

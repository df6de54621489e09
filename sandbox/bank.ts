import type { IncomingMessage, ServerResponse } from 'node:http';
import type { TLSSocket } from 'node:tls';
import { join } from 'node:path';
import { Reply } from './area';
import { answerControl } from './control';
import { dist, sandboxFolder, serveFile, webRoot } from './files';
import { serveFonts } from './fonts';
import { listen } from './http';
import { addDemoHint } from './demoHint';
import { serveNativeShell } from './native';
import { answerOutside } from './outside';
import { serveHostPage } from './pages';
import { answerRest } from './rest';
import { loadAreas } from './router';
import { send } from './send';
import { isSignedIn } from './session';
import { Worlds } from './world';

const REST = '/veltorest';
const NATIVE_REST = '/native/api';

export interface Bank {
  url: string;
  /** The second port, which plays the sites of others. */
  outsideUrl: string;
  close(): Promise<void>;
}

function addressOf(request: IncomingMessage): URL {
  // One port takes both TLS and plain HTTP, so the scheme has to be read from the socket.
  const scheme = (request.socket as TLSSocket).encrypted ? 'https' : 'http';
  // The path stands behind a host of our own making: "//x/y" is a path, too.
  return new URL(`${scheme}://${request.headers.host || 'localhost'}${(request.url ?? '/').replace(/^\/+/, '/')}`);
}

/** Starts the stand-in bank and, on a second port, the outside world. Port 0 takes any two free ports. */
export async function startBank(port: number): Promise<Bank> {
  const [areas, sites] = await Promise.all([
    loadAreas(join(sandboxFolder, 'areas')),
    loadAreas(join(sandboxFolder, 'outside')),
  ]);
  let bankPort = port;
  // Port 4000 gives 4001 here, while 0 stays 0 and lets the system choose; both variables take the
  // real ports once the servers listen.
  let outsidePort = port && port + 1;
  // Passed as a function because, with port 0, the number isn't known until the bank listens.
  const worlds = new Worlds(() => `bank-session-${bankPort}`);

  async function answerBank(request: IncomingMessage, response: ServerResponse): Promise<unknown> {
    const { protocol, hostname, origin, pathname: path, searchParams: query } = addressOf(request);
    const world = worlds.of(request, response);
    const outside = `${protocol}//${hostname}:${outsidePort}`;

    if (path.startsWith('/_control/')) {
      return answerControl(request, path.slice('/_control'.length), { world, worlds, router: areas });
    }
    // Has to come before the native shell, since "/native/api/" also starts with "/native/". The
    // prefix is cut off, so both "/veltorest/v3/x" and "/native/api/v3/x" reach the areas as
    // "/v3/x".
    const rest = [REST, NATIVE_REST].find((prefix) => path.startsWith(`${prefix}/`));
    if (rest) {
      const place = { path: path.slice(rest.length), query, world, outside, bank: origin };
      // Requests under the native prefix are answered by the same areas but are marked as not
      // recorded.
      return answerRest(areas, request, { ...place, recorded: rest === REST });
    }
    if (path === '/native' || path.startsWith('/native/') || path.startsWith('/velto:')) {
      return serveNativeShell(path, outside);
    }
    if (path === '/') {
      // A partner's page may frame the sign-in and nothing else.
      const isPartnerMode = query.get('mode')?.toLowerCase() === 'vozidadi';
      return isPartnerMode
        ? serveHostPage('index.html', { outside, framedBy: outside })
        : serveHostPage('index.html', { outside, change: (html) => addDemoHint(html, isSignedIn(world)) });
    }
    if (path === '/favicon.ico') return new Reply(204);
    // The order decides who wins: a file in the web root or the build comes before one of the same
    // path in the sandbox's assets.
    return (
      (path.endsWith('.html') && serveHostPage(path, { outside })) ||
      serveFonts(path, query) ||
      serveFile(path, webRoot, dist) ||
      (path.startsWith('/assets/') && serveFile(path.slice('/assets'.length), join(sandboxFolder, 'assets'))) ||
      new Reply(404, 'Not found', { 'content-type': 'text/plain' })
    );
  }

  const answering = (answer: (request: IncomingMessage, response: ServerResponse) => Promise<unknown>) =>
    (request: IncomingMessage, response: ServerResponse) => {
      // The first catch covers a handler that throws, the second a result that can't be sent.
      answer(request, response)
        .catch((error: unknown) => {
          console.error(`${request.method} ${request.url} failed:`, error);
          return new Reply(500, 'Internal error', { 'content-type': 'text/plain' });
        })
        .then((result) => send(response, result))
        // What cannot be sent is this visitor's trouble alone.
        .catch((error: unknown) => {
          console.error(`${request.method} ${request.url} could not be answered:`, error);
          // Once headers are out, no second answer can be written, so the connection is cut
          // instead.
          if (response.headersSent) response.destroy();
          else send(response, new Reply(500, 'Internal error', { 'content-type': 'text/plain' }));
        });
    };

  const bank = await listen(answering(answerBank), port);
  bankPort = bank.port;
  const outside = await listen(
    answering(async (request, response) => {
      const address = addressOf(request);
      const bankAddress = `${address.protocol}//${address.hostname}:${bankPort}`;
      // The same Worlds object is used as for the bank, so both ports draw on one set of visitors'
      // worlds.
      return answerOutside(sites, { request, response, address, bankAddress, world: worlds.of(request, response) });
    }),
    outsidePort,
  );
  outsidePort = outside.port;

  return {
    url: `http://localhost:${bankPort}`,
    outsideUrl: `http://localhost:${outsidePort}`,
    close: async () => {
      await Promise.all([bank.close(), outside.close()]);
    },
  };
}

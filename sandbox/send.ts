import type { ServerResponse } from 'node:http';
import type { TLSSocket } from 'node:tls';
import { gzipSync } from 'node:zlib';
import { Reply } from './area';

const SHORT = 1400;

const isText = (type: unknown) => /^(text\/|application\/json|image\/svg)/.test(String(type));

/** Sends what a handler returned: texts and files with their own content type as they are, all else as JSON. */
export function send(response: ServerResponse, result: unknown): void {
  const reply = result instanceof Reply ? result : new Reply(200, result);
  const given = Object.fromEntries(Object.entries(reply.headers).map(([name, value]) => [name.toLowerCase(), value]));
  const isRaw = Buffer.isBuffer(reply.body) || (typeof reply.body === 'string' && 'content-type' in given);
  const content = reply.body === undefined ? '' : isRaw ? (reply.body as string | Buffer) : JSON.stringify(reply.body);
  const headers: Record<string, string> = {
    ...(reply.body !== undefined && !isRaw && { 'content-type': 'application/json; charset=utf-8' }),
    'cache-control': 'no-store',
    'x-content-type-options': 'nosniff',
    'referrer-policy': 'same-origin',
    ...((response.req.socket as TLSSocket).encrypted && { 'strict-transport-security': 'max-age=31536000' }),
    ...given,
  };
  // As real servers do, so that a slow line feels here as it does there.
  const isPacked =
    content.length > SHORT && isText(headers['content-type']) && /\bgzip\b/.test(String(response.req.headers['accept-encoding']));
  if (isPacked) headers['content-encoding'] = 'gzip';
  response.writeHead(reply.status, headers);
  response.end(isPacked ? gzipSync(content) : content);
}

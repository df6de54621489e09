import type { ServerResponse } from 'node:http';
import { Reply } from './area';

/** Sends what a handler returned: texts and files with their own content type as they are, all else as JSON. */
export function send(response: ServerResponse, result: unknown): void {
  const reply = result instanceof Reply ? result : new Reply(200, result);
  const headers = Object.fromEntries(Object.entries(reply.headers).map(([name, value]) => [name.toLowerCase(), value]));
  const isRaw = Buffer.isBuffer(reply.body) || (typeof reply.body === 'string' && 'content-type' in headers);
  const content = reply.body === undefined ? '' : isRaw ? reply.body : JSON.stringify(reply.body);
  response.writeHead(reply.status, {
    ...(reply.body !== undefined && !isRaw && { 'content-type': 'application/json; charset=utf-8' }),
    'cache-control': 'no-store',
    ...headers,
  });
  response.end(content);
}

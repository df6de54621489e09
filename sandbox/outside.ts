/*
 * Answers each request that reaches the second port, where all the sites other than the bank live.
 * A request goes through fixed steps: a CORS preflight is answered at once, then a file from
 * `outside/` is tried, then the request is recorded, then an answer queued by a test is used, then
 * a route of the site areas. What none of these takes ends on a page that lists the query and body
 * it was sent.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { Reply, type World } from './area';
import { readBody } from './body';
import { recordRequest, takeQueuedAnswer } from './controlState';
import { sandboxFolder, serveFile } from './files';
import { readQuery } from './rest';
import type { Router } from './router';

interface OutsideCall {
  request: IncomingMessage;
  response: ServerResponse;
  address: URL;
  bankAddress: string;
  world: World;
}

/**
 * Text stays as it is and other values become JSON first, so the list `["a"]` shows as
 * `[&#34;a&#34;]` and `<b>` as `&#60;b&#62;`.
 */
const escape = (text: unknown) =>
  (typeof text === 'string' ? text : JSON.stringify(text)).replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

const rows = (fields: object) =>
  Object.entries(fields)
    .map(([name, value]) => `<tr><th scope="row">${escape(name)}</th><td>${escape(value)}</td></tr>`)
    .join('');

/** What a partner's site would do something with: the page lists it, so that a person or a test can read it. */
const listFields = (method: string, address: URL, body: unknown) =>
  new Reply(
    200,
    `<!doctype html><html lang="en"><meta charset="utf-8"><title>Another site</title>
<link rel="stylesheet" href="/outside.css"><main><h1>Another site</h1>
<p>You have left the bank. This page stands in for <b>${escape(address.pathname)}</b> and shows what it was sent (${escape(method)}).</p>
<table>${rows({ ...readQuery(address.searchParams), ...(typeof body === 'object' ? body : body ? { body } : {}) })}</table></main></html>`,
    { 'content-type': 'text/html; charset=utf-8' },
  );

/** Answers as all the sites that are not the bank's: those of `outside/`, and a page that lists what it got. */
export async function answerOutside(sites: Router, call: OutsideCall): Promise<unknown> {
  const { request, response, address, bankAddress, world } = call;
  const { method = 'GET', headers } = request;
  // Set on the response itself, before any return, so that every answer below carries it. The
  // caller's origin is echoed because browsers refuse `*` for requests with credentials.
  response.setHeader('Access-Control-Allow-Origin', headers.origin ?? '*');
  response.setHeader('Access-Control-Allow-Credentials', 'true');
  if (method === 'OPTIONS') {
    return new Reply(204, undefined, {
      'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE',
      'access-control-allow-headers': headers['access-control-request-headers'] ?? '*',
    });
  }

  const path = decodeURI(address.pathname);
  // Files come before the recording, so a page's stylesheets and scripts don't fill the list of
  // requests.
  const file = method === 'GET' && serveFile(path === '/' ? '/index.html' : path, join(sandboxFolder, 'outside'));
  if (file) return file;
  if (path === '/favicon.ico') return new Reply(204);

  const query = address.searchParams;
  const body = await readBody(request);
  const whole = `http://${address.host}${path}`;
  recordRequest(world, { method, path: whole, query: readQuery(query), headers, body });
  const queued = await takeQueuedAnswer(world, method, whole);
  // A queued entry with neither status nor body doesn't replace the answer; the request goes on to
  // the routes. With a body alone the status is 200.
  if (queued?.status !== undefined || queued?.body !== undefined) {
    return new Reply(queued.status ?? 200, queued.body, queued.headers);
  }
  const found = sites.find(method, path);
  if (!found) return listFields(method, address, body);
  return found.handler({ method, path, params: found.params, query, headers, body, world, outside: address.origin, bank: bankAddress });
}

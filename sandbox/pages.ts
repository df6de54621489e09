import { randomBytes } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { Reply } from './area';
import { findFile, webRoot } from './files';

interface PageOptions {
  /** The address of the second port. */
  outside: string;
  /** Who may show the page in a frame; nobody when absent. */
  framedBy?: string;
  /** Changes the page before it is sent; gets the nonce for what it adds. */
  change?: (html: string, nonce: string) => string;
}

const NOT_BUILT = `<!doctype html><title>Not built yet</title><p>The application hasn’t been built: run <code>npm run build</code>.</p>`;

function securityPolicy(nonce: string, { outside, framedBy = "'none'" }: PageOptions): string {
  // The application turns "http:" addresses into "https:", and the second port answers both.
  const others = `${outside} ${outside.replace(/^http:/, 'https:')}`;
  return [
    "default-src 'self'",
    `script-src 'nonce-${nonce}' 'strict-dynamic'`,
    `style-src 'self' 'nonce-${nonce}'`,
    `img-src 'self' data: blob: https: ${outside}`,
    "font-src 'self' data:",
    `connect-src 'self' ${others}`,
    `frame-src 'self' ${others}`,
    `form-action 'self' ${others}`,
    `frame-ancestors ${framedBy}`,
    "base-uri 'none'",
    "object-src 'none'",
  ].join('; ');
}

/** Sends a page with a fresh nonce in place of each "__CSP_NONCE__", and the policy that goes with it. */
export function servePage(file: string, options: PageOptions): Reply {
  const nonce = randomBytes(16).toString('base64url');
  const html = readFileSync(file, 'utf8');
  const page = options.change?.(html, nonce) ?? html;
  return new Reply(200, page.replaceAll('__CSP_NONCE__', nonce), {
    'content-type': 'text/html; charset=utf-8',
    'content-security-policy': securityPolicy(nonce, options),
    // Who has opened the bank from a page of their own could replace it later. It opens its partners' sites itself.
    'cross-origin-opener-policy': 'same-origin-allow-popups',
  });
}

/** A page of the built web application: index.html, native.html, and in the test build the gallery. */
export function serveHostPage(name: string, options: PageOptions): Reply | undefined {
  const file = findFile(webRoot, name);
  if (file) return servePage(file, options);
  return name === 'index.html' || name === 'native.html'
    ? new Reply(503, NOT_BUILT, { 'content-type': 'text/html; charset=utf-8' })
    : undefined;
}

// @vitest-environment node
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { servePage } from './pages';

/**
 * A new folder for each run, so runs side by side don't share the file.
 */
const file = join(mkdtempSync(join(tmpdir(), 'page-')), 'index.html');
// Holds the placeholder twice, as attribute and as script text, to show that both get the same
// nonce.
writeFileSync(file, `<head><script nonce="__CSP_NONCE__">window.CSP_NONCE = '__CSP_NONCE__'</script></head>`);

test('every response carries a nonce of its own, in the page and in its policy', () => {
  // Serves the same file twice, so that a nonce kept between responses would fail the last check.
  const nonces = [1, 2].map(() => {
    const { body, headers } = servePage(file, { outside: 'http://localhost:2' });
    const nonce = /nonce="([^"]+)"/.exec(String(body))?.[1];
    expect(body).toContain(`CSP_NONCE = '${nonce}'`);
    expect(headers['content-security-policy']).toContain(`script-src 'nonce-${nonce}' 'strict-dynamic'`);
    expect(headers['content-security-policy']).toContain("frame-ancestors 'none'");
    return nonce;
  });
  expect(nonces[0]).not.toBe(nonces[1]);
});

import { readdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { Endpoint } from '../webview/api/frame';
import { loadAreas } from './router';

// Lists the endpoints that the application's clients know and the stand-in bank does not serve yet.

const folder = (path: string) => fileURLToPath(new URL(path, import.meta.url));
const router = await loadAreas(folder('./areas'));
const served = new Set(router.list().map(withoutNames));

/** "/v4/accounts/{accountId}" and "/v4/accounts/:id" are the same path. */
function withoutNames(route: string): string {
  return route.replace(/\{\w+\}|:[A-Za-z_]\w*/g, '{}');
}

let total = 0;
let missing = 0;
for (const file of readdirSync(folder('../webview/api')).sort()) {
  if (file.endsWith('.test.ts')) continue;
  const members: Record<string, { endpoints?: Record<string, Endpoint> }> = await import(`../webview/api/${file}`);
  for (const [className, { endpoints }] of Object.entries(members)) {
    if (!endpoints) continue;
    const rows = Object.entries(endpoints);
    const unserved = rows.filter(([, { method, path }]) => !served.has(withoutNames(`${method} ${path}`)));
    total += rows.length;
    missing += unserved.length;
    if (unserved.length) console.log(`\n${className}`);
    for (const [name, { method, path }] of unserved) console.log(`  ${method.padEnd(6)} ${path}  (${name})`);
  }
}
console.log(`\n${total - missing} of ${total} endpoints are served.`);

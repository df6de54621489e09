import { readdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { Endpoint } from '../webview/api/frame';
import { loadAreas, matchPattern } from './router';

// Lists the endpoints that the application's clients know and the stand-in bank does not serve yet.

const folder = (path: string) => fileURLToPath(new URL(path, import.meta.url));
const router = await loadAreas(folder('./areas'));
const routes = router.list();

/** What the client fills in may be a parameter of the route too, or have a route for each of its values. */
function isServed({ method, path }: Endpoint): boolean {
  const serves = matchPattern(`${method} ${path.replace(/[^/]*\{[^/]*/g, ':any')}`);
  return routes.some((route) => serves(route));
}

let total = 0;
let missing = 0;
for (const file of readdirSync(folder('../webview/api')).sort()) {
  if (file.endsWith('.test.ts')) continue;
  const members: Record<string, { endpoints?: Record<string, Endpoint> }> = await import(`../webview/api/${file}`);
  for (const [className, { endpoints }] of Object.entries(members)) {
    if (!endpoints) continue;
    const rows = Object.entries(endpoints);
    const unserved = rows.filter(([, endpoint]) => !isServed(endpoint));
    total += rows.length;
    missing += unserved.length;
    if (unserved.length) console.log(`\n${className}`);
    for (const [name, { method, path }] of unserved) console.log(`  ${method.padEnd(6)} ${path}  (${name})`);
  }
}
console.log(`\n${total - missing} of ${total} endpoints are served.`);

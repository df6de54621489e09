import { ensureInstalled, run } from './lib.mjs';

ensureInstalled();
run('tsx', ['scripts/build/all.ts', ...process.argv.slice(2)]);

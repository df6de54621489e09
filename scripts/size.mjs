/*
 * Runs the size script once installation and build are ensured, handing on the arguments.
 */
import { ensureBuilt, ensureInstalled, run } from './lib.mjs';

ensureInstalled();
ensureBuilt();
run('tsx', ['scripts/build/size.ts', ...process.argv.slice(2)]);

/*
 * Runs the sandbox server and ends with its exit code, or 0 after a signal.
 */
import { ensureBuilt, ensureInstalled, start } from './lib.mjs';

ensureInstalled();
ensureBuilt();
start('tsx', ['sandbox/server.ts']).on('exit', (code) => process.exit(code ?? 0));

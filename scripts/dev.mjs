import { ensureBuilt, ensureInstalled, start } from './lib.mjs';

// The stand-in bank restarts on a change of its own files; the screens reload in place.
ensureInstalled();
ensureBuilt();
const children = [start('tsx', ['watch', '--clear-screen=false', 'sandbox/server.ts']), start('vite', ['--open', '/'])];
for (const child of children) child.on('exit', () => children.forEach((other) => other.kill()));

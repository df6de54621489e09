import { ensureBuilt, ensureChromium, ensureInstalled, run } from './lib.mjs';

ensureInstalled();
const CHROMIUM = ensureChromium();
ensureBuilt('test');
run('vitest', ['run', '--config', 'e2e/vitest.config.ts', ...process.argv.slice(2)], { env: { ...process.env, CHROMIUM } });

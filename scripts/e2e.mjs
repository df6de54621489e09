import { ensureBuilt, ensureJourneyPrograms, ensureInstalled, run } from './lib.mjs';

ensureInstalled();
const programs = ensureJourneyPrograms();
ensureBuilt('test');
run('vitest', ['run', '--config', 'e2e/vitest.config.ts', ...process.argv.slice(2)], { env: { ...process.env, ...programs } });

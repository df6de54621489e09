import { ensureBuilt, ensureJourneyPrograms, ensureInstalled, run, step } from './lib.mjs';

ensureInstalled();
step('Types', () => run('tsc', ['--noEmit', '-p', '.']));
step('Lint', () => run('oxlint', ['--type-aware', '--deny-warnings']));
step('Texts', () => run('tsx', ['sandbox/checkTexts.ts']));
step('Unit tests', () => run('vitest', ['run']));
step('Production build and sizes', () => {
  ensureBuilt();
  run('tsx', ['scripts/build/size.ts']);
});
step('Browser journeys', () => {
  const programs = ensureJourneyPrograms();
  ensureBuilt('test');
  run('vitest', ['run', '--config', 'e2e/vitest.config.ts'], { env: { ...process.env, ...programs } });
});

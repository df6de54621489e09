/*
 * Runs the checks one after another, from types to browser journeys. The journeys' programs are
 * asked for first and awaited only before the journeys, which need them.
 */
import { ensureBuilt, ensureInstalled, installJourneyPrograms, run, runJourneys, step } from './lib.mjs';

const programs = installJourneyPrograms();
ensureInstalled();
step('Types', () => run('tsc', ['--noEmit', '-p', '.']));
step('Lint', () => run('oxlint', ['--type-aware', '--deny-warnings']));
step('Texts', () => run('tsx', ['sandbox/checkTexts.ts']));
step('Unit tests', () => run('vitest', ['run']));
step('Production build and sizes', () => {
  ensureBuilt();
  run('tsx', ['scripts/build/size.ts']);
});
await programs;
step('Browser journeys', () => runJourneys());

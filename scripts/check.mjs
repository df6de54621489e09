/*
 * Checks the types, then lints; the first tool that fails ends the run.
 */
import { ensureInstalled, run } from './lib.mjs';

ensureInstalled();
run('tsc', ['--noEmit', '-p', '.']);
run('oxlint', ['--type-aware', '--deny-warnings']);

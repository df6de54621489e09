/*
 * Readies libraries and programs, then runs the browser journeys with the given arguments.
 */
import { ensureInstalled, installJourneyPrograms, runJourneys } from './lib.mjs';

ensureInstalled();
await installJourneyPrograms();
runJourneys(process.argv.slice(2));

import { all, spawn } from 'redux-saga/effects';
import { navigationWorker } from '@/core/navigation';
import { postAuthWorker, sessionWorkers } from '@/core/session';
import { keepRunning } from './keepRunning';

/** Starts the core's workers. Each stands alone, so that the failure of one does not disturb the others. */
export function* rootWorker() {
  yield all([...sessionWorkers, postAuthWorker, navigationWorker].map((worker) => spawn(keepRunning(worker))));
}

import { all, spawn } from 'redux-saga/effects';
import { navigationWorker } from '@/core/navigation';
import { postAuthWorker, sessionWorkers } from '@/core/session';
import { watchAppBootstrap } from '@/core/startup/bootstrapApp';

/** Starts the core's workers. Each stands alone, so that the failure of one does not end the others. */
export function* rootWorker() {
  yield all([...sessionWorkers, watchAppBootstrap, postAuthWorker, navigationWorker].map((worker) => spawn(worker)));
}

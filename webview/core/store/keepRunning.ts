import { call } from 'redux-saga/effects';
import type { Worker } from '@/core/featureModule';

/** Faults so close together come from the worker itself, not from one unlucky action. */
const CLOSE_TOGETHER = 1000;
const MOST_CLOSE_FAULTS = 5;

/** A fault ends a worker, and with it whatever waits for its actions: it is reported and the worker begins anew. */
export function keepRunning(worker: Worker): Worker {
  return function* tirelessWorker() {
    let closeFaults = 0;
    while (closeFaults < MOST_CLOSE_FAULTS) {
      const began = Date.now();
      try {
        yield call(worker);
        return;
      } catch (error) {
        console.error(`The worker "${worker.name}" failed:`, error);
        closeFaults = Date.now() - began < CLOSE_TOGETHER ? closeFaults + 1 : 0;
      }
    }
  };
}

import { applyMiddleware, combineReducers, compose, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { promiseMiddleware } from '@/core/actions';
import type { Worker } from '@/core/featureModule';
import { type AppStore, type RootState, velto } from '@/core/global';
import { coreReducers } from './coreReducers';
import { keepRunning } from './keepRunning';
import { type ReducerMap, ReducerRegistry } from './ReducerRegistry';
import { rootWorker } from './rootWorker';
import { shieldReducer } from './shieldReducer';

declare module '@/core/global' {
  interface VeltoGlobal {
    reducerRegistry?: ReducerRegistry;
  }
}

declare global {
  interface Window {
    /** Offered by the browser extension that shows the store to developers. */
    __REDUX_DEVTOOLS_EXTENSION_COMPOSE__?: (options: { shouldHotReload: boolean }) => typeof compose;
  }
}

const workers = createSagaMiddleware();

/** Starts long-lived workers. One that fails is reported and started again. */
export function runWorkers(list: Worker[]): void {
  for (const worker of list) workers.run(keepRunning(worker));
}

const registry = (velto.reducerRegistry ??= new ReducerRegistry());

/** Adds slices to the store; a slice that is already there keeps its state. */
export function registerReducers(reducers: ReducerMap): void {
  registry.registerAll(reducers);
}

const coreSlices: ReducerMap = coreReducers;

/** The core's own reducers are trusted; all others may come from anywhere. */
const shieldAdded = (reducers: ReducerMap): ReducerMap =>
  Object.fromEntries(
    Object.entries(reducers).map(([name, reducer]) => [
      name,
      coreSlices[name] === reducer ? reducer : shieldReducer(name, reducer),
    ]),
  );

function createAppStore(): AppStore {
  const enhance = window.__REDUX_DEVTOOLS_EXTENSION_COMPOSE__?.({ shouldHotReload: false }) ?? compose;
  const initialRootReducer = (state: RootState = {}) => state;
  const created = createStore(initialRootReducer, enhance(applyMiddleware(promiseMiddleware, workers))) as AppStore;
  registry.setChangeListener((reducers) => created.replaceReducer(combineReducers(shieldAdded(reducers))));
  runWorkers([rootWorker]);
  registerReducers(coreReducers);
  return created;
}

/** The one store of the page. */
export const store: AppStore = (velto.store ??= createAppStore());

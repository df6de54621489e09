export * from './guards';
export * from './mergeItems';
export * from './selectors';
export * from './slice';
export * from './worker';

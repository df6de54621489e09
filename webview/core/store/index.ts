export * from './ReducerRegistry';
export * from './selectors';
export * from './sessionSlices';
export * from './startupSlices';
export * from './store';

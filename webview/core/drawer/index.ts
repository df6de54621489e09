export * from './openDrawerThrottled';
export * from './slice';

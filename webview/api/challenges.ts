export * from './challenge-answers';
export * from './challenge-values';
export type * from './challenge-records';

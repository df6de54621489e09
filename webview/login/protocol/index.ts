export * from './answers';
export * from './challengeTypes';
export type * from './records';

export * from './actionCreators';
export * from './ActionType';
export * from './appActions';
export * from './factories';
export { watchForSwitch } from './profileInUse';
export * from './promiseMiddleware';
export * from './requestWorkers';
export * from './systemSetting';
export * from './useAction';

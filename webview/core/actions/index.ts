export * from './ActionType';
export * from './appActions';
export * from './factories';
export * from './isDefined';
export * from './promiseMiddleware';
export * from './requestWorkers';
export * from './systemSetting';
export * from './useAction';

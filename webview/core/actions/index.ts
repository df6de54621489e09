export * from './ActionType';
export * from './appActions';
export * from './factories';
export * from './isDefined';
export * from './promiseMiddleware';
export * from './systemSetting';
export * from './useAction';
// Last: it imports the REST client, whose modules read the names above while they load.
export * from './requestWorkers';

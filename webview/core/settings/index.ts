export * from './calculatePermissions';
export * from './enumerations';
export * from './hasPermission';
export * from './profileTests';
export * from './systemSettings';
export * from './types';

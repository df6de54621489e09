export * from './device';
export * from './nativeCalls';
export * from './requestNative';
export * from './sendMessage';
export * from './shells';
export * from './startupCalls';

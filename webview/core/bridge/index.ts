export * from './device';
export * from './logToNative';
export * from './nativeCalls';
export * from './nativeLogout';
export * from './requestNative';
export * from './sendMessage';
export * from './shells';
export * from './startupCalls';

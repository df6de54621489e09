/**
 * Pairs each start-up action type with a creator that takes no arguments and adds no payload, so
 * whoever handles these actions has only the type to go by.
 */
export const AppActionType = {
  AppBootstrap: 'appBootstrap',
  AuthModulesLoaded: 'app/authModulesLoaded',
  PreAuthModulesLoaded: 'app/preAuthModulesLoaded',
} as const;
export type AppActionType = (typeof AppActionType)[keyof typeof AppActionType];

export const appBootstrap = () => ({ type: AppActionType.AppBootstrap });
export const authModulesLoaded = () => ({ type: AppActionType.AuthModulesLoaded });
export const preAuthModulesLoaded = () => ({ type: AppActionType.PreAuthModulesLoaded });

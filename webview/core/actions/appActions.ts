export const AppActionType = {
  AppBootstrap: 'appBootstrap',
  AuthModulesLoaded: 'app/authModulesLoaded',
} as const;
export type AppActionType = (typeof AppActionType)[keyof typeof AppActionType];

export const appBootstrap = () => ({ type: AppActionType.AppBootstrap });
export const authModulesLoaded = () => ({ type: AppActionType.AuthModulesLoaded });

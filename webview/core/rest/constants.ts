export const apiRoot = '/veltorest';

export const HttpMethod = { Get: 'GET', Put: 'PUT', Post: 'POST', Delete: 'DELETE' } as const;
export type HttpMethod = (typeof HttpMethod)[keyof typeof HttpMethod];

/** Whether the host page is the native app's: there the app draws header, menus and titles itself. */
export const isMobileBuild = (): boolean => document.documentElement.classList.contains('mobile__appView');

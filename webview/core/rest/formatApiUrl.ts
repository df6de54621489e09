import { velto } from '@/core/global';
import { apiRoot } from './constants';

export interface ApiConfig {
  /** The server's base address; the empty text when the page comes from the server itself. */
  baseUrl: string;
  apiRoot: string;
}

declare module '@/core/global' {
  interface VeltoGlobal {
    ApiConfig?: ApiConfig;
  }
}

/** The absolute REST address of a path. Callers write the version into the path and pass false. */
export function formatApiUrl(path: string, version: string | false = 'v3'): string {
  if (version) {
    console.warn(
      '`apiVersion` is now deprecated and will be removed in a future version. ' +
        'Please just specify the version in the url. eg. formatApiUrl(`/v3/accounts`, false)',
    );
  }
  if (path.startsWith('http')) return path;
  const absolutePath = (path.startsWith('/') ? path : `/${path}`).replace(apiRoot, '');
  return `${velto.ApiConfig?.baseUrl ?? ''}${apiRoot}${version ? `/${version}` : ''}${absolutePath}`;
}

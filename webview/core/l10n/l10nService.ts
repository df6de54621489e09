import { velto } from '@/core/global';
import { httpClient } from '@/core/rest/httpClient';
import type { ApiResponse, RequestOptions } from '@/core/rest/httpAdapter';
import type { BundleResources } from './bundles';

export const l10nService = {
  getResourceBundle(name: string, queryParams?: object, options?: RequestOptions): Promise<ApiResponse<BundleResources>> {
    // An extension asks through the page's client, which knows the server's address.
    const client = velto.lib?.axios ?? httpClient;
    return client.get(`/v4/l10n/bundle/${encodeURIComponent(name)}`, { params: queryParams, ...options });
  },
};

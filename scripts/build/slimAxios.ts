import type { Plugin } from 'vite';

const EMPTY = '\0axios-without-fetch';

/** The HTTP library sends by XMLHttpRequest here; its second way, by `fetch`, is never taken and stays out. */
export const slimAxios = (): Plugin => ({
  name: 'slim-axios',
  enforce: 'pre',
  resolveId: (source, importer) =>
    source === './fetch.js' && importer?.endsWith('axios/lib/adapters/adapters.js') ? EMPTY : null,
  load: (id) => (id === EMPTY ? 'export const getFetch = undefined; export const isFetchAdapter = () => false;' : null),
});

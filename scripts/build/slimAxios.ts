import type { Plugin } from 'vite';

/** What the application never uses of the HTTP library, by file, and what stands in its place. */
const unused: Record<string, string> = {
  // It sends by XMLHttpRequest here; its second way, by `fetch`, is never taken.
  'adapters/fetch.js': 'export const getFetch = undefined; export const isFetchAdapter = () => false;',
  // Lists of names for the library's own users …
  'helpers/HttpStatusCode.js': 'export default {};',
  // … the old way to cancel, which has given way to signals …
  'cancel/CancelToken.js': 'export default class {}',
  // … the progress of files on their way, which nobody watches …
  'helpers/progressEventReducer.js': 'export const progressEventReducer = undefined;',
  // … and forms turned into JSON: files go to the bank as forms.
  'helpers/formDataToJSON.js': 'export default () => null;',
};

const MARK = '\0unused-axios:';

export const slimAxios = (): Plugin => ({
  name: 'slim-axios',
  enforce: 'pre',
  resolveId(source, importer) {
    if (!source.startsWith('.') || !importer?.replaceAll('\\', '/').includes('/axios/lib/')) return null;
    const file = Object.keys(unused).find((name) => `/${name}`.endsWith(source.replace(/^(\.\.?\/)+/, '/')));
    return file ? MARK + file : null;
  },
  load: (id) => (id.startsWith(MARK) ? unused[id.slice(MARK.length)] : null),
});

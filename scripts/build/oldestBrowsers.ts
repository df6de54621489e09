import type { Plugin } from 'vite';

/** Older ones read in the host page that they are too old: what it asks for has come with these. */
export const oldestBrowsers = ['safari16', 'ios16', 'chrome111', 'edge111', 'firefox121'];

/** Safari 16.3 stops at the first line of a file with such an expression, and the page stays white. */
export const refuseLookbehind = (): Plugin => ({
  name: 'refuse-lookbehind',
  generateBundle(_options, bundle) {
    for (const file of Object.values(bundle)) {
      const found = file.type === 'chunk' && /.{0,40}\(\?<[=!].{0,40}/.exec(file.code);
      if (found) this.error(`${file.fileName} holds a regular expression with lookbehind: ${found[0]}`);
    }
  },
});

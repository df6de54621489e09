// @vitest-environment node
import { fileURLToPath } from 'node:url';
import { expect, test } from 'vitest';
import { LicenceNotices } from './notices.ts';

const library = (path: string) => fileURLToPath(new URL(`../../node_modules/${path}`, import.meta.url));

test('each library in the built files is named once, with its licence text', () => {
  const notices = new LicenceNotices();
  // The leading \0 and the trailing ?commonjs are cut off, so both react ids lead to one folder.
  notices.add([library('react/index.js'), `\0${library('react/jsx-runtime.js')}?commonjs`, library('@emotion/css/dist/x.js')]);
  // Besides react once more, these ids lie outside node_modules and add nothing.
  notices.add([library('react/index.js'), '/somewhere/webview/main.ts', '\0rolldown/runtime.js']);
  const text = notices.toString();
  expect(text.match(/^\S+ \d+\.\d+\.\d+ \(MIT\)$/gm)?.map((line) => line.split(' ')[0])).toEqual(['@emotion/css', 'react']);
  // One licence text for each of the two libraries.
  expect(text.match(/Permission is hereby granted/g)).toHaveLength(2);
});

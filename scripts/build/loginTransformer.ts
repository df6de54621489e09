import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { transform } from '@swc/core';
import { parse } from 'acorn';
import { build } from 'vite';

/** All that the native app sees of the script. */
const GLOBALS = ['APITransformer', 'androidMasterToJs'];

const publish = (code: string) => `var ${GLOBALS.join(', ')};
(function () {
${code}
${GLOBALS.map((name) => `${name} = loginTransformer.${name};`).join('\n')}
})();
`;

/**
 * The native app's script engine knows ECMAScript 5 and nothing of a page: the folder's own compiler settings refuse
 * newer built-ins, the modules become one plain script, its syntax is lowered, and the result is parsed once more as
 * what that engine reads.
 */
export async function buildLoginTransformer(root: string): Promise<void> {
  const entry = join(root, 'login-transformer/index.ts');
  if (!existsSync(entry)) throw new Error('login-transformer/index.ts is missing.');
  const tsc = join(root, 'node_modules/typescript/bin/tsc');
  const check = spawnSync(process.execPath, [tsc, '--noEmit', '-p', join(root, 'login-transformer')], { stdio: 'inherit' });
  if (check.status !== 0) throw new Error('The transformer uses what its script engine lacks.');
  const result = await build({
    configFile: false,
    logLevel: 'warn',
    root,
    publicDir: false,
    build: {
      write: false,
      minify: false,
      lib: { entry, formats: ['iife'], name: 'loginTransformer', fileName: () => 'transformer.js' },
      rolldownOptions: { output: { generatedCode: { symbols: false } } },
    },
  });
  const output = Array.isArray(result) ? result[0]?.output : 'output' in result ? result.output : undefined;
  const chunk = output?.find((file) => file.type === 'chunk');
  if (chunk?.type !== 'chunk') throw new Error('The transformer build made no script.');
  const lowered = await transform(chunk.code, {
    jsc: { target: 'es5', loose: true, externalHelpers: false },
    isModule: false,
  });
  const code = publish(lowered.code);
  parse(code, { ecmaVersion: 5, sourceType: 'script' });
  mkdirSync(join(root, 'dist/login-transformer'), { recursive: true });
  writeFileSync(join(root, 'dist/login-transformer/transformer.js'), code);
}

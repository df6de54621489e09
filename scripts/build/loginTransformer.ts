import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { transform } from '@swc/core';
import { parse } from 'acorn';
import { build } from 'vite';

/**
 * The native app's script engine knows ECMAScript 5 and nothing of a page: the
 * modules become one plain script, its syntax is lowered, and the result is
 * parsed once more as what that engine reads.
 */
export async function buildLoginTransformer(root: string): Promise<void> {
  const entry = join(root, 'login-transformer/index.ts');
  if (!existsSync(entry)) throw new Error('login-transformer/index.ts is missing.');
  const result = await build({
    configFile: false,
    logLevel: 'warn',
    root,
    publicDir: false,
    build: {
      write: false,
      minify: false,
      lib: { entry, formats: ['iife'], name: 'loginTransformer', fileName: () => 'transformer.js' },
    },
  });
  const output = Array.isArray(result) ? result[0]?.output : 'output' in result ? result.output : undefined;
  const chunk = output?.find((file) => file.type === 'chunk');
  if (chunk?.type !== 'chunk') throw new Error('The transformer build made no script.');
  const { code } = await transform(chunk.code, { jsc: { target: 'es5', externalHelpers: false }, isModule: false });
  parse(code, { ecmaVersion: 5, sourceType: 'script' });
  mkdirSync(join(root, 'dist/login-transformer'), { recursive: true });
  writeFileSync(join(root, 'dist/login-transformer/transformer.js'), code);
}

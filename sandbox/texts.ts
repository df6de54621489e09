import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { DefaultRecoveryTexts } from '../extensions/forgot-password/DefaultRecoveryTexts';
import { cryptoInvestingL10n } from '../webview/crypto/cryptoInvestingL10n';

const folder = join(import.meta.dirname, 'texts');

export type Texts = Record<string, string>;

/** Merges the flat JSON maps of a folder. They are read anew each time, so a changed text needs no restart. */
export function readMaps<T>(path: string): Record<string, T> {
  const files = readdirSync(path).filter((file) => file.endsWith('.json'));
  return Object.assign({}, ...files.sort().map((file) => JSON.parse(readFileSync(join(path, file), 'utf8'))));
}

export const bundleNames = (): string[] =>
  readdirSync(folder, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map(({ name }) => name);

/** The texts that a bundle begins with before the bank has written any. */
const defaultsOf = (name: string): Texts =>
  Object.fromEntries(
    Object.entries({ ...DefaultRecoveryTexts, ...cryptoInvestingL10n }).flatMap(([key, { bundle, value }]) => (bundle === name ? [[key, value]] : [])),
  );

/** The texts of a bundle, or undefined when there is no such bundle. */
export function readBundle(name: string): Texts | undefined {
  const path = join(folder, name);
  if (!/^[\w-]+$/.test(name) || !existsSync(path)) return undefined;
  return { ...defaultsOf(name), ...readMaps<string>(path) };
}

import type { L10nText } from './bundles';
import { lookUp, textExists, type TextOptions } from './translator';

type Definition = Pick<L10nText, 'name'> & { bundle?: string };

/**
 * The text of a key, or of a definition. A second argument that is a text is the
 * default; the definition's own `value` is not.
 */
export function translate(
  text: string | Definition,
  defaultOrOptions?: string | TextOptions,
  options?: TextOptions,
): string {
  const merged =
    typeof defaultOrOptions === 'string'
      ? { ...options, defaultValue: defaultOrOptions }
      : { ...options, ...defaultOrOptions };
  return lookUp(typeof text === 'string' ? text : `${text.bundle ?? 'ui'}:${text.name}`, merged);
}

export const translateWithDefault = (key: string, defaultText?: string, parameters?: Record<string, unknown>): string =>
  lookUp(key, defaultText === undefined ? parameters : { ...parameters, defaultValue: defaultText });

export const l10nKeyExists = (key: unknown): key is string => typeof key === 'string' && textExists(key);

/** A newer server knows codes without a text: "ON_HOLD" reads "On hold". */
export function codeInWords(code?: string | null): string {
  const words = (code ?? '').replace(/[_-]+/g, ' ').toLowerCase();
  return words.charAt(0).toUpperCase() + words.slice(1);
}

/** The text for a code of the server's, or the code in words. */
export const translateCode = (key: string, code: string): string => lookUp(key, { defaultValue: codeInWords(code) });

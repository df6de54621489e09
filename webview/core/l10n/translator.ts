import { getQueryParam } from '@/core/browser/queryParams';
import { L10nBundle, type BundleResources } from './bundles';
import { isolate } from './isolate';

/** Parameters of a text, and what to show when the key has none. */
export interface TextOptions {
  defaultValue?: string;
  [parameter: string]: unknown;
}

/** Every text by bundle and key; a text may hold parameters as "{{name}}". */
const bundles = new Map<string, BundleResources>();

/** Off, texts show their keys: only `translate=false` in the address does that. */
export const isTranslateEnabled = (): boolean => getQueryParam('translate') !== 'false';

/** The language of the application's texts; dates are written in it too. */
export const getPageLocale = (): string => document.documentElement.lang || 'en';

export function addTranslations(bundle: string, resources: BundleResources): void {
  bundles.set(bundle, isTranslateEnabled() ? resources : {});
}

export const hasTranslations = (bundle: string): boolean => bundles.has(bundle);

/** Gives the store the base texts, at first none. */
export const initTranslations = (resources: BundleResources = {}): void =>
  addTranslations(L10nBundle.Default, resources);

/** "ui-alerts:title" names a bundle, "Declined: limit reached" is a text that happens to hold a colon. */
function splitKey(key: string): [bundle: string, name: string] {
  const colon = key.indexOf(':');
  const bundle = key.slice(0, colon);
  return colon > 0 && hasTranslations(bundle) ? [bundle, key.slice(colon + 1)] : [L10nBundle.Default, key];
}

/** A text that counts may have a form of its own for one: "results" and "results_one". */
function findText(key: string, count?: unknown): string | undefined {
  const [bundle, name] = splitKey(key);
  const texts = bundles.get(bundle);
  const form = typeof count === 'number' && new Intl.PluralRules(getPageLocale()).select(count);
  return (form && texts?.[`${name}_${form}`]) || texts?.[name];
}

/** Values go in as they are: texts are escaped where they are drawn as markup, and only there. */
const fillIn = (text: string, values: TextOptions): string =>
  text.replace(/\{\{-?\s*([\w.-]+)\s*\}\}/g, (_, name: string) => isolate(String((values[name] as string | number | undefined) ?? '')));

/** The text of a key with its parameters; the default text, else the key itself, when there is none. */
export function lookUp(key: string, options: TextOptions = {}): string {
  const text = findText(key, options.count) ?? options.defaultValue;
  // What is no key is a finished text, perhaps with a customer's own braces in it.
  return text === undefined ? splitKey(key)[1] : fillIn(text, options);
}

export const textExists = (key: string): boolean => Boolean(key && findText(key));

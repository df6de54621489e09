import i18next from 'i18next';
import { getQueryParam } from '@/core/browser/queryParams';
import { L10nBundle, type BundleResources } from './bundles';

/** Parameters of a text, and what to show when the key has none. */
export interface TextOptions {
  defaultValue?: string;
  [parameter: string]: unknown;
}

const language = 'dev';

/** Off, texts show their keys: only `translate=false` in the address does that. */
export const isTranslateEnabled = (): boolean => getQueryParam('translate') !== 'false';

/** The language of the application's texts; dates are written in it too. */
export const getPageLocale = (): string => document.documentElement.lang || 'en';

export function addTranslations(bundle: string, resources: BundleResources): void {
  i18next.addResourceBundle(language, bundle, isTranslateEnabled() ? resources : {}, false, true);
}

export const hasTranslations = (bundle: string): boolean => i18next.hasResourceBundle(language, bundle);

/** Sets the store up, or up again once the base texts are there. */
export function initTranslations(resources: BundleResources = {}): void {
  if (i18next.isInitialized) {
    i18next.removeResourceBundle(language, L10nBundle.Default);
  } else {
    void i18next.init({
      lng: language,
      fallbackLng: false,
      ns: [L10nBundle.Default],
      defaultNS: L10nBundle.Default,
      keySeparator: false,
      nsSeparator: ':',
      // Texts are escaped where they are drawn as markup, and only there.
      interpolation: { escapeValue: false },
      initAsync: false,
      resources: {},
    });
  }
  addTranslations(L10nBundle.Default, resources);
}

/** "ui-alerts:title" names a bundle, "Declined: limit reached" is a text that happens to hold a colon. */
function splitKey(key: string): { ns: string; name: string } {
  const colon = key.indexOf(':');
  const bundle = key.slice(0, colon);
  return colon > 0 && i18next.isInitialized && hasTranslations(bundle)
    ? { ns: bundle, name: key.slice(colon + 1) }
    : { ns: L10nBundle.Default, name: key };
}

/** The text of a key with its parameters; the default text, else the key itself, when there is none. */
export function lookUp(key: string, options: TextOptions = {}): string {
  if (!i18next.isInitialized) initTranslations();
  const { ns, name } = splitKey(key);
  return i18next.t(name, { ...options, ns, nsSeparator: false, nest: false }) as string;
}

export function textExists(key: string): boolean {
  if (!key || !i18next.isInitialized) return false;
  const { ns, name } = splitKey(key);
  return Boolean(i18next.getResource(language, ns, name, { keySeparator: false }));
}

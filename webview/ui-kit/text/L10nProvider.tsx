import { createContext, useContext, useEffect, useMemo, type ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { reloadPage } from '@/core/browser/reloadPage';
import type { L10nText } from '@/core/l10n/bundles';
import { getL10nResources } from '@/core/l10n/slice';
import { addTranslations, getPageLocale, hasTranslations, type TextOptions } from '@/core/l10n/translator';
import { L10nBundleLoader } from './L10nBundleLoader';
import { renderL10nText } from './renderL10nText';

export interface L10nContextValue {
  /** A text ready to be drawn; its bundle is fetched when it is not there yet. */
  t: (text: L10nText, options?: TextOptions) => ReactNode;
  /** True when the bank's own texts hold this one. */
  exists: (text: L10nText) => boolean;
  locale: string;
}

export const L10nContext = createContext<L10nContextValue>({ t: renderL10nText, exists: () => false, locale: 'en' });

export const useL10n = (): L10nContextValue => useContext(L10nContext);

export function L10nProvider({ children }: { children?: ReactNode }) {
  const bundles = useSelector(getL10nResources);

  const value = useMemo<L10nContextValue>(() => {
    // Here and not in an effect: the texts must be there for the drawing that this change causes.
    for (const [name, resources] of Object.entries(bundles ?? {})) {
      if (!hasTranslations(name)) addTranslations(name, resources);
    }
    return {
      t: (text, options) =>
        bundles?.[text.bundle] ? (
          renderL10nText(text, options)
        ) : (
          <L10nBundleLoader bundle={text.bundle}>{renderL10nText(text, options)}</L10nBundleLoader>
        ),
      exists: (text) => Boolean(bundles?.[text.bundle]?.[text.name]),
      locale: getPageLocale(),
    };
  }, [bundles]);

  useEffect(() => {
    const reload = () => void reloadPage();
    window.addEventListener('languagechange', reload);
    return () => window.removeEventListener('languagechange', reload);
  }, []);

  return <L10nContext value={value}>{children}</L10nContext>;
}

import dayjs from 'dayjs';
import * as React from 'react';
import { sendMessage } from '@/core/bridge';
import { dispatch, getState, velto } from '@/core/global';
import { addL10nBundle, fetchL10nBundle, getL10nResources, l10nKeyExists, loadL10nBundle, translate } from '@/core/l10n';
import {
  apiDateFormat,
  apiDateTimeFormat,
  formatApiUrl,
  handleLogout,
  httpClient,
  type RestClient,
  uiDateFormat,
  uiDateTimeFormat,
} from '@/core/rest';
import { getCompanyAttribute, hasPermission, isEnabled } from '@/core/settings';

/** Libraries that extensions take from the page, so that it holds one copy of each. */
export interface SharedLibraries {
  axios: RestClient;
  translations: { t: typeof translate; exists: typeof l10nKeyExists };
  dayjs: typeof dayjs;
  react: typeof React;
  reactDom: typeof import('react-dom') & typeof import('react-dom/client');
}

const formats = {
  date: { api: apiDateFormat, ui: uiDateFormat },
  datetime: { api: apiDateTimeFormat, ui: uiDateTimeFormat },
};

/** Also gives the texts to the components that read them from the store. */
async function loadTexts(bundle: string): Promise<void> {
  if (getL10nResources(getState())?.[bundle]) return;
  await loadL10nBundle(bundle);
  dispatch(addL10nBundle(bundle, await fetchL10nBundle(bundle)));
}

declare module '@/core/global' {
  interface VeltoGlobal {
    /** Fetches a bundle of texts once, whoever asks. */
    loadTexts?: typeof loadTexts;
    hasPermission?: typeof hasPermission;
    formatApiUrl?: typeof formatApiUrl;
    getCompanyAttribute?: typeof getCompanyAttribute;
    isEnabled?: typeof isEnabled;
    formats?: typeof formats;
    lib?: Partial<SharedLibraries>;
  }
}

/** Opens the application's services to extensions and to the native app. */
export async function exposePageApi(): Promise<void> {
  // The page renderer comes with the screens, not with the entry.
  const [reactDom, client] = await Promise.all([import('react-dom'), import('react-dom/client')]);
  const libraries: SharedLibraries = {
    axios: httpClient,
    translations: { t: translate, exists: l10nKeyExists },
    dayjs,
    react: React,
    reactDom: { ...reactDom, ...client },
  };
  Object.assign(velto, {
    sendMessage,
    formatApiUrl,
    getCompanyAttribute,
    isEnabled,
    hasPermission,
    loadTexts,
    handleLogout,
    formats,
    lib: { ...libraries, ...velto.lib },
  });
}

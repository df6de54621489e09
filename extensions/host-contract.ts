import type { ChallengeEnvelope, ChallengeItem } from '@/api/challenges';
import type { ExtensionContext, ExtensionRegistration, ExtensionRoute } from '@/core/extensions';
import { dispatch, getState, velto } from '@/core/global';
import type { L10nText } from '@/core/l10n';
import type { NavGuard } from '@/core/navigation';
import type { PageKit, ScreenKit } from '@/shell/extension-host';
import type { FormState } from '@/ui-kit/forms/formState';

// A few lines without any state, so each bundle may have its own.
export { isMobileApp } from '@/core/bridge/shells';
export { parseLocationQuery, removeQueryParam } from '@/core/browser/queryParams';
export { hasReply, isForgotten, isRefusal } from '@/core/rest/refusals';

/*
 * All that an extension may use of the application, besides the libraries that its build takes from the page
 * (react, axios, dayjs). A bundle that imports anything else of `webview/` carries a second copy of it.
 */

/** The page's own object, which all its bundles share, and the store in it. */
export { dispatch, getState, velto };

export type { ChallengeEnvelope, ChallengeItem, ExtensionContext, ExtensionRoute, FormState, L10nText, NavGuard };

export const registerExtension = (registration: ExtensionRegistration): void => velto.registerExtension!(registration);

/** Settings and the application's texts can be read at any time, unlike the rest of `host`. */
export const isEnabled = (key: string): boolean => velto.isEnabled!(key);
export const getSetting = (key: string): string | undefined => velto.getCompanyAttribute!(key);

export const translate = (key: string, defaultText?: string): string => velto.lib!.translations!.t(key, defaultText);
export const hasText = (key: string): boolean => velto.lib!.translations!.exists(key);

/** Fetches a bundle of texts, whose keys are then read as "bundle:key". One request serves all that ask. */
export const loadTexts = (bundle: string): Promise<void> => velto.loadTexts!(bundle);

/** Tests the active profile. */
export const hasPermission = (permission: string): boolean => velto.hasPermission!(permission);

/** Asks before the page is left. */
export const addNavGuard = (guard: NavGuard): void => velto.addNavGuard?.(guard);

/** The application's components and services, there once `loadHost` has resolved: before any screen is drawn. */
export let host!: ScreenKit;

export async function loadHost(): Promise<void> {
  host = await velto.loadScreenKit!();
}

/** What stands on the application's own pages is drawn with this smaller part, there once `loadKit` has said so. */
export let kit!: PageKit;

/** Whether it could be had: a connection may be lost, or the page left. The page then stays as the application draws it. */
export async function loadKit(): Promise<boolean> {
  const loaded = await velto.loadPageKit!().catch(() => undefined);
  if (loaded) kit = loaded;
  return loaded !== undefined;
}

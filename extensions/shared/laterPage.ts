import type { ComponentType } from 'react';
import { velto } from '@/core/global';
import { lazyPage } from '../host-contract';

declare module '@/core/global' {
  interface VeltoGlobal {
    /** What the page files of extensions have brought, by the bundle's name. */
    extensionPages?: Record<string, ComponentType | undefined>;
  }
}

/** Set by the build; it changes with the page file, so that no cache gives an old one. */
declare const PAGE_VERSION: string;

/** Called by a bundle's page file. */
export function providePage(name: string, Page: ComponentType): void {
  (velto.extensionPages ??= {})[name] = Page;
}

/** Ends when the script has run, or can't be had. */
const runScript = (address: string) =>
  new Promise<unknown>((end) => {
    const script = document.createElement('script');
    script.src = address;
    script.nonce = window.CSP_NONCE ?? '';
    script.onload = end;
    script.onerror = end;
    document.head.append(script);
  });

/** The sign-in waits for every bundle, so a bundle brings its screens only when its page is opened. */
export function createLaterPage(name: string): ComponentType {
  const folder = velto.extensionUrlConfig?.[name];
  if (folder === undefined) console.debug('Lazy loading is not supported in the target environment.');
  const address = `${folder ?? ''}/${name}.page.js?version=${PAGE_VERSION}`;

  return lazyPage(async () => {
    // The page draws with the application's components: they are fetched beside it, not after it.
    await Promise.all([runScript(address), velto.loadScreenKit!()]);
    const Page = velto.extensionPages?.[name];
    if (Page) return { default: Page };
    // Tells the application that a part of it is missing: it then offers another try.
    window.dispatchEvent(new Event('vite:preloadError'));
    throw new Error(`The page of ${name} could not be loaded.`);
  });
}

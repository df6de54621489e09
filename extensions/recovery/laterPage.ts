import { createElement, useEffect, useState, type ComponentType } from 'react';
import { velto } from '@/core/global';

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

function loadPage(name: string, folder: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = `${folder}/${name}.page.js?version=${PAGE_VERSION}`;
    script.nonce = window.CSP_NONCE ?? '';
    script.onload = () => resolve();
    script.onerror = () => reject(new Error(`The page of ${name} could not be loaded.`));
    document.head.append(script);
  });
}

/** The sign-in waits for every bundle, so a bundle brings its screens only when its page is opened. */
export function createLaterPage(name: string): ComponentType {
  const folder = velto.extensionUrlConfig?.[name];
  if (folder === undefined) console.debug('Lazy loading is not supported in the target environment.');

  return function LaterPage() {
    const [outcome, setOutcome] = useState<{ error?: unknown }>();
    const Page = velto.extensionPages?.[name];
    useEffect(() => {
      if (Page) return;
      loadPage(name, folder ?? '').then(
        () => setOutcome({}),
        (error: unknown) => setOutcome({ error }),
      );
    }, [Page]);
    // The application shows what to do about parts of it that could not be fetched.
    if (outcome?.error) throw outcome.error;
    return Page ? createElement(Page) : null;
  };
}

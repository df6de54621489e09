import type { ComponentType } from 'react';
import { velto } from '@/core/global';
import { lazyPage } from '../host-contract';

declare module '@/core/global' {
  interface VeltoGlobal {
    /** What the page files of extensions have brought, by the bundle's name. */
    extensionPages?: Record<string, unknown>;
  }
}

/** Set by the build; it changes with the page file, so that no cache gives an old one. */
declare const PAGE_VERSION: string;

/** How long a page file that could not be had is left alone. */
const PAUSE = 10_000;

/** Called by a bundle's page file, with a screen or whatever else its first script waits for. */
export function providePage(name: string, content: unknown): void {
  (velto.extensionPages ??= {})[name] = content;
}

/** The folder of the bundle's files. */
export function findFolder(name: string): string {
  const folder = velto.extensionUrlConfig?.[name];
  if (folder === undefined) console.debug('Lazy loading is not supported in the target environment.');
  return folder ?? '';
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

/** The sign-in waits for every bundle, so a bundle brings what is large only when it is needed. */
async function fetchPage<Content>(name: string, member?: string): Promise<Content | undefined> {
  if (!velto.extensionPages?.[name]) await runScript(`${findFolder(name)}/${name}.page.js?version=${PAGE_VERSION}`);
  const content = velto.extensionPages?.[name];
  return (member ? (content as Record<string, unknown> | undefined)?.[member] : content) as Content | undefined;
}

/** The screen that the bundle's page file provides, or one member of what it provides. */
export const createLaterPage = <Props extends object>(name: string, member?: string): ComponentType<Props> =>
  lazyPage<Props>(async () => {
    // The page draws with the application's components: they are fetched beside it, not after it.
    const [Page] = await Promise.all([fetchPage<ComponentType<Props>>(name, member), velto.loadScreenKit!()]);
    if (Page) return { default: Page };
    // Tells the application that a part of it is missing: it then offers another try.
    window.dispatchEvent(new Event('vite:preloadError'));
    throw new Error(`The page of ${name} could not be loaded.`);
  });

/** The function that the bundle's page file provides, called once it is there. A page does without, should it be lost. */
export function createLaterPatch<Values extends unknown[]>(name: string, member?: string): (...values: Values) => void {
  type Patch = (...values: Values) => void;
  let request: Promise<Patch | undefined> | undefined;
  const act = async (values: Values) => {
    request ??= fetchPage<Patch>(name, member);
    const patch = await request;
    if (patch) patch(...values);
    else setTimeout(() => (request = undefined), PAUSE);
  };
  return (...values) => void act(values);
}

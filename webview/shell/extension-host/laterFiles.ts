import type { ComponentType } from 'react';
import { velto } from '@/core/global';

declare module '@/core/global' {
  interface VeltoGlobal {
    /** What the page files of extensions have brought, by the bundle's name. */
    extensionPages?: Record<string, unknown>;
    createLaterPage?: typeof createLaterPage;
    createLaterPatch?: typeof createLaterPatch;
  }
}

/** A bundle's page file. Its version changes with it, so that no cache gives an old one. */
export interface LaterFile {
  name: string;
  version: string;
  /** One of several things that the file provides. */
  member?: string;
}

/** How long a page file that could not be had is left alone. */
const PAUSE = 10_000;

/** The folder of the bundle's files. */
function findFolder(name: string): string {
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

/** The sign-in waits for every bundle, so a bundle brings what is large only when it is needed. Lost once, it is asked for again. */
async function fetchPage<Content>({ name, version, member }: LaterFile): Promise<Content | undefined> {
  for (let tries = 0; tries < 2 && !velto.extensionPages?.[name]; tries++) {
    await runScript(`${findFolder(name)}/${name}.page.js?version=${version}`);
  }
  const content = velto.extensionPages?.[name];
  return (member ? (content as Record<string, unknown> | undefined)?.[member] : content) as Content | undefined;
}

/** The screen that the bundle's page file provides. */
const createLaterPage = <Props extends object>(file: LaterFile): ComponentType<Props> =>
  velto.lazyPage!<Props>(async () => {
    // The page draws with the application's components: they are fetched beside it, not after it.
    const [Page] = await Promise.all([fetchPage<ComponentType<Props>>(file), velto.loadScreenKit!()]);
    if (Page) return { default: Page };
    // Tells the application that a part of it is missing: it then offers another try.
    window.dispatchEvent(new Event('vite:preloadError'));
    throw new Error(`The page of ${file.name} could not be loaded.`);
  });

/** The function that the bundle's page file provides, called once it is there. A page does without, should it be lost twice. */
function createLaterPatch<Values extends unknown[]>(file: LaterFile): (...values: Values) => void {
  type Patch = (...values: Values) => void;
  let request: Promise<Patch | undefined> | undefined;
  const act = async (values: Values) => {
    request ??= fetchPage<Patch>(file);
    const patch = await request;
    if (patch) patch(...values);
    else setTimeout(() => (request = undefined), PAUSE);
  };
  return (...values) => void act(values);
}

velto.createLaterPage = createLaterPage;
velto.createLaterPatch = createLaterPatch;

import { appVersion } from '@/core/appVersion';

export interface ExtensionAsset {
  assetType: 'SCRIPT' | 'STYLE';
  /** Address of the file, possibly with a query of its own. */
  path: string;
  assetVersion?: string;
  /** The script may run out of order. */
  async?: boolean;
}

/**
 * Addresses of the assets of one type. Their versions keep an old copy in a cache from being used. A file that is listed
 * twice counts once, as listed last: it would run twice, and add all that it brings a second time.
 */
export function extensionAssetUrls(
  assets: ExtensionAsset[],
  assetType: ExtensionAsset['assetType'],
  async?: boolean,
): string[] {
  const files = new Map(assets.filter((asset) => asset.assetType === assetType).map((asset) => [asset.path, asset]));
  return [...files.values()]
    .filter((asset) => async === undefined || Boolean(asset.async) === async)
    .map(({ path, assetVersion }) => {
      const [address = '', ...query] = path.split('?');
      const parameters = new URLSearchParams(query.join('?'));
      parameters.set('appVersion', appVersion);
      if (assetVersion) parameters.set('assetVersion', assetVersion);
      return `${address}?${parameters}`;
    });
}

const STYLESHEET_MARK = 'css!';

export function stylesheetAddresses(addresses: string[]): string[] {
  return addresses.map((address) => STYLESHEET_MARK + address);
}

function createElement(address: string, async: boolean): HTMLScriptElement | HTMLLinkElement {
  if (address.startsWith(STYLESHEET_MARK)) {
    const link = document.createElement('link');
    link.rel = 'stylesheet';
    link.href = address.slice(STYLESHEET_MARK.length);
    return link;
  }
  const script = document.createElement('script');
  script.src = address;
  // Scripts that are not async are fetched side by side and still run in the order of their insertion.
  script.async = async;
  return script;
}

const insertAsset = (address: string, async: boolean): Promise<unknown> =>
  new Promise((resolve, reject) => {
    const element = createElement(address, async);
    element.nonce = window.CSP_NONCE ?? '';
    element.onload = resolve;
    element.onerror = reject;
    document.head.append(element);
  });

/** Links of the sign-in do nothing without their file, so one that gets lost is asked for again. */
async function loadAsset(address: string, async: boolean): Promise<void> {
  try {
    await insertAsset(address, async).catch(() => insertAsset(address, async));
  } catch {
    console.warn(`An asset could not be loaded: ${address}`);
  }
}

/** Loads scripts and marked stylesheets. One that cannot be loaded is left out; the others are not affected. */
export async function loadAssets(addresses: string[], async = false): Promise<void> {
  await Promise.all(addresses.map((address) => loadAsset(address, async)));
}

/** The folder of each bundle by the name of its script, so that a bundle finds the files it loads later. */
export function foldersByBundle(assets: ExtensionAsset[]): Record<string, string> {
  const folders: Record<string, string> = {};
  for (const { assetType, path } of assets) {
    const [, folder, name] = /^([^?]*)\/([\w-]+)\.js(?:\?|$)/.exec(path) ?? [];
    if (assetType === 'SCRIPT' && folder !== undefined && name) folders[name] = folder;
  }
  return folders;
}

import { eventService } from '@/core/events';
import type { NavItem, RouteConfig } from '@/core/featureModule';
import { velto } from '@/core/global';
import { type ExtensionAsset, extensionAssetUrls, foldersByBundle, loadAssets, stylesheetAddresses } from './assets';
import { normalizeRoutes } from './normalizeRoute';
import { wellFormedItems } from './wellFormedItems';
import type { ExtensionContext, ExtensionRegistration, ExtensionRoute, HookFunction } from './types';

declare module '@/core/global' {
  interface VeltoGlobal {
    registerExtension?: (registration: ExtensionRegistration) => void;
    /** Folder of each extension's files by the extension's name. */
    extensionUrlConfig?: Record<string, string>;
  }
}

/** How long the start waits for the extensions' files; a slow connection takes its time. */
const LOADING_LIMIT = 10_000;
/** And then for those that are still setting themselves up. */
const SETUP_LIMIT = 3_000;

/** One bundle that hangs must not close the bank. */
async function waitAtMost(limit: number, work: Promise<unknown>): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<void>((resolve) => {
    timer = setTimeout(() => {
      console.warn('An extension has not finished its registration; the application starts without it.');
      resolve();
    }, limit);
  });
  await Promise.race([work, end]);
  clearTimeout(timer);
}

export class ExtensionRegistry {
  /** Shown only while signed out. The newest route stands first in each of the three lists. */
  extensionPreventRoutes: RouteConfig[] = [];
  /** Shown signed in or out. */
  extensionAnonymousRoutes: RouteConfig[] = [];
  extensionAuthRoutes: RouteConfig[] = [];
  extensionNavConfigs: NavItem[] = [];
  /** The known hooks: functions by area and name. */
  hooks = { accounts: { addActions: [] as HookFunction[] } };
  /** One for every registration, settled when it has ended. */
  extensionPromises: Promise<void>[] = [];
  /** What draws and checks forms stands above the core: the shell hands it over. */
  tools?: Pick<ExtensionContext, 'render' | 'registerValidators'>;

  registerExtension = (registration: ExtensionRegistration): void => {
    const { init = (_context: ExtensionContext, done: () => void) => done() } = registration;
    const ended = new Promise<void>((resolve, reject) => {
      const done = () => {
        try {
          this.registerRoutes(registration.getRouteConfig?.());
          this.registerExtensionNavConfig(registration.getNavConfig?.());
          this.registerHooks(registration.hooks);
          resolve();
        } catch (error) {
          console.warn('Attempted to register routes/navigation for extension but failed with error:', error);
          reject(error);
        }
      };
      try {
        init(this.createContext(), done);
      } catch (error) {
        console.warn('Attempted to initialize extension but failed with error:', error);
        reject(error);
      }
    });
    // Reported above: one broken extension must not disturb the page.
    ended.catch(() => {});
    this.extensionPromises.push(ended);
  };

  registerRoutes(routes: ExtensionRoute[] = []): void {
    for (const route of normalizeRoutes(routes)) this.bucketOf(route).unshift(route);
  }

  registerExtensionNavConfig(items: NavItem[] = []): void {
    for (const item of wellFormedItems(items)) {
      const index = this.extensionNavConfigs.findIndex(({ title }) => title === item.title);
      if (index < 0) this.extensionNavConfigs.push(item);
      else this.extensionNavConfigs[index] = item;
    }
  }

  registerHooks(hooks: ExtensionRegistration['hooks'] = {}): void {
    for (const [area, known] of Object.entries(this.hooks)) {
      for (const [name, functions] of Object.entries(known)) {
        const added = hooks[area]?.[name];
        if (added) functions.push(added);
      }
    }
  }

  loadAssets = loadAssets;

  setUrlConfig(assets: ExtensionAsset[]): void {
    velto.extensionUrlConfig = foldersByBundle(assets);
  }

  /** Loads the bank's extensions and waits until each has registered itself or failed. */
  async loadExtensions(assets: ExtensionAsset[] = [], fonts: string[] = []): Promise<void> {
    void this.loadAssets(stylesheetAddresses(fonts), true);
    if (assets.length === 0) return;

    this.setUrlConfig(assets);
    const loaded = Promise.all([
      this.loadAssets(stylesheetAddresses(extensionAssetUrls(assets, 'STYLE')), true),
      this.loadAssets(extensionAssetUrls(assets, 'SCRIPT', false)),
      this.loadAssets(extensionAssetUrls(assets, 'SCRIPT', true), true),
    ]);
    await waitAtMost(LOADING_LIMIT, loaded);
    await waitAtMost(SETUP_LIMIT, Promise.allSettled(this.extensionPromises));
  }

  private bucketOf({ permission }: RouteConfig): RouteConfig[] {
    if (permission === 'anonymous:prevent') return this.extensionPreventRoutes;
    if (permission === 'anonymous') return this.extensionAnonymousRoutes;
    return this.extensionAuthRoutes;
  }

  private createContext(): ExtensionContext {
    return { eventService, store: velto.store!, ...this.tools! };
  }
}

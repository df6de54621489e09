/*
 * Checks how registrations land in the registry's lists and how bundles are loaded through script
 * and link elements. Every test starts with a fresh registry in a shared variable, which the
 * helpers read when they are called. The registration tests call the registry directly; the
 * loading tests replace `document.head.append`, so that inserted elements answer by timer and run
 * a function in place of a file. Because registration ends asynchronously, a test has to await the
 * registry's promises before it looks at lists that a registration fills.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { NavItem } from '@/core/featureModule';
import { velto } from '@/core/global';
import { type ExtensionAsset, extensionAssetUrls } from './assets';
import { ExtensionRegistry } from './ExtensionRegistry';
import type { ExtensionRegistration } from './types';

let registry: ExtensionRegistry;
const paths = (routes: { path: string }[]) => routes.map(({ path }) => path);
/**
 * `registerExtension` adds its promise before it returns, so the last one belongs to this
 * registration. A registration that fails would make this helper reject.
 */
const register = async (registration: ExtensionRegistration) => {
  registry.registerExtension(registration);
  await registry.extensionPromises.at(-1);
};

beforeEach(() => {
  registry = new ExtensionRegistry();
  registry.tools = { render: vi.fn(), registerValidators: vi.fn() };
});

describe('registration', () => {
  it('puts the newest route first, in the list of its permission', async () => {
    const route = (path: string, permission?: any) => ({ path, permission });
    // A list as permission equals neither of the two anonymous values, even with 'anonymous' in
    // it, so '/b' goes to the signed-in routes.
    await register({
      getRouteConfig: () => [
        route('/a', 'authenticated'),
        route('/recovery', 'anonymous:prevent'),
        route('/help', 'anonymous'),
        route('/b', ['accounts.read', 'anonymous']),
      ],
    });
    // Here `done` comes from a timer, after `registerExtension` has returned. The signed-in list
    // is ['/b', '/a'] by then, and '/c' is put before both.
    await register({ init: (_context, done) => setTimeout(done), getRouteConfig: () => [route('/c')] });
    expect(paths(registry.extensionAuthRoutes)).toEqual(['/c', '/b', '/a']);
    expect(paths(registry.extensionPreventRoutes)).toEqual(['/recovery']);
    expect(paths(registry.extensionAnonymousRoutes)).toEqual(['/help']);
  });

  it('takes the old name of a path, with a warning for each', () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    // Two of the three routes use `href`, one of them a child, hence two warnings.
    registry.registerRoutes([{ href: '/old', childRoutes: [{ href: '/child' }, { path: '/new' }] }]);
    expect(registry.extensionAuthRoutes[0]).toMatchObject({
      path: '/old',
      childRoutes: [{ path: '/child' }, { path: '/new' }],
    });
    expect(warn).toHaveBeenCalledTimes(2);
  });

  it('leaves out routes without a path and menu items without an address, and keeps their neighbours', () => {
    const report = vi.spyOn(console, 'error').mockImplementation(() => {});
    // Two reports come from here: the empty child, and the route that has only a permission. The
    // nameless menu item adds two more below, once at the top level and once as a subitem.
    registry.registerRoutes([{ path: '/a', childRoutes: [{}, { path: '/b' }] }, { permission: 'accounts.read' }]);
    expect(registry.extensionAuthRoutes).toMatchObject([{ path: '/a', childRoutes: [{ path: '/b' }] }]);

    const nameless = { title: 'nav.a' } as NavItem;
    registry.registerExtensionNavConfig([nameless, { title: 'nav.b', href: 'b', subitems: [nameless] }]);
    expect(registry.extensionNavConfigs).toEqual([{ title: 'nav.b', href: 'b', subitems: [] }]);
    expect(report).toHaveBeenCalledTimes(4);
  });

  it('replaces a navigation item of the same title in place', () => {
    const item = (title: string, href: string) => ({ title, href });
    registry.registerExtensionNavConfig([item('nav.a', 'a'), item('nav.b', 'b')]);
    // 'nav.a' is found at index 0 and overwritten there, while 'nav.c' is unknown and goes to the
    // end.
    registry.registerExtensionNavConfig([item('nav.a', 'other'), item('nav.c', 'c')]);
    expect(registry.extensionNavConfigs.map(({ href }) => href)).toEqual(['other', 'b', 'c']);
  });

  it('keeps functions for known hooks only', () => {
    const addActions = () => [];
    // The registry walks through its own hooks and looks each up in what it is given, so `other`
    // and `cards` are never reached.
    registry.registerHooks({ accounts: { addActions, other: vi.fn() }, cards: { addActions } });
    expect(registry.hooks).toEqual({ accounts: { addActions: [addActions] } });
  });

  it('reports an extension that fails and goes on with the others', async () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    const failure = new Error('broken');
    const fail = () => {
      throw failure;
    };
    // `init` throws before `done` is called, so the routes of this registration are never read.
    registry.registerExtension({ init: fail, getRouteConfig: () => [{ path: '/never' }] });
    // Routes are registered before the navigation is asked for. '/kept' therefore stays in the
    // list although the registration ends as rejected.
    registry.registerExtension({ getRouteConfig: () => [{ path: '/kept' }], getNavConfig: fail });
    registry.registerExtension({ getRouteConfig: () => [{ path: '/fine' }] });
    const ends = await Promise.allSettled(registry.extensionPromises);
    expect(ends.map(({ status }) => status)).toEqual(['rejected', 'rejected', 'fulfilled']);
    expect(paths(registry.extensionAuthRoutes)).toEqual(['/fine', '/kept']);
    expect(warn.mock.calls).toEqual([
      ['Attempted to initialize extension but failed with error:', failure],
      ['Attempted to register routes/navigation for extension but failed with error:', failure],
    ]);
  });
});

// The address with its query is the key. The second entry for a.js replaces the first but keeps
// its place, so version 7 stands before b.js.
it('asset addresses keep their own query and gain both versions; what is listed twice counts once', () => {
  const assets: ExtensionAsset[] = [
    { assetType: 'SCRIPT', path: '/ext/a.js?x=1', assetVersion: '6' },
    { assetType: 'SCRIPT', path: '/ext/a.js?x=1', assetVersion: '7', async: true },
    { assetType: 'SCRIPT', path: '/ext/b.js' },
    { assetType: 'STYLE', path: '/ext/a.css' },
  ];
  expect(extensionAssetUrls(assets, 'SCRIPT')).toEqual([
    '/ext/a.js?x=1&appVersion=4.16.247&assetVersion=7',
    '/ext/b.js?appVersion=4.16.247',
  ]);
  // Duplicates are merged before the filter for `async`. The entry that remains for a.js is async,
  // so the earlier one does not turn up among the ordered scripts.
  expect(extensionAssetUrls(assets, 'SCRIPT', false)).toEqual(['/ext/b.js?appVersion=4.16.247']);
});

describe('loading', () => {
  /** Stands in for the browser: runs each inserted script, or reports that it cannot be had. */
  function serve(scripts: Record<string, () => void>, delay = 0) {
    const inserted: HTMLElement[] = [];
    vi.spyOn(document.head, 'append').mockImplementation((element) => {
      if (!(element instanceof HTMLScriptElement || element instanceof HTMLLinkElement)) return;
      inserted.push(element);
      // A link has no `src`, so it gets no name and counts as loaded.
      const name = /(\w[\w-]*)\.js/.exec(element.getAttribute('src') ?? '')?.[1];
      // The answer comes after `append` has returned, as in a browser, even with a delay of 0.
      setTimeout(() => {
        if (name && !scripts[name]) element.onerror!('');
        else {
          // The script runs before its load event. Its registration is thus in `extensionPromises`
          // when the registry begins to wait for those.
          if (name) scripts[name]!();
          element.onload!(new Event('load'));
        }
      }, delay);
    });
    return inserted;
  }
  const script = (name: string, async = false): ExtensionAsset => ({
    assetType: 'SCRIPT',
    path: `/ext/${name}/${name}.js`,
    async,
  });

  it('ends when every bundle has registered, whatever became of the others', async () => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    window.CSP_NONCE = 'n-1';
    let folder: string | undefined;
    const inserted = serve({
      'forgot-password': () => {
        // Read while the script runs, which shows that the folders are set before any file is
        // asked for.
        folder = velto.extensionUrlConfig?.['forgot-password'];
        registry.registerExtension({
          init: ({ registerValidators }, done) => {
            // A failure here is caught by the registry and rejects the registration; the test
            // would then notice it by the absence of '/late'.
            expect(registerValidators).toBeInstanceOf(Function);
            setTimeout(done, 20);
          },
          getRouteConfig: () => [{ path: '/late' }],
        });
      },
    });
    const style: ExtensionAsset = { assetType: 'STYLE', path: '/ext/a.css' };
    await registry.loadExtensions([script('missing'), script('forgot-password'), style]);
    expect(folder).toBe('/ext/forgot-password');
    expect(paths(registry.extensionAuthRoutes)).toEqual(['/late']);
    // Four elements for three assets: the script that fails is inserted a second time.
    expect(inserted.map(({ nonce }) => nonce)).toEqual(['n-1', 'n-1', 'n-1', 'n-1']);
  });

  it('does not wait for ever for a bundle that never finishes, and counts no time that its file takes', async () => {
    vi.useFakeTimers();
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    // The file arrives at 5,000 ms and `done` follows at 7,000. That is within the setup limit of
    // 3,000 only because the limit starts once the files are there.
    const slow = () => registry.registerExtension({ init: (_context, done) => void setTimeout(done, 2_000), getRouteConfig: () => [{ path: '/slow' }] });
    serve({ slow, stuck: () => registry.registerExtension({ init: () => {} }) }, 5_000);
    const loading = registry.loadExtensions([script('slow'), script('stuck')]);
    // 5,000 ms for the files and 3,000 for the setup limit, which `stuck` uses up. Loading must
    // not be awaited before this, since the faked clock moves only here.
    await vi.advanceTimersByTimeAsync(8_000);
    await loading;
    expect(paths(registry.extensionAuthRoutes)).toEqual(['/slow']);
    // The one warning is that of the setup limit; the timer of the loading limit was cleared when
    // the files had arrived.
    expect(warn).toHaveBeenCalledOnce();
    vi.useRealTimers();
  });
});

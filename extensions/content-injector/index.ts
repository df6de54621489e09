import { createLaterPatch } from '../shared/later';
import { getActiveProfile } from '../shared/pageState';
import { registerPageWatcher, type PageChange } from '../shared/pageWatcher';
import { readOwnPages } from './ownPages';

const inject = createLaterPatch<[route: string, change: PageChange]>('content-injector');
let route = '';
let ownPages: RegExp[] | undefined;

registerPageWatcher({
  eventName: 'ContentInjector',
  callOncePerPage: false,
  isTargetPage(path) {
    route = path;
    // Who signs in waits for the rules only where the bank has placed something there.
    return getActiveProfile() !== undefined || (ownPages ??= readOwnPages()).some((page) => page.test(path));
  },
  filter: () => true,
  eventCallback: (change) => inject(route, change),
});

import { createLaterPatch } from '../shared/later';
import { getActiveProfile } from '../shared/pageState';
import { registerPageWatcher, type PageChange } from '../shared/pageWatcher';
import { appliesTo, readOwnRules, type ContentInjectionRule } from './ownRules';

const inject = createLaterPatch<[route: string, change: PageChange]>('content-injector');
let route = '';
let ownRules: ContentInjectionRule[] | undefined;

registerPageWatcher({
  eventName: 'ContentInjector',
  callOncePerPage: false,
  // The sign-in waits for the page file only where the bank has placed something there.
  isTargetPage(path) {
    route = path;
    if (getActiveProfile()) return true;
    ownRules ??= readOwnRules() ?? [];
    return ownRules.some((rule) => appliesTo(rule, path));
  },
  filter: () => true,
  eventCallback: (change) => inject(route, change),
});

import { createLaterPatch } from '../shared/later';
import { getActiveProfile } from '../shared/pageState';
import { registerPageWatcher, type PageChange } from '../shared/pageWatcher';

const inject = createLaterPatch<[route: string, change: PageChange]>('content-injector');
let route = '';

registerPageWatcher({
  eventName: 'ContentInjector',
  callOncePerPage: false,
  // The rules and their texts are fetched by those who have signed in.
  isTargetPage(path) {
    route = path;
    return getActiveProfile() !== undefined;
  },
  filter: () => true,
  eventCallback: (change) => inject(route, change),
});

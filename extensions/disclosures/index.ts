/*
 * Tells the page module whether the overview is shown.
 */
import { createLaterPatch } from '../shared/later';
import { registerPageWatcher } from '../shared/pageWatcher';
import { isOverview } from '../shared/routes';

const updateSection = createLaterPatch<[isShown: boolean]>('disclosures');
let route = '';

registerPageWatcher({
  eventName: 'Disclosures',
  callOncePerPage: false,
  // Accepts every path, just to remember it for the filter and the callback.
  isTargetPage(path) {
    route = path;
    return true;
  },
  // Away from the overview a section left behind still lets the callback through, which then
  // removes it.
  filter: () => isOverview(route) || document.querySelector('section.disclosures') !== null,
  eventCallback: () => updateSection(isOverview(route)),
});

/*
 * Has the monitoring agent loaded from whichever page comes first, provided an app key is set and
 * the agent's script isn't there yet.
 */
import { getSetting } from '../host-contract';
import { createLaterPatch } from '../shared/later';
import { registerPageWatcher } from '../shared/pageWatcher';

const loadAgent = createLaterPatch<[]>('app-dynamics-eum');

registerPageWatcher({
  eventName: 'app-dynamics-eum',
  callOncePerPage: true,
  isTargetPage: () => true,
  filter: () => Boolean(getSetting('ext.app-dynamics-eum.appkey')) && !document.getElementById('app-dynamics-eum'),
  eventCallback: () => loadAgent(),
});

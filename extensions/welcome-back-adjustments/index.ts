/*
 * Rewrites the overview's greeting whenever it is new or names another profile than the active
 * one.
 */
import { registerPageWatcher } from '../shared/pageWatcher';
import { isOverview } from '../shared/routes';
import { isNamedOtherwise, setDisplayName } from './displayName';

registerPageWatcher({
  eventName: 'WelcomeBack',
  callOncePerPage: false,
  isTargetPage: isOverview,
  filter: isNamedOtherwise,
  eventCallback: setDisplayName,
});

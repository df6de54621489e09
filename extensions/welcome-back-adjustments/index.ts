import { registerPageWatcher } from '../shared/pageWatcher';
import { isNamedOtherwise, setDisplayName } from './displayName';

registerPageWatcher({
  eventName: 'WelcomeBack',
  callOncePerPage: false,
  isTargetPage: (route) => /^accounts\/overview$/i.test(route),
  filter: isNamedOtherwise,
  eventCallback: setDisplayName,
});

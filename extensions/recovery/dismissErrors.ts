import { host } from '../host-contract';

/** What was said before no longer matters once the customer has moved on; banks send refusals as warnings, too. */
export const dismissErrors = (): void => host.destroyNotifications();

import { host } from '../host-contract';

/** What was refused before no longer matters once the customer has moved on. */
export const dismissErrors = (): void => host.destroyNotifications(host.ToastType.Error);

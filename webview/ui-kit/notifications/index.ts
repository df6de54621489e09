/*
 * Puts one notification service on the shared `velto` object and wraps its methods in plain
 * functions. The wrappers look the service up at each call, so they hold no instance of their own.
 */
import { velto } from '@/core/global';
import { NotificationService } from './NotificationService';
import { ToastHost } from './ToastHost';
import type { ToastConfig, ToasterOptions, ToastType } from './types';

export type { NotificationService } from './NotificationService';
export { ToastType, type ToastButton, type ToastConfig, type ToasterOptions, type ToastRecord } from './types';
export { useNotify, type Notice } from './useNotify';

/**
 * Optional, because the property is unset until the assignment below has run; after that,
 * `service` may assert it with `!`.
 */
declare module '@/core/global' {
  interface VeltoGlobal {
    NotificationService?: NotificationService;
  }
}

// Replacing an existing service would bring a second `ToastHost`, without the settings and removal
// callbacks that the first one holds.
velto.NotificationService ??= new NotificationService(new ToastHost());

// Another bundle may have made the instance; all use the one on the page.
const service = () => velto.NotificationService!;

export const notifyError = (config?: ToastConfig | null): void => service().error(config);
export const notifySuccess = (config?: ToastConfig | null): void => service().success(config);
export const notifyInfo = (config?: ToastConfig | null): void => service().info(config);
export const notifyWarning = (config?: ToastConfig | null): void => service().warning(config);
export const destroyNotifications = (types?: ToastType | ToastType[]): void => service().destroy(types);
export const configureNotifications = (options?: ToasterOptions): void => service().configureNotifications(options);
/** For a layout effect. */
export const tellInPlace = (failure: unknown) => service().tellInPlace(failure);
export const endReadingNotices = (): void => service().endReadings();
export const leaveRefusals = (): void => service().leaveRefusals();

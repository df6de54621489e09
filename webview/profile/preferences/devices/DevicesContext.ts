/*
 * Carries the means to change or reload the device list; without a provider they do nothing.
 */
import { createContext } from 'react';
import type { Device } from './fetchDevices';

export const DevicesContext = createContext({
  removeDevice: (_id: number): void => {},
  changeDevice: (_id: number, _changes: Partial<Device>): void => {},
  refetchDevices: async (): Promise<unknown> => undefined,
});

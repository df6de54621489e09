import { createContext } from 'react';

export const DevicesContext = createContext({
  removeDevice: (_id: number): void => {},
  changeBiometricEnabled: (_id: number, _isOn: boolean): void => {},
  refetchDevices: async (): Promise<unknown> => undefined,
});

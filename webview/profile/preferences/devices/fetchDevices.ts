/*
 * Loads the devices and reshapes each server record for the page. The server's token flags do not
 * go out under their own names: they decide which links a device gets, and a link that is absent
 * means that the action is not on offer.
 */
import { deviceLink, DevicesApi, type ServerDevice } from '@/api/devices';
import type { Endpoint } from '@/api/frame';
import { createApiClient, type LinkRecord } from '@/core/rest';

const api = createApiClient(DevicesApi);
const { deleteDevice, enableSnapshot, disableSnapshot, disableBiometric } = DevicesApi.endpoints;

export interface Device extends Omit<ServerDevice, 'nickName' | 'snapshotTokenExists' | 'authTokenExists'> {
  nickname?: string;
  biometricEnabled: boolean;
  /** What may be done with the device. */
  links: {
    delete: LinkRecord;
    enableSnapshot?: LinkRecord;
    disableSnapshot?: LinkRecord;
    disableBiometric?: LinkRecord;
  };
}

export interface DeviceList {
  devices: Device[];
  links: Record<string, LinkRecord>;
}

/**
 * Gives exactly one of `enableSnapshot` and `disableSnapshot`, by whether a snapshot token exists.
 * Without an auth token the last spread adds nothing, so `disableBiometric` is missing and not
 * undefined.
 */
function toDevice({ nickName, snapshotTokenExists, authTokenExists, ...device }: ServerDevice): Device {
  const link = (endpoint: Endpoint) => deviceLink(endpoint, device.id);
  return {
    ...device,
    nickname: nickName,
    biometricEnabled: Boolean(authTokenExists),
    links: {
      delete: link(deleteDevice),
      ...(snapshotTokenExists ? { disableSnapshot: link(disableSnapshot) } : { enableSnapshot: link(enableSnapshot) }),
      ...(authTokenExists && { disableBiometric: link(disableBiometric) }),
    },
  };
}

export async function fetchDevices(): Promise<DeviceList> {
  const { data } = await api.listDevices();
  return { devices: data.map(toDevice), links: {} };
}

import { httpClient, type LinkRecord } from '@/core/rest';

interface ServerDevice {
  id: number;
  nickName?: string;
  deviceType?: string;
  platform?: string;
  model?: string;
  uuid?: string;
  createdTimestamp?: string;
  lastLoginTimestamp?: string;
  snapshotEnabled?: boolean;
  snapshotTokenExists?: boolean;
  authTokenExists?: boolean;
}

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

function toDevice({ nickName, snapshotTokenExists, authTokenExists, ...device }: ServerDevice): Device {
  const href = `/v3/devices/${encodeURIComponent(device.id)}`;
  const snapshot = `${href}/snapshot`;
  return {
    ...device,
    nickname: nickName,
    biometricEnabled: Boolean(authTokenExists),
    links: {
      delete: { type: 'DELETE', href },
      ...(snapshotTokenExists
        ? { disableSnapshot: { type: 'DELETE', href: snapshot } }
        : { enableSnapshot: { type: 'POST', href: snapshot } }),
      ...(authTokenExists && { disableBiometric: { type: 'POST', href: `${href}/opt-out-biometric-auth` } }),
    },
  };
}

export async function fetchDevices(): Promise<DeviceList> {
  const { data } = await httpClient.get<ServerDevice[]>('/v3/devices');
  return { devices: data.map(toDevice), links: {} };
}

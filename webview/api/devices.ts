import type { LinkRecord } from '@/core/rest';
import { answer, apiPath, del, get, post, serviceClass, type Endpoint } from './frame';

export class DevicesApi extends serviceClass({
  listDevices: get('/v3/devices', answer<ServerDevice[]>()),
  deleteDevice: del('/v3/devices/{id}'),
  enableSnapshot: post('/v3/devices/{id}/snapshot'),
  disableSnapshot: del('/v3/devices/{id}/snapshot'),
  disableBiometric: post('/v3/devices/{id}/opt-out-biometric-auth'),
}) {}

/** The server offers no links for devices: what may be done with one is a link of our own making. */
export const deviceLink = ({ method, path }: Endpoint, id: number): LinkRecord => ({ type: method, href: apiPath(path, [id]) });

export interface ServerDevice {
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

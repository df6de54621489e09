/*
 * Keeps a list of devices, two at the start, and lets requests remove them or switch their
 * snapshot and biometric flags. The handlers change the shared list and its objects in place.
 * Requests with an id find their device through withDevice; the native app names its own by uuid
 * instead.
 */
import { defineArea, Reply, type Handler, type World } from '../area';
import { bankDateTime } from '../dates';

interface BankDevice {
  id: number;
  nickName: string;
  deviceType: 'PHONE' | 'TABLET';
  platform: string;
  model: string;
  uuid: string;
  createdTimestamp: string;
  lastLoginTimestamp: string;
  snapshotEnabled: boolean;
  snapshotTokenExists: boolean;
  authTokenExists: boolean;
}

const DAY = 86_400_000;

/** The first is the simulated phone of /native/phone. */
function seedDevices(world: World): BankDevice[] {
  // Counts back from the world’s clock in steps of exactly 24 hours.
  const daysAgo = (days: number) => bankDateTime(new Date(world.now().getTime() - days * DAY));
  // Without “as const” the deviceType would widen to string and no longer fit BankDevice.
  const shared = { deviceType: 'PHONE', snapshotEnabled: true, snapshotTokenExists: true } as const;
  return [
    {
      ...shared,
      id: 1,
      nickName: 'My phone',
      platform: 'Android',
      model: 'Pixel 9',
      uuid: '6f0d2c1e-58b7-4c39-9a41-d2a7e90b3f15',
      createdTimestamp: daysAgo(210),
      lastLoginTimestamp: daysAgo(0),
      authTokenExists: false,
    },
    {
      ...shared,
      id: 2,
      nickName: 'Old phone',
      platform: 'iOS',
      model: 'iPhone 12',
      uuid: '0b6c1f52-7d0e-4a53-8f0e-3f5f2c9a7712',
      createdTimestamp: daysAgo(1430),
      lastLoginTimestamp: daysAgo(96),
      authTokenExists: true,
    },
  ];
}

const devicesOf = (world: World) => world.part('devices', () => seedDevices(world));

const withDevice =
  (change: (device: BankDevice, world: World) => unknown): Handler =>
  ({ world, params }) => {
    const device = devicesOf(world).find(({ id }) => String(id) === params.id);
    // A change that returns nothing is answered with an empty object. That is why the handlers
    // below put void before calls like splice, whose result would otherwise become the answer.
    return device ? (change(device, world) ?? {}) : new Reply(404, { message: 'There is no such device.' });
  };

export default defineArea({
  routes: {
    'GET /v3/devices': ({ world }) => devicesOf(world),
    'DELETE /v3/devices/:id': withDevice((device, world) => void devicesOf(world).splice(devicesOf(world).indexOf(device), 1)),
    'POST /v3/devices/:id/snapshot': withDevice((device) => {
      Object.assign(device, { snapshotEnabled: true, snapshotTokenExists: true });
      // For the first device this gives snapshot-1-6f0d2c1e; asking again gives the same token.
      return { token: `snapshot-${device.id}-${device.uuid.slice(0, 8)}` };
    }),
    'DELETE /v3/devices/:id/snapshot': withDevice(
      (device) => void Object.assign(device, { snapshotEnabled: false, snapshotTokenExists: false }),
    ),
    // The native app's own, which knows itself by its uuid.
    'PUT /v3/devices/:uuid/biometric-auth': ({ world, params, body }) => {
      // A uuid that fits no device changes nothing and still gets the ordinary answer.
      for (const device of devicesOf(world)) if (device.uuid === params.uuid) device.authTokenExists = body.enable;
      return {};
    },
    'POST /v3/devices/:id/opt-out-biometric-auth': withDevice((device) => void (device.authTokenExists = false)),
  },
});

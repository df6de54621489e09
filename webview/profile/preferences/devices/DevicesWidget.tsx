/*
 * Loads the devices and lists them, or shows a placeholder, a failure or a note that there are
 * none. The answer is copied into state, and DevicesContext lets the items below remove or change
 * a device in that copy at once, then ask for a reload. The next answer replaces the copy.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getDevice } from '@/core/store/selectors';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Card } from '@/ui-kit/layout/Card';
import { Heading } from '@/ui-kit/text/Heading';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { DeviceItem } from './DeviceItem';
import { DevicesContext } from './DevicesContext';
import { devicesL10n } from './devicesL10n';
import { fetchDevices, type Device } from './fetchDevices';

/** The phones and tablets that may sign in. */
export default function DevicesWidget() {
  const current = useSelector(getDevice);
  const [answer, { error }, reload] = useAsync(fetchDevices);
  const [devices, setDevices] = useState<Device[]>();
  // The copy stays undefined until the first answer, which content takes for still loading or
  // failed; an empty array means that there are no devices.
  useEffect(() => setDevices(answer?.devices), [answer]);

  const content = () => {
    if (!devices) return error ? <LoadFailure inCard text={devicesL10n.unavailable()} onRetry={reload} /> : <ListPlaceholder />;
    if (!devices.length) return <Card className="no-devices-message">{devicesL10n.empty()}</Card>;
    // The current uuid is tested before it is compared: without one, undefined would equal the
    // undefined uuid of a listed device and mark it as the one in hand. The key falls back to the
    // id for such devices.
    return (
      <div className="devices-list">
        {devices.map((device) => (
          <DeviceItem key={device.uuid ?? device.id} device={device} isCurrentDevice={Boolean(current.uuid) && current.uuid === device.uuid} />
        ))}
      </div>
    );
  };
  const context = {
    // Works on the latest list instead of the one from this render, so changes made shortly after
    // one another all last. While nothing has been loaded the list stays undefined.
    removeDevice: (id: number) => setDevices((list) => list?.filter((device) => device.id !== id)),
    changeDevice: (id: number, changes: Partial<Device>) =>
      setDevices((list) => list?.map((device) => (device.id === id ? { ...device, ...changes } : device))),
    refetchDevices: reload,
  };
  return (
    <DevicesContext value={context}>
      <div className="manage-devices-container">
        <Heading tag="h2" size="h3" mb={3} className="manage-devices-widgets-header">
          {devicesL10n.heading()}
        </Heading>
        {content()}
      </div>
    </DevicesContext>
  );
}

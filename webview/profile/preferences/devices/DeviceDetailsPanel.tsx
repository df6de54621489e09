/*
 * Puts together what can be seen and done for one device: its details, the snapshot and biometric
 * switches, and the buttons to delete it or close the panel. Which biometric switch appears, and
 * how it acts, depends on whether this is the device in hand. The one in hand goes through the
 * native app, another through a link that came with the device. Changes reach the shared list
 * through DevicesContext.
 */
import { useContext, useState } from 'react';
import { requestNative } from '@/core/bridge';
import { followLink } from '@/core/rest';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { styleClass } from '@/ui-kit/style';
import { DeleteButton } from '../DeleteButton';
import { BiometricToggle } from './BiometricToggle';
import { DeviceDetails } from './DeviceDetails';
import { DevicesContext } from './DevicesContext';
import { devicesL10n } from './devicesL10n';
import type { Device } from './fetchDevices';
import { SnapshotToggle } from './SnapshotToggle';

interface Props {
  device: Device;
  isCurrentDevice: boolean;
  onClose: () => void;
}

const buttons = styleClass({ display: 'flex', justifyContent: 'space-between', marginTop: '0.5rem' });

export function DeviceDetailsPanel({ device, isCurrentDevice, onClose }: Props) {
  const { removeDevice, refetchDevices } = useContext(DevicesContext);
  const { id, nickname = '', links } = device;
  // Without this link another device gets no biometric switch at all.
  const { disableBiometric } = links;
  // The native app has changed it before the bank's list knows.
  const [isOn, setOn] = useState(device.biometricEnabled);
  const biometric = { id, isOn, setOn };
  return (
    <>
      <DeviceDetails device={device} />
      <SnapshotToggle device={device} isCurrentDevice={isCurrentDevice} />
      {isCurrentDevice ? (
        <BiometricToggle
          {...biometric}
          hasBridgeCallRequest
          toggleBioAuth={() => requestNative('toggleFingerprint', { enable: !isOn })}
        />
      ) : (
        // Another device can be kept out from here, but only its own owner's finger lets it in.
        disableBiometric && <BiometricToggle {...biometric} toggleBioAuth={() => followLink(disableBiometric, { id })} />
      )}
      <div className={buttons}>
        <DeleteButton
          label={devicesL10n.remove.label()}
          name={nickname}
          texts={devicesL10n.remove}
          successMessage={devicesL10n.remove.success()}
          onDelete={async () => {
            // Has to come first: if it throws, the next line is skipped and the device stays on
            // the list.
            await followLink(links.delete);
            // Takes the device off the list without waiting for the refresh, which may fail.
            removeDevice(id);
          }}
          refresh={refetchDevices}
        />
        <TextButton onClick={onClose}>{devicesL10n.close()}</TextButton>
      </div>
    </>
  );
}

/*
 * Draws the snapshot switch of a device and asks before changing it. On a yes, confirm follows the
 * link that the bank gave for the change, passes the token on to the native app where it concerns
 * this phone, and updates the shared list. After that, and after a failure too, the devices are
 * read again, tellSnapshotChange is called and the question closes.
 */
import { useContext, useState } from 'react';
import { DisclosureService, DisclosureView } from '@/consent/public';
import { isMobileApp, requestNative } from '@/core/bridge';
import { followLink } from '@/core/rest';
import { notifyError } from '@/ui-kit/notifications';
import { QuestionModal } from '../QuestionModal';
import { DevicesContext } from './DevicesContext';
import { devicesL10n } from './devicesL10n';
import { DeviceSwitch } from './DeviceSwitch';
import type { Device } from './fetchDevices';
import { tellSnapshotChange } from './snapshotChanges';

interface Props {
  device: Device;
  isCurrentDevice: boolean;
}

/** The token by which the phone in hand reads balances before its owner has signed in. */
function storeToken(token: string | null) {
  // Does nothing in a plain browser. The call isn't waited for, so it doesn't hold up the switch;
  // null takes the place of a token when there is none to keep.
  if (isMobileApp()) void requestNative('storeSnapshotToken', { token });
}

export function SnapshotToggle({ device, isCurrentDevice }: Props) {
  const { changeDevice, refetchDevices } = useContext(DevicesContext);
  const [isAsking, setIsAsking] = useState(false);
  const { id, snapshotEnabled = false, links } = device;
  const texts = snapshotEnabled ? devicesL10n.snapshot.disable : devicesL10n.snapshot.enable;
  // Turning off works for any device that has the link, turning on only for the one in hand, as
  // the token is stored on this phone. Without a link the switch is disabled.
  const link = snapshotEnabled ? links.disableSnapshot : isCurrentDevice ? links.enableSnapshot : undefined;

  const confirm = async () => {
    try {
      if (link) {
        const answer = await followLink<{ token?: string }>(link, { id });
        // Turning on needs no test for the device in hand, because link is only set for that one.
        // Turning off does: doing so for another device must leave this phone's own token alone.
        if (!snapshotEnabled) storeToken(answer.token ?? null);
        else if (isCurrentDevice) storeToken(null);
        // The list that is read next may fail to come.
        changeDevice(id, { snapshotEnabled: !snapshotEnabled });
      }
    } catch (failure) {
      notifyError({ message: failure });
    }
    // Stands outside the try so that it runs after a failure as well, when the list may no longer
    // match what the bank has.
    await refetchDevices();
    tellSnapshotChange();
    setIsAsking(false);
  };
  return (
    <>
      <DeviceSwitch
        id={`snapshot-${id}`}
        className="snapshot-toggle"
        labelClassName="snapshot-toggle-label"
        label={texts.label()}
        checked={snapshotEnabled}
        disabled={!link}
        onAsk={() => setIsAsking(true)}
      />
      <QuestionModal isOpen={isAsking} onClose={() => setIsAsking(false)} texts={texts} onConfirm={confirm}>
        {!snapshotEnabled && <DisclosureView service={DisclosureService.MobileSnapshot} />}
      </QuestionModal>
    </>
  );
}

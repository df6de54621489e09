/*
 * Draws the biometric switch of a device and asks before it changes anything. A click on the
 * switch opens one of two questions; the one for turning on has the legal terms accepted first,
 * and both end in apply. There the caller's toggleBioAuth does the work, and only when it succeeds
 * do the caller's state and the shared device list change. The list is then read again and the
 * question closes, whatever the outcome.
 */
import { useContext, useState } from 'react';
import { DisclosureService, LegalTerms, useLegalTerms } from '@/consent/public';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { QuestionModal } from '../QuestionModal';
import { DevicesContext } from './DevicesContext';
import { devicesL10n } from './devicesL10n';
import { DeviceSwitch } from './DeviceSwitch';
import type { Device } from './fetchDevices';

interface QuestionProps {
  onClose: () => void;
  apply: () => Promise<void>;
}

function TurnOnQuestion({ onClose, apply }: QuestionProps) {
  const terms = useLegalTerms([DisclosureService.BiometricAuthentication]);
  const texts = devicesL10n.biometric.enable;
  const isShown = useIsShown();
  const confirm = async () => {
    try {
      // Given up while the acceptance was on its way.
      if (!(await terms.acceptFirst()) || !isShown()) return;
    } catch (failure) {
      // The return below keeps apply from running, so without an acceptance the setting stays as
      // it was.
      notifyError({ message: failure });
      return;
    }
    await apply();
  };
  return (
    <QuestionModal isOpen onClose={onClose} texts={texts} onConfirm={confirm} confirmDisabled={!terms.isReadable}>
      <LegalTerms terms={terms} displayInline scrollable />
    </QuestionModal>
  );
}

function TurnOffQuestion({ onClose, apply }: QuestionProps) {
  const texts = devicesL10n.biometric.disable;
  return (
    <QuestionModal isOpen onClose={onClose} texts={texts} onConfirm={apply} />
  );
}

interface Props {
  id: Device['id'];
  isOn: boolean;
  setOn: (isOn: boolean) => void;
  toggleBioAuth: () => Promise<unknown>;
  /** The native app tells of its own failures. */
  hasBridgeCallRequest?: boolean;
}

export function BiometricToggle({ id, isOn, setOn, toggleBioAuth, hasBridgeCallRequest }: Props) {
  const { changeDevice, refetchDevices } = useContext(DevicesContext);
  const [isAsking, setIsAsking] = useState(false);
  // The texts belong to the change that a click would bring, not to the present state. apply keeps
  // those of the render it was made in, so the success message still fits after setOn has turned
  // the state round.
  const texts = isOn ? devicesL10n.biometric.disable : devicesL10n.biometric.enable;
  const close = () => setIsAsking(false);

  const apply = async () => {
    try {
      await toggleBioAuth();
      setOn(!isOn);
      // The shared list is changed as well, since setOn reaches only the state of the open panel.
      // Both lines use the isOn from before the change, so they agree.
      changeDevice(id, { biometricEnabled: !isOn });
      notifySuccess({ message: texts.successMessage() });
    } catch (failure) {
      if (!hasBridgeCallRequest) notifyError({ message: failure });
    }
    // The device may have been removed elsewhere.
    void refetchDevices();
    // The reload isn't waited for, so the question closes without delay.
    close();
  };
  // Chosen by the current state, so it would switch to the opposite question as soon as setOn has
  // run. As close follows with no await in between, React draws both changes together and that
  // question isn't seen.
  const Question = isOn ? TurnOffQuestion : TurnOnQuestion;
  return (
    <>
      <DeviceSwitch
        id={`biometric-${id}`}
        className="biometric-auth-toggle"
        labelClassName="biometric-toggle-label"
        label={texts.label()}
        checked={isOn}
        onAsk={() => setIsAsking(true)}
      />
      {isAsking && <Question onClose={close} apply={apply} />}
    </>
  );
}

/*
 * Lets the customer pay somebody from the phone's contacts. One part lists a ready contact and may
 * put a verification step before its selection, another opens the native contact picker, and the
 * last is a notice about contact access. The choice itself is left to the callbacks of the parent.
 */
import { Contact } from 'lucide-react';
import { useState } from 'react';
import { requestNative } from '@/core/bridge';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { Icon } from '@/ui-kit/icons/Icon';
import { notifyError } from '@/ui-kit/notifications';
import { Text } from '@/ui-kit/text/Text';
import { formatZelleToken } from '../model/tokens';
import type { ScannedPerson } from '../services/native';
import { useZelleConfig } from '../state/zelleConfig';
import { createRecipientTexts, selectRecipientTexts } from '../texts/recipientTexts';
import { say } from '../texts/zelleText';
import type { ReadyContact } from './choices';
import { OutOfBandCheck } from './OutOfBandCheck';
import { RecipientItemButton } from './RecipientItem';

/** A contact of the phone. Where the bank wants a code for new recipients, only a missing name is asked for before it. */
export function DeviceContactItem({ contact, onSelect }: { contact: ReadyContact; onSelect: () => void }) {
  // With this setting on, a click on a named contact opens the check, and selection waits for it.
  // A contact with an empty name is handed on at once, even with the setting on.
  const { isP2POutOfBandEnabled } = useZelleConfig();
  // Cancelling the check only resets this, so the contact stays unselected and can be clicked
  // again.
  const [isChecking, setChecking] = useState(false);
  return (
    <>
      <RecipientItemButton
        displayName={contact.name}
        formattedToken={formatZelleToken(contact.token)}
        isEnrolled={contact.enrolled}
        showSendAndInvite={!contact.enrolled}
        onClick={() => (isP2POutOfBandEnabled && contact.name ? setChecking(true) : onSelect())}
      />
      {isChecking && (
        <OutOfBandCheck
          isModalView
          recipientName={contact.name}
          onCancel={() => setChecking(false)}
          onDone={() => {
            // The check is closed before the contact is handed on, so it doesn't stay open if the
            // parent keeps this item on screen.
            setChecking(false);
            onSelect();
          }}
        />
      )}
    </>
  );
}

/** Opens the phone's own list of contacts. */
export function DeviceContactButton({ onContactSelect }: { onContactSelect: (contact: ScannedPerson) => void }) {
  const pick = async () => {
    try {
      const contact = await requestNative('getZelleContact');
      // An empty answer selects nothing and shows no message; only a failed request is reported.
      if (contact) onContactSelect(contact);
    } catch (error) {
      notifyError({ message: error });
    }
  };
  return (
    <AsyncButton block outlined onClick={pick}>
      <Icon icon={Contact} />
      {say(createRecipientTexts.addDeviceContactBtn)}
    </AsyncButton>
  );
}

export function AccessContactsNotice() {
  return (
    <div className="zelle-contacts-notice">
      <Text tag="p">{say(selectRecipientTexts.accessContactsInfo)}</Text>
      <Text tag="p">{say(selectRecipientTexts.accessContactsAddRecipientInfo)}</Text>
    </div>
  );
}

/*
 * Shows a confirmation while person is set and closes once it is cleared, so the caller steers it
 * by that one prop and needs no separate open flag. The title carries the name the customer typed
 * and the body the name the network gave, which lets the two be compared before confirm runs.
 */
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { Text } from '@/ui-kit/text/Text';
import { ZelleAvatar } from '../frame/ZelleAvatar';
import { formatZelleToken } from '../model/tokens';
import { confirmRecipientTexts as texts } from '../texts/confirmRecipientTexts';
import { say } from '../texts/zelleText';
import type { ZelleRecipientFormValues } from './ZelleRecipientForm';

interface RecipientConfirmationModalProps {
  /** What the network calls the owner of the token; closed without. */
  person?: { firstName: string; values: ZelleRecipientFormValues };
  /**
   * Handed to the dialog as it is, promise included; nothing here clears person afterwards, so the
   * owner of that state has to do it.
   */
  confirm: () => Promise<void>;
  dismiss: () => void;
}

/** Asks whether the token belongs to the right person. */
export function RecipientConfirmationModal({ person, confirm, dismiss }: RecipientConfirmationModalProps) {
  return (
    <ConfirmModal
      isOpen={Boolean(person)}
      title={say(texts.subtitle, { firstName: person?.values.recipientName })}
      confirmText={say(texts.continueButton)}
      cancelText={say(texts.cancelButton)}
      onConfirm={confirm}
      onClose={dismiss}
    >
      {person && (
        <>
          <ZelleAvatar large name={person.firstName} showZLogo />
          <Text tag="p">
            {say(texts.tokenText, {
              formattedToken: formatZelleToken(person.values.recipientToken),
              firstName: person.firstName,
            })}{' '}
            {say(texts.continueText)}
          </Text>
        </>
      )}
    </ConfirmModal>
  );
}

/*
 * Asks whether a destination should really be removed, and deletes it on confirmation. Success
 * goes to the parent through done, which then takes over; a failure is shown as a message, and the
 * list is read again where it may be out of date.
 */
import { ContactType, type MfaDestination } from '@/api/profile';
import { isMissing, mayHaveActed, writeFailureMessage } from '@/core/rest';
import { formatPhoneNumber } from '@/ui-kit/format';
import { Card } from '@/ui-kit/layout/Card';
import { notifyError } from '@/ui-kit/notifications';
import { profileApi } from '../profileApi';
import { mfaL10n } from './mfaL10n';
import { MfaQuestion } from './MfaQuestion';

const { delete: texts } = mfaL10n;

interface Props {
  destination: MfaDestination;
  onCancel: () => void;
  /**
   * The kind is 'phone' for everything that is not an email contact.
   */
  done: (kind: 'email' | 'phone', isDeleted: true) => Promise<void>;
  /** Shows the list as it stands at the bank. */
  refresh: () => Promise<void>;
}

export function DeleteMfaDestination({ destination: { id, type, value }, onCancel, done, refresh }: Props) {
  // Decides both the kind reported to done and the way the value is shown: an address as it is, a
  // number formatted.
  const isEmail = type === ContactType.Email;
  // After a failure that cannot have changed anything, the question simply stays open and can be
  // confirmed again.
  const confirm = async () => {
    try {
      await profileApi.deleteMfaDestination(id);
      await done(isEmail ? 'email' : 'phone', true);
    } catch (failure) {
      notifyError({ message: writeFailureMessage(failure, mfaL10n.place()) });
      // Or it was removed on another device.
      if (mayHaveActed(failure) || isMissing(failure)) await refresh();
    }
  };
  return (
    <Card>
      <MfaQuestion
        question={texts.question(isEmail ? value : formatPhoneNumber(value))}
        confirmText={texts.confirmBtn()}
        cancelText={texts.cancelBtn()}
        onConfirm={confirm}
        onCancel={onCancel}
      />
    </Card>
  );
}

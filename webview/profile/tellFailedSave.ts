import { mayHaveActed, writeFailureMessage } from '@/core/rest';
import { notifyError } from '@/ui-kit/notifications';
import { profileL10n } from './profileL10n';

/** When nobody knows whether it was saved, the page reads the profile again, and the customer is told to look there. */
export function tellFailedSave(failure: unknown, reloadProfile: () => void): void {
  notifyError({ message: writeFailureMessage(failure, profileL10n.place()) });
  if (mayHaveActed(failure)) reloadProfile();
}

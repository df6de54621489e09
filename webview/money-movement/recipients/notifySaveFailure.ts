import { mayHaveActed } from '@/core/rest';
import { notifyError } from '@/ui-kit/notifications';
import { AddRecipientType } from '../model/enumerations';
import { recipientListL10n } from '../texts/recipientListTexts';

/** Without an answer a change may have been made all the same: the list tells. */
export const notifySaveFailure = (error: unknown, contentType: AddRecipientType = AddRecipientType.Payments): void =>
  notifyError({ message: mayHaveActed(error) ? recipientListL10n.mayBeSaved(contentType) : error });

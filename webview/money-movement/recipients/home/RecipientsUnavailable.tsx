/*
 * Shows that a list of recipients could not be loaded, with wording for the given content type.
 * Error, retry and heading level are passed on to the general failure widget.
 */
import { LoadFailure, type LoadFailureProps } from '@/ui-kit/widgets/LoadFailure';
import type { AddRecipientType } from '../../model/enumerations';
import { recipientListL10n } from '../../texts/recipientListTexts';

interface RecipientsUnavailableProps extends Pick<LoadFailureProps, 'titleTag' | 'error' | 'onRetry'> {
  recipientContentType: AddRecipientType;
}

/**
 * The caller's props are spread first, so the layout and texts set here win.
 */
export const RecipientsUnavailable = ({ recipientContentType, ...props }: RecipientsUnavailableProps) => (
  <LoadFailure
    {...props}
    isWholePage
    title={recipientListL10n.unavailableTitle(recipientContentType)}
    text={recipientListL10n.unavailableText(recipientContentType)}
  />
);

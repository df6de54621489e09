import { Paperclip } from 'lucide-react';
import { translate } from '@/core/l10n';
import { AttachmentErrorIcon } from '@/ui-kit/icons/AttachmentErrorIcon';
import { Icon } from '@/ui-kit/icons/Icon';
import { styleClass, useAppTheme } from '@/ui-kit/style';

interface AttachmentIndicatorProps {
  hasAttachment?: boolean;
  hasAttachmentError?: boolean;
}

/** Shows that files hang on a message, or that one of them did not pass the virus scan. */
export function AttachmentIndicator({ hasAttachment, hasAttachmentError }: AttachmentIndicatorProps) {
  const { palette } = useAppTheme();
  if (hasAttachmentError) {
    return (
      <Icon
        icon={AttachmentErrorIcon}
        className={styleClass({ color: palette.error.main })}
        title={translate('messages.common.attachment-error')}
      />
    );
  }
  if (!hasAttachment) return null;
  return <Icon icon={Paperclip} size="1em" title={translate('messages.common.attachment')} />;
}

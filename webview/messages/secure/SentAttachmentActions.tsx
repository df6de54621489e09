/*
 * Renders an icon button that fetches an attachment by its id and hands it over: a browser saves
 * the content under its file name, while the native app gets the address and content type of the
 * same request. An error thrown along the way becomes a notification, so it does not reach the
 * button.
 */
import { Download } from 'lucide-react';
import type { SentAttachment } from '@/api/messages';
import { isMobileApp } from '@/core/bridge';
import { openExternalUrl } from '@/core/browser';
import { saveFile } from '@/core/browser/saveFile';
import { formatApiUrl } from '@/core/rest';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError } from '@/ui-kit/notifications';
import { fetchAttachmentContent } from '../state/secureMessageRequests';
import { secureMessagesL10n } from './secureMessagesL10n';

async function download({ fileId, fileName }: SentAttachment, isShown: () => boolean): Promise<void> {
  try {
    const { data, headers, config } = await fetchAttachmentContent(fileId);
    // The native app fetches the file once more and shows it in a viewer of its own.
    if (!isMobileApp()) saveFile(data, fileName);
    else if (isShown()) openExternalUrl(formatApiUrl(config.url!, false), undefined, String(headers['content-type']));
  } catch (error) {
    notifyError({ message: error });
  }
}

/**
 * isShown goes along as a function, so that download can ask after the fetch whether the button is
 * still there.
 */
export function SentAttachmentActions({ attachment }: { attachment: SentAttachment }) {
  const isShown = useIsShown();
  return (
    <AsyncButton
      text
      aria-label={secureMessagesL10n.newMessage.attachments.downloadIconAriaLabel}
      onClick={() => download(attachment, isShown)}
    >
      <Download size="1.25rem" aria-hidden />
    </AsyncButton>
  );
}

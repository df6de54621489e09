/*
 * Lets the customer pick files for a message and shows them as cards that can be saved or removed.
 * The list, the upload state and the pick and remove functions come from the caller's attachments
 * object; nothing is stored here but a reference to the file input. With the attachments setting
 * off, nothing is drawn.
 */
import { useRef } from 'react';
import { Download, Paperclip, X } from 'lucide-react';
import { saveFile } from '@/core/browser/saveFile';
import { getCompanyAttribute, isEnabled } from '@/core/settings';
import { Button } from '@/ui-kit/buttons/Button';
import { Icon } from '@/ui-kit/icons/Icon';
import { styleClass } from '@/ui-kit/style';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';
import { AttachmentList } from './AttachmentList';
import { formatFileSize } from './formatFileSize';
import { SecureMessageAttachment } from './SecureMessageAttachment';
import { secureMessagesL10n } from './secureMessagesL10n';
import type { Attachments, PickedFile } from './useAttachments';

const texts = secureMessagesL10n.newMessage.attachments;
const space = styleClass({ marginBottom: '1rem' });

/**
 * Also used by the message form, which puts the cursor into the text at once only when no files
 * can be added to a reply.
 */
export const hasAttachments = (): boolean => isEnabled('messages.secureMessage.attachments.enabled');

interface NewAttachmentActionsProps {
  picked: PickedFile;
  removeFile(file: PickedFile): void;
}

/**
 * Saving takes the local File under its own name, so it needs no request and doesn't wait for the
 * scan.
 */
const NewAttachmentActions = ({ picked, removeFile }: NewAttachmentActionsProps) => (
  <>
    <Button text aria-label={texts.downloadIconAriaLabel} onClick={() => saveFile(picked.file, picked.file.name)}>
      <Download size="1.25rem" aria-hidden />
    </Button>
    <Button text aria-label={texts.removeIconAriaLabel} onClick={() => removeFile(picked)}>
      <X size="1.25rem" aria-hidden />
    </Button>
  </>
);

const AttachmentPreviews = ({ files, remove }: Pick<Attachments, 'files' | 'remove'>) => (
  <AttachmentList>
    {files.map((picked, index) => {
      // The whole entry goes on to the actions, because remove takes the entry and not its id. The
      // url lets the thumbnail show the picture itself.
      const { file, fileId, url, statusCode } = picked;
      return (
        <SecureMessageAttachment key={fileId} {...{ url, statusCode, index }} name={file.name} size={file.size}>
          <NewAttachmentActions picked={picked} removeFile={remove} />
        </SecureMessageAttachment>
      );
    })}
  </AttachmentList>
);

/** Adds files to the message and shows them. */
export function SecureMessageAttachmentPicker({ attachments }: { attachments: Attachments }) {
  // The file input is hidden, and the visible button opens it through this reference.
  const chooser = useRef<HTMLInputElement>(null);
  const { files, isUploading, pick, remove } = attachments;
  if (!hasAttachments()) return null;
  // Adds up the bytes before formatting, so files of 1000 and 2000 bytes are formatted as one
  // total of 3000. With no files the sum is 0, and neither text below shows it.
  const size = formatFileSize(files.reduce((sum, { file }) => sum + file.size, 0));
  return (
    <div className={`attachment-picker ${space}`}>
      <Button outlined onClick={() => chooser.current?.click()}>
        <Icon icon={Paperclip} /> {texts.btnLabel}
      </Button>
      <input
        ref={chooser}
        type="file"
        hidden
        multiple
        accept={getCompanyAttribute('messages.secureMessage.attachments.allowedFileTypes')}
        onChange={({ target }) => {
          // Copied into an array first, because resetting the value below empties the input's own
          // list.
          pick([...(target.files ?? [])]);
          // The same file can be chosen again after it was removed.
          target.value = '';
        }}
      />
      <SecondaryText as="p" role="status">
        {isUploading && `${texts.uploading} `}
        {files.length === 1 && texts.details.single(size)}
        {files.length > 1 && texts.details.plural(files.length, size)}
      </SecondaryText>
      {files.length > 0 && <AttachmentPreviews files={files} remove={remove} />}
    </div>
  );
}

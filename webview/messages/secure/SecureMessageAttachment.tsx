import type { ReactNode } from 'react';
import { boxCorner } from '@/core/theme';
import type { AttachmentScanStatus } from '@/api/messages';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { AttachmentScanState } from './AttachmentScanState';
import { AttachmentThumbnail } from './AttachmentThumbnail';
import { formatFileSize } from './formatFileSize';
import { secureMessagesL10n } from './secureMessagesL10n';

interface SecureMessageAttachmentProps {
  name: string;
  /** In bytes. */
  size: number;
  statusCode: AttachmentScanStatus;
  /** A local address of the content, while the message is being written. */
  url?: string;
  /** The place in the list, from 0. */
  index: number;
  /** What can be done with the file. */
  children?: ReactNode;
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  card: {
    display: 'flex',
    alignItems: 'center',
    gap: spacing(2),
    minWidth: 0,
    padding: spacing(2),
    border: `1px solid ${palette.grey.main}`,
    borderRadius: boxCorner,
    backgroundColor: palette.common.white,
    color: palette.common.black,
  },
  facts: { display: 'flex', flexDirection: 'column', flex: '1 1 0', minWidth: 0, overflowWrap: 'anywhere' },
}));

/** A file of a message, sent or about to be. */
export function SecureMessageAttachment({ name, size, statusCode, url, index, children }: SecureMessageAttachmentProps) {
  const styles = useStyles();
  const label = secureMessagesL10n.newMessage.attachments.attachmentAriaLabel(index + 1);
  return (
    <li aria-label={label} className={styles.card}>
      <AttachmentThumbnail {...{ name, url, index }} />
      <div className={styles.facts}>
        <Text>{name}</Text>
        <Text size="sm">{formatFileSize(size)}</Text>
        <AttachmentScanState statusCode={statusCode} />
      </div>
      {children}
    </li>
  );
}

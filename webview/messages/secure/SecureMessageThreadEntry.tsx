/*
 * Draws one entry of a conversation: who wrote it, when, its attachments and its text. An
 * attachment gets its actions only when its status counts as scanned; otherwise its card explains
 * the scan state. No url is passed to the cards, so a sent picture appears as an icon and not as a
 * preview.
 */
import { cx, makeStyles } from '@/ui-kit/style';
import { HtmlL10n } from '@/ui-kit/text/HtmlL10n';
import { Text } from '@/ui-kit/text/Text';
import type { ThreadEntry } from '../state/secureMessageRequests';
import { AttachmentList } from './AttachmentList';
import { isScanned } from './AttachmentScanState';
import { SecureMessageAttachment } from './SecureMessageAttachment';
import { secureMessagesL10n } from './secureMessagesL10n';
import { SentAttachmentActions } from './SentAttachmentActions';

const texts = secureMessagesL10n.details;

/**
 * The customer's entries get the plain class "own", which the nested selector needs to swap the
 * colours. In the body, pre-line keeps the line breaks of the text but collapses runs of spaces,
 * and long words may break anywhere.
 */
const useStyles = makeStyles(({ palette, spacing }) => ({
  entry: {
    padding: spacing(4),
    backgroundColor: palette.default.main,
    color: palette.default.contrastText,
    '&.own': { backgroundColor: palette.common.white, color: palette.common.black },
    '&:not(:last-child)': { borderBottom: `1px solid ${palette.grey.light}` },
  },
  body: { display: 'block', marginTop: spacing(3), whiteSpace: 'pre-line', overflowWrap: 'anywhere' },
}));

/** What one side wrote. */
export function SecureMessageThreadEntry({ message }: { message: ThreadEntry }) {
  // The attachments must be an array, if an empty one, since the length is read without a check.
  const { isUser, from, sent, attachments, body } = message;
  const styles = useStyles();
  return (
    <article className={cx('thread-entry', styles.entry, isUser && 'own')}>
      <Text as="p" weight="bold">
        {texts.from}: {from}
      </Text>
      <Text as="p" weight="bold">
        {texts.sent}: {sent}
      </Text>
      {attachments.length > 0 && (
        <AttachmentList>
          {attachments.map((attachment, index) => (
            <SecureMessageAttachment
              key={attachment.fileId}
              name={attachment.fileName}
              size={attachment.size}
              statusCode={attachment.statusCode}
              index={index}
            >
              {isScanned(attachment.statusCode) && <SentAttachmentActions attachment={attachment} />}
            </SecureMessageAttachment>
          ))}
        </AttachmentList>
      )}
      <HtmlL10n l10n={body} className={styles.body} />
    </article>
  );
}

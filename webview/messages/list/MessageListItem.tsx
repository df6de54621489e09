/*
 * Draws one row of the message list: date and checkbox, a button that opens the message, and marks
 * for attachments and new messages. Whether the message is open, ticked or the first new one comes
 * from the list context, so a tick or an opening is passed up and returns as a new context value.
 * The row itself keeps only refs, which serve to bring the focus to it at the right moments.
 */
import { useEffect, useRef, type ReactNode } from 'react';
import type { Dayjs } from 'dayjs';
import { Checkbox } from '@/ui-kit/forms/Checkbox';
import { Card } from '@/ui-kit/layout/Card';
import { Tag } from '@/ui-kit/layout/Tag';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { DateDisplay } from '@/ui-kit/lists/DateDisplay';
import { cardRowStyles } from '@/ui-kit/lists/cardRowStyles';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { isChosen, type ListedMessage } from '../state/messagePages';
import { AttachmentIndicator } from './AttachmentIndicator';
import { useMessageList } from './MessageListContext';
import { messagesCommonL10n } from './messageTexts';

interface MessageListItemProps {
  message: ListedMessage;
  /** A customer's or the bank's own words, shown character by character. */
  title: string;
  content: ReactNode;
  /**
   * Without it, the descriptions for screen readers carry an empty date.
   */
  timestamp?: Dayjs;
  hasAttachment?: boolean;
  hasAttachmentError?: boolean;
  /**
   * Runs in addition to opening the message, after it; alerts use it for their campaign report.
   */
  onOpen?(): void;
}

/** Beside the date, a line of large text would hold less than a word. */
const LARGE_TEXT = '@container (max-width: 16em)';

/**
 * `containerType` makes each row the container that LARGE_TEXT measures. The limit grows with the
 * text: at 16 pixels 16em are 256 pixels, at 32 pixels they are 512, so a row of 400 pixels wraps
 * only with the larger text.
 */
const useStyles = makeStyles((theme) => ({
  item: {
    ...cardRowStyles(theme).item,
    'containerType': 'inline-size',
    'outline': 0,
    '&:focus-visible > .message-card': { outline: `2px solid ${theme.palette.callToAction.main}`, outlineOffset: -2 },
  },
  card: { ...cardRowStyles(theme).card, position: 'relative', display: 'flex', alignItems: 'stretch', [LARGE_TEXT]: { flexWrap: 'wrap' } },
  select: {
    display: 'flex',
    flexDirection: 'column',
    alignItems: 'center',
    flex: `0 0 ${theme.pxToRem(64)}`,
    padding: theme.spacing(3, 1, 1),
    [LARGE_TEXT]: { flex: '1 0 100%', flexDirection: 'row', gap: theme.spacing(2), padding: theme.spacing(2, 2, 0) },
  },
  info: {
    'flex': '1 1 0',
    'minWidth': 0,
    'padding': theme.spacing(3, 3, 3, 1),
    'border': 0,
    'background': 'none',
    'color': 'inherit',
    'font': 'inherit',
    'textAlign': 'left',
    'cursor': 'pointer',
    [LARGE_TEXT]: { padding: theme.spacing(1, 2, 2) },
    '& > span': {
      display: 'block',
      overflow: 'hidden',
      textOverflow: 'ellipsis',
      whiteSpace: 'nowrap',
      [LARGE_TEXT]: { overflowWrap: 'anywhere', whiteSpace: 'normal' },
    },
    // Browsers would break there even what stays in one line.
    '& wbr': { display: 'none', [LARGE_TEXT]: { display: 'inline' } },
    '&.unread > .title': { fontWeight: theme.typography.fontWeightBold },
  },
  tagged: { '& > .title': { paddingRight: '3rem', [LARGE_TEXT]: { padding: 0 } } },
  mark: { flexShrink: 0, alignSelf: 'flex-end', padding: theme.spacing(3, 3, 3, 0) },
  tag: { '&&': { position: 'absolute', top: 8, right: 8, minHeight: 0, padding: theme.spacing(0, 2) } },
}));

/** One message of the list, with its box to tick. */
export function MessageListItem(props: MessageListItemProps) {
  const { message, title, content, timestamp, hasAttachment, hasAttachmentError, onOpen } = props;
  const { pages, choice, setChoice, select, openId, texts } = useMessageList();
  const styles = useStyles();
  const item = useRef<HTMLLIElement>(null);
  // The address holds the id as text, so 42 has to become "42" before the two are compared.
  const isActive = String(message.id) === openId;
  const isFirstNew = pages.firstNewId === message.id;
  // The state at the previous run of the effect below. A ref will do, as changing it must not draw
  // the row again.
  const wasActive = useRef(isActive);

  // Takes the focus to the first new message, so that keyboard users carry on there. The row can
  // receive it through its `tabIndex` of -1.
  useEffect(() => {
    if (isFirstNew) item.current?.focus();
  }, [isFirstNew]);

  // On phones the message was shown in place of the list: the customer comes back to where they were.
  useEffect(() => {
    // The focus returns only if this message has just been closed and no other element holds it.
    // When another row is clicked, its button may have the focus, and that must not be taken away.
    if (wasActive.current && !isActive && document.activeElement === document.body) item.current?.focus();
    // Has to come after the check: set earlier, it would equal `isActive`, and the condition could
    // never hold.
    wasActive.current = isActive;
  }, [isActive]);

  const described = { date: timestamp?.format('MMMM D, YYYY') ?? '', title };
  const toggle = () => {
    // Compared by id, so a reloaded copy counts as the same message. With 3 and 7 listed, toggling
    // 7 leaves one of two, so 7 goes; with only 3 listed nothing is filtered out, so 7 is added.
    // `selectAll` stays as it is, and `isChosen` decides what being listed means for the tick.
    const others = choice.messages.filter(({ id }) => id !== message.id);
    const isListed = others.length < choice.messages.length;
    setChoice({ ...choice, messages: isListed ? others : [...others, message] });
  };

  return (
    <li
      ref={item}
      tabIndex={-1}
      aria-label={messagesCommonL10n.messageLongDescription({ ...described, read: message.isRead })}
      className={cx('message-list-item', styles.item)}
    >
      <Card noGutters hoverable={!isActive} active={isActive} className={cx('message-card', styles.card)}>
        <div className={cx('card-select', styles.select)}>
          <DateDisplay date={timestamp} showYear showInlineMonthDate ariaHidden />
          <Checkbox
            id={`message-${message.id}`}
            checked={isChosen(choice, message)}
            inputProps={{ 'aria-label': messagesCommonL10n.checkboxDescription(described) }}
            onChange={toggle}
          />
        </div>
        <button
          type="button"
          aria-current={isActive || undefined}
          className={cx('card-info', styles.info, !message.isRead && 'unread', message.isNew && styles.tagged)}
          onClick={() => {
            // Opening comes first and does not depend on the optional callback.
            select(message);
            onOpen?.();
          }}
        >
          {!message.isRead && <VisuallyHiddenText>{messagesCommonL10n.unread}</VisuallyHiddenText>}
          <span className="title">{title}</span>
          <Text size="sm" className="content">
            {content}
          </Text>
        </button>
        {(hasAttachment || hasAttachmentError) && (
          <div className={styles.mark}>
            <AttachmentIndicator {...{ hasAttachment, hasAttachmentError }} />
          </div>
        )}
        {message.isNew && (
          <Tag variant="callToAction" className={styles.tag}>
            {texts.new}
          </Tag>
        )}
      </Card>
    </li>
  );
}

/*
 * Reads, writes and deletes the customer's conversations with the bank and turns the server's
 * answers into SecureMessage. Lists, single conversations and saved entries all go through
 * toSecureMessage, so the read and new flags follow the same rules everywhere. Only a list brings
 * a marker along: readPastMarker reads it before the request and hands it over with each message.
 * Marking and deleting send either one bulk request or one call per message, depending on
 * selectAll.
 */
import type { Dayjs } from 'dayjs';
import {
  AttachmentScanStatus,
  SecureMessagesApi,
  type AttachmentResponse,
  type SentAttachment,
  type ServerMessageDetail,
  type ServerSecureMessage,
  type UploadedAttachment,
} from '@/api/messages';
import { createApiClient, formatDisplayDateTime, writeAll } from '@/core/rest';
import { readFile } from '@/core/rest/readFile';
import { unlessMissing } from '@/core/rest/unlessMissing';
import { bulkRequest, pageQuery, type Incomplete, type ListedMessage, type MessageChoice, type MessageCriteria } from './messagePages';
import { isSince, readMoment, readPastMarker } from './readMarkers';

const api = createApiClient(SecureMessagesApi);

/** One entry of a conversation. */
export interface ThreadEntry {
  id: number;
  /** Written by the customer. */
  isUser: boolean;
  /** As it is shown. */
  sent: string;
  from: string;
  /** Markup. */
  body: string;
  attachments: SentAttachment[];
}

export interface SecureMessage extends ListedMessage {
  from: string;
  subject: string;
  topic?: string;
  issue?: string;
  summaryTimestamp?: Dayjs;
  hasAttachment: boolean;
  hasAttachmentError: boolean;
  messageDetails: ThreadEntry[];
}

const CUSTOMER = 'CONSUMER';
/**
 * Typed as plain strings so that includes accepts whatever status code an attachment carries.
 */
const scanErrors: string[] = [AttachmentScanStatus.Error, AttachmentScanStatus.Failed];

/** Whoever answers for the bank is known by the team. */
const authorOf = ({ createdBy = '', createdByType }: Partial<ServerMessageDetail | ServerSecureMessage>): string =>
  createdByType === CUSTOMER ? createdBy : (createdByType ?? createdBy);

const toThreadEntry = (detail: Incomplete<ServerMessageDetail>): ThreadEntry => ({
  id: detail.id,
  isUser: detail.createdByType === CUSTOMER,
  sent: formatDisplayDateTime(detail.createdTimestamp),
  from: authorOf(detail),
  body: detail.body ?? '',
  attachments: detail.fileAttachments ?? [],
});

/**
 * Without a marker, as after opening or saving a single conversation, isSince holds for every
 * message, so isNew then rests on the status and the author alone.
 */
function toSecureMessage(message: Incomplete<ServerSecureMessage>, marker?: string): SecureMessage {
  // These raw fields are taken out so that the spread below does not carry them into the result;
  // from and summaryTimestamp stand in their place.
  const { createdBy: _by, createdByType: _type, createdTimestamp: _created, updatedTimestamp: _updated, ...rest } = message;
  const { updatedIsoTimestamp, subject = '', ...shown } = rest;
  const messageDetails = (message.messageDetails ?? []).map(toThreadEntry);
  const attachments = messageDetails.flatMap((entry) => entry.attachments);
  // Undefined where the time is missing or unreadable. Such a message is not new once a marker is
  // stored, but it can be while there is none.
  const summaryTimestamp = readMoment(updatedIsoTimestamp);
  // This status alone makes a message unread. A conversation the customer began, now REPLIED and
  // updated after the marker, is unread and new; before the answer it was read and not new.
  const hasAnswer = message.status === 'REPLIED';
  // Until the bank answers, the last word was the customer's own.
  const isOwn = !hasAnswer && (message.createdByType === CUSTOMER || messageDetails.some(({ isUser }) => isUser));
  return {
    ...shown,
    subject,
    from: authorOf(message),
    summaryTimestamp,
    isRead: !hasAnswer,
    isNew: message.status !== 'READ' && !isOwn && isSince(marker, summaryTimestamp),
    hasAttachment: attachments.length > 0,
    hasAttachmentError: attachments.some(({ statusCode }) => scanErrors.includes(statusCode)),
    messageDetails,
  };
}

/**
 * Pages count from 0, and only page 0 without criteria can move the marker. An unreadable time
 * yields undefined here, so it is never stored as one.
 */
export const fetchSecureMessages = (page = 0, criteria: MessageCriteria = {}) =>
  readPastMarker(
    'lastReadSecureMessages',
    { page, criteria, send: () => api.getMessages({ ...pageQuery(page, criteria), sort: 'messageDetails,desc' }) },
    ({ updatedIsoTimestamp }) => readMoment(updatedIsoTimestamp)?.toISOString(),
    toSecureMessage,
  );

export const fetchSecureMessage = async (id: number): Promise<SecureMessage> =>
  toSecureMessage((await api.getMessage(id)).data);

export async function markSecureMessagesRead(
  { messages, selectAll }: MessageChoice,
  criteria: MessageCriteria = {},
): Promise<void> {
  if (selectAll) await api.markAllRead(bulkRequest(messages, criteria));
  else await writeAll(messages.filter(({ isRead }) => !isRead).map(({ id }) => api.markRead(id)));
}

export async function deleteSecureMessages(
  { messages, selectAll }: MessageChoice,
  criteria: MessageCriteria = {},
): Promise<void> {
  // Each failed delete passes through unlessMissing on its own, before writeAll sees it, so what
  // that handler lets pass counts as done and does not fail the whole choice.
  if (selectAll) await api.deleteAllMessages({ data: bulkRequest(messages, criteria) });
  else await writeAll(messages.map(({ id }) => api.deleteMessage(id).catch(unlessMissing)));
}

export interface SecureMessageValues {
  /** Of the conversation that is answered; a new one has none. */
  id?: number;
  userAccountId?: string | number;
  subject?: string;
  topic?: string;
  issue?: string;
  body: string;
  /**
   * Only ids travel with the entry, so a file has to be uploaded before the message that names it
   * is saved.
   */
  files: { fileId: string }[];
}

export async function saveSecureMessage({ id, body, files, ...start }: SecureMessageValues): Promise<SecureMessage> {
  const entry = { body, fileAttachments: files };
  // Only an undefined id starts a conversation. A reply sends the entry alone, so subject, topic,
  // issue and account given along with an id are dropped.
  const { data } =
    id === undefined
      ? await api.createMessage({ ...start, messageDetails: [entry] })
      : await api.reply(id, entry, { headers: { 'Content-Type': 'application/json;charset=utf-8' } });
  return toSecureMessage(data);
}

export async function uploadSecureMessageAttachment(file: File): Promise<UploadedAttachment> {
  const form = new FormData();
  form.append('file', file);
  return (await api.uploadAttachment(form)).data;
}

export const fetchAttachmentContent = (fileId: string): Promise<AttachmentResponse> =>
  readFile(() => api.getAttachment(fileId, { responseType: 'blob' }));
